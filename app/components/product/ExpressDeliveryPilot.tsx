/*
 * Draws a badge with an icon and up to three lines of text about quick delivery, or nothing when
 * there is nothing special to tell. The wording comes from the delivery details, unless store mode
 * puts its fixed 24-hour promise in its place. Font and small-text colour follow the brand of
 * shopId.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { getExpressDeliveryPilotText } from "../../utils/catalogue/deliveryText";
import type { DeliveryMode } from "../../utils/catalogue/product";
import { Icon } from "../media/Icon";

type Props = {
  storeDetail?: DeliveryMode;
  /** Whose look the badge takes; that of the selected brand when left out. */
  shopId?: number;
  isShort?: boolean;
  /** For store mode: promises delivery within 24 hours, and says that terms apply. */
  isHyperLocal?: boolean;
  /** Of the box around the drawing. */
  iconSize?: number;
  txtStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Tells that something comes sooner than usual. Nothing shows for the usual way. */
export function ExpressDeliveryPilot({
  storeDetail = {},
  shopId,
  isShort,
  isHyperLocal,
  iconSize = 55,
  txtStyle,
  containerStyle,
}: Props) {
  const { colors, fonts } = useBrandTheme(shopId);
  const wording = getExpressDeliveryPilotText(storeDetail, isShort);
  const { deliveryType, deliveryTypeMsg, timeLineMsg } = storeDetail;
  // Store mode alone isn't enough: the details must also name a delivery type or its message. The
  // result may be a string, and it serves only as a yes or no.
  const isFastStore = isHyperLocal && (deliveryType || deliveryTypeMsg);
  // A time line is enough to show the badge. With timeLineMsg set, no wording and no store mode,
  // the first text stays empty and the time line stands below it.
  if (!wording && !timeLineMsg && !isFastStore) return null;
  // Store mode wins over the wording, even when there is one.
  const text = isHyperLocal ? UIStrings.EXPRESS_24HRS : wording;
  const small = { fontFamily: fonts.font1, color: colors.localStoreName };
  // The icon is drawn at half the size of its box: with the usual 55 it is 27.5, which leaves
  // 13.75 on each side. The negative start margin in the styles takes 8 of that back, so the icon
  // stands nearer to the edge. A containerStyle comes later and can override it.
  return (
    <View style={[styles.edpIconView, containerStyle]}>
      <View style={[styles.icon, { width: iconSize, height: iconSize }]}>
        <Icon name="IC_EXPRESS" size={iconSize / 2} color={themeColors.darkGreen_2} />
      </View>
      <View style={styles.edpTimeLineView}>
        <Text style={[styles.edpIconTxt, { fontFamily: fonts.font1 }, txtStyle]}>{text}</Text>
        {!!timeLineMsg && <Text style={[styles.edpTimeLineMsg, small]}>{timeLineMsg}</Text>}
        {isHyperLocal && <Text style={[styles.edpTncTxt, small]}>T&C applied*</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edpIconView: { flexDirection: "row", alignItems: "center", marginStart: -8 },
  icon: { alignItems: "center", justifyContent: "center" },
  edpTimeLineView: { flexShrink: 1 },
  edpIconTxt: { fontSize: 12, color: themeColors.darkGreen_2, textTransform: "capitalize" },
  edpTncTxt: { fontSize: 10 },
  edpTimeLineMsg: { fontSize: 12 },
});
