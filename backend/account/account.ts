/*
 * Serves what a signed-in customer sees and changes about themselves, and joins these routes with
 * the session, validation, address and review routes into one Hono app. Apart from the category
 * list, the handlers here run behind byCustomer and work on the customer object that it leaves in
 * c.var, changing it in place. Loyalty figures are never stored: pointsHistory merges the saved
 * entries with points earned by orders, loyaltyOf turns that history into one card per shop, and
 * profileOf takes a short form of those cards. Links that verify an e-mail address live in a map
 * in memory, so a restart forgets them.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import type { UserInfo } from "../../app/screens/account/state/profileSlice";
import { DAY } from "../../app/utils/text/times";
import { catalogue } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { type Asker, byCustomer } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { dropUpload, keepUpload, uploads } from "../http/uploads";
import { activeOrdersOf, boughtBy, earnedOn } from "../orders/line";
import { orderNumber } from "../orders/order";
import { pointsOf, RUPEES_PER_POINT } from "../orders/points";
import { orderOf } from "../orders/store";
import {
  type CreditEntry,
  type Customer,
  findCustomer,
  type LoyaltyEntry,
  removeCustomer,
} from "../state";
import { addresses } from "./addresses";
import { reviews } from "./reviews";
import { genderTitle, session } from "./session";
import { validation } from "./validation";
import { takeWeddingPhoto } from "./weddingStories";

/**
 * The shops that have a loyalty programme, by shop id. loyaltyOf makes one card for each entry,
 * and the scan route refuses a product whose shop is not in here, so adding a shop changes both.
 */
export const LOYALTY_SHOPS: Record<number, string> = {
  2: "Brenvik",
  3: "Dravemont",
  5: "Norquay",
  6: "Gravell",
};
/**
 * Fixes which shops creditsOf reports and in what order. Credits of a shop that is not listed are
 * missing from those totals, though the credits history still shows them.
 */
const CREDIT_SHOPS = [2, 15, 3, 5, 32, 12, 6];
/** What a point is worth in rupees. */
export const POINT_VALUE = 0.5;
/**
 * Must stay sorted by max, as loyaltyOf takes the first band whose max lies above the purchases.
 * The max itself belongs to the next band: 10,000 is already Gold. Past 75,000 no band matches and
 * the last one is used.
 */
const THRESHOLD = [
  { band_name: "Silver", max: 10_000 },
  { band_name: "Gold", max: 30_000 },
  { band_name: "Platinum", max: 75_000 },
];

/**
 * Counts 365 days, so over a leap day an expiry falls one calendar day earlier than the
 * anniversary.
 */
const YEAR = 365 * DAY;

/**
 * Starts from 0, so a shop without entries adds up to 0 instead of failing on an empty list.
 */
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Adds up signed amounts, refunds being positive and purchases not: entries of 500 and -200 leave
 * 300. A listed shop without any entry still gets its row, with 0 points.
 */
export const creditsOf = ({ credits }: Customer) =>
  CREDIT_SHOPS.map((shop) => ({
    a_shopid: shop,
    a_points: sum(
      credits.filter(({ a_shopid }) => a_shopid === shop).map(({ a_points }) => a_points),
    ),
  }));

/** An entry as the history tells it, with what its order was. */
function creditRow(customer: Customer, entry: CreditEntry) {
  // The order may not be found. Everything taken from it below is then undefined, and the row is
  // still returned with its amount and status.
  const order = orderOf(customer, entry.a_orderid);
  // Prefers the piece from the shop that the credit belongs to, and falls back to the order's
  // first piece so that the row can still show a product.
  const piece = order?.pieces.find(({ shopId }) => shopId === entry.a_shopid) ?? order?.pieces[0];
  const product = catalogue.byId(piece?.row.productId ?? 0);
  // The sign decides between refund and purchase and is then removed: -200 becomes a Purchase of
  // 200, and 200 a Refund of 200.
  return {
    ...entry,
    a_points: Math.abs(entry.a_points),
    orderNo: order && orderNumber(order),
    status: entry.a_points > 0 ? "Refund" : "Purchase",
    product: product && {
      productId: product.id,
      name: product.name,
      media: { ID: 1, Extension: "jpg" },
    },
    item_count: order?.pieces.length,
  };
}

/**
 * Gives the day in UTC, not in the server's time zone. The form is year, month, day at fixed
 * width, so days can be compared and sorted as plain text, which the code below and the scan route
 * rely on.
 */
export const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** All that changed the customer's points, the latest first. */
function pointsHistory(customer: Customer) {
  // Points from orders are derived on every call, so they follow the state of the order without
  // any entry having to be added or taken back.
  const earned = boughtBy(customer).flatMap(({ order, piece }): LoyaltyEntry[] => {
    // A piece without a day on which it earned has no points yet, or none at all, and is left out.
    const day = earnedOn(piece);
    if (!day) return [];
    return [
      {
        event_date: dayOf(day),
        shop_id: piece.shopId,
        brand: LOYALTY_SHOPS[piece.shopId] ?? "",
        transection_type: "Online order",
        transaction_number: orderNumber(order),
        type: "Credit",
        point: pointsOf(piece),
        expiry_date: dayOf(day + YEAR),
      },
    ];
  });
  // The spread makes a new array, so sorting leaves customer.loyalty as it was. The sort is
  // stable: within one day saved entries come before those from orders, and saved ones keep their
  // own order.
  return [...customer.loyalty, ...earned].sort((one, other) =>
    other.event_date.localeCompare(one.event_date),
  );
}

/**
 * Makes one card per loyalty shop, even where the customer has no entries. Credits of 50 and 30
 * with a debit of 20, all valid, give a balance of 60 points, worth 30 rupees.
 */
export function loyaltyOf(customer: Customer) {
  const { pausedShops = [] } = customer;
  const history = pointsHistory(customer);
  const today = dayOf(Date.now());
  return Object.entries(LOYALTY_SHOPS).map(([id, brand]) => {
    // Object.entries gives the keys as text, while entries hold the shop id as a number; without
    // the conversion the strict comparison would match nothing.
    const shop_id = Number(id);
    const entries = history.filter((entry) => entry.shop_id === shop_id);
    const earned = entries.filter(({ type }) => type === "Credit");
    // An entry still counts on its expiry day itself, and one without an expiry date counts for
    // good.
    const valid = entries.filter(({ expiry_date }) => !expiry_date || expiry_date >= today);
    const balance = sum(valid.map(({ type, point }) => (type === "Credit" ? point : -point)));
    // Works back from points to rupees, over all credits and not just the valid ones, so that an
    // expiry lowers the balance but never the band. Points from scanned tags are credits too and
    // raise this sum.
    const lifetime_purchases = RUPEES_PER_POINT * sum(earned.map(({ point }) => point));
    // With purchases of 12,000 Silver's 10,000 is not above them but Gold's 30,000 is, so the band
    // is Gold.
    const tier = THRESHOLD.find(({ max }) => lifetime_purchases < max) ?? THRESHOLD.at(-1);
    // The history runs from latest to earliest, so findLast picks the oldest valid entry that ends
    // within half a year. An empty expiry date parses to NaN, which is below nothing, and is
    // passed over.
    const expiring = valid.findLast(
      ({ expiry_date }) => Date.parse(expiry_date) < Date.now() + YEAR / 2,
    );
    // Part of the expiring points may have been spent already, hence the Math.min below: of 50
    // expiring points with a balance of 30, only 30 can be lost.
    const value = balance * POINT_VALUE;
    return {
      brand,
      shop_id,
      slab_info: {
        current_slab: tier?.band_name ?? "",
        lifetime_purchases,
        loyalty_points: balance,
        loyalty_points_value: value,
      },
      expiry_info: expiring && {
        points: Math.min(expiring.point, balance),
        expiryDate: expiring.expiry_date,
      },
      loyality_display_status: pausedShops.includes(shop_id) ? 0 : 1,
      loyalty_point: balance,
      loyalty_point_value: value,
      lifetime_point: sum(earned.map(({ point }) => point)),
      offer_status: 1,
    };
  });
}

/**
 * A birthday that was never changed counts as changed at time 0, more than a year ago, and is
 * therefore open.
 */
const isBirthdayLocked = ({ birthdayChangedOn = 0 }: Customer) =>
  Date.now() - birthdayChangedOn < YEAR;

/** False when it is another day, and too soon after the last change. */
function takeBirthday(customer: Customer, day: unknown) {
  // Anything not shaped like a date, a missing field included, is ignored and still counts as
  // success. That covers the "0000-00-00" which profileOf sends for an empty birthday, so a client
  // can send the profile back unchanged.
  if (!/^[1-9]\d{3}-\d\d-\d\d$/.test(String(day)) || day === customer.birthday) return true;
  if (isBirthdayLocked(customer)) return false;
  Object.assign(customer, { birthday: day, birthdayChangedOn: Date.now() });
  return true;
}

/**
 * The flat form of a customer that the app keeps as its profile. Flags such as emailVerified go
 * out as the texts "true" and "false", not as booleans. The 700_000 added to the id is also added
 * by signIn in session.ts, so the two must change together.
 */
const profileOf = (customer: Customer): UserInfo => ({
  id_customer: customer.id,
  isLoggedIn: true,
  cartId: customer.cartId,
  firstname: customer.firstName,
  lastname: customer.lastName,
  email: customer.email,
  emailVerified: customer.isEmailVerified ? "true" : "false",
  customer_mobile: customer.mobile,
  birthday: customer.birthday || "0000-00-00",
  dob_updated: isBirthdayLocked(customer) ? "true" : "false",
  id_gender: customer.gender,
  gender: genderTitle(customer.gender),
  profile_image: customer.picture,
  profile_verified: customer.isProfileVerified,
  capillary_user_id: 700_000 + customer.id,
  id_default_group: 3,
  loyalty: loyaltyOf(customer).map((card) => ({
    shop_id: card.shop_id,
    loyalty_point: card.loyalty_point,
    loyalty_point_value: card.loyalty_point_value,
    current_slab: card.slab_info.current_slab,
  })),
  credits: creditsOf(customer),
  registeredBrands: customer.brands,
  secure_key: 0,
  session_id: 0,
  active_orders: activeOrdersOf(customer),
  firstOrderByPlatform: { app: customer.credits.length > 0, desktop: false, mobile: false },
});

/** The customer and the address that a link verifies, by the code in it. */
const emailLinks = new Map<string, { customerId: number; email: string }>();

/**
 * The keys are the exact words that /category/prefered compares with, capitals included.
 */
const CATEGORIES = {
  Men: ["Shirts", "T-Shirts", "Trousers", "Jeans", "Jackets", "Footwear"],
  Women: ["Dresses", "Tops", "Trousers", "Jeans", "Knitwear", "Footwear"],
  Boys: ["Shirts", "T-Shirts", "Shorts", "Jeans"],
  Girls: ["Dresses", "Tops", "Skirts", "Jeans"],
};

const api = new Hono<Asker>()
  .post("/user/info", byCustomer, (c) => c.json(ok([profileOf(c.var.customer)])))
  .post("/user/brandMapping", byCustomer, (c) => {
    const shop = Number(c.req.header("shopid"));
    const { brands } = c.var.customer;
    // A missing or unreadable header gives NaN and is skipped, as is a brand already listed. The
    // push changes the customer's own array.
    if (shop && !brands.includes(shop)) brands.push(shop);
    return c.json(ok({}));
  })
  .post("/user/updateProfile", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const email = String(fields.email ?? customer.email).trim();
    // Compared without regard to case, so the same address in other capitals is no change. A
    // missing field falls back to the present address and gets through as well.
    if (email.toLowerCase() !== customer.email.toLowerCase()) {
      // Only the first address comes without one-time passwords.
      if (customer.email) return c.json(refuse("OTP_NOT_VERIFIED"));
      const isTaken = findCustomer((other) => other.email.toLowerCase() === email.toLowerCase());
      if (isTaken) return c.json(refuse("EMAIL_EXISTS"));
      customer.email = email;
      customer.isEmailVerified = false;
    }
    // Comes before the names and the gender, so a locked birthday leaves those three untouched.
    if (!takeBirthday(customer, fields.dateOfBirth)) return c.json(refuse("DOB_LOCKED"));
    customer.firstName = String(fields.firstName ?? customer.firstName).trim();
    customer.lastName = String(fields.lastName ?? customer.lastName).trim();
    // A missing, unreadable or zero gender keeps the present one.
    customer.gender = Number(fields.gender) || customer.gender;
    // This route can only set the mark; sending a false value doesn't take it away.
    if (fields.profileVerified) customer.isProfileVerified = true;
    return c.json(ok({}));
  })
  .post("/user/updateProfilePic", byCustomer, (c) => {
    const { customer, fields } = c.var;
    if (!(fields.profileImage instanceof Blob)) return c.json(refuse("TRY_AGAIN"));
    // The wedding page posts to the same path. Returning here keeps its photo from replacing the
    // profile picture.
    if (fields.isBollywoodWeddingPage === "true") {
      return c.json(takeWeddingPhoto(customer, fields.profileImage));
    }
    // Has to come before the assignment, which overwrites the reference to the old picture.
    dropUpload(customer.picture);
    customer.picture = keepUpload(fields.profileImage);
    return c.json(ok({}, { profileImage: customer.picture }));
  })
  .post("/user/deleteProfile", byCustomer, (c) => {
    removeCustomer(c.var.customer.id);
    return c.json(ok({}));
  })
  .post("/user/verifyEmail", byCustomer, (c) => {
    const { id, email } = c.var.customer;
    const code = randomUUID();
    // The address is kept with the code, so a link sent to one address can't verify another that
    // the customer has taken since.
    emailLinks.set(code, { customerId: id, email });
    console.log(`The link for ${email}: /verifyemail?authkey=${code}`);
    return c.json({ ...ok({}), msg: ["EMAIL_LINK_SENT"] });
  })
  .post("/user/updateEmail/verified", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const link = emailLinks.get(String(fields.authenticationCode));
    // An unknown code gives undefined, which differs from every customer id, so link.email is read
    // only when there is a link.
    if (link?.customerId !== customer.id || link.email !== customer.email) {
      return c.json(refuse("EMAIL_LINK_INVALID"));
    }
    customer.isEmailVerified = true;
    return c.json(ok({}));
  })
  .post("/user/refer", byCustomer, (c) => c.json(ok({ referralCode: `QEL${c.var.customer.id}` })))
  .post("/recentlyviewed", byCustomer, (c) => {
    // Ids that the catalogue doesn't find become an empty list, and flatMap makes them vanish.
    const products = (c.var.customer.viewed ?? []).flatMap((id) => catalogue.byId(id) ?? []);
    return c.json(ok(products.map((it) => ({ productDetails: { _source: productRecord(it) } }))));
  })

  .post("/user/credits", byCustomer, (c) => c.json(ok(creditsOf(c.var.customer))))
  .post("/user/creditsHistory", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const shop = Number(fields.brandShopId);
    // A missing or zero limit becomes 5. With offset 5 and limit 5, twelve rows give the sixth to
    // the tenth, and resultCount still says 12.
    const [offset, limit] = [Number(fields.offset) || 0, Number(fields.limit) || 5];
    // The filter makes a new array, so the sort doesn't reorder the customer's credits. Without a
    // shop in the request, all shops pass.
    const rows = customer.credits
      .filter(({ a_shopid }) => !shop || a_shopid === shop)
      .sort((one, other) => other.a_addeddate.localeCompare(one.a_addeddate));
    const earnedCredits = rows.slice(offset, offset + limit).map((it) => creditRow(customer, it));
    return c.json(ok([{ earnedCredits }], { resultCount: rows.length }));
  })
  .post("/user/loyalty", byCustomer, (c) => {
    const { customer } = c.var;
    const transactions = pointsHistory(customer);
    // One array holds three kinds of things: first the cards, then the transactions, then the
    // bands. /user/loyaltyProgressbar sends the same without the transactions.
    return c.json(ok([...loyaltyOf(customer), { transactions }, { threshold: THRESHOLD }]));
  })
  .post("/user/loyaltyProgressbar", byCustomer, (c) =>
    c.json(ok([...loyaltyOf(c.var.customer), { threshold: THRESHOLD }])),
  )
  .post("/user/loyaltyTransactions", byCustomer, (c) => c.json(ok(pointsHistory(c.var.customer))))
  .post("/promotions/loyalty", byCustomer, (c) => c.json(ok(loyaltyOf(c.var.customer))))

  .post("/user/preference", byCustomer, (c) => {
    // Until categories have been saved the answer is an empty object, without even the birthday.
    const { preferences, birthday } = c.var.customer;
    // There is one date of birth, wherever it was entered.
    return c.json(
      ok(preferences.genderCategories ? { ...preferences, DateOfBirth: birthday } : {}),
    );
  })
  .post("/user/shopPreference", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const { dateOfBirth, genderCategories, sizes, occasion, colors } = fields;
    if (!takeBirthday(customer, dateOfBirth)) return c.json(refuse("DOB_LOCKED"));
    // Replaces the preferences as a whole: a field that is not sent becomes empty instead of
    // keeping its old value. A locked birthday has returned before this, so nothing is saved then.
    customer.preferences = {
      genderCategories: genderCategories as Customer["preferences"]["genderCategories"],
      color: String(colors ?? ""),
      sizes: String(sizes ?? ""),
      occasion: String(occasion ?? ""),
    };
    return c.json(ok({}));
  })
  .get("/category/prefered", (c) => {
    // "Men,Boys" gives those two groups, in the order of CATEGORIES and not of the request.
    // Without a gender the list is empty.
    const asked = (c.req.query("gender") ?? "").split(",");
    const groups = Object.entries(CATEGORIES).map(([gender, categories]) => ({
      gender,
      categories,
    }));
    return c.json(ok(groups.filter(({ gender }) => asked.includes(gender))));
  })
  .post("/payment/deleteCard", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // A card that isn't found leaves the list as it was, and the answer is a success all the same.
    customer.cards = customer.cards.filter(({ card_token }) => card_token !== fields.cardId);
    return c.json(ok({}));
  });

/** Everything about who asks. */
export const account = new Hono()
  .route("/api", session)
  .route("/api", validation)
  .route("/api", addresses)
  .route("/api", reviews)
  .route("/api", api)
  .route("/images/profile", uploads)
  .route("/images/review", uploads);
