/*
 * Runs whole screens against a fake back end and checks which requests leave them. Each test
 * starts its own app, shows one or more screens, lets the requests settle and then reads the
 * recorded paths and rail names. The widget table is replaced by a single title widget, so the
 * tests depend on the loading of pages and not on the look of widgets.
 */
import { act, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { UIStrings } from "../../config/uiStrings";
import { WeddingScreen } from "../wedding/WeddingScreen";
import { MicrositeScreen } from "./MicrositeScreen";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // The screens are shown without a navigator, so focus is given as a constant.
  useIsFocused: () => true,
}));
jest.mock("../../components/toolbar/HomeTitle", () => ({ HomeTitle: () => null }));
jest.mock("./micrositePage", () => {
  // Jest lifts mock factories above the imports, so the factory has to require what it uses
  // itself.
  const { Text } = require("react-native");
  const title = ({ component }: { component: { title: string } }) => <Text>{component.title}</Text>;
  return { MicrositeProvider: { "qel-mallora-aem/components/mallora/title-text": title } };
});
jest.mock("../../utils/logging/log");

async function start() {
  const app = await startWithBackEnd();
  // Emptied in place, so that the requests of the start don't count in the expectations.
  app.sent.length = 0;
  return {
    ...app,
    // Goes round several times because one answer can set off the next request, as when a loaded
    // page asks for its rails.
    async settle() {
      for (let step = 0; step < 4; step++) await act(app.settled);
    },
    pages: () => app.sent.map(({ path }) => path).filter((path) => path.startsWith("/cms/")),
    railNames: () =>
      app.sent.filter(({ path }) => /fetchProducts/.test(path)).map(({ body }) => body.pageName),
  };
}

const innerwear = { brandName: "gr", isHostGRIW: true, campaign: "winter" };

// Covers the defaults first: no params means brand bn and page festive. For the innerwear host an
// empty page name leads to the home path but stays empty as the rail name, and griwMicrosite takes
// its path from the campaign, so winter ends in griw-winter.
test.each([
  [undefined, "/bn/sale/festive", "microsite_festive"],
  [{ brandName: "tlm" }, "/tlm/sale/festive", "microsite_festive"],
  [{ brandName: "ql", pageName: "discount" }, "/ql/sale/discount", "microsite_discount"],
  [{ ...innerwear, pageName: "griwHome" }, "/gr/griw", "griwHome"],
  [{ ...innerwear, pageName: "" }, "/gr/griw", ""],
  [{ ...innerwear, pageName: "griwMicrosite" }, "/gr/griw/sale/griw-winter", "griwMicrosite"],
])("the route %j asks once for its page and its rails", async (params, path, railName) => {
  const app = await start();
  show(<MicrositeScreen route={{ params }} />, app);
  await app.settle();
  expect(app.pages()).toEqual([`/cms${path}.model.json`]);
  expect(app.railNames()).toEqual([railName]);
  const engaged = app.sent.filter(({ path }) => /getEngageData/.test(path));
  // Of these brands, tlm alone is expected to ask for engage data.
  expect(engaged).toHaveLength(path.startsWith("/tlm") ? 1 : 0);
});

test("closing a screen leaves the page of another with the same key", async () => {
  const app = await start();
  const route = { params: { pageKey: "microsite_festive_bn" } };
  const stack = (...keys: string[]) => (
    <View>
      {keys.map((key) => (
        <MicrositeScreen key={key} route={route} />
      ))}
    </View>
  );
  const { rerender } = show(stack("lower", "upper"), app);
  await app.settle();
  // Unmounts the upper screen while the lower one, which has the same page key, stays. Its title
  // must remain, with no second request for rails.
  rerender(stack("lower"));
  await app.settle();
  expect(screen.getAllByText("The festive sale")).toHaveLength(1);
  expect(app.railNames()).toHaveLength(1);
});

test("a sale that doesn't exist says so, and offers no second try", async () => {
  const app = await start();
  show(<MicrositeScreen route={{ params: { pageName: "long-over" } }} />, app);
  expect(await screen.findByText(UIStrings.ERROR_BN_TITLE)).toBeTruthy();
  expect(screen.queryByText("Retry")).toBeNull();
});

test("the words of a link never lead a request out of its folder", async () => {
  const app = await start();
  show(
    <>
      <MicrositeScreen route={{ params: { pageName: "../header" } }} />
      <WeddingScreen route={{ params: ["wedding", "..", "..", "x"] }} />
    </>,
    app,
  );
  // Neither climbing path may be requested. The one page asked for is the brand's no-search-result
  // page.
  await app.settle();
  expect(app.pages()).toEqual(["/cms/bn/no-search-result.model.json"]);
});
