/*
 * Renders the brands' carousels from small items and checks what a shopper gets: the buttons, the
 * link of the picture, what a press reports and when the slides turn. The link router, the
 * analytics and the engine are mocked, so a press ends in a recorded call. The helpers slide, film
 * and page build the data, and a test adds the fields it is about. Recorded calls are cleared
 * before each test, so that a last call belongs to the test that reads it.
 */
import { act, fireEvent, renderHook, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { show } from "../../../../test/show";
import { clickAnalytics } from "../../../analytics/appAnalytics";
import { buttonClick } from "../../../analytics/pages/clicks";
import { parseTrackingData } from "../../../api/engine";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { setSelectedApp } from "../../../store/brand/brandSlice";
import type { AemComponent, AemItem } from "../../../utils/cms";
import {
  HomeBannerNQ,
  HomeBannersBN,
  HomeBannersDV,
  HomeBannersGR,
  HomeBannersKlv,
  HomeBannersQL,
  HomeBannersTLM,
  useTurns,
} from "./HeroBanners";

jest.mock("../../../navigation/linkRouter");
jest.mock("../../../analytics/appAnalytics");
jest.mock("../../../analytics/pages/clicks");
jest.mock("../../../api/engine");
/**
 * Jest lifts its mock calls above other code and lets a factory refer to outer variables only if
 * their names begin with mock. The factory reads this one inside a function, by which time it has
 * its value. addListener hands back an object with remove, so listeners can be taken off.
 */
const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove() {} }) };
jest.mock("expo-video", () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

const slide = (title: string, more: AemItem = {}): AemItem => ({
  bannerType: "hero-banner",
  defaultBanner: true,
  title,
  appImage: "https://cms.test/a.webp",
  ...more,
});
const film = slide("Film", { bannerType: "video-banner", appVideoSrc: "https://cms.test/a.mp4" });
const page = (...data: AemItem[]): AemComponent => ({ data });
const opened = () => jest.mocked(handleAEMNavigation).mock.lastCall?.[1];

beforeEach(() => jest.clearAllMocks());

test("a changed page shows its own slides, though the engine's answer stays", () => {
  const engageData = { success: false } as const;
  const { rerender } = show(
    <HomeBannersQL dataList={page(slide("Spring"))} engageData={engageData} />,
  );
  const summer = slide("Summer", { targetLinkOne: "/c/summer" });
  // Both pages have one slide, so the Pager keeps its key and is not mounted anew. The new text
  // and link have to come through the changed data alone.
  rerender(<HomeBannersQL dataList={page(summer)} engageData={engageData} />);
  expect(screen.queryByText("Spring")).toBeNull();
  fireEvent.press(screen.getByRole("link", { name: "Summer" }));
  expect(opened()).toBe("/c/summer");
});

test("slides don't turn while a video plays, and do once it is gone", () => {
  jest.useFakeTimers();
  const { rerender } = show(<HomeBannersBN dataList={page(film, slide("Still"))} />);
  const scrollTo = jest.spyOn(ScrollView.prototype, "scrollTo");
  const turns = () => {
    scrollTo.mockClear();
    act(() => jest.advanceTimersByTime(5000));
    return scrollTo.mock.calls.length > 0;
  };
  expect(turns()).toBe(true);
  // The copies that close the loop have no player.
  fireEvent.press(screen.getByRole("button", { name: "Play", includeHiddenElements: true }));
  expect(turns()).toBe(false);
  // Three slides instead of two give the Pager a new key and mount it anew. The playing flag lives
  // outside it, in HeroBanners, and must be false again for the slides to turn.
  rerender(<HomeBannersBN dataList={page(slide("One"), slide("Two"), slide("Three"))} />);
  expect(turns()).toBe(true);
  jest.useRealTimers();
});

const first = { ctaLabelOne: "One", targetLinkOne: "/one" };
const both = { ...first, ctaLabelTwo: "Two", targetLinkTwo: "/two" };
const entry = { items: [{ ctaLabel: "Entry", targetLink: "/entry" }] };
// The columns end with the labels expected and the target of a press on the picture. The two
// Quillan rows with entries differ only in targetLink: missing, it yields to the entry; empty, it
// yields to targetLinkOne. For Norquay an empty ctaLabel takes the button away but leaves the
// picture's link.
test.each<[typeof HomeBannersTLM, AemItem, buttons: string[], picture: string]>([
  [HomeBannersTLM, { ...both, ...entry }, ["One", "Two", "Entry"], "/one"],
  [HomeBannersTLM, { ...both, ctaLabelOne: "ignore-empty" }, ["Two"], "/one"],
  [HomeBannersDV, { ...both, targetLinkOne: "", ...entry }, [], "/entry"],
  [HomeBannerNQ, both, ["One"], "/one"],
  [HomeBannerNQ, { ...both, ctaLabel: "" }, [], "/one"],
  [HomeBannersQL, { ...first, ...entry }, ["One", "Entry"], "/entry"],
  [HomeBannersQL, { ...first, ...entry, targetLink: "" }, ["One", "Entry"], "/one"],
  [HomeBannersGR, { ctaLabelTwo: "", ...entry }, ["Entry"], "/entry"],
  [HomeBannersKlv, both, ["One"], "/one"],
  [HomeBannersKlv, { ...both, ctaLabelOne: "" }, [], "/one"],
  [HomeBannersBN, { ...both, targetLink: "/slide" }, ["One", "Two"], "/slide"],
])("%p with %j has its buttons and link", (Banner, item, buttons, picture) => {
  show(<Banner dataList={page(slide("Slide", item))} />);
  // The count catches extra buttons, which the loop over expected labels would miss, above all
  // when that list is empty.
  expect(screen.queryAllByRole("button")).toHaveLength(buttons.length);
  for (const label of buttons) expect(screen.getByText(label)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("link"));
  expect(opened()).toBe(picture);
});

test.each<[typeof HomeBannersTLM, AemItem, isTracked: boolean, isReported: boolean]>([
  [HomeBannersTLM, slide("Still", first), true, true],
  [HomeBannersTLM, { ...film, ...first }, true, false],
  [HomeBannerNQ, { ...film, ...first }, false, true],
  [HomeBannersKlv, slide("Still", { ...first, targetLinkOne: "" }), false, false],
])("the button of %p with %j tells whom it should", (Banner, item, isTracked, isReported) => {
  show(<Banner dataList={page(item)} />);
  fireEvent.press(screen.getByText("One"));
  // toBe asks for the very same object, so a copy of the item would fail. Undefined also passes
  // when the engine was not called at all.
  expect(jest.mocked(parseTrackingData).mock.lastCall?.[0]).toBe(isTracked ? item : undefined);
  expect(buttonClick).toHaveBeenCalledTimes(Number(isReported));
});

test("a slide that leads to another brand is reported for the one that showed it", () => {
  const { store } = show(<HomeBannersTLM dataList={page(slide("Slide", first))} />, {
    brand: "tlm",
  });
  // The brand changes during navigation, in the middle of the press. The report must still carry
  // the brand and campaign from before.
  jest.mocked(handleAEMNavigation).mockImplementationOnce(async () => {
    store.dispatch(setSelectedApp({ data: "gr" }));
  });
  fireEvent.press(screen.getByRole("link"));
  expect(clickAnalytics).toHaveBeenCalledWith(
    expect.objectContaining({ brand: "tlm", icid: expect.stringMatching(/^home page-tlm/) }),
  );
});

test("three buttons take the place of Brenvik's texts", () => {
  const more = { ctaLabelThree: "Three", targetLinkThree: "/three" };
  const item = slide("Two thousand shirts", { ...both, ...more, contentText: "One is yours" });
  show(<HomeBannersBN dataList={page(item)} />);
  // The title and text contain the words "Two" and "One", so a partial match could mistake them
  // for buttons. Listing each text in full shows that only the labels are left.
  expect(screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(""))).toEqual([
    "One",
    "Two",
    "Three",
  ]);
});

test("reports count the turns on, and repeat the last rounds", () => {
  const { result } = renderHook(() => useTurns(2));
  const [position, turnedTo] = result.current;
  // Two slides are counted up to 8. The next turn reaches 9, which is 5 × 2 − 1, and drops by two
  // rounds to 5; then comes 6. The functions from the first render stay valid because the count
  // lives in a ref.
  const told = [1, 0, 1, 0, 1, 0, 1, 0, 1, 0].map((index) => {
    turnedTo(index);
    return position();
  });
  expect(told).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 5, 6]);
});
