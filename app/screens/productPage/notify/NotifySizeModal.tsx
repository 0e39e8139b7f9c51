/*
 * Shows the contact form in a modal and, when a size is named, a rail of similar products below
 * it. The ids come from a product or from a row of the bag, and are brought to one shape before
 * the form and the rail get them. The rail makes its own request, so the form can be used before
 * the engine has answered.
 */
import { ScrollView } from "react-native";
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { runRequest } from "../../../store/requests/request";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { getBrandKeyById } from "../../../utils/brands";
import { showSizeText } from "../../../utils/catalogue/facets";
import { type ProductRecord, shopOf } from "../../../utils/catalogue/product";
import { PDPProductListCarousel } from "../recommendations/PDPProductListCarousel";
import { useCloseOnLeave } from "../useCloseOnLeave";
import { NotifyForm } from "./NotifyForm";

type Id = number | string;

/** What may do in place of a product that is sold out. */
function Instead({ productId, shopId, size }: { productId?: Id; shopId: number; size: string }) {
  // Kept as a function, so that building the request during a render does not yet call the engine.
  const call = () =>
    recommendationDataEngineApi(
      {
        pageName: API_CONSTANTS.NOTIFY_ME,
        productId,
        productShopId: shopId,
        brand: getBrandKeyById(shopId),
      },
      { shopid: shopId },
    );
  const { answer } = useOwnRequest(
    { productId, shopId },
    runRequest({ slice: "NotifySizeModal", thunk: "similarProducts", call }),
  );
  // Takes the first rail and ignores others. Without an answer it is undefined, the spread below
  // adds nothing, and the carousel, left without hits, draws nothing.
  const [rail] = answer?.results?.products ?? [];
  // Placed after the spread, so that this heading with the size replaces the rail's own.
  const strategyMessage = `${UIStrings.NOTIFY_SIMILAT_TXT}${showSizeText(size)}`;
  return <PDPProductListCarousel productData={{ ...rail, strategyMessage }} />;
}

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /** A product, or a row of the bag, which names its size. */
  productDetail: Pick<ProductRecord, "ProductID" | "ShopID" | "id_shop"> & {
    id_product?: Id;
    id_product_attribute?: Id;
  };
  /** The size of a product. */
  outOfStockAttrId?: Id;
  /** Its name; without one no other products are proposed. */
  size?: string;
  contacts?: "either" | "both";
};

/** For a size that is sold out: the shopper is told when it is back. */
export function NotifySizeModal({
  visibility,
  onChangeVisibility,
  productDetail,
  outOfStockAttrId,
  size,
  contacts,
}: Props) {
  useCloseOnLeave(() => onChangeVisibility(false));
  // The names of a bag row win: with an `id_product` of 7 the form gets 7, whatever `ProductID`
  // holds. The fallback is for null and undefined, so an id of 0 would be kept.
  const missed = {
    productId: productDetail.id_product ?? productDetail.ProductID,
    productAttributeId: productDetail.id_product_attribute ?? outOfStockAttrId,
    productShopId: productDetail.id_shop,
  };
  return (
    <ModalView
      visibility={visibility}
      onChangeVisibility={onChangeVisibility}
      title={UIStrings.NOTIFY_ME}
    >
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <NotifyForm {...missed} contacts={contacts} />
        {size && (
          <Instead productId={missed.productId} shopId={shopOf(productDetail)} size={size} />
        )}
      </ScrollView>
    </ModalView>
  );
}
