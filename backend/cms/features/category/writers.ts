/*
 * Turns a topic into a set of functions that each write one component of a category's page. They
 * close over the topic's brand, aisles and link, and most of them build on `tile`, which makes the
 * common fields, and on `tiles`, which walks the aisles. Fields passed as `more` are spread last
 * and so replace the defaults. Places and seeds are plain numbers that wrap around the lists, so
 * the same topic and arguments lead to the same choices.
 */
import { AemConstants as T } from "../../../../app/cms/aemConstants";
import type { AemComponent } from "../../../../app/utils/cms";
import { catalogue } from "../../../catalogue/catalogue";
import { type Cta, component, componentsOf, list, type Shot } from "../../components";
import { styleUpTree } from "../../styleUp";
import type { Aisle, Topic } from "./topics";

/**
 * Tiles take these by position and banners by the length of their title. "Made to move" has 12
 * letters and spaces, and 12 % 4 is 0, so it gets the first line.
 */
const LINES = [
  "Cut to be worn often, and washed without a thought.",
  "The colours of the season, in cloths that breathe.",
  "Made once, made well, and easy to pair.",
  "New this week, in every size.",
];
/**
 * The order matters: callers take from the front, and one recipe retitles the first entry. A count
 * above ten gives no more than these ten.
 */
const OCCASIONS = [
  "Work",
  "Weekend",
  "Evening",
  "Travel",
  "Festive",
  "Brunch",
  "Outdoors",
  "Party",
  "Holiday",
  "Every day",
];

/**
 * Wraps past the end: place 5 in a list of four gives the item at 1. An empty list gives undefined
 * in spite of the cast, so the aisles must not be empty.
 */
const of = <Item>(items: readonly Item[], at: number) => items[at % items.length] as Item;

/** Writes the components of a category's page, filled from its aisles. */
export function writersOf(topic: Topic) {
  const { brand, who, aisles, link } = topic;
  const c = componentsOf(brand);
  // One aisle outside innerwear is enough to make this false and bring back pictures of whole
  // outfits.
  const isInnerwear = aisles.every(({ department }) => department.endsWith("innerwear"));
  /** A picture of a whole outfit; for innerwear, of a single piece. */
  const outfit = (seed: number, scene: Shot[0] = "hero"): Shot =>
    isInnerwear ? [seed % 2 ? "tile" : "hanger", of(aisles, seed).cut, seed] : [scene, who, seed];
  // An aisle that does not hang is shown as a tile, whatever scene the caller asks for.
  const shotOf = ({ cut, hangs }: Aisle, scene: Shot[0], seed = 0): Shot => [
    hangs ? scene : "tile",
    cut,
    seed,
  ];
  // `at` picks only the line of text; the picture depends on the shot and the ratio.
  const tile = (title: string, shot: Shot, ratio: string, targetLink: string, at: number) => {
    const image = c.picture(shot, ratio);
    // The same picture goes under all three names, so a caller that wants another for one of them
    // must replace it after the spread, as the timed deals do.
    const pictures = { appImage: image, mobileImage: image, image };
    return {
      title,
      alt: title,
      contentText: of(LINES, at),
      ctaLabel: "Shop now",
      targetLink,
      ...pictures,
    };
  };
  /** So many aisles from a place on; all of them when no number is given. */
  const tiles = (ratio: string, scene: Shot[0], count = aisles.length, from = 0) =>
    Array.from({ length: count }, (_, i) => {
      // With five aisles, a count of 4 from place 3 gives the aisles at 3, 4, 0 and 1.
      const aisle = of(aisles, from + i);
      // The seed is the unwrapped place, so an aisle that comes round again is asked for with a
      // new seed. The text follows `i` and starts from the first line in each set.
      return tile(aisle.name, shotOf(aisle, scene, from + i), ratio, aisle.link, i);
    });
  // Seeds start at 20, above those that the banners and heroes pass to `outfit`, so an occasion
  // does not ask for the same outfit as they do. Links go round the aisles and have no tie to the
  // occasion's name.
  const occasions = (ratio: string, count: number, from = 0) =>
    OCCASIONS.slice(from, from + count).map((name, i) =>
      tile(name, outfit(from + i + 20, i % 2 ? "flatlay" : "hero"), ratio, of(aisles, i).link, i),
    );
  const banner = (type: string, title: string, shot: Shot, ratio: string, more?: AemComponent) =>
    component(type, { ...tile(title, shot, ratio, link, title.length), ...more });
  // Undefined when the brand has no category for the department.
  const collectionOf = ({ department }: Aisle) =>
    catalogue.category({ brand, linkRewrite: department })?.id;
  const all: Cta = [`Shop ${topic.title.toLowerCase()}`, link];
  // False for women and kids, which adds nothing when spread. Otherwise a count of 2 for "chips"
  // gives "clp.chips_1,clp.chips_2".
  const personal = (place: string, count: number) =>
    who === "men" && {
      enableAlgonomy: "true",
      algonomyPlaceHolder: Array.from({ length: count }, (_, i) => `clp.${place}_${i + 1}`).join(),
    };

  // The topic must be spread first: its `categories` list shares a name with the writer below, and
  // the writer has to win. Whoever needs the list reads it from the topic itself.
  return {
    ...topic,
    c,
    all,
    component,
    outfit,
    tile,
    tiles,
    occasions,

    /** Slides in another shape than those of the home page. */
    hero: (ratio: string, slides: readonly (readonly [title: string, text: string])[]) =>
      component(T.AEM_HERO_BANNER, {
        data: slides.map(([title, contentText], i) => ({
          ...tile(title, outfit(i + 4), ratio, link, i),
          bannerType: "hero-banner",
          defaultBanner: true,
          contentText,
          ctaLabelOne: all[0],
          targetLinkOne: link,
          items: [{ targetLink: link }],
        })),
      }),
    // The count is a ceiling here. Asked for 12 with seven aisles, it writes seven tiles, where
    // `tiles` alone would repeat five.
    categories: (ratio: string, scene: Shot[0], count = aisles.length) =>
      component(T.AEM_SHOP_BY_CATEGORY, {
        sectionHeader: "Shop by category",
        data: tiles(ratio, scene, Math.min(count, aisles.length)),
      }),
    newIn: (title = "New in") => ({ ...c.newArrivals(title, []), targetLink: link }),
    topBottom: (title: string, seed: number, ratio: string, more?: AemComponent) =>
      banner(T.AEM_TOP_BOTTOM_IMAGE, title, outfit(seed), ratio, more),
    leftRight: (title: string, seed: number, ratio: string, more?: AemComponent) =>
      banner(T.AEM_LEFT_RIGHT_IMAGE, title, outfit(seed, "flatlay"), ratio, more),
    container: (data: AemComponent["data"], more?: AemComponent) =>
      component(T.AEM_CHILD_CONTAINER, { data, ...more }),
    byOccasion: (sectionHeader: string, ratio: string, count = 4) =>
      component(T.AEM_SHOP_BY_OCASSION, { sectionHeader, data: occasions(ratio, count) }),
    subBanner: (title: string, ratio: string, items: AemComponent["items"]) =>
      banner(T.AEM_SUBBANNER, title, outfit(9, "flatlay"), ratio, { items }),
    collections: (title: string) =>
      component(T.AEM_COLLECTION_LIST, {
        componentSelection: "carousel",
        title,
        contentText: "Chosen with what you like in mind.",
        ctaLabel: all[0],
        targetLink: link,
        items: occasions("3x4", 4),
        ...personal("collection", 4),
      }),
    // Starts at the second aisle. The title is passed twice because the card has a field of its
    // own for it.
    collectionCard: (titleThumbnail: string) =>
      banner(T.AEM_COLLECTION_LIST, titleThumbnail, outfit(12), "3x4", {
        componentSelection: "card",
        titleThumbnail,
        ctaLabelThum: "Discover",
        targetLinkThum: link,
        items: tiles("3x4", "hanger", 4, 1),
      }),
    // `link` inside the map is the aisle's own and hides the page's link of the same name.
    chips: (title: string) =>
      component(T.AEM_CATEGORY_LIST, {
        title,
        items: aisles.map(({ name, link }) => ({ ctaLabel: name, targetLink: link })),
        ...(topic.word === "icons" && personal("chips", 4)),
      }),
    // Both kinds start at the second aisle; the timed one shows five cards and the other two.
    deals: (title: string, ratio: string, isTimed = false) => ({
      ...c.deals(title, 2, []),
      componentSelection: isTimed ? T.BANNER_WITH_TIME : T.BANNERWITHOUTTIME,
      items: tiles(ratio, "rail", isTimed ? 5 : 2, 1).map((card, i) => {
        // Runs 50, 40, 30 and then starts again at 50, so five cards end on 40.
        const offer = `Up to ${50 - 10 * (i % 3)}% off`;
        // On a timed card the offer takes the title's place and the aisle's name moves to the
        // text. The first also gets a wide picture, but only as `appImage`.
        return isTimed
          ? {
              ...card,
              ...(i === 0 && { appImage: c.picture(outfit(3, "rail"), "2x1") }),
              title: offer,
              contentText: card.title,
              subTitle: "While stocks last",
            }
          : { ...card, subTitle: `${card.title}: ${offer}` };
      }),
    }),
    // Each group starts three aisles after the last but shows four, so neighbours share one:
    // places 2 to 5, then 5 to 8.
    discoverNew: (ratio: string, groups: readonly string[]) =>
      component(T.AEM_DISCOVER_NEW, {
        title: "Discover new",
        contentText: "What came in while you were away.",
        itemsButton: groups.map((ctaLabel, i) => ({
          ctaLabel,
          items: tiles(ratio, "hanger", 4, 2 + 3 * i).map((card) => ({
            ...card,
            ctaLabel: card.title,
          })),
        })),
      }),
    imageBanners: () =>
      component(T.AEM_IMAGE_BANNERS, {
        title: "Favourites",
        items: tiles("4x3", "rail", 2).map((card, i) => ({
          ...card,
          titleLink: card.targetLink,
          newLabel: i === 0 ? "NEW" : "",
          itemsButton: [{ ctaLabel: card.ctaLabel, ctaLink: card.targetLink }],
        })),
      }),
    /** `words` are those that the app adds to the search. */
    styleUp: (shot: Shot, ratio: string, ...words: string[]) =>
      c.styleUp("What are you looking for?", shot, {
        bgImage: c.picture(shot, ratio),
        filterLabelOne: "Garment",
        filterLabelTwo: "Cloth",
        filterLabelThree: "Colour",
        items: styleUpTree(brand, ...words),
      }),
    /** The innerwear line's style-up. */
    fitFinder: () =>
      component(T.AEM_STYLE_UP, {
        title: "Find your fit",
        bgAImage1: c.picture(["cloth", "men", 1], "10x3"),
        filterLabelOne: "I need",
        ctaLabel: "Show me",
        items: aisles
          .filter(({ link }) => link.includes("search"))
          .map(({ name, link }) => ({
            label: name,
            value: decodeURIComponent(link.split("=")[1] ?? ""),
          })),
      }),
    offer: () =>
      c.offer("The season's sale", "Up to 50% off, in stores and here", 4, list("sale"), [
        "cloth",
        who,
        1,
      ]),
    looks: () => {
      // The cast through unknown rests on `c.looks` putting an `items` array in its data; another
      // shape would fail at the map. Groups are copied, and the new data holds nothing but them.
      const looks = c.looks("Shop the look", { who });
      const { items } = looks.data as unknown as { items: object[] };
      const groups = items.map((group) => ({ ...group, categoryTitle: topic.word }));
      return { ...looks, data: { items: groups } } as unknown as AemComponent;
    },
    labels: (title: string, names: readonly string[]) =>
      component(T.AEM_SHOPBY_LABELS, {
        title,
        items: names.map((name, i) => ({
          title: name,
          image: c.picture(["cloth", who, i], "2x1"),
          collectionId: collectionOf(of(aisles, i)),
          targetLink: list(of(aisles, i).department),
        })),
      }),
    // Picture and collection both come from the first aisle, so they must change together.
    shelf: () =>
      component(T.AEM_COLLECTION_BANNER, {
        image: c.picture(shotOf(of(aisles, 0), "rail", 2), "1x1"),
        collectionId: collectionOf(of(aisles, 0)),
      }),
  };
}

export type Writers = ReturnType<typeof writersOf>;
