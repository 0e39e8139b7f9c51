/*
 * Renders the block below the products: offer pictures, then a brand logo with the category's
 * description. Pictures and description come from the category passed in, and each falls away when
 * its data is missing; the logo shows only along with a description.
 */
import { StyleSheet, Text, View } from "react-native";
import type { CategoryInfo } from "../../api/productLists";
import { LOGO_TOOLBAR_NQ } from "../../assets/logos/wordmarks";
import { Picture } from "../../components/Picture";
import { useBrandTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { base64Decode } from "../../utils/crypto";
import { getImageSrc } from "../../utils/images";
import { logError } from "../../utils/log";
import { htmlDecode } from "../../utils/texts";
import { imageAddress } from "./PLPListHeader";

/**
 * nq has no entry, as its logo is drawn by a component. A brand found in neither place gets the
 * description without a logo.
 */
const LOGOS: Partial<Record<string, string>> = {
  bn: "Icons/logo-big-bn-2.svg",
  tlm: "Icons/tolmere_logo.svg",
  znr: "Icons/header_brand_logo_ZNR.png",
  dv: "Icons/logo_DV_black.svg",
  klv: "Icons/kelvo_logo.svg",
  ql: "Icons/ql_logo.png",
  gr: "Icons/logo_gr_black_app.svg",
};

/**
 * The description arrives as base64 around HTML-encoded text, so the base64 is undone first. The
 * word "null" in any case counts as no description. An error while decoding is logged and gives an
 * empty string, which hides logo and text instead of breaking the page.
 */
function descriptionOf({ metaDescription }: CategoryInfo) {
  try {
    const text = htmlDecode(base64Decode(metaDescription));
    return text.toLowerCase() === "null" ? "" : text;
  } catch (error) {
    logError(error, "PLPBotttomBanner");
    return "";
  }
}

/** Below the products: pictures of offers, and what the brand says of the category. */
export function PLPBotttomBanner({ category }: { category: CategoryInfo }) {
  const { fonts, selectedApp = "" } = useBrandTheme();
  // Only the first banner's first media entry is used; a gap along the path gives no pictures.
  const pictures =
    category.media?.promotionalBanners?.[0]?.Media?.[0]?.PLP_Promotional_Banner ?? [];
  const description = descriptionOf(category);
  const logo = LOGOS[selectedApp];
  return (
    <View style={styles.block}>
      {pictures.map(({ path = "" }, at) => (
        <Picture
          key={path}
          source={imageAddress(path)}
          style={[styles.picture, at === 1 && { marginTop: 10 }]}
        />
      ))}
      {!!description && (
        <>
          {selectedApp === "nq" ? (
            <LOGO_TOOLBAR_NQ width={180} height={60} />
          ) : (
            logo && <Picture source={getImageSrc(logo)} fit="contain" style={styles.logo} />
          )}
          <Text style={[styles.text, { width: W / 1.2, fontFamily: fonts.font2 }]}>
            {description}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * A picture is 0.68 times as high as it is wide: 360 wide gives about 245 high.
 */
const styles = StyleSheet.create({
  block: { alignItems: "center", paddingTop: 20, paddingBottom: 100 },
  picture: {
    width: "100%",
    aspectRatio: 1 / 0.68,
    backgroundColor: themeColors.placeholder,
  },
  logo: { width: 180, height: 140 },
  text: { fontSize: 14, lineHeight: 26, textAlign: "center", color: themeColors.textBlack3 },
});
