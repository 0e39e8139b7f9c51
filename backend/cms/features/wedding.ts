/*
 * Composes the wedding stores of four brands and one campaign page for `nq`. Each brand's recipe
 * is put into a common frame by `store`, and `topicPage` binds it to the brand's wedding topic,
 * which limits the departments that the writers draw on. A store is published under two paths with
 * one recipe, so both show the same components. The keys of the table of stores also tell the menu
 * which brands have a wedding entry.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { DepartmentKey } from "../../catalogue/assortment";
import { live, SILK } from "../components";
import { topicOf } from "./category/topics";
import { type Recipe, topicPage } from "./sale/writers";

const CEREMONY: DepartmentKey[] = ["men-ethnic", "men-suits-blazers", "women-kurtas"];
/** Norquay makes no ceremony wear, and dresses the guests. */
const FOR_GUESTS: DepartmentKey[] = ["men-shirts", "men-trousers", "men-jackets"];

/**
 * The test receives a department key as its second argument and ignores the first. For `nq` it
 * lets through shirts, trousers and jackets; for the other brands ethnic wear, suits and blazers,
 * and kurtas.
 */
const weddingOf = (brand: BrandKey) =>
  topicOf(brand, "wedding", (_, key) => (brand === "nq" ? FOR_GUESTS : CEREMONY).includes(key));

/**
 * Taken from the recipe's own parameter, so helpers here follow the writers without a second list
 * of them.
 */
type Writers = Parameters<Recipe>[0];

/**
 * Asks for four tiles, and the names go to them by place, so the count and the list of names must
 * change together: a fifth tile would have no title. The title is set after the spread, since it
 * has to replace the tile's own. With fewer tiles the last names are dropped.
 */
const ceremonies = (w: Writers, ratio: string) =>
  w.component(T.AEM_SHOP_BY_OCASSION, {
    title: "For every ceremony",
    sectionHeader: "For every ceremony",
    data: w
      .tiles(ratio, "hanger", 4, 1)
      .map((tile, i) => ({ ...tile, title: ["Haldi", "Sangeet", "Wedding", "Reception"][i] })),
  });

/** Not every outfit of a brand is one for a wedding: `finest` and `brunch` say which are. */
const store =
  (ratio: string, [finest, brunch]: readonly [number, number], own: Recipe): Recipe =>
  (w) => [
    w.slides(ratio, w.all, [
      ["The wedding season", "Dressed for all five days.", w.outfit(finest)],
      ["The morning after", "Brunch counts too.", w.outfit(brunch)],
    ]),
    w.c.title(
      "The wedding store",
      "For the groom, his father, and everyone who dances till three.",
    ),
    w.newIn("New for the season"),
    w.categories("1x1", "tile", 6),
    ...own(w),
    w.c.recommended("Hand-picked for you"),
  ];

/**
 * The pair after the ratio holds the outfit numbers of the two opening slides: [6, 9] shows outfit
 * 6 for the season and 9 for the morning after. The ratio there applies to those slides alone; the
 * brand's own components name theirs. In the container of `dv`, the names in ":itemsOrder" must
 * match the keys of ":items".
 */
const STORES = {
  bn: store("2x3", [6, 9], (w) => [
    w.topBottom("The best man's list", 8, "4x3"),
    ceremonies(w, "4x3"),
    w.dealCards("The season's offers", "1x1"),
    w.c.feed(
      "Real weddings",
      "As our customers wore it.",
      ["@meera", "@arjun", "@zoya", "@kabir"].map((who, i) => [who, w.outfit(3 * i), w.link]),
    ),
  ]),
  dv: store("2x3", [6, 9], (w) => [
    w.leftRight("The groom's table", 3, "16x13"),
    ceremonies(w, "4x3"),
    w.component(T.AEM_GENERIC_CONTAINER, {
      ":itemsOrder": ["film", "picture"],
      ":items": {
        film: {
          ...SILK,
          showSection: T.SHOW,
          title: "Silk, by candlelight",
          contentText: "Woven for one evening, and kept for a lifetime.",
          ctaLabel: w.all[0],
          targetLink: w.link,
        },
        picture: {
          ...w.tile("Ceremony wear", w.outfit(2, "rail"), "4x3", w.link, 0),
          showSection: T.SHOW,
        },
      },
    }),
  ]),
  nq: store("3x4", [9, 5], (w) => [
    w.leftRight("The big fat wedding", 4, "4x3", {
      contentText: "Five days, nine outfits, and your story on our wall.",
      ctaLabel: "Join the party",
      targetLink: "/bollywood-wedding",
    }),
    ceremonies(w, "4x3"),
    w.cards("10x9", [["The groom's eleven", "One look for the whole team."]]),
  ]),
  gr: store("5x7", [12, 10], (w) => [
    w.leftRight("Measured twice", 2, "16x13"),
    w.component(T.AEM_COLUMN_CONTROLLER, {
      data1: w.tiles("4x3", "rail", 1),
      data2: w.tiles("4x3", "rail", 2, 1),
    }),
    w.component(T.AEM_PROMO_BANNER, {
      ...live(),
      title: "Dress the whole party, and the groom's alterations are on us",
      stripColor: "#1b1a18",
      textColor: "#ffffff",
      items: w.aisles.slice(0, 2).map(({ name, link }) => ({ ctaLabel: name, targetLink: link })),
    }),
  ]),
};

/**
 * Does not go through `store`, so it has none of the common opening or closing parts and lists its
 * whole page here. The two spreads add a field to a finished component: a logo to a title, a
 * height to the deal cards.
 */
const campaign: Recipe = (w) => [
  w.background(["plain", "men", 0]),
  w.slides(
    "18x25",
    ["Shop the wedding store", "/shop/wedding-store"],
    [["The big fat wedding", "Lights, music, and a wardrobe to match.", w.outfit(4)]],
  ),
  {
    ...w.c.title("A blockbuster in five acts", "Every ceremony has its scene. Dress for yours."),
    logo: "/images/img/app/brands/mallora/Icons/nq.svg",
  },
  { ...w.dealCards("Opening week offers", "9x10", "hanger"), height: "semi" },
  ceremonies(w, "63x100"),
  w.topBottom("The grand finale", 14, "4x5", { subTitle: "Dress for the last dance" }),
  w.c.title("The guest list", "What everyone else will be wearing."),
  w.newIn("The guest list"),
];

export const hasWeddingStore = (brand: BrandKey) => brand in STORES;

/**
 * Four stores under two paths each and the campaign make nine pages. The engine name comes from
 * the path: "wedding/store" gives "landing_wedding-store". `replace` with a string changes the
 * first slash only, which is enough while each path has one.
 */
export const weddingPages = [
  ...Object.entries(STORES).flatMap(([brand, recipe]) =>
    ["wedding/store", "men/weddingstore"].map((words) =>
      topicPage(
        weddingOf(brand as BrandKey),
        `/category-pages/${words}`,
        recipe,
        `landing_${words.replace("/", "-")}`,
      ),
    ),
  ),
  topicPage(weddingOf("nq"), "/sale/bollywood-wedding", campaign, "microsite_bollywoodwedding"),
];
