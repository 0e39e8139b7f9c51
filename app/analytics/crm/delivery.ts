/*
 * Reports express delivery choices, the shopper's place and visits to store pages to the CRM. The
 * express reporters come from one factory: it first looks up the place for the given position,
 * then joins it with the store's details and sends both under the given brand's property names.
 * The other reporters get their details ready-made and make no look-up.
 */
import { locationStoreData, type Position } from "../../api/maps";
import { type Brand, brandEvent, type EventKey, report, Source, send } from "./events";
import { ofBrand } from "./names";

type Store = {
  gender?: unknown;
  storeId?: unknown;
  phone_number?: unknown;
  store_manager_contact?: unknown;
  address?: unknown;
  is_express_delivery_flag?: unknown;
  timeLineMsg?: unknown;
};
/** Where the shopper is, and the store from which express orders come. */
type StoreSelection = Partial<Position> & { store?: Store | null };

/**
 * Spread under the given position, so that a coordinate the selection lacks becomes an empty
 * string. A key that is present but undefined would still override it.
 */
const NOWHERE = { latitude: "", longitude: "" };

/**
 * The store is split off, and whatever else the selection holds goes to the look-up as the
 * position. Without a store its properties are undefined and filterObject drops them, but Pilot
 * still goes out as "No": "Yes" needs both the express flag and a timeLineMsg.
 */
const expressEvent = (operation: string, event: EventKey) =>
  report(operation, async ({ store, ...position }: StoreSelection, brand: Brand) => {
    const { pincode, city, state } = await locationStoreData({ ...NOWHERE, ...position });
    send(
      event,
      brand,
      ofBrand(brand, {
        UserPinCode: pincode,
        UserCity: city,
        UserState: state,
        UserArea: city,
        Category: store?.gender,
        StoreID: store?.storeId,
        StoreCallBack: store?.phone_number,
        StoreManagerDetails: store?.store_manager_contact,
        StoreLocation: store?.address,
        Pilot: store?.is_express_delivery_flag && store.timeLineMsg ? "Yes" : "No",
        Source,
      }),
    );
  });
export const CTExpressDeliveryClickedON = expressEvent(
  "CTExpressDeliveryClickedON",
  "ExpressDeliveryON",
);
export const CTExpressDeliveryClickedOFF = expressEvent(
  "CTExpressDeliveryClickedOFF",
  "ExpressDeliveryOFF",
);
export const CTExpressDeliveryStoreChange = expressEvent(
  "CTExpressDeliveryStoreChange",
  "ExpressStoreChange",
);

/**
 * Called as (city, state, brand). The last argument is always read as the brand, so an unknown
 * city or state must be passed as undefined, not left out.
 */
export const CTUsersLocation = brandEvent(
  "CTUsersLocation",
  "UserLocation",
  (city?: string, state?: string) => ({ City: city, State: state, Source }),
);

type StorePage = Pick<Store, "storeId" | "phone_number" | "address" | "store_manager_contact"> & {
  pincode?: unknown;
  city?: unknown;
};

export const CTStoreClicked = brandEvent("CTStoreClicked", "StoreClicked", (store: StorePage) => ({
  PinCode: store.pincode,
  City: store.city,
  State: store.city,
  Area: store.city,
  StoreID: store.storeId,
  StoreCallBack: store.phone_number,
  StoreLocation: store.address,
  StoreManagerDetails: store.store_manager_contact,
  Source,
}));
