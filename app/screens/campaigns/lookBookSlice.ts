import { createFeatureSlice } from "../../store/featureSlice";

type Page = Record<string, unknown>;

const initialState = {
  /** The look on show, and the gallery that it came from. */
  aemLookBookData: {} as Page,
  aemLookBookGalleryData: {} as Page,
};

export const LookBookSlice = createFeatureSlice({
  storeKey: "LookBookReducers",
  initialState,
  reducers: {
    /** Another brand was selected, which has looks of its own. */
    resetAemLookbookData: (state) => {
      Object.assign(state, initialState);
    },
  },
});

export const { resetAemLookbookData } = LookBookSlice.actions;
