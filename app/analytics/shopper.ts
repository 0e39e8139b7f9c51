import { genderList } from "../config/selectionLists";
import { UIStrings } from "../config/uiStrings";
import { PLATFORM } from "../platform/device";
import { getState } from "../store/holder";
import { getAge } from "../utils/text/times";
import { NO_BIRTHDAY } from "./commonData";

/** Who presses, as every event of app analytics tells it. */
export function shopper() {
  const { BrandReducer, ProfileReducer } = getState();
  const { birthday = "", id_customer = "" } = ProfileReducer.userInfo;
  return {
    platform: PLATFORM,
    dob: birthday === NO_BIRTHDAY ? "" : birthday,
    customer_id: id_customer,
    brand: BrandReducer.selectedApp,
  };
}

/** The same with age and gender. */
export function userBlock() {
  const { birthday, id_gender } = getState().ProfileReducer.userInfo;
  const gender = genderList.find(({ id }) => id === Number(id_gender))?.name ?? "";
  return { ...shopper(), user_details: { age: getAge(birthday), gender } };
}

/** Who looks, for screen views. */
export const viewer = () => ({
  ...userBlock(),
  login_status: getState().CoreUserReducer.isLoggedIn ? UIStrings.LOGGED_IN : UIStrings.GUEST,
});
