/*
 * Carries out what a shopper does to bag rows: changing quantity or size, removing, moving to the
 * wishlist, adding back and bulk moves. Changes to the bag on the server go through changeBag,
 * while the shopper's choice is written to the store beforehand so that the next tap builds on it.
 * Rows are matched by rowKey, both for these choices and for rows on offer. Answers pass through
 * one helper that shows an error toast, and reports are sent only after success. Moves to the
 * wishlist save there first and delete from the bag afterwards, so a failed save loses nothing.
 */
import { CTRemovedCart } from "../../../analytics/crm/products";
import { abobeClickDeleteCart, adobeClickWishlist } from "../../../analytics/pages/clicks";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import { postDataApi } from "../../../api/requests";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { dispatch, getState } from "../../../store/holder";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import { runRequest } from "../../../store/requests/request";
import { deleteCart } from "../../../store/requests/sharedRequests";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { isSameId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { addCartToWishlistApi, addWishlistApi } from "../../wishlist/state/wishlistCalls";
import { changeBag } from "./bagQueue";
import { adobeCall, adobeQuanityChanged } from "./bagReports";
import { type Choice, choose } from "./cartActionsSlice";
import { type CartOperationBody, getCart, monogramOf } from "./cartOperation";
import type { CartItem } from "./cartRecords";
import { offerRow, withdrawRow } from "./cartSlice";

// What shoppers do with the rows of the bag. Customer and cart are those at the time when a request goes out.

export const rowKey = ({ id_cart_product, id_product_attribute }: CartItem) =>
  String(id_cart_product ?? id_product_attribute);

const owner = () => {
  const { customerId, cartId } = getState().CoreUserReducer;
  return { customerId, cartId };
};

/**
 * Shows an error toast for a refusal as well as for no answer at all, then hands the answer on.
 * Callers can wrap a request in it and need only check `success` to decide whether to continue.
 */
const told = <Answer extends ApiResponse>(answer: Answer | null) => {
  if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  return answer;
};

const operationOf = (row: CartItem): Omit<CartOperationBody, "cartOperation"> => ({
  productId: row.id_product,
  productAttributeId: row.id_product_attribute,
  chi: row.default_categoryId,
  parentCategoryName: row.ParentCategoryName,
  personalization:
    row.personalisation === UIStrings.CUSTOM_SELECTION ? UIStrings.CUSTOM_SELECTION : "",
  ...monogramOf(row),
});

/** The row as the shopper wants it, whether the server knows that yet or not. */
export const wantedOf = (row: CartItem, chosen: Choice | undefined): Required<Choice> => ({
  quantity: row.quantity ?? 0,
  size: row.size ?? "",
  sizeId: row.id_product_attribute,
  ...chosen,
});

/**
 * Reads the store at the moment of the call, so a choice made a moment ago counts even if `row`
 * still has the old values.
 */
const wanted = (row: CartItem) => wantedOf(row, getState().CartActionsReducer.chosen[rowKey(row)]);

function updateCart(row: CartItem, choice: Required<Choice>, storeId: CartItem["id_store"]) {
  // The choice is recorded before the request is queued. After a tap from 2 to 3, a second tap
  // starts from 3 although the server may still say 2.
  dispatch(choose({ row: rowKey(row), choice }));
  const isOtherSize = !isSameId(choice.sizeId, row.id_product_attribute);
  // The old size is named only when the size changes. Going from size id 41 to 42 sends
  // productAttributeId 42 and oldAttributeId 41; changing just the quantity sends 41 and 0. The
  // two spread fields that differ must come after operationOf, or its values would win.
  const operation: CartOperationBody = {
    ...operationOf(row),
    cartOperation: "update",
    productAttributeId: choice.sizeId,
    oldAttributeId: isOtherSize ? row.id_product_attribute : 0,
    id_cart_product: row.id_cart_product,
    quantity: choice.quantity,
    storeId,
  };
  return changeBag(async () => {
    const answer = told(await getCart(operation));
    if (!answer?.success) return answer;
    // The reports compare with the row as it was when the change was asked for. A change of size
    // alone that keeps the quantity sends no quantity report.
    const { quantity = 0 } = row;
    if (choice.quantity !== quantity) adobeQuanityChanged(choice.quantity > quantity);
    if (isOtherSize) adobeCall(row);
    return answer;
  }, rowKey(row));
}

/** `storeId`: the store of a row that doesn't come from the warehouse. */
export function handleChangeQuantity(
  row: CartItem,
  quantity: number,
  storeId?: CartItem["id_store"],
) {
  // Compares with the wanted quantity, not the row's own. If the row says 1 and 2 was chosen
  // meanwhile, going back to 1 is a real change and must be sent, while asking for 2 again does
  // nothing.
  const now = wanted(row);
  if (quantity !== now.quantity) updateCart(row, { ...now, quantity }, storeId);
}

/** The other size starts with one piece, or with one more where a row of `rows` has it already. */
export function handleChangeSize(
  row: CartItem,
  size: { ID?: number | string; Name?: string },
  rows: readonly CartItem[],
  storeId?: CartItem["id_store"],
) {
  const { ID: sizeId = 0, Name = "" } = size;
  if (Name === wanted(row).size) return;
  // Looks for another row that has, or is about to have, the chosen size. Personalisation must be
  // equal too, so a customised piece isn't counted together with a plain one. The row itself is
  // skipped by its key.
  const joined = rows.find(
    (other) =>
      rowKey(other) !== rowKey(row) &&
      isSameId(wanted(other).sizeId, sizeId) &&
      other.personalisation === row.personalisation,
  );
  // If the other row wants 2 pieces, this one asks for 3; with no such row it asks for 1. The
  // quantity that the row had in its old size is not carried over.
  const quantity = (joined ? wanted(joined).quantity : 0) + 1;
  updateCart(row, { quantity, size: Name, sizeId }, storeId);
}

const takeOut = (row: CartItem) =>
  deleteCart(
    {
      ...owner(),
      productId: row.id_product,
      productAttributeId: row.id_product_attribute,
      id_cart_product: row.id_cart_product,
    },
    row,
  );

const isOffered = (row: CartItem) =>
  getState().CartReducers.offered.some((other) => rowKey(other) === rowKey(row));

type Removal = {
  /** The row went to the wishlist, and the shopper has been told so. */
  isWished?: boolean;
  /** It couldn't be bought any more, so the page reports don't count it as lost. */
  isUnavailable?: boolean;
};

export async function deleteCartAPI(row: CartItem, { isWished, isUnavailable }: Removal = {}) {
  // A row on offer is dropped from the store alone: no request, toast or report follows.
  if (isOffered(row)) return dispatch(withdrawRow(row));
  // Quantity 0 marks the row as unwanted while the removal waits its turn.
  dispatch(choose({ row: rowKey(row), choice: { quantity: 0 } }));
  const answer = told(await changeBag(() => takeOut(row), rowKey(row)));
  // Unavailable rows leave here after a successful removal, so they get neither the toast nor the
  // page report.
  if (!answer?.success || isUnavailable) return;
  if (!isWished) showToast(UIStrings.MSG_REMOVED_FROM_BAG);
  abobeClickDeleteCart(false, row);
}

async function updateWishlist(row: CartItem, isUnavailable: boolean) {
  // The wishlist comes first. If saving fails the row stays in the bag; if only the removal fails,
  // it is in both places and the shopper sees the error.
  const answer = told(
    await dispatch(
      addWishlistApi({
        product: row,
        customerId: owner().customerId,
        brandShopId: shopOf(row),
        productId: row.id_product,
        productName: row.name,
        genderId: row.gender,
        categoryId: row.categoryid,
        sellingPrice: row.unitproductprice,
        ...monogramOf(row),
        from: isUnavailable ? "" : "cart",
      }),
    ),
  );
  if (!answer?.success) return;
  const route = { name: getState().CoreReducers.currentRouteName };
  adobeClickWishlist(true, row, route, ADOBE_LINK_NAME.MOVE_TO_WISHLIST);
  await deleteCartAPI(row, { isWished: true, isUnavailable });
}

/** Runs for customers only: guests are asked to sign in first. */
function asCustomer(action: () => unknown, page?: string) {
  if (getState().CoreUserReducer.isLoggedIn) return action();
  // For a guest the action isn't run here but handed to the login dialog as doAction. The `void`
  // drops its promise, so the dialog gets nothing to wait for.
  dispatch(showLoginModal({ page, doAction: () => void action() }));
}

export const onWishlistClick = (row: CartItem) =>
  asCustomer(() => updateWishlist(row, false), "checkout");

export const wishUnavailable = (row: CartItem) => asCustomer(() => updateWishlist(row, true));

/** Puts a row that is back in stock into the bag afresh. Until it is there, it stays on offer. */
export async function addBack(row: CartItem) {
  dispatch(showLoader({ common: true }));
  // Removal and adding form one job in the queue, so no other queued change should come between
  // them. The row is put on offer before it is removed, which keeps it on screen in between. If
  // adding fails it is still on offer, and the next try skips the removal and goes straight to
  // adding.
  const answer = await changeBag<ApiResponse>(async () => {
    if (!isOffered(row)) {
      dispatch(offerRow(row));
      const removed = await takeOut(row);
      if (!removed?.success) return removed;
    }
    const added = await getCart({ ...operationOf(row), cartOperation: "add", buyNow: 0 });
    if (added?.success) dispatch(withdrawRow(row));
    return added;
  });
  dispatch(hideLoader());
  told(answer);
}

// Many rows at once

const post = (thunk: string, route: string, body: Record<string, unknown>) =>
  dispatch(
    runRequest({
      slice: "CartSlice",
      thunk,
      loader: { common: true },
      call: () => postDataApi(route, body, { shopid: BrandConstants.BRAND_ID_ULMORA }),
    }),
  );

const idsOf = ({ id_product, id_product_attribute }: CartItem) => ({
  productId: id_product,
  productAttributeId: id_product_attribute,
});

export async function deleteAllProducts(rows: readonly CartItem[]) {
  if (rows.length === 0) return;
  // Each pair ends in a comma and pairs are parted by a blank: product 10 in size 1 and product 11
  // in size 2 give "10_1, 11_2,". A missing id leaves its side of the underscore empty.
  const productAndAttributeId = rows
    .map((row) => `${row.id_product ?? ""}_${row.id_product_attribute ?? ""},`)
    .join(" ");
  const answer = told(
    await changeBag(() =>
      post("deleteAllProducts", API_CONSTANTS.CART_DELETE_ALL, { productAndAttributeId }),
    ),
  );
  if (!answer?.success) return;
  // One removal is reported per row, and none if the server refused the whole list.
  for (const row of rows) CTRemovedCart(row, getState().BrandReducer.selectedApp);
}

/**
 * Case doesn't matter, so "Women" and "GIRL" both match. A row without a gender doesn't, and is
 * sent with genderId 1.
 */
const isForWomen = ({ gender }: CartItem) =>
  ["girl", "women"].includes((gender ?? "").toLowerCase());

async function handleMoveBulkWishlist(rows: readonly CartItem[]) {
  const products = rows.map((row) => ({
    ...idsOf(row),
    categoryId: row.categoryid ?? "",
    sellingPrice: row.unitproductprice ?? "",
    genderId: isForWomen(row) ? 0 : 1,
    brandShopId: shopOf(row),
  }));
  const answer = told(
    await dispatch(
      addCartToWishlistApi(owner().customerId, products, rows, AppConstants.CART_SUMMARY),
    ),
  );
  // The rows leave the bag only once the wishlist has taken them. The removal is a request of its
  // own and shows its own error.
  if (answer?.success) await deleteAllProducts(rows);
}

/**
 * With no rows it returns false at once, so a guest isn't asked to sign in for nothing.
 */
export const onBulkWishlistClick = (rows: readonly CartItem[]) =>
  rows.length > 0 && asCustomer(() => handleMoveBulkWishlist(rows), "checkout page");

const moveHyperlocalToStandard = (rows: readonly CartItem[]) =>
  post("moveHyperlocalToStandard", API_CONSTANTS.MOVE_TO_CART, {
    products: rows.map(idsOf),
    brand: BrandConstants.BRAND_KEY_ULMORA,
  });

/** Has the warehouse send what a store or an express delivery can't. */
export async function handleMoveToGlobalCart(rows: readonly CartItem[]) {
  if (rows.length > 0) told(await changeBag(() => moveHyperlocalToStandard(rows)));
}
