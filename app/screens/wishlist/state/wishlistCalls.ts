/*
 * Fetches the shopper's wishlist and adds or removes products, singly or a whole look at a time.
 * Good answers go to two places: the hearts with their count in `ProductWishlistReducer`, and the
 * paged list in `UserWishlistReducer`. Fetches and removals share `removals`, by which a fetch
 * waits for removals under way and is repeated if another began meanwhile. Paged loads also get an
 * `isCurrent` check from `list`, so that an outdated answer is dropped. A removal must update the
 * list before the hearts, because the list's total depends on what the heart showed.
 */
import { af_add_to_wishlist_bn, af_remove_from_wishlist_bn } from "../../../analytics/attribution";
import { CTAddWishlist, CTRemoveWishlist } from "../../../analytics/crm/products";
import { type Item, productOf } from "../../../analytics/item";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { customerRequest } from "../../../store/requests/customerRequest";
import { listCalls } from "../../../store/requests/listCalls";
import type { AppThunk } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrorMsg } from "../../../utils/text/messages";
import type { Monogram } from "../../bag/state/cartOperation";
import { setHasWishlist } from "../../bag/state/cartSlice";
import {
  addLookbookToWishlist,
  type Id,
  removeLookbookFromWishlist,
  setAddToWishlist,
  setListed,
  setRemoveFromWishlist,
  setUpdateWishlist,
  setWishListData,
  type WishlistItem,
  wishlistReader,
} from "./productWishlistSlice";
import {
  errorMessage,
  removeWishlistData,
  setRecentListParams,
  setWishlistData,
  UserWishlistSlice,
  WISHLIST_PAGE,
} from "./userWishlistSlice";

const { BRAND_ID_GRAVELL, BRAND_ID_GRAVELL_INNERWEAR, BRAND_KEY_ULMORA } = BrandConstants;
const brand = BRAND_KEY_ULMORA;
const slice = UserWishlistSlice.name;

type ListAnswer = ApiResponse<WishlistItem[]> & { totalwishlistitems?: Id };
/** Null when no answer came: the caller leaves its heart as it is. */
type Change = AppThunk<Promise<ApiResponse | null>>;

const list = listCalls();
/**
 * `begun` counts the removals started, failed ones too, and only rises. `over` settles once all
 * removals registered so far have ended.
 */
const removals = { begun: 0, over: Promise.resolve() as Promise<unknown> };

function asRemoval<Reply>(call: Promise<Reply>) {
  removals.begun++;
  // `allSettled` takes a failed removal as ended, so a rejected call can't make later fetches
  // fail. Each new promise includes the one before, so overlapping removals are all waited for.
  removals.over = Promise.allSettled([removals.over, call]);
  return call;
}

/** There is no telling whether a page that crossed a removal was cut before or after it: it is asked for again. */
async function betweenRemovals<Reply>(call: () => Promise<Reply>): Promise<Reply> {
  // Both are taken before the wait, so a removal that begins during the wait or during the call
  // shows up in the comparison below.
  const { begun, over } = removals;
  await over;
  const reply = await call();
  // If `begun` was 3 and is 4 now, the reply is dropped and the next round waits for the fourth
  // removal. So `call` may run more than once and must work out its request afresh each time.
  return removals.begun === begun ? reply : betweenRemovals(call);
}

/** What the hearts and the count of the top bar show. */
export const getWishlistHomeApi =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // At most 100 entries are asked for, so the count comes from the back end's total and not from
    // the length of the list. With 130 wished products, 100 hearts are lit and the count is 130.
    const body = { customerId, pageNo: 1, numOfRecords: 100, brand };
    await dispatch(
      customerRequest<WishlistItem[]>({
        slice,
        thunk: "getWishlistHomeApi",
        reader: wishlistReader,
        call: () => betweenRemovals(() => postDataApi(API_CONSTANTS.WISH_LIST, body)),
        // `wishlistReader` turns missing results into an empty list, so there is always an array
        // here.
        onSuccess: (wishListData, { totalwishlistitems }: ListAnswer) => {
          const total = toId(totalwishlistitems);
          dispatch(setWishListData({ wishListData, totalwishlistitems: total }));
          dispatch(setHasWishlist(total > 0));
        },
        onRefusal: (message) => dispatch(errorMessage(message)),
      }),
    );
  };

/** Loads a page of the list that was asked for last. `whichPage` is called only as the request goes out. */
const loadPage =
  (whichPage: () => number, isCurrent: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Read once, so a repeated request still asks for the same shop. If another was opened
    // meanwhile, `isCurrent` has to catch it.
    const params = getState().UserWishlistReducer.recentListParams;
    let pageNo = 1;
    // The page is chosen anew on each try, since a removal moves later entries up. With 10 of 12
    // loaded, page 2 is asked for; if a removal crosses it, `position` falls to 9 and the repeat
    // asks for page 1. `pageNo` is kept outside so that `onSuccess` stores the data under the page
    // asked for last.
    const ask = () => {
      pageNo = whichPage();
      const body = { ...params, pageNo, numOfRecords: WISHLIST_PAGE, brand };
      return postDataApi<WishlistItem[]>(API_CONSTANTS.WISH_LIST, body);
    };
    const answer = await dispatch(
      customerRequest<WishlistItem[]>({
        slice,
        thunk: "getWishlistApi",
        reader: wishlistReader,
        call: () => betweenRemovals(ask),
        onSuccess: (data, { totalwishlistitems }: ListAnswer) => {
          if (!isCurrent()) return;
          const total = toId(totalwishlistitems);
          const productIds = data.map(({ id_product }) => id_product);
          dispatch(setWishlistData({ pageNo, data, total }));
          // Shop 0 stands for all brands, and only its total is the whole count. For a single
          // shop, undefined lets `setListed` keep the count it has.
          dispatch(setListed({ productIds, count: params?.brandShopId ? undefined : total }));
        },
        onRefusal: (message) => dispatch(errorMessage(message)),
      }),
    );
    // This is true for an outdated answer as well, which is why `getMoreOfWishlist` checks
    // `isCurrent` in its loop.
    return !!answer?.success;
  };

/** A page of the list: of all brands, or of one brand's shop. Tells whether it came. */
export const getWishlistApi =
  (customerId: number, pageNo = 1, brandShopId = 0): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    // Must come before `loadPage`, which takes the customer and the shop from the store.
    dispatch(setRecentListParams({ customerId, brandShopId }));
    return list.first((isCurrent) => dispatch(loadPage(() => pageNo, isCurrent)));
  };

/** A page's worth of further entries, if there are any. After removals they lie on two pages. */
export const getMoreOfWishlist = (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
  list.further(async (isCurrent) => {
    const held = () => getState().UserWishlistReducer;
    const nextPage = () => Math.floor(held().position / WISHLIST_PAGE) + 1;
    // Fixed before the loop, because `position` grows with each page.
    const wanted = held().position + WISHLIST_PAGE;
    // Say 20 of 30 entries are loaded and one is removed: `position` is 19, the total 29 and the
    // goal 29. Page 2 is read again and brings `position` to 20, then page 3 brings it to 29.
    // `setWishlistData` skips the entries of page 2 that are already held. The total caps the
    // goal, so the loop ends with the list.
    while (isCurrent() && held().position < Math.min(wanted, held().totalWishlistItems)) {
      if (!(await dispatch(loadPage(nextPage, isCurrent)))) return false;
    }
    return true;
  });

const dropFromList =
  (id: Id): AppThunk =>
  (dispatch, getState) => {
    // For a product on a page not loaded yet, the heart is the only sign that the total should
    // fall. A second removal finds the heart off and leaves the total alone.
    const wasWished = Boolean(getState().ProductWishlistReducer.productWishList[id]);
    dispatch(removeWishlistData({ id, wasWished }));
  };

const reloadWishList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { recentListParams } = getState().UserWishlistReducer;
  if (!recentListParams) return;
  // Page 1 replaces all pages held, so later ones have to be fetched again.
  await dispatch(getWishlistApi(recentListParams.customerId, 1, recentListParams.brandShopId));
};

type Addition = Monogram & {
  /** For analytics; without it none are sent. */
  product?: Item;
  customerId: number;
  brandShopId?: Id;
  productId?: Id;
  productName?: string;
  genderId?: Id;
  categoryId?: Id;
  sellingPrice?: Id;
  alreadyWishlisted?: boolean;
  from?: string;
};

export const isAlreadyWished = ({ msg }: ApiResponse) =>
  parseErrorMsg(msg) === "PRODUCT_ALREADY_EXIST_IN_WISHLIST";

/** A product that is already there counts as added. */
export const addWishlistApi =
  ({ product, productId, alreadyWishlisted, from, ...chosen }: Addition): Change =>
  async (dispatch, getState) => {
    // A missing id, 0 or an empty text sends nothing.
    if (!productId) return null;
    // Read before the request, so analytics get the brand and size chosen when the heart was
    // pressed.
    const { BrandReducer, PDPReducers } = getState();
    const answer = await dispatch(
      customerRequest({
        slice,
        thunk: "addWishlistApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_ADD, {
            customerId: chosen.customerId,
            // The innerwear line is sold by its parent's shop.
            brandShopId:
              toId(chosen.brandShopId) === BRAND_ID_GRAVELL_INNERWEAR
                ? BRAND_ID_GRAVELL
                : chosen.brandShopId,
            productId,
            productAttributeId: productId,
            name: chosen.productName,
            sellingPrice: chosen.sellingPrice,
            genderId: chosen.genderId,
            categoryId: chosen.categoryId,
            monogramInitials: chosen.monogramInitials,
            monogramStyle: chosen.monogramStyle,
            monogramFont: chosen.monogramFont,
            monogramColor: chosen.monogramColor,
            monogramPlacement: chosen.monogramPlacement,
            monogramImgUrl: chosen.monogramImgUrl,
            wishlistOperation: alreadyWishlisted ? "update" : "add",
            brand,
          }),
        onSuccess: () => {
          // Not awaited, so the caller needn't wait for the list. The rest of this function runs
          // before the reload's answer can arrive.
          dispatch(reloadWishList());
          if (product) {
            CTAddWishlist(product, BrandReducer.selectedApp, PDPReducers.selectedUserSize.Name);
            if (from !== "cart") af_add_to_wishlist_bn(product);
          }
          showToast(UIStrings.MSG_ADDED_TO_WISHLIST);
          // An update only marks the heart; an addition also raises the count, if the heart was
          // off.
          const flag = alreadyWishlisted ? setUpdateWishlist : setAddToWishlist;
          dispatch(flag({ ProductID: productId }));
        },
      }),
    );
    // Only the returned copy is changed. Nothing is dispatched here, so the count stays as it was.
    return answer && isAlreadyWished(answer) ? { ...answer, success: true } : answer;
  };

type Removal = {
  customerId: number;
  productId?: Id;
  /** For analytics; an entry of the wishlist will do too. */
  product?: Item;
  /** The product went into the bag, which says so itself. */
  isAddToBag?: boolean;
  from?: string;
};

export const deleteFromWishlistApi =
  ({ customerId, productId, product, isAddToBag = false, from }: Removal): Change =>
  async (dispatch, getState) => {
    if (!productId) return null;
    // The heart is read before the request, since success turns it off and `isReported` needs to
    // know what it showed.
    const { BrandReducer, PDPReducers, ProductWishlistReducer } = getState();
    // The bag also removes what was never wished.
    const isReported = !isAddToBag || ProductWishlistReducer.productWishList[productId];
    const removal = dispatch(
      customerRequest({
        slice,
        thunk: "deleteFromWishlistApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_DELETE, {
            customerId,
            productId,
            productAttributeId: productId,
            brand,
          }),
        onSuccess: () => {
          if (!isAddToBag) showToast(UIStrings.MSG_REMOVED_FROM_WISHLIST);
          // The list goes first: once the heart is off, a product on an unloaded page would no
          // longer lower `totalWishlistItems`.
          dispatch(dropFromList(productId));
          dispatch(setRemoveFromWishlist({ ProductID: productId }));
          if (!product || !isReported) return;
          if (from !== "wishlist") af_remove_from_wishlist_bn(productOf(product));
          CTRemoveWishlist(product, BrandReducer.selectedApp, PDPReducers.selectedUserSize.Name);
        },
      }),
    );
    // Registered right after the dispatch with no await between, so a fetch that starts later will
    // wait for it.
    return asRemoval(removal);
  };

/** A product of a look. */
export type LookProduct = {
  productId: Id;
  productAttributeId: Id;
  categoryId?: Id;
  sellingPrice?: Id;
  genderId?: Id;
  brandShopId?: Id;
};

/** Adds a whole look. The records are for analytics. */
export const addCartToWishlistApi =
  (
    customerId: number,
    products?: LookProduct[],
    records: readonly Item[] = [],
    pageName?: string,
  ): Change =>
  async (dispatch, getState) => {
    if (!products?.length) return null;
    const { selectedApp } = getState().BrandReducer;
    return dispatch(
      customerRequest({
        slice,
        thunk: "addCartToWishlistApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_ADDCART, { customerId, products, pageName, brand }),
        onSuccess: () => {
          showToast(UIStrings.MSG_ADDED_TO_WISHLIST);
          const productIds = products.map(({ productId }) => productId);
          // Only hearts that were off are counted: a look of 12 with one already wished adds 11.
          dispatch(addLookbookToWishlist({ productIds }));
          dispatch(reloadWishList());
          for (const record of records) CTAddWishlist(record, selectedApp);
        },
      }),
    );
  };

export const deleteCartFromWishlistApi =
  (customerId: number, productIds?: Id[], records: readonly Item[] = []): Change =>
  async (dispatch, getState) => {
    if (!productIds?.length) return null;
    const { selectedApp } = getState().BrandReducer;
    const removal = dispatch(
      customerRequest({
        slice,
        thunk: "deleteCartFromWishlistApi",
        // One request covers the whole look, its ids joined by commas, as in "101001,101002".
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_DELETE, {
            customerId,
            productId: productIds.join(),
            productAttributeId: 0,
            brand,
          }),
        onSuccess: () => {
          showToast(UIStrings.MSG_REMOVED_FROM_WISHLIST);
          // All hearts stay on until this loop is done, so each id is judged by what its heart
          // showed before the removal.
          for (const id of productIds) dispatch(dropFromList(id));
          dispatch(removeLookbookFromWishlist({ productIds }));
          for (const record of records) CTRemoveWishlist(record, selectedApp);
        },
      }),
    );
    // The look counts as a single removal, however many products it has.
    return asRemoval(removal);
  };
