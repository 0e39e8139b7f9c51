/*
 * Drives the review list, the review form and their thunks through the app's store and a test back
 * end. Each test that needs the app calls start, which signs in and adds helpers for loading and
 * pressing. A failure is staged with app.answer for one path and lifted with app.passOn before the
 * same action is tried again. Outcomes are read from the requests sent, the store's list or the
 * rendered screen.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { FlatList } from "react-native";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { ImagePickerModal } from "../../components/overlays/ImagePickerModal";
import { UIStrings } from "../../config/uiStrings";
import { toast } from "../../platform/toast";
import { MyReviewsScreen } from "./MyReviewsScreen";
import { checkValidaion } from "./state/draft";
import { getMoreReviews, getReviewDetailApi, getReviewListApi } from "./state/reviewCalls";
import { WriteReviewScreen } from "./WriteReviewScreen";

// Jest allows five seconds by default; these tests mount whole screens and go through several
// requests in a row.
jest.setTimeout(30_000);

const customerId = 1001;

async function start() {
  const app = await startWithBackEnd();
  await app.signIn();
  // Drops calls recorded during the sign-in, so that checks on mocks such as toast see only what
  // the test itself caused.
  jest.clearAllMocks();
  // A function and not a value, because the store replaces its state and an array kept from before
  // would be out of date.
  const list = () => app.store.getState().UserReviewReducer.userReviewList;
  const load = (searchOrderId = "", brandShopId = 0) =>
    app.store.dispatch(getReviewListApi({ customerId, searchOrderId, brandShopId }));
  return {
    ...app,
    list,
    load,
    // Gives false when the load fails, and otherwise the first line that the search found.
    firstOf: async (order: string) => (await load(order)) && list()[0],
    // Waiting inside act lets the updates that follow a request be rendered before the next check.
    async press(element: Parameters<typeof fireEvent.press>[0]) {
      fireEvent.press(element);
      await act(app.settled);
    },
  };
}

const { ATLEAST_FIVE_CHARACTERS: SHORT, VALID_COMMENT_ERROR, VALID_TITLE_ERROR } = UIStrings;

// Each row alters a valid draft and lists the mistakes expected. toEqual ignores undefined keys,
// so {} matches a result without messages. "Nice   " has seven characters but four once trimmed,
// one below the minimum. A title of 101 is one too long, while a comment of 1000 is just allowed.
test.each([
  [{}, {}],
  [{ rating: 0 }, { rating: UIStrings.RATING_MANDATORY }],
  [
    { title: "Nice   ", comment: "ok" },
    { title: SHORT, comment: SHORT },
  ],
  [{ title: "It’s “great” – 10/10!", comment: "बहुत अच्छा है" }, {}],
  [{ title: "a".repeat(101), comment: "a".repeat(1000) }, { title: VALID_TITLE_ERROR }],
  [{ comment: "<b>bold</b>" }, { comment: VALID_COMMENT_ERROR }],
])("the checks, case %#", (own, mistakes) => {
  const draft = { rating: 4, title: "", comment: "", fit: "", deliveryRate: 0, photos: [] };
  expect(checkValidaion({ ...draft, ...own })).toEqual(mistakes);
});

test("the list grows to its end, one call at a time, and an older filter's page is dropped", async () => {
  const app = await start();
  const more = () => app.store.dispatch(getMoreReviews());
  await app.load();
  app.answer("/review/list", noConnection);
  expect(await more()).toBe(false);
  app.passOn();
  await Promise.all([more(), more()]);
  await more();
  await more();
  await more();
  const offsets = app.sent
    .filter(({ path }) => path === "/review/list")
    .map((it) => it.body.offSet);
  // The first 10 belongs to the call that failed and the second to the pair made together, which
  // shares one request. After 20 and 30 the list is complete, so the last call sends nothing.
  expect(offsets).toEqual([0, 10, 10, 20, 30]);
  // Counting distinct ids shows that new lines came, which a first page added twice would not.
  expect(new Set(app.list().map(({ orderItemId }) => orderItemId)).size).toBeGreaterThan(10);

  await app.load();
  // Holds back the further page until a list for shop 32 has loaded, so the older answer arrives
  // last. passOn has to come first, or the inner load would meet this same handler.
  app.answer("/review/list", async () => {
    app.passOn();
    await app.load("", 32);
  });
  await more();
  expect(app.list().map(({ id_shop }) => id_shop)).toEqual([32]);
});

test("what is on its way back stays in the list", async () => {
  const app = await start();
  await app.load("MQ1070006");
  expect(app.list().map(({ groupByOrderStatus }) => groupByOrderStatus)).toEqual([
    "Return Initiated",
    "Failed Pickup",
    "Refund Failed",
  ]);
});

test("a tap on the stars keeps the review's text and the list's search; a failed one goes back", async () => {
  const app = await start();
  await showScreen(app, MyReviewsScreen);
  fireEvent.changeText(screen.getByLabelText(UIStrings.SEARCH_REVIEW_ORDER), "MQ1070001");
  await app.press(screen.getByRole("button", { name: "Search" }));
  // Several cards show the same stars; the first match belongs to the first card.
  const star = (name: string) => screen.getAllByRole("radio", { name })[0] as never;

  app.answer("/review/add", noConnection);
  await act(async () => fireEvent.press(star("2 stars")));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)).then(app.settled));
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  // The failed rating has been taken back, and the first card shows its earlier five stars again.
  expect(star("5 stars")).toBeChecked();

  app.passOn();
  await act(async () => fireEvent.press(star("3 stars")));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)).then(app.settled));
  // Four lines prove that the reload kept the search, and the leading 3 is the new rating.
  expect(app.list().map(({ reviewrating }) => reviewrating)).toEqual([3, 2, 4, 0]);
  // Reads the review afresh to show that sending stars alone didn't blank its stored title or
  // delivery rate.
  expect(await act(() => app.store.dispatch(getReviewDetailApi(customerId, 801)))).toMatchObject({
    title: "I live in these",
    delivery_exp: 9,
  });
});

test("a further page that didn't come says so, and comes on request", async () => {
  const app = await start();
  await showScreen(app, MyReviewsScreen);
  app.answer("/review/list", noConnection);
  // The test renderer does no layout or scrolling, so the end of the list is announced by calling
  // the prop directly.
  await act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  expect(app.list()).toHaveLength(10);
  app.passOn();
  await app.press(screen.getByRole("button", { name: UIStrings.RETRY }));
  expect(app.list().length).toBeGreaterThan(10);
  expect(screen.queryByText(UIStrings.RETRY)).toBeNull();
});

test("a review is sent once, with all that the form holds, and a failure loses nothing", async () => {
  const app = await start();
  const { isLeft } = await showScreen(app, WriteReviewScreen, {
    orderData: await app.firstOf("MQ1070012"),
  });
  const submit = () => screen.getByRole("button", { name: UIStrings.SUBMIT_REVIEW });
  // Fires the modal's onImageSelect as a finished pick would, without a device picker.
  const pick = (uri: string, fileSize: number) =>
    fireEvent(screen.UNSAFE_getByType(ImagePickerModal), "imageSelect", {
      uri,
      fileSize,
      fileName: "photo.jpg",
    });
  await app.press(submit());
  expect(screen.getByText(UIStrings.RATING_MANDATORY, { exact: false })).toBeTruthy();

  fireEvent.press(screen.getByRole("radio", { name: "4 stars" }));
  fireEvent.changeText(screen.getByLabelText(UIStrings.TITLE), " Fits well ");
  fireEvent.press(screen.getByRole("radio", { name: "tight" }));
  const delivery = screen.getByLabelText(UIStrings.RATE_DELIVERY_EXPERIENCE);
  fireEvent.press(within(delivery).getByText("8"));
  pick("file:///one", 100);
  pick("file:///two", 1_999_999);
  // One byte above the photo before it, which was accepted, so the limit lies exactly between
  // them.
  pick("file:///large", 2_000_000);
  expect(screen.getByText(UIStrings.IMAGE_SIZE_ERROR, { exact: false })).toBeTruthy();
  // The latest photo stands first, so this removes "two" and leaves "one" to be sent.
  fireEvent.press(screen.getAllByRole("button", { name: /^Remove/ })[0] as never);

  app.answer("/review/add", noConnection);
  await app.press(submit());
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  app.passOn();
  // Set up after the failed attempt, so that only the parts of the repeated submission are
  // recorded.
  const append = jest.spyOn(FormData.prototype, "append");
  // Two presses with no wait between them; the second must not build another form.
  fireEvent.press(submit());
  await app.press(submit());
  const parts = append.mock.calls.map(([name, value]) => [name, value]);
  expect(Object.fromEntries(parts)).toMatchObject({
    orderId: "1070012",
    orderItemId: "1070012001",
    star_rating: "4",
    title: "Fits well",
    fit: "tight",
    delivery_exp: "8",
    brandShopId: "2",
  });
  // Object.fromEntries keeps one value per name, so pictures are counted in the raw list. A second
  // submission would have made it two.
  expect(parts.filter(([name]) => name === "reviewImage")).toHaveLength(1);
  expect(isLeft()).toBe(true);
});

test("a given review loads its own text, and stays when it can't be deleted", async () => {
  const app = await start();
  const orderData = await app.firstOf("MQ1070001");
  const { isLeft } = await showScreen(app, WriteReviewScreen, { orderData, isReadOnly: true });
  expect(screen.getByText("I live in these")).toBeTruthy();
  expect(screen.getByText(/Review is approved/)).toBeTruthy();
  app.answer("/review/delete", noConnection);
  await app.press(screen.getByRole("button", { name: UIStrings.DELETE_REVIEW }));
  expect(toast).toHaveBeenCalledWith("error", expect.any(String));
  // A refused deletion returns before the pause and the way back, so the screen stays.
  expect(isLeft()).toBe(false);
});
