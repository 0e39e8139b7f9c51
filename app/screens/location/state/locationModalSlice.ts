import { createFeatureSlice } from "../../../store/featureSlice";

const set = (field: keyof typeof initialState, value: boolean) => (state: typeof initialState) => {
  state[field] = value;
};
const initialState = {
  /** Screens that need the shopper's place say in a strip that the app can't know it. */
  showLocationModal: false,
  /** The instructions for changing that are open. */
  showLocInsModal: false,
};

export const LocationModalSlice = createFeatureSlice({
  storeKey: "LocationModalReducer",
  initialState,
  reducers: {
    startLocationModal: set("showLocationModal", true),
    stopLocationModal: set("showLocationModal", false),
    startLocInsModal: set("showLocInsModal", true),
    stopLocInsModal: set("showLocInsModal", false),
  },
});

export const { startLocationModal, stopLocationModal, startLocInsModal, stopLocInsModal } =
  LocationModalSlice.actions;
