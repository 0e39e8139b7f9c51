/*
 * Sends the wishlist's requests and spreads good answers over the store: the list and its total go
 * to `UserWishlistReducer`, the hearts are set through the actions of `productWishlistSlice`. Each
 * request is handed to `customerRequest` as a `call` that posts and an `onSuccess` that
 * dispatches; the fetches add an `onRefusal` that stores the message. `getWishlistApi` records its
 * customer and shop before asking. By that record it drops late answers of another shop, and
 * `reloadWishList` knows what to fetch after a single product was added.
 */
import { af_add_to_wishlist_bn, af_remove_from_wishlist_bn } from "../../analytics/attribution";
import { CTAddWishlist, CTRemoveWishlist } from "../../analytics/crm/products";
import { type Item, productOf } from "../../analytics/item";
import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { postDataApi } from "../../api/requests";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { customerRequest } from "../../store/customerRequest";
import type { AppThunk } from "../../store/store";
import { toId } from "../../utils/ids";
import { parseErrorMsg } from "../../utils/messages";
import { showToast } from "../../utils/toast";
import {
  addLookbookToWishlist,
  type Id,
  removeLookbookFromWishlist,
  setAddToWishlist,
  setRemoveFromWishlist,
  setUpdateWishlist,
  setWishListData,
  type WishlistItem,
} from "./productWishlistSlice";
import {
  errorMessage,
  removeWishlistData,
  setRecentListParams,
  setTotalWishlistItems,
  setWishlistData,
  UserWishlistSlice,
} from "./userWishlistSlice";

const { BRAND_ID_GRAVELL, BRAND_ID_GRAVELL_INNERWEAR, BRAND_KEY_ULMORA } = BrandConstants;
const brand = BRAND_KEY_ULMORA;
/**
 * The requests for hearts run under this slice's name too, so their messages go to the same place
 * as those of the list.
 */
const slice = UserWishlistSlice.name;

/**
 * The total may come as a number or as text, so it goes through `toId` before it is compared or
 * stored.
 */
type ListAnswer = ApiResponse<WishlistItem[]> & { totalwishlistitems?: Id };
/** Null when no answer came: the caller leaves its heart as it is. */
type Change = AppThunk<Promise<ApiResponse | null>>;

/** What the hearts and the count of the top bar show. */
export const getWishlistHomeApi =
  (customerId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      customerRequest<WishlistItem[]>({
        slice,
        thunk: "getWishlistHomeApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST, { customerId, pageNo: 1, numOfRecords: 100, brand }),
        onSuccess: (wishListData, { totalwishlistitems }: ListAnswer) => {
          // An answer without a list leaves the hearts as they are instead of clearing them.
          if (!wishListData) return;
          // The request asks for 100 entries at most, so the length of the list can't stand in for
          // the total.
          const total = toId(totalwishlistitems);
          dispatch(setWishListData({ wishListData, totalwishlistitems: total }));
        },
        onRefusal: (message) => dispatch(errorMessage(message)),
      }),
    );
  };

/** A page of the list: of all brands, or of one brand's shop. */
export const getWishlistApi =
  (customerId: number, pageNo = 1, brandShopId = 0): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Must come before the request: `isCurrent` compares against this record once the answer is
    // in.
    dispatch(setRecentListParams({ customerId, brandShopId }));
    // Reads the store at the time it is called, not when the request went out. If shop 2 was asked
    // for and shop 5 chosen since, 5 differs from 2 and the answer is dropped. Another page of the
    // same shop still counts as current.
    const isCurrent = () =>
      getState().UserWishlistReducer.recentListParams?.brandShopId === brandShopId;
    await dispatch(
      customerRequest<WishlistItem[]>({
        slice,
        thunk: "getWishlistApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST, {
            customerId,
            pageNo,
            numOfRecords: 10,
            brandShopId,
            brand,
          }),
        onSuccess: (results, { totalwishlistitems }: ListAnswer) => {
          // Another brand may have been chosen meanwhile.
          if (!isCurrent()) return;
          const total = toId(totalwishlistitems);
          // Stored before the next check, so that a later page without entries can still bring a
          // new total.
          if (total > 0) dispatch(setTotalWishlistItems(total));
          // An empty page after the first ends here and the pages held stay. An empty first page
          // goes on and empties the list.
          if (!results || (pageNo > 1 && results.length === 0)) return;
          // Entries without details are left out, so a page of 10 with 2 such entries adds 8.
          // `removeWishlistData` finds an entry by the product id inside these details.
          const data = results.filter(({ productDetails }) => productDetails);
          dispatch(setWishlistData({ pageNo, data }));
        },
        onRefusal: (message) => dispatch(errorMessage(message)),
      }),
    );
  };

const reloadWishList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { recentListParams } = getState().UserWishlistReducer;
  // No list was asked for yet, so there is nothing to refresh.
  if (!recentListParams) return;
  // Page 1 replaces all the pages held, so the list starts again from its top.
  await dispatch(getWishlistApi(recentListParams.customerId, 1, recentListParams.brandShopId));
};

/** The monogram that the shopper has designed for the product. */
type Monogram = {
  monogramInitials?: string;
  monogramStyle?: string;
  monogramFont?: string;
  monogramColor?: string;
  monogramPlacement?: string;
  monogramImgUrl?: string;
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
  /**
   * Makes the request an "update" instead of an "add", and chooses which action sets the heart.
   */
  alreadyWishlisted?: boolean;
  from?: string;
};

/** A product that is already there counts as added. */
export const addWishlistApi =
  ({ product, productId, alreadyWishlisted, from, ...chosen }: Addition): Change =>
  async (dispatch, getState) => {
    // A missing id, 0 or an empty text ends here without a request, and the caller gets the same
    // null as when no answer came.
    if (!productId) return null;
    // Taken before the request, so analytics report the brand and size of the moment the heart was
    // pressed, even if the shopper moves on meanwhile.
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
          // Not awaited: the toast and the heart below don't wait for the list, and neither does
          // the caller.
          dispatch(reloadWishList());
          if (product) {
            CTAddWishlist(product, BrandReducer.selectedApp, PDPReducers.selectedUserSize.Name);
            // Additions that come from the cart skip this call but are still reported by the one
            // above.
            if (from !== "cart") af_add_to_wishlist_bn(product);
          }
          showToast(UIStrings.MSG_ADDED_TO_WISHLIST);
          const flag = alreadyWishlisted ? setUpdateWishlist : setAddToWishlist;
          dispatch(flag({ ProductID: productId }));
        },
      }),
    );
    // `answer` may be null, hence the `?.`; null is then passed on unchanged below.
    const isThere = parseErrorMsg(answer?.msg) === "PRODUCT_ALREADY_EXIST_IN_WISHLIST";
    // The answer is copied rather than altered, and only its `success` differs, so the caller
    // still sees the message.
    return answer && isThere ? { ...answer, success: true } : answer;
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
    // Read before the request, so the report carries the brand and size from when the removal was
    // asked for.
    const { BrandReducer, PDPReducers } = getState();
    return dispatch(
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
          // Ids are compared as text there, so 101001 also matches "101001". The total falls by
          // one but not below 0.
          dispatch(removeWishlistData(productId));
          dispatch(setRemoveFromWishlist({ ProductID: productId }));
          // The store is up to date by now; only the analytics below need the product.
          if (!product) return;
          // A removal made in the wishlist itself skips this call and is reported only by the next
          // one.
          if (from !== "wishlist") af_remove_from_wishlist_bn(productOf(product));
          CTRemoveWishlist(product, BrandReducer.selectedApp, PDPReducers.selectedUserSize.Name);
        },
      }),
    );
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
    // Covers a missing look and an empty one, so no request goes out without products.
    if (!products?.length) return null;
    // Kept from before the request, so all records of the look are reported under the same brand.
    const { selectedApp } = getState().BrandReducer;
    return dispatch(
      customerRequest({
        slice,
        thunk: "addCartToWishlistApi",
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_ADDCART, { customerId, products, pageName, brand }),
        onSuccess: () => {
          showToast(UIStrings.MSG_ADDED_TO_WISHLIST);
          // The hearts need only the ids; the other fields of a product serve the request.
          const productIds = products.map(({ productId }) => productId);
          dispatch(addLookbookToWishlist({ productIds }));
          // One report for each record, without a size, unlike a single product. With the default
          // empty list none is sent.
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
    return dispatch(
      customerRequest({
        slice,
        thunk: "deleteCartFromWishlistApi",
        // The whole look goes in one request, with its ids joined by commas: 101001 and 101002
        // become "101001,101002".
        call: () =>
          postDataApi(API_CONSTANTS.WISH_LIST_DELETE, {
            customerId,
            productId: productIds.join(),
            productAttributeId: 0,
            brand,
          }),
        onSuccess: () => {
          showToast(UIStrings.MSG_REMOVED_FROM_WISHLIST);
          // `removeWishlistData` takes one id and lowers the total by one, so it runs once for
          // each product: removing three from a total of 12 leaves 9. The hearts take all ids in a
          // single action.
          for (const id of productIds) dispatch(removeWishlistData(id));
          dispatch(removeLookbookFromWishlist({ productIds }));
          for (const record of records) CTRemoveWishlist(record, selectedApp);
        },
      }),
    );
  };
