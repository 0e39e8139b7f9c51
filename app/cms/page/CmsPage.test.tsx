/*
 * Tests `CmsPage` together with `useCmsPage` against a back end whose answers each test sets. They
 * check three things: the text on the screen, the paths that were requested and what the store
 * still holds. `start` prepares the app, `show` mounts the page, and `settle` lets its chain of
 * requests run out before a test looks at the result.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createContext, use } from "react";
import { Text } from "react-native";
import { pageModel } from "../../../backend/cms/pageModel";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { customerLeft } from "../../store/actions";
import type { PageTable } from "../pageProvider";
import { NO_ENGAGE_DATA } from "../placements";
import { CmsPage } from "./CmsPage";
import { type PageDescription, useCmsPage } from "./useCmsPage";

/**
 * Jest moves `jest.mock` above these lines and lets its factory use only outer variables whose
 * names begin with "mock". The default of true makes a page outside a provider count as focused.
 */
const mockFocus = createContext(true);
const mockUseFocus = () => use(mockFocus);
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => mockUseFocus(),
}));
jest.mock("../../components/toolbar/HomeTitle", () => ({ HomeTitle: () => null }));
jest.mock("../../utils/logging/log");

const table: PageTable = { title: ({ component }) => <Text>{component.title}</Text> };
const Page = (description: PageDescription<number>) => (
  <CmsPage page={useCmsPage(description)} table={table} whenEmpty={<Text>Empty</Text>} />
);

const model = (title: string) => pageModel([{ ":type": "title", title }]);
/**
 * `own` is what the page's step gave. The default of -1 shows in the request when the step gave
 * nothing.
 */
const withEngine: Omit<PageDescription<number>, "path"> = {
  rails: ({ own = -1 }) => ({ pageName: "clp", categoryId: own }),
  engage: () => ({ placements: "clp.hero" }),
};

async function start() {
  const app = await startWithBackEnd();
  for (const name of ["men", "women"]) app.answer(`/cms/${name}`, () => model(name));
  // Drops the requests of the start itself, so that `paths` lists only those of the page. The
  // array is emptied in place because `app.sent` is read again later.
  app.sent.length = 0;
  return {
    ...app,
    // Each step begins in an effect, after the one before it has ended.
    async settle() {
      for (let step = 0; step < 4; step++) await act(app.settled);
    },
    paths: () => app.sent.map(({ path }) => path),
    held: () => app.store.getState().CmsPageReducer,
  };
}

test("asks once each: the model, its own step, the engine; and the engine again for another customer", async () => {
  const app = await start();
  const step = jest.fn(async () => 7);
  const { unmount } = show(<Page path="/men" step={step} {...withEngine} />, app);
  await app.settle();
  // Two requests that match either name, so the test doesn't fix which of them goes first.
  const engine = Array(2).fill(expect.stringMatching(/fetchProducts|getEngageData/));
  expect(app.paths()).toEqual(["/cms/men", ...engine]);
  expect(app.sent.find(({ body }) => body.pageName === "clp")?.body.categoryId).toBe(7);

  // Another customer changes only what the engine answers: the list grows from three paths to
  // five, with the model still asked for once.
  act(() => void app.store.dispatch(customerLeft()));
  await app.settle();
  expect(app.paths()).toEqual(["/cms/men", ...engine, ...engine]);
  expect(step).toHaveBeenCalledTimes(1);
  unmount();
  const { pages, rails, engage } = app.held();
  // Merged into one object, so an entry left behind in any of the three fails the test.
  expect({ ...pages, ...rails, ...engage }).toEqual({});
});

test("a page that comes late doesn't replace the next one", async () => {
  const app = await start();
  let arrive = () => {};
  app.answer(
    "/cms/men",
    () =>
      new Promise((done) => {
        // Keeps the answer for "men" back until "women" is on the screen.
        arrive = () => done(model("men"));
      }),
  );
  const { rerender } = show(<Page path="/men" />, app);
  rerender(<Page path="/women" />);
  await screen.findByText("women");
  arrive();
  await app.settle();
  expect(screen.queryByText("men")).toBeNull();
  expect(Object.keys(app.held().pages)).toEqual(["/women"]);
});

test("a failed page retries; a failed step or engine leaves it whole, and nothing waits", async () => {
  const app = await start();
  for (const path of ["/cms/men", "*"]) app.answer(path, noConnection);
  show(<Page path="/men" step={async () => noConnection()} {...withEngine} />, app);
  await app.settle();
  // Only the model answers from here on. The step fails again, so `own` is undefined and the rails
  // ask with -1.
  app.answer("/cms/men", () => model("men"));
  fireEvent.press(screen.getByText("Retry"));
  await app.settle();
  expect(screen.getByText("men")).toBeTruthy();
  expect(app.sent.find(({ body }) => body.pageName === "clp")?.body.categoryId).toBe(-1);
  expect(app.held().engage["/men"]?.answer).toEqual(NO_ENGAGE_DATA);
});

test("a screen under another keeps its page until it shows again", async () => {
  const app = await start();
  const stack = (lower: string, upper?: string) => (
    <>
      <mockFocus.Provider value={!upper}>
        <Page path={lower} />
      </mockFocus.Provider>
      {upper && <Page path={upper} />}
    </>
  );
  const { rerender } = show(stack("/men"), app);
  await app.settle();
  rerender(stack("/women", "/men"));
  await app.settle();
  expect(screen.getAllByText("men")).toHaveLength(2);
  // The lower page was given "/women" but hasn't asked for it while covered, and the upper one
  // uses the "men" already held.
  expect(app.paths()).toEqual(["/cms/men"]);
  rerender(stack("/women"));
  await screen.findByText("women");
});

test("two models stand in their order, and one that fails is left out", async () => {
  const app = await start();
  app.answer("/cms/kids", noConnection);
  show(<Page path={["/women", "/kids", "/men"]} />, app);
  await app.settle();
  // The pattern also matches "women", so one query gives both titles in the order they stand in.
  expect(screen.getAllByText(/men/).map(({ props }) => props.children)).toEqual(["women", "men"]);
});

// Each word is a parent folder, holds a separator, "?" or "#", plainly or once decoded (%2F is a
// slash, %5C a backslash, %23 a hash), or can't be decoded, like a lone "%". "Empty" instead of
// "Retry" means that the page counts as loaded without blocks, not as failed.
test.each(["..", "%2e%2E", "a%2Fb", "a%5Cb", "a?b", "a%23b", "%"])(
  "the word %s of a link sends no request",
  async (word) => {
    const app = await start();
    show(<Page path={`/bn/${word}/men.model.json`} />, app);
    await screen.findByText("Empty");
    expect(app.paths()).toEqual([]);
  },
);
