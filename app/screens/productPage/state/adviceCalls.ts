import { safeParse } from "valibot";
import { af_content_view } from "../../../analytics/attribution";
import { CTPrimeAiSizeRecom } from "../../../analytics/crm/products";
import { primeAiApi } from "../../../api/requests";
import { GET_APP_CONFIG } from "../../../config/environment";
import type { AppThunk } from "../../../store/store";
import { isInStock, type ProductRecord, type ProductSize } from "../../../utils/catalogue/product";
import { logError } from "../../../utils/logging/log";
import { convertJsonToQuery } from "../../../utils/text/texts";
import { setSelectedUserSize } from "./pdpSlice";
import {
  type AdvisedSize,
  adviceReader,
  PrimeAiSlice,
  setPrimeAiRecomSize,
  setPrimeAiSizeOutOfStock,
  startLoading,
  stopLoading,
} from "./primeAiSlice";
import { adviceName, isAdvice, sizeNamed } from "./sizeRules";

type Id = number | string;
type Query = Record<string, unknown>;

/** The service answers in plain words, not in the envelope of the others. */
async function ask<Answer>(thunk: string, file: string, query: Query) {
  try {
    const retailerid = GET_APP_CONFIG()?.PrimeAiRetailerid;
    const reply = await primeAiApi<Answer>(file + convertJsonToQuery({ retailerid, ...query }));
    return reply?.data ?? null;
  } catch (error) {
    logError(error, PrimeAiSlice.name, thunk);
    return null;
  }
}

const RECOMMENDATION = "size/getsizerecommendation.php";

async function adviceFor(thunk: string, query: Query): Promise<AdvisedSize | null> {
  const answer = await ask(thunk, RECOMMENDATION, {
    ...query,
    timestamp: Date.now(),
  });
  const { success, output } = safeParse(adviceReader, answer);
  return success ? output : null;
}

type Advice = {
  productSizeList?: ProductSize[];
  findSize?: AdvisedSize;
  pdpData: ProductRecord;
  /** The shopper asked for it; else it must not replace what they chose. */
  visibility?: boolean;
};

/** Takes over an advised size, and chooses it if it can be bought. */
export const setPrimeAiPdpSize =
  ({ productSizeList = [], findSize = "", pdpData, visibility }: Advice): AppThunk =>
  (dispatch, getState) => {
    if (!findSize) {
      af_content_view(pdpData);
      return;
    }
    if (visibility) CTPrimeAiSizeRecom(findSize, pdpData);
    dispatch(setPrimeAiRecomSize(findSize));
    const Name = adviceName(findSize);
    const advised = sizeNamed(productSizeList, Name);
    const isThere = !!advised && isInStock(advised);
    const hasSizes = productSizeList.length > 0;
    dispatch(setPrimeAiSizeOutOfStock(hasSizes && !isThere));
    // Before the sizes have come, the name is enough: the size is found by it later.
    const isKnown = hasSizes ? isThere : isAdvice(findSize);
    const isFree = !getState().PDPReducers.selectedUserSize.Name;
    if (isKnown && (visibility || isFree)) dispatch(setSelectedUserSize(advised ?? { Name }));
    af_content_view(advised ? { ...pdpData, size: advised.Name } : pdpData);
  };

type Question = {
  /** The device's id for a guest. */
  customerId?: Id;
  productId?: Id;
  productSizeList?: ProductSize[];
  pdpData: ProductRecord;
  brandKey?: string;
};

/** Asks which size of the product would fit the shopper. */
export const getSizeRecommendation =
  ({ customerId, productId, brandKey = "", ...rest }: Question): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!customerId || !productId) return;
    const { page } = getState().PDPReducers;
    dispatch(startLoading());
    const findSize = await adviceFor("getSizeRecommendation", {
      productid: productId,
      customerid: customerId,
      brand: brandKey,
    });
    if (getState().PDPReducers.page !== page) return;
    dispatch(stopLoading());
    dispatch(setPrimeAiPdpSize({ ...rest, findSize: findSize ?? "" }));
  };

export const setPrimeAiPreferredSize =
  ({ findSize = "" }: Pick<Advice, "findSize">): AppThunk =>
  (dispatch) => {
    if (findSize && findSize !== "-1") dispatch(setPrimeAiRecomSize(findSize));
  };

/**
 * Asks for the size that the shopper wears of a kind of garment, whatever the product.
 * @public
 */
export const getPreferredSizePrimeAi =
  ({
    customerId,
    productId,
  }: Pick<Question, "customerId" | "productId">): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!customerId) return;
    const findSize = await adviceFor("getPreferredSizePrimeAi", {
      customerid: customerId,
      productid: productId,
    });
    dispatch(setPrimeAiPreferredSize({ findSize: findSize ?? "" }));
  };

type Sale = {
  customerId: number;
  /** The values of all products, each list joined by commas. */
  productIds: string;
  productSizes: string;
  productPrices: string;
  productQtys: string;
  transactionId: Id;
  currency: string;
};

/** Tells the service what was bought, from which it learns. */
export async function salesConfirmationPrimeAi(sale: Sale) {
  if (!sale.customerId) return;
  await ask("salesConfirmationPrimeAi", "size/salesconfirmation.php", {
    transactionid: sale.transactionId,
    customerid: sale.customerId,
    productid: sale.productIds,
    productsize: sale.productSizes,
    productprice: sale.productPrices,
    productquantity: sale.productQtys,
    currency: sale.currency,
  });
}
