import { useEffect, useEffectEvent, useState } from "react";
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import type { BrandKey } from "../../../config/brandKeys";
import {
  useAppDispatch,
  useCoreUserState,
  useHyperlocalState,
  usePDPState,
} from "../../../store/accessors";
import { deliveryModeOf } from "../../../utils/catalogue/product";
import { toId } from "../../../utils/ids";
import { usePage } from "../page";
import { pageRequest } from "../state/pageRequest";
import { deliveryPromise, type Estimates, estimatesReader } from "./promise";

type Query = { pincode: number; storeId?: number | string };

/** When the product reaches a pincode. Null when nobody said, or another pincode was asked for meanwhile. */
export const onCallService = ({ pincode, storeId }: Query) =>
  pageRequest<Estimates>({
    slice: "PDPDeliveryPincode",
    thunk: "onCallService",
    reader: estimatesReader,
    call: () =>
      postDataApi(API_CONSTANTS.SERVICE, {
        postcode: pincode,
        storeId,
        storeCode: "",
        customerId: "",
      }),
  });

/** In store mode the store's pincode counts. */
export function usePostCode() {
  const { expressDeliveryAddress } = useCoreUserState();
  const { brandStoreData } = useHyperlocalState();
  const { selectedPdpApp } = usePDPState();
  const store = brandStoreData[selectedPdpApp as BrandKey];
  const hasStore = store?.enabled ?? false;
  return {
    hasStore,
    pincode: toId((hasStore && store?.postcode) || expressDeliveryAddress.postcode),
  };
}

/** Where the product would go, and what is promised for that. */
export function useDelivery() {
  const dispatch = useAppDispatch();
  const { storeId, visit, _onChangePostCode } = usePage();
  const { productSize, selectedUserSize, isHyperlocalProductOutOfStock } = usePDPState();
  const { hasStore, pincode } = usePostCode();

  const [known, setKnown] = useState<{ pincode: number; estimates: Estimates }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was asked before the page was left may have been dropped
  useEffect(() => {
    if (!pincode) return;
    let isOutdated = false;
    dispatch(onCallService({ pincode, storeId })).then((answer) => {
      if (answer?.success && !isOutdated) setKnown({ pincode, estimates: answer.results ?? {} });
    });
    return () => {
      isOutdated = true;
    };
  }, [dispatch, pincode, storeId, visit]);

  const promise = deliveryPromise({
    pincode,
    mode: deliveryModeOf(productSize, selectedUserSize),
    estimates: known?.pincode === pincode ? known.estimates : undefined,
    isInStore: storeId !== undefined,
    isStoreOut: isHyperlocalProductOutOfStock,
  });
  const { isReached } = promise;
  const served = promise.estimate?.pincode;
  const tell = useEffectEvent(_onChangePostCode);
  useEffect(() => tell(served, isReached), [served, isReached]);
  return {
    ...promise,
    pincode,
    hasStore,
    /** The place can't be changed while the chosen store has the product. */
    isFixed: hasStore && !isHyperlocalProductOutOfStock,
  };
}
