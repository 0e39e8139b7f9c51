import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { IconButton } from "../../../components/IconButton";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { brandConfigData, getBrandIdByKey } from "../../../utils/brands";
import { openWebPage } from "../../../utils/contact";

const NETWORKS: readonly { key: keyof Links; name: string; icon: IconName; size: number }[] = [
  { key: "facebook", name: "Facebook", icon: "IC_FACEBOOK", size: 30 },
  { key: "twitter", name: "Twitter", icon: "IC_TWITTER", size: 30 },
  { key: "instagram", name: "Instagram", icon: "IC_INSTAGRAM", size: 25 },
  { key: "youtube", name: "YouTube", icon: "IC_YOUTUBE", size: 25 },
  { key: "linkedin", name: "LinkedIn", icon: "IC_LINKEDIN", size: 25 },
];
type Links = NonNullable<ReturnType<typeof brandConfigData>["socialMedia"]>;

/** The pages of a brand on social networks; of the selected one when none is named. */
export function SocialMediaView({ selectedApp }: { selectedApp?: string }) {
  const storefront = useBrandState().selectedApp;
  const { socialMedia } = brandConfigData(getBrandIdByKey(selectedApp ?? storefront));
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {UIStrings.FIND_US}
      </Text>
      <View style={styles.row}>
        {NETWORKS.map(({ key, name, ...look }) => {
          const link = socialMedia?.[key];
          return (
            !!link && (
              <IconButton key={key} {...look} label={name} onPress={() => openWebPage(link)} />
            )
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 10, paddingVertical: 10 },
  title: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    color: themeColors.black,
    textTransform: "uppercase",
  },
  row: { flexDirection: "row", gap: 8 },
});
