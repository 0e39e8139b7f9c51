import { CTExpressItemsMovedGlobal } from "../../../analytics/crm/products";
import { BrandConstants } from "../../../config/brandConstants";
import { BRANDS, type BrandKey } from "../../../config/brandKeys";
import { getState } from "../../../store/holder";
import { moveToCart } from "../../../store/requests/sharedRequests";
import { shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { isSameId, toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { changeBag } from "../../bag/state/bagQueue";
import type { CartItem } from "../../bag/state/cartRecords";
import type { BrandStoreSelection, ChosenPlace } from "../state/hyperlocalSlice";
import { isSameAddress } from "../state/storeChoice";
import type { StoreDetail } from "../state/stores";

const shopIdOf = (brand: BrandKey) => BrandConstants.ID_BRAND_MAPPING[brand];

/** The rows that a brand's store brings, shop by shop. */
const expressItems = (rows: readonly CartItem[]) =>
  rows
    .filter(({ id_store }) => id_store === undefined || toId(id_store) !== 0)
    .filter((row) => BRANDS.some((brand) => shopIdOf(brand) === shopOf(row)))
    .sort((a, b) => shopOf(a) - shopOf(b));

type Situation = {
  brand: BrandKey;
  /** What the shopper has just picked. */
  store: StoreDetail;
  place: ChosenPlace;
  /** The brand's choice so far, if it has one. */
  current?: BrandStoreSelection;
  /** Of the last choice, whichever brand's it was. */
  lastAddress?: string;
  rows: readonly CartItem[];
};

/** The panel that follows the list of stores, with the rows that would then come by standard delivery. */
export type Next = { panel: "addressChange" | "storeChange" | "store"; items: readonly CartItem[] };

export function selectedSearchStore(situation: Situation): Next {
  const { brand, store, place, current, lastAddress, rows } = situation;
  const all = expressItems(rows);
  const isFromElsewhere = ({ id_store }: CartItem) => !isSameId(id_store, store.storeId);
  const isOtherPlace =
    (current?.id_address && !isSameId(current.id_address, place.id_address)) ||
    (current?.placeId && place.placeId && current.placeId !== place.placeId) ||
    (all.some(isFromElsewhere) && !isSameAddress(lastAddress, place.address));
  if (all.length > 0 && isOtherPlace) return { panel: "addressChange", items: all };

  const own = all.filter((row) => shopOf(row) === shopIdOf(brand));
  const before = current?.store?.storeId;
  return before && !isSameId(before, store.storeId) && own.some(isFromElsewhere)
    ? { panel: "storeChange", items: own }
    : { panel: "store", items: [] };
}

/** Moves rows to standard delivery. Tells whether it did; if not, the shopper has been told. */
export async function moveToCartProduct(
  items: readonly CartItem[],
  brand: BrandKey,
  current?: BrandStoreSelection,
) {
  const products = items.map(({ id_product, id_product_attribute }) => ({
    productId: id_product,
    productAttributeId: id_product_attribute,
  }));
  const answer = await changeBag(() => {
    const { customerId, cartId } = getState().CoreUserReducer;
    return moveToCart({ customerId, cartId, storeId: current?.store?.storeId, products });
  });
  if (answer?.success) CTExpressItemsMovedGlobal(current ?? {}, [...items], brand);
  else showToast(parseErrfromList(answer?.msg), "error");
  return Boolean(answer?.success);
}
