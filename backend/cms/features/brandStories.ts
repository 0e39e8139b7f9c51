/*
 * Composes a story page for each brand listed in STORIES. A recipe takes a set of writers and
 * returns components in page order; the small helpers ahead of the recipes cover shapes that the
 * writers are not asked for directly. STORIES ties a brand to a page name and a recipe, and both
 * exports read it: one turns the name into a link under /b/, the other into a page path under
 * /blp/ and an engine name.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { AemItem } from "../../../app/utils/cms";
import { type Cta, list, live, SILK } from "../components";
import {
  iconAt,
  type LandingWriters,
  landingPage,
  type Recipe,
  type Words,
} from "./landing/writers";

/**
 * These pairs hold the label first and the address second. The order matters, because one hero
 * below reads the two places by index to build its own button.
 */
const NEW: Cta = ["See what is new", list("new-arrivals")];
const STORES: Cta = ["Find a store", "/storelocator"];
const SHIRTS: Cta = ["Shop shirts", list("men-shirts")];
const SUITS: Cta = ["Shop tailoring", list("men-suits-blazers")];

const hero = (w: LandingWriters, ...data: AemItem[]) => w.component(T.AEM_HERO_BANNER, { data });

const contained = (w: LandingWriters, ...items: AemItem[]) => {
  // Each item gets a key from its position, so two stories become banner_0 and banner_1. The order
  // list is taken from the same object, which keeps the two in step, and the text prefix makes the
  // keys keep insertion order.
  const byKey = Object.fromEntries(items.map((item, i) => [`banner_${i}`, item]));
  return w.component(T.AEM_GENERIC_CONTAINER, {
    ":items": byKey,
    ":itemsOrder": Object.keys(byKey),
  });
};

/**
 * The keys of icons are icon names and the values are the titles shown with them, so cotton:
 * "Long-staple cotton" gives a button with that title. Its targetLink holds the result of iconAt,
 * not a page to open. subTitle comes after the spread story and so wins over one the story might
 * bring.
 */
const details = (
  w: LandingWriters,
  subTitle: string,
  words: Words,
  icons: Record<string, string>,
) =>
  w.component(T.AEM_DETAIL_BANNER, {
    ...w.story(words, SHIRTS, ["cloth", "men", 0]),
    subTitle,
    itemsButton: Object.entries(icons).map(([name, title]) => ({
      title,
      targetLink: iconAt(name),
    })),
    items: [{ bannerImage: w.c.picture(["hanger", "formalShirt", 2], "100x131") }],
  });

/**
 * A caller can vary only the title and the strip colour, since both links are fixed. The fields of
 * live() are spread after those two and would replace either on a clash of names.
 */
const offer = (w: LandingWriters, title: string, stripColor: string) =>
  w.component(T.AEM_PROMO_BANNER, {
    title,
    stripColor,
    ...live(),
    items: [
      { ctaLabel: "Shirts", targetLink: list("men-shirts") },
      { ctaLabel: "The sale", targetLinkA: list("sale") },
    ],
  });

/**
 * Array order is page order. The closing story has an empty text on purpose of its shape: the
 * words are a pair, so a title without a text still needs its second place filled.
 */
const dv: Recipe = (w) => [
  hero(
    w,
    w.story(
      ["The house of Dravemont", "Four generations, one cutting table, and no hurry at all."],
      SUITS,
    ),
  ),
  w.c.title(
    "Since 1921",
    "A tailor came to town with a pair of shears and the address of one customer. Both are still in the family.",
  ),
  w.shelfOf(
    "men-suits-blazers",
    ["The evening line", "Barathea and silk, cut for rooms with chandeliers."],
    ["rail", "tuxedo", 0],
  ),
  w.beside(
    w.story(
      ["Eighty hours to a jacket", "Most of them go into parts that you will never see."],
      SUITS,
      ["flatlay", "men", 3],
    ),
  ),
  w.shelfOf(
    "men-ethnic",
    ["The ceremony line", "For the days that end up in frames."],
    ["rail", "bandhgala", 2],
  ),
  w.above(
    w.story(["Cloth with a memory", "We buy from three mills, and have for sixty years."], SHIRTS, [
      "cloth",
      "men",
      2,
    ]),
  ),
  w.newIn("New at the maison"),
  w.above(w.story(["Visit a salon", ""], STORES, ["store", "men", 1], "7x4")),
];

/**
 * The hero adds fields to a finished story. Its items entry repeats the label and address of NEW,
 * the same pair given to the story, so a change to that constant reaches both.
 */
const nq: Recipe = (w) => [
  hero(w, {
    ...w.story(
      [
        "Born on the boundary",
        "Norquay began in a pavilion, with eleven jumpers and a rained-off match.",
      ],
      NEW,
      ["hero", "men", 1],
    ),
    defaultBanner: true,
    items: [{ ctaLabel: NEW[0], targetLink: NEW[1] }],
    ...live(),
  }),
  w.shelfOf(
    "men-polos",
    ["The club polo", "The same collar since the first over."],
    ["rail", "polo", 0],
  ),
  w.beside(
    w.story(
      ["Knitted by the sea", "A morning at the mill that makes our cables."],
      ["Shop knitwear", list("men-knitwear")],
    ),
  ),
  w.newIn("New this season"),
  w.beside(
    w.story(
      ["For the junior eleven", "Made like ours, and washed twice as often."],
      ["Shop kids", list("kids")],
      ["hero", "kids", 2],
    ),
  ),
  w.mustHaves("In every kit bag"),
  w.above(
    w.story(["Come by the clubhouse", "Sixty stores, and a kettle in each."], STORES, [
      "store",
      "men",
      0,
    ]),
  ),
];

/**
 * contentText follows the spread of SILK and therefore replaces any text it brings. In the
 * two-column part, data1 and data2 are each a list, even with one story inside, and the second
 * story passes an empty label while keeping its link.
 */
const gr: Recipe = (w) => [
  hero(w, { ...SILK, contentText: "Sixty years of good mornings" }),
  w.c.title("", "We made one white shirt in 1964, and have been improving it ever since.", {
    hasLogo: true,
  }),
  details(
    w,
    "THE GRAVELL SHIRT",
    ["Nothing left to chance", "Forty-two steps from the bale to the box."],
    {
      cotton: "Long-staple cotton",
      fit: "Three fits",
      care: "Easy to care for",
    },
  ),
  w.categories("9x7", "tile", 6),
  w.component(T.AEM_COLUMN_CONTROLLER, {
    columnSelection: "two",
    data1: [{ ...w.story(["THE BOARDROOM", ""], SUITS, ["cloth", "men", 1], "3x4") }],
    data2: [
      { ...w.story(["THE CELEBRATION", ""], ["", list("men-ethnic")], ["cloth", "men", 3], "3x4") },
    ],
  }),
  w.c.recommended("Hand-picked for you"),
  offer(w, "Sixty years, sixty favourites", "#6b5a35"),
  w.beside(
    w.story(["Fitted in person", "Alterations are on us, in every store."], STORES, [
      "store",
      "men",
      2,
    ]),
  ),
];

/**
 * The two stories in the container become banner_0 and banner_1, in the order written here. Each
 * feed row is a handle, a picture choice and a link, in that order.
 */
const bn: Recipe = (w) => [
  hero(w, w.story(["Brenvik", "Dressing Monday since 1989"], NEW, ["hero", "men", 4], "9x10")),
  w.c.title(
    "It began with a collar",
    "One that still stood at six in the evening. Everything we make has to pass the same test.",
  ),
  contained(
    w,
    w.story(["Inside the mill", "Where our easy-care cotton learns to keep its shape."], SHIRTS),
    w.story(["Women at work", ""], ["", list("women")], ["hero", "women", 5], "4x5"),
  ),
  w.mustHaves("The must-haves"),
  w.shelfOf("women-dresses", ["The desk dress", "Pockets, at last."], ["rail", "shirtDress", 0]),
  w.component(T.AEM_FLASHDEAL_BANNER, {
    title: "Made for the week",
    items: w.occasions("1x1", 2),
    ...live(),
  }),
  w.c.recommended("Because you dress well"),
  w.c.feed("Seen at work", "Tag us, and your Monday may end up here.", [
    ["@arjun.at.nine", ["hero", "men", 0], list("men-shirts")],
    ["@meera_meets", ["hero", "women", 2], list("women-dresses")],
    ["@deskside", ["flatlay", "men", 0], list("men-trousers")],
    ["@fridayfit", ["hero", "men", 9], list("men-polos")],
  ]),
];

/**
 * The mapped type makes each brand optional, so a brand may have no story; storyLink then returns
 * undefined instead of an address. Adding an entry here is enough to create both the link and the
 * page.
 */
const STORIES: { [Brand in BrandKey]?: [name: string, recipe: Recipe] } = {
  bn: ["brenvik", bn],
  dv: ["dravemont", dv],
  gr: ["gravell", gr],
  nq: ["norquay", nq],
};

/** Where a brand tells its story, if it does. */
export const storyLink = (brand: BrandKey) => STORIES[brand] && `/b/${STORIES[brand][0]}`;

/**
 * Object.entries widens the keys to string, hence the cast back to BrandKey. The bn entry, for
 * example, gives the path /blp/brenvik and the engine name blp_brenvik, so renaming a story
 * changes its link, path and engine name together.
 */
export const brandStoryPages = Object.entries(STORIES).map(([brand, [name, recipe]]) =>
  landingPage(brand as BrandKey, `/blp/${name}`, recipe, `blp_${name}`),
);
