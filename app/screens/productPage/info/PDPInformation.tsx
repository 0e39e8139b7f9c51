/*
 * Shows the head of the product page: name, price, tax line and the notes that go with them. The
 * product and the page's options come from usePage, the chosen size and the brand's settings from
 * the product page's state. A scanned product gets a shorter form, without heart, points, unit
 * price or sold-out notice, but with its size.
 */
import { Text, View } from "react-native";
import { addRemoveWishlistAnalytics } from "../../../analytics/appAnalytics";
import { Touch } from "../../../components/buttons/Touch";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { analyticPressHorizontal } from "../../../components/product/productPress";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import { isSoldOut } from "../../../utils/catalogue/product";
import { isGRIWProduct } from "../../../utils/catalogue/subBrand";
import { usePage } from "../page";
import { PDPLoyalityPoints } from "./PDPLoyalityPoints";
import { PDPPrice } from "./PDPPrice";
import { pdpInformationStyles } from "./styles";

const { ALL_TAX, PER_NUMBER, SIZE_CAP, UNIT_SALE_PRICE, VIEW_SIMILAR } = UIStrings;

function Heart() {
  const { pdpData, brandShopId, setplayBackgroundAudio } = usePage();
  const { colors } = usePdpTheme();
  // The press is reported to analytics whatever the state of the wishlist. The sound is narrower:
  // it plays only for a logged-in shopper whose wishlist doesn't hold the product at that moment.
  const press = () => {
    addRemoveWishlistAnalytics(analyticPressHorizontal(pdpData, "pdp", "wishlist click"));
    // Read from the store at the time of the press, so the heart needn't render again whenever
    // these reducers change.
    const { CoreUserReducer, ProductWishlistReducer } = getState();
    const isWished = ProductWishlistReducer.productWishList[pdpData.ProductID ?? ""];
    if (CoreUserReducer.isLoggedIn && !isWished) setplayBackgroundAudio();
  };
  return (
    <ProductHeart
      product={pdpData}
      brandShopId={brandShopId}
      size={50}
      defaultColor={colors.btnWhishlistDefaultPDP}
      activeColor={colors.btnWhishlistActive}
      page="pdp"
      onPress={press}
      style={pdpInformationStyles().whishlistContainer}
    />
  );
}

/**
 * The link to similar products appears only when the page has a position for them, under the same
 * name that scrollTo is given.
 */
function SoldOut() {
  const { positions, scrollTo } = usePage();
  const styles = pdpInformationStyles(usePdpTheme().fonts);
  return (
    <View style={styles.oosContainer}>
      <Text style={styles.oosTxt}>Out of stock</Text>
      {positions.viewSimilarPosition && (
        <Touch
          hitSlop={8}
          onPress={() => scrollTo("viewSimilarPosition")}
          style={styles.oosViewSimilarCont}
        >
          <Text style={styles.oosViewSimilarTxt}>{VIEW_SIMILAR}</Text>
        </Touch>
      )}
    </View>
  );
}

/** Name, price and what belongs to them. */
export function PDPInformation() {
  const { pdpData, isQrProduct, options } = usePage();
  // One switch for the heart, the unit price and the sold-out notice, which therefore come and go
  // together.
  const hasNotes = options.hasPriceNotes && !isQrProduct;
  const { selectedUserSize, selectedPdpBrandConfig, productSize } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const styles = pdpInformationStyles();
  // The product's price steps in only when the chosen size has none at all. A size with 0 keeps
  // its 0, and the row is then left out, even if the product itself says 12.
  const unitPrice = selectedUserSize.Unitprice ?? pdpData.Unitprice;
  // The sizes in the state come first; while that list is empty, those of the product count. If
  // both are empty, every() below is true, so a product without sizes gets the sold-out notice as
  // well.
  const sizes = productSize.length > 0 ? productSize : (pdpData.Sizes ?? []);
  // Points need all three: a brand that has them, a ShopID, and a product that isGRIWProduct turns
  // down.
  const earnsPoints =
    selectedPdpBrandConfig.loyalityPoints && pdpData.ShopID && !isGRIWProduct(pdpData);
  // The size shown for a scanned product is the first in its own Sizes, not the one chosen in the
  // state, and stays blank when there is none.
  return (
    <View style={styles.textContainer}>
      <View style={styles.rowContainer}>
        <View style={styles.flexConatiner}>
          <Text role="heading" style={[pdp.pdpInfoTitle, styles.pdpInfoTitle]}>
            {pdpData.Name}
          </Text>
          <PDPPrice pdpData={pdpData} isQrProduct={isQrProduct} Tag={options.PriceTag} />
        </View>
        {hasNotes && <Heart />}
      </View>
      <View style={styles.loyalityContainer}>
        <Text style={pdp.pdpInfoTaxIncluded}>{ALL_TAX}</Text>
        {!isQrProduct && earnsPoints && <PDPLoyalityPoints pdpData={pdpData} />}
      </View>
      {hasNotes && !!unitPrice && (
        <View style={styles.unitPriceCont}>
          <Text style={[pdp.pdpUnitPrice, styles.pdpUnitPriceTitle]}>{`${UNIT_SALE_PRICE} `}</Text>
          <Text style={[pdp.pdpUnitPrice, styles.pdpUnitPriceValue]}>
            {`${rupeesOrZero(unitPrice, 2)} ${PER_NUMBER}`}
          </Text>
        </View>
      )}
      {hasNotes && sizes.every(isSoldOut) && <SoldOut />}
      {isQrProduct && (
        <Text style={styles.pdpInfoSize}>
          {`${SIZE_CAP} : `}
          <Text style={styles.pdpInfoSizeValue}>{pdpData.Sizes?.[0]?.Name}</Text>
        </Text>
      )}
    </View>
  );
}
