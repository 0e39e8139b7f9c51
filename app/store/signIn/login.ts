import { af_login, af_signup } from "../../analytics/attribution";
import { CTLogin, CTSignUp } from "../../analytics/crm/account";
import { inStoreChoice } from "../../api/standard";
import { getUserInfo } from "../../screens/account/state/profileCalls";
import type { UserInfo } from "../../screens/account/state/profileSlice";
import { createCartRequest } from "../../screens/bag/state/cartRequests";
import { getMainCartDetail } from "../../screens/bag/state/cartThunks";
import { getAddressListApi } from "../../screens/location/state/addressCalls";
import { handleUserLocationFetchAndLoginFlow } from "../../screens/location/state/userLocation";
import { toId } from "../../utils/ids";
import { getState } from "../holder";
import { getCartCountAPI } from "../session/cart";
import { emptySearchHistory, setSearchHistory } from "../session/coreSlice";
import { SessionApi } from "../session/session";
import type { AppThunk } from "../store";
import { type LoginRecord, setUserDetail, setUserLogin } from "./coreUserSlice";
import { forgetCustomer } from "./forgetCustomer";
import { hideLoginModal, setProfileValPopUp } from "./loginSlice";
import { lacksDetails, profileValidation } from "./profileValidation";
import { shareUserData } from "./sharedRecord";

/** The bag of the selected brand, priced for the store from which it would come. */
export const getCartFORequest =
  (): AppThunk<ReturnType<ReturnType<typeof getMainCartDetail>>> => (dispatch, getState) =>
    dispatch(getMainCartDetail(createCartRequest(inStoreChoice(getState())?.postcode)));

const lacksProfileDetails =
  (user: UserInfo): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    lacksDetails(
      await dispatch(
        profileValidation({
          mobileNo: user.customer_mobile ?? "",
          custId: toId(user.id_customer),
          firstname: user.firstname,
          lastname: user.lastname,
          email: user.email,
        }),
      ),
    );

/** What follows every sign-in: `data` is the customer, `request` the body that was sent for it. */
export const successLoginUpdate =
  (data: LoginRecord, request: object = {}, isSignUp = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const customerId = toId(data.customerId);
    const former = getState().CoreUserReducer.customerId;
    if (former && former !== customerId) dispatch(forgetCustomer());
    dispatch(setUserLogin({ data }));
    dispatch(setUserDetail({ data }));

    // While the steps wait for answers the customer may sign out again.
    const hasLeft = () => getState().CoreUserReducer.customerId !== customerId;
    await SessionApi();
    if (hasLeft()) return;
    getCartCountAPI();
    dispatch(getCartFORequest());
    dispatch(getAddressListApi(customerId));
    const answer = await dispatch(getUserInfo({ customerId }));
    if (hasLeft()) return;
    const userInfo = answer?.results?.at(-1) ?? {};
    handleUserLocationFetchAndLoginFlow();
    if (isSignUp && (await dispatch(lacksProfileDetails(userInfo)))) {
      dispatch(setProfileValPopUp(true));
    }

    const { selectedApp } = getState().BrandReducer;
    const [toCrm, toAttribution] = isSignUp ? [CTSignUp, af_signup] : [CTLogin, af_login];
    toCrm(data, userInfo, selectedApp);
    toAttribution(data, userInfo, selectedApp, request);
    shareUserData({ userData: data, userInfo });
    dispatch(hideLoginModal());
    dispatch(setSearchHistory({ data: emptySearchHistory() }));
  };
