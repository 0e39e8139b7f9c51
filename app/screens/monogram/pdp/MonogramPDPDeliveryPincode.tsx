import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, usePDPState } from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { useNewest } from "../../../utils/newest";
import { EnableInstructionModal } from "../../location/search/LocationEnableModal";
import { useSavedAddresses } from "../../location/state/useSavedAddresses";
import { DeliveryBlock } from "../../productPage/delivery/PDPDeliveryPincode";
import { deliveryPromise, type Estimates } from "../../productPage/delivery/promise";
import { onCallService, usePostCode } from "../../productPage/delivery/useDelivery";
import { usePage } from "../../productPage/page";
import { NoReturnMarks } from "../madeToOrder/NoReturnMarks";
import { CustomPinCodeModal } from "./CustomPinCodeModal";

/** When a monogrammed product arrives. The pincode is this block's own: the app's location stays as it is. */
export function MonogramPDPDeliveryPincode() {
  const dispatch = useAppDispatch();
  const { storeId, options } = usePage();
  const { isHyperlocalProductOutOfStock: isStoreOut } = usePDPState();
  const { hasStore, pincode: ofStore } = usePostCode();
  const addresses = useSavedAddresses();
  const isFocused = useIsFocused();
  const begin = useNewest();
  const [estimates, setEstimates] = useState<Estimates>();
  const [isAsking, setAsking] = useState(false);
  if (isAsking && !isFocused) setAsking(false);

  /** Whether the pincode is served; nothing when nobody said, or a newer check counts. */
  const callService = async (pincode: number, store?: number | string) => {
    const isNewest = begin();
    const answer = await dispatch(onCallService({ pincode, storeId: store }));
    if (!isNewest()) return;
    if (!answer) showToast(UIStrings.MSG_SOMETHING_WENT_WRONG, "error");
    else if (answer.results?.monogramTimeline?.pincode) setEstimates(answer.results);
    return answer?.success;
  };
  const usual = addresses.find(({ default_address }) => Number(default_address) === 1);
  const first = hasStore ? ofStore : toId(usual?.postcode);
  const checkFirst = useEffectEvent(callService);
  useEffect(() => {
    if (first) checkFirst(first, storeId);
  }, [first, storeId]);

  const pincode = toId(estimates?.monogramTimeline?.pincode);
  const isInStore = storeId !== undefined;
  const { timeline } = options;
  const promise = deliveryPromise({ pincode, estimates, isInStore, isStoreOut, timeline });
  const delivery = { ...promise, pincode, hasStore, isFixed: hasStore && !isStoreOut };
  return (
    <DeliveryBlock delivery={delivery} onChange={() => setAsking(true)}>
      <NoReturnMarks />
      {isAsking && (
        <CustomPinCodeModal
          estimate={promise.estimate}
          addresses={addresses}
          onCheck={callService}
          onClose={() => setAsking(false)}
        />
      )}
      {isFocused && <EnableInstructionModal />}
    </DeliveryBlock>
  );
}
