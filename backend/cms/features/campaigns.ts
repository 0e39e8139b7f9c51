/*
 * Defines campaign pages for several brands, each as a recipe that turns a set of writers into an
 * ordered list of components. Helpers ahead of the recipes build the recurring blocks, often by
 * taking a ready component from the writers and overriding a field or two. The list at the end
 * binds each recipe to a brand and a key, and the key becomes the path under /campaign/. Some
 * campaigns link to each other by that key, so keys here and in the links must change together.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import { UIStrings } from "../../../app/config/uiStrings";
import type { AemComponent } from "../../../app/utils/cms";
import type { DepartmentKey } from "../../catalogue/assortment";
import { type Cta, list, type Shot } from "../components";
import { named } from "../pageModel";
import {
  iconAt,
  type LandingWriters,
  landingPage,
  type Recipe,
  type Words,
} from "./landing/writers";

/**
 * A picture ratio handed to stories as their last argument, after the shot. A story that wants it
 * must therefore name a shot too.
 */
const TALL = "2x3";
const shop = (department: DepartmentKey): Cta => ["Shop now", list(department)];

/** A picture that is all link. */
const picture = (w: LandingWriters, title: string, link: string, shot: Shot, ratio = "3x4") => ({
  ...w.story([title, ""], ["Shop now", link], shot, ratio),
  image: w.c.picture(shot, ratio),
});

/**
 * Each key is prefixed with white- before iconAt sees it, and the ending is added to the result:
 * disc-care becomes iconAt("white-disc-care") followed by ".png". Passing an empty ending leaves
 * the address as iconAt returns it. The items all link to the shirts list, whatever the promise
 * says.
 */
const promises = (
  w: LandingWriters,
  title: string,
  icons: Record<string, string>,
  ending = ".png",
) =>
  w.component(T.AEM_USP_BANNER, {
    title,
    items: Object.entries(icons).map(([name, altText]) => ({
      altText,
      image: `${iconAt(`white-${name}`)}${ending}`,
      targetLink: list("men-shirts"),
    })),
  });

/**
 * The keys are icon names without the white- prefix, which promises adds. Their order here is the
 * order of the items.
 */
const EASY = {
  "disc-care": "Machine washable",
  "disc-air": "Cloth that breathes",
  "disc-fit": "Room to move",
  "disc-colour": "Colours that stay",
};

/**
 * Asks for four tiles and passes from on to the tiles writer; the two recipes that use this give
 * different values, 1 and 3.
 */
const cards = (w: LandingWriters, [title, contentText]: Words, from: number) =>
  w.component(T.AEM_PLAYFUL_DESIGNS, {
    title,
    contentText,
    items: w.tiles("3x4", "hanger", 4, from),
  });

/**
 * The key of each campaign is a plain string, so the compiler won't notice one that matches no
 * page. The address it forms, such as /campaign/tribe, names no brand.
 */
const more = (w: LandingWriters, ...campaigns: [title: string, key: string, shot: Shot][]) =>
  w.component(T.AEM_FLASHDEAL_BANNER, {
    title: "Discover more",
    items: campaigns.map(([title, key, shot]) =>
      picture(w, title, `/campaign/${key}`, shot, "4x5"),
    ),
  });

/**
 * A shelf with its component type and ratio overridden, and with an empty text beside the title.
 */
const pager = (w: LandingWriters, department: DepartmentKey, title: string, shot: Shot) =>
  w.shelfOf(department, [title, ""], shot, T.AEM_COLLECTION_BANNER, "7x9");

/**
 * One map feeds two fields: the tabs with their labels and links, and the collection ids joined by
 * commas. Both come from the same entries, so the first id belongs to the first tab. With
 * men-polos, women-tops and men-jackets, the ids follow in just that order.
 */
const tabbed = (w: LandingWriters, title: string, tabs: Partial<Record<DepartmentKey, string>>) => {
  // Object.entries types its keys as string; the cast restores the department type that list and
  // collection are called with.
  const entries = Object.entries(tabs) as [DepartmentKey, string][];
  return named("recommendation", {
    ...w.c.newArrivals(
      title,
      entries.map(([department, label]) => [label, list(department)]),
    ),
    collectionId: entries.map(([department]) => w.collection(department)).join(),
  });
};

/**
 * collectionId is set after the spread, so the department decides the collection whatever the
 * recommended writer chose. The key can be given by the caller for a page that needs a different
 * one from the default.
 */
const railOf = (
  w: LandingWriters,
  department: DepartmentKey,
  title: string,
  key = "recommendation",
) => named(key, { ...w.c.recommended(title), collectionId: w.collection(department) });

/** By their places in the brand's look-book, since that is where the look screen finds them. */
const looks = (w: LandingWriters, ratio: string, places: number[]) => {
  // Places count from zero, so [1, 4] picks the second and fifth entries. A place beyond the
  // look-book raises no error here: spreading undefined adds nothing, and the item is left with
  // only its label.
  const ichildItems = places.map((at) => ({
    ...w.c.lookEntries(ratio)[at],
    ctaLabel: "Shop the look",
  }));
  // This data is an object holding nested items, and the double cast makes the compiler accept it
  // as an AemComponent. A mistake in the shape will therefore not show up as a type error.
  return w.component(T.AEM_SHOP_THE_LOOK, {
    data: { items: [{ ichildItems }] },
  } as unknown as AemComponent);
};

/**
 * Title, campaign key and shot, in the order that more takes apart. The tuple types keep that
 * order; without them the arrays would widen and no longer fit its parameters.
 */
const KIDS: [string, string, Shot] = ["Little colleagues", "kids", ["hero", "kids", 1]];
const TRIBE: [string, string, Shot] = ["Find your tribe", "tribe", ["hero", "men", 9]];
const MONSOON: [string, string, Shot] = ["The monsoon edit", "monsoon", ["hero", "women", 8]];

/**
 * The kurta block names its department separately for the picture link, the collection and the
 * "View all" link, so moving it to another department means changing all three.
 */
const festival: Recipe = (w) => [
  w.above(
    w.story(
      ["The season of lights", "Silk, shine and a little more colour than the office allows."],
      shop("men-ethnic"),
    ),
  ),
  pager(w, "men-ethnic", "For him", ["hanger", "bandhgala", 0]),
  w.container([picture(w, "Kurtas", list("women-kurtas"), ["hanger", "womenKurta", 2])]),
  w.component(T.AEM_RECOMMENDATION, {
    componentSelection: T.PRODUCT_LIST,
    collectionId: w.collection("women-kurtas"),
    ctaLabel: "View all kurtas",
    targetLink: list("women-kurtas"),
  }),
  w.component(T.AEM_SIGNUP_BANNER, {
    title: "Altered in time for the party",
    learnMore: "Find a store",
    learnMoreLink: "/storelocator",
  }),
];

/**
 * titleColor is added after the spread picture, so it applies to that one column and overrides any
 * colour the picture brings. The closing story passes T.BOTTOM to the writer, while the opening
 * one leaves that argument out.
 */
const kids: Recipe = (w) => [
  w.above(
    w.story(
      [
        "Little colleagues",
        "The day they come to work with you: bright things to match their mood.",
      ],
      shop("men-polos"),
      ["hero", "kids", 1],
      TALL,
    ),
  ),
  cards(w, ["Playful designs", "Picked by a jury of six-year-olds."], 1),
  w.component(T.AEM_COLUMN_CONTROLLER, {
    data1: [
      {
        ...picture(w, "For mothers", list("women-dresses"), ["flatlay", "women", 1]),
        titleColor: "#ffffff",
      },
    ],
    data2: [picture(w, "For fathers", list("men-polos"), ["hanger", "polo", 2], "4x3")],
  }),
  railOf(w, "men-polos", "Match their colours"),
  promises(w, "Made for sticky fingers", EASY),
  pager(w, "men-tshirts", "Playground tees", ["rail", "tee", 1]),
  w.above(
    w.story(
      ["And then the party", "Cake is expected."],
      shop("women-dresses"),
      ["hero", "kids", 4],
      TALL,
    ),
    T.BOTTOM,
  ),
  more(w, TRIBE),
];

/**
 * The tabs come out in the order written, and the labels are free text: only the department keys
 * decide the links and collections.
 */
const tribe: Recipe = (w) => [
  w.above(
    w.story(
      ["Find your tribe", "For those who share a desk, a deadline and a dress sense."],
      shop("men-shirts"),
      ["hero", "men", 9],
      TALL,
    ),
  ),
  tabbed(w, "The tribe collection", {
    "men-polos": "The Friday crowd",
    "women-tops": "Early birds",
    "men-jackets": "Commuters",
  }),
  pager(w, "men-shirts", "The shirts of the tribe", ["rail", "formalShirt", 0]),
  cards(w, ["Wear it your way", "Four pieces, twenty mornings."], 3),
  promises(w, "The tribe fit", EASY),
  w.container([picture(w, "Blazers", list("men-suits-blazers"), ["hanger", "blazer", 1])]),
  more(w, KIDS, MONSOON),
];

const monsoon: Recipe = (w) => [
  w.above(
    w.story(["The monsoon edit", "Dry by the time the meeting starts."], shop("men-jackets")),
  ),
  tabbed(w, "Ready for rain", {
    "men-jackets": "Rain or shine",
    "men-trousers": "Trousers",
    "women-layers": "Layers",
  }),
  w.shelfOf(
    "men-footwear",
    ["Soles for puddles", "Leather that forgives a wet platform."],
    ["shelf", "derby", 2],
  ),
  w.c.story(
    "Dries in an hour",
    "A looser weave lets the water out as fast as it came in.",
    ["stack", "men", 0],
    shop("men-shirts"),
  ),
  more(w, TRIBE),
];

/**
 * subTitle is added to the finished story, since the pair of words has room for a title and a text
 * only.
 */
const weddingDV: Recipe = (w) => [
  w.above({
    ...w.story(
      ["Three days, three suits", "From the first drum to the last carriage."],
      shop("men-ethnic"),
      ["rail", "bandhgala", 2],
    ),
    subTitle: "THE WEDDING BOOK",
  }),
  looks(w, "4x3", [1, 4]),
];

/**
 * The subtitle carries two lines in one string, with \r\n between the headline and the reading
 * time.
 */
const flexDV: Recipe = (w) => [
  w.shelfOf(
    "men-footwear",
    ["Made for dancing", "Soft soles, for the sixth hour."],
    ["shelf", "loafer", 0],
  ),
  w.component(T.AEM_BLOGS, {
    items: [
      {
        ...picture(w, "FROM THE ATELIER", "/blog", ["flatlay", "men", 3], "4x3"),
        subTitle: "What the best man should wear\r\n4 minute read",
      },
    ],
  }),
  w.c.recommended("For the guests"),
];

/**
 * The places 3 and 5 mean that the look-book needs at least six entries for this brand.
 */
const weddingGR: Recipe = (w) => [
  w.above(
    w.story(
      ["Gravell Flex", "Tailoring that stretches as far as your day does."],
      shop("men-suits-blazers"),
    ),
  ),
  looks(w, "16x15", [3, 5]),
];

/**
 * Tiles are copied with a new style set last, so it replaces any style they came with and the
 * objects from the writers stay unchanged. The promises use an icon set of their own and an empty
 * ending, so no ".png" is added.
 */
const flexGR: Recipe = (w) => [
  promises(
    w,
    "Why Flex",
    {
      fit: "Stretches four ways",
      air: "Breathes",
      care: "Washes at home",
      cotton: "Soft on the skin",
      colour: "Keeps its colour",
      craft: "Built to last",
    },
    "",
  ),
  railOf(w, "men-trousers", ""),
  w.container(
    w.occasions("2x3", 4).map((tile) => ({ ...tile, style: T.OVERLAY })),
    { sectionHeader: "More ways to wear it" },
  ),
  w.above(
    w.story(
      ["Sit, stand, sprint", "The crease stays where we put it."],
      shop("men-trousers"),
      ["hero", "men", 6],
      TALL,
    ),
    T.BOTTOM,
  ),
  w.container(
    w.tiles("1x1", "rail", 2).map((tile) => ({ ...tile, style: T.TOP })),
    { sectionHeader: "Discover more" },
  ),
];

/**
 * Asks for four upright tiles and then one square tile, and only the square one is given the fifty
 * size.
 */
const departments = (w: LandingWriters, sectionHeader: string) =>
  w.container(
    [
      ...w.tiles("3x4", "hanger", 4, 1),
      ...w.tiles("1x1", "rail", 1).map((tile) => ({ ...tile, size: UIStrings.FIFTY })),
    ],
    { sectionHeader },
  );

const blackTie: Recipe = (w) => [
  w.above(
    w.story(
      ["Black tie", "Two words on a card, and all that they ask of you."],
      shop("men-suits-blazers"),
      ["hero", "men", 3],
      TALL,
    ),
  ),
  railOf(w, "men-suits-blazers", "The dinner suits"),
  departments(w, "From collar to sole"),
  w.c.about(
    "The wedding book",
    "What to wear on each of the three days.",
    ["Open the book", "/campaign/flex"],
    ["rail", "bandhgala", 2],
  ),
  w.c.lookFeed("As worn by our guests", "#Dravemont", 7),
];

/**
 * The polo rail passes its own key, recommendation_copy, in place of the default that railOf would
 * use.
 */
const regatta: Recipe = (w) => [
  w.above(
    w.story(
      ["Regatta week", "Seven days on the water, and what to wear ashore."],
      shop("men-polos"),
    ),
  ),
  w.shelfOf(
    "men-jackets",
    ["Against the spray", "Light jackets that fold into their own pocket."],
    ["rail", "bomber", 0],
  ),
  departments(w, "Pack for the week"),
  railOf(w, "men-polos", "The crew's polos", "recommendation_copy"),
  w.c.looks("On the pontoon"),
];

/**
 * The engine name follows the key unless one is given: kids yields cmp_kids, while tribe is
 * registered with plain cmp.
 */
const campaign = (brand: BrandKey, key: string, recipe: Recipe, engineName = `cmp_${key}`) =>
  landingPage(brand, `/campaign/${key}`, recipe, engineName);

/**
 * Two brands use the keys wedding and flex, with the same paths and engine names, so only the
 * brand tells those pages apart.
 */
export const campaignPages = [
  campaign("bn", "festival", festival),
  campaign("bn", "kids", kids),
  campaign("bn", "tribe", tribe, "cmp"),
  campaign("bn", "monsoon", monsoon),
  campaign("dv", "wedding", weddingDV),
  campaign("dv", "flex", flexDV),
  campaign("dv", "black-tie", blackTie),
  campaign("gr", "wedding", weddingGR),
  campaign("gr", "flex", flexGR),
  campaign("nq", "regatta", regatta),
];
