import type { PayloadAction } from "@reduxjs/toolkit";
import * as v from "valibot";
import type { MenuGroup } from "../../api/menu";
import { asSent, flag, listOf, recordOf, text, yesOrNo } from "../../api/reading";
import { AppConstants } from "../../config/appConstants";
import { createFeatureSlice, setter } from "../featureSlice";

export const sessionReader = recordOf(
  {
    hash: text,
    cartId: asSent,
    popUpConfiguration: listOf(recordOf({ app: flag }, { type: text })),
    latlongConfiguration: v.record(v.string(), v.unknown()),
    expressDelivery: yesOrNo,
    cricketCampaign: yesOrNo,
  },
  { deviceToken: v.pipe(text, v.nonEmpty()) },
);
/** What the back end answers when the device registers, and when it asks for its session. */
export type DeviceSessionResults = v.InferOutput<typeof sessionReader>;

/** The token says "123" until the device is registered. */
export type DeviceData = Partial<DeviceSessionResults> & { deviceToken: string; hash: string };
export const UNREGISTERED: DeviceData = {
  deviceToken: AppConstants.DEFAULT_DEVICE_TOKEN,
  hash: AppConstants.DEFAULT_FCM_TOKEN,
};

export const messageReader = v.object({ message_code: text, message: text });
export type ServerMessage = v.InferOutput<typeof messageReader>;

/** An entry of the call log in the app; the other fields depend on who wrote it. */
export type ApiLogEntry = {
  route: string;
  mode: string;
  time: number | string;
  [more: string]: unknown;
};

/** A word that was searched for, or an occasion that was pressed. */
export type SearchHistoryEntry = { name: string; collectionURL?: string; imageURL?: string };
/** The recent searches of one brand, the newest last, and until when they are kept. */
export type SearchHistorySlot = { allHistory: SearchHistoryEntry[]; duration: number };
export const emptySearchHistory = (): SearchHistorySlot[] =>
  Array.from({ length: 6 }, () => ({ allHistory: [], duration: 0 }));

type AnalyticsFlags = {
  enableAppsFlyer: boolean;
  enableAdobe: boolean;
  enableGA4: boolean;
  enableCT: boolean;
};

type CoreState = AnalyticsFlags & {
  deviceId: string;
  deviceData: DeviceData;
  messagesList: ServerMessage[];
  brandMenuData: Record<string, MenuGroup[]>;
  splashResponse: Record<string, unknown>;
  showWalkThrough: boolean;
  /** Shop ids, in the order in which the shopper first opened them. */
  brandsExplored: number[];
  searchHistory: SearchHistorySlot[];
  expressDelivery: boolean;
  cricketCampaign: boolean;
  /** Who a guest is to the chat service. */
  ymAuthToken: string;
  /** The link that opened or resumed the app, and the one that was followed last. */
  prefUrlValue: string;
  secPrefUrlValue: string;
  /** The call log is switched on. */
  isShowCopyBtn: boolean;
  logs: ApiLogEntry[];
  currentRouteName: string;
  isVtrEnabled: boolean;
};

const initialState: CoreState = {
  deviceId: "",
  deviceData: UNREGISTERED,
  messagesList: [],
  brandMenuData: {},
  splashResponse: {},
  showWalkThrough: true,
  brandsExplored: [],
  searchHistory: emptySearchHistory(),
  expressDelivery: false,
  cricketCampaign: false,
  ymAuthToken: String(Date.now()),
  prefUrlValue: "",
  secPrefUrlValue: "",
  enableAppsFlyer: true,
  enableAdobe: true,
  enableGA4: true,
  enableCT: true,
  isShowCopyBtn: false,
  logs: [],
  currentRouteName: "",
  isVtrEnabled: true,
};

const set = setter<CoreState>();

export const CoreSlice = createFeatureSlice({
  storeKey: "CoreReducers",
  initialState,
  ofCustomer: ["searchHistory", "logs"],
  reducers: {
    setDeviceId: set("deviceId"),
    setMenuData: (
      state,
      { payload }: PayloadAction<{ brandKey?: string; data?: { results?: MenuGroup[] } | null }>,
    ) => {
      if (payload.brandKey) state.brandMenuData[payload.brandKey] = payload.data?.results ?? [];
    },
    setMesssages: set("messagesList"),
    setSplashAEMData: (
      state,
      { payload }: PayloadAction<{ aemData?: Record<string, unknown> }>,
    ) => {
      state.splashResponse = payload.aemData ?? {};
    },
    setShowWalkThrough: (state, { payload }: PayloadAction<{ data: boolean }>) => {
      state.showWalkThrough = payload.data;
    },
    setSearchHistory: (state, { payload }: PayloadAction<{ data: SearchHistorySlot[] }>) => {
      state.searchHistory = payload.data;
    },
    setUserSession: (state, { payload }: PayloadAction<{ data: { deviceToken: string } }>) => {
      state.deviceData.deviceToken = payload.data.deviceToken;
    },
    setDeviceData: (
      state,
      { payload }: PayloadAction<{ data: { results?: DeviceSessionResults } }>,
    ) => {
      state.deviceData = { ...UNREGISTERED, ...payload.data.results };
    },
    setExpressDelivery: set("expressDelivery"),
    setCricketCampaign: set("cricketCampaign"),
    setBrandsExplored: set("brandsExplored"),
    setymAuthToken: set("ymAuthToken"),
    setPrefUrlValue: set("prefUrlValue"),
    setSecPrefUrl: set("secPrefUrlValue"),
    resetPrefUrlValue: (state) => {
      state.prefUrlValue = "";
    },
    setAnalyticsFlags: (state, { payload }: PayloadAction<Partial<AnalyticsFlags>>) => {
      Object.assign(state, payload);
    },
    enableLogsCopyBtn: (state) => {
      state.isShowCopyBtn = true;
    },
    disableLogsCopyBtn: (state) => {
      state.isShowCopyBtn = false;
    },
    setLogs: set("logs"),
    setCurrentRouteName: set("currentRouteName"),
    setVtrFlag: set("isVtrEnabled"),
  },
});

export const {
  setDeviceId,
  setMenuData,
  setMesssages,
  setSplashAEMData,
  setShowWalkThrough,
  setSearchHistory,
  setUserSession,
  setDeviceData,
  setExpressDelivery,
  setCricketCampaign,
  setBrandsExplored,
  setymAuthToken,
  setPrefUrlValue,
  setSecPrefUrl,
  resetPrefUrlValue,
  setAnalyticsFlags,
  enableLogsCopyBtn,
  disableLogsCopyBtn,
  setLogs,
  setCurrentRouteName,
  setVtrFlag,
} = CoreSlice.actions;
