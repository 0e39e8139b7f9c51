/*
 * Checks which CMS path `airPath` builds from host and pathname, and what `buildWidget` makes of
 * single components with the page's table.
 */
import { AemConstants as T } from "../../cms/aemConstants";
import { buildWidget } from "../../cms/pageProvider";
import { GRIW_AIR_Provider } from "./airPage";
import { airPath } from "./airPath";

// The third row makes sure that `..` segments can't lead out of the page's own path.
test.each([
  [false, "/intimates/air", "/gr/intimates/air"],
  [false, "/intimates/air/", "/gr/intimates/air"],
  [false, "/intimates/air/../../secret", "/gr/intimates/air"],
  [true, "/air", "/gr/griw/intimates/griw-air"],
  [true, "/innerwear/air", "/gr/griw/intimates/griw-air"],
  [true, "/intimates/air", "/gr/griw/intimates/griw-intimates/air"],
])("on the innerwear host %p, %s is the page %s", (isHostGRIW, pathname, page) => {
  expect(airPath("gr", isHostGRIW, pathname)).toBe(`${page}.model.json`);
});

const slide = { title: "First" };

// A banner takes the first slide of `data`, or its own fields when that list is empty.
test.each([
  [T.AEM_HERO_BANNER, { data: [slide, {}] }, { props: { data: slide } }],
  [T.AEM_HERO_BANNER, { ...slide, data: [] }, { props: { data: slide } }],
  [T.AEM_RECOMMENDATION, { componentSelection: T.RECOMMENDED_YOU }, { props: { isGRIW: true } }],
  [T.AEM_RECOMMENDATION, { componentSelection: T.NEW_ARRIVAL }, null],
])("%s with %j", (type, fields, widget) => {
  const component = { ":type": type, ...fields };
  const built = buildWidget(GRIW_AIR_Provider, { component, isGRIW: true });
  // Both sides are wrapped in an object because `toMatchObject` can't compare a bare null, which
  // the last row expects.
  expect({ built }).toMatchObject({ built: widget });
});
