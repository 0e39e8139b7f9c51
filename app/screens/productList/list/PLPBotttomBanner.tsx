/*
 * Renders what follows the products of a category: promotional pictures first, then the brand's
 * logo with a description. Both come from the category's data and either may be missing. The
 * description arrives encoded and is decoded during rendering; the logo depends on it and doesn't
 * appear alone.
 */
import { Text, View } from "react-native";
import type { CategoryInfo } from "../../../api/productLists";
import { LOGO_TOOLBAR_NQ } from "../../../assets/logos/wordmarks";
import { Picture } from "../../../components/media/Picture";
import type { BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { getImageSrc } from "../../../utils/catalogue/images";
import { logError } from "../../../utils/logging/log";
import { base64Decode } from "../../../utils/storage/crypto";
import { htmlDecode } from "../../../utils/text/texts";
import { imageAddress } from "./PLPListHeader";

/** The logos, by brand. */
const PLP_BOTTOM_BANNER: Partial<Record<string, string>> = {
  bn: "Icons/logo-big-bn-2.svg",
  tlm: "Icons/tolmere_logo.svg",
  znr: "Icons/header_brand_logo_ZNR.png",
  dv: "Icons/logo_DV_black.svg",
  klv: "Icons/kelvo_logo.svg",
  ql: "Icons/ql_logo.png",
  gr: "Icons/logo_gr_black_app.svg",
};

/**
 * Undoes base64 first and HTML entities second. A text that reads "null", in whatever case, counts
 * as no description. Data that can't be decoded is logged and gives an empty text, so the pictures
 * still show instead of the whole banner failing.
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

/** These two brands have theirs as a photo. */
const RASTER: (string | undefined)[] = ["znr", "ql"];

/** Below the products: pictures of offers, and what the brand says of the category. */
export function PLPBotttomBanner({ category }: { category: CategoryInfo }) {
  const { fonts, selectedApp = "" } = useBrandTheme();
  const styles = plpBotttomBanner(fonts);
  // Just the first banner's first media entry is used; a gap anywhere along the path gives an
  // empty array and so no pictures.
  const pictures =
    category.media?.promotionalBanners?.[0]?.Media?.[0]?.PLP_Promotional_Banner ?? [];
  const description = descriptionOf(category);
  // "nq" has no entry because its logo is a component. A brand with neither shows the description
  // without a logo.
  const logo = PLP_BOTTOM_BANNER[selectedApp];
  return (
    <View style={styles.plpBottomBannerMainContainer}>
      {pictures.map(({ path = "" }, at) => (
        <Picture
          key={path}
          source={imageAddress(path)}
          style={[styles.plpBottomBannerImageView, at === 1 && { marginTop: 10 }]}
        />
      ))}
      {!!description && (
        <>
          {selectedApp === "nq" ? (
            <LOGO_TOOLBAR_NQ width={180} height={60} />
          ) : (
            logo && (
              <Picture
                source={getImageSrc(logo)}
                fit="contain"
                style={RASTER.includes(selectedApp) ? styles.imgUriView : styles.svgUriView}
              />
            )
          )}
          <Text style={styles.contentText}>{description}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Sizes follow the screen's width: at 400, a picture is 272 high and the text about 333 wide.
 * Logos have fixed boxes, a taller and narrower one for the two brands in RASTER.
 */
const plpBotttomBanner = sheet((fonts: BrandFonts) => ({
  plpBottomBannerMainContainer: { alignItems: "center", paddingTop: 20, paddingBottom: 100 },
  plpBottomBannerImageView: {
    width: W,
    height: W * 0.68,
    backgroundColor: themeColors.placeholder,
  },
  svgUriView: { width: 180, height: 140 },
  imgUriView: { width: 140, height: 160 },
  contentText: {
    width: W / 1.2,
    fontFamily: fonts.font2,
    fontSize: 14,
    lineHeight: 14 * 1.86,
    textAlign: "center",
    color: themeColors.textBlack3,
  },
}));
