/*
 * Drives the monogram editor on screen against a test back end and checks what it shows, requests
 * and hands on. openEditor renders it with a fake navigation and returns helpers that type, press
 * and look up calls; one test skips the screen and asks openingDesign directly. The helpers wait
 * until the app has settled, so the tests can assert right after them. The test of late answers
 * avoids press on purpose, since it needs two requests open at once.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { catalogue, type Product } from "../../../../backend/catalogue/catalogue";
import { productRecord } from "../../../../backend/catalogue/record";
import { startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { ROUTE_NAMES } from "../../../navigation/routes";
import type { Navigation } from "../../../navigation/service";
import { ensureRegistered } from "../../../store/session/device";
import { showToast } from "../../../utils/device/toast";
import { MonogramUI } from "../MonogramUI";
import { getMonogramCartImageUpload } from "../state/imageUploads";
import { type MonogramEditorParams, openingDesign } from "./design";

// Jest lifts these mocks above the imports, so the editor gets them although they stand below. The
// rest of the library stays real; just the two hooks are replaced, as no navigation container is
// rendered.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // addListener has to return a function, since callers use it to unsubscribe.
  useNavigation: () => ({ addListener: () => () => {}, isFocused: () => true }),
  useFocusEffect: () => {},
}));
jest.mock("../PersonalizeToolbar", () => ({ PersonalizeToolbar: () => null }));
// Automatic mocks: showToast becomes a recorder that a test below inspects.
jest.mock("../../../utils/device/toast");
jest.mock("../../../utils/logging/log");

/**
 * The cast hides an unknown id from the compiler, so the ids below must exist in the catalogue.
 */
const record = (id: number) => productRecord(catalogue.byId(id) as Product);
const [SHIRT, T_SHIRT, DV_SHIRT] = [record(190001), record(190011), record(490001)];
const [ZOOM, PREVIEW] = ["/stitching/GetCustom", "/stitching/GetCustomPreview"];

async function openEditor(params: MonogramEditorParams) {
  const app = await startWithBackEnd();
  const dispatch = jest.fn();
  const getState = () => ({ routeNames: [ROUTE_NAMES.PREVIEW_SCREEN_UI], routes: [] });
  // Holds just the members given here, hence the cast through unknown. getParent returns nothing,
  // which makes this the outermost navigator.
  const navigation = { dispatch, getState, getParent: () => {} } as unknown as Navigation;
  show(<MonogramUI navigation={navigation} route={{ key: "", name: "", params }} />, app);
  await act(app.settled);
  return {
    ...app,
    // Undefined as long as nothing was dispatched, which is how a test shows that the editor
    // stayed where it was.
    handedOn: () => dispatch.mock.lastCall?.[0].payload.params,
    sentTo: (path: string) => app.sent.filter((call) => call.path === path),
    // changeText replaces the whole value, so "rk" arrives as one change and not letter by letter.
    async type(text: string) {
      fireEvent.changeText(screen.getByLabelText("Enter Initials"), text);
      await act(app.settled);
    },
    async press(text: string) {
      fireEvent.press(screen.getByText(text));
      await act(app.settled);
    },
  };
}

// Each row holds the product, the typed text, the value that must remain and the line that must be
// on show.
test.each([
  [SHIRT, "r1k", "R1K", "Alphanumeric (3/3)"],
  [SHIRT, "r-k", "A", "No special characters"],
  [SHIRT, "", "", "Alphanumeric (0/3)"],
  [T_SHIRT, "rk", "RK", "Alphanumeric (2/2)"],
  [T_SHIRT, "r1", "A", "No special characters/digits"],
])("initials, case %#", async (pdpData, typed, kept, line) => {
  const editor = await openEditor({ pdpData });
  // Gives the field a value to keep: when "r-k" is refused, the "A" from here must still stand.
  await editor.type("a");
  await editor.type(typed);
  expect(screen.getByLabelText("Enter Initials").props.value).toBe(kept);
  expect(screen.getByText(line)).toBeTruthy();
});

// A name or a number finds the font. "Cinzel" isn't in the shirt's list and gives undefined
// instead of the first font, while an empty name counts as none and gives the first, 7.
test.each([
  [SHIRT, "Nolan", 4],
  [SHIRT, "2", 2],
  [SHIRT, "Cinzel", undefined],
  [DV_SHIRT, "Prata", 13],
  [DV_SHIRT, "", 7],
])("a line's font is marked in the product brand's list, case %#", (pdpData, font, pattern) => {
  expect(openingDesign({ pdpData, cartData: { monogram_font: font } }).pattern).toBe(pattern);
});

test("asks for what is missing before any request, then hands on a preview that can be stored", async () => {
  const editor = await openEditor({ pdpData: T_SHIRT, selectedPdpSize: "M" });
  // One letter is below a T-shirt's least of 2, and no placement is chosen, so both messages are
  // due.
  await editor.type("r");
  await editor.press("PROCEED");
  expect(screen.getByText("Please enter two initials")).toBeTruthy();
  expect(screen.getByText("Please select placement")).toBeTruthy();
  expect(editor.sentTo(PREVIEW)).toEqual([]);

  await editor.type("rk");
  for (const text of ["LEFT SLEEVES", "maroon", "PROCEED"]) await editor.press(text);
  // The default lets the destructuring pass when no request went out, so the test fails at the
  // comparison of the body.
  const [{ body, headers } = {} as never] = editor.sentTo(PREVIEW);
  // No font was pressed: 4 is the one the editor opened with. "LEFT SLEEVES" isn't the left chest,
  // so its code is "2".
  const design = { text: "RK", Pattern: 4, color: "maroon", placement: "2", type: 3 };
  expect(body).toEqual({ sku: T_SHIRT.StyleCode, ...design });
  // The exact list makes the test fail as soon as any further header goes along.
  expect([...headers.keys()]).toEqual(["accept", "content-type"]);
  const { previewImageOutputData: image, ...rest } = editor.handedOn();
  // The params carry no shopId, so the 2 comes from the product.
  expect(rest).toMatchObject({ txtString: "RK", selectedCartSize: "M", shopId: 2 });

  await act(async () => void (await editor.store.dispatch(ensureRegistered())));
  expect(await getMonogramCartImageUpload(T_SHIRT, image)).toBe(image);
  // Only the host differs from the accepted picture, so the refusal must depend on it.
  const foreign = image.replace("localhost", "elsewhere.example");
  expect(await getMonogramCartImageUpload(T_SHIRT, foreign)).toBeUndefined();
});

test("what was missing stays asked for until it is chosen, and clearing asks for nothing new", async () => {
  const editor = await openEditor({ pdpData: SHIRT });
  await editor.type("rk");
  // At PROCEED only the placement is missing. Clearing then empties font and thread too, but these
  // weren't missing at that time and must not be asked for.
  for (const text of ["PROCEED", "Clear selection"]) await editor.press(text);
  expect(screen.getByText("Please select placement")).toBeTruthy();
  expect(screen.queryByText("Please select font")).toBeNull();
  for (const text of ["LEFT CHEST", "Clear selection"]) await editor.press(text);
  expect(screen.queryByText("Please select placement")).toBeNull();
});

// An answer without a picture, one whose address has a scheme that isn't a web address, and one
// that is a page of HTML.
test.each([{}, { bimage: "javascript:alert(1)" }, "<html>"])(
  "the preview answer %j gets a message",
  async (answer) => {
    const cartData = { monogram_initials: "RK" };
    // Initials and placement are filled in beforehand, so PROCEED gets past the checks and sends
    // the request.
    const editor = await openEditor({ pdpData: SHIRT, cartData, imagePosition: 4 });
    editor.answer(PREVIEW, () => answer);
    await editor.press("PROCEED");
    expect(showToast).toHaveBeenLastCalledWith(expect.any(String), "error");
    expect(editor.handedOn()).toBeUndefined();
  },
);

test("a late close-up doesn't replace a newer one; clearing keeps the spot", async () => {
  const editor = await openEditor({ pdpData: SHIRT, imagePosition: "left chest" });
  const waiting: ((answer: unknown) => void)[] = [];
  // Holds back each answer and keeps its resolver in the order of the requests: gold is 0, green
  // is 1.
  editor.answer(ZOOM, () => new Promise((resolve) => waiting.push(resolve)));
  for (const text of ["gold", "green"]) fireEvent.press(screen.getByText(text));
  await screen.findByText("green");
  await act(async () => {
    // Requests go out asynchronously, so this gives way to the event loop until both have arrived.
    while (waiting.length < 2) await new Promise(setImmediate);
    waiting[1]?.({ bimage: "https://pictures.example/green" });
    // Lets the newer answer reach the screen before the older one comes in; otherwise the order
    // would not be tested.
    await new Promise((resolve) => setTimeout(resolve, 20));
    waiting[0]?.({ bimage: "https://pictures.example/gold" });
    await editor.settled();
  });
  expect(JSON.stringify(screen.toJSON()).match(/pictures\.example\/\w+/)?.[0]).toMatch(/green/);

  editor.passOn();
  await editor.press("Clear selection");
  await editor.type("r");
  // "1" is left over from the left chest that the editor opened with. The empty text shows that
  // the typed "r" alone asked for no new close-up.
  const cleared = { text: "", Pattern: "", color: "", placement: "1" };
  expect(editor.sentTo(ZOOM).at(-1)?.body).toMatchObject(cleared);
});
