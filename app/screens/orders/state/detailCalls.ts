import { API_CONSTANTS } from "../../../api/constants";
import { recommendationDataEngineApi } from "../../../api/engine";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import {
  createCartObj,
  getCombinedRecommendations,
  type RecomWidget,
} from "../../../utils/catalogue/recommendations";
import { getOrderDetailsData, partsOf } from "./detailData";
import { reloadOrderList, reloadOutdatedList } from "./listCalls";
import { type OrderDetailResponse, type OrderListItem, orderDetailReader } from "./orderLine";
import { type DetailParams, OrderDetailSlice } from "./orderSlices";

const { BRAND_KEY_ULMORA: brand, BRAND_ID_ULMORA: shopid } = BrandConstants;
const { actions } = OrderDetailSlice;
const slice = "OrderDetailSlice";

export type LineKeys = Pick<DetailParams, "ordrId" | "uniqueId" | "orderEanNumber">;

/** Whether the keys name this line, whatever has become of it. */
export const isNamedBy = (line: OrderListItem, { ordrId, uniqueId, orderEanNumber }: LineKeys) =>
  String(line.OrderId) === String(ordrId) &&
  (orderEanNumber
    ? line.productEAN === orderEanNumber
    : String(line.orderItemId) === partsOf(uniqueId).item);

/**
 * Loads an order around the line that `uniqueId` or `orderEanNumber` names. The same line stays on show until the
 * answer is there; another one goes at once, and so does whatever was still to come for it.
 */
export const getOrderDetailApi =
  (params: DetailParams): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { customerId, ordrId, uniqueId = "", priceUniqueId = "", orderEanNumber } = params;
    const detail = () => getState().OrderDetailReducer;
    const shown = detail().orderDetailData?.selectedOrder.selectedItemShipment;
    if (!shown || !isNamedBy(shown, params)) dispatch(actions.clearAll());
    const own = { ...params, loaderVisibility: false };
    dispatch(actions.setRecentDetailParams(own));
    const isLatest = () => detail().recentDetailParams === own;

    const item = orderEanNumber ? { productEAN: orderEanNumber } : { uniqueId, priceUniqueId };
    const body = { customerId, orderId: ordrId, ...item, brand, groupStatus: true };
    const answer = await dispatch(
      customerRequest<OrderDetailResponse>({
        slice,
        thunk: "getOrderDetailApi",
        loader: params.loaderVisibility === false ? undefined : {},
        call: async () => {
          const route = API_CONSTANTS.GET_ORDER_DETAIL;
          const reply = await postDataApi<OrderDetailResponse>(route, body, { shopid });
          return isLatest() ? reply : null;
        },
        reader: orderDetailReader,
        onSuccess: (reply) => {
          const named = orderEanNumber
            ? reply.orderLevel.find((line) => isNamedBy(line, params))?.uniqueId
            : uniqueId;
          dispatch(actions.setOrderDetail({ reply, data: getOrderDetailsData(reply, named) }));
          dispatch(reloadOutdatedList(reply.orderLevel));
        },
        onRefusal: (message) => dispatch(actions.errorMessage(message)),
      }),
    );
    if (!isLatest()) return;
    // What gives no reason is no refusal, but an answer that can't be read.
    const failure = answer?.msg?.length ? "refused" : "failed";
    dispatch(actions.setOutcome(answer?.success ? "loaded" : failure));
  };

export const reloadOrderDetail = (): AppThunk => (dispatch, getState) => {
  const { recentDetailParams } = getState().OrderDetailReducer;
  if (recentDetailParams) dispatch(getOrderDetailApi(recentDetailParams));
};

/** After a change: the list and the open order show the new state. */
export const reloadOrders = (): AppThunk => (dispatch) => {
  dispatch(reloadOrderList());
  dispatch(reloadOrderDetail());
};

/** The products of an order by their shop, as the engine wants them. */
function brandStoreIdsOf(lines: readonly OrderListItem[]) {
  const shops = [...new Set(lines.map(({ id_shop }) => id_shop))];
  return Object.fromEntries(
    shops.map((shop) => {
      const own = lines.filter(({ id_shop }) => id_shop === shop);
      const productIds = [...new Set(own.map(({ productId }) => String(productId)))].join();
      return [String(shop), { productIds, storeId: own[0]?.id_store ?? "0" }];
    }),
  );
}

/** What goes well with the open order. */
export const fetchRecommendationApi = (): AppThunk => (dispatch, getState) => {
  const lines = () => getState().OrderDetailReducer.orderDetailLevels;
  const order = lines()[0]?.OrderId;
  const brandStoreIds = brandStoreIdsOf(lines());
  dispatch(
    customerRequest<{ products?: RecomWidget[] }>({
      slice,
      thunk: "fetchRecommendationApi",
      call: () => recommendationDataEngineApi({ pageName: "order", brandStoreIds }, { shopid }),
      onSuccess: ({ products = [] }) => {
        if (lines()[0]?.OrderId !== order) return;
        const rail = getCombinedRecommendations(createCartObj(products), "recs_1_app");
        dispatch(actions.setRecomProductsData(rail));
      },
    }),
  );
};
