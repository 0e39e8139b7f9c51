/*
 * Gives the app one theme pack per brand, made the first time its key is read and kept from then
 * on. `themePack` asks `brand` for the brand's helpers and colours and hands that one object to
 * each sheet builder. Colours, fonts, logos and the profile sheet are made along with the pack,
 * while the sheets in `brand_style` and `pdp_style` wait for their own first read.
 */
import { PlayIcon } from "../../assets/logos/play";
import {
  LOGO_TOOLBAR_BN,
  LOGO_TOOLBAR_DV,
  LOGO_TOOLBAR_GR,
  LOGO_TOOLBAR_KLV,
  LOGO_TOOLBAR_NQ,
  LOGO_TOOLBAR_QL,
  LOGO_TOOLBAR_QL_2,
  LOGO_TOOLBAR_TLM,
  LOGO_TOOLBAR_ZNR,
} from "../../assets/logos/wordmarks";
import { type AnyBrandKey, BRANDS, type BrandKey } from "../../config/brandKeys";
import { brand } from "./brand";
import { brandFonts } from "./fonts";
import { commonSheet, listingSheet, profileSheet } from "./sheets/common";
import { homeSheet, socialFeedSheet, weddingSheet } from "./sheets/home";
import { pdpSheet } from "./sheets/pdp";
import {
  couponSheet,
  pincodeSheet,
  sizeChartSheet,
  stickyFooterSheet,
} from "./sheets/pdpCompanions";
import { styleUpPickerSheet, styleUpSheet } from "./sheets/styleUp";

export const brandLogos = {
  bn: LOGO_TOOLBAR_BN,
  tlm: LOGO_TOOLBAR_TLM,
  znr: LOGO_TOOLBAR_ZNR,
  dv: LOGO_TOOLBAR_DV,
  nq: LOGO_TOOLBAR_NQ,
  klv: LOGO_TOOLBAR_KLV,
  ql: LOGO_TOOLBAR_QL,
  gr: LOGO_TOOLBAR_GR,
} satisfies Record<BrandKey, unknown>;

/** A record whose values are built when they are first asked for: a start needs few of them. */
function builtLate<Values extends object>(
  builders: {
    readonly [Key in keyof Values]: () => Values[Key];
  },
) {
  const record = {} as Values;
  for (const key of Object.keys(builders) as (keyof Values)[]) {
    let value: Values[typeof key] | undefined;
    const get = () => {
      // The result stays in this closure, one `value` per key, so later reads return the same
      // object. A builder that gave null or undefined would run again at each read.
      value ??= builders[key]();
      return value;
    };
    // Enumerable, so the keys show up in listings, but a spread or `Object.values` reads each
    // getter and thereby builds everything. With no setter, assigning to a key throws in a module.
    Object.defineProperty(record, key, { enumerable: true, get });
  }
  return record;
}

function themePack(key: BrandKey) {
  const own = brand(key);
  const { by, but, colors } = own;
  const logoToolbar = brandLogos[key];
  return {
    colors,
    fonts: brandFonts(own),
    logoToolbar,
    logoDrawer: but(logoToolbar, { ql: LOGO_TOOLBAR_QL_2 }),
    // Files on the CDN, named as they lie there.
    logoUrl: `${key.toUpperCase()}_logo_coupon.png`,
    qrLogo: by(
      "Brenvik-Logo.svg",
      "tlm.svg",
      "znr logo.svg",
      "dv.svg",
      "nq svg.svg",
      "Kelvo Logo.svg",
      "ql white.svg",
      "gr.svg",
    ),
    PlayIcon,
    statusBar: but<"light-content" | "dark-content">("light-content", {
      dv: "dark-content",
      nq: "dark-content",
      ql: "dark-content",
    }),
    brand_style: builtLate({
      common: () => commonSheet(own),
      homepage: () => homeSheet(own),
      plp: () => listingSheet(own),
      styleUp: () => styleUpSheet(own),
      styleUpPickerStyles: () => styleUpPickerSheet(own),
      socialMediaFeed: () => socialFeedSheet(own),
      weddingStyles: () => weddingSheet(own),
    }),
    pdp_style: builtLate({
      pdp: () => pdpSheet(own),
      deliveryPincode: () => pincodeSheet(own),
      sizeChart: () => sizeChartSheet(own),
      stickyFooter: () => stickyFooterSheet(own),
      pdpCoupons: () => couponSheet(own),
    }),
    profileStyle: { profileTab: profileSheet(own) },
  };
}

export type BrandThemePack = ReturnType<typeof themePack>;
export type BrandColors = BrandThemePack["colors"];
export type BrandFonts = BrandThemePack["fonts"];

/** The innerwear line and the marketplace may be asked for too, and have none. */
type Packs = { readonly [K in BrandKey]: BrandThemePack } & {
  readonly [K in Exclude<AnyBrandKey, BrandKey>]?: undefined;
};

/**
 * The freeze is shallow and leaves the inner getters working, since their values lie in closures.
 * Reading `brandThemes.ql.brand_style.homepage` runs `themePack("ql")`, then `homeSheet`; its
 * `plp` and the other brands' packs stay unbuilt until they are read.
 */
export const brandThemes: Packs = builtLate(
  Object.fromEntries(
    // Frozen, a pack spares the store the search for what may change.
    BRANDS.map((key) => [key, () => Object.freeze(themePack(key))]),
  ) as { [Key in BrandKey]: () => BrandThemePack },
);
