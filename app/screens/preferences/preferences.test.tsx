/*
 * Drives the preferences screen against a test back end, then checks the form's conversions by
 * themselves. The first test is one long path: a failed load, a retry, choices, a failed save, a
 * second save, and a fresh visit. Its steps build on each other's state, so their order matters.
 * The later tests call the conversion functions directly and need no screen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import * as v from "valibot";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { WebView } from "../../components/media/WebView";
import { UIStrings } from "../../config/uiStrings";
import { toast } from "../../platform/toast";
import { profilesReader } from "../account/state/profileSlice";
import { setPrimeAiRecomSize } from "../productPage/state/primeAiSlice";
import { ShopPreferencesScreen } from "./ShopPreferencesScreen";
import { changeOf, formOf, stringToBoolean } from "./state/form";

// The web view renders nothing here, so the test plays the size service itself by firing "error"
// and "message" events on the element.
jest.mock("../../components/media/WebView", () => ({ WebView: () => null }));
jest.setTimeout(30_000);

const choice = (role: string, name: string) => screen.getByRole(role, { name });

test("preferences are saved and found again, and a failure loses nothing", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  const press = async (name: string) => {
    fireEvent.press(choice("button", name));
    await act(app.settled);
  };
  // Advice is already in the store before the screen opens. The save below expects "M", so this
  // value must not be what is sent.
  app.store.dispatch(setPrimeAiRecomSize("NONE")); // some product page's advice
  app.answer("/user/preference", noConnection);
  const { isLeft } = await showScreen(app, ShopPreferencesScreen);
  expect(screen.queryByText(UIStrings.UPDATE_PREFERRENCE)).toBeNull();
  app.passOn();
  await press("Retry");

  fireEvent.press(choice("radio", "Women's"));
  await press(UIStrings.FIND_MY_SIZE);
  const page = () => screen.UNSAFE_getByType(WebView);
  const url = page().props.source.uri;
  expect(url).toContain("productid=virtual-help-2");
  fireEvent(page(), "error", { nativeEvent: {} });
  await press("Retry");
  // Two answers arrive, one with another address and one with the page's own. The save must carry
  // the size of the second.
  fireEvent(page(), "message", { nativeEvent: { data: "XL,", url: "https://other.example" } });
  fireEvent(page(), "message", { nativeEvent: { data: "M,", url } });
  fireEvent.press(choice("checkbox", "Dresses"));
  fireEvent.press(choice("checkbox", "Navy"));
  app.answer("/user/shopPreference", noConnection);
  await press(UIStrings.UPDATE_PREFERRENCE);
  expect(toast).toHaveBeenLastCalledWith("error", expect.any(String));
  app.passOn();
  await press(UIStrings.UPDATE_PREFERRENCE);
  expect(isLeft()).toBe(true);
  expect(app.sent.findLast(({ path }) => path === "/user/shopPreference")?.body).toMatchObject({
    dateOfBirth: "1992-08-14",
    genderCategories: [{ gender: "Women", categories: ["Dresses"] }],
    sizes: "M",
    colors: "Navy",
    operationType: "add",
  });

  // Mounting again drops the component state of the first visit, so the checks below can't pass on
  // leftovers from it.
  screen.unmount();
  await showScreen(app, ShopPreferencesScreen);
  expect(choice("radio", "Women's")).toBeChecked();
  expect(choice("checkbox", "Dresses")).toBeChecked();
  expect(choice("checkbox", "Navy")).toBeChecked();
});

// " Red , Blue," splits into three parts; trimming and dropping the blank one gives "Red,Blue".
// The chosen "Girls" has no group in the record, which only knows "Men", so it is sent with an
// empty list.
test("a stored record without a date takes the profile's, and a line without categories is kept", () => {
  const genderCategories = [{ gender: "Men", categories: ["Jeans"] }];
  const stored = {
    DateOfBirth: "0000-00-00",
    genderCategories,
    color: " Red , Blue,",
    occasion: "Work",
  };
  const form = formOf(stored, { birthday: "1990-01-02" });
  expect(changeOf({ ...form, inputGenders: ["Girls"] }, stored)).toEqual({
    dateOfBirth: "1990-01-02",
    genderCategories: [{ gender: "Girls", categories: [] }],
    sizes: "",
    occasion: "Work",
    colors: "Red,Blue",
    operationType: "update",
  });
});

// Strings count as true only when they spell "true" in some letter case, while other values go by
// truthiness. That is why the number 1 locks the date and the string "1" does not.
test.each([
  ["TRUE", true],
  [1, true],
  ["false", false],
  ["1", false],
  [undefined, false],
])("a date of birth with dob_updated %p is locked: %p", (dob_updated, isLocked) => {
  const [profile] = v.parse(profilesReader, [{ dob_updated }]) ?? [];
  expect(stringToBoolean(profile?.dob_updated)).toBe(isLocked);
});
