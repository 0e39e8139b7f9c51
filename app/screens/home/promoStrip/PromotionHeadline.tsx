import { StyleSheet, View } from "react-native";
import { usable } from "../../../cms/sections";
import { Marquee } from "../../../components/texts/Marquee";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import {
  useBrandState,
  useCoreState,
  usePDPState,
  useProfileState,
  usePromostripState,
} from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { isNowBetween } from "../../../utils/text/times";
import type { UserInfo } from "../../account/state/profileSlice";
import type { PromoStripEntry } from "../state/promoSlice";
import { HtmlDisplay } from "./HtmlDisplay";

/** Without dates a message is always on time. */
const isOnTime = ({ startDate, endDate }: PromoStripEntry) =>
  !startDate || !endDate || isNowBetween(startDate, endDate);

/** Some messages are for shoppers who haven't ordered yet: at all, or in the app. */
export function isForShopper(
  { messageType, genericDevice, appDevice }: PromoStripEntry,
  { firstOrderByPlatform: { app, desktop, mobile } = {} }: UserInfo,
) {
  if (messageType !== UIStrings.FIRST_USER) return true;
  return !(genericDevice && (app || desktop || mobile)) && !(appDevice && app);
}

/** The brand's first message, running over the page. On the product page the product's brand speaks. */
export function PromotionHeadline() {
  const { brandPromoStripData } = usePromostripState();
  const { userInfo } = useProfileState();
  const { selectedApp } = useBrandState();
  const { selectedPdpApp } = usePDPState();
  const { currentRouteName } = useCoreState();
  const { fonts } = useAppTheme();

  const brand = currentRouteName === ROUTE_NAMES.PDP ? selectedPdpApp : selectedApp;
  // Only the first one counts: when it isn't for this shopper, there is no headline.
  const entry = brandPromoStripData[brand ?? ""]?.find(
    (message) => message.showSection === UIStrings.SHOW && isOnTime(message),
  );
  if (!entry || !usable(entry.textApp) || !isForShopper(entry, userInfo)) return null;
  const { textApp, textColor = themeColors.black, stripColor = themeColors.white } = entry;
  return (
    <Marquee style={{ backgroundColor: usable(stripColor) ?? themeColors.bn_night_blue }}>
      <View style={styles.text}>
        <HtmlDisplay
          html={textApp}
          fontFamily={fonts.promoStrip}
          textColor={textColor}
          fontSize={12}
        />
      </View>
    </Marquee>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 5 } });
