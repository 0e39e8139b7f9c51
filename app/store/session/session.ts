import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { postDataApi } from "../../api/requests";
import { showToast } from "../../utils/device/toast";
import { toId } from "../../utils/ids";
import { parseErrfromList, parseErrorMsg } from "../../utils/text/messages";
import { dispatch, getState } from "../holder";
import { customerRequest } from "../requests/customerRequest";
import { performLogout } from "../signIn/logout";
import type { AppThunk } from "../store";
import { getNewCartId } from "./cart";
import { updateCartId } from "./cartId";
import { type DeviceSessionResults, sessionReader, setUserSession } from "./coreSlice";
import { ensureRegistered, registerDevice, storeSwitches } from "./device";

/** The back end no longer knows the device's token. */
export const isSessionLost = (answer?: ApiResponse | null) =>
  parseErrorMsg(answer?.msg) === "INVALID_SESSION";

export const storeSession =
  (results: DeviceSessionResults, keepCart = false): AppThunk =>
  (dispatch) => {
    if (!keepCart && results.cartId !== undefined) dispatch(updateCartId(results.cartId));
    dispatch(storeSwitches(results));
    dispatch(setUserSession({ data: results }));
  };

/** A signed-in customer always has a cart; 0 says that the old one is gone. */
export async function replaceLostCart(results: DeviceSessionResults, customerId: number) {
  if (results.cartId !== undefined && toId(results.cartId) === 0) await getNewCartId(customerId);
}

let renewal: Promise<void> | undefined;

/** Goes on as a guest on a new device. Several answers may ask for it at once. */
function replaceSession(reason: string) {
  const { isLoggedIn } = getState().CoreUserReducer;
  if (isLoggedIn && !renewal) showToast(reason, "error");
  renewal ??= dispatch(isLoggedIn ? performLogout(true) : registerDevice()).finally(() => {
    renewal = undefined;
  });
  return renewal;
}

/** Tells the back end which customer and brand this device now has, and takes over what it answers. */
export async function SessionApi(keepCart = false) {
  if (!(await dispatch(ensureRegistered()))) return null;
  const { customerId, isLoggedIn } = getState().CoreUserReducer;
  const answer = await dispatch(
    customerRequest<DeviceSessionResults>({
      slice: "CoreSlice",
      thunk: "SessionApi",
      reader: sessionReader,
      call: () => postDataApi(API_CONSTANTS.CHECK_SESSION, { customerId }),
      onSuccess: (results) => dispatch(storeSession(results, keepCart)),
    }),
  );
  if (answer?.success && answer.results) {
    if (isLoggedIn && !keepCart) await replaceLostCart(answer.results, customerId);
    return answer;
  }
  if (isSessionLost(answer)) await replaceSession(parseErrfromList(answer?.msg));
  return null;
}
