import type { InferOutput } from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import type { ApiResponse } from "../../../api/http";
import type { HttpHeaders } from "../../../api/httpClient";
import { asSent, listOf, recordOf } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { region } from "../../../api/standard";
import { BrandConstants } from "../../../config/brandConstants";
import { dispatch, getState } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";
import { updateCartId } from "../../../store/session/cartId";
import { getFontAndPlacementDetails } from "../../monogram/state/monogramFonts";
import type { RowMonogram } from "./cartRecords";

type Id = number | string;

/** A monogram as requests carry it. */
export type Monogram = {
  monogramInitials?: string;
  monogramStyle?: string;
  monogramFont?: string;
  monogramColor?: string;
  monogramPlacement?: string;
  monogramImgUrl?: string;
};

/** What is put into the bag, or what a row is to become. */
export type CartOperationBody = Monogram & {
  cartOperation: "add" | "update";
  productId: Id;
  /** The size. */
  productAttributeId: Id;
  quantity?: number;
  /** The size that an update replaces; none when it stays. */
  oldAttributeId?: Id;
  /** Which row to update, where several hold one size. */
  id_cart_product?: Id;
  /** The store that delivers; none for the warehouse. */
  storeId?: Id | null;
  /** The shop of the product's brand. */
  shopid?: Id;
  /** The product's category. */
  chi?: Id;
  genderId?: string;
  categoryId?: string;
  parentCategoryName?: string;
  personalization?: string;
  page?: string;
  buyNow?: 0 | 1;
};

export const monogramOf = (row: RowMonogram) => ({
  monogramInitials: row.monogram_initials || "",
  monogramStyle: row.monogram_style || "",
  monogramFont: String(row.monogram_font || ""),
  monogramColor: row.monogram_color || "",
  monogramPlacement: String(row.monogram_placement || ""),
  monogramImgUrl: row.monogram_imageurl || "",
});

/** The preview service names fonts and placements by codes, the bag by their names. */
function named({
  monogramFont,
  monogramPlacement,
  parentCategoryName,
}: CartOperationBody): Monogram {
  if (!monogramFont || Number.isNaN(Number(monogramFont))) return {};
  const { fontPattern, placementName } = getFontAndPlacementDetails({
    parentCategoryName,
    pattern: monogramFont,
    placement: monogramPlacement,
  });
  return {
    ...(fontPattern && { monogramFont: fontPattern }),
    ...(placementName && { monogramPlacement: placementName }),
  };
}

function completeBody(operation: CartOperationBody) {
  const { parentCategoryName: _, ...fields } = operation;
  const isAddition = operation.cartOperation === API_CONSTANTS.ADD;
  const state = getState();
  const regionId = region(state);
  return {
    ...monogramOf({}),
    quantity: 1,
    oldAttributeId: isAddition ? operation.productId : 0,
    page: API_CONSTANTS.CART_SUMMARY,
    personalization: "",
    ...fields,
    ...named(operation),
    storeId: operation.storeId || 0,
    brand: BrandConstants.BRAND_KEY_ULMORA,
    wishlistDeleteFlag: "0",
    utmSource: "",
    sliderSource: "",
    rcs: state.HomeReducers.rcsValue,
    regionId,
    rid: regionId,
  };
}

const MARKETPLACE = { shopid: BrandConstants.BRAND_ID_ULMORA };

// The bag itself is read anew after each change.
const changedReader = listOf(recordOf({ id_cart: asSent }));
type Changed = InferOutput<typeof changedReader>;

/** Sends the change. To be run by `changeBag`; null when no answer came. */
export const getCart = (
  operation: CartOperationBody,
  headers: HttpHeaders = MARKETPLACE,
): Promise<ApiResponse<Changed> | null> =>
  dispatch(
    customerRequest<Changed>({
      slice: "CartActionsSlice",
      thunk: "getCart",
      reader: changedReader,
      call: () => postDataApi(API_CONSTANTS.CART_ADD, completeBody(operation), headers),
      // A guest's first product opens their cart.
      onSuccess: ([bag]) => {
        if (bag?.id_cart) dispatch(updateCartId(bag.id_cart));
      },
    }),
  );

/**
 * The same in the name of the brand on show.
 * @public
 */
export const getAddCart = (operation: CartOperationBody) => getCart(operation, {});
