/*
 * Builds the page on which a brand offers shirts made to order, one for each brand that has a
 * headline. The headlines decide everything: which pages exist, what `makesToOrder` answers and
 * the title of the first banner. The other components are the same for all brands, save for the
 * jeans, the logo and the folder that the pictures of choices come from.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { componentsOf } from "../components";
import type { Page } from "../page";

const SHIRTS = "/customization/men-shirts";
const JEANS = "/customization/women-jeans";

/**
 * Adding a brand here is enough to give it a page, but its pictures must also exist under its own
 * folder. Partial, because a brand may have no such offer.
 */
const HEADLINES: Partial<Record<BrandKey, string>> = {
  bn: "Make it yours",
  dv: "Cut for one",
  nq: "Your shirt, your call",
  gr: "Made to your order",
};

/**
 * Looks at the keys alone, so even a brand with an empty headline would count.
 */
export const makesToOrder = (brand: BrandKey) => brand in HEADLINES;

function components(brand: BrandKey): AemComponent[] {
  const { picture } = componentsOf(brand);
  // Folders are named by the brand in capitals, so "sky/cutaway" for bn ends in
  // "BN/sky/cutaway.png".
  const choice = (path: string) =>
    `/images/uploads/mallora/customselection/${brand.toUpperCase()}/${path}.png`;
  // The paths grow with the choices made: "sky" is a colour, "sky/cutaway" adds a collar and
  // "sky/spread/slimfit" a fit. Every step links to the shirts, not to its own stage.
  const step = (title: string, contentText: string, path: string) => ({
    style: "bottom",
    title,
    contentText,
    appImage: choice(path),
    targetLink: SHIRTS,
  });
  // Made for every brand but placed only on bn's page, where the spread of an empty list leaves no
  // gap for the others.
  const ownJeans = {
    ":type": T.AEM_LEFT_RIGHT_IMAGE,
    style: "left",
    appImage: choice("pattern/women-jeans/floralembroidery"),
    contentText: "Five denims, splashed, ripped or embroidered by hand.",
    ctaLabel: "Design your jeans",
    targetLink: JEANS,
  };
  return [
    {
      ":type": T.AEM_TOP_BOTTOM_IMAGE,
      appImage: picture(["hanger", "formalShirt", 1], "1x1"),
      alt: "Custom shirts",
      title: HEADLINES[brand],
      contentText: "Choose the colour, the collar, the size and the fit. We sew the rest.",
      ctaLabel: "Design your shirt",
      targetLink: SHIRTS,
    },
    ...(brand === "bn" ? [ownJeans] : []),
    {
      ":type": T.AEM_TITLE_TEXT,
      altText: "logo",
      logo: `/images/img/app/brands/mallora/Icons/${brand === "gr" ? "gr" : "shirt"}.svg`,
      title: "How it works",
      contentText:
        "<p>A few choices, two minutes. You see your shirt before it goes into the bag.</p>",
    },
    {
      ":type": T.AEM_CHILD_CONTAINER,
      title: "How it works",
      data: [
        step("1. The colour", "Six cottons, from boardroom white to midnight navy.", "sky"),
        step("2. The collar", "Spread, cutaway or buttoned down.", "sky/cutaway"),
        step(
          "3. Size and fit",
          "Close to the body, classic, or with room to move.",
          "sky/spread/slimfit",
        ),
        {
          alt: "Shirts on the rail",
          appImage: picture(["rail", "formalShirt", 2], "1x1"),
          targetLink: SHIRTS,
        },
      ],
    },
    {
      ":type": T.AEM_LEFT_RIGHT_IMAGE,
      style: "right",
      contentText: "It all begins with the cloth.",
      appVideoAem: "/cms/media/silk.mp4",
      appImage: "/cms/media/silk.jpg",
      ctaLabel: "",
    },
    {
      ":type": T.AEM_SUBBANNER,
      ctaLabel: "Explore the shirts",
      contentText: "What others had made this week.",
      targetLink: SHIRTS,
      items: [
        "pink/cutaway/slimfit",
        "navy/spread/regularfit",
        "midblue/buttondown/relaxedfit",
      ].map((path) => ({
        alt: "A custom shirt",
        image: choice(path),
        targetLink: SHIRTS,
      })),
    },
    {
      ":type": T.AEM_IMAGE_BANNERS,
      title: "For the days that matter",
      items: [
        {
          alt: "For the office",
          appImage: picture(["stack", "men", 2], "3x2"),
          targetLink: SHIRTS,
        },
        {
          alt: "For the evening",
          appImage: picture(["flatlay", "men", 4], "3x2"),
          targetLink: SHIRTS,
        },
      ],
    },
  ];
}

/**
 * Object.keys returns plain strings, so the cast is needed to use them as brand keys; it holds
 * because the headlines are typed by brand.
 */
export const customisationPages = (Object.keys(HEADLINES) as BrandKey[]).map(
  (brand): Page => ({
    path: `/${brand}/customization`,
    brand,
    // Keeps the brand and builds the components anew on each call.
    components: () => components(brand),
  }),
);
