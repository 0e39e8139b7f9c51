/*
 * Builds one landing page for a light innerwear range and registers it under four paths. The
 * entries share a single component function, the same two engine names and the same category, so
 * they differ in path alone and an edit to the content reaches all four.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import { catalogue } from "../../catalogue/catalogue";
import { componentsOf, list } from "../components";
import type { Page } from "../page";

const c = componentsOf("gr");
const WOMEN = list("women-innerwear");

/**
 * Kept as a function, so the catalogue lookup and the picture calls inside it run when a page's
 * components are asked for, not while this module loads. The category is looked up by brand and
 * link together; when nothing matches, the optional chaining leaves collectionId undefined and the
 * banner still carries its link.
 */
const components = () => [
  {
    ":type": T.AEM_HERO_BANNER,
    data: [
      {
        style: T.TOP,
        title: "Air",
        contentText: "Our lightest knit. You will have to check that you put it on.",
        appImage: c.picture(["hanger", "camisole", 0], "100x151"),
        ctaLabel: "SHOP AIR",
        targetLink: WOMEN,
      },
    ],
  },
  c.title("Ninety grams", "No seams, no labels, no marks at the end of the day."),
  c.story(
    "Knitted in one piece",
    "A yarn <b>three times finer than silk</b>, which dries before you have noticed the heat.",
    ["rail", "camisole", 1],
    ["SEE THE RANGE", WOMEN],
  ),
  {
    ":type": T.AEM_TOP_BOTTOM_IMAGE,
    style: T.BOTTOM,
    title: "It moves as you do",
    contentText: "Stretch in four directions, and back again after a hundred washes.",
    appVideoAem: "/cms/media/silk.mp4",
  },
  {
    ":type": T.AEM_SUBBANNER,
    title: "Air for him",
    contentText: "Trunks and vests in the same weightless knit.",
    image: c.picture(["rail", "trunk", 0], "4x3"),
    collectionId: catalogue.category({ brand: "gr", linkRewrite: "men-innerwear" })?.id,
    ctaLabel: "SHOP MEN",
    targetLink: list("men-innerwear"),
  },
  { ...c.recommended("Light as air"), ctaLabel: "View all", targetLink: WOMEN },
  c.button("All innerwear", list("innerwear")),
];

/** One page under the address of each link that leads to it. */
export const airPages = [
  "/gr/intimates/air",
  "/gr/innerwear/air",
  "/gr/griw/intimates/griw-air",
  "/gr/griw/intimates/griw-intimates/air",
].map(
  (path): Page => ({
    path,
    brand: "gr",
    components,
    engineNames: ["griwAirLandingPage", "griwIntimatesAirLandingPage"],
    categories: ["women-innerwear"],
  }),
);
