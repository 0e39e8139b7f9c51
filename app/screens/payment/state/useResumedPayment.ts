/*
 * Takes up stored payments again when the app starts or the customer changes, and tells the
 * shopper if one is still open or has failed.
 */
import { useEffect } from "react";
import { useSelector } from "react-redux";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { getState } from "../../../store/holder";
import type { RootState } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";
import { readAttempts } from "./storedAttempt";

async function resume(customerId: number) {
  if ((await readAttempts(customerId)).length === 0) return;
  // Loaded on demand, so a start without stored attempts does without this module.
  const { settleOpenAttempt } = await import("./followUp");
  const outcome = await settleOpenAttempt();
  if (outcome === "open") showToast(UIStrings.PAYMENT_STILL_OPEN, "warning");
  if (getState().PaymentAttemptReducer.attempt.hasFailed)
    showToast(UIStrings.PAYMENT_FAILURE, "error");
}

/** Follows up the payment during which the app was closed, once its customer is there and a page is open. */
export function useResumedPayment(isStarted: boolean) {
  // Zero on the splash page holds the effect back. Later route changes select the same id, so they
  // don't run it again.
  const customerId = useSelector(({ CoreUserReducer, CoreReducers }: RootState) =>
    CoreReducers.currentRouteName === ROUTE_NAMES.SPLASH ? 0 : CoreUserReducer.customerId,
  );
  useEffect(() => {
    if (isStarted && customerId) resume(customerId).catch((error) => logError(error, "resume"));
  }, [isStarted, customerId]);
}
