/*
 * Checks what the redemption, coupon and gateway calls send, and how an employee's offer is
 * verified and applied, against a test back end. `buyingNow` starts the app, signs in, fills the
 * buy-now bag and reads its cart, so the calls find a customer and a priced purchase. The table's
 * cases then run one call and compare the recorded request's body and `shopid` header with the
 * expected ones.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { fillBag } from "../../../../test/purchase";
import { applyTypedCode } from "../../checkout/coupons/couponActions";
import {
  applyEmployeePromoCall,
  recentEmployee,
  validateEmployee,
  verifyEmployee,
} from "../../checkout/coupons/employeeOffer";
import { gatewayCalls } from "./gatewayCalls";
import { readCart } from "./purchase";
import {
  applyCreditPoint,
  applyLoyaltyPoint,
  deleteCreditPoint,
  deleteLoyaltyPoint,
} from "./redemptions";

// Jest hoists this above the imports, so the modules under test load the mock.
jest.mock("../../../utils/device/toast");

async function buyingNow() {
  const app = await startWithBackEnd();
  await app.signIn();
  await fillBag({ buyNow: 1 });
  // Built by hand because `usePurchase` is a hook and can't run outside a component. `setAddress`
  // isn't needed for a `PricedPurchase`.
  const purchase = {
    buyNow: 1 as const,
    cart: (await readCart(1)) ?? undefined,
    readCart: () => readCart(1),
  };
  return { app, purchase };
}
type Purchase = Awaited<ReturnType<typeof buyingNow>>["purchase"];
/**
 * Points and rupees differ on purpose, so the cases show which one is sent: 70 for loyalty, 140
 * for credits.
 */
const BRENVIK = [{ shopId: 2, brand: "", points: 140, rupees: 70, isOffered: true }];

// biome-ignore format: one line a case
test.each<[string, (purchase: Purchase) => unknown, object, string?]>([
  ["/promotions/applyLoyalty", (it) => applyLoyaltyPoint(it, BRENVIK), { brandLoyalty: [{ shopId: 2, points: 70 }], buyNow: 1 }, "35"],
  ["/promotions/deleteLoyalty", (it) => deleteLoyaltyPoint(it, BRENVIK), { brandIds: [2], brand: "ulmora" }, "1"],
  ["/promotions/applyCredits", (it) => applyCreditPoint(it, BRENVIK), { brandCredits: [{ brandId: 2, points: 140 }], buyNow: 1 }, "35"],
  ["/promotions/deleteCredits", (it) => deleteCreditPoint(it, BRENVIK), { brandIds: [2], buyNow: 1 }, "35"],
  ["/coupon/applyPromo", (it) => applyTypedCode(it, "NQSAVE10"), { brandId: "5", brand: "nq", promocode: "NQSAVE10", buyNow: 1 }, "2"],
  ["/payment/paytmProcess", () => gatewayCalls.paymentProcessApi({ orderId: "12", paymentMode: "NET_BANKING", authMode: "x", channelCode: "SBI" }), { orderId: 12, authMode: "USRPWD", requestType: "NATIVE", channelCode: "SBI" }, "35"],
  ["/payment/orderValidate", () => gatewayCalls.validateOrder({ orderId: "12", pgResponse: { status: "OK" } }), { orderId: 12, buyNow: 0, pgResponse: { orderId: "12", STATUS: "OK" } }, "35"],
  ["/payment/freeOrder", () => gatewayCalls.getPlaceFreeOrderApi({ addressId: 501 }), { addressId: 501, userAgent: "android", cloudvisitorId: expect.any(String) }, "35"],
])("what %s is sent", async (path, call, body, shop) => {
  const { app, purchase } = await buyingNow();
  app.answer(path, () => ({ success: true }));
  await call(purchase);
  // Found by path, since reads of the cart are recorded along with it.
  const sent = app.sent.find((one) => one.path === path);
  // A partial match: fields beyond the listed ones don't fail the case.
  expect(sent?.body).toMatchObject({ customerId: 1001, ...body });
  expect(sent?.headers.get("shopid")).toBe(shop);
});

test("an employee's offer takes a known id and its password, and is then remembered", async () => {
  const { app, purchase } = await buyingNow();
  expect(await validateEmployee("NOBODY1")).toMatch(/valid Vantiro ID/);
  expect(await applyEmployeePromoCall(purchase, "OTHER1", {})).toMatch(/verif/i);

  expect(await validateEmployee("QEL1001")).toMatchObject({ mobileNo: "9876543210" });
  // A returned value is the reason for a refusal, and undefined means success, so the wrong code
  // must give something truthy.
  expect(await verifyEmployee("QEL1001", "000000")).toBeTruthy();
  expect(await verifyEmployee("QEL1001", "123456")).toBeUndefined();
  expect(
    await applyEmployeePromoCall(purchase, "QEL1001", { affliationCode: "HQ" }),
  ).toBeUndefined();
  // 1609 less 482 leaves 1127. The store shows it only if the cart was read again after the offer
  // was applied.
  expect(app.store.getState().PurchaseReducer.buyCartData?.results?.[0]?.finalcartvalue).toBe(
    1609 - 482,
  );
  // The second id never had an offer applied, so nothing may be remembered for it.
  expect([recentEmployee("QEL1001"), recentEmployee("QEL1002")]).toMatchObject([
    { affliatecode: "HQ" },
    undefined,
  ]);
});
