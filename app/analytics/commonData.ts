/*
 * Fills an analytics record with facts about the shopper and the selected brand. setCommonData
 * takes a snapshot of the store through getUserDetail, then writes into the very object it was
 * given. Because the writing happens after an await, a caller must wait for the promise before
 * reading or sending that object.
 */
import { genderList } from "../config/selectionLists";
import { UIStrings } from "../config/uiStrings";
import { PLATFORM } from "../platform/device";
import { getState } from "../store/holder";
import { getAge } from "../utils/text/times";
import { ADOBE_PAGE_CHANNEL } from "./pages/vocabulary";

const NONE = "NA";
/** How the back end says that it knows no date. */
export const NO_BIRTHDAY = "0000-00-00";
/** Bags and orders hold products of several brands. */
const CHANNELS_OF_ALL_BRANDS: readonly string[] = [
  ADOBE_PAGE_CHANNEL.CART,
  ADOBE_PAGE_CHANNEL.CHECKOUT,
  ADOBE_PAGE_CHANNEL.TRANSACTION,
];

/** What every report of a page or a press says about the shopper, beside the report's own fields. */
export type AdobeCommonContext = {
  customerID?: string;
  platform?: string;
  loginStatus?: string;
  brand?: string;
  userDetails?: string;
  dob?: string;
  pageType?: string;
  channel?: string;
  icid?: string;
  [more: string]: unknown;
};

/**
 * getState runs before the first await, so the values are those at the moment of the call, even if
 * the customer signs out meanwhile.
 */
async function getUserDetail() {
  const { BrandReducer, CoreUserReducer, ProfileReducer } = getState();
  const { customerId, cartId, isLoggedIn, capillary_user_id } = CoreUserReducer;
  return {
    customerId,
    cartId,
    isLoggedIn,
    capillary_user_id,
    selectedApp: BrandReducer.selectedApp,
    userInfo: ProfileReducer.userInfo,
  };
}

/** Fills the caller's record and gives it back. */
export async function setCommonData<Context extends AdobeCommonContext>(
  context: Context = {} as Context,
  pageName = "",
  channel = "",
  isClick = false,
): Promise<Context & AdobeCommonContext> {
  const { isLoggedIn, capillary_user_id, selectedApp = "", userInfo } = await getUserDetail();
  const record: AdobeCommonContext = context;
  const { birthday, id_gender } = userInfo;
  // An absent birthday counts as unknown just like the zero date, so getAge gets neither.
  const isKnown = birthday && birthday !== NO_BIRTHDAY;

  record.customerID = capillary_user_id ? String(capillary_user_id) : NONE;
  record.platform = PLATFORM;
  record.loginStatus = isLoggedIn ? UIStrings.LOGGED_IN : UIStrings.GUEST;
  // On the channels of several brands, a brand that the caller had set stays.
  if (!CHANNELS_OF_ALL_BRANDS.includes(channel)) record.brand = selectedApp;
  if (isLoggedIn && Object.keys(userInfo).length > 0) {
    // Number lets an id held as text, such as "2", pass the strict comparison.
    const gender = genderList.find(({ id }) => id === Number(id_gender))?.name.toLowerCase();
    record.userDetails = `${gender ?? NONE}|${isKnown ? getAge(birthday) : NONE}`;
  }
  if (isLoggedIn) record.dob = birthday === NO_BIRTHDAY ? NONE : birthday;
  // A pageType set by the caller wins. For "bn" and "home" a page gets "bn-home", a press gets the
  // icid "home-bn".
  if (pageName && !isClick) record.pageType ??= `${selectedApp}-${pageName}`;
  if (channel) record.channel = `${PLATFORM}|${channel}`;
  if (isClick) record.icid = `${pageName}-${selectedApp}`;
  return context;
}
