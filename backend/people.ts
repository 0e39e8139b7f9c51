/*
 * Makes a small set of sample customers in different states, for the rest of the backend to work
 * with. Small helpers fill in what an address, a credit, a points entry or a customer has in
 * common, and each customer states only what differs. The helpers build new objects on every call,
 * so a change to one customer's lists reaches neither another customer nor a later call.
 */
import type { SavedAddress } from "../app/screens/account/addressSlice";
import { orderHistory } from "./orders/history";
import type { Customer } from "./state";

/**
 * `own` comes last and wins over the defaults. Nothing is derived from anything else: an address
 * in another city has to bring its postcode, state, both ids and coordinates too, or it keeps
 * those given here.
 */
const address = (own: Partial<SavedAddress>): SavedAddress => ({
  id_address: 0,
  alias: "",
  firstname: "Asha",
  lastname: "Rao",
  phone_mobile: "9876543210",
  postcode: "560038",
  city: "Bengaluru",
  id_city: 1,
  state: "Karnataka",
  id_state: 17,
  country: "India",
  id_country: 110,
  address1: "",
  address2: "",
  address3: "",
  address4: "",
  landmark: "",
  address_type: "residential",
  default_address: 0,
  latitude: 12.9784,
  longitude: 77.6408,
  latlong_verified: 1,
  address_verified: 1,
  ...own,
});

/**
 * A function, as it is used twice: for the saved addresses and for the order history. Each gets
 * its own object, so editing the saved address can't alter the one handed to past orders.
 */
const home = () =>
  address({
    id_address: 501,
    address1: "14, 2nd Cross, Indiranagar",
    address2: "Flat 3B",
    landmark: "Near the metro station",
    default_address: 1,
  });

/**
 * The sign decides the type and stays in the amount: -250 becomes a "Debit" with `a_points` -250.
 * `points` below drops the sign instead.
 */
const credit = (a_addeddate: string, a_shopid: number, a_points: number, order: number) => ({
  a_addeddate,
  a_shopid,
  a_points,
  a_orderid: order,
  a_type: a_points > 0 ? "Credit" : "Debit",
});

/**
 * A negative `point` is a debit and is stored without its sign: -100 becomes a "Debit" of 100 that
 * has no expiry. Points earned expire on the same month and day in a fixed year, whatever the year
 * of the event, so entries from another year would need a different rule.
 */
const points = (
  event_date: string,
  shop_id: number,
  brand: string,
  point: number,
  bill: string,
) => ({
  event_date,
  shop_id,
  brand,
  transection_type: "Online order",
  transaction_number: bill,
  type: point > 0 ? ("Credit" as const) : ("Debit" as const),
  point: Math.abs(point),
  expiry_date: point > 0 ? `2027${event_date.slice(4)}` : "",
});

/** The id of a cart. */
export const OLD_BAG = 901;

/**
 * Has to be spread first, so that the customer's own fields replace these. It is a function
 * because the lists are changed in place: `refund` pushes to `credits` and `keepOrder` puts new
 * orders at the front of `orders`. With one shared object, an order of one customer would turn up
 * with all who don't bring their own list.
 */
const nobody = () => ({
  isActive: true,
  birthday: "",
  gender: 0,
  picture: "",
  brands: [],
  cartId: 0,
  addresses: [],
  credits: [],
  loyalty: [],
  cards: [],
  orders: [],
  reviews: [],
  preferences: {},
  wishlist: [],
});

/**
 * A customer with a long history, one with an old bag, one who has to complete their profile before buying, and one
 * whose account is closed. Every other number is new.
 */
export const seedCustomers = (): Customer[] => [
  {
    ...nobody(),
    id: 1001,
    mobile: "9876543210",
    firstName: "Asha",
    lastName: "Rao",
    email: "asha.rao@mail.example",
    isEmailVerified: true,
    birthday: "1992-08-14",
    gender: 2,
    isProfileVerified: true,
    brands: [2, 15, 5],
    addresses: [
      home(),
      address({
        id_address: 502,
        address1: "Ferrow Towers, 5th floor, Outer Ring Road",
        postcode: "560103",
        address_type: "office",
        latitude: 12.9352,
        longitude: 77.6946,
      }),
    ],
    orders: orderHistory(home()),
    credits: [
      credit("2026-05-02 11:20:00", 2, 750, 40231),
      credit("2026-04-18 09:05:00", 15, 499, 40007),
      credit("2026-04-02 18:42:00", 2, -250, 39810),
      credit("2026-03-21 13:15:00", 5, 1200, 39544),
      credit("2026-02-27 20:01:00", 12, 300, 39120),
      credit("2026-02-11 10:30:00", 6, 180, 38995),
      credit("2026-01-15 16:48:00", 5, -600, 38577),
    ],
    loyalty: [
      points("2026-05-02", 2, "Brenvik", 240, "B-40231"),
      points("2026-03-21", 5, "Norquay", 610, "N-39544"),
      points("2026-03-03", 2, "Brenvik", -100, "B-39201"),
      points("2026-02-11", 6, "Gravell", 95, "G-38995"),
    ],
    cards: [
      {
        card_token: "card-1",
        card_number: "XXXX-XXXX-XXXX-4242",
        card_brand: "VISA",
        cardScheme: "VISA",
        expiryDate: "08/2029",
        card_type: "CREDIT",
        card_issuer: "HDFC Bank",
        juspay_bank_code: "JP_HDFC",
        tokenize_support: true,
      },
    ],
  },
  {
    ...nobody(),
    id: 1003,
    mobile: "9123456780",
    firstName: "Kabir",
    lastName: "Shah",
    email: "kabir.shah@mail.example",
    isEmailVerified: true,
    birthday: "1988-03-02",
    gender: 1,
    isProfileVerified: true,
    brands: [2, 5, 32],
    cartId: OLD_BAG,
    addresses: [
      address({
        id_address: 503,
        firstname: "Kabir",
        lastname: "Shah",
        phone_mobile: "9123456780",
        postcode: "302001",
        city: "Jaipur",
        id_city: 30,
        state: "Rajasthan",
        id_state: 29,
        address1: "7, Civil Lines",
        default_address: 1,
        latitude: 26.9066,
        longitude: 75.7885,
      }),
    ],
  },
  {
    ...nobody(),
    id: 1004,
    mobile: "9988776655",
    firstName: "Meera",
    lastName: "P",
    email: "meera.p@mail.example",
    isEmailVerified: true,
    isProfileVerified: false,
  },
  {
    ...nobody(),
    id: 1002,
    mobile: "9876500000",
    isActive: false,
    firstName: "Dev",
    lastName: "Mehta",
    email: "dev.mehta@mail.example",
    isEmailVerified: true,
    isProfileVerified: true,
  },
];
