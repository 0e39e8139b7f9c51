/*
 * Draws one wishlist card: picture, brand, name and price as a link to the product, with buttons
 * for removal, monogram and either the bag or similar products. The product record is taken from
 * the entry, and the monogram and stock checks on it choose the picture, the labels and where a
 * press leads. Navigation happens here, while removal, adding to the bag and similar products are
 * handed to the parent's callbacks. Presses on the link, on removal and on adding to the bag are
 * reported to analytics after the action has been started.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { createProductData, getCurrentPage } from "../../../analytics/pages/core";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  EVENT_NAME,
} from "../../../analytics/pages/vocabulary";
import { parseTrackingData } from "../../../api/engine";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { ProductItemRenderLabel } from "../../../components/product/ProductItemRenderLabel";
import { ProductItemRenderPrice } from "../../../components/product/ProductItemRenderPrice";
import { BrandConstants } from "../../../config/brandConstants";
import type { ShopId } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { openMonogramPDPScreen, openPDPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { setTemporaryStoreId } from "../../../store/brand/brandSlice";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { checkBrandRemoved, getBrandKeyById } from "../../../utils/brands";
import { getSfoMonogramProductImage, getSfoProductImage } from "../../../utils/catalogue/images";
import { shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import type { WishlistItem } from "../state/productWishlistSlice";
import { hasMonogram, isAvailable, takesMonogram, wishedProduct } from "./entry";
import { productItemStyles } from "./styles";

const { EVENTS_AMP, PRODUCTS_AMP } = EVENT_NAME;

type Props = {
  data: WishlistItem;
  /**
   * Serves only as the place in the report of a product click.
   */
  index: number;
  /**
   * Sets the card's width and, through the styles, the height of its picture.
   */
  totalWidth: number;
  /** In a strip that scrolls sideways. */
  isHorizontal?: boolean;
  /** It offers similar products in place of the bag. */
  isOutOfStock?: boolean;
  /** Its removal is under way. */
  isLeaving: boolean;
  /**
   * Not called while a needed monogram is incomplete.
   */
  onAddToBag: () => void;
  onDeleteWishlist: () => void;
  onSimilarProductPress?: () => void;
  /** Hears that the product's page opens. */
  onOpen?: () => void;
};

/**
 * The entry's own picture is used only with a complete monogram. An incomplete one falls back to
 * the product's monogram picture, and a product that takes none gets the plain one.
 */
function pictureOf(entry: WishlistItem) {
  const product = wishedProduct(entry);
  if (hasMonogram(entry) && entry.monogram_imageurl) return entry.monogram_imageurl;
  return takesMonogram(entry) ? getSfoMonogramProductImage(product) : getSfoProductImage(product);
}

/** An entry of the wishlist. Who shows it does what its buttons ask for. */
export function WishlistProductItem({
  data,
  index,
  totalWidth,
  isOutOfStock,
  isLeaving,
  ...parent
}: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { pageName, channel } = getCurrentPage(useRoute().name);
  const { colors } = useAppTheme();
  const styles = productItemStyles(totalWidth, colors, parent.isHorizontal);
  const product = wishedProduct(data);
  const { ProductID: productId, Name: name } = product;
  // An entry without product details yields an empty record, so it has no id and draws nothing.
  // The return stands below the hooks because they must run in the same order on every render.
  if (!productId) return null;

  const shopId = shopOf(product);
  // For such a brand the link, the bag button and the similar button are disabled, but the entry
  // can still be removed.
  const isWithdrawn = checkBrandRemoved(shopId);
  // All five monogram fields must be filled: initials and colour without a font still count as
  // lacking.
  const lacksMonogram = takesMonogram(data) && !hasMonogram(data);
  // The context is spread last, so it can replace the product entry. Only the product click passes
  // a place.
  const report = (linkName: string, context: object, place?: number) => {
    parseTrackingData(product);
    buttonClick(linkName, pageName, ADOBE_PAGE_CHANNEL.MY_ACCOUNT, {
      [PRODUCTS_AMP]: createProductData(product, place),
      ...context,
    });
  };
  const open = () => {
    // The shop is put in the store before navigation starts, because the product may belong to
    // another brand than the selected one.
    dispatch(setTemporaryStoreId(shopId as ShopId));
    (takesMonogram(data) ? openMonogramPDPScreen : openPDPScreen)(navigation, productId, shopId);
    parent.onOpen?.();
    report(ADOBE_LINK_NAME.PRODUCT_CLICK, { pfm: "wishlist" }, index);
  };
  const remove = () => {
    // The parent's work is not awaited, so the report goes out whether or not the back end accepts
    // the removal.
    parent.onDeleteWishlist();
    report(ADOBE_LINK_NAME.REMOVE_FROM_WISHLIST, { [EVENTS_AMP]: "event5", pfm: "wishlist" });
  };
  const addToBag = () => {
    // Returning here keeps an incomplete product from both the parent and the report; the shopper
    // sees only the toast.
    if (lacksMonogram) return showToast("PLEASE ADD YOUR  CHANGES AND THEN ADD TO BAG");
    parent.onAddToBag();
    report(ADOBE_LINK_NAME.ADD_TO_BAG, {
      [EVENTS_AMP]: "scAdd, event13, event14, event15, event61",
    });
  };
  const editMonogram = () => {
    // With no complete monogram there is nothing to edit yet, so the product's page opens instead.
    // Otherwise the editor gets the entry itself, with its stored monogram fields.
    if (lacksMonogram) openMonogramPDPScreen(navigation, productId, shopId);
    else {
      NavigationService.navigate(navigation, ROUTE_NAMES.MONOGRAM_UI_SCREEN, {
        pdpData: product,
        cartData: data,
        imagePosition: data.monogram_placement,
        shopId,
      });
    }
    // Both branches end here, and the link name tells them apart. This click carries the current
    // page's channel, whereas the reports above give the account channel.
    buttonClick(lacksMonogram ? "monogram shirt" : "edit monogram", pageName, channel, {
      brandname: getBrandKeyById(shopId),
    });
  };

  // The remove and monogram buttons lie beside the link, not inside it, so disabling the link
  // leaves them working. The out-of-stock flag decides first and gives the similar button. Without
  // it, a product whose sizes are all unavailable reads NOTIFY_ME, while one with no Sizes field
  // keeps ADD_TO_BAG.
  return (
    <View style={[styles.itemContainer, isLeaving && styles.leaving]}>
      <Touch
        role="link"
        disabled={isWithdrawn || product.personalisation === UIStrings.CUSTOM_SELECTION}
        onPress={open}
        style={styles.face}
      >
        <Picture source={pictureOf(data)} style={styles.itemImage}>
          <ProductItemRenderLabel
            productData={product}
            priceDrop={data.productDetails?.priceDrop}
            SellingFast={data.productDetails?.SellingFast}
            isOutOfStock={isOutOfStock}
          />
        </Picture>
        <View style={styles.detailContainer}>
          <Text numberOfLines={1} style={styles.itemCategory}>
            {`${BrandConstants.MAP_THEME_BY_ID[shopId] ?? ""} - ${product.DefaultCategoryName ?? ""}`}
          </Text>
          <Text numberOfLines={1} style={styles.itemName}>
            {name}
          </Text>
          <ProductItemRenderPrice isCommon productData={product} />
        </View>
      </Touch>
      <IconButton
        icon="IC_DELETE"
        label={`Remove ${name}`}
        size={20}
        color={colors.btnWhishlistDefault}
        disabled={isLeaving}
        onPress={remove}
        style={styles.itemButtonWishlist}
      />
      {takesMonogram(data) && (
        <ButtonHighlight
          label={lacksMonogram ? "MONOGRAM SHIRT " : "EDIT MONOGRAM"}
          onPress={editMonogram}
          style={styles.monogramwishlistbutton}
          textStyle={styles.mtext}
        />
      )}
      {isOutOfStock ? (
        <Touch
          disabled={isWithdrawn}
          onPress={parent.onSimilarProductPress}
          style={[styles.button, styles.similarBtn, isWithdrawn && styles.faded]}
        >
          <Icon name="IC_SIMILAR" size={20} color={themeColors.white} />
          <Text style={[styles.label, styles.light]}>{UIStrings.VIEW_SIMILAR}</Text>
        </Touch>
      ) : (
        <ButtonHighlight
          label={product.Sizes && !isAvailable(data) ? UIStrings.NOTIFY_ME : UIStrings.ADD_TO_BAG}
          disabled={isWithdrawn}
          onPress={addToBag}
          style={[styles.button, lacksMonogram && styles.unready, isWithdrawn && styles.faded]}
          textStyle={[styles.label, lacksMonogram && styles.light]}
          underlayColor={lacksMonogram ? "#949494" : themeColors.textBlack3}
          underlayTextColor={themeColors.white}
        />
      )}
    </View>
  );
}
