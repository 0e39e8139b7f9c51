/*
 * Checks, for a table of home and category page blocks, which steps a single press sets off and in
 * what order. The modules that navigate and report are mocked, and listen makes each mock write
 * one line into a shared array. Each row names a block, the thing to press, the element and the
 * expected lines. The test renders the element, presses the named link or text, and compares the
 * whole array. Fixtures carry a different path for each kind of link, so a line also tells which
 * field a block followed.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { show } from "../../../../test/show";
import { clickAnalytics } from "../../../analytics/appAnalytics";
import { bannerClick, buttonClick, widgetBannerClick } from "../../../analytics/pages/clicks";
import { parseTrackingData } from "../../../api/engine";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { openOrderTrackingScreen } from "../../../navigation/openers";
import type { AemComponent } from "../../../utils/cms";
import * as clp from "../../namedWidgets/category";
import * as w from "../../namedWidgets/home";

// Jest hoists these mock calls above the imports, so the blocks and this test receive the same
// mocked modules. The ones without a factory are automatic mocks, whose functions return undefined
// until listen gives them an implementation.
jest.mock("../../../analytics/appAnalytics");
jest.mock("../../../analytics/pages/clicks");
// The rest of this module stays real; only the current page is fixed, since no screen is tracked
// in a test.
jest.mock("../../../analytics/pages/core", () => ({
  ...jest.requireActual("../../../analytics/pages/core"),
  // Shows up as "this page" in the lines of blocks that name no page of their own, which sets them
  // apart from those that pass "home page" or "category page" outright.
  getCurrentPage: () => ({ pageName: "this page", channel: "this" }),
}));
// parseTrackingData is reached through this module, and its calls become the "track" lines.
jest.mock("../../../api/engine");
// Keeps a press from really navigating; the link it was given becomes an "open" line.
jest.mock("../../../navigation/linkRouter");
// Only openOrderTrackingScreen gets an implementation in listen, as the "browse" line of the
// HomeBlogCarouselNQ button shows.
jest.mock("../../../navigation/openers");
// The promise never settles, so no measured size can arrive and update a block in the middle of a
// test. Blocks must be pressable without it.
jest.mock("../../../platform/picture", () => ({ measurePicture: () => new Promise(() => {}) }));
// The product card draws nothing, so the designer picks rows can pass a bare hit with just an _id.
jest.mock("../rails/ProductCard", () => ({ ProductCard: () => null }));
// An empty module is enough to import the blocks; the MensSports row passes a videoURL, yet no
// player is needed for its press.
jest.mock("expo-video", () => ({}));

/** Each step of a press becomes a line. */
function listen() {
  // A new array for each call, so lines from one row can't leak into the next.
  const steps: string[] = [];
  // Null and undefined are written as "-", while an empty string stays empty. That is why the row
  // for the card Bare in MensDealsToday expects "button |  | category page | Title". The void
  // makes the result undefined, where push alone would return the new length to the mocked caller.
  const note = (...parts: unknown[]): undefined =>
    void steps.push(parts.map((part) => part ?? "-").join(" | "));
  // The first argument is ignored, and a missing link still leaves a line: "Read more" in
  // HomeBlogsTLM gives "open | -".
  jest.mocked(handleAEMNavigation).mockImplementation(async (_, link) => note("open", link));
  // Written as "browse" to tell this opener from ordinary link handling; it takes a title before
  // the link, as in "browse | BLOG | /block".
  jest
    .mocked(openOrderTrackingScreen)
    .mockImplementation((_, title, link) => note("browse", title, link));
  // Writes a line only for an item that has a trackingUrl. A tracked press on an item without one
  // therefore leaves no trace, so a missing "track" line in a row can mean either no call or
  // nothing to track.
  jest
    .mocked(parseTrackingData)
    .mockImplementation((item) => item?.trackingUrl && note("track", item.trackingUrl));
  // Only the click name is kept, as in "app | Go On cta"; other fields of the event are not
  // checked here. The cast satisfies the type of the mocked return value.
  jest
    .mocked(clickAnalytics)
    .mockImplementation((event) => note("app", event?.click_name) as never);
  // The third argument is skipped, and of the fourth only pfm is noted. Its absence shows as a
  // final "-", as in "button | go on | this page | -".
  jest
    .mocked(buttonClick)
    .mockImplementation(async (name, page, _, more) => note("button", name, page, more?.pfm));
  // The line begins with the link name, so one mock yields "banner click", "image click" and
  // "widget click" lines. After it come page, banner, widget, button, position and icid. Position
  // 0 is written as 0, because only null and undefined turn into "-": MoreAboutUs ends in "Go On |
  // 0 | x".
  jest
    .mocked(bannerClick)
    .mockImplementation(async (it) =>
      note(
        it.linkName,
        it.linkPageName,
        it.bannerName,
        it.widgetName,
        it.ctaName,
        it.ctaPosition,
        it.icid,
      ),
    );
  // The fixed word "widget" marks this separate function, and must not be confused with "widget
  // click", which is a link name passed to bannerClick. The ShoppingForBannersZNR row is the one
  // that expects it.
  jest
    .mocked(widgetBannerClick)
    .mockImplementation(async (it) =>
      note("widget", it.pageName, it.bannerName, it.widgetName, it.ctaPosition),
    );
  // The mocks keep pushing into this same array, so the caller can take it before the press and
  // read it afterwards.
  return steps;
}

/**
 * targetLink and titleLink differ so that a row reveals which one was used: ImageBanners expects
 * "/title", SubBannerCLP "/card". title, subTitle and ctaLabel are distinct for the same reason,
 * as blocks report different ones as the name.
 */
const card = {
  title: "Card",
  subTitle: "Second line",
  ctaLabel: "Card Button",
  image: "card.webp",
  appImage: "card.webp",
  targetLink: "/card",
  titleLink: "/title",
  trackingUrl: "card-pressed",
};
// The first has no picture: where it is left out, it still counts.
const cards = [{ title: "Bare" }, card];
/**
 * A block pressed as a whole gives "/block" and one that follows ctaLink gives "/picks", neither
 * of which a card can produce. The dates span 2020 to 2999, so a block that looks at them finds
 * the present inside the range.
 */
const story: AemComponent = {
  title: "Title",
  subTitle: "Kicker",
  ctaLabel: "Go On",
  targetLink: "/block",
  ctaLink: "/picks",
  appImage: "block.webp",
  image: "block.webp",
  startDate: "2020-01-01",
  endDate: "2999-01-01",
};
/**
 * Adds the lists that the blocks read from different fields. Both groups have a label but only Men
 * has cards, so pressing the tab Women also covers a group without items. "/extra" occurs in
 * itemsApp alone, which proves that DiscoverOverlayQL took its button from there.
 */
const data = {
  ...story,
  items: cards,
  itemsApp: [{ ctaLabel: "Extra", targetLink: "/extra" }],
  itemsButton: [{ ctaLabel: "Men", items: cards }, { ctaLabel: "Women" }],
};
/**
 * For blocks that read their cards from data and their heading from sectionHeader; the word Header
 * in a line shows that this field was reported.
 */
const occasions = { sectionHeader: "Header", data: cards };
/**
 * Spread onto the designer picks blocks. The strategy message differs from the title, so the ZNR
 * row can show that it takes precedence.
 */
const picks = { data, recomProducts: { hits: [{ _id: 1 }], strategyMessage: "Strategy" } };

// biome-ignore-start lint/correctness/useJsxKeyInIterable: the rows of a table
// A name in brackets is that of a link, any other that of a button or tab.
test.each<[block: string, pressed: string, element: ReactElement, steps: string[]]>([
  [
    "HomeBlogsTLM",
    "[Card]",
    <w.HomeBlogsTLM data={data} />,
    ["track | card-pressed", "open | /card", "button | card button | this page | -"],
  ],
  [
    "HomeBlogsTLM",
    "Read more",
    <w.HomeBlogsTLM data={data} />,
    ["open | -", "button | read more | this page | -"],
  ],
  [
    "HomeBlogsTLM",
    "Go On",
    <w.HomeBlogsTLM data={data} />,
    ["app | Go On cta", "open | /block", "button | go on | this page | -"],
  ],
  ["HomeBlogsBN", "[Card]", <w.HomeBlogsBN data={data} />, ["open | /card"]],
  [
    "HomeBlogsDV",
    "Go On",
    <w.HomeBlogsDV data={data} />,
    ["button | go on | home page | -", "app | Go On cta", "open | /block"],
  ],
  [
    "HomeBlogsKlv",
    "[Card]",
    <w.HomeBlogsKlv data={data} />,
    [
      "track | card-pressed",
      "open | /card",
      "image click | home page | Card | Card | image click | 1 | -",
    ],
  ],
  [
    "HomeBlogsKlv",
    "Card Button",
    <w.HomeBlogsKlv data={data} />,
    [
      "track | card-pressed",
      "app | Card Button cta",
      "open | /card",
      "button | card button | home page | -",
    ],
  ],
  [
    "HomeBlogCarouselNQ",
    "[Card]",
    <w.HomeBlogCarouselNQ componentData={data} icid="x" />,
    ["open | /card", "image click | home page | Card | Kicker | image click | 1 | x"],
  ],
  [
    "HomeBlogCarouselNQ",
    "Go On",
    <w.HomeBlogCarouselNQ componentData={data} />,
    ["browse | BLOG | /block", "button | Go On | home page | Kicker"],
  ],
  [
    "SocialMediaFeedNQ",
    "[Card]",
    <w.SocialMediaFeedNQ dataList={data} isInstaFeed />,
    ["open | /card"],
  ],
  ["DiscoverMoreDV", "[Title]", <w.DiscoverMoreDV data={data} />, ["open | /block"]],
  [
    "DiscoverMoreQL",
    "Go On",
    <w.DiscoverMoreQL data={{ ...data, style: "left" }} />,
    ["open | /block", "button | Go On | this page | -"],
  ],
  [
    "DiscoverMoreTLM",
    "[Title]",
    <w.DiscoverMoreTLM data={data} />,
    ["open | /block", "button | Go On | this page | -"],
  ],
  [
    "DiscoverOverlayQL",
    "Extra",
    <w.DiscoverOverlayQL data={{ ...data, trackingUrl: "block-pressed" }} />,
    ["track | block-pressed", "open | /extra", "button | Extra | this page | -"],
  ],
  [
    "SubBannerContainer",
    "[Card]",
    <w.SubBannerContainer data={data} icid="x" />,
    ["open | /card", "banner click | home page | Card | - | banner click | 1 | x"],
  ],
  [
    "SubBannerContainerTLM",
    "[Title]",
    <w.SubBannerContainerTLM data={data} />,
    ["open | /block", "banner click | home page | Go On | - | banner click | - | -"],
  ],
  [
    "SubBannerContainerTLM",
    "[Card]",
    <w.SubBannerContainerTLM data={data} />,
    [
      "track | card-pressed",
      "open | /card",
      "banner click | home page | Title | - | banner click | 1 | -",
    ],
  ],
  ["HomeDesignerPicksBN", "[Title]", <w.HomeDesignerPicksBN {...picks} />, ["open | /picks"]],
  [
    "HomeDesignerPicksBN",
    "Go On",
    <w.HomeDesignerPicksBN {...picks} />,
    ["open | /picks", "button | Go On | home page | Title"],
  ],
  [
    "HomeDesignerPicksZNR",
    "Strategy",
    <w.HomeDesignerPicksZNR {...picks} />,
    ["open | /picks", "button | Strategy | home page | Strategy"],
  ],
  [
    "HomeDesignerPicksQL",
    "[Title]",
    <w.HomeDesignerPicksQL {...picks} />,
    ["open | /picks", "button | Go On | this page | Title"],
  ],
  [
    "HomeFlashDealBanner",
    "[Card]",
    <w.HomeFlashDealBanner carouselData={data} />,
    ["open | /card"],
  ],
  [
    "HomeFlashDealBannerKLV",
    "[Card]",
    <w.HomeFlashDealBannerKLV carouselData={data} />,
    [
      "open | /card",
      "banner click | home page | Second line | flash banner | banner click | 1 | -",
    ],
  ],
  [
    "HomeFlashDealBannerBN",
    "[Card]",
    <w.HomeFlashDealBannerBN carouselData={data} />,
    ["open | /card", "button | Card | home page | Title"],
  ],
  [
    "BNStaplesCards",
    "[Card]",
    <w.BNStaplesCards data={occasions} />,
    ["open | /card", "button | Card | home page | Header"],
  ],
  ["BNStaplesCards", "Card", <w.BNStaplesCards data={occasions} />, []],
  [
    "HomeShopByOccasion",
    "[Card]",
    <w.HomeShopByOccasion dataList={occasions} />,
    ["open | /card", "image click | home page | Card | Header | image click | 1 | -"],
  ],
  [
    "NQHomePageBanners",
    "[Card]",
    <w.NQHomePageBanners data={occasions} />,
    ["open | /card", "banner click | home page | Header | Card Button | banner click | 1 | -"],
  ],
  [
    "NQHomePageBanners",
    "[Card]",
    <w.NQHomePageBanners data={data} />,
    ["open | /title", "widget click | home page | - | Card | widget click | 1 | -"],
  ],
  [
    "NQHomePageBanners",
    "New",
    <w.NQHomePageBanners data={{ items: [{ ...card, newLabel: "New" }] }} />,
    [],
  ],
  [
    "ShoppingForBannersZNR",
    "[Card]",
    <w.ShoppingForBannersZNR data={data} />,
    ["open | /title", "widget | home page | Card | Title | 1"],
  ],
  [
    "MoreAboutUs",
    "[Title]",
    <w.MoreAboutUs data={story} icid="x" />,
    ["open | /block", "banner click | this page | Title | discover banner | Go On | 0 | x"],
  ],
  [
    "MoreAboutUs",
    "Go On",
    <w.MoreAboutUs data={{ ...story, targetLink: "" }} from="MicrositeProvider" />,
    [],
  ],
  ["BrandStory", "Go On", <w.BrandStory data={story} />, ["open | /block"]],
  [
    "NewCampaign",
    "Go On",
    <w.NewCampaign data={story} />,
    ["app | Go On cta", "open | /block", "button | Go On | home page | -"],
  ],
  [
    "HomeDiscoverNewBN",
    "Women",
    <w.HomeDiscoverNewBN dataList={data} />,
    ["app | women cta", "button | women | home page | -"],
  ],
  [
    "HomeDiscoverNewBN",
    "[Card]",
    <w.HomeDiscoverNewBN dataList={data} />,
    ["open | /card", "button | product click | home page | Title"],
  ],
  [
    "HomeDiscoverNewTLM",
    "[Card]",
    <w.HomeDiscoverNewTLM dataList={data} />,
    [
      "track | card-pressed",
      "open | /card",
      "banner click | this page | Card | Title | banner click | 1 | -",
    ],
  ],
  [
    "HomeDiscoverNewTLM",
    "Card Button",
    <w.HomeDiscoverNewTLM dataList={data} />,
    ["track | card-pressed", "open | /card", "button | Card Button | this page | Title"],
  ],
  [
    "HomeDiscoverNewTLM",
    "Explore all",
    <w.HomeDiscoverNewTLM dataList={data} isFrom="homepage" />,
    ["open | /block", "button | Explore all | home page | Title"],
  ],
  [
    "HomeDiscoverNewQL",
    "[Card]",
    <w.HomeDiscoverNewQL dataList={data} icid="x" />,
    ["open | /card", "widget click | this page | Card | discover banner | widget click | 1 | x"],
  ],
  // Category pages
  [
    "ShopByCategoryTLM",
    "[Card]",
    <clp.ShopByCategoryTLM carouselData={occasions} />,
    ["open | /card", "image click | category page | Card | Header | image click | 1 | -"],
  ],
  [
    "CategoryShopZNR",
    "[Card]",
    <clp.CategoryShopZNR carouselData={occasions} />,
    ["open | /card", "image click | home page | Card | Header | image click | 1 | -"],
  ],
  [
    "ShopByCategoryCLP",
    "[Card]",
    <clp.ShopByCategoryCLP aemData={occasions} />,
    [
      "track | card-pressed",
      "open | /card",
      "banner click | this page | Card | hero banner | banner click | 1 | -",
    ],
  ],
  [
    "ShopByCategoryQL",
    "[Card]",
    <clp.ShopByCategoryQL carouselData={occasions} icid="x" />,
    ["open | /card", "image click | this page | Card | Header | image click | 1 | x"],
  ],
  [
    "CategoryCarouselGRIW",
    "[Card]",
    <clp.CategoryCarouselGRIW carouselData={occasions} />,
    [
      "track | card-pressed",
      "open | /card",
      "banner click | home page | Card | - | banner click | 1 | -",
    ],
  ],
  [
    "ShopByCategoryNQ",
    "[Card]",
    <clp.ShopByCategoryNQ carouselData={{ data: [...Array(16).fill({}), card] }} />,
    ["open | /card", "image click | category page | Card | - | image click | 0 | -"],
  ],
  [
    "FullMediaText",
    "Go On",
    <clp.FullMediaText data={story} selectedApp="nq" />,
    ["open | /block", "button | go on | category page | -"],
  ],
  [
    "FullMediaText",
    "Go On",
    <clp.FullMediaText data={story} selectedApp="gr" />,
    ["open | /block", "button | Go On | category page | -"],
  ],
  [
    "TextOnImageCLPContainer",
    "Go On",
    <clp.TextOnImageCLPContainer aemData={story} />,
    ["open | /block", "button | Go On | category page | Title"],
  ],
  ["IVTSectionKLV", "Go On", <clp.IVTSectionKLV data={story} />, ["open | /block"]],
  [
    "MensSports",
    "[Title]",
    <clp.MensSports data={{ ...story, videoURL: "film" }} />,
    [
      "open | /block",
      "banner click | category page | Title | child container banner | Go On | 0 | -",
    ],
  ],
  [
    "MediaAndDescriptionGRIW",
    "Go On",
    <clp.MediaAndDescriptionGRIW carouselData={story} />,
    ["app | Go On cta", "open | /block", "button | Go On | this page | -"],
  ],
  [
    "MensDealsToday",
    "[Bare]",
    <clp.MensDealsToday carouselData={data} />,
    ["open | -", "button |  | category page | Title"],
  ],
  [
    "MensDealsToday",
    "[Card]",
    <clp.MensDealsToday carouselData={data} />,
    [
      "open | /card",
      "banner click | category page | Card | child container banner | banner click | 1 | -",
    ],
  ],
  [
    "SubBannerCLP",
    "[Card]",
    <clp.SubBannerCLP data={data} />,
    ["open | /card", "button | /card | this page | -"],
  ],
  [
    "ImageBanners",
    "[Card]",
    <clp.ImageBanners data={data} />,
    [
      "open | /title",
      "banner click | category page | Title | child container banner | banner click | 1 | -",
    ],
  ],
  [
    "CategoryList",
    "[Card Button]",
    <clp.CategoryList aemData={data} />,
    ["open | /card", "button | Card Button | this page | -", "track | card-pressed"],
  ],
  [
    "ClpDiscoverNewBN",
    "[Card]",
    <clp.ClpDiscoverNewBN dataList={data} />,
    ["open | /card", "banner click | category page | Card Button | Title | banner click | 1 | -"],
  ],
  [
    "DiscoverNewKLV",
    "Women",
    <clp.DiscoverNewKLV componentData={data} />,
    ["app | women cta", "button | women | home page | -"],
  ],
  [
    "Collections",
    "[Card]",
    <clp.Collections data={occasions} />,
    [
      "open | /card",
      "banner click | category page | Card | child container banner | banner click | 1 | -",
    ],
  ],
  [
    "CategoryThumbnailsWomen",
    "[Card]",
    <clp.CategoryThumbnailsWomen dataList={{ data: [{}, {}, {}, card, {}, {}, {}] }} />,
    [
      "open | /card",
      "banner click | category page | Card | child container banner | banner click | 5 | -",
    ],
  ],
  [
    "ShopByOccasionCLP",
    "[Card]",
    <clp.ShopByOccasionCLP dataList={{ ...occasions, data: [...Array(9).fill({}), card] }} />,
    ["open | /card", "banner click | category page | Card | Header | banner click | 9 | -"],
  ],
  [
    "FromThePeopleBN",
    "Card Button",
    <clp.FromThePeopleBN data={occasions} />,
    ["open | /card", "button | Card Button | category page | Header"],
  ],
  [
    "ShopTheEssentials",
    "[Card]",
    <clp.ShopTheEssentials data={{ ...occasions, data2: cards }} />,
    [
      "open | /card",
      "banner click | category page | Header | child container banner | banner click | 1 | -",
    ],
  ],
  [
    "DesignersPick",
    "[Title]",
    <clp.DesignersPick dataList={data} recomProducts={picks.recomProducts} />,
    ["open | /picks", "button | Go On | category page | Title"],
  ],
  [
    "CollectionsCLP",
    "[Card]",
    <clp.CollectionsCLP data={data} />,
    [
      "track | card-pressed",
      "open | /card",
      "banner click | category page | Card | Title | banner click | 1 | -",
    ],
  ],
])("%s: a press on %s", async (_, pressed, element, expected) => {
  // Must run before the press, since the mocks write nothing until then. Each row replaces the
  // implementations, which detaches them from the array of the row before.
  const steps = listen();
  // All rows are shown with the same brand setting, whichever brand a block is meant for. A row
  // that needs another case passes it as a prop, as the FullMediaText rows do with selectedApp:
  // "nq" expects "go on", "gr" expects "Go On".
  show(element, { brand: "nq" });
  // An empty async act lets promises and effects already pending after the render finish, so the
  // press meets a settled tree.
  await act(async () => {});
  // "[Card]" gives Card, and "[Card Button]" gives Card Button. A name without brackets doesn't
  // match, which leaves link undefined and selects the search by text.
  const link = /^\[(.*)\]$/.exec(pressed)?.[1];
  // A link is found by the start of its accessibility label, up to a word boundary: Card matches
  // "Card" and "Card, Second line" but not "Cards". Several elements may match and the first is
  // pressed. The name goes into the pattern as it is, so rows should use plain words. Text must
  // match in full and be found exactly once. Both queries throw when nothing matches, so a row
  // can't pass by pressing nothing.
  await userEvent.press(
    link
      ? (screen.getAllByLabelText(new RegExp(`^${link}\\b`))[0] as never)
      : screen.getByText(pressed),
  );
  // Compares the entire list, so an extra, missing or reordered step fails the row. HomeBlogsDV,
  // for one, must report before it opens, while HomeBlogsTLM opens before its button report. An
  // expected [] states that the press sets off none of the recorded steps, as for the plain text
  // Card in BNStaplesCards.
  expect(steps).toEqual(expected);
});
// biome-ignore-end lint/correctness/useJsxKeyInIterable: the rows of a table
