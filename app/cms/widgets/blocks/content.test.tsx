/*
 * Checks what a user meets in the content blocks: which posts, pictures and links appear, how a
 * screen reader names them, and when a deal or a personalised card gives way. Each test renders a
 * block with small hand-made CMS data and reads the result through the `links` and `pictures`
 * helpers. The cases about personalised cards share one component and one answer, and those about
 * feeds share one list of looks.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { Picture } from "../../../components/media/Picture";
import { NavigationService } from "../../../navigation/service";
import type { AemComponent } from "../../../utils/cms";
import { type EngageData, NO_ENGAGE_DATA } from "../../placements";
import { HomeBlogCarouselNQ, HomeBlogsKlv } from "./blogs";
import { HomeFlashDealBannerTLM } from "./deals";
import { HomeDiscoverNewTLM } from "./discoverNew";
import { SocialMediaFeed } from "./feeds";

// Replaces the video library with an empty module, so that importing the blocks doesn't load
// native code.
jest.mock("expo-video", () => ({}));

/**
 * The picture's name follows from the title, so `cards("own")` is recognised later as "own.webp".
 */
const cards = (...titles: string[]) => titles.map((title) => ({ title, image: `${title}.webp` }));
const links = () => screen.queryAllByRole("link").map(({ props }) => props.accessibilityLabel);
/**
 * Looks for the Picture component itself, since a picture has no text to search for. One without a
 * source adds an empty list, so it drops out of the result.
 */
const pictures = () =>
  screen.UNSAFE_queryAllByType(Picture).flatMap(({ props }) => props.source ?? []);

// Four posts go in and "d" must not come out, which proves both the limit and the order.
test("Norquay shows the first three of many posts", () => {
  show(<HomeBlogCarouselNQ componentData={{ items: cards("a", "b", "c", "d") }} />);
  expect(links()).toEqual(["a", "b", "c"]);
});

// The first tile's label joins name and offer with the markup removed. The second offer already
// begins with "Jeans", so the name isn't put before it again.
test("a screen reader says what a tile offers after its name, which it says once", () => {
  const items = [
    { title: "Shirts", subTitle: "<b>From 30% off</b>", appImage: "shirts.webp" },
    { title: "Jeans", subTitle: "Jeans: up to 50% off", appImage: "jeans.webp" },
  ];
  // The dates lie far on either side of today, so the deal counts as running whenever the test is
  // run.
  const deal = { startDate: "2020-01-01", endDate: "2120-01-01", items };
  show(<HomeFlashDealBannerTLM carouselData={deal} />);
  expect(links()).toEqual(["Shirts, From 30% off", "Jeans: up to 50% off"]);
});

describe("personalised cards", () => {
  // Holds the same card twice, as an item and inside a group, because the two blocks tested here
  // read different places.
  const own: AemComponent = { items: cards("own"), itemsButton: [{ items: cards("own") }] };
  const personal = { ...own, enableAlgonomy: "true", algonomyPlaceHolder: "home.page.cards" };
  // The key is the component's placeholder with dashes for dots: "home.page.cards" is looked up as
  // "home-page-cards".
  const answer: EngageData = { "home-page-cards": [{ TITLE: "Yours", APPIMAGE: "yours.webp" }] };

  // Rerenders one mounted block, so it also shows that no earlier cards stick: first the answer's,
  // then the CMS's own, then the changed CMS items.
  test("give way to the CMS's own, with their pictures, and follow the component", () => {
    const { rerender } = show(<HomeBlogsKlv data={personal} engageData={answer} />);
    expect(pictures()).toEqual(["yours.webp"]);
    rerender(<HomeBlogsKlv data={personal} engageData={NO_ENGAGE_DATA} />);
    expect(pictures()).toEqual(["own.webp"]);
    rerender(
      <HomeBlogsKlv data={{ ...personal, items: cards("new") }} engageData={NO_ENGAGE_DATA} />,
    );
    expect(pictures()).toEqual(["new.webp"]);
  });

  // An empty object stands for an answer still awaited, so nothing is shown yet; undefined means
  // that the page asks for none, so the CMS's cards appear at once. An answer under another key
  // counts as one without cards.
  test.each<[string, AemComponent, EngageData | undefined, string[]]>([
    ["are waited for", personal, {}, []],
    ["aren't by a component that asks for none", own, {}, ["own.webp"]],
    ["aren't on a page that asks for none", personal, undefined, ["own.webp"]],
    ["may be missing from the answer", personal, { other: [{ TITLE: "Other" }] }, ["own.webp"]],
    [
      "leave nothing where the CMS has no groups",
      { ...personal, itemsButton: undefined },
      NO_ENGAGE_DATA,
      [],
    ],
  ])("%s", (_, component, engageData, shown) => {
    show(<HomeDiscoverNewTLM dataList={component} engageData={engageData} />);
    expect(pictures()).toEqual(shown);
  });
});

describe("a feed", () => {
  const looks = [..."abcdefg"].map((title) => ({
    title,
    collectionId: title,
    uniqueId: `look-${title}`,
  }));
  // Goes through `unknown` because the nested shape doesn't fit the declared type of a component.
  const ofLooks = { data: { items: [{ ichildItems: looks }] } } as unknown as AemComponent;

  test("without looks shows its posts", () => {
    show(<SocialMediaFeed dataList={{ items: [{ handle: "@asha" }] }} isInstaFeed />, {
      brand: "gr",
    });
    expect(screen.getByText("@asha")).toBeOnTheScreen();
  });

  // The links come row by row, a c e g and then b d f, so a and b, c and d, e and f stand one
  // above the other.
  test("in two rows keeps neighbours in one column", () => {
    show(<SocialMediaFeed dataList={ofLooks} isInstaFeed />, { brand: "gr" });
    expect(links().join("")).toBe("acegbdf");
  });

  // Pressing the second of the five visible looks must still hand all seven to the next screen.
  // After "Load more" the other two appear and the button is gone, as nothing is left to load.
  test("of Dravemont begins with five looks, of which each opens among all", () => {
    const navigate = jest.spyOn(NavigationService, "navigate").mockImplementation(() => {});
    show(<SocialMediaFeed dataList={ofLooks} isInstaFeed />, { brand: "dv" });
    expect(links()).toHaveLength(5);
    fireEvent.press(screen.getByText("b"));
    expect(navigate.mock.lastCall?.[2]).toEqual({
      id: "b",
      uniqueID: "look-b",
      items: looks,
      isInstaFeed: true,
    });
    fireEvent.press(screen.getByText("Load more"));
    expect(links()).toHaveLength(7);
    expect(screen.queryByText("Load more")).toBeNull();
  });
});

test("a deal goes when its countdown ends", () => {
  // Must come before the dates are made and the block is rendered, since the fake clock also
  // governs `Date.now()`.
  jest.useFakeTimers();
  // Turns an offset in seconds from now into an ISO date; a negative one lies in the past.
  const at = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
  const deal = { title: "Low tide", enablePromoTimer: true, startDate: at(-60), endDate: at(3) };
  show(<HomeFlashDealBannerTLM carouselData={deal} />);
  expect(screen.getByText("Low tide")).toBeOnTheScreen();
  // The deal has 3 seconds left, and 4 pass. Wrapping this in `act` lets React apply the updates
  // from the timers before the next check.
  act(() => jest.advanceTimersByTime(4000));
  expect(screen.queryByText("Low tide")).toBeNull();
  jest.useRealTimers();
});
