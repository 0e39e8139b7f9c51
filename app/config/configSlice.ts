/*
 * Keeps the build's identity and the remote configuration in the store. The build's part is worked
 * out once, at load, partly from the installed bundle id. The remote part starts empty and is
 * filled by setRequiredAwsConfig; until then GET_APP_CONFIG in the environment module returns
 * undefined.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { getBundleId } from "../platform/device";
import type { AppThunk } from "../store/store";
import type { AppConfig, RemoteConfig } from "./appConfig";
import type { BrandRecord } from "./brands";
import {
  BUILD_VERSION,
  ENV,
  getAppBrandConfig,
  getBrandConfigData,
  getBuildBrandInfo,
  type MaybeBrandRecord,
} from "./environment";
import type { BuildMode } from "./settings";

type ConfigState = {
  BUILD_MODE: BuildMode;
  BUILD_VERSION: number;
  APP_BUNDLE_ID: string;
  BUILD_BRAND_INFO: Partial<BrandRecord>;
  AppBrandConfig: MaybeBrandRecord;
  BrandConfigList: BrandRecord[];
  AppConfig?: AppConfig;
  AwsConfig: RemoteConfig;
  BrandConfig: Record<string, unknown>;
  CleverTapConfig: Record<string, unknown>;
};

const initialState: ConfigState = {
  BUILD_MODE: ENV,
  BUILD_VERSION,
  APP_BUNDLE_ID: getBundleId(),
  BUILD_BRAND_INFO: getBuildBrandInfo(),
  AppBrandConfig: getAppBrandConfig(),
  BrandConfigList: getBrandConfigData(),
  AppConfig: undefined,
  AwsConfig: {},
  BrandConfig: {},
  CleverTapConfig: {},
};

/**
 * Makes a reducer that replaces one field whole, without merging. Assigning is allowed because
 * Redux Toolkit hands reducers an Immer draft.
 */
const setter =
  <K extends keyof ConfigState>(field: K) =>
  (state: ConfigState, { payload }: PayloadAction<ConfigState[K]>) => {
    state[field] = payload;
  };

export const ConfigSlice = createSlice({
  name: "ConfigReducer",
  initialState,
  reducers: {
    setAwsConfigs: setter("AwsConfig"),
    setAppConfig: setter("AppConfig"),
    setBrandConfig: setter("BrandConfig"),
    setCleverTapConfig: setter("CleverTapConfig"),
  },
});

export const { setAppConfig } = ConfigSlice.actions;
const { setAwsConfigs, setBrandConfig, setCleverTapConfig } = ConfigSlice.actions;

export const setRequiredAwsConfig =
  (record: RemoteConfig): AppThunk<Promise<true>> =>
  async (dispatch) => {
    // These are four separate dispatches, so a subscriber can see the new AwsConfig beside the old
    // AppConfig.
    dispatch(setAwsConfigs({ ...record }));
    // May be undefined, which clears earlier settings.
    dispatch(setAppConfig(record.AppConfig));
    // An absent part becomes {}, so it also replaces what an earlier record had set.
    dispatch(setBrandConfig(record.BrandConfig ?? {}));
    dispatch(setCleverTapConfig(record.Clevertap ?? {}));
    return true;
  };
