import { clickAnalytics } from "../analytics/appAnalytics";
import { PLATFORM } from "../platform/device";
import { getState } from "../store/holder";

/** A press on a control of the shell, as app analytics want it told. */
export function reportClick(link_page_name: string, click_name: string, more: object = {}) {
  const { BrandReducer, ProfileReducer } = getState();
  const { birthday = "", id_customer = "" } = ProfileReducer.userInfo;
  clickAnalytics({
    link_page_name,
    click_name,
    platform: PLATFORM,
    dob: birthday,
    customer_id: id_customer,
    brand: BrandReducer.selectedApp,
    ...more,
  });
}
