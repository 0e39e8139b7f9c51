/*
 * Shows the delivery promise for a monogrammed product and lets the shopper check another pincode.
 * The first check runs by itself with the store's pincode or that of the default address; later
 * ones come from the modal. Both go through callService, which keeps the estimates in served, and
 * from these the promise is worked out on each render.
 */
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useHyperlocalState, usePDPState } from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { useNewest } from "../../../utils/newest";
import { EnableInstructionModal } from "../../location/search/LocationEnableModal";
import type { SavedAddress } from "../../location/state/addressSlice";
import { useSavedAddresses } from "../../location/state/useSavedAddresses";
import { DeliveryBlock } from "../../productPage/delivery/PDPDeliveryPincode";
import { deliveryPromise, type Estimates } from "../../productPage/delivery/promise";
import { onCallService, usePostCode } from "../../productPage/delivery/useDelivery";
import { usePage } from "../../productPage/page";
import { CustomPinCodeModal } from "./CustomPinCodeModal";

/**
 * The address is no part of the request; it is only kept beside the answer.
 */
type Check = Parameters<typeof onCallService>[0] & { address?: SavedAddress };

/** When a monogrammed product arrives. The pincode is this block's own: the app's location stays as it is. */
export function MonogramPDPDeliveryPincode() {
  const dispatch = useAppDispatch();
  const { storeId, options, visit } = usePage();
  const { isHyperlocalProductOutOfStock: isStoreOut } = usePDPState();
  const { hasStore, pincode: ofStore } = usePostCode();
  const addresses = useSavedAddresses();
  const screen = useNavigation();
  const isFocused = useIsFocused();
  const begin = useNewest();
  const { post_code } = useHyperlocalState().locationPlaces;
  // Set in one go, so the estimates and the address always come from the same check.
  const [served, setServed] = useState<{ estimates: Estimates; address?: SavedAddress }>();
  const [isAsking, setAsking] = useState(false);
  // Closes the modal when the page loses focus. Setting state while rendering is fine here, as the
  // condition is false in the render that follows.
  if (isAsking && !isFocused) setAsking(false);

  /** Whether the pincode is served; nothing when nobody said, or a newer check counts. */
  const callService = async ({ address, pincode, storeId = "" }: Check) => {
    // The parameter hides the page's storeId of the same name. The modal passes none, so its
    // checks go out without a store, while checkFirst passes the page's.
    const isNewest = begin();
    const answer = await dispatch(onCallService({ pincode, storeId }));
    if (!isNewest()) return;
    // Answers for a page that was left are dropped.
    if (!answer && screen.isFocused()) showToast(UIStrings.MSG_SOMETHING_WENT_WRONG, "error");
    // An answer without this pincode leaves the earlier estimates on show, though its success is
    // still returned to the modal.
    if (answer?.results?.monogramTimeline?.pincode)
      setServed({ estimates: answer.results, address });
    return answer?.success;
  };
  // Number makes 1 and "1" count alike as the default address.
  const usual = addresses.find(({ default_address }) => Number(default_address) === 1);
  const first = hasStore ? ofStore : toId(usual?.postcode);
  // A text can be compared as a dependency, unlike a new array: 411001 without a store gives
  // "411001,", with store 12 "411001,12".
  const question = [first, storeId].join();
  const asked = useRef("");
  const checkFirst = useEffectEvent(() => {
    // A question already asked isn't repeated once there is an answer, so a pincode chosen in the
    // modal survives a return to the page. Without any answer, the next visit asks again.
    if (!first || (served && asked.current === question)) return;
    asked.current = question;
    // In a store the pincode isn't the shopper's, so no saved address is attached to it.
    callService({ pincode: first, storeId, address: hasStore ? undefined : usual });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was asked before the page was left may have been dropped
  useEffect(() => checkFirst(), [question, visit]);

  const estimates = served?.estimates;
  // Taken from the answer and not from what was asked, so the pincode on show fits the estimates
  // beside it.
  const pincode = toId(estimates?.monogramTimeline?.pincode);
  const isInStore = storeId !== undefined;
  const { timeline } = options;
  const promise = deliveryPromise({ pincode, estimates, isInStore, isStoreOut, timeline });
  const delivery = {
    ...promise,
    pincode,
    hasStore,
    isFixed: hasStore && !isStoreOut,
    hasPlace: !!(first || post_code),
  };
  return (
    <DeliveryBlock delivery={delivery} onChange={() => setAsking(true)}>
      <NoReturnMarks />
      {isAsking && (
        <CustomPinCodeModal
          estimate={promise.estimate}
          addresses={addresses}
          served={served?.address}
          onCheck={callService}
          onClose={() => setAsking(false)}
        />
      )}
      {isFocused && <EnableInstructionModal />}
    </DeliveryBlock>
  );
}
