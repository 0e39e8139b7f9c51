/*
 * Turns the texts of policies.ts and topics.ts into pages of components. The pages under "/common"
 * are assembled once, when the module loads, and belong to no brand; their pictures come from "dv"
 * unless a brand is named. In addition every brand gets its own set of terms, whose components are
 * built anew on each request with a banner from that brand's pictures. Both kinds go through the
 * same path: pairs of strings become titled entries, and policy puts a banner before them.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import { BrandConstants } from "../../../app/config/brandConstants";
import { BRANDS, type BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { componentsOf } from "../components";
import type { Page } from "../page";
import { named } from "../pageModel";
import * as policies from "./help/policies";
import { POPULAR, TOPICS } from "./help/topics";

const { BRAND_DATA_BY_ID, ID_BRAND_MAPPING, BRAND_TITLE_BY_KEY } = BrandConstants;
const { picture } = componentsOf("dv");
/** The app adds the format. */
const icon = (name: string) => `/images/img/app/brands/mallora/Icons/help/${name}`;
/**
 * Gives the pairs the field names that the components use. Policy sections, clauses and FAQ
 * questions all pass through here, with the question as the title and the answer as contentText.
 */
const entries = (rows: policies.Section[]) =>
  rows.map(([title, contentText]) => ({ title, contentText }));

/**
 * Built once and shared by the contact page, the FAQ and its detail page, so all three list the
 * same topics in the same order.
 */
const topics = TOPICS.map(([name, title, questions]) => ({
  icon: icon(name),
  title,
  itemsButton: entries(questions),
}));
/**
 * Here data is an object around the items, whereas the child container of the about page takes an
 * array. The cast through unknown makes the compiler accept this shape.
 */
const topicsUnder = (title: string) =>
  ({
    ":type": T.AEM_ACCORDION_CONTAINER,
    title,
    data: { items: topics },
  }) as unknown as AemComponent;

/**
 * The extra fields are spread last and so win over the defaults: the contact page replaces the 4x3
 * picture with a 1x2 one of a store.
 */
const banner = (title: string, more?: AemComponent, brand: BrandKey = "dv"): AemComponent => ({
  ":type": T.AEM_DETAIL_HEROBANNER,
  title,
  appBgImage: componentsOf(brand).picture(["rail", "men", 3], "4x3"),
  ...more,
});

/** The app reads each by its position, and knows addresses by ".COM" and ".IN". */
const CHANNELS = [
  ["call", "Call or chat", "1800 000 0000\r\nEVERY DAY, 10 AM TO 7 PM\r\nCHAT WITH US"],
  ["mail", "Write to us", "+91 80 0000 0001\r\nCARE@MALLORA.IN.EXAMPLE"],
  ["grievance", "Grievances", "CLICK HERE FOR OUR GRIEVANCE OFFICER"],
  ["store", "About a store", "CALL: 080 0000 0002\r\nSHOP@MALLORA.COM.EXAMPLE"],
  ["feedback", "Feedback", "OUR SURVEY: 1800 000 0003\r\nWE READ EVERY ANSWER"],
].map(([name, title, contentText]) => ({
  icon: icon(`white-${name}`),
  itemsContact: [{ title, contentText }],
}));

/**
 * SHIPPING has four sections, ASK included, and so gives five components with its banner. Without
 * a brand, undefined is passed on and banner falls back to its default.
 */
const policy = ([title, sections]: policies.Policy, brand?: BrandKey): AemComponent[] => [
  banner(title, {}, brand),
  ...entries(sections).map((section) => ({ ":type": T.AEM_TITLE_TEXT, ...section })),
];

const aboutUs: AemComponent[] = [
  {
    ":type": T.AEM_TOP_BOTTOM_IMAGE,
    appImage: picture(["store", "men", 1], "3x4"),
    title: "Many brands, one house",
  },
  {
    ":type": T.AEM_TITLE_TEXT,
    title: "We are Mallora",
    contentText:
      "We began with one shirt and one shop. Today we dress India for work, weekends and weddings.",
  },
  {
    ":type": T.AEM_LEFT_RIGHT_IMAGE,
    appImage: picture(["stack", "men", 2], "3x2"),
    imageHeightSize: "medium",
    title: "Made to be worn for years",
    contentText:
      "We choose our cloth at the mill and sew most of it in our own workshops, where every seam is checked by hand.",
  },
  {
    ":type": T.AEM_LEFT_RIGHT_IMAGE,
    appImage: picture(["hanger", "women", 4], "3x4"),
    title: "Near you",
    contentText:
      "Order in the app, try on in a store, and have it altered there for free: it is all one shop to us.",
  },
  { ":type": T.AEM_TITLE_TEXT, title: "Our brands" },
  {
    ":type": T.AEM_CHILD_CONTAINER,
    // Zennor has closed.
    data: BRANDS.filter((brand) => brand !== "znr").map((brand) => ({
      appImage: componentsOf(brand).picture(["hero", "men", 1], "1x1"),
      aboutUsAppTargetLink: BRAND_DATA_BY_ID[ID_BRAND_MAPPING[brand] ?? 0]?.about_us_key,
    })),
  },
];

const COMMON: Record<string, AemComponent[]> = {
  "contact-us": [
    banner("We're here to help", {
      appBgImage: picture(["store", "men", 2], "1x2"),
      items: CHANNELS,
    }),
    topicsUnder("FAQs"),
  ],
  faq: [
    banner("How can we help?", {
      corporateContentText: "Search our answers, or browse them by topic.",
    }),
    {
      ":type": T.AEM_ACCORDION_COMPONENT,
      title: "Popular questions",
      items: [{ itemsButton: POPULAR.map((title) => ({ title })) }],
    },
    topicsUnder("All topics"),
  ],
  "faq-detail": [
    named("accordioncomponent", { ":type": T.AEM_ACCORDION_COMPONENT, items: topics }),
  ],
  "about-us": aboutUs,
  "privacy-policy": policy(policies.PRIVACY),
  "promotion-policy": policy(policies.PROMOTIONS),
  "terms-and-conditions": [
    ...policy(policies.TERMS),
    { ":type": T.AEM_ACCORDION_COMPONENT, items: [{ itemsButton: entries(policies.CLAUSES) }] },
  ],
  "returns-exchange-policy": policy(policies.RETURNS),
  "shipping-policy": policy(policies.SHIPPING),
  "exchange-policy": policy(policies.EXCHANGES),
};

function pagesOf(brand: BrandKey): Page[] {
  const name = BRAND_TITLE_BY_KEY[brand] ?? "";
  // Keys are paths below the brand's folder. The terms are put into a new array, which leaves the
  // shared TERMS as it is: its one section and the 14 clauses give 15 text components under the
  // banner.
  const own: Record<string, policies.Policy> = {
    "terms-and-conditions": [policies.TERMS[0], [...policies.TERMS[1], ...policies.CLAUSES]],
    "terms-and-conditions-for-membership-program": policies.membership(name),
    "terms-and-conditions/refer-earn": policies.referral(name),
    "terms-and-conditions/shipping": policies.SHIPPING,
    "terms-and-conditions/promotions": policies.PROMOTIONS,
  };
  return Object.entries(own).map(([path, text]) => ({
    path: `/${brand}/${path}`,
    brand,
    components: () => policy(text, brand),
  }));
}

/**
 * BRANDS still includes "znr", which only the about page filters out, so that brand has its pages
 * of terms as well.
 */
export const helpPages: Page[] = [
  ...Object.entries(COMMON).map(([name, all]) => ({
    path: `/common/${name}`,
    // Each call returns the same array, so a caller that changed it would change the page for
    // later requests.
    components: () => all,
  })),
  ...BRANDS.flatMap(pagesOf),
];
