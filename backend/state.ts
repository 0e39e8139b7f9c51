import { randomBytes } from "node:crypto";
import type { SavedAddress } from "../app/screens/location/state/addressSlice";
import type { ShopPreferenceRecord } from "../app/screens/preferences/state/userPreferencesSlice";
import type { Wish } from "./account/wishlist";
import type { Order } from "./orders/order";
import { oldBag } from "./seeds/bag";
import { nobody, OLD_BAG, seedCustomers } from "./seeds/customers";

// Everything lives in memory: a restart brings back the first state.

/** What is spent has a negative amount. */
export type CreditEntry = {
  a_addeddate: string;
  a_orderid: number;
  a_points: number;
  a_shopid: number;
  a_type: string;
};

export type LoyaltyEntry = {
  event_date: string;
  shop_id: number;
  brand: string;
  transection_type: string;
  transaction_number: string;
  type: "Credit" | "Debit";
  point: number;
  expiry_date: string;
};

type StoredCard = {
  card_token: string;
  card_number: string;
  card_brand: string;
  cardScheme: string;
  expiryDate: string;
  card_type?: string;
  card_issuer?: string;
  juspay_bank_code?: string;
  tokenize_support?: boolean;
  token?: { cvv_less_support: boolean };
};

export type Review = {
  id: number;
  rating: number;
  title: string;
  comment: string;
  fit: string;
  delivery: number;
  pictures: string[];
  orderItemId: string;
  /** 1 being read, 2 rejected, 3 approved. */
  approval: 1 | 2 | 3;
};

export type Customer = {
  id: number;
  mobile: string;
  isActive: boolean;
  firstName: string;
  lastName: string;
  email: string;
  isEmailVerified: boolean;
  /** "YYYY-MM-DD", or nothing. */
  birthday: string;
  birthdayChangedOn?: number;
  /** 1 male, 2 female, 3 others, 0 unknown. */
  gender: number;
  isProfileVerified: boolean;
  picture: string;
  /** The names of the photos uploaded for wedding stories. */
  weddingPhotos?: string[];
  weddingStories?: { coupleNames: string; story: string; image: string; mobile: string }[];
  brands: number[];
  /** 0 until a cart is opened. */
  cartId: number;
  addresses: SavedAddress[];
  credits: CreditEntry[];
  loyalty: LoyaltyEntry[];
  /** Has scanned tags only for their points, and gets no more. */
  isFraud?: boolean;
  /** Where the customer's loyalty card can't be used. */
  pausedShops?: number[];
  /** The ids of the products that they opened, the latest first. */
  viewed?: number[];
  /** What they predicted for each cricket game, and the number on which a winner is called. */
  predictions?: Record<number, { sixes: string; mobile: string }>;
  cards: StoredCard[];
  /** The latest first. */
  orders: Order[];
  reviews: Review[];
  preferences: ShopPreferenceRecord;
  /** The latest first. */
  wishlist: Wish[];
};

export type Device = {
  id: string;
  token: string;
  hash: string;
  /** Who is signed in; 0 for a guest. */
  customerId: number;
  /** A guest's cart. */
  cartId: number;
  /** A number whose one-time password was entered here: it may be registered. */
  verifiedMobile?: string;
  /** A new e-mail address, and which of its two one-time passwords were entered. */
  emailChange?: { email: string; byMobile: boolean; byEmail: boolean };
};

/** A row of a bag. Its price, stock and delivery are worked out whenever the bag is shown. */
export type BagLine = {
  id: number;
  productId: number;
  sizeId: number;
  quantity: number;
  /** The store that delivers; 0 for the warehouse. */
  storeId: number;
  /** The shopper gave up express delivery for it. */
  isStandard: boolean;
  /** Empty for a plain product. */
  personalisation: string;
  monogram: Record<string, string>;
  addedOn: number;
  /** What a piece cost then. */
  price: number;
  /** Nobody has it any more, whatever the catalogue says. */
  isSoldOut?: boolean;
  /** The one line that is bought at once, past the others. */
  buyNow?: boolean;
};

/** What the shopper set against the price of a purchase. Amounts are rupees, and the most that may be taken. */
export type Offers = {
  coupons: string[];
  /** By shop. */
  loyalty: Record<number, number>;
  credits: Record<number, number>;
  /** By the voucher's number. */
  egv: Record<string, number>;
  /** The sum that the checkout showed last. No other may be charged. */
  shown?: number;
};

export type Cart = {
  id: number;
  lines: BagLine[];
  /** The whole bag and the line that is bought at once each have their own. */
  offers?: { bag?: Offers; buyNow?: Offers };
  addressId?: number;
  /** Where it goes, as far as that was known when it was last priced. */
  pincode?: number;
};

const customers = new Map<number, Customer>();
/** What shoppers have written to customer care. */
export const supportCases: Record<string, unknown>[] = [];
const carts = new Map<number, Cart>();
const devices = new Map<string, Device>();
let lastId = 0;

/** Ids of customers, carts and addresses never meet. */
export const newId = () => ++lastId;
const secret = () => randomBytes(16).toString("hex");

export function resetState() {
  supportCases.length = 0;
  customers.clear();
  devices.clear();
  carts.clear();
  lastId = 100_000;
  for (const customer of seedCustomers()) customers.set(customer.id, customer);
  carts.set(OLD_BAG, oldBag(OLD_BAG));
}
resetState();

export const allCustomers = () => [...customers.values()];
export const findCustomer = (matches: (customer: Customer) => boolean) =>
  [...customers.values()].find(matches);
export const customerById = (id: number) => customers.get(id);
export const removeCustomer = (id: number) => customers.delete(id);

type Person = Pick<Customer, "mobile" | "email" | "firstName" | "lastName"> & Partial<Customer>;

export function addCustomer(person: Person): Customer {
  const customer: Customer = {
    ...nobody(),
    id: newId(),
    isEmailVerified: false,
    isProfileVerified: false,
    ...person,
  };
  customers.set(customer.id, customer);
  return customer;
}

export const deviceByToken = (token: unknown) => devices.get(String(token));

/** A device has one token at a time. The part before its dot names the session. */
export function addDevice(id: string, owner?: Partial<Device>): Device {
  for (const [token, device] of devices) if (device.id === id) devices.delete(token);
  const token = `${secret()}.${secret()}`;
  const device: Device = { customerId: 0, cartId: 0, ...owner, id, token, hash: secret() };
  devices.set(token, device);
  return device;
}

export const removeDevice = ({ token }: Device) => devices.delete(token);

/** A cart belongs to the customer who is signed in, or to the device of a guest. */
export const cartOwner = (device: Device): { cartId: number } =>
  customers.get(device.customerId) ?? device;

export const cartById = (id: number) => carts.get(id);

export function openCart(device: Device): Cart {
  const cart: Cart = { id: newId(), lines: [] };
  carts.set(cart.id, cart);
  cartOwner(device).cartId = cart.id;
  return cart;
}

/** The same bag under a new id, which has no address yet. */
export function renewCart(device: Device, { id, lines, offers }: Cart) {
  carts.delete(id);
  return Object.assign(openCart(device), { lines, offers });
}
