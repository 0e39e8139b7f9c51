import { API_CONSTANTS } from "../../../api/constants";
import { requiredListOf } from "../../../api/reading";
import { postDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { customerRequest } from "../../../store/requests/customerRequest";
import type { AppThunk } from "../../../store/store";
import { toId } from "../../../utils/ids";
import { type OrderListItem, orderLineReader } from "./orderLine";
import { type ListParams, OrderSlice } from "./orderSlices";

const { BRAND_KEY_ULMORA: brand, BRAND_ID_ULMORA } = BrandConstants;
const { actions } = OrderSlice;
const lines = { slice: "OrderSlice", reader: requiredListOf(orderLineReader) };
/** Orders on a page. */
const PAGE = 5;

const askForList = (params: ListParams) =>
  postDataApi<OrderListItem[]>(API_CONSTANTS.GET_ORDERS, {
    customerId: params.customerId,
    brandId: params.brandShopId ?? 0,
    orderStatus: params.orderStatus ?? "",
    orderId: toId(params.orderId),
    offSet: PAGE * (params.pageNo ?? 0),
    limit: params.overAllLimit || PAGE,
    searchWord: params.searchWord ?? "",
    brand,
    groupStatus: true,
    dateFilter: params.dateFilter ?? "",
  });

/** Loads a page of the list. Of calls that overlap, the latest wins. */
export const getOrderListApi =
  (params: ListParams): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { pageNo = 0, loaderVisibility = true, searchWord } = params;
    const overAllLimit = params.overAllLimit || (pageNo + 1) * PAGE;
    const own = { ...params, pageNo: 0, loaderVisibility: true, overAllLimit };
    dispatch(actions.setRecentListParams(own));
    const isLatest = () => getState().OrderReducer.recentListParams === own;
    const isShown = pageNo === 0 && loaderVisibility;
    if (isShown) dispatch(actions.startLoading());
    const answer = await dispatch(
      customerRequest<OrderListItem[]>({
        ...lines,
        thunk: "getOrderListApi",
        loader: isShown ? { common: true } : undefined,
        call: async () => {
          const reply = await askForList(params);
          return isLatest() ? reply : null;
        },
        onSuccess: (data, answer) => {
          const totalCount = "totalOrderCount" in answer ? toId(answer.totalOrderCount) : 0;
          dispatch(actions.setOrderList({ pageNo, data, totalCount, isSearch: !!searchWord }));
        },
        onRefusal: (message) => dispatch(actions.errorMessage(message)),
      }),
    );
    if (!isLatest()) return;
    // An unseen reload that fails leaves the list as it is.
    const isMissing = !answer?.success && (isShown || pageNo > 0);
    dispatch(actions.listCallEnded(isMissing ? { failedPage: pageNo } : {}));
  };

/** The page after those on show, unless there is none or an answer is still to come. */
export const getNextOrders = (): AppThunk => (dispatch, getState) => {
  const { orderList, totalOrderCount, lastOrderCount, recentListParams, isAsking, failedPage } =
    getState().OrderReducer;
  const shown = new Set(orderList.map(({ OrderId }) => OrderId)).size;
  if (!recentListParams || isAsking || lastOrderCount <= 0 || shown >= totalOrderCount) return;
  const pageNo = failedPage ?? Math.ceil((recentListParams.overAllLimit ?? 0) / PAGE);
  dispatch(getOrderListApi({ ...recentListParams, pageNo, overAllLimit: 0 }));
};

/** Asks again for all that is on show, if a list is. */
export const reloadOrderList = (): AppThunk => (dispatch, getState) => {
  const { recentListParams } = getState().OrderReducer;
  if (recentListParams) dispatch(getOrderListApi(recentListParams));
};

/** Asks again, unseen, when the list tells another state of a line than its own order does. */
export const reloadOutdatedList =
  (lines: OrderListItem[]): AppThunk =>
  (dispatch, getState) => {
    const { orderList, recentListParams, isAsking, failedPage } = getState().OrderReducer;
    // Not while the list is loading anyway, nor while a page that failed waits to be asked for again.
    if (!recentListParams || isAsking || failedPage !== undefined) return;
    const isOutdated = orderList
      .flatMap((row) => [row, row.exchangeparentorderinfo])
      .some((shown) =>
        lines.some(
          (line) =>
            line.orderItemId === shown?.orderItemId &&
            line.groupByOrderStatus !== shown.groupByOrderStatus,
        ),
      );
    if (isOutdated) dispatch(getOrderListApi({ ...recentListParams, loaderVisibility: false }));
  };

/** The latest orders, for a list that opens with a search to suggest others. */
export const getOrderSuggestions =
  (params: ListParams): AppThunk =>
  (dispatch) =>
    dispatch(
      customerRequest<OrderListItem[]>({
        ...lines,
        thunk: "getOrderSuggestions",
        call: () => askForList(params),
        onSuccess: (data) => dispatch(actions.setTempOrderList(data)),
      }),
    );

/** The lines of the latest orders, apart from the list on show; nothing when a page didn't come. */
export const getRecentOrders =
  (customerId: number, most: number): AppThunk<Promise<OrderListItem[] | undefined>> =>
  async (dispatch) => {
    const all: OrderListItem[] = [];
    for (let pageNo = 0; ; pageNo++) {
      const call = () => askForList({ customerId, pageNo });
      const answer = await dispatch(
        customerRequest<OrderListItem[]>({ ...lines, thunk: "getRecentOrders", call }),
      );
      if (!answer?.success) return undefined;
      const fresh = (answer.results ?? []).filter(
        (line) => !all.some(({ orderItemId }) => orderItemId === line.orderItemId),
      );
      all.push(...fresh);
      const orderIds = [...new Set(all.map(({ OrderId }) => OrderId))];
      if (fresh.length === 0 || orderIds.length > most) {
        return all.filter(({ OrderId }) => orderIds.indexOf(OrderId) < most);
      }
    }
  };

type ProductQuery = {
  customerId: number;
  cartId?: number;
  productId: number | string;
  productAttributeId?: number | string;
  offset?: number;
  limit?: number;
  groupStatus?: boolean;
};

/** The lines that hold one product. */
export const orderProduct = (query: ProductQuery) =>
  customerRequest<OrderListItem[]>({
    ...lines,
    thunk: "orderProduct",
    call: () =>
      postDataApi(
        API_CONSTANTS.ORDER_PRODUCT,
        { groupStatus: true, offset: 0, limit: 100, ...query, brand },
        { shopid: BRAND_ID_ULMORA },
      ),
  });
