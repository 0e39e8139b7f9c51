/*
 * Renders home blocks one at a time through `show` with small hand-made CMS data, then checks the
 * texts, links and buttons that come out. Navigation, the clipboard, requests and the web view are
 * mocked, so a press is judged by the arguments its mock received. Navigation checks look at the
 * last call, which keeps them independent of earlier presses. `live` opens blocks that depend on
 * dates, and `texts` reads the screen as a list of strings.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { postDataApi } from "../../../api/requests";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { copyText } from "../../../platform/clipboard";
import { referralCode } from "../../../screens/home/state/homeSlice";
import { setUserLogin } from "../../../store/signIn/coreUserSlice";
import type { AemComponent } from "../../../utils/cms";
import { ChartPredictor } from "./ChartPredictor";
import { DiscountBanner } from "./DiscountBanner";
import { HomeMastheadBanner } from "./HomeMastheadBanner";
import { HomeReferAndEarn } from "./HomeReferAndEarn";
import { SpecificationListKLV } from "./SpecificationListKLV";
import { YoutubeVideoNQ } from "./YoutubeVideoNQ";

jest.mock("../../../navigation/linkRouter");
jest.mock("../../../platform/clipboard", () => ({ copyText: jest.fn(async () => {}) }));
jest.mock("../../../api/requests", () => ({ postDataApi: jest.fn() }));
// An empty module keeps the native player out of Jest; anything imported from it is undefined
// here.
jest.mock("expo-video", () => ({}));
// Prints the address it would load, which lets the film test read it as text.
jest.mock("../../../components/media/WebView", () => ({
  WebView: ({ source }: { source: { uri: string } }) => {
    // Required inside the factory because Jest hoists `jest.mock` above the imports, so an
    // imported `Text` can't be used here.
    const { Text } = jest.requireActual("react-native");
    return <Text>{source.uri}</Text>;
  },
}));

const day = 86_400_000;
/**
 * Runs from a day before to a day after the moment the module loads, so "now" lies well inside it.
 */
const live = {
  showSection: "show",
  startDate: new Date(Date.now() - day).toISOString(),
  endDate: new Date(Date.now() + day).toISOString(),
};
/**
 * Children that come in pieces are joined, so `[62, "%"]` reads "62%". The pattern needs one
 * character, which leaves empty texts out.
 */
const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(""));

// A share of zero gets no label. Shares that add up to nothing, a missing colour or no answer at
// all fall back to even halves.
test.each<[shares: Record<string, number> | undefined, shown: string[]]>([
  [{ red: 62, blue: 38 }, ["62%", "38%"]],
  [{ red: 0, blue: 100 }, ["100%"]],
  [{ red: 0, blue: 0 }, ["50%", "50%"]],
  [{ red: 62 }, ["50%", "50%"]],
  [undefined, ["50%", "50%"]],
])("a poll of which is known %j shows %j", async (results, shown) => {
  // Without results this is undefined and the request resolves to null, so the last row covers an
  // empty answer and not a rejected one.
  const answer = results && { status: 200, data: { success: true, results }, headers: {} };
  jest.mocked(postDataApi).mockResolvedValue(answer ?? null);
  show(<ChartPredictor data={{ ...live, barColor1: "red", barColor2: "blue" }} />);
  // Lets the mocked request resolve and its state update render before the texts are read.
  await act(async () => {});
  expect(texts()).toEqual(shown);
});

test.each<[string, AemComponent, string[]]>([
  ["names what is over when", { text: "Half price", endInLabel: "Ends in" }, ["Ends in:"]],
  ["has no line for a label that is missing", { text: "Half price", endInLabel: "" }, []],
  ["goes with an empty text", { text: "" }, []],
])("an offer %s", (_, fields, line) => {
  show(<DiscountBanner data={{ ...live, ...fields }} />);
  expect(texts().filter((text) => text !== "Half price")).toEqual(line);
});

test("a long promise opens, and its mark leads to more", () => {
  const contentText = "Delivered tomorrow wherever you are, on every weekday";
  const items = [{ contentText, image: "https://cms.test/a.svg", targetLink: "/info/shipping" }];
  show(<HomeMastheadBanner dataList={{ items }} />);
  // The promise has 53 characters; the first 42 stay, followed by three dots.
  expect(texts()).toEqual(["Delivered tomorrow wherever you are, on ev..."]);
  fireEvent.press(screen.getByText(/Delivered/));
  expect(texts()).toEqual([contentText]);
  fireEvent.press(screen.getByRole("link"));
  expect(handleAEMNavigation).toHaveBeenLastCalledWith(expect.anything(), "/info/shipping");
});

test("a customer gets the code for friends, and can hand it on once it has come", () => {
  const { store } = show(<HomeReferAndEarn componentData={{}} />, { brand: "ql" });
  fireEvent.press(screen.getByText("Sign up now"));
  expect(store.getState().LoginReducer.loginModalVisible).toBe(true);

  act(() => void store.dispatch(setUserLogin({ data: { isLoggedIn: true, customerId: 12 } })));
  expect(screen.queryByText("Sign up now")).toBeNull();
  // Logged in but still without a code, the buttons are there and take no press until the code is
  // dispatched below.
  expect(screen.getByRole("button", { name: "Copy code" })).toBeDisabled();
  expect(screen.getByRole("button", { name: "Share code" })).toBeDisabled();
  act(() => void store.dispatch(referralCode({ data: { results: { referralCode: "ASHA500" } } })));
  fireEvent.press(screen.getByRole("button", { name: "Copy code" }));
  expect(copyText).toHaveBeenCalledWith("ASHA500");
});

test("chapters without a picture have no tab either", () => {
  const chapter = (tabtitle: string, appImage: string) => ({
    tabtitle,
    appImage,
    title: `All about ${tabtitle}`,
    targetLink: `/c/${tabtitle}`,
  });
  // The chapter without a picture comes first, so the remaining tab must carry the data of the
  // second item and not of the first.
  const items = [chapter("knots", ""), chapter("cloth", "https://cms.test/a.webp")];
  show(<SpecificationListKLV dataList={{ items }} />);
  expect(screen.getAllByRole("tab")).toHaveLength(1);
  fireEvent.press(screen.getByRole("link", { name: "All about cloth" }));
  expect(handleAEMNavigation).toHaveBeenLastCalledWith(expect.anything(), "/c/cloth");
});

test("a film plays by the id in its address", () => {
  // The id stands between two other parameters, so neither the first nor the last value will do.
  const targetLink = "https://www.youtube.com/watch?t=3&v=aqz-KE_pKQ&list=%22onload";
  show(<YoutubeVideoNQ data={{ items: [{ videoText: "Knots", targetLink }] }} />);
  fireEvent.press(screen.getByText("Knots"));
  expect(screen.getByText(/embed\/aqz-KE_pKQ\?/)).toBeOnTheScreen();
});
