import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice, setter } from "../../../store/featureSlice";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { OrderDetailData } from "./detailData";
import type { OrderDeliveryAddress, OrderDetailResponse, OrderListItem } from "./orderLine";

type Id = number | string;

export type ListParams = {
  customerId: number;
  pageNo?: number;
  /** 0 for all brands. */
  brandShopId?: number;
  orderStatus?: string;
  orderId?: Id;
  searchWord?: string;
  dateFilter?: Id;
  loaderVisibility?: boolean;
  /** So many orders at once, in place of a page. */
  overAllLimit?: number;
};

type ListState = {
  orderList: OrderListItem[];
  /** The last list without a search word: its numbers are suggested. */
  tempOrderList: OrderListItem[];
  /** Orders, not lines. */
  totalOrderCount: number;
  /** Lines of the last page; -1 until one came. */
  lastOrderCount: number;
  /** What a reload asks for. Only the call that put it here may store its answer. */
  recentListParams?: ListParams;
  isAsking: boolean;
  /** The page that didn't come. */
  failedPage?: number;
};

const emptyList: ListState = {
  orderList: [],
  tempOrderList: [],
  totalOrderCount: 0,
  lastOrderCount: -1,
  isAsking: false,
};

type Page = { pageNo: number; data: OrderListItem[]; totalCount: number; isSearch: boolean };

/** An order placed meanwhile pushes lines that are on show into the next page. */
function withPage(list: OrderListItem[], { pageNo, data }: Page) {
  if (pageNo === 0) return data;
  const shown = new Set(list.map(({ uniqueId }) => uniqueId));
  return [...list, ...data.filter(({ uniqueId }) => !uniqueId || !shown.has(uniqueId))];
}

export const OrderSlice = createFeatureSlice({
  storeKey: "OrderReducer",
  initialState: emptyList,
  ofCustomer: true,
  reducers: {
    resetAllOrders: ({ tempOrderList }) => ({
      ...emptyList,
      isLoading: false,
      errorMessage: "",
      tempOrderList,
    }),
    setRecentListParams: (state, { payload }: PayloadAction<ListParams>) => {
      state.recentListParams = payload;
      state.isAsking = true;
      state.failedPage = undefined;
    },
    setOrderList: (state, { payload }: PayloadAction<Page>) => {
      state.orderList = withPage(state.orderList, payload);
      if (!payload.isSearch) state.tempOrderList = state.orderList;
      state.totalOrderCount = payload.totalCount;
      state.lastOrderCount = payload.data.length;
    },
    setTempOrderList: setter<ListState>()("tempOrderList"),
    listCallEnded: (state, { payload }: PayloadAction<{ failedPage?: number }>) => {
      state.failedPage = payload.failedPage;
      state.isAsking = false;
      state.isLoading = false;
    },
  },
});

export type DetailParams = {
  customerId: number;
  ordrId?: Id;
  /** The line to open is named by one of the two. */
  uniqueId?: Id;
  orderEanNumber?: string;
  priceUniqueId?: Id;
  loaderVisibility?: boolean;
};

type DetailState = {
  orderDetailData?: OrderDetailData;
  orderDetailLevels: OrderListItem[];
  orderDetailAddress?: OrderDeliveryAddress;
  recomProducts?: Partial<RecomWidget>;
  /** What a reload asks for. Only the call that put it here may store its answer. */
  recentDetailParams?: DetailParams;
  /** How the last call ended; nothing while it is on its way. */
  outcome?: "loaded" | "refused" | "failed";
};

const noDetail: DetailState = { orderDetailLevels: [] };
const setDetail = setter<DetailState>();

export const OrderDetailSlice = createFeatureSlice({
  storeKey: "OrderDetailReducer",
  initialState: noDetail,
  ofCustomer: true,
  reducers: {
    setRecentDetailParams: (state, { payload }: PayloadAction<DetailParams>) => {
      state.recentDetailParams = payload;
      state.outcome = undefined;
    },
    setOrderDetail: (
      state,
      { payload }: PayloadAction<{ reply: OrderDetailResponse; data: OrderDetailData }>,
    ) => {
      state.orderDetailLevels = payload.reply.orderLevel;
      state.orderDetailAddress = payload.data.addressAndDeliveryDate;
      state.orderDetailData = payload.data;
    },
    setOutcome: setDetail("outcome"),
    setRecomProductsData: setDetail("recomProducts"),
  },
});

export type Reason = { id: Id; name: string; isCommentMandatory?: boolean; needsPhoto?: boolean };

type ReasonState = { returnReasonList: Reason[]; cancelReasonList: Reason[] };
const noReasons: ReasonState = { returnReasonList: [], cancelReasonList: [] };
const setReasons = setter<ReasonState>();

export const OrderReturnCancelSlice = createFeatureSlice({
  storeKey: "OrderReturnCancelReducer",
  initialState: noReasons,
  ofCustomer: true,
  reducers: {
    setReturnReasonList: setReasons("returnReasonList"),
    setCancelReasonList: setReasons("cancelReasonList"),
  },
});

/** What the courier wants to hear again when it is asked to fetch an item. */
export type CourierFacts = {
  returnInfoId?: Id;
  shipmentUuid?: string;
  referanceNum?: string;
  returnAddressapi?: {
    tracking_info__messagingconsumer__email?: string;
    tracking_info__messagingconsumer__phone?: string;
  };
};

type CourierState = CourierFacts & {
  /** The look-up that all else here belongs to. */
  lookUp?: { orderItemId: Id };
  isServiceable: boolean;
  /** It ended without a verdict. */
  canRetry?: boolean;
};
const notLookedUp: CourierState = { isServiceable: false };

export const OrderReturnClickPostSlice = createFeatureSlice({
  storeKey: "OrderReturnClickPostReducer",
  initialState: notLookedUp,
  ofCustomer: true,
  reducers: {
    lookUpStarted: (_state, { payload }: PayloadAction<CourierState["lookUp"]>) => ({
      ...notLookedUp,
      lookUp: payload,
      isLoading: true,
      errorMessage: "",
    }),
    setReturnInfo: (
      state,
      { payload }: PayloadAction<Partial<CourierState> & { errorMessage?: string }>,
    ) => ({ ...state, ...payload, isLoading: false }),
  },
});

const flagsOnly = <Key extends string>(storeKey: Key) =>
  createFeatureSlice({ storeKey, initialState: {}, ofCustomer: true, reducers: {} });

export const OrderExchangeSlice = flagsOnly("OrderExchangeReducer");
export const OrderCompletePaymentSlice = flagsOnly("OrderCompletePaymentReducer");

export const orderReducerGroup = {
  OrderReducer: OrderSlice.reducer,
  OrderDetailReducer: OrderDetailSlice.reducer,
  OrderReturnCancelReducer: OrderReturnCancelSlice.reducer,
  OrderReturnClickPostReducer: OrderReturnClickPostSlice.reducer,
  OrderExchangeReducer: OrderExchangeSlice.reducer,
  OrderCompletePaymentReducer: OrderCompletePaymentSlice.reducer,
};

export const { resetAllOrders } = OrderSlice.actions;
export const { clearAll: resetOrderDetail } = OrderDetailSlice.actions;
