/*
 * Holds one row per brand, with its ids, titles, hosts and service keys, from which BrandConstants
 * and the environment module build their lists. Rows of selectable brands start from site(), which
 * derives the hosts and the web address from the key, and then add or override fields. Defaults
 * that no row carries are laid beneath by withBrandDefaults. The table is checked against
 * BrandEntry but keeps its literal types, so ids and keys stay exact for the lookups.
 */
import type { AnyBrandKey, AnyBrandName, AnyShopId, BrandKey } from "./brandKeys";
import {
  BRAND_DOMAINS,
  GAME_DOMAIN,
  MAKER_DOMAIN,
  MARKETPLACE_DOMAIN,
  shortLinkHost,
  webRoot,
} from "./hosts";
import { SETTINGS } from "./settings";

/**
 * The same for all brands. The maps key and the bot id come from the build's settings; the hours
 * and the promo id are fixed in DEFAULT.
 */
export interface BrandDefaults {
  GoogleAPIKey: string;
  HYPERLOCAL: { HyperlocalModeActiveHours: number };
  Coupon: { EmployeePromoId: number };
  ymChatBot: { botId: string };
}

/**
 * The limits differ per brand: a best seller takes 100 sales at Brenvik, but 10 at Zennor.
 */
interface ProductLabelCondition {
  /** Sales of 15 days that make a product "trending". */
  trendingUnits: number;
  /** Sales of 60 days that make it a best seller. */
  bestsellerCount: number;
  lowstockUnits: number;
  justindays: number;
}

export type SocialNetwork = "instagram" | "facebook" | "youtube" | "linkedin" | "twitter";

/** A brand's own row of the table. */
export interface BrandEntry {
  /**
   * Also the row's name in BrandTable and the upper-case form of brandKey. The environment module
   * finds a row by key.toUpperCase(), so "bn" leads to BN.
   */
  brandName: AnyBrandName;
  brandKey: AnyBrandKey;
  /**
   * Must be unique, since a lookup by id keeps only the last of two equal ones.
   */
  shop_id: AnyShopId;
  brandTitle: string;
  /** The title as the product engine spells it, where that differs. */
  brandTitleForPLPEngine?: string;
  /**
   * Can't be derived from brandKey: "bn" has "brenvik", but "tlm" has "tlm".
   */
  brand_api_key: string;
  /**
   * Stored without the suffix of a build kind. The environment module appends each suffix and
   * compares, so "com.kelvo.dorvane.beta" still counts as Kelvo.
   */
  bundleId?: string;
  host_url?: string;
  /**
   * Bare hosts, without scheme or port. Links are matched by substring, so a host of one
   * selectable brand must not occur in another's.
   */
  brand_host: readonly string[];
  aem_key?: string;
  aem_key_2?: string;
  primeAi_key?: string;
  about_us_key?: string;
  adobe_key?: string;
  /**
   * The marketplace leaves this out, so expect undefined as well as false.
   */
  credits?: boolean;
  loyalityPoints?: boolean;
  webClientId?: string;
  productLabelCondition?: ProductLabelCondition;
  /** An empty text: the brand has no page there. */
  socialMedia?: Record<SocialNetwork, string>;
}

/** A brand as the app keeps it: its row with the shared defaults beneath. */
export type BrandRecord = BrandDefaults & BrandEntry;

/**
 * Spreading copies only the top level, so all brand records share these nested objects; changing
 * one in place would change it for every brand.
 */
const DEFAULT: BrandDefaults = {
  GoogleAPIKey: SETTINGS.mapsKey,
  HYPERLOCAL: { HyperlocalModeActiveHours: 48 },
  Coupon: { EmployeePromoId: 13 },
  ymChatBot: { botId: SETTINGS.chatBotId },
};

/**
 * Shared by five brands, so a change here moves all of them; Tolmere, Zennor and Quillan have
 * limits of their own.
 */
const USUAL_LABELS: ProductLabelCondition = {
  trendingUnits: 15,
  bestsellerCount: 100,
  lowstockUnits: 10,
  justindays: 30,
};

/** What follows one pattern in all selectable brands, and the client id with which the build signs in at Google. */
const site = (key: BrandKey) => {
  const domain = BRAND_DOMAINS[key];
  // A row spreads this first, and a later field replaces it whole: Dravemont and Gravell repeat
  // the list before their extra host, or the usual hosts would be lost. The localhost entry has no
  // port, so as a substring it fits "bn.localhost:3000" too.
  return {
    host_url: webRoot(key),
    brand_host: [
      domain,
      `www.${domain}`,
      `${key}-test.${MAKER_DOMAIN}`,
      `${key}-uat.${MAKER_DOMAIN}`,
      `${key}.${MAKER_DOMAIN}`,
      shortLinkHost(key),
      `${key}.localhost`,
    ],
    webClientId: SETTINGS.googleClientId,
  };
};

/**
 * One page name has to hold on all five networks. Where a brand lacks a page, its row overwrites
 * the address with an empty text, as Tolmere does for LinkedIn and Twitter.
 */
const social = (page: string): Record<SocialNetwork, string> => ({
  instagram: `https://www.instagram.com/${page}`,
  facebook: `https://www.facebook.com/${page}`,
  youtube: `https://www.youtube.com/@${page}`,
  linkedin: `https://www.linkedin.com/company/${page}`,
  twitter: `https://x.com/${page}`,
});

/** In the order in which brands are listed everywhere. */
export const BrandTable = {
  DEFAULT,
  BN: {
    ...site("bn"),
    brandName: "BN",
    brandKey: "bn",
    shop_id: 2,
    brandTitle: "Brenvik",
    brand_api_key: "brenvik",
    bundleId: "com.brenvik.dorvane",
    aem_key: "bn",
    aem_key_2: "brenvik",
    primeAi_key: "brenvik",
    about_us_key: "brenvik",
    credits: true,
    loyalityPoints: true,
    productLabelCondition: USUAL_LABELS,
    socialMedia: social("mallora.brenvik"),
  },
  TLM: {
    ...site("tlm"),
    brandName: "TLM",
    brandKey: "tlm",
    shop_id: 15,
    brandTitle: "Tolmere",
    brand_api_key: "tlm",
    bundleId: "com.tolmere.dorvane",
    aem_key: "tlm",
    aem_key_2: "tlm",
    primeAi_key: "tlm",
    about_us_key: "tlm",
    credits: true,
    loyalityPoints: false,
    productLabelCondition: {
      trendingUnits: 10,
      bestsellerCount: 20,
      lowstockUnits: 10,
      justindays: 45,
    },
    socialMedia: { ...social("mallora.tolmere"), linkedin: "", twitter: "" },
  },
  ZNR: {
    ...site("znr"),
    brandName: "ZNR",
    brandKey: "znr",
    shop_id: 16,
    brandTitle: "Zennor",
    brandTitleForPLPEngine: "Zennorline",
    brand_api_key: "znr",
    bundleId: "com.zennor.dorvane",
    aem_key: "znr",
    aem_key_2: "znr",
    primeAi_key: "znr",
    about_us_key: "zennor",
    credits: true,
    loyalityPoints: false,
    productLabelCondition: {
      trendingUnits: 15,
      bestsellerCount: 10,
      lowstockUnits: 10,
      justindays: 180,
    },
    socialMedia: social("mallora.zennor"),
  },
  DV: {
    ...site("dv"),
    brand_host: [...site("dv").brand_host, GAME_DOMAIN],
    brandName: "DV",
    brandKey: "dv",
    shop_id: 3,
    brandTitle: "Dravemont",
    brand_api_key: "dravemont",
    bundleId: "com.dravemont.dorvane",
    aem_key: "dv",
    aem_key_2: "dravemont",
    primeAi_key: "dravemont",
    about_us_key: "dravemont",
    credits: true,
    loyalityPoints: true,
    productLabelCondition: USUAL_LABELS,
    socialMedia: social("mallora.dravemont"),
  },
  NQ: {
    ...site("nq"),
    brandName: "NQ",
    brandKey: "nq",
    shop_id: 5,
    brandTitle: "Norquay",
    brand_api_key: "norquay",
    bundleId: "com.norquay.dorvane",
    aem_key: "nq",
    aem_key_2: "norquay",
    primeAi_key: "norquay",
    about_us_key: "norquay",
    credits: true,
    loyalityPoints: true,
    productLabelCondition: USUAL_LABELS,
    socialMedia: social("mallora.norquay"),
  },
  KLV: {
    ...site("klv"),
    brandName: "KLV",
    brandKey: "klv",
    shop_id: 32,
    brandTitle: "Kelvo",
    brand_api_key: "kelvo",
    bundleId: "com.kelvo.dorvane",
    aem_key: "klv",
    aem_key_2: "klv",
    primeAi_key: "kelvo",
    about_us_key: "kelvo",
    credits: true,
    loyalityPoints: false,
    productLabelCondition: USUAL_LABELS,
    socialMedia: social("mallora.kelvo"),
  },
  QL: {
    ...site("ql"),
    brandName: "QL",
    brandKey: "ql",
    shop_id: 12,
    brandTitle: "Quillan",
    brand_api_key: "ql",
    bundleId: "com.quillan.dorvane",
    aem_key: "ql",
    aem_key_2: "ql",
    primeAi_key: "quillan",
    about_us_key: "quillan",
    credits: true,
    loyalityPoints: false,
    productLabelCondition: {
      trendingUnits: 5,
      bestsellerCount: 10,
      lowstockUnits: 10,
      justindays: 45,
    },
    socialMedia: social("mallora.quillan"),
  },
  GR: {
    ...site("gr"),
    brand_host: [...site("gr").brand_host, `gravellindia.${MAKER_DOMAIN}`],
    brandName: "GR",
    brandKey: "gr",
    shop_id: 6,
    brandTitle: "Gravell",
    brand_api_key: "gravell",
    bundleId: "com.gravellindia.dorvane",
    aem_key: "gr",
    aem_key_2: "gravell",
    primeAi_key: "gri",
    about_us_key: "gravell",
    credits: true,
    loyalityPoints: true,
    productLabelCondition: USUAL_LABELS,
    socialMedia: social("mallora.gravell"),
  },
  GRIW: {
    brandName: "GRIW",
    brandKey: "griw",
    shop_id: 17,
    brandTitle: "Gravell InnerWear",
    brand_api_key: "griw",
    // Each lies below a host of Gravell, so that links to it open that brand.
    brand_host: ["innerwear", "intimates"]
      .flatMap((name) =>
        ["-test", "-uat", ""].map((stage) => `${name}${stage}.${BRAND_DOMAINS.gr}`),
      )
      .concat("innerwear.gr.localhost"),
    aem_key: "griw",
    aem_key_2: "gravell-griw",
    primeAi_key: "grintimates",
    about_us_key: "gravell",
    adobe_key: "griw",
    credits: false,
    loyalityPoints: false,
  },
  ULMORA: {
    brandName: "ULMORA",
    brandKey: "ulmora",
    shop_id: 35,
    brandTitle: "Ulmora",
    brand_api_key: "ulmora",
    brand_host: [
      ...[MAKER_DOMAIN, MARKETPLACE_DOMAIN].flatMap((domain) => [domain, `www.${domain}`]),
      ...["content", "checkout", "profile"].flatMap((name) =>
        ["-test", "-uat", ""].map((stage) => `${name}${stage}.${MAKER_DOMAIN}`),
      ),
    ],
  },
} as const satisfies { DEFAULT: BrandDefaults } & Record<AnyBrandName, BrandEntry>;

/**
 * The entry comes second so that its fields win over the defaults. Each call makes a new record:
 * two for one brand are equal, but not identical.
 */
export const withBrandDefaults = (entry: BrandEntry): BrandRecord => ({ ...DEFAULT, ...entry });
