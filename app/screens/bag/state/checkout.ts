/*
 * Takes a press on the bag's checkout button through a chain of checks and opens the checkout, the
 * address form or a prompt. `gotoCheckout` lets one run through at a time and hands over to
 * `handOff`, which wants a signed-in shopper, a settled bag, no unavailable rows and a ready
 * profile, in this order. `openCheckout` then loads the saved addresses, matches one with the
 * delivery place in the store and finds out whether its pin or its fields need work first. The
 * first check that fails ends the run, and the next press starts from the top.
 */
import { abobeClickUnavailable } from "../../../analytics/pages/clicks";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { inStoreChoice } from "../../../api/standard";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { dispatch, getState } from "../../../store/holder";
import { getSavedAddress } from "../../../store/requests/sharedRequests";
import { setProfileValPopUp, showLoginModal } from "../../../store/signIn/loginSlice";
import { lacksDetails, profileValidation } from "../../../store/signIn/profileValidation";
import type { RootState } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { isSameId, toId } from "../../../utils/ids";
import { logError } from "../../../utils/logging/log";
import { parseErrfromList } from "../../../utils/text/messages";
import { getUserInfo } from "../../account/state/profileCalls";
import {
  type SavedAddress,
  setAddressConfirmedInfo,
  setlatLongVerified,
  setShowMapAtAddressChange,
} from "../../location/state/addressSlice";
import { isMapHidden } from "../../location/state/mapPin";
import { boughtRows, groupRows, isExpress, isFast, type SoldOut } from "./bagGroups";
import { bagSettled } from "./bagQueue";
import { analyticsPress, clickInBag } from "./bagReports";
import type { CartItem, CartRecord } from "./cartRecords";
import { deliveryPlace } from "./cartRequests";
import { getCartDeliveryModes } from "./globalExpress";

type Id = number | string;

type Start = {
  outOfStockProducts?: readonly SoldOut[];
  /** Run after the sign-in of a guest. */
  onLogin: () => void;
  /** Asks what is to become of the unavailable rows. */
  askToMove: () => void;
};

/** What the checkout opens with. */
export type CheckoutRouteParams = {
  /**
   * Taken from `totalprice`, so before the discounts on the whole bag.
   */
  totalPrice?: Id;
  /** How many pieces are in the bag, and in how many rows. */
  products?: number;
  cartList: number;
  /** The saved address that the order goes to. */
  parentAddressId?: Id;
  /** Its pin has to be confirmed first. */
  showGoogleMap: boolean;
  /** An order like this needs pins. */
  showEditGoogleMap?: boolean;
};

const screen = UIStrings.CHECKOUT_LABEL;
const open = (
  route: typeof ROUTE_NAMES.CHECKOUT | typeof ROUTE_NAMES.ADD_ADDRESS,
  params: object,
) => NavigationService.navigate(navigationRef, route, { ...params });

/** False when the shopper has to complete their details first, or nobody could say. */
export async function isProfileReady() {
  const { customerId, cartId } = getState().CoreUserReducer;
  // Has to finish before the store is read again below, or the check would judge the old details.
  await dispatch(getUserInfo({ customerId }));
  const { LoginReducer, ProfileReducer } = getState();
  // `Number` makes a text "0" count as unverified, though the text alone would be truthy.
  if (Number(LoginReducer.isProfileVerified)) return true;
  const { customer_mobile, id_customer, firstname, lastname, email } = ProfileReducer.userInfo;
  const errors = await dispatch(
    profileValidation({
      mobileNo: customer_mobile,
      custId: toId(id_customer),
      cartId,
      firstname,
      lastname,
      email,
    }),
  );
  // Without an answer the shopper is held back too, but no popup asks for details that may be
  // complete.
  if (!errors) return false;
  const isReady = !lacksDetails(errors);
  if (!isReady) dispatch(setProfileValPopUp(true));
  return isReady;
}

/** Only for a fast delivery it matters where the shopper is. */
export async function getStoredAdrress(state: RootState, rows: readonly CartItem[]) {
  const { customerId } = state.CoreUserReducer;
  const { latitude, longitude } = deliveryPlace(state);
  // One fast row is enough to send the coordinates.
  const place = rows.some(isFast) ? { latitude, longitude } : {};
  return getSavedAddress({ customerId, ...place });
}

/** The saved address to which the shopper already asked for deliveries. */
export function matchAddress(state: RootState, addresses: readonly SavedAddress[]) {
  const { expressDeliveryAddress: express } = state.CoreUserReducer;
  const chosen = toId(
    inStoreChoice(state) ? state.hyperlocalReducer.storeData.id_address : express.id_address,
  );
  // Compared as texts, so 560103 and "560103" are the same place.
  const isAt = ({ postcode }: SavedAddress) => String(postcode) === String(express.postcode);
  // The id wins over the pincode, which only counts when no saved address has that id. Both
  // searches first test that there is something to look for: two missing pincodes would otherwise
  // match as the text "undefined".
  return (
    addresses.find(({ id_address }) => chosen && isSameId(id_address, chosen)) ??
    addresses.find((address) => express.postcode && isAt(address))
  );
}

/** Whether one of the bag's ways of delivery asks for a pin on the map. */
export function needsPin({ AddressReducer }: RootState, rows: readonly CartItem[]) {
  const { showSessionMap, latLongConfig: rules } = AddressReducer;
  const { hasExpress, hasHyper, hasStandard } = getCartDeliveryModes(rows);
  // A rule counts only if the bag has its way of delivery: with standard rows alone,
  // `rules.express` changes nothing.
  const asks = [
    hasExpress && rules.express,
    hasHyper && rules.hyperlocal,
    hasStandard && rules.standard,
  ];
  return !!showSessionMap && asks.some(Boolean);
}

/**
 * Only errors at these paths make an address wrong; one at "/email", for example, doesn't.
 */
const ADDRESS_FIELDS = [
  "/lastname",
  "/firstname",
  "/address1",
  "/address2",
  "/city",
  "/mobile",
  "/postcode",
];

/** An address that nobody has checked yet is checked now. It passes when nobody can tell. */
export async function isAddressWrong(address: SavedAddress) {
  const { firstname, lastname, phone_mobile: mobile, address1, address2, city, postcode } = address;
  const errors = await dispatch(
    profileValidation({
      custId: getState().CoreUserReducer.customerId,
      firstname,
      lastname,
      mobile,
      address1,
      city,
      postcode,
      addressValidation: true,
      ...(address2 && { address2 }),
    }),
  );
  return errors?.some(({ instancePath }) => ADDRESS_FIELDS.includes(instancePath)) ?? false;
}

export async function openCheckout(bag: CartRecord, rows: readonly CartItem[]) {
  // The match and the route params below all use this one snapshot, even if the store changes
  // while the addresses load.
  const state = getState();
  const answer = await getStoredAdrress(state, rows);
  if (!answer?.success) {
    showToast(parseErrfromList(answer?.msg), "error");
    return;
  }
  const addresses = answer.results?.[0]?.addresses ?? [];
  const address = matchAddress(state, addresses);
  const isPinNeeded = needsPin(state, rows);
  dispatch(setShowMapAtAddressChange(isPinNeeded));
  // `parentAddressId` and `showEditGoogleMap` are left out, not set to undefined, when there is no
  // match or the map is switched off.
  const params: CheckoutRouteParams = {
    totalPrice: bag.totalprice,
    products: state.HomeReducers.cartCount.cartMetaInfo?.productCount,
    cartList: rows.length,
    showGoogleMap: false,
    ...(address && { parentAddressId: address.id_address }),
    ...(state.AddressReducer.showSessionMap && { showEditGoogleMap: isPinNeeded }),
  };

  const { postcode, id_address } = state.CoreUserReducer.expressDeliveryAddress;
  // A known place without a saved address needs a new one. If addresses exist but no place is
  // known, the checkout opens without `parentAddressId`.
  if (addresses.length === 0 || (!address && (postcode || id_address))) {
    // `isExpreess` is also true for a bag without fast rows when nothing is saved at all; with
    // saved addresses that merely don't match, it takes an express row.
    open(ROUTE_NAMES.ADD_ADDRESS, {
      isNotShowGoogleMap: isMapHidden(isPinNeeded),
      screen,
      from: screen,
      isHyperLocal: !!inStoreChoice(state)?.store?.storeId,
      isDefault: true,
      isExpreess: rows.some(isExpress) || (!rows.some(isFast) && addresses.length === 0),
      checkouParams: params,
    });
    return;
  }

  // Without an address there is no pin to confirm, so the pin then counts as verified.
  const isPinMissing = !!address && !isMapHidden(isPinNeeded, address);
  dispatch(setlatLongVerified(!isPinMissing));
  // 0, "0" and null lead to the check. A missing flag becomes NaN, which isn't 0, and goes on as
  // confirmed.
  if (address && Number(address.address_verified) === 0) {
    // Emptied before the wait, so that "confirmed" from an earlier address doesn't linger; it
    // stays empty even if the check passes.
    dispatch(setAddressConfirmedInfo(""));
    if (await isAddressWrong(address)) {
      const isNotShowGoogleMap = isMapHidden(isPinNeeded, address);
      open(ROUTE_NAMES.ADD_ADDRESS, {
        addressData: address,
        screen,
        isNotShowGoogleMap,
        isHyperLocal: false,
      });
      return;
    }
  } else if (address) {
    dispatch(setAddressConfirmedInfo("confirmed"));
  }
  // Overrides the false in `params`, which was set before the pin was looked at.
  open(ROUTE_NAMES.CHECKOUT, { ...params, showGoogleMap: isPinMissing });
}

async function handOff({ outOfStockProducts, onLogin, askToMove }: Start) {
  if (!getState().CoreUserReducer.isLoggedIn) {
    dispatch(showLoginModal({ page: "checkout page", doAction: onLogin }));
    return;
  }
  // Changes still in the queue could alter the rows, so the bag is read from the store only after
  // this.
  if (!(await bagSettled())) {
    showToast();
    return;
  }
  // The bag screen's own copy, as `cartData` may hold something bought past the bag.
  const [bag] = getState().CartReducers.mainCartData;
  const rows = bag?.products ?? [];
  if (!bag || rows.length === 0) return;
  // Reported before the rows are sorted out, so a press that ends at unavailable rows counts as
  // well.
  analyticsPress("checkout cta", rows, "checkout");
  clickInBag(ADOBE_LINK_NAME.CHECKOUT);
  const groups = groupRows(rows, outOfStockProducts);
  if (groups.unavailableRows.length > 0) {
    askToMove();
    abobeClickUnavailable(groups.unavailableRows);
    return;
  }
  // The row count and the delivery modes in `openCheckout` come from the bought rows, while the
  // total comes from the whole bag.
  if (await isProfileReady()) await openCheckout(bag, boughtRows(groups));
}

/**
 * Shared by all callers, as it belongs to the module. It is set before the first wait, so a second
 * press can't slip in between.
 */
let isRunning = false;

/** Leads from the bag to the checkout, or to what is missing for it. Presses on the way there change nothing. */
export async function gotoCheckout(start: Start) {
  if (isRunning) return;
  isRunning = true;
  try {
    await handOff(start);
  } catch (error) {
    // An error ends here: the caller's promise still resolves, and the shopper stays where they
    // are.
    logError(error, "gotoCheckout");
  } finally {
    // Runs after early returns and errors too; otherwise one failed press would block the button
    // until a restart.
    isRunning = false;
  }
}
