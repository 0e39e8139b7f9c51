import { AemConstants as T } from "../../../../app/cms/aemConstants";
import type { BrandKey } from "../../../../app/config/brandKeys";
import type { AemComponent } from "../../../../app/utils/cms";
import { type Cta, live, type Shot, SILK } from "../../components";
import type { Page } from "../../page";
import { named } from "../../pageModel";
import type { Topic } from "../category/topics";
import { writersOf } from "../category/writers";
import { homePages } from "../home";
import type { Words } from "../landing/writers";

const OFFERS = ["Up to 50% off", "Flat 40% off", "Buy 2, get 1", "From 30% off"];

const homeOf = (brand: BrandKey) =>
  homePages.find(({ path }) => path === `/${brand}`)?.components() ?? [];

/** The writers of category pages, and those of what sale, collection and wedding pages have more. */
function saleWriters(topic: Topic) {
  const w = writersOf(topic);
  const { c, component } = w;
  /** Aisles, each with its offer. */
  const offers = (...args: Parameters<typeof w.tiles>) =>
    w.tiles(...args).map((tile, i) => {
      const offer = OFFERS[i % OFFERS.length];
      return { ...tile, subTitle: offer, contentText: offer };
    });
  const rail = (componentSelection: string, title: string, position: number) => ({
    ...c.recommended(title, position),
    componentSelection,
  });
  return {
    ...w,
    offers,
    rail,
    /** A microsite shows them only between their dates. */
    datedTiles: (type: string, sectionHeader: string, from = 0) =>
      component(type, {
        sectionHeader,
        data: w
          .tiles(w.brand === "gr" ? "4x3" : "1x1", "tile", 6, from)
          .map((tile) => ({ ...tile, ...live() })),
      }),
    /** What the editors took over from the home page: the first component that has these fields. */
    reused: (type: string, fields: AemComponent = {}) =>
      homeOf(topic.brand).find(
        (it) =>
          it[":type"] === type &&
          Object.entries(fields).every(([name, value]) => it[name] === value),
      ) ?? (false as const),
    background: (shot: Shot) =>
      named("bg_image", component(T.AEM_BG_IMAGE, { appImage: c.picture(shot, "9x19") })),
    /** Slides whose button is their first item. Without a shot it is a film. */
    slides: (ratio: string, [ctaLabel, targetLink]: Cta, slides: readonly [...Words, Shot?][]) =>
      component(T.AEM_HERO_BANNER, {
        data: slides.map(([title, contentText, shot]) => ({
          title,
          alt: title,
          contentText,
          ctaLabel,
          ...(shot ? { appImage: c.picture(shot, ratio) } : SILK),
          items: [{ ctaLabel, targetLink }],
        })),
      }),
    bestOfSale: (title: string, count = 6, more?: AemComponent) =>
      component(T.AEM_BEST_OF_SALE, {
        title,
        items: w.aisles
          .slice(0, count)
          .map(({ name, link }) => ({ title: name, buttonLink: link })),
        ...more,
      }),
    dealCards: (title: string, ratio: string, scene: Shot[0] = "rail", count = 4) => ({
      ...c.deals(title, 3, []),
      items: offers(ratio, scene, count),
    }),
    /** Large pictures, each with a button. */
    cards: (ratio: string, cards: readonly Words[]) =>
      component(T.AEM_IMAGE_BANNERS, {
        items: cards.map(([title, contentText], i) => {
          const { link } = w.aisles[i % w.aisles.length] ?? w;
          return {
            ...w.tile(title, w.outfit(7 + 3 * i), ratio, link, i),
            contentText,
            titleLink: link,
            itemsButton: [{ ctaLabel: "Shop the collection", ctaLink: link }],
          };
        }),
      }),
  };
}

/** What is false is left out. */
export type Recipe = (w: ReturnType<typeof saleWriters>) => (AemComponent | false)[];

/** A page below its brand's folder, whose rails keep to its topic. */
export const topicPage = (
  topic: Topic,
  path: string,
  recipe: Recipe,
  ...engineNames: string[]
): Page => ({
  path: `/${topic.brand}${path}`,
  brand: topic.brand,
  components: () => recipe(saleWriters(topic)).filter((component) => component !== false),
  engineNames,
  categories: topic.categories,
});
