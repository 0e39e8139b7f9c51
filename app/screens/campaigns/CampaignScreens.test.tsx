/*
 * Opens the campaign screens against a pretend CMS and checks which recommendation rails they ask
 * for, what shows when nothing can be drawn, and what shows when a model fails. `open` does the
 * shared work: it registers the device, answers the page's model, draws the screen and returns the
 * means to read the requests that followed.
 */
import { act, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { named, pageModel } from "../../../backend/cms/pageModel";
import { noConnection, startWithBackEnd } from "../../../test/backEnd";
import { show } from "../../../test/show";
import { AemConstants } from "../../cms/aemConstants";
import { UIStrings } from "../../config/uiStrings";
import { setUserSession } from "../../store/session/coreSlice";
import type { AemComponent } from "../../utils/cms";
import {
  CampaignKidsScreen,
  CampaignOtherScreen,
  LookBookCampaignScreen,
  TribeCollectionScreen,
} from "./CampaignScreens";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
jest.mock("../../components/toolbar/HomeTitle", () => ({ HomeTitle: () => null }));
jest.mock("../../utils/logging/log");
// Every widget exists but draws nothing, so a page counts as having content without the cost of
// real components.
jest.mock("../../cms/widget", () => ({ widget: () => () => null }));

/**
 * The key matters as much as the id: the screens look a rail up by its name in the page.
 */
const rail = (key: string, collectionId: string) =>
  named(key, { ":type": AemConstants.AEM_RECOMMENDATION, collectionId });
const other = (pageKey: string) => <CampaignOtherScreen route={{ params: { pageKey } }} />;

async function open(
  page: ReactElement,
  key: string,
  components: AemComponent[],
  deviceToken = "issued",
) {
  const app = await startWithBackEnd();
  const register = (token: string) =>
    void app.store.dispatch(setUserSession({ data: { deviceToken: token } }));
  register(deviceToken);
  app.answer(`/cms/bn/campaign/${key}.model.json`, () => pageModel(components));
  // Drops the requests made while starting up, so later counts cover the page alone.
  app.sent.length = 0;
  show(page, app);
  await act(app.settled);
  async function railsAsked() {
    // The rails are asked for only after the page's model has arrived, so one round of settling
    // may not be enough.
    for (let step = 0; step < 3; step++) await act(app.settled);
    return app.sent
      .filter(({ path }) => path.endsWith("fetchProducts"))
      .map(({ body }) => [body.pageName, body.categoryId]);
  }
  return { ...app, register, railsAsked };
}

// biome-ignore format: a table
test.each<[key: string, page: ReactElement, components: AemComponent[], asked: unknown[]]>([
  ["kids", <CampaignKidsScreen key="" />, [rail("first", "6"), rail("recommendation", "7")], [["cmp_kids", "7"]]],
  ["tribe", <TribeCollectionScreen key="" />, [rail("recommendation", "7")], [["cmp", -1]]],
  ["Rain$&", other("Rain$&"), [rail("recommendation", ""), rail("recommendation_copy", "8")], [["cmp_rain$&", "8"]]],
  ["sun", other("sun"), [rail("first", "6")], []],
])("the rails of %s", async (key, page, components, asked) => {
  // The kids' page skips the rail named "first" and uses 7. The tribe page passes no category,
  // which is sent as -1. An empty id gives way to the copy's 8, and a page with neither rail asks
  // for nothing.
  expect(await (await open(page, key, components)).railsAsked()).toEqual(asked);
});

test("the kids' rail waits for the device's token", async () => {
  // The token "123" does not count as registered, so the page loads but its rail is held back
  // until "issued" is stored.
  const app = await open(<CampaignKidsScreen />, "kids", [rail("recommendation", "7")], "123");
  expect(await app.railsAsked()).toEqual([]);
  act(() => app.register("issued"));
  expect(await app.railsAsked()).toEqual([["cmp_kids", "7"]]);
});

test.each(["a/b", "unknown-types"])(
  "the campaign %s has nothing to draw, and says so",
  async (key) => {
    const app = await open(other(key), key, [{ ":type": AemConstants.AEM_HERO_BANNER }]);
    await app.railsAsked();
    expect(screen.getByText(UIStrings.ERROR_BN_TITLE)).toBeTruthy();
    // A key with a slash never reaches the CMS. The other key is asked for once, but its banner
    // has no widget in this table, so the result looks the same.
    expect(app.sent).toHaveLength(key.includes("/") ? 0 : 1);
  },
);

test("a brand's only model fails: that is no missing page, and can be tried again", async () => {
  const app = await startWithBackEnd();
  // One model arrives empty and the other fails to load. The failure must win, giving a retry
  // instead of the page for missing content.
  app.answer("/cms/bn/campaign/wedding.model.json", () => pageModel([]));
  app.answer("/cms/bn/campaign/flex.model.json", noConnection);
  show(<LookBookCampaignScreen />, app);
  expect(await screen.findByText("Retry")).toBeTruthy();
});
