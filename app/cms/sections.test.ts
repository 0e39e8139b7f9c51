import type { AemComponent, AemComponentMap } from "../utils/cms";
import { AemConstants as T } from "./aemConstants";
import {
  getEngageDataMapping,
  getRecomandedData,
  getRecomandedDataContext,
  HomepageEngage,
} from "./placements";
import { isNotEmptyAem, showRecommendationSection, showSection, showSectionNew } from "./sections";

test.each<[string, AemComponent | null | undefined, shown: boolean, newRule: boolean]>([
  ["left out", undefined, true, false],
  ["missing", null, false, false],
  ["empty", {}, true, false],
  ["without the field", { title: "Sale" }, true, true],
  ["to be shown", { showSection: "show" }, true, true],
  ["hidden", { showSection: "hide" }, false, false],
  ["in capitals", { showSection: "SHOW" }, false, false],
])("a section that is %s", (_, component, shown, newRule) => {
  expect(showSection(component)).toBe(shown);
  expect(showSectionNew(component)).toBe(newRule);
});

test.each([
  [" Sale ", true],
  ["null", true],
  ["", false],
  ["  ", false],
  ["undefined", false],
  ["ignore-empty", false],
  [undefined, false],
])("whether %p can be shown", (text, usable) => {
  expect(isNotEmptyAem(text)).toBe(usable);
});

test("a rail needs two products and a component that says that it shows", () => {
  const two = { hits: [{ _id: 1 }, { _id: 2 }] };
  expect(showRecommendationSection({ showSection: "show" }, two)).toBe(true);
  expect(showRecommendationSection({ showSection: "show" }, { hits: [{ _id: 1 }] })).toBe(false);
  expect(showRecommendationSection({ showSection: "show" }, undefined)).toBe(false);
  expect(showRecommendationSection({}, two)).toBe(false);
});

test("a page asks the engine for the places of its components, in their order", () => {
  const rail = (componentSelection: string, algonomyPlaceHolder: string, more = {}) => ({
    ":type": T.AEM_RECOMMENDATION,
    componentSelection,
    algonomyPlaceHolder,
    ...more,
  });
  const page: AemComponentMap = {
    hero: { ":type": T.AEM_HERO_BANNER, enableAlgonomy: "true", algonomyPlaceHolder: "home.a" },
    own: { ":type": T.AEM_HERO_BANNER, enableAlgonomy: "false", algonomyPlaceHolder: "home.no" },
    blogs: { ":type": T.AEM_BLOGS, enableAlgonomy: "true", algonomyPlaceHolder: "home.b,home.c" },
    rail: rail(T.NEW_ARRIVAL, "one,two", { collectionId: 7 }),
    hidden: rail(T.FLASH_DEAL, "three", { showSection: "hide" }),
    other: rail("something", "four"),
    picks: { ":type": T.AEM_DESIGNER_PICKS, algonomyPlaceHolder: "five" },
  };
  expect(HomepageEngage(page)).toBe("home.a,home.b,home.c");
  expect(HomepageEngage({})).toBe("");
  expect(getRecomandedData(page)).toBe("one_app|two_app|five_app");
  expect(getRecomandedDataContext(page)).toEqual([
    { placementName: "one_app", categoryId: 7 },
    { placementName: "two_app", categoryId: 7 },
    { placementName: "five_app", categoryId: undefined },
  ]);
});

test("the engine's banners become items of the CMS, the first one of each place", () => {
  const banners = {
    "home-page-hero": [
      {
        TITLE: "For you",
        ALTTEXT: "A coat",
        CTALABELONE: "",
        CTALABEL1: "Shop",
        SUBTITLE: "ignore-empty",
      },
      { TITLE: "Second" },
    ],
  };
  const [item, ...more] = getEngageDataMapping(banners, "home.page.hero,home.page.none");
  expect(item).toMatchObject({ title: "For you", alt: "A coat", ctaLabelOne: "", subTitle: "" });
  expect(more).toEqual([]);
  expect(getEngageDataMapping({ success: false }, "home.page.hero")).toEqual([]);
});
