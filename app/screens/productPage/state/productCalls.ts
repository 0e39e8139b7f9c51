/*
 * Loads what a product page shows and puts it into the pages' shared state. productDetailAPI
 * starts the chain: its success starts productDetailSizeAPI, whose sizes go on to settleSize,
 * which may ask for size advice. The size guide, reviews, offers and recommendations load on their
 * own. These loads run through pageRequest under fixed thunk names, so a newer call of the same
 * name or a change of page drops the earlier answer. The last functions instead hand their result
 * straight to the caller.
 */
import { type InferOutput, nullish } from "valibot";
import { af_content_view } from "../../../analytics/attribution";
import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { apiClient } from "../../../api/http";
import { asSent, recordOf } from "../../../api/reading";
import { getDataApi, postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { GET_APP_CONFIG } from "../../../config/environment";
import { UIStrings } from "../../../config/uiStrings";
import { runRequest } from "../../../store/requests/request";
import { getNotifyEmail } from "../../../store/requests/sharedRequests";
import { SessionApi } from "../../../store/session/session";
import type { AppThunk } from "../../../store/store";
import { getBrandKeyById } from "../../../utils/brands";
import {
  isInStock,
  type ProductAnswer,
  type ProductRecord,
  type ProductSize,
  productAnswerReader,
  productOfAnswer,
  sizesAnswerReader,
} from "../../../utils/catalogue/product";
import { createWidgetObject, type RecomWidget } from "../../../utils/catalogue/recommendations";
import { isGRIWProduct } from "../../../utils/catalogue/subBrand";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { parseErrfromList } from "../../../utils/text/messages";
import { setRCSValue } from "../../home/state/homeSlice";
import { setUpdateWishlist } from "../../wishlist/state/productWishlistSlice";
import { getSizeRecommendation } from "./adviceCalls";
import { pageRequest } from "./pageRequest";
import {
  errorMessage,
  PDPSlice,
  type ProductRatingsData,
  type Promotions,
  productRatingsReader,
  promotionsReader,
  type SizeGuide,
  setHyperlocalProductOutOfStock,
  setIsFraudCustomer,
  setPDPError,
  setPdpData,
  setPdpRecomLoading,
  setPdpSizeLoading,
  setProductChartSize,
  setProductCouponList,
  setProductRatingsData,
  setProductSize,
  setRecomProductsData,
  setSelectedUserSize,
  setSurveyUrl,
  sizeGuideReader,
  startLoading,
  stopLoading,
} from "./pdpSlice";
import { settledSize } from "./sizeRules";

const slice = PDPSlice.name;

type Id = number | string;
/** The shop whose product it is. Without one the selected brand's answers. */
type OfShop = { brandShopId?: number };
/**
 * A missing shop or 0 adds no parameter at all, while 5 gives { shopid: 5 }.
 */
const ofShop = (shopId = 0) => (shopId > 0 ? { shopid: shopId } : {});

type ProductQuery = OfShop & {
  productId?: Id;
  /** The store from which the brand delivers, in store mode. */
  storeId?: Id | null;
  /** Of a product that was scanned in a store, which then needs no id. */
  ean?: string;
  /**
   * Sent only together with an ean.
   */
  code?: string;
  /** The size that a link names. */
  proposedSize?: string;
};

/** Loads the product of the page, then its sizes. */
export const productDetailAPI =
  (query: ProductQuery): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { productId, storeId, brandShopId, ean, code } = query;
    dispatch(startLoading());
    dispatch(setPDPError(false));
    // Read before the request, while the state still tells whether the page was opened with a
    // record handed over. With one, no loader covers it.
    const isEmpty = !getState().PDPReducers.pdpData.ProductID;
    await dispatch(
      pageRequest<ProductAnswer>({
        slice,
        thunk: "productDetailAPI",
        reader: productAnswerReader,
        // A list hands its record over, which can be looked at meanwhile.
        loader: isEmpty ? { type: "nonmodal" } : undefined,
        // An ean changes both the address and the parameters: the product is then looked up by ean
        // and code, and productId is not sent even if it is given.
        call: () =>
          getDataApi(
            ean ? `${API_CONSTANTS.GET_PDP_DATA}${API_CONSTANTS.EAN}` : API_CONSTANTS.GET_PDP_DATA,
            {
              ...(ean ? { productEAN: ean, code, deviceType: API_CONSTANTS.APP } : { productId }),
              customerId: getState().CoreUserReducer.customerId,
              storeId,
            },
            ofShop(brandShopId),
          ),
        onSuccess: (results, answer) => {
          if (ean) {
            // The survey's address stands on the answer itself, beside the results. A missing one
            // is stored as an empty text, so that of an earlier scan doesn't stay.
            dispatch(setSurveyUrl((answer as { surveyurl?: string }).surveyurl ?? ""));
            dispatch(setIsFraudCustomer(results.fraudcustomer ?? false));
          }
          const data = productOfAnswer(results);
          // A successful answer may still hold no product. Then nothing is stored and no sizes are
          // asked for, but onEnd runs all the same.
          if (!data) return;
          // Has to be in the state before the sizes are asked for, because settleSize reads the
          // product from there for the size advice.
          dispatch(setPdpData({ data }));
          // The shopper's whole wishlist comes later.
          const { IsWishlisted, ProductID } = data;
          if (IsWishlisted && ProductID) dispatch(setUpdateWishlist({ ProductID }));
          if (ean) return;
          // Not awaited, so the promise of productDetailAPI may resolve while the sizes are still
          // loading.
          dispatch(productDetailSizeAPI(query));
          SessionApi();
        },
        onRefusal: (message) => showToast(message, "error"),
        onEnd: (answer) => {
          // A dropped request doesn't get here. The loading flag is then left to the newer
          // request's own end, or to the reset that comes with a change of page.
          dispatch(stopLoading());
          const hasFailed = !answer?.success;
          // The message is set for each kind of failure, the error page is not. Without an ean, a
          // refusal (an answer without success) gives pdpError true, but a lost answer (null)
          // gives false, so a record handed over can stay on show.
          dispatch(errorMessage(hasFailed ? UIStrings.SOMETHIN_WENT_GRONG : ""));
          // After a scan also a lost answer leaves a page without a product.
          dispatch(setPDPError(hasFailed && (!!ean || !!answer)));
        },
      }),
    );
  };

/** Loads stock and prices of the sizes, and chooses one where that can be known. */
export const productDetailSizeAPI =
  (query: ProductQuery): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { productId, storeId, brandShopId, proposedSize } = query;
    // Sizes that are already in the state stay usable during a reload, so the flag is raised only
    // when there are none.
    if (getState().PDPReducers.productSize.length === 0) dispatch(setPdpSizeLoading(true));
    await dispatch(
      pageRequest<ProductAnswer>({
        slice,
        thunk: "productDetailSizeAPI",
        reader: sizesAnswerReader,
        call: () =>
          postDataApi(
            API_CONSTANTS.GET_PDP_SIZES,
            {
              productId,
              selectedApp: getState().PDPReducers.selectedPdpApp,
              ...(storeId != null && { storeId }),
            },
            ofShop(brandShopId),
          ),
        onEnd: (answer) => {
          dispatch(setPdpSizeLoading(false));
          if (!answer?.success) {
            // Nothing can be bought without them: the page offers to load again.
            dispatch(errorMessage(UIStrings.SOMETHIN_WENT_GRONG));
            af_content_view(getState().PDPReducers.pdpData);
            return;
          }
          const sizes = productOfAnswer(answer.results)?.Sizes ?? [];
          // An empty list changes nothing: earlier sizes and the chosen one stay as they are.
          if (sizes.length === 0) return;
          dispatch(setProductSize({ data: sizes }));
          // Without a store the answer is final. This also ends the second round below, which is
          // started with storeId null.
          if (storeId == null) {
            dispatch(settleSize(sizes, proposedSize));
            return;
          }
          const isOut = !sizes.some(isInStock);
          // Set before the second round, which returns above without touching the flag. So when
          // the store has none and the warehouse does, the page has sizes to sell and still knows
          // that the store is out.
          dispatch(setHyperlocalProductOutOfStock(isOut));
          // The warehouse may still have what the store lacks.
          if (isOut) dispatch(productDetailSizeAPI({ ...query, storeId: null }));
          else dispatch(settleSize(sizes, proposedSize));
        },
      }),
    );
  };

/**
 * Chooses a size from the fresh list and asks for advice where the rules call for it. It must run
 * after setPdpData, since it takes the product from the state.
 */
const settleSize =
  (sizes: ProductSize[], proposed?: string): AppThunk =>
  (dispatch, getState) => {
    const { selectedUserSize, pdpData, selectedPdpBrandConfig } = getState().PDPReducers;
    // The earlier choice is passed on by its name only, since its record may hold stock and prices
    // from before this load.
    const { size, needsAdvice } = settledSize(sizes, selectedUserSize.Name, proposed);
    // An empty record is the state's form for no choice, so an earlier size is cleared when the
    // rules give none.
    dispatch(setSelectedUserSize(size ?? {}));
    if (!needsAdvice) return;
    const { CoreUserReducer, CoreReducers } = getState();
    dispatch(
      getSizeRecommendation({
        customerId: CoreUserReducer.customerId || CoreReducers.deviceId,
        productId: pdpData.ProductID,
        productSizeList: sizes,
        pdpData,
        brandKey: adviceKey(pdpData, selectedPdpBrandConfig.primeAi_key),
      }),
    );
  };

/** By this the size service knows the product's brand. */
export const adviceKey = (product: ProductRecord, ofBrand = "") =>
  isGRIWProduct(product) ? BrandConstants.GRAVELL_INNERWEAR_PRIME_AI : ofBrand;

type ChartQuery = OfShop & {
  productId?: Id;
  categoryName?: string;
  gender?: string;
  fit?: string;
  subBrand?: string;
  isShowLoading?: boolean;
};

/** Says whether there is a size guide to show. */
export const productDetailChartSizeAPI =
  ({ brandShopId, isShowLoading, ...query }: ChartQuery): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Both are sent as empty texts when not given, instead of being left out.
    const { fit = "", subBrand = "" } = query;
    const answer = await dispatch(
      pageRequest<SizeGuide>({
        slice,
        reader: sizeGuideReader,
        thunk: "productDetailChartSizeAPI",
        loader: isShowLoading ? {} : undefined,
        call: () =>
          getDataApi(
            API_CONSTANTS.GET_PRODUCT_SIZE,
            { ...query, fit, subBrand },
            ofShop(brandShopId),
          ),
        onSuccess: (data) => dispatch(setProductChartSize({ data })),
      }),
    );
    // False also when pageRequest dropped the answer, so it doesn't prove that the product has no
    // guide.
    return answer?.success ?? false;
  };

type RatingsQuery = OfShop & {
  productId?: Id;
  pageNo?: number;
  sort?: string;
  rating?: string;
  productSize?: string;
};

/** Says whether they came. */
export const productDetailRatingsAPI =
  ({ brandShopId, ...query }: RatingsQuery): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // Missing filters go out as empty texts, and the first page is asked for by default. The
    // request has other names for two of them: rating becomes product_rating and productSize
    // becomes size_purchased.
    const { productId, pageNo = 1, sort = "", rating = "", productSize = "" } = query;
    const answer = await dispatch(
      pageRequest<ProductRatingsData>({
        slice,
        reader: productRatingsReader,
        thunk: "productDetailRatingsAPI",
        call: () =>
          getDataApi(
            API_CONSTANTS.GET_PDP_RATING_REVIEW,
            {
              productId,
              pageNo,
              sort,
              product_rating: rating,
              size_purchased: productSize,
              fit: "",
            },
            ofShop(brandShopId),
          ),
        onSuccess: (data) => dispatch(setProductRatingsData({ data })),
      }),
    );
    return answer?.success ?? false;
  };

type CouponQuery = {
  productId?: Id;
  brandId: number;
  brandName: string;
  buyNow?: boolean;
  cartId?: number;
  customerId?: number;
};

/** Loads the offers that hold for the product, whoever buys it. */
export const productCouponEligibileApi =
  ({ brandName, brandId, ...query }: CouponQuery): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      pageRequest<Promotions>({
        slice,
        reader: promotionsReader,
        thunk: "productCouponEligibileApi",
        // The order of the spread matters: a customerId in the query replaces the undefined before
        // it, while brandId and brand come after and can't be overridden. The shopid is the same
        // for every brand.
        call: () =>
          getDataApi(
            API_CONSTANTS.COUPON_ELIGIBILE,
            { customerId: undefined, ...query, brandId, brand: brandName },
            { brand: brandName, brandId, shopid: BrandConstants.BRAND_ID_ULMORA },
          ),
        // Without a list in the answer an empty one is stored, so offers from an earlier answer
        // don't stay.
        onSuccess: ({ eligiblePromotions = [] }) =>
          dispatch(setProductCouponList(eligiblePromotions)),
      }),
    );
  };

/** Loads the rails of products that may please as well. */
export const getRecommendationApi =
  ({ productId, storeId, brandShopId = 0 }: ProductQuery): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Spelled shopId here, unlike the shopid of ofShop, and handed over twice: among the
    // parameters and as the second argument. For 0 both go without it, though brandShopId itself
    // is still sent.
    const shop = brandShopId > 0 ? { shopId: brandShopId } : {};
    await dispatch(
      pageRequest({
        slice,
        thunk: "getRecommendationApi",
        call: () =>
          recommendationDataEngineApi(
            {
              pageName: "pdp",
              productId,
              storeId: storeId ?? undefined,
              brandShopId,
              brand: getBrandKeyById(brandShopId),
              ...shop,
            },
            shop,
          ),
        onSuccess: (results) => {
          const data = createWidgetObject(results, true, false);
          dispatch(setRecomProductsData({ data: { ...data } as Record<string, RecomWidget> }));
        },
        // The flag is cleared after a failure too, or the page would wait for rails that don't
        // come. The rcs value goes to the home page's state, not to this one.
        onEnd: (answer) => {
          dispatch(setPdpRecomLoading(false));
          if (answer?.rcs) dispatch(setRCSValue({ data: answer.rcs }));
        },
      }),
    );
  };

/** Which measurements of a category are told beside the sizes, by gender. */
export type SizeDetailsDocument = Record<
  string,
  Record<string, { Measurement?: string; Size?: string }>
>;

/** Rejects when the brand's file can't be had; a brand without one has no details. */
export async function getSizeChartDetails(brandKey = "") {
  // The key is put together at run time: "bn" looks up PDP_SIZE_DETAIL_BN. The cast admits
  // undefined because a brand may have no such entry, which then gives null without a request.
  const file = API_CONSTANTS[
    `PDP_SIZE_DETAIL_${brandKey.toUpperCase()}` as keyof typeof API_CONSTANTS
  ] as string | undefined;
  if (!file) return null;
  const reply = await apiClient.get<SizeDetailsDocument>(
    GET_APP_CONFIG()?.SizeChartUrl ?? "",
    file,
  );
  return reply?.data ?? null;
}

type Notice = {
  /** Nothing is sent without a product and its size. */
  productId?: Id;
  productAttributeId?: Id;
  emailId: string;
  mobile: string;
  productShopId?: Id;
};

/** Has the shopper told when a size is back. Says whether that was noted; if not, the shopper learns why. */
export const notifyEmailAPI =
  ({ productId, productAttributeId, ...notice }: Notice): AppThunk<Promise<boolean>> =>
  async () => {
    // When either id is missing or 0, no request is made. The null then takes the same path as a
    // refusal: a toast, and false for the caller.
    const answer =
      productId && productAttributeId
        ? await getNotifyEmail({ ...notice, productId, productAttributeId })
        : null;
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
    return answer?.success ?? false;
  };

type Purchase = {
  customerId: number;
  cartId: number;
  /** Key of the product's brand. */
  brand: string;
  productId?: Id;
  size?: string;
};

/**
 * Results that are null or missing are read as an empty record, so they don't fail the reading.
 */
const pointsReader = nullish(recordOf({ productLoyalityPoints: asSent }), {});

/** How many points the purchase would earn; false when nobody said. */
export const productLoyaltyApi =
  (purchase: Purchase): AppThunk<Promise<number | false>> =>
  async (dispatch) => {
    // Uses runRequest directly: the result goes to the caller and not into the page's state, so it
    // isn't dropped when another page takes over.
    const answer = await dispatch(
      runRequest<InferOutput<typeof pointsReader>>({
        slice,
        reader: pointsReader,
        thunk: "productLoyaltyApi",
        call: () => postDataApi(API_CONSTANTS.PRODUCT_LOYALTY, purchase),
      }),
    );
    // Zero points and false are both falsy, so a caller that has to tell them apart must compare
    // with false.
    return (answer?.success ?? false) && toId(answer?.results?.productLoyalityPoints);
  };
