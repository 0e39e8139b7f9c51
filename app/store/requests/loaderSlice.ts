import type { PayloadAction } from "@reduxjs/toolkit";
import { createFeatureSlice } from "../featureSlice";

/** An empty type is a modal overlay with a dimmed backdrop. */
export type LoaderType = "" | "nonmodal" | "checkout" | "activityIndicator" | "webViewLoader";

type Look = {
  isLoading: boolean;
  type: LoaderType;
  /** Whose picture is shown; null means the selected brand's. */
  brandShopId: number | null;
  common: boolean;
  backOpacity: number;
};

/** How a call wants the loader to look. */
export type LoaderLook = {
  isloading?: boolean;
  type?: LoaderType;
  brandshopid?: number | null;
  common?: boolean;
  backopacity?: number;
};

const hidden: Look = {
  isLoading: false,
  type: "",
  brandShopId: null,
  common: false,
  backOpacity: 0.3,
};

type LoaderState = Look & {
  /** How many calls still hold the loader up. */
  queue: number;
  /**
   * A product is being looked up, to open its page. `clearAll` leaves this: a home page calls that for its sign-in to be
   * usable at once, and the loader shows again when that closes.
   */
  isPageComing: boolean;
  /** The delivery notice that a sheet explains. */
  deliveryOpts: string | null;
};

const initialState: LoaderState = {
  ...hidden,
  queue: 0,
  isPageComing: false,
  deliveryOpts: null,
};

export const LoaderSlice = createFeatureSlice({
  storeKey: "RootLoaderState",
  initialState,
  reducers: {
    /** The last caller decides how the loader looks. */
    showLoader: (state, { payload = {} }: PayloadAction<LoaderLook | undefined>) => {
      state.isLoading = payload.isloading ?? true;
      state.type = payload.type ?? "";
      state.brandShopId = payload.brandshopid || null;
      state.common = payload.common ?? false;
      state.backOpacity = payload.backopacity || 0.3;
      state.queue += 1;
    },
    hideLoader: (state) => {
      state.queue = Math.max(state.queue - 1, 0);
      if (state.queue === 0) Object.assign(state, hidden);
    },
    clearAll: (state) => {
      Object.assign(state, hidden, { queue: 0 });
    },
    setPageComing: (state, { payload }: PayloadAction<boolean>) => {
      state.isPageComing = payload;
    },
    setDeliveryOptions: (state, { payload }: PayloadAction<{ value?: string | null }>) => {
      state.deliveryOpts = payload.value ?? null;
    },
  },
});

export const { showLoader, hideLoader, setPageComing, setDeliveryOptions, clearAll } =
  LoaderSlice.actions;
