/*
 * Changes what is set against the price of a purchase. The routes write coupon codes and amounts
 * into the cart's offers, kept apart for the bag and for a buy-now purchase, and price() turns
 * them into discounts. Applying an offer spends nothing: a voucher's balance falls only through
 * spendVoucher, which the confirmation calls once the order is paid. The employee's coupon needs a
 * step before it: a one-time code must be sent and verified before that coupon can be applied.
 */
import { Hono } from "hono";
import { creditsOf, loyaltyOf } from "../account/account";
import { checkOtp, sendOtp } from "../account/otp";
import { isBuyNow, withCart } from "../bag/bag";
import { codesWith, EMPLOYEE, findCoupon } from "../bag/coupons";
import { offersOf, price } from "../bag/pricing";
import { type Asker, byCustomer, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { type Cart, type Customer, customerById } from "../state";

const PIN = "123456";
const VOUCHERS: Record<string, number> = { "6000100020003000": 500, "6000100020009000": 50_000 };

/** Every customer finds the vouchers unused, so that whoever tries the shop has them. */
const spent = new WeakMap<Customer, Record<string, number>>();
/**
 * A voucher of 500 with 200 spent by this customer leaves 300. An unknown number comes out as 0.
 */
const balanceOf = (customer: Customer, number: string) =>
  (VOUCHERS[number] ?? 0) - (spent.get(customer)?.[number] ?? 0);

/**
 * Adds to what was spent before, so one voucher can pay for several orders until its balance is
 * used up.
 */
export function spendVoucher(customer: Customer, number: string, amount: number) {
  const before = spent.get(customer);
  spent.set(customer, { ...before, [number]: (before?.[number] ?? 0) + amount });
}

/**
 * Gives the refusal, or undefined when the voucher can be used. An unknown number and a wrong PIN
 * get the same answer, and only after both fit is the balance looked at.
 */
function voucherError(customer: Customer, { gcnumber, gcpin }: Fields) {
  if (!Object.hasOwn(VOUCHERS, String(gcnumber)) || gcpin !== PIN) return refuse("EGV_INVALID");
  if (balanceOf(customer, String(gcnumber)) <= 0) return refuse("EGV_EMPTY");
}

const listIn = (value: unknown): Fields[] => (Array.isArray(value) ? value : []);

/**
 * What a customer holds with one shop, or undefined without an entry there. Loyalty is read as its
 * value in money, not as a count of points.
 */
const BALANCES = {
  loyalty: (customer: Customer, shop: number) =>
    loyaltyOf(customer).find(({ shop_id }) => shop_id === shop)?.loyalty_point_value,
  credits: (customer: Customer, shop: number) =>
    creditsOf(customer).find(({ a_shopid }) => a_shopid === shop)?.a_points,
};
type Kind = keyof typeof BALANCES;

/**
 * Tries the amounts out: it writes them into the offers, prices the purchase, and keeps them only
 * if a discount of this kind comes out for one of the shops asked for. Otherwise the old amounts
 * return.
 */
const redeem = (kind: Kind, list: string, shopField: string) =>
  withCart((cart, fields, { customer }) => {
    const offers = offersOf(cart, isBuyNow(fields));
    const before = offers[kind];
    const asked = listIn(fields[list]).map((entry) => {
      const shop = Number(entry[shopField]);
      // Someone who asks for 300 and holds 120 gets 120. What isn't a number counts as 0, and so
      // does a shop where nothing is held.
      return [shop, Math.min(Number(entry.points) || 0, BALANCES[kind](customer, shop) ?? 0)];
    });
    // The shops asked for replace their earlier amounts, and other shops keep theirs. This must be
    // a new object: changing the old one in place would leave nothing to go back to.
    offers[kind] = { ...before, ...Object.fromEntries(asked) };

    const { discounts, bought } = price(cart, isBuyNow(fields));
    const isAsked = (id?: number | string) => asked.some(([shop]) => shop === id);
    if (discounts.some((one) => one.kind === kind && isAsked(one.shopId))) return ok([]);
    offers[kind] = before;
    // The two refusals differ by whether something of such a shop is being bought at all.
    const isOwnBrand = bought.some(({ id_shop }) => isAsked(id_shop));
    return refuse(isOwnBrand ? "NOTHING_TO_REDEEM" : "NOT_OF_THIS_BRAND");
  });

function release(cart: Cart, buyNow: boolean, kind: Kind, { brandIds }: Fields) {
  // Here the list holds bare shop ids, not objects as in redeem.
  for (const shop of listIn(brandIds)) delete offersOf(cart, buyNow)[kind][Number(shop)];
}

/** Changes the codes of a purchase, and tells what it cost before and after. */
function setCodes(cart: Cart, fields: Fields, change: (codes: string[]) => string[]) {
  const buyNow = isBuyNow(fields);
  const offers = offersOf(cart, buyNow);
  // Has to be priced before the codes change, or both totals would be the same.
  const preCoupon = price(cart, buyNow).payable;
  offers.coupons = change(offers.coupons);
  const payableAmount = { preCoupon, postCoupon: price(cart, buyNow).payable };
  return ok([], { payableAmount, recalcResults: [{}] });
}

/** The employees by their id, and whether each has an offer. */
const EMPLOYEES: Record<string, boolean> = { QEL1001: true, QEL1002: false };
/**
 * Held in memory by the customer object, so a restart asks for the verification again.
 */
const verified = new WeakSet<Customer>();
/**
 * Sending and checking must build the same key, or no code would ever match.
 */
const otpKey = ({ id }: Customer) => `employee ${id}`;

function validateEmployee(customer: Customer, { vantiroId, organization }: Fields) {
  const hasOffer = EMPLOYEES[String(vantiroId).toUpperCase()];
  // An unknown id gives undefined and an employee without an offer gives false. Both stop here
  // with the same message, and employeeExists tells them apart.
  if (hasOffer !== true) {
    const employeeExists = hasOffer === false;
    return ok([{ errorStatus: true, employeeExists, msg: "EMPLOYEE_INACTIVE" }]);
  }
  if (!sendOtp(otpKey(customer))) return refuse("OTP_EXCEED");
  const { mobile: mobileNo } = customer;
  return ok([{ vantiroId, mobileNo, affliatecode: "QEL-HQ", organization, employeeExists: true }]);
}

/** What lowers the price: coupons, the employee's offer, points, credits and vouchers. */
export const offers = new Hono<Asker>()
  .post(
    "/coupon/applyPromo",
    byDevice,
    withCart((cart, fields, { device }) => {
      const coupon = findCoupon(fields.promocode, price(cart, isBuyNow(fields)).bought);
      if (!coupon) return refuse("COUPON_INVALID");
      const customer = customerById(device.customerId);
      // This route needs only a device, so there may be no customer, and then the employee's
      // coupon is refused too.
      if (coupon.code === EMPLOYEE && !(customer && verified.has(customer))) {
        return refuse("EMPLOYEE_NOT_VERIFIED");
      }
      return setCodes(cart, fields, (codes) => codesWith(coupon, codes));
    }),
  )
  .post(
    "/coupon/deletePromo",
    byDevice,
    withCart((cart, fields) =>
      setCodes(cart, fields, (codes) => codes.filter((code) => code !== fields.promocode)),
    ),
  )
  .on("POST", ["/employee/validate", "/employee/otpResend"], byCustomer, (c) =>
    c.json(validateEmployee(c.var.customer, c.var.fields)),
  )
  .post("/employee/otpVerify", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const msg = checkOtp(otpKey(customer), fields.customerOTP);
    // checkOtp returns a message on failure, so no message means that the code was right.
    if (!msg) verified.add(customer);
    return c.json(ok([msg ? { errorStatus: true, msg } : {}]));
  })
  .post("/promotions/applyLoyalty", byCustomer, redeem("loyalty", "brandLoyalty", "shopId"))
  .post("/promotions/applyCredits", byCustomer, redeem("credits", "brandCredits", "brandId"))
  // The request doesn't say of which purchase it speaks.
  .post(
    "/promotions/deleteLoyalty",
    byCustomer,
    withCart((cart, fields) => {
      for (const buyNow of [false, true]) release(cart, buyNow, "loyalty", fields);
      return ok([]);
    }),
  )
  .post(
    "/promotions/deleteCredits",
    byCustomer,
    withCart((cart, fields) => {
      release(cart, isBuyNow(fields), "credits", fields);
      return ok([]);
    }),
  )
  .post("/promotions/verifyEgv", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const balance = balanceOf(customer, String(fields.gcnumber));
    return c.json(voucherError(customer, fields) ?? ok([{ balance }]));
  })
  .post(
    "/promotions/applyEgv",
    byCustomer,
    withCart((cart, fields, { customer }) => {
      const error = voucherError(customer, fields);
      if (error) return error;
      const number = String(fields.gcnumber);
      // Asking for 800 from a balance of 500 applies 500. Zero or less is refused on the next
      // line.
      const amount = Math.min(Number(fields.apply_amount) || 0, balanceOf(customer, number));
      if (amount <= 0) return refuse("NOTHING_TO_REDEEM");
      // Keyed by the voucher's number, so applying it again replaces the amount instead of adding
      // to it.
      offersOf(cart, isBuyNow(fields)).egv[number] = amount;
      return ok([]);
    }),
  )
  .post(
    "/promotions/removeEgv",
    byCustomer,
    withCart((cart, fields) => {
      delete offersOf(cart, isBuyNow(fields)).egv[String(fields.gcnumber)];
      return ok([]);
    }),
  );
