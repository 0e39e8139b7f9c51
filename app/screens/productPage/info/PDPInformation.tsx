import { StyleSheet, Text, View } from "react-native";
import { addRemoveWishlistAnalytics } from "../../../analytics/appAnalytics";
import { ProductHeart } from "../../../components/product/ProductHeart";
import { analyticPressHorizontal } from "../../../components/product/productPress";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { toIndianCurrency } from "../../../utils/prices";
import { isSoldOut } from "../../../utils/product";
import { isGRIWProduct } from "../../../utils/subBrand";
import { usePage } from "../page";
import { PDPLoyalityPoints } from "./PDPLoyalityPoints";
import { PDPPrice } from "./PDPPrice";

function Heart() {
  const { product, shopId, cheer } = usePage();
  const { colors } = usePdpTheme();
  const press = () => {
    addRemoveWishlistAnalytics(analyticPressHorizontal(product, "pdp", "wishlist click"));
    const { CoreUserReducer, ProductWishlistReducer } = getState();
    const isWished = ProductWishlistReducer.productWishList[product.ProductID ?? ""];
    if (CoreUserReducer.isLoggedIn && !isWished) cheer();
  };
  return (
    <ProductHeart
      product={product}
      brandShopId={shopId}
      size={50}
      defaultColor={colors.btnWhishlistDefaultPDP}
      activeColor={colors.btnWhishlistActive}
      page="pdp"
      onPress={press}
    />
  );
}

function SoldOut() {
  const { places, scrollTo } = usePage();
  return (
    <View style={styles.soldOut}>
      <Text style={styles.soldOutText}>Out of stock</Text>
      {places.similar && (
        <Text role="button" onPress={() => scrollTo("similar")} style={styles.link}>
          {UIStrings.VIEW_SIMILAR}
        </Text>
      )}
    </View>
  );
}

/** Name, price and what belongs to them. */
export function PDPInformation() {
  const { product, isScanned } = usePage();
  const { selectedUserSize, selectedPdpBrandConfig, productSize } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const unitPrice = selectedUserSize.Unitprice ?? product.Unitprice;
  const sizes = productSize.length > 0 ? productSize : (product.Sizes ?? []);
  const earnsPoints =
    selectedPdpBrandConfig.loyalityPoints && product.ShopID && !isGRIWProduct(product);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.name}>
          <Text role="heading" style={[pdp.pdpInfoTitle, styles.title]}>
            {product.Name}
          </Text>
          <PDPPrice pdpData={product} isQrProduct={isScanned} />
        </View>
        {!isScanned && <Heart />}
      </View>
      <View style={[styles.row, styles.tax]}>
        <Text style={pdp.pdpInfoTaxIncluded}>{UIStrings.ALL_TAX}</Text>
        {!isScanned && earnsPoints && <PDPLoyalityPoints pdpData={product} />}
      </View>
      {!isScanned && !!unitPrice && (
        <Text style={[styles.unit, pdp.pdpUnitPrice]}>
          {`${UIStrings.UNIT_SALE_PRICE} `}
          <Text style={styles.unitValue}>
            {`${UIStrings.INR} ${toIndianCurrency(unitPrice, 2)} ${UIStrings.PER_NUMBER}`}
          </Text>
        </Text>
      )}
      {!isScanned && sizes.every(isSoldOut) && <SoldOut />}
      {isScanned && (
        <Text style={styles.scannedSize}>
          {`${UIStrings.SIZE_CAP} : `}
          <Text style={styles.scannedValue}>{product.Sizes?.[0]?.Name}</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingStart: 20,
    paddingEnd: 12,
    paddingVertical: 12,
    backgroundColor: themeColors.white,
  },
  row: { flexDirection: "row", justifyContent: "space-between" },
  name: { flex: 1, gap: 6 },
  title: { lineHeight: 26 },
  tax: { alignItems: "center", minHeight: 30, paddingEnd: 8 },
  unit: { fontSize: 12, color: themeColors.lightGray5 },
  unitValue: { color: themeColors.primary },
  soldOut: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 26, paddingTop: 6 },
  soldOutText: { fontFamily: themeFonts.interBold, fontSize: 14, color: themeColors.navyBlue1 },
  link: {
    fontFamily: themeFonts.interRegular,
    fontSize: 12,
    color: themeColors.navyBlue1,
    textTransform: "lowercase",
    textDecorationLine: "underline",
  },
  scannedSize: { fontFamily: themeFonts.interRegular, fontSize: 13, color: themeColors.textGray2 },
  scannedValue: { color: themeColors.black },
});
