/*
 * Holds the settings with which the shared product page becomes the monogram page, and the return
 * notice they carry. The page reads plain values, functions and components from one object, so a
 * difference is set here and not by a condition in the page. The hidden details extend the
 * ordinary list, so an entry added there is hidden here as well.
 */
import { Text, View } from "react-native";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { getProductDetails } from "../../../navigation/openers";
import { usePdpTheme } from "../../../theme/brandTheme";
import { getSfoMonogramProductImage } from "../../../utils/catalogue/images";
import { IntroductoryOfferTag } from "../../bag/rows/MadeForYou";
import { openPolicy } from "../../productPage/description/ProductDeliveryReturn";
import { ORDINARY, type PageOptions } from "../../productPage/page";
import { styles } from "./styles";

/**
 * Passed on in the options as a component, not as an element, so its theme hook runs when the page
 * renders it.
 */
function ReturnNotice() {
  const { colors, pdp_style } = usePdpTheme();
  // Later entries win: the underline and the theme's colour override whatever the brand's own text
  // style says about them.
  const link = [
    pdp_style.pdp.returnItemDesc,
    styles.underlined,
    { color: colors.pdpReturnHeadText },
  ];
  return (
    <View style={styles.returns}>
      <NoReturnMarks isShort textStyle={styles.capitals} />
      <Text role="link" onPress={openPolicy} style={link}>
        View Return policy
      </Text>
    </View>
  );
}

/** In what the monogram page and the preview differ from the ordinary page. */
export const MONOGRAM_OPTIONS: PageOptions = {
  hasSizeAdvice: false,
  sizeUnit: "centimeter",
  contacts: "both",
  proposesInstead: false,
  swatchOf: getSfoMonogramProductImage,
  coupons: {
    title: "coupon_code",
    brand: "brandName",
    isLate: false,
    productsPage: ADOBE_PAGE_NAME.COUPON_POP_UP,
    areTermsInPopUp: false,
  },
  timeline: "monogramTimeline",
  hiddenDetails: [...ORDINARY.hiddenDetails, "Try&BuyProcess", "Restriction"],
  areDetailsOpen: false,
  details: "all",
  hasPriceNotes: false,
  PriceTag: IntroductoryOfferTag,
  hasSizeNotes: false,
  chart: { choosesAtOnce: true, isQuiet: true, isAddToBagBtnNotRequired: true },
  openColour: getProductDetails,
  hasCare: false,
  ReturnNotice,
  reports: { load: "each", isFull: false },
};
