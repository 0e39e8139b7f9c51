/*
 * Reports to the CRM service what customers do with their account: signing in and out, changing
 * profile or address, asking for help and rating. Most exports just shape a record and leave the
 * choice of account and the naming of keys to brandEvent, sendOfMaker or send. Signing in does
 * more: it builds a profile, makes the customer known to the SDK and then sends the event with
 * that profile alongside. Where a shop id is given, brandOf lets it outweigh the selected brand.
 */
import { sdks } from "../../platform/sdks/sdks";
import { getState } from "../../store/holder";
import type { LoginRecord } from "../../store/signIn/coreUserSlice";
import { toId } from "../../utils/ids";
import { StorageHelper } from "../../utils/storage/storage";
import {
  type CrmProfile,
  cleverTapCrossBrandCall,
  cleverTapFunction,
  getBrandName,
  installedApp,
} from "./engine";
import { type Brand, brandEvent, InstalledApp, report, Source, send, sendOfMaker } from "./events";
import { dateAndTime, ofBrand } from "./names";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

type User = { capillary_user_id?: number | string | null } | null | undefined;

/**
 * The sign-in record keeps a title as its gender. crmProfile reports a title not listed here, or a
 * missing one, as "O".
 */
const TITLES: Partial<Record<string, string>> = { "Mr.": "M", "Ms.": "F" };

/** Whoever lacks an id is known by the e-mail address; a made-up id would merge different people. */
function crmProfile(login: LoginRecord, user: User): CrmProfile {
  const { firstName = "", lastName = "", email, mobileNo, gender } = login;
  // An id of 0 gives way to the e-mail address. With neither, the spread below adds no Identity
  // key at all, whereas a missing e-mail address is still sent as empty text.
  const Identity = toId(user?.capillary_user_id) || email;
  return {
    Name: `${firstName} ${lastName}`,
    ...(Identity && { Identity }),
    Email: email ?? "",
    ...(mobileNo && { Phone: `+91${mobileNo}` }),
    Gender: TITLES[gender ?? ""] ?? "O",
    firstName,
    "MSG-whatsapp": true,
    ...InstalledApp,
  };
}

/** Keeps by which identity the CRM service knows the customer. */
const saveDataToSharedStorage = (identity: string) =>
  StorageHelper.saveItem("defaultCTIdentity", identity);

/**
 * Makes both CTLogin and CTSignUp, so the two can't drift apart in how they build the profile.
 * onUserLogin must come before the event, since the SDK credits events to whoever was named last.
 * It runs for other brands too, but the identity is stored just for the installed app's brand.
 */
const signedIn = (operation: string, event: "Login" | "SignUp") =>
  report(operation, (login: LoginRecord, user: User, brand: Brand) => {
    const profile = crmProfile(login, user);
    if (brand && brand === installedApp) saveDataToSharedStorage(String(profile.Identity ?? ""));
    sdks.crm.onUserLogin(profile);
    const { mobileNo: Phone, email: Email } = login;
    // For a login this is false, and spreading false adds nothing. A sign-up adds the name, the
    // date and the time.
    const registered = event === "SignUp" && { Name: profile.Name, ...dateAndTime() };
    // ofBrand puts the brand into these keys, as in "Phone BN". InstalledApp is spread in after
    // that step, so its key stays without a brand.
    const values = { Channel: "phone", Phone, Email, Source, ...registered };
    cleverTapFunction(
      CLEVERTAP_EVENT_NAME[event],
      { ...ofBrand(brand, values), ...InstalledApp },
      brand,
      undefined,
      profile,
    );
  });
export const CTLogin = signedIn("CTLogin", "Login");
export const CTSignUp = signedIn("CTSignUp", "SignUp");

export const CTLogout = brandEvent(
  "CTLogout",
  "Logout",
  (source?: string, version?: number | string, sessionId?: string) => ({
    CTSource: source,
    CTAppVersion: version,
    CTSessionId: sessionId,
    Source,
  }),
);

/** Sees to it that the customer has a profile in the account of the brand that was chosen. */
export const CTCheckProfileExists = report("CTCheckProfileExists", (brand: Brand) => {
  // The stored sign-in record and userInfo play the parts of login and user in signedIn, so both
  // routes build the profile alike. Guests stop at the next line, and so does the installed app's
  // brand, whose customer is named through the SDK at sign-in. No event is sent, just the profile.
  const { CoreUserReducer, ProfileReducer } = getState();
  if (brand === installedApp || !CoreUserReducer.isLoggedIn) return;
  return cleverTapCrossBrandCall({
    brandNow: brand,
    checkProfile: true,
    profileParams: crmProfile(CoreUserReducer.userLogin, ProfileReducer.userInfo),
  });
});

/** The gender is an id here. */
type ProfileChange = { firstName: string; lastName: string; gender?: number | "" };

/**
 * Unlike crmProfile, this doesn't translate the gender: the id, or empty text, goes out as it
 * came.
 */
export const CTProfileUpdated = brandEvent(
  "CTProfileUpdated",
  "Profile",
  ({ firstName, lastName, gender }: ProfileChange) => ({
    FirstName: firstName,
    LastName: lastName,
    Gender: gender,
    Source,
    ...dateAndTime(),
  }),
);

type Address = {
  firstName?: unknown;
  lastName?: unknown;
  city?: unknown;
  state?: unknown;
  mobile?: unknown;
  postCode?: unknown;
  defaultAddress?: unknown;
  addressType?: unknown;
};

export const CTAddNewAddress = report(
  "CTAddNewAddress",
  (source: string, address: Address, brand: Brand) =>
    sendOfMaker("AddAddress", brand, {
      CTSource: source,
      FirstName: address.firstName,
      LastName: address.lastName,
      City: address.city,
      State: address.state,
      Phone: address.mobile,
      Pincode: address.postCode,
      DefaultAddress: address.defaultAddress,
      AddressType: address.addressType,
      Source,
    }),
);

/**
 * With 0 or no id, brandOf keeps the selected brand.
 */
type ShopId = number | string | null;
/** What is about one order or product goes to its brand, not to the selected one. */
const brandOf = (shopId: ShopId | undefined, selected: Brand) =>
  toId(shopId) ? getBrandName(shopId) : selected;

export const CTContactUs = report(
  "CTContactUs",
  (user: LoginRecord, quickSupport: string, message: string, brand: Brand, shopId?: ShopId) =>
    sendOfMaker("ContactUs", brandOf(shopId, brand), {
      QueryType: "order",
      QuickSupport: quickSupport,
      Name: `${user.firstName ?? ""}${user.lastName ?? ""}`,
      Email: user.email,
      Phone: user.mobileNo,
      Source,
      ...dateAndTime(),
      Message: message,
    }),
);

/**
 * Each choice has a property of its own, so several choices can be merged into one record without
 * overwriting one another.
 */
const HELP = {
  order: { OrderStatus: "Order Status" },
  delivery: { Delivery: "Delivery" },
  returns: { Returns: "Returns" },
  appointment: { AlterationAppointment: "Appointment" },
  faq: { FAQs: "FAQs" },
  contactUs: { ContactUs: "Contact Us" },
};
/**
 * Derived from the table, so a choice added there is accepted by CTNeedHelp without further
 * change.
 */
type HelpChoice = keyof typeof HELP;

export const CTNeedHelp = report(
  "CTNeedHelp",
  (chosen: Partial<Record<HelpChoice, boolean>>, brand: Brand, shopId?: ShopId) => {
    // The order follows HELP, not the caller's object. For order and faq the merged record is {
    // OrderStatus: "Order Status", FAQs: "FAQs" }; with nothing chosen an empty record is still
    // handed on. Merging into a new object leaves the shared entries of HELP unchanged.
    const choices = (Object.keys(HELP) as HelpChoice[]).filter((choice) => chosen[choice]);
    const values = Object.assign({}, ...choices.map((choice) => HELP[choice]));
    sendOfMaker("NeedHelp", brandOf(shopId, brand), values);
  },
);

type Review = {
  Product_id?: unknown;
  Order_id?: unknown;
  ProductName?: unknown;
  CategoryName?: unknown;
  SubCategoryName?: unknown;
  ProductDetails?: unknown;
  RatingNumber?: unknown;
  Title?: unknown;
  Review?: unknown;
  DeliveryExperienceNumber?: unknown;
  AddedPhoto?: unknown;
  AddedVideo?: unknown;
  OrderDate?: unknown;
  fits?: unknown;
};

/**
 * Four fields are renamed and the rest pass through under their own names, so a field added to
 * Review reaches the report without being listed here.
 */
export const CTSubmitReview = brandEvent(
  "CTSubmitReview",
  "SUBMIT_REVIEW",
  ({ Product_id, Order_id, DeliveryExperienceNumber, fits, ...review }: Review) => ({
    ...review,
    ProductID: Product_id,
    OrderID: Order_id,
    DeliveryRate: DeliveryExperienceNumber,
    HowItFits: fits,
  }),
);

export const CTRateExperience = report(
  "CTRateExperience",
  (rating: unknown, orderNumber: unknown, selected: Brand, shopId?: ShopId) => {
    // Resolved once because it is needed twice: as the account to send to and as the brand in the
    // keys.
    const brand = brandOf(shopId, selected);
    send("Rate", brand, ofBrand(brand, { Rating: rating, OrderNumber: orderNumber, Source }));
  },
);
