import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { useSelector, useStore } from "react-redux";
import { inStoreChoice } from "../../../api/standard";
import { BrandConstants } from "../../../config/brandConstants";
import type { ParamsOf } from "../../../navigation/params";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../../store/accessors";
import { resetTemporaryStoreId } from "../../../store/brand/brandSlice";
import type { AppStore, RootState } from "../../../store/store";
import { getBrandKeyById } from "../../../utils/brands";
import { toId } from "../../../utils/ids";
import { pageView } from "./pageView";
import { resetPDPData, resetPDPDataChange, setPDPError, setSelectedPdpShopId } from "./pdpSlice";
import { keptProduct } from "./preview";
import { resetPrimeAiData } from "./primeAiSlice";
import { productDetailAPI, productDetailSizeAPI } from "./productCalls";

const { BRAND_ID_GRAVELL, BRAND_ID_GRAVELL_INNERWEAR } = BrandConstants;

export type PdpRouteParams = ParamsOf<typeof ROUTE_NAMES.PDP>;

/** In place of an id, when a scanned link has lost the number of the tag. */
const LOST = "lost";

/** What a page had shown before another one lay on it. */
const shownBefore = ({ PDPReducers }: RootState) => ({
  pdpData: PDPReducers.pdpData,
  selectedUserSize: PDPReducers.selectedUserSize,
  productSize: PDPReducers.productSize,
  productRatingsData: PDPReducers.productRatingsData,
  productCouponList: PDPReducers.productCouponList,
  recomProductsData: PDPReducers.recomProductsData,
});

/** Brings the product of a route into the state of the product page, and keeps it there while the page is in view. */
export function useProductPage({
  productId,
  brandShopId: ofRoute,
  urlParams,
  isQrProduct,
}: PdpRouteParams) {
  const dispatch = useAppDispatch();
  const store = useStore() as AppStore;
  const [view] = useState(() => pageView(store));
  const [shown, setShown] = useState<{ id?: number | string; visit: number }>({ visit: 0 });
  const isFocused = useIsFocused();
  const { customerId, expressDeliveryAddress } = useCoreUserState();
  const { selectedStoreId } = useBrandState();

  const ofProduct = toId(ofRoute || selectedStoreId);
  const brandShopId = ofProduct === BRAND_ID_GRAVELL_INNERWEAR ? BRAND_ID_GRAVELL : ofProduct;
  const storeId = useSelector(
    (state: RootState) => inStoreChoice(state, getBrandKeyById(brandShopId))?.store?.storeId,
  );
  const { ean, code, size: linkedSize } = urlParams || {};
  const id = ean || productId || (isQrProduct ? LOST : undefined);
  const query = { productId, ean, code, storeId, brandShopId };

  const show = useEffectEvent(() => {
    const isBack = shown.id === id;
    if (!isBack || !view.isOwner()) {
      const known = isBack ? shownBefore(view.store.getState()) : keptProduct(productId);
      dispatch(resetPDPDataChange(known));
      dispatch(resetPrimeAiData());
      view.takeOver();
      setShown(({ visit }) => ({ id, visit: visit + 1 }));
    }
    dispatch(setSelectedPdpShopId(brandShopId));
    if (id === LOST) return void dispatch(setPDPError(true));
    const proposedSize = isBack ? undefined : linkedSize;
    dispatch(productDetailAPI({ ...query, proposedSize }));
  });
  // Before the screen is drawn, or it would show the last page's product for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: prices and hearts depend on the customer
  useLayoutEffect(() => {
    if (isFocused && id) show();
  }, [isFocused, id, brandShopId, storeId, customerId]);

  // What can be delivered depends on the place.
  const { postcode, latitude, longitude } = expressDeliveryAddress;
  const place = [postcode, latitude, longitude].join();
  const loadedFor = useRef(place);
  const loadSizes = useEffectEvent(() => {
    if (view.isOwner() && productId && !ean) dispatch(productDetailSizeAPI(query));
  });
  useEffect(() => {
    if (loadedFor.current !== place) loadSizes();
    loadedFor.current = place;
  }, [place]);

  useEffect(
    () => () => {
      dispatch(resetTemporaryStoreId());
      if (!view.isOwner()) return; // another page has the state by now
      dispatch(resetPDPData());
      dispatch(resetPrimeAiData());
    },
    [dispatch, view],
  );

  return {
    store: view.store,
    brandShopId,
    storeId,
    /** 0 until the product of the route has the state. */
    visit: shown.id === id ? shown.visit : 0,
    refresh: () => dispatch(productDetailAPI(query)),
  };
}
