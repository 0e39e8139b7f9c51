/*
 * Answers the requests about a customer's profile, credits, loyalty points, preferences and cards.
 * Handlers that need a customer run behind byCustomer and read the customer and the sent fields
 * from c.var. They change that customer object in place, and later answers are computed from it
 * anew. Verifying an e-mail address takes two requests, which share the emailLinks map: the first
 * stores a code, the second looks it up. At the end these routes are joined with those for
 * sessions, validation, addresses and reviews under one prefix, and uploads are served under two
 * image paths.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import type { UserInfo } from "../app/screens/account/profileSlice";
import { addresses } from "./addresses";
import { type Asker, byCustomer } from "./asker";
import { ok, refuse } from "./envelope";
import { activeOrdersOf } from "./orders/line";
import { reviews } from "./reviews";
import { genderTitle, session } from "./session";
import { type Customer, findCustomer, removeCustomer } from "./state";
import { dropUpload, keepUpload, uploads } from "./uploads";
import { validation } from "./validation";

/**
 * Only these shops have a loyalty card. Number-like keys are walked in ascending order, so the
 * cards come as 2, 3, 5, 6 however the entries are written.
 */
const LOYALTY_SHOPS = { 2: "Brenvik", 3: "Dravemont", 5: "Norquay", 6: "Gravell" };
/**
 * The order here is the order of the rows that creditsOf returns.
 */
const CREDIT_SHOPS = [2, 15, 3, 5, 32, 12, 6];
/** What a point is worth in rupees. */
export const POINT_VALUE = 0.5;
/**
 * Sorted by rising max, since the first band that fits is taken. The max itself is outside its
 * band: purchases of exactly 10,000 are no longer Silver but Classic.
 */
const THRESHOLD = [
  { band_name: "Silver", max: 10_000 },
  { band_name: "Classic", max: 30_000 },
  { band_name: "Platinum", max: 75_000 },
];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Gives one row for each listed shop, with 0 points where the customer has none. Credits of a shop
 * that isn't listed are left out.
 */
export const creditsOf = ({ credits }: Customer) =>
  CREDIT_SHOPS.map((shop) => ({
    a_shopid: shop,
    a_points: sum(
      credits.filter(({ a_shopid }) => a_shopid === shop).map(({ a_points }) => a_points),
    ),
  }));

/**
 * Works out a card for each loyalty shop from the customer's entries; nothing is stored. With 300
 * points earned and 100 spent the balance is 200, worth 100 rupees, and the purchases are 50 * 300
 * = 15,000, which is Classic.
 */
export const loyaltyOf = ({ loyalty }: Customer) =>
  Object.entries(LOYALTY_SHOPS).map(([id, brand]) => {
    const shop_id = Number(id);
    const entries = loyalty.filter((entry) => entry.shop_id === shop_id);
    const earned = entries.filter(({ type }) => type === "Credit");
    // An entry of a type other than "Credit" is taken off, so points have to be stored without a
    // sign.
    const balance = sum(entries.map(({ type, point }) => (type === "Credit" ? point : -point)));
    // A point is earned for every 50 rupees.
    const lifetime_purchases = 50 * sum(earned.map(({ point }) => point));
    // The band follows from earned points alone, so spending points never lowers it.
    const tier = THRESHOLD.find(({ max }) => lifetime_purchases < max) ?? THRESHOLD[0];
    const value = balance * POINT_VALUE;
    // The expiry date is that of the credit entry that stands last in the list, whatever its date,
    // and it is shown for the whole balance.
    return {
      brand,
      shop_id,
      slab_info: {
        current_slab: tier?.band_name ?? "",
        lifetime_purchases,
        loyalty_points: balance,
        loyalty_points_value: value,
      },
      expiry_info: { points: balance, expiryDate: earned.at(-1)?.expiry_date ?? "" },
      loyality_display_status: 1,
      loyalty_point: balance,
      loyalty_point_value: value,
      lifetime_point: sum(earned.map(({ point }) => point)),
      offer_status: 1,
    };
  });

/**
 * Builds the customer as the app expects to read it. Some flags are the words "true" and "false",
 * while profile_verified is 1 or 0, so they can't be tested alike. A missing birthday goes out as
 * zeros, which getDOB in the app turns into an empty text.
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
  dob_updated: customer.birthday ? "true" : "false",
  id_gender: customer.gender,
  gender: genderTitle(customer.gender),
  profile_image: customer.picture,
  profile_verified: customer.isProfileVerified ? 1 : 0,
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

/** Whose address the link with a code verifies. */
const emailLinks = new Map<string, { customerId: number; email: string }>();

/**
 * The keys are compared with the asked genders letter by letter, so "men" finds nothing.
 */
const CATEGORIES = {
  Men: ["Shirts", "T-Shirts", "Trousers", "Jeans", "Jackets", "Footwear"],
  Women: ["Dresses", "Tops", "Trousers", "Jeans", "Knitwear", "Footwear"],
  Boys: ["Shirts", "T-Shirts", "Shorts", "Jeans"],
  Girls: ["Dresses", "Tops", "Skirts", "Jeans"],
};

/**
 * In each route byCustomer has to stand before the handler, which relies on c.var being filled.
 */
const api = new Hono<Asker>()
  .post("/user/info", byCustomer, (c) => c.json(ok([profileOf(c.var.customer)])))
  .post("/user/brandMapping", byCustomer, (c) => {
    const shop = Number(c.req.header("shopid"));
    const { brands } = c.var.customer;
    // A missing or unreadable header gives NaN and adds nothing, and a shop is listed once however
    // often it is sent.
    if (shop && !brands.includes(shop)) brands.push(shop);
    return c.json(ok({}));
  })
  .post("/user/updateProfile", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // A field that wasn't sent keeps its value. The address is dealt with first, so a refusal
    // leaves the whole profile as it was.
    const email = String(fields.email ?? customer.email).trim();
    if (email.toLowerCase() !== customer.email.toLowerCase()) {
      // Only the first address comes without one-time passwords.
      if (customer.email) return c.json(refuse("OTP_NOT_VERIFIED"));
      // The customer's own address is empty here and the new one isn't, so the search can't find
      // the customer who asks.
      const isTaken = findCustomer((other) => other.email.toLowerCase() === email.toLowerCase());
      if (isTaken) return c.json(refuse("EMAIL_EXISTS"));
      customer.email = email;
      customer.isEmailVerified = false;
    }
    customer.firstName = String(fields.firstName ?? customer.firstName).trim();
    customer.lastName = String(fields.lastName ?? customer.lastName).trim();
    // 0, a missing value and an unreadable one all keep the gender.
    customer.gender = Number(fields.gender) || customer.gender;
    // The birthday can be set once; a later one is ignored without a refusal.
    customer.birthday ||= String(fields.dateOfBirth ?? "");
    if (fields.profileVerified) customer.isProfileVerified = true;
    return c.json(ok({}));
  })
  .post("/user/updateProfilePic", byCustomer, (c) => {
    const { customer, fields } = c.var;
    if (!(fields.profileImage instanceof Blob)) return c.json(refuse("TRY_AGAIN"));
    // Comes after the check, so a refused request keeps the old picture, and before the
    // assignment, which overwrites the only reference used here to drop it.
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
    // The address is kept with the code, so that a link sent for an earlier address doesn't verify
    // a later one.
    emailLinks.set(code, { customerId: id, email });
    console.log(`The link for ${email}: /verifyemail?authkey=${code}`);
    return c.json({ ...ok({}), msg: ["EMAIL_LINK_SENT"] });
  })
  .post("/user/updateEmail/verified", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const link = emailLinks.get(String(fields.authenticationCode));
    // An unknown code has no customerId, so it fails the first comparison and is refused like a
    // code of someone else.
    if (link?.customerId !== customer.id || link.email !== customer.email) {
      return c.json(refuse("EMAIL_LINK_INVALID"));
    }
    customer.isEmailVerified = true;
    return c.json(ok({}));
  })
  .post("/user/refer", byCustomer, (c) => c.json(ok({ referralCode: `QEL${c.var.customer.id}` })))

  .post("/user/credits", byCustomer, (c) => c.json(ok(creditsOf(c.var.customer))))
  .post("/user/creditsHistory", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const shop = Number(fields.brandShopId);
    // A limit of 0 counts as missing and becomes 5.
    const [offset, limit] = [Number(fields.offset) || 0, Number(fields.limit) || 5];
    // Without a brandShopId the rows of all shops are taken. The filter makes a new array, so the
    // sort leaves the customer's own list in its order. Dates are compared as texts, newest first,
    // which needs them written with the year in front.
    const rows = customer.credits
      .filter(({ a_shopid }) => !shop || a_shopid === shop)
      .sort((one, other) => other.a_addeddate.localeCompare(one.a_addeddate));
    const earnedCredits = rows.slice(offset, offset + limit);
    // The count is that of all matching rows, not of the page: with 12 rows, offset 10 and limit 5
    // the answer holds 2 rows and says 12.
    return c.json(ok([{ earnedCredits }], { resultCount: rows.length }));
  })
  .post("/user/loyalty", byCustomer, (c) => {
    const { customer } = c.var;
    const transactions = customer.loyalty;
    // The list mixes kinds, told apart by position or by key: four cards, then the transactions,
    // then the bands. The progress bar's answer has no transactions, so its bands come directly
    // after the cards.
    return c.json(ok([...loyaltyOf(customer), { transactions }, { threshold: THRESHOLD }]));
  })
  .post("/user/loyaltyProgressbar", byCustomer, (c) =>
    c.json(ok([...loyaltyOf(c.var.customer), { threshold: THRESHOLD }])),
  )
  .post("/user/loyaltyTransactions", byCustomer, (c) => c.json(ok(c.var.customer.loyalty)))
  .post("/promotions/loyalty", byCustomer, (c) => c.json(ok(loyaltyOf(c.var.customer))))

  .post("/user/preference", byCustomer, (c) => c.json(ok(c.var.customer.preferences)))
  .post("/user/shopPreference", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const { dateOfBirth, genderCategories, sizes, occasion, colors } = fields;
    // Replaces all preferences at once, so a field that wasn't sent is emptied and not kept,
    // unlike in updateProfile.
    customer.preferences = {
      DateOfBirth: String(dateOfBirth ?? ""),
      genderCategories: genderCategories as Customer["preferences"]["genderCategories"],
      color: String(colors ?? ""),
      sizes,
      occasion,
    };
    return c.json(ok({}));
  })
  .get("/category/prefered", (c) => {
    // "Girls,Men" gives both groups, Men first, as CATEGORIES sets the order. Without a gender the
    // answer is an empty list.
    const asked = (c.req.query("gender") ?? "").split(",");
    const groups = Object.entries(CATEGORIES).map(([gender, categories]) => ({
      gender,
      categories,
    }));
    return c.json(ok(groups.filter(({ gender }) => asked.includes(gender))));
  })
  .post("/payment/deleteCard", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // An unknown card leaves the list as it was, and the answer is the same.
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
