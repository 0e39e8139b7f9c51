/*
 * Turns the product's view counts into one line of text, or into nothing when both are low.
 */
import { Text, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { pdpViewsStyles as styles } from "../coupons/styles";
import { usePage } from "../page";

/** Fewer viewers are no recommendation, and aren't shown. */
const MANY = 25;

/** How many others look at the product. */
export function PDPViews() {
  const { Hour1View = 0, Hour24View = 0 } = usePage().pdpData;
  const { pdp } = usePdpTheme().pdp_style;
  // The last hour goes before the last day. Counts of 30 and 400 show 30, counts of 10 and 400
  // show 400, and 10 and 24 show nothing. A missing count is taken as 0.
  const isNow = Hour1View >= MANY;
  if (!isNow && Hour24View < MANY) return null;
  return (
    <View style={styles.container}>
      <View style={styles.divider} />
      <View style={styles.textContainer}>
        <Icon name="IC_VIEWS" size={30} color={themeColors.lightGray} />
        <Text style={[styles.text, pdp.viewsText]}>
          {isNow
            ? `${Hour1View} ${UIStrings.PEOPLE_VIEW_PAST_HOUR}`
            : `${Hour24View} ${UIStrings.PEOPLE_VIEW_PAST_24_HOUR}`}
        </Text>
      </View>
    </View>
  );
}
