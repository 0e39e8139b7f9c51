/*
 * Binds the analytics calls of the address form to the page and channel it was opened with. Both
 * are worked out once from params, and the returned functions use them when something happens, so
 * a form opened with other params needs a new set.
 */
import { addShippingInfoAnalytics, clickAnalytics } from "../../../analytics/appAnalytics";
import { adobeClickPopUp, buttonClick } from "../../../analytics/pages/clicks";
import {
  adobeLoadCommon,
  adobeLoadNewAddress,
  adobeLoadPopUp,
} from "../../../analytics/pages/loads";
import {
  ADOBE_PAGE_CHANNEL as CHANNEL,
  ADOBE_PAGE_NAME as PAGE,
} from "../../../analytics/pages/vocabulary";
import { shopper, viewer } from "../../../analytics/shopper";
import { type AddressFormParams, isCheckoutFlow } from "../state/addressForm";

/** What the address form tells analytics; page and channel depend on how it was opened. */
export function formReports(params: AddressFormParams) {
  // Editing in checkout, for example, gives the edit page on the checkout channel; adding from the
  // account gives the new-address page on the account channel.
  const isCheckout = isCheckoutFlow(params);
  const page = params.editClick ? PAGE.EDIT_ADDRESS_PAGE : PAGE.NEW_ADDRESS_PAGE;
  const channel = isCheckout ? CHANNEL.CHECKOUT : CHANNEL.MY_ACCOUNT;
  return {
    // Outside checkout the load also names the address page as its parent.
    opened: () =>
      isCheckout
        ? adobeLoadNewAddress(page)
        : adobeLoadCommon(page, channel, { parentPage: PAGE.ADDRESS_PAGE, pageType: page }),
    // Pass "on" for a click that belongs to another page, such as a pop-up.
    adobeClick: (link: string, on: string = page) => buttonClick(link, on, channel, {}),
    adobePopUpLoad: (popUp: string) => adobeLoadPopUp(popUp, page, channel, { pageType: popUp }),
    // In checkout the click is reported with the checkout page as its second page, otherwise with
    // the form's own.
    adobePopUpClick: () =>
      adobeClickPopUp(page, isCheckout ? PAGE.CHECKOUT_PAGE : page, channel, {}, "save"),
    analyticsPress: (click_name: string) =>
      clickAnalytics({ ...shopper(), link_page_name: "add address page", click_name }),
    shippingInfo: (pincode?: string, previous_page_name?: string) =>
      addShippingInfoAnalytics({
        ...viewer(),
        page_name: "add address",
        pincode,
        previous_page_name,
      }),
  };
}
