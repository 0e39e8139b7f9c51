/*
 * Runs the store choice against a test back end, and compares the Redux state with the copy on the
 * device. Each test starts with the app set up and the device's entry deleted. The tests dispatch
 * the thunks that change a choice, then look at which brands are on, at what `inStoreChoice` and
 * `region` make of it, or at the saved entry.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { inStoreChoice, region } from "../../../api/standard";
import { dispatch, getState } from "../../../store/holder";
import { performLogout } from "../../../store/signIn/logout";
import { asDefaultRequest, editAddressApi, getAddressListApi } from "./addressCalls";
import { setBrandStoreToggle, setLocatedPostCode } from "./hyperlocalSlice";
import { enterStore, getCurrentStore, switchOffLapsed, switchStoreMode } from "./storeChoice";
import { changeEntry, deleteEntry } from "./storeEntry";
import { storeExpressDeliveryAddress } from "./userLocation";

/**
 * An empty change gives the entry as it stands, and waits its turn behind writes that are still
 * under way.
 */
const savedEntry = () => changeEntry(() => ({}));

let app: Awaited<ReturnType<typeof startWithBackEnd>>;
beforeEach(async () => {
  app = await startWithBackEnd();
  await deleteEntry();
});
afterEach(() => app.settled());

const HOME = { address: "14, 2nd Cross", id_address: 501, postcode: "560038" };
const brandsOn = () =>
  Object.entries(getState().hyperlocalReducer.brandStoreData).flatMap(([brand, { enabled }]) =>
    enabled ? [brand] : [],
  );

test("brands keep their stores for one place, and lose them for another", async () => {
  await dispatch(enterStore("bn", { storeId: 1 }, HOME));
  // Only the case of the address differs, so `bn` keeps its store; Saket then switches both off.
  await dispatch(enterStore("nq", { storeId: 401 }, { ...HOME, address: "14, 2ND CROSS" }));
  expect(brandsOn()).toEqual(["bn", "nq"]);
  await dispatch(enterStore("gr", { storeId: 701 }, { address: "Saket", postcode: "110017" }));
  expect(brandsOn()).toEqual(["gr"]);

  // Ignored, since `gr` is on: the postcode stays that of the chosen place.
  dispatch(setLocatedPostCode("400050"));
  expect(getState().hyperlocalReducer.postcode).toBe("110017");
});

// The limit lies between 47.9 and 48.1 hours; a choice without a date doesn't lapse.
test.each([
  [47.9, true],
  [48.1, false],
  [undefined, true],
])("a choice switched on %s hours ago is used by requests: %s", async (hours, isUsed) => {
  await dispatch(enterStore("bn", { storeId: 1 }, HOME));
  const since =
    hours === undefined ? hours : new Date(Date.now() - hours * 3_600_000).toISOString();
  // Puts the date into the state only; `enterStore` gives none.
  dispatch(setBrandStoreToggle({ brand: "bn", enabled: true, hyperlocalActiveDate: since }));
  // There is no promise to await: the state changes at once, and `savedEntry` queues behind the
  // write to the device.
  dispatch(switchOffLapsed());
  expect(Boolean(inStoreChoice(getState()))).toBe(isUsed);
  expect((await savedEntry()).bn?.enabled).toBe(isUsed);
});

test("a link's store becomes the choice of the link's brand only", async () => {
  // No store comes of this id, so no brand is turned on.
  await dispatch(getCurrentStore("gr", "99999"));
  expect(brandsOn()).toEqual([]);
  await dispatch(getCurrentStore("gr", "701"));
  expect(brandsOn()).toEqual(["gr"]);
  // The choice holds its postcode as `toId` gives it, here a number.
  expect(inStoreChoice(getState(), "gr")).toMatchObject({
    store: { storeId: 701 },
    postcode: 560038,
  });
});

test("the region of a store ends with the store", async () => {
  await app.signIn();
  const place = { address: "Colaba", postcode: "400005" };
  // `MH` is the region handed over with the store; once the store is off, `region` answers `KA`
  // instead.
  await dispatch(enterStore("bn", { storeId: 4 }, place, "MH"));
  expect(region(getState())).toBe("MH");
  await dispatch(switchStoreMode("bn", false));
  expect(region(getState())).toBe("KA");

  await dispatch(getCurrentStore("bn", "1")); // a link doesn't tell the region
  expect(region(getState())).toBe("UL");
  await dispatch(switchStoreMode("bn", false));
  expect(region(getState())).toBe("KA");
});

test("the region follows the place for express orders, also when that doesn't tell it", async () => {
  await app.signIn();
  const bandra = { latitude: 19.0596, longitude: 72.8295, postcode: "400050" };
  await storeExpressDeliveryAddress(bandra);
  expect(region(getState())).toBe("MH");
  // The position is the same as before, so `DL` can only come from the region given with the
  // place.
  await storeExpressDeliveryAddress({ ...bandra, region: "DL" });
  expect(region(getState())).toBe("DL");
});

test("an address keeps its pin and its store through an edit; signing out forgets the store", async () => {
  await app.signIn();
  await dispatch(getAddressListApi(1001));
  const [before] = getState().AddressReducer.addressList;
  if (!before) throw new Error("The customer has no address");
  await dispatch(enterStore("bn", { storeId: 1 }, { ...HOME, latitude: 1, longitude: 2 }));
  const answer = await dispatch(editAddressApi(1001, 501, asDefaultRequest(before)));
  await app.settled();

  const id_address = answer?.newAddressId;
  expect(id_address).not.toBe(501);
  // Everything but the id must match, the pin included.
  expect(getState().AddressReducer.addressList[0]).toEqual({ ...before, id_address });
  expect(inStoreChoice(getState())).toMatchObject({ id_address });
  expect(getState().CoreUserReducer.expressDeliveryAddress).toMatchObject({ id_address });
  expect(await savedEntry()).toMatchObject({ id_address });

  await dispatch(performLogout());
  expect(await savedEntry()).toEqual({});
});
