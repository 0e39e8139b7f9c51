import { CTLogout } from "../../analytics/crm/account";
import { API_CONSTANTS } from "../../api/constants";
import { postDataApi } from "../../api/requests";
import { getRequestData } from "../../api/standard";
import { googleSignOut } from "../../screens/login/state/googleAccount";
import { runRequest } from "../requests/request";
import { getCartCountAPI, getNewCartId } from "../session/cart";
import { setDeviceData, UNREGISTERED } from "../session/coreSlice";
import { registerDevice } from "../session/device";
import type { AppThunk } from "../store";
import { forgetCustomer } from "./forgetCustomer";
import { setVisibleLoginPerSession } from "./loginSlice";
import { shareUserData } from "./sharedRecord";

/**
 * Signs the customer out and goes on as a guest, whatever the back end says. `keepShared` leaves the record
 * that the maker's other apps read as it is.
 */
export const performLogout =
  (keepShared = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { selectedApp } = getState().BrandReducer;
    const { device, version, sessionId } = getRequestData();
    googleSignOut();
    await dispatch(
      runRequest({
        slice: "LoginSlice",
        thunk: "performLogout",
        loader: {},
        call: () => postDataApi(API_CONSTANTS.USER_LOGOUT),
      }),
    );
    CTLogout(device, version, sessionId, selectedApp);

    dispatch(forgetCustomer());
    // The old token opens the old session: without a new one the device counts as unknown.
    dispatch(setDeviceData({ data: { results: UNREGISTERED } }));
    await dispatch(registerDevice());
    // The back end opens the guest's cart for the new session only.
    await getNewCartId(0);
    dispatch(setVisibleLoginPerSession(true));
    if (!keepShared) await shareUserData({ reset: true });
    getCartCountAPI();
  };
