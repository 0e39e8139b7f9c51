/*
 * Lays out a category's page for each brand, as functions that take the writers of one topic and
 * return the components in page order. The writers supply pictures, links and aisles, so what
 * stands here is mostly text, ratios, seeds and starting places. A condition on the topic yields
 * false in place of a component, and the page filters those out after the recipe has run, which
 * lets optional parts stand inline where they belong. The innerwear recipe is exported apart from
 * the others because it is paired with its own set of words.
 */
import { AemConstants as T } from "../../../../app/cms/aemConstants";
import { BRAND_DOMAINS } from "../../../../app/config/hosts";
import type { AemComponent, AemItem } from "../../../../app/utils/cms";
import { list } from "../../components";
import { named } from "../../pageModel";
import type { Writers } from "./writers";

/** How a brand's editors lay out a category's page. What is false is left out. */
export type Recipe = (w: Writers) => (AemComponent | false)[];

/**
 * Copies each tile, so the ones passed in keep their titles. Only the title changes, not the alt
 * text, and a tile without a title keeps it undefined.
 */
const loud = (tiles: AemItem[]) =>
  tiles.map((tile) => ({ ...tile, title: tile.title?.toUpperCase() }));

/**
 * The products page gets two extra sections that send visitors on by gender and to the children's
 * clothes of another brand's site. The men's page swaps the tiles, the deals and the occasions for
 * versions of its own.
 */
const bn: Recipe = (w) => {
  // Tests the word and not `who`, which is also "men" on pages such as products and icons.
  const isMen = w.word === "men";
  // Asks for one tile at a time, since `tiles` takes a single ratio for all it makes. The men's
  // page gets 3x4, 3x4, 4x3 and the same again. Places wrap, so with four aisles the fifth tile
  // shows the first aisle once more.
  const six = (ratioAt: (i: number) => string) =>
    loud([0, 1, 2, 3, 4, 5].flatMap((i) => w.tiles(ratioAt(i), "hanger", 1, i)));
  // Splits off the first occasion, "WORK", so that the men's page can give it another title and
  // keep its picture and link.
  const [work, ...others] = loud(w.occasions("2x1", 6));
  // The general rail makes one tile for each aisle and then cuts to six, so a short list gives
  // fewer tiles and no repeats. Passing 6 as the count would wrap around instead.
  return [
    w.hero("100x53", [[w.title.toUpperCase(), "Sharp where it counts, easy everywhere else."]]),
    w.c.title("", "", { hasLogo: true }),
    w.word === "products" &&
      w.container(
        (["women", "men"] as const).map((who, i) =>
          w.tile(who.toUpperCase(), ["hero", who, 2], "2x1", `/shop/${who}`, i),
        ),
        { sectionHeader: "Who is it for?" },
      ),
    w.word === "products" &&
      w.component(T.AEM_SHOP_BY_OCASSION, {
        sectionHeader: T.INFANTS,
        data: ["Boys", "Girls"].map((who, i) =>
          w.tile(
            `${who} at Norquay`,
            ["hero", "kids", i],
            "3x4",
            `https://${BRAND_DOMAINS.nq}/c/${who.toLowerCase()}-clothing`,
            i,
          ),
        ),
      }),
    w.categories("1x1", "tile", 12),
    w.newIn("Trending now"),
    w.container(
      isMen ? six((i) => (i % 3 === 2 ? "4x3" : "3x4")) : w.tiles("15x8", "rail").slice(0, 6),
    ),
    w.leftRight("Made to move", 2, "13x9"),
    isMen ? w.deals("Today's deals", "7x6", true) : w.deals("Deals of the week", "1x1"),
    w.looks(),
    ["men", "women"].includes(w.word) && w.styleUp(w.outfit(5, "flatlay"), "2x1", w.word),
    isMen
      ? w.container([{ ...work, title: T.WORK_BEYOND }, ...others])
      : w.component(T.AEM_SHOP_BY_OCASSION_CAROUSEL, {
          sectionHeader: "Shop by occasion",
          data: w.occasions("1x1", 10),
        }),
    w.c.designerPicks("Designer's picks", w.outfit(14), w.all),
    w.component(T.AEM_COLUMN_CONTROLLER, {
      sectionHeader: "Shop the essentials",
      data1: w.tiles("7x9", "hanger", 1),
      data2: w.tiles("7x5", "hanger", 1, 6),
    }),
    w.discoverNew("278x355", ["New"]),
    w.byOccasion("From the people", "1x1"),
    w.topBottom("The season's edit", 15, "3x4"),
  ];
};

/**
 * The hero comes from `w.c` and takes slides as objects with their own links, where `w.hero` takes
 * pairs of title and text. The sub-banner's three tiles start at place 2, so they show the aisles
 * at 2, 3 and 4 if there are that many.
 */
const tlm: Recipe = (w) => [
  w.c.hero([
    { shot: w.outfit(4), title: w.title, text: "Made for days near the water.", ctas: [w.all] },
  ]),
  w.categories("1x1", "tile", 6),
  w.newIn(),
  w.collectionCard("The harbour collection"),
  w.subBanner("Worth a closer look", "7x10", w.tiles("7x10", "hanger", 3, 2)),
  w.collections("Collections for you"),
  w.c.overlay("Salt in the air", "Layers for the first boat and the last.", w.outfit(5), [w.all]),
  w.c.flashDeal("Going out with the tide", 2),
  w.c.blogs("From the logbook"),
];

/**
 * `componentSelection` stands after the spread so that it wins over a value that `c.recommended`
 * may have set.
 */
const dv: Recipe = (w) => [
  w.hero("2x3", [
    [w.title, "Tailoring and evening wear, cut in our own rooms."],
    ["The new season", "Silk, wool and linen in the colours of dusk."],
  ]),
  w.categories("1x1", "tile", 8),
  w.newIn(),
  w.topBottom("The dinner jacket", 8, "6x5"),
  w.styleUp(["plain", "men", 1], "4x5"),
  w.leftRight("From our cutting table", 3, "16x13"),
  { ...w.c.recommended("Our clients' favourites"), componentSelection: T.PRODUCT_LIST },
  w.c.about("The house", "Three generations of cutters, and one pair of shears.", w.all, [
    "store",
    "men",
    0,
  ]),
];

/**
 * The style-up depends on `who`, so it shows for every word but women and kids. The categories
 * take no count and therefore show each aisle once.
 */
const nq: Recipe = (w) => [
  w.hero("2x3", [
    [w.title, "Club colours for every day of the week."],
    ["Out of the pavilion", "Polos, knits and chinos for a long summer."],
  ]),
  w.categories("1x1", "tile"),
  w.newIn("Trending now"),
  w.topBottom("The club collection", 8, "16x9"),
  w.container(w.tiles("3x4", "hanger", 4), {
    sectionHeader: "BROWSE",
    text: "A place for everything",
  }),
  w.byOccasion("Shop by occasion", "4x3"),
  w.who === "men" && w.styleUp(["plain", "men", 2], "4x5"),
  w.imageBanners(),
  w.looks(),
];

/**
 * The last banner's extra fields replace the defaults from `tile`, so it leads to the sign-up and
 * not to the category.
 */
const klv: Recipe = (w) => [
  w.hero("2x3", [[w.title, "Built for wind, worn in town."]]),
  w.chips("Jump to"),
  w.newIn(),
  w.categories("3x4", "hanger", 3),
  w.subBanner("On deck", "6x5", w.tiles("6x7", "tile", 4, 3)),
  w.discoverNew("2x3", ["This week", "Last week"]),
  w.topBottom("All weathers", 10, "3x4"),
  { ...w.c.flashDeal("Last call", 2), ctaLabel: "View all", targetLink: list("sale") },
  w.topBottom("Join the crew", 13, "5x4", {
    size: "full",
    contentText: "Members hear first.",
    ctaLabel: "Sign up",
    targetLink: "/signup",
  }),
];

/**
 * The hero's text is empty on purpose of layout only in the data: the slide still gets its title,
 * button label and link.
 */
const ql: Recipe = (w) => [
  w.hero("20x21", [[w.title, ""]]),
  w.categories("1x1", "tile"),
  w.newIn("Just dropped"),
  w.leftRight("Off the clock", 4, "1x1"),
  w.deals("Steals", "7x5"),
  w.topBottom("After dark", 9, "20x21", { style: "left" }),
  w.c.recommended("Picked for you"),
  w.c.overlay("Wear it loud", "The whole range, in one place.", w.outfit(3, "rail"), [w.all]),
];

/**
 * Makes one tile for each ratio, starting at the aisle `from`. An aisle that stands for a garment
 * links to a search, so the link is replaced by the list of that aisle's department.
 */
const gr: Recipe = (w) => {
  // Gravell's tiles show only with a link to a department.
  const tiles = (ratios: readonly string[], from: number) =>
    ratios.flatMap((ratio, i) =>
      w.tiles(ratio, "hanger", 1, from + i).map((tile) => ({
        ...tile,
        targetLink: list(w.aisles[(from + i) % w.aisles.length]?.department ?? "men"),
      })),
    );
  // The length sets the number of tiles. The next container starts at place 5, right after these,
  // so a sixth ratio here would show the same aisle in both.
  const five = ["20x27", "3x4", "3x4", "3x4", "3x4"];
  // Goes last in the second container, after two tiles. `as const` keeps the cuts as literals,
  // which `c.picture` needs for its shot.
  const accessories = {
    ":type": T.AEM_DETAIL_BANNER,
    title: "The finishing touches",
    bgImage: w.c.picture(["cloth", "men", 2], "20x27"),
    targetLink: list("men-accessories"),
    itemsButton: (
      [
        ["Ties", "tie"],
        ["Belts", "belt"],
        ["Watches", "watch"],
      ] as const
    ).map(([title, cut]) => ({
      title,
      targetLink: w.c.picture(["tile", cut, 0], "1x1"),
    })),
  };
  // One aisle of the Clothing group is enough. Without any, the wardrobe title, both containers
  // and the style-up drop out, and the labels shrink from three to two.
  const isClothing = w.aisles.some(({ hangs }) => hangs);
  // The hero's pair is turned round: the slide's title stays empty and the page's title goes where
  // the text would be.
  return [
    w.hero("5x4", [["", w.title]]),
    w.categories("9x7", "tile", 9),
    w.newIn("New arrivals"),
    isClothing && w.c.title("The wardrobe"),
    isClothing && named(T.CHILD_CONTAINER_TEXT, w.container(loud(tiles(five, 0)))),
    isClothing &&
      named(T.CHILD_CONTAINER_2136, w.container([...tiles(["3x4", "3x4"], 5), accessories])),
    w.labels(
      "Shop by label",
      ["The Chairman", "Gravell Sport", "The Guild"].slice(0, isClothing ? 3 : 2),
    ),
    w.leftRight("Measured twice", 1, "3x4"),
    w.offer(),
    w.c.title("Piece by piece"),
    w.shelf(),
    isClothing && w.styleUp(["plain", "men", 0], "4x5"),
    w.topBottom("For the long day", 11, "7x9"),
  ];
};

/**
 * The fit finder offers only aisles that link to a search. `aislesOf` adds those when a topic has
 * fewer than five departments, so its choices depend on how narrow the topic is.
 */
export const innerwear: Recipe = (w) => [
  w.c.hero([{ shot: w.outfit(0), title: "Comfort, all the way in", ctas: [w.all] }]),
  {
    ...w.c.title("The first layer", "Cotton so fine that you will forget it."),
    ctaLabel: w.all[0],
    targetLink: w.link,
  },
  w.categories("1x1", "tile"),
  w.newIn("New arrivals"),
  w.topBottom("Softer with every wash", 3, "5x7"),
  w.leftRight("No seam where it matters", 5, "16x13"),
  w.fitFinder(),
  { ...w.c.recommended("Best sellers"), ctaLabel: "View all", targetLink: w.link },
];

/**
 * The keys are read as brand keys and become part of each page's path, so they must match the
 * catalogue's brands.
 */
export const RECIPES = { bn, tlm, dv, nq, klv, ql, gr };
