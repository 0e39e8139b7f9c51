/*
 * Drives the reviews section through the screen, against the test back end, and checks both what
 * is shown and which requests went out. Each test first starts an app with its own store, then
 * changes the session or the answers, and draws last, because drawing sends the first request. The
 * cases cover a reaction under a filter, an empty result, a guest's press and a failed request
 * with its retry.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { catalogue } from "../../../../backend/catalogue/catalogue";
import { productRecord } from "../../../../backend/catalogue/record";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { UIStrings } from "../../../config/uiStrings";
import { setSelectedApp } from "../../../store/brand/brandSlice";
import { ORDINARY, PageContext, type ProductPage } from "../page";
import { setSelectedPdpShopId } from "../state/pdpSlice";
import { PDPRatingsReviews } from "./PDPRatingsReviews";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // Counts the section as focused throughout; everything else in the navigation module stays real.
  useIsFocused: () => true,
}));
/**
 * The filter has to be open already, since the pickers aren't drawn before that. The options are
 * found by the bare number, which is their label.
 */
function chooseRating(stars: string) {
  fireEvent.press(screen.getByRole("combobox", { name: UIStrings.SELECT_RATING }));
  fireEvent.press(screen.getByRole("radio", { name: stars }));
}

/**
 * The lookup may come back empty as far as the types know, hence the guard where the page is
 * built.
 */
const popular = catalogue.byId(101010);

async function open() {
  const app = await startWithBackEnd();
  app.store.dispatch(setSelectedPdpShopId(2));
  // Holds just the fields that these tests need, and the double cast hides the rest from the
  // compiler. A component that starts to read another field of the page needs it added here.
  const page = {
    pdpData: popular && productRecord(popular),
    options: ORDINARY,
    locate: jest.fn(),
  } as Partial<ProductPage> as ProductPage;
  // Left to the test to call, so that a sign-in or a prepared answer is in place before the first
  // request.
  const draw = () =>
    show(
      <PageContext value={page}>
        <PDPRatingsReviews />
      </PageContext>,
      { store: app.store },
    );
  return { ...app, draw };
}

test("a reaction keeps the shopper's choice of reviews", async () => {
  const app = await open();
  await app.signIn();
  // Another brand is selected than the product's.
  app.store.dispatch(setSelectedApp({ data: "nq" }));
  app.draw();
  fireEvent.press(await screen.findByText("Filters"));
  chooseRating("4");
  // The number counts reviews, not stars. The space before it keeps "14 Reviews" from matching,
  // and waiting here makes sure that the reaction falls on the narrowed list.
  await screen.findByText(/ 4 Reviews$/);

  const [helpful] = screen.getAllByText(/^Helpful/);
  // The label is one string such as "Helpful (7)", from which the digits are taken; after the
  // press "Helpful (8)" is expected. Reading the count first keeps the test free of the
  // catalogue's actual numbers.
  const count = Number(/\d+/.exec(String(helpful?.props.children))?.[0]);
  fireEvent.press(helpful as never);
  await screen.findByText(`Helpful (${count + 1})`);
  // The reload after the reaction must ask with the same rating, or the count would return to that
  // of all reviews.
  expect(screen.getByText(/ 4 Reviews$/)).toBeOnTheScreen();
  const asked = app.sent.filter(({ path }) => path === "/review/product");
  // Three requests: the first load, the choice of 4 stars and the reload after the reaction. Each
  // carries the product's shop, 2, although another brand was selected before drawing.
  expect(asked.map(({ headers }) => headers.get("shopid"))).toEqual(["2", "2", "2"]);
});

test("a choice that leaves no review can be changed; a guest's reaction leads to the sign-in", async () => {
  const app = await open();
  app.draw();
  const [helpful] = await screen.findAllByText(/^Helpful/);
  fireEvent.press(helpful as never);
  expect(app.store.getState().LoginReducer.loginModalVisible).toBe(true);
  // The login dialog alone wouldn't prove that nothing was sent, so the requests are checked too.
  expect(app.sent.some(({ path }) => path === "/review/reaction")).toBe(false);

  // Set after the first load, so the section starts with reviews and only the answer to the next
  // choice is empty.
  app.answer("/review/product", () => ({
    success: true,
    results: { ratingcount: { no_of_reviews: 0, all_reviews: [] } },
  }));
  fireEvent.press(screen.getByText("Filters"));
  chooseRating("2");
  await screen.findByText(UIStrings.NO_REVIEW_MATCHES);
  // The total is 0 now, but the chosen rating keeps the filter on the screen, and with it the way
  // back.
  expect(screen.getByText("Filters")).toBeOnTheScreen();
});

test("reviews that didn't come aren't taken for none, and can be asked for again", async () => {
  const app = await open();
  app.answer("/review/product", noConnection);
  app.draw();
  const retry = await screen.findByText(UIStrings.REVIEWS_DID_NOT_COME);
  // Neither a count of zero nor the text for an empty list may appear while the answer is unknown.
  expect(screen.queryByText(/0 Reviews|No reviews/)).toBeNull();
  app.passOn();
  // The back end answers again by now, so this one press has to bring the reviews and remove the
  // message.
  fireEvent.press(retry);
  await screen.findAllByText(/^Helpful/);
  expect(screen.queryByText(UIStrings.REVIEWS_DID_NOT_COME)).toBeNull();
});
