/*
 * Shows the product page as a scanned tag opens it, and checks which requests go out: a claim has
 * to wait for its product, and a link without an ean or a product id asks for no product at all.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { ProductDetailScreen } from "../productPage/ProductDetailScreen";

// Empty modules take the place of native ones, which can't run in the test environment.
jest.mock("expo-audio", () => ({}));
jest.mock("expo-video", () => ({}));
jest.mock("react-native-webview", () => ({}));

test("the claim waits for a product that comes after the intro, and names it", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  const claims = () => app.sent.filter(({ path }) => path === "/product/claimpoints");
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  app.answer("/product/ean", () => held);
  const params = { brandShopId: 2, isQrProduct: true, urlParams: { ean: "8900001010012" } };
  // The real settled() would wait for the answer that is held back here, so the screen gets one
  // that returns at once.
  await showScreen({ ...app, settled: async () => {} }, ProductDetailScreen, params);

  fireEvent.press(await screen.findByText("Claim Loyalty Points", {}, { timeout: 20_000 }));
  expect(claims()).toEqual([]);
  answer();
  await act(app.settled);

  expect(await screen.findByText("50 loyalty points credited!")).toBeTruthy();
  // The claim carries the id that came with the late answer, not the empty one from before.
  expect(claims().map(({ body }) => String(body.productId))).toEqual(["101001"]);
}, 60_000);

test("a tag's link without its number is an unknown tag", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  // Without an ean and with 0 as its id, useProductPage falls back to LOST and sets the error
  // itself.
  const params = { productId: 0, brandShopId: 2, isQrProduct: true, urlParams: { code: "A1" } };
  await showScreen(app, ProductDetailScreen, params);

  expect(await screen.findByText("Alterations", {}, { timeout: 20_000 })).toBeTruthy();
  expect(screen.queryByText("Similar Items")).toBeNull();
  await act(app.settled);
  expect(app.sent.filter(({ path }) => path.startsWith("/product/"))).toEqual([]);
}, 60_000);
