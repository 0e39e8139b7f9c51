import { AemConstants as T } from "../../../../app/cms/aemConstants";
import type { BrandKey } from "../../../../app/config/brandKeys";
import type { AemComponent } from "../../../../app/utils/cms";
import type { DepartmentKey } from "../../../catalogue/assortment";
import { catalogue } from "../../../catalogue/catalogue";
import { type Cta, list, type Shot, SILK } from "../../components";
import type { Page } from "../../page";
import { topicOf, WORDS } from "../category/topics";
import { writersOf } from "../category/writers";

/** A title and the text under it. */
export type Words = readonly [title: string, contentText: string];

const FILM = { appVideoAem: SILK.appVideoSrc, appImage: SILK.appImage };

/** Without its ending, which the app adds. */
export const iconAt = (name: string) => `/images/img/app/brands/mallora/usp/${name}`;

/** The writers of category pages, and those of what only stories, campaigns and fallback pages have. */
function landingWriters(brand: BrandKey) {
  const w = writersOf(topicOf(brand, "men", WORDS.men));
  const { c, component } = w;
  const collection = (linkRewrite: DepartmentKey) =>
    String(catalogue.category({ brand, linkRewrite })?.id);
  /** Without a shot it is a film. */
  const story = (
    [title, contentText]: Words,
    [ctaLabel, targetLink]: Cta,
    shot?: Shot,
    ratio = "4x3",
  ) => ({
    showSection: T.SHOW,
    title,
    alt: title,
    contentText,
    ctaLabel,
    targetLink,
    ...(shot ? { appImage: c.picture(shot, ratio) } : FILM),
  });
  return {
    ...w,
    collection,
    story,
    above: (fields: AemComponent, style: string = T.TOP) =>
      component(T.AEM_TOP_BOTTOM_IMAGE, { ...fields, style }),
    beside: (fields: AemComponent) => component(T.AEM_LEFT_RIGHT_IMAGE, fields),
    /** A banner over the products of a department. */
    shelfOf: (
      department: DepartmentKey,
      words: Words,
      shot: Shot,
      type: string = T.AEM_SUBBANNER,
      ratio = "4x3",
    ) =>
      component(type, {
        ...story(words, ["Shop the collection", list(department)], shot),
        image: c.picture(shot, ratio),
        collectionId: collection(department),
      }),
    mustHaves: (sectionHeader: string, ratio = "3x4", count = 6) =>
      component(T.AEM_FASHION_SEASON, { sectionHeader, data: w.tiles(ratio, "hanger", count) }),
  };
}

export type LandingWriters = ReturnType<typeof landingWriters>;
export type Recipe = (w: LandingWriters) => AemComponent[];

/** A page of a brand, below its folder. */
export const landingPage = (
  brand: BrandKey,
  path: string,
  recipe: Recipe,
  ...engineNames: string[]
): Page => ({
  path: `/${brand}${path}`,
  brand,
  components: () => recipe(landingWriters(brand)),
  engineNames,
});
