/*
 * Describes the cricket campaign's page for the brand nq: a fixed run of components, from the
 * collection's hero down to the blogs, and the one page entry that serves them. Two engine names
 * lead to the same page.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import { componentsOf, list } from "../components";
import type { Page } from "../page";

const c = componentsOf("nq");
/**
 * Its last part is the same as the category in the page entry below, so a new name has to be
 * changed in both places.
 */
const COLLECTION = "/c/halvik-league-collection";

/**
 * A function, so the components are put together when the page is asked for them and not on
 * import.
 */
const components = () => [
  {
    ":type": T.AEM_HERO_BANNER,
    data: [
      {
        title: "The Halvik League collection",
        appImage: c.picture(["hero", "men", 5], "390x613"),
        targetLink: COLLECTION,
      },
    ],
  },
  c.story(
    "The collection",
    "Polos for the morning session, cable knits for the last hour. Made for five days in the stands.",
    ["rail", "polo", 1],
    ["Shop the collection", COLLECTION],
  ),
  { ...c.recommended("Our first eleven"), ctaLabel: "View all" },
  {
    ":type": T.AEM_TOP_BOTTOM_IMAGE,
    title: "Predict and win big",
    appImage: "/images/img/app/brands/mallora/NQ_Cricket/win-big.png",
    targetLink: "/halvik-league/win-big",
  },
  c.looks("Dressed for the match"),
  c.occasions("From the toss to stumps", [
    ["In the stands", ["flatlay", "men", 0], list("men-polos")],
    ["After sundown", ["rail", "cableJumper", 0], list("men-knitwear")],
  ]),
  c.blogs("From the pavilion", {
    subTitle: "cricket stories",
    contentText: "What to read between the overs.",
  }),
];

export const cricketPages: Page[] = [
  {
    path: "/nq/campaign/cricket",
    brand: "nq",
    components,
    engineNames: ["halvikLeague", "worldCupNq"],
    categories: ["halvik-league-collection"],
  },
];
