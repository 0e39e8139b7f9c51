/*
 * Sends the analytics of the checkout: two helpers for clicks, and a hook for what belongs to a
 * visit. The hook reports the screen and starts a trace on mount, then looks at the cart and
 * address each time they change and sends what has become possible, with callOnce keeping each
 * report from going out again.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { clickAnalytics, screenViewAnalytics } from "../../analytics/appAnalytics";
import { CTCheckoutInitiated } from "../../analytics/crm/orders";
import { buttonClick } from "../../analytics/pages/clicks";
import { adobeLoadCheckout } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../analytics/performance";
import { shopper } from "../../analytics/shopper";
import { useAdobeLoad } from "../../store/accessors";
import { getState } from "../../store/holder";
import { cartAmounts } from "../bag/state/cartAmounts";
import type { CartResponse } from "../bag/state/cartRecords";
import type { SavedAddress } from "../location/state/addressSlice";
import { buyer } from "../payment/reports";
import { rowsIn } from "../payment/state/purchase";
import { loyaltyBalances } from "../payment/state/redemptions";

const { CHECKOUT_PAGE, CART_PAGE } = ADOBE_PAGE_NAME;

export const analyticsPress = (click_name: string) =>
  clickAnalytics({ link_page_name: CART_PAGE, click_name, ...shopper() });

export const clickInCheckout = (linkName: string) =>
  buttonClick(linkName, CHECKOUT_PAGE, ADOBE_PAGE_CHANNEL.CHECKOUT, { parentPage: CHECKOUT_PAGE });

/** What goes out once for each visit of the checkout. */
export function useCheckoutReports(cart?: CartResponse, address?: SavedAddress) {
  const { callOnce } = useAdobeLoad();
  // Keeps the promise of the trace between renders without causing one. The mount effect stands
  // first, so it is filled before the cart effect runs.
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);

  useEffect(() => {
    screenViewAnalytics({
      ...buyer(),
      page_type: "checkout",
      previous_page_name: "cart",
      est_delivery_time: "",
    });
    buttonClick("esitmated delivery-collapse", CHECKOUT_PAGE, ADOBE_PAGE_CHANNEL.CHECKOUT); // the reports' spelling
    trace.current = startTrace(PERFORM_PAGE_NAME.CHECKOUT_PAGE);
  }, []);

  // As an effect event it can be called from the effect without being one of its dependencies.
  const report = useEffectEvent((shown: CartResponse, to?: SavedAddress) => {
    // The trace ends with the first cart, even an empty one, so this stands before the check of
    // the rows.
    if (callOnce("trace")) trace.current?.then(stopTrace);
    const rows = rowsIn(shown);
    if (rows.length === 0) return;
    // The first cart with rows is reported as the load. A later run may report once more when
    // credits are in use, never both in one run.
    if (callOnce("loadCheckout")) adobeLoadCheckout(rows);
    else if (cartAmounts(shown).credits && callOnce("AfterCreditLoad")) adobeLoadCheckout(rows);
    // The address is tested first, so that waiting for it doesn't use up the single call.
    if (!to || !callOnce("CTCheckoutInitiated")) return;
    const { UserLoyaltyReducer, BrandReducer } = getState();
    const loyalty = loyaltyBalances(UserLoyaltyReducer.loyaltyList, rows).map(({ points }) => ({
      loyalty_point: points,
    }));
    CTCheckoutInitiated(rows, loyalty, [to], BrandReducer.selectedApp, "checkout");
  });
  useEffect(() => {
    if (cart) report(cart, address);
  }, [cart, address]);
}
