/*
 * Composes the campaign pages of the sale: a festive page for each of seven brands, clearance and
 * game pages for some, and two pages for innerwear. Each page is a recipe, a function that
 * receives the writers of a topic and returns components in the order of the screen. The festive
 * recipes share a frame of six components before a brand's own part and two after it. At the end
 * of the file each recipe is paired with a topic and a path by topicPage.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { list } from "../components";
import { topicOf, WORDS } from "./category/topics";
import { innerwearLink } from "./sale/links";
import { type Recipe, topicPage } from "./sale/writers";

/**
 * One link for every button that leads to the whole sale, shared by the brands' campaign pages.
 * The innerwear recipes do not use it: they build theirs with innerwearLink or take the topic's
 * own link.
 */
const SALE = list("sale");

/** What every brand's festive page is made of, around what it has of its own. */
const festive =
  (own: Recipe, hero: AemComponent = {}): Recipe =>
  (w) => [
    w.c.hero(
      [
        {
          shot: w.outfit(6),
          title: "Light up the season",
          text: "Up to 50% off",
          ctas: [["Shop the sale", SALE]],
        },
      ],
      hero,
    ),
    w.c.title("The festive sale", "For every lamp, every table and every cousin's wedding."),
    w.bestOfSale("Best of the sale"),
    w.datedTiles(T.AEM_SHOP_BY_CATEGORY, "Shop by category"),
    w.c.newArrivals(
      "New for the season",
      w.aisles.slice(0, 2).map(({ name, link }) => [name, link]),
    ),
    w.dealCards("Three days only", "4x3"),
    ...own(w),
    w.c.recommended("Picked for you"),
    w.c.button("View the whole sale", SALE),
  ];

/**
 * Lists only what stands between "Three days only" and the recommendations; festive supplies the
 * rest. For "klv", four components of its own make a page of twelve. The optional second argument
 * goes to the hero, and "tlm" uses it to name two placeholders for personalised slides. In the
 * feed of "nq" the four names get outfits 0, 3, 6 and 9, as the index is multiplied by three.
 */
const FESTIVE = {
  bn: festive((w) => [
    w.byOccasion("Dress for the day", "1x1"),
    w.reused(T.AEM_USP_BANNER),
    w.c.designerPicks("The designer's festive picks", w.outfit(14), w.all),
    w.reused(T.AEM_DISCOVER_NEW),
    w.leftRight("From desk to Diwali", 2, "16x13"),
    w.reused(T.COLOR_OF_THE_MONTH),
    w.reused(T.AEM_SIGNUP_BANNER, { componentSelection: T.SIGN_UP }),
    w.c.storeFinder("The sale is in stores too", "Find the one nearest to you."),
  ]),
  tlm: festive(
    (w) => [
      w.reused(T.AEM_SUBBANNER),
      w.reused(T.AEM_TOP_BOTTOM_IMAGE, { style: T.OVERLAY }),
      w.reused(T.AEM_STYLE_UP),
      w.c.flashDeal("Going out with the tide", 2),
      w.c.blogs("From the logbook"),
      w.reused(T.AEM_SIGNUP_BANNER, { componentSelection: T.SIGN_UP }),
    ],
    { enableAlgonomy: "true", algonomyPlaceHolder: "microsite.hero_1,microsite.hero_2" },
  ),
  dv: festive((w) => [
    w.topBottom("The dinner jacket", 8, "4x3"),
    w.reused(T.AEM_MULTI_IMAGE),
    w.reused(T.AEM_SUBBANNER),
    w.reused(T.AEM_LEFT_RIGHT_IMAGE, { size: T.SIXTY_SIX }),
    w.reused(T.AEM_SHOP_THE_LOOK, { componentSelection: T.INSTAGRAM }),
    w.c.blogs("Notes from the atelier"),
    w.reused(T.AEM_SIGNUP_BANNER, { componentSelection: T.SIGN_UP }),
  ]),
  nq: festive((w) => [
    w.background(["plain", "men", 0]),
    w.imageBanners(),
    w.looks(),
    w.c.feed(
      "Seen at the club",
      "Tag us, and you may be next.",
      ["@kabir", "@dev", "@imran", "@rohan"].map((who, i) => [who, w.outfit(3 * i), w.link]),
    ),
    w.reused(T.AEM_VIDEO_LIST),
    w.c.blogs("From the pavilion"),
    w.reused(T.AEM_SIGNUP_BANNER, { componentSelection: T.SIGN_UP }),
  ]),
  klv: festive((w) => [
    w.c.shout("All hands", "Half price, while the wind holds.", [["Shop the sale", SALE]]),
    w.rail(T.PRODUCT_LIST, "On the sale rail", 5),
    w.c.blogs("The logbook"),
    w.reused(T.AEM_TRENDING_BRANDS),
  ]),
  ql: festive((w) => [
    w.leftRight("Off the clock", 4, "1x1"),
    w.reused(T.AEM_DISCOVER_NEW),
    w.c.designerPicks("Staff picks", w.outfit(14), w.all),
    w.topBottom("After dark", 9, "20x21", { style: "left" }),
    w.c.overlay("Wear it loud", "The whole sale, in one place.", w.outfit(3, "rail"), [w.all]),
    w.c.storeFinder("Come and dig", "The racks are full."),
  ]),
  gr: festive((w) => [
    w.datedTiles(T.AEM_FASHION_MUST_HAVE, "Festive must-haves", 4),
    w.offer(),
    w.reused(T.AEM_STYLE_UP),
    w.leftRight("Measured twice", 1, "16x13"),
    w.reused(T.AEM_REFER_AND_EARN),
  ]),
};

/**
 * Serves both "ql" and "dv". It names no brand, so the pictures and tiles follow from the writers
 * it is given, and a change here shows on both pages.
 */
const discount: Recipe = (w) => [
  w.c.hero([{ shot: w.outfit(9), title: "Last of the season", ctas: [["Shop the sale", SALE]] }]),
  w.c.title("Final reductions", "Few sizes, small prices, and no second chance."),
  w.bestOfSale("Go straight to"),
  w.c.flashDeal("Ends soon", 2),
  w.byOccasion("For every plan", "1x1"),
  w.c.button("View the whole sale", SALE),
];

/**
 * Unlike the festive recipes it is a complete page without the common frame, and so has neither
 * their recommendations nor their closing button unless they are added here.
 */
const quorrel: Recipe = (w) => [
  w.c.hero([{ shot: w.outfit(12), title: "Press start", ctas: [["Enter the sale", SALE]] }]),
  w.c.title("Quorrel", "Three levels, three lives, and a tuxedo for whoever beats the last one."),
  w.datedTiles(T.AEM_SHOP_BY_CATEGORY, "Choose your gear"),
  w.c.flashDeal("Bonus round", 2),
  w.topBottom("The final boss", 8, "4x3"),
  w.rail(T.PRODUCT_LIST, "High scores", 5),
];

/**
 * The title and the recommendations are spread into new objects to add a button to each, with the
 * added fields last so that they hold over any of the same name. The links are made with
 * innerwearLink, apart from "View all", which leads to the topic's own link.
 */
const innerwearHome: Recipe = (w) => [
  w.c.hero([
    {
      shot: w.outfit(0),
      title: "Comfort, all the way in",
      ctas: [["The winter sale", innerwearLink("/innerwear/sale/winter")]],
    },
  ]),
  {
    ...w.c.title("The first layer", "Cotton so fine that you will forget it."),
    ctaLabel: "Shop men",
    targetLink: innerwearLink("/shop/men"),
  },
  w.component(T.AEM_SHOP_BY_CATEGORY, {
    title: "Shop by category",
    data: w.offers("4x3", "tile", 4),
  }),
  w.newIn("New arrivals"),
  w.topBottom("Softer with every wash", 3, "5x7"),
  w.leftRight("No seam where it matters", 5, "16x13"),
  w.c.button("Discover Air", innerwearLink("/air")),
  w.fitFinder(),
  { ...w.c.recommended("Best sellers"), ctaLabel: "View all", targetLink: w.link },
  w.c.button("Shop women", innerwearLink("/shop/women")),
];

/**
 * Its closing button calls innerwearLink without a path to lead back to the innerwear home, while
 * the hero's button there leads to a winter sale. The two pages are meant to be read as a pair, so
 * a renamed campaign touches both recipes.
 */
const innerwearSale: Recipe = (w) => [
  w.c.hero([{ shot: w.outfit(2), title: "Warm, underneath", ctas: [w.all] }]),
  w.c.title("The winter sale", "A drawer full of new, for half the price."),
  w.dealCards("Three days only", "4x3", "tile"),
  w.bestOfSale("Best of the sale", 6, { bgColor: "#efe9dc" }),
  w.component(T.AEM_SHOP_BY_CATEGORY, {
    title: "Stock up",
    data: w.offers("3x4", "tile", 5, 1),
  }),
  w.c.recommended("Best sellers"),
  w.c.button("Innerwear home", innerwearLink()),
];

/**
 * The name serves twice: "festive" gives the path "/sale/festive" and the engine name
 * "microsite_festive". Renaming a campaign therefore changes both together.
 */
const microsite = (brand: BrandKey, name: string, recipe: Recipe) =>
  topicPage(
    topicOf(brand, "products", WORDS.products),
    `/sale/${name}`,
    recipe,
    `microsite_${name}`,
  );
/**
 * Both innerwear pages share this topic of "gr". They bypass microsite because it would give them
 * the products topic and a path under "/sale".
 */
const innerwear = topicOf("gr", "innerwear", WORDS.innerwear);

/**
 * Twelve pages in all: seven festive ones from the table, three further campaigns and two for
 * innerwear. Object.entries types its keys as plain strings, hence the cast. A brand added to
 * FESTIVE gets its page without a change here, whereas any other campaign needs a line of its own.
 */
export const microsites = [
  ...Object.entries(FESTIVE).map(([brand, recipe]) =>
    microsite(brand as BrandKey, "festive", recipe),
  ),
  microsite("ql", "discount", discount),
  microsite("dv", "discount", discount),
  microsite("dv", "quorrel", quorrel),
  topicPage(innerwear, "/griw", innerwearHome, "griwHome"),
  topicPage(innerwear, "/griw/sale/griw-winter", innerwearSale, "griwMicrosite"),
];
