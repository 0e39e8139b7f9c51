/*
 * Looks up a brand's social links in its configuration and draws an icon button for each network
 * that has one. The brand is the one passed in, or else the one selected in the brand state. A
 * press opens the link as a web page.
 */
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { IconButton } from "../../../components/buttons/IconButton";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { brandConfigData, getBrandIdByKey } from "../../../utils/brands";
import { openWebPage } from "../../../utils/device/contact";

/**
 * The order here is the order on screen. Each key must be a field of the brand's socialMedia,
 * which the type enforces; name becomes the button's label, while icon and size are spread onto
 * it.
 */
const NETWORKS: readonly { key: keyof Links; name: string; icon: IconName; size: number }[] = [
  { key: "facebook", name: "Facebook", icon: "IC_FACEBOOK", size: 30 },
  { key: "twitter", name: "Twitter", icon: "IC_TWITTER", size: 30 },
  { key: "instagram", name: "Instagram", icon: "IC_INSTAGRAM", size: 25 },
  { key: "youtube", name: "YouTube", icon: "IC_YOUTUBE", size: 25 },
  { key: "linkedin", name: "LinkedIn", icon: "IC_LINKEDIN", size: 25 },
];
/**
 * Taken from what brandConfigData returns, so the keys above follow the configuration.
 */
type Links = NonNullable<ReturnType<typeof brandConfigData>["socialMedia"]>;

/** The pages of a brand on social networks; of the selected one when none is named. */
export function SocialMediaView({ selectedApp }: { selectedApp?: string }) {
  // Used when selectedApp is null or undefined; an empty string would be kept.
  const storefront = useBrandState().selectedApp;
  const { socialMedia } = brandConfigData(getBrandIdByKey(selectedApp ?? storefront));
  return (
    <View style={socialMediaStyles.container}>
      <Text role="heading" style={socialMediaStyles.socialText}>
        {UIStrings.FIND_US}
      </Text>
      <View style={socialMediaStyles.socialContainer}>
        {NETWORKS.map(({ key, name, ...look }) => {
          // A brand without socialMedia, or with an empty link, gets no button here, but the
          // heading stays.
          const link = socialMedia?.[key];
          return (
            !!link && (
              <IconButton
                key={key}
                {...look}
                label={name}
                area={40}
                onPress={() => openWebPage(link)}
              />
            )
          );
        })}
      </View>
    </View>
  );
}

const socialMediaStyles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  socialText: {
    flexShrink: 1,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    color: themeColors.black,
    textTransform: "uppercase",
  },
  socialContainer: { flexDirection: "row", alignItems: "center" },
});
