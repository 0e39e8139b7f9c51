/*
 * These tests render the strip container on a given screen and fill the store afterwards, so
 * messages reach a component that is already mounted. They check which messages a screen shows,
 * what closing one does to the others, and how a message leaves when its countdown ends. The last
 * table calls the headline's shopper rule directly, without rendering.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { type PromoStripEntry, setPromoStripList } from "../state/promoSlice";
import { PromoStripContainer } from "./PromoStrip";
import { isForShopper } from "./PromotionHeadline";

/**
 * The range spans the test run, so a message with these dates isn't left out for its time.
 */
const live = { startDate: "2020-01-01", endDate: "2099-01-01" };

function strips(screenName: string, data: PromoStripEntry[]) {
  const { store } = show(<PromoStripContainer screenName={screenName} />, { brand: "tlm" });
  // Returned to the caller so that a test can replace the messages later. The act call lets React
  // finish rendering before the next assertion, and void keeps the dispatch result out of its
  // callback's return value.
  const list = (data: PromoStripEntry[]) =>
    act(() => void store.dispatch(setPromoStripList({ brandKey: "tlm", data })));
  list(data);
  return list;
}

test.each<[screenName: string, texts: string[]]>([
  [ROUTE_NAMES.TAB_HOME, ["Home"]],
  [ROUTE_NAMES.BLP, ["All", "Landing"]],
  [ROUTE_NAMES.CLP, ["Landing"]],
  [ROUTE_NAMES.PLP, ["List"]],
  [ROUTE_NAMES.WEDDING, []],
])("the messages of %s", (screenName, texts) => {
  // The last two messages are expected on no screen: one is marked as hidden and the other has no
  // dates. Both set homePage and plp, so they would turn up in the home and list rows if those
  // checks were missing.
  strips(screenName, [
    { ...live, textApp: "Home", homePage: true },
    { ...live, textApp: "All", allBrandPages: true },
    { ...live, textApp: "Landing", blpOrClp: true },
    { ...live, textApp: "List", plp: true },
    { ...live, textApp: "Hidden", showSection: "hide", homePage: true, plp: true },
    { textApp: "Undated", homePage: true, plp: true },
  ]);
  // A text's children can be an array of pieces or one string. Pieces are joined, and a string,
  // which has no join, is taken as it is.
  expect(
    screen.queryAllByText(/\w/).map(({ props }) => props.children.join?.("") ?? props.children),
  ).toEqual(texts);
});

test("closing one message closes all that can be closed", () => {
  const home = { ...live, homePage: true };
  strips(ROUTE_NAMES.TAB_HOME, [
    { ...home, textApp: "Stays" },
    { ...home, textApp: "Goes", withClose: true },
    { ...home, textApp: "Goes too", withClose: true },
  ]);
  fireEvent.press(screen.getAllByRole("button", { name: "Close" })[0] as never);
  expect(screen.getByText("Stays")).toBeOnTheScreen();
  // One query covers both closable messages: it gives null only when neither is left, and throws
  // if both still match.
  expect(screen.queryByText(/Goes/)).toBeNull();
});

test("a message goes with its countdown, and another one may take its place", () => {
  jest.useFakeTimers();
  const deal = { ...live, homePage: true, enablePromoTimer: true, endInLabel: "ignore-empty" };
  // The end lies 1.5 seconds ahead, and advancing the clock by 3 seconds passes it. It is spread
  // after the deal so that it replaces the end in 2099.
  const endDate = new Date(Date.now() + 1500).toISOString();
  const list = strips(ROUTE_NAMES.TAB_HOME, [{ ...deal, endDate, textApp: "Ends" }]);
  expect(screen.queryByText("ignore-empty")).toBeNull();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText("Ends")).toBeNull();
  list([{ ...deal, textApp: "Next" }]);
  expect(screen.getByText("Next")).toBeOnTheScreen();
  jest.useRealTimers();
});

// Each row gives a message, the shopper's earlier orders and the expected answer. With
// genericDevice an order on any platform rules the shopper out, so mobile gives false. With only
// appDevice just an app order counts, so mobile gives true and app gives false. Undefined orders
// fall back to an empty record, which makes a guest a new shopper.
test.each<[string, PromoStripEntry, { app?: boolean; mobile?: boolean } | undefined, boolean]>([
  ["anybody", { genericDevice: true }, { app: true }, true],
  ["a guest", { messageType: "first-user", genericDevice: true }, undefined, true],
  [
    "who ordered elsewhere",
    { messageType: "first-user", genericDevice: true },
    { mobile: true },
    false,
  ],
  [
    "who didn't order in the app",
    { messageType: "first-user", appDevice: "app" },
    { mobile: true },
    true,
  ],
  ["who ordered in the app", { messageType: "first-user", appDevice: "app" }, { app: true }, false],
])("a headline for %s", (_, entry, firstOrderByPlatform, isFor) => {
  expect(isForShopper(entry, { firstOrderByPlatform })).toBe(isFor);
});
