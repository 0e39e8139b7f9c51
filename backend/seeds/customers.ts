/*
 * Builds the customers that the backend starts out with. Each entry in seedCustomers spreads
 * nobody() first and lays its own fields over it, so it states just what differs. The small
 * helpers below fill in addresses, credits, loyalty points and cards. Ages are counted back from
 * the moment of the call, so the history stays equally old whenever it is built. Lists and
 * addresses are made anew by functions, which keeps one customer's changes out of another's data.
 */
import type { SavedAddress } from "../../app/screens/location/state/addressSlice";
import { DAY } from "../../app/utils/text/times";
import { stamp } from "../http/dates";
import { orderHistory } from "../orders/history";
import type { Customer } from "../state";
import { oldReviews } from "./reviews";
import { oldWishlist } from "./wishlist";

/**
 * The defaults describe one person in Bengaluru, and own is spread last to win over them. Whatever
 * a caller leaves out keeps these values, so an address in another city has to replace the
 * postcode, city, state, their ids and the coordinates together, as address 503 does. Address 502
 * stays in the city and changes fewer.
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
 * A function rather than a constant, because the address list and orderHistory each get an object
 * of their own.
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
 * Takes fractions and negative numbers: 0.1 is 2.4 hours ago, and -358 lies 358 days ahead. The
 * result is in UTC.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString();

/**
 * The sign of a_points decides the type, and the amount keeps its sign: -200 becomes a Debit of
 * -200. This differs from points below, which stores the amount without it.
 */
const credit = (days: number, a_shopid: number, a_points: number, order: number) => ({
  a_addeddate: stamp(daysAgo(days)),
  a_shopid,
  a_points,
  a_orderid: order,
  a_type: a_points > 0 ? "Credit" : "Debit",
});

/**
 * The sign of point picks Credit or Debit, and the amount is then stored as a positive number. A
 * bill that starts with MQ is an online order, any other a store purchase. Earned points expire
 * 365 days after the event, while spent ones have an empty expiry: 55 points from 7 days ago run
 * out in 358 days, and -100 on MQ1070012 is an online Debit of 100.
 */
const points = (days: number, shop_id: number, brand: string, point: number, bill: string) => ({
  event_date: daysAgo(days).slice(0, 10),
  shop_id,
  brand,
  transection_type: bill.startsWith("MQ") ? "Online order" : "Store purchase",
  transaction_number: bill,
  type: point > 0 ? ("Credit" as const) : ("Debit" as const),
  point: Math.abs(point),
  expiry_date: point > 0 ? daysAgo(days - 365).slice(0, 10) : "",
});

/**
 * The last digits are passed as text so that leading zeros survive, as in 0008. The bank code
 * takes the first word of the issuer, so HDFC Bank gives JP_HDFC, and two cards of one bank share
 * it.
 */
const card = (id: number, brand: string, last: string, card_issuer: string) => ({
  card_token: `card-${id}`,
  card_number: `XXXX-XXXX-XXXX-${last}`,
  card_brand: brand,
  cardScheme: brand,
  expiryDate: "08/2029",
  card_type: "CREDIT",
  card_issuer,
  juspay_bank_code: `JP_${card_issuer.split(" ")[0]}`,
  tokenize_support: true,
});

/** The id of a cart. */
export const OLD_BAG = 901;

/** What a customer has before anything is known of them. */
export const nobody = () => ({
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
 * A customer with a long history, one with an old bag, one who has to complete their profile before buying, one
 * whose e-mail address isn't verified, one who is suspected of fraud, and one whose account is closed. Every other number is new.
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
      credit(0.1, 2, -200, 1070014),
      credit(6, 2, -250, 1070012),
      credit(9, 5, -400, 1070009),
      credit(20, 5, 400, 1070005),
      credit(27, 2, 450, 1070004),
      credit(238, 2, 750, 1040231),
      credit(252, 15, 499, 1040007),
      credit(268, 2, -250, 1039810),
      credit(280, 5, 1200, 1039544),
      credit(302, 12, 300, 1039120),
      credit(318, 6, 180, 1038995),
      credit(345, 5, -600, 1038577),
    ],
    loyalty: [
      points(6, 2, "Brenvik", -100, "MQ1070012"),
      points(7, 6, "Gravell", 55, "G-52604"),
      points(16, 5, "Norquay", 40, "N-51930"),
      points(40, 6, "Gravell", 40, "G-51877"),
      points(120, 5, "Norquay", -150, "N-48210"),
      points(150, 5, "Norquay", 260, "N-46032"),
      points(200, 5, "Norquay", 310, "N-43377"),
      points(230, 2, "Brenvik", 134, "B-41120"),
      points(300, 5, "Norquay", 110, "N-39301"),
    ],
    pausedShops: [3],
    cards: [
      card(1, "VISA", "4242", "HDFC Bank"),
      card(2, "MASTERCARD", "5100", "ICICI Bank"),
      card(3, "DINERS", "0008", "HDFC Bank"),
    ],
    reviews: oldReviews(),
    wishlist: oldWishlist(),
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
    id: 1005,
    mobile: "9811122233",
    firstName: "Nisha",
    lastName: "Menon",
    email: "nisha.menon@mail.example",
    isEmailVerified: false,
    isProfileVerified: true,
  },
  {
    ...nobody(),
    id: 1006,
    mobile: "9700000007",
    firstName: "Rohan",
    lastName: "Das",
    email: "rohan.das@mail.example",
    isEmailVerified: true,
    isProfileVerified: true,
    isFraud: true,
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
