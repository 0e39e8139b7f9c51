/*
 * Checks how call outcomes turn into the per-screen state that decides between content and retry.
 * Outcomes are fed in by hand, with no store or network.
 */
import { checkErr, type ErrRow, withOutcome } from "./errorMap";

const PLP = "plp_screen";
const PDP = "pdp_screen";
const call = (screen: string, route: string, succeeded: boolean, data?: object) => ({
  screen,
  route,
  succeeded,
  data,
});

test("a screen fails with the call that feeds it, and recovers with it", () => {
  const failed = withOutcome([], call(PLP, "/fetchProducts", false, { offset: 0 }));
  expect([checkErr(failed, PLP), checkErr(failed, PDP), checkErr([], PLP)]).toEqual([
    false,
    true,
    true,
  ]);
  const recovered = withOutcome(failed, call(PLP, "/fetchProducts", true));
  expect(checkErr(recovered, PLP)).toBe(true);
});

test.each([
  ["another call of the screen", PDP, "/product/notify", false, {}],
  ["recommendations", PLP, "/fetchProducts", false, { referer: "" }],
  ["the call of another screen", PLP, "/product", false, {}],
  ["a screen that isn't watched", "HomeScreen", "/cart", false, {}],
  ["a success while nothing has failed", PDP, "/product/ean", true, {}],
])("%s changes nothing", (_, screen, route, succeeded, data) => {
  const list: ErrRow[] = [];
  // `toBe` compares identity: an outcome that changes nothing must return the very same list, not
  // an equal copy.
  expect(withOutcome(list, call(screen, route, succeeded, data))).toBe(list);
});

test("the count of the bag says nothing about the bag", () => {
  const failed = withOutcome([], call("CartScreen", "/cart", false));
  // Paths are compared whole, so a route that merely mentions the cart can't clear the failure of
  // "/cart".
  expect(withOutcome(failed, call("CartScreen", "/user/cartCount", true))).toBe(failed);
});
