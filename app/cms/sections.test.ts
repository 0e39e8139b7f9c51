/*
 * Pins down which CMS sections and texts may show, and how a page's places go to the engine and
 * its banners come back. Each test builds its own literal input, so none depends on another.
 * `HomepageEngage` joins places with the same comma on which `getEngageDataMapping` splits them.
 */
import type { AemComponent, AemComponentMap } from "../utils/cms";
import { AemConstants as T } from "./aemConstants";
import { getEngageDataMapping, HomepageEngage } from "./placements";
import { isNotEmptyAem, showRecommendationSection, showSection } from "./sections";

// The default parameter replaces only `undefined`, so a left-out section shows while `null`
// doesn't.
test.each<[string, AemComponent | null | undefined, shown: boolean]>([
  ["left out", undefined, true],
  ["missing", null, false],
  ["empty", {}, true],
  ["without the field", { title: "Sale" }, true],
  ["to be shown", { showSection: "show" }, true],
  ["hidden", { showSection: "hide" }, false],
  ["in capitals", { showSection: "SHOW" }, false],
])("a section that is %s", (_, component, shown) => {
  expect(showSection(component)).toBe(shown);
});

// The word "null" passes as text, unlike "undefined".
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
  // Stricter than `showSection`, which lets a component without the field show.
  expect(showRecommendationSection({}, two)).toBe(false);
});

test("a page asks the engine for the places of its components, in their order", () => {
  const page: AemComponentMap = {
    hero: { ":type": T.AEM_HERO_BANNER, enableAlgonomy: "true", algonomyPlaceHolder: "home.a" },
    own: { ":type": T.AEM_HERO_BANNER, enableAlgonomy: "false", algonomyPlaceHolder: "home.no" },
    blogs: { ":type": T.AEM_BLOGS, enableAlgonomy: "true", algonomyPlaceHolder: "home.b,home.c" },
  };
  // `own` has a fitting type but isn't enabled, so its place drops out.
  expect(HomepageEngage(page)).toBe("home.a,home.b,home.c");
  expect(HomepageEngage({})).toBe("");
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
  // Dots become dashes for the lookup: "home.page.hero" finds "home-page-hero", while the place
  // without banners adds no item.
  const [item, ...more] = getEngageDataMapping(banners, "home.page.hero,home.page.none");
  // Only a missing name falls back: `ALTTEXT` stands in for the absent `ALT`, but the empty
  // `CTALABELONE` wins over "Shop".
  expect(item).toMatchObject({ title: "For you", alt: "A coat", ctaLabelOne: "", subTitle: "" });
  expect(more).toEqual([]);
  expect(getEngageDataMapping({ success: false }, "home.page.hero")).toEqual([]);
});
