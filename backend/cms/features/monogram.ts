/*
 * Builds the monogram landing page for the brands in the BRANDS table, which also decides which
 * brands count as offering monograms. When a page is requested, the brand's monogram garments are
 * picked from the catalogue, and closeUp turns a garment, a font and some initials into the path
 * of a picture. Those pictures fill the steps, the tiles for the lists and the gift banner. Tiles
 * appear only for lists in which the brand has a garment.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { catalogue } from "../../catalogue/catalogue";
import { PERSONAL_LISTS } from "../../catalogue/personal";
import { monogramPath } from "../../pictures/personal/monogram";
import { componentsOf } from "../components";
import type { Page } from "../page";

const [SHIRTS, T_SHIRTS] = ["/monogram/men-shirts", "/monogram/men-t-shirts"];

/** The headline, the shape of the picture above it, and the numbers of the brand's fonts. */
const BRANDS: Partial<Record<BrandKey, [title: string, hero: string, fonts: number[]]>> = {
  bn: ["Put your name to it", "100x151", [2, 4]],
  dv: ["The monogram", "78x100", [11, 7, 13]],
  nq: ["Initially yours", "100x172", [5]],
  gr: ["A mark of distinction", "100x151", [4]],
};

export const stitchesMonograms = (brand: BrandKey) => brand in BRANDS;

function components(brand: BrandKey): AemComponent[] {
  // The defaults satisfy the type for a brand without an entry; monogramPages makes pages only for
  // brands that have one.
  const [title, hero = "", fonts = []] = BRANDS[brand] ?? [];
  const c = componentsOf(brand);
  // The order of this list matters, since closeUp addresses garments by their place in it.
  const own = catalogue.personal.filter(
    (it) => it.brand === brand && it.personal?.kind === "MONOGRAM",
  );
  // One number chooses both the garment and the font, the font by remainder so that it wraps
  // around. With the fonts 11, 7 and 13 of "dv", place 6 gives 6 % 3 = 0 and so font 11, and place
  // 1 gives font 7. An empty list of fonts would make the remainder NaN and lead to font 4. A
  // place beyond the garments gives product id 0.
  const closeUp = (at: number, initials: string, colour: string, placement = "1") =>
    monogramPath("zoom", {
      productId: own[at]?.id ?? 0,
      pattern: fonts[at % fonts.length] ?? 4,
      initials,
      colour,
      placement,
    });
  const lists = Object.entries(PERSONAL_LISTS).flatMap(([list, { name }], i) => {
    // Gives -1 when the brand has no garment on this list, and the tile is then left out below.
    const first = own.findIndex(({ personal }) => personal?.list === list);
    const initials = ["AK", "RS", "MD", "NJ", "VP", "SR", "IT"][i] ?? "AK";
    // The test needs the whole "t-shirts": "shirts" alone would match both kinds, and then men's
    // shirts would be stitched in gold too.
    const appImage =
      first < 0 ? "" : closeUp(first + 1, initials, /t-shirts/.test(list) ? "gold" : "navy");
    return appImage ? [{ title: name, alt: name, appImage, targetLink: `/monogram/${list}` }] : [];
  });
  const step = (title: string, appImage: string) => ({
    style: "bottom",
    title,
    appImage,
    targetLink: SHIRTS,
  });
  // Used twice in the sub-banner, as its own fields and as its only item, so that both show the
  // same text and picture.
  const gift = {
    title: "A gift with a name on it",
    contentText: "For a first job, a wedding, or a Tuesday. Ready in about nine days.",
    image: closeUp(2, "PM", "maroon"),
    ctaLabel: "Choose a shirt",
    targetLink: SHIRTS,
  };
  return [
    {
      ":type": T.AEM_TOP_BOTTOM_IMAGE,
      style: T.TOP,
      appImage: c.picture(["hanger", "formalShirt", 3], hero),
      alt: "Monogram shirts",
      title,
      contentText:
        "Your initials, embroidered on the chest, the cuff or the sleeve. Free, for now.",
      ctaLabel: "Monogram a shirt",
      targetLink: SHIRTS,
    },
    {
      ":type": T.AEM_LEFT_RIGHT_IMAGE,
      style: "left",
      title: "Up to three letters",
      appImage: closeUp(1, "AKS", "navy"),
      contentText: "Satin stitch in six threads, one garment at a time.",
      ctaLabel: "See the shirts",
      targetLink: SHIRTS,
    },
    {
      ":type": T.AEM_TITLE_TEXT,
      title: "How it works",
      contentText: "<p>Three choices. You see your monogram before it goes into the bag.</p>",
    },
    {
      ":type": T.AEM_CHILD_CONTAINER,
      data: [
        step("1. Type your initials", closeUp(0, "RK", "black")),
        step("2. Pick a font and a thread", closeUp(6, "RK", "gold")),
        step("3. Say where they go", closeUp(3, "RK", "maroon", "2")),
        ...lists,
      ],
    },
    {
      ":type": T.AEM_LEFT_RIGHT_IMAGE,
      style: "right",
      size: T.SIXTY_SIX,
      title: "For days off, too",
      contentText: "Polos and T-shirts take two letters.",
      appVideoAem: "/cms/media/silk.mp4",
      appImage: "/cms/media/silk.jpg",
      ctaLabel: "See the T-shirts",
      targetLink: T_SHIRTS,
    },
    {
      ":type": T.AEM_SUBBANNER,
      ...gift,
      items: [gift],
      collectionId: String(catalogue.category({ brand, linkRewrite: "men-shirts" })?.id),
    },
    c.imageBanners("Start with", [
      ["Shirts", ["rail", "formalShirt", 2], SHIRTS, []],
      ["T-Shirts", ["stack", "men", 2], T_SHIRTS, []],
    ]),
  ];
}

/**
 * Building is put off until the page is requested, so the catalogue is not searched while the
 * module loads.
 */
export const monogramPages = (Object.keys(BRANDS) as BrandKey[]).map(
  (brand): Page => ({ path: `/${brand}/monogram`, brand, components: () => components(brand) }),
);
