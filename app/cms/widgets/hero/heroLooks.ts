/*
 * Describes as data how a carousel looks and behaves for each brand, and answers three questions
 * about it. `heroLook` picks the look by brand, page and banner type, `heroHeight` gives the
 * slide's height from the same three, and `isSlide` takes a look and tells which items fit it.
 * `LOOKS` holds the usual look of each brand; the variants for Kelvo and the category pages spread
 * one of these and override parts. The looks also carry functions, `ctasOf` and `linkOf`, that
 * read buttons and links from an item. The shared objects are built once on load, so they must not
 * be mutated.
 */
import type { ComponentType } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import type { BrandKey } from "../../../config/brandKeys";
import { themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { isNotEmptyAem } from "../../sections";
import { type Cta, type CtaLook, numberedCtas } from "../CtaGroup";
import { KlvBannerButton } from "./KlvBannerButton";

export type HeroPage = "home" | "category" | "microsite";

/**
 * A look must have `title`, `ctas`, `ctasOf`, `linkOf` and `stays`. For the rest absence has a
 * meaning, so a variant that spreads another look has to set a field to undefined to get rid of
 * it.
 */
export type HeroLook = {
  /** Kinds of slides besides pictures and videos with texts. */
  also?: string;
  /** Around each slide. */
  card?: ViewStyle;
  /** Where texts and buttons stand. A brand without it leaves its pictures bare. */
  place?: ViewStyle;
  /** They stand in the middle of a picture, not at its foot. */
  isMiddle?: boolean;
  /** The same on a video, where its play button needs the middle. */
  videoPlace?: ViewStyle;
  /** Around the texts and buttons. */
  panel?: ViewStyle;
  title: TextStyle;
  /** Left out, only the title shows. */
  text?: TextStyle;
  ctaRow?: ViewStyle;
  /**
   * The tuple type demands at least one look, so the first can be read without a check. A brand
   * whose `Button` brings its own styles passes `[{}]`.
   */
  ctas: readonly [CtaLook, ...CtaLook[]];
  Button?: ComponentType<{ label: string; onPress: () => void }>;
  /**
   * Gives the buttons in the order in which they are shown; an empty list is allowed.
   */
  ctasOf: (item: AemItem) => Cta[];
  /** Where a press on the picture leads. */
  linkOf: (item: AemItem) => string | undefined;
  /** Reports name the campaign after the slide itself. */
  ownCampaign?: boolean;
  /** The buttons go with the texts while a video plays. */
  isBareWhilePlaying?: boolean;
  /** Left out, the carousel has no dots. */
  dots?: { dotStyle: ViewStyle; activeDotStyle: ViewStyle; bottom: number };
  /** Room for the dots under the slides, where they don't lie on them. */
  foot?: number;
  /** Colour of the arrows. Left out, there are none. */
  arrows?: string;
  /** Milliseconds that a slide stays. */
  stays: number;
};

const first = ({ items }: AemItem) => items?.[0];
const more = ({ items }: AemItem): Cta[] => items ?? [];
/**
 * `||` passes over an empty `targetLinkOne` as well as a missing one. The rest object still holds
 * `items`, which `first` needs.
 */
const ofFirstCta = ({ targetLinkOne, ...item }: AemItem) =>
  targetLinkOne || first(item)?.targetLink;
/**
 * Here an empty `targetLink` differs from a missing one: "" skips the first item's link and goes
 * on to `targetLinkOne`, while undefined tries the first item before that.
 */
const ofSlide = ({ targetLink, targetLinkOne, ...item }: AemItem) =>
  (targetLink ?? first(item)?.targetLink) || targetLinkOne;

/**
 * The resting dot is never higher than the active one: size 16 with [25, 5] gives 16 by 5, and
 * size 8 with [17.5, 6] gives 8 by 6. With [25, 8] it stays 8 by 8.
 */
const dots = (size: number, [width, height]: [number, number], bottom: number, colour: string) => ({
  dotStyle: { width: size, height: Math.min(size, height), backgroundColor: c.nq_transparent },
  activeDotStyle: { width, height, backgroundColor: colour },
  bottom,
});

const white: TextStyle = { color: c.white, textAlign: "center" };
/**
 * Pushes the content to the foot and holds it `paddingBottom` above the edge, which leaves room
 * for what lies there, such as the dots.
 */
const below = (paddingBottom: number): ViewStyle => ({
  justifyContent: "flex-end",
  paddingBottom,
});

/** A label underlined in its own colour. */
const underlined = (fontFamily: string): CtaLook => ({
  style: { borderBottomWidth: 1.5, borderColor: c.white, paddingVertical: 4 },
  textStyle: { fontFamily, fontSize: 14, color: c.white },
  underlayColor: c.fullTransparent,
  underlayStyle: { opacity: 0.7 },
});

/**
 * Has a border width but no colour; each look adds its own. The filled button has a border too, so
 * both come out the same size.
 */
const tlmButton = { borderRadius: 5, borderWidth: 1, paddingHorizontal: 20, paddingVertical: 10 };
const tlmLabel = { fontFamily: f.avenir_next_lt_pro_semibold, fontSize: 12 };
const qlButton = { borderRadius: 8, paddingHorizontal: 40, paddingVertical: 13, borderWidth: 1 };
const qlLabel: TextStyle = {
  fontFamily: f.akshar_bold,
  fontSize: 16,
  color: c.white,
  textTransform: "uppercase",
};
/**
 * Shared by both ql buttons, so filled and outlined look alike while pressed.
 */
const qlPressed = { underlayColor: c.ql_yellow, underlayTextColor: c.textBlack1 };
const pill: CtaLook = {
  style: {
    minWidth: 150,
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 10,
    backgroundColor: c.white,
  },
  textStyle: { fontFamily: f.interBold, fontSize: 14, color: c.bn_night_blue },
  underlayColor: c.bn_yellow,
  underlayTextColor: c.bn_night_blue,
};

/**
 * Stands outside `LOOKS` because znr spreads it, and an object literal can't refer to itself while
 * it is being built. Here the title is the small line, at 12, and the text the large one, at 35.
 */
const bn: HeroLook = {
  place: { justifyContent: "center", paddingHorizontal: 36 },
  isMiddle: true,
  videoPlace: below(55),
  title: { ...white, fontFamily: f.interMedium, fontSize: 12, lineHeight: 20 },
  text: {
    ...white,
    fontFamily: f.interBold,
    fontSize: 35,
    lineHeight: 35,
    textTransform: "uppercase",
    marginTop: 10,
  },
  ctaRow: { gap: 16, marginTop: 24 },
  ctas: [pill],
  // Nothing is cut off: all numbered buttons come first, then the item's entries.
  ctasOf: (item) => [...numberedCtas(item), ...more(item)],
  linkOf: ofSlide,
  dots: dots(16, [25, 5], 30, c.bn_bright_pink),
  arrows: c.black,
  stays: 5000,
};

/**
 * `Record<BrandKey, …>` makes a new brand key a type error until it has a look here.
 */
const LOOKS: Record<BrandKey, HeroLook> = {
  tlm: {
    also: "single-image-cta",
    place: { paddingTop: "50%", paddingHorizontal: "11%" },
    isMiddle: true,
    videoPlace: below(76),
    title: {
      ...white,
      fontFamily: f.nunito_sans_black,
      fontSize: 35,
      lineHeight: 42,
      textTransform: "capitalize",
      marginBottom: 10,
    },
    text: {
      ...white,
      fontFamily: f.avenir_next_lt_pro_medium,
      fontSize: 16,
      lineHeight: 24,
      marginBottom: 10,
    },
    ctaRow: { gap: 15, marginTop: 15 },
    ctas: [
      {
        style: { ...tlmButton, borderColor: c.white, backgroundColor: c.white },
        textStyle: { ...tlmLabel, color: c.tlm_navy_blue },
        underlayColor: c.tlm_light_blue,
        underlayTextColor: c.tlm_navy_blue,
      },
      {
        style: { ...tlmButton, borderColor: c.white },
        textStyle: { ...tlmLabel, color: c.white },
        underlayColor: c.white,
        underlayTextColor: c.tlm_navy_blue,
      },
    ],
    // With three numbered buttons and one entry, three are shown: the first two numbered ones and
    // the entry.
    ctasOf: (item) => [...numberedCtas(item).slice(0, 2), ...more(item)],
    // No fallback to the entries, so a picture without `targetLinkOne` leads nowhere even if its
    // buttons have links.
    linkOf: ({ targetLinkOne }) => targetLinkOne,
    ownCampaign: true,
    dots: dots(8, [25, 8], 20, c.tlm_medium_blue),
    stays: 5000,
  },
  dv: {
    videoPlace: below(40),
    title: { ...white, fontFamily: f.kaiseitokuminRegular, fontSize: 28, marginBottom: 10 },
    ctaRow: { flexDirection: "row", gap: 24 },
    ctas: [underlined(f.openSansSemiBold)],
    // With no `place` in this look, these buttons are for videos only.
    ctasOf: (item) => numberedCtas(item).slice(0, 2),
    linkOf: ofFirstCta,
    arrows: c.black,
    stays: 5000,
  },
  nq: {
    place: below(65),
    title: { ...white, fontFamily: f.cabin_bold, fontSize: 16, lineHeight: 32 },
    text: {
      ...white,
      fontFamily: f.cabin_bold,
      fontSize: 21,
      lineHeight: 32,
      textTransform: "uppercase",
      marginBottom: 10,
    },
    ctas: [
      {
        style: {
          paddingVertical: 12,
          paddingHorizontal: 40,
          minWidth: 220,
          borderRadius: 6,
          backgroundColor: c.nq_dark_blue,
        },
        textStyle: {
          fontFamily: f.lato_bold,
          fontSize: 14,
          color: c.white,
          textTransform: "uppercase",
        },
        underlayColor: c.nq_red,
        underlayTextColor: c.textWhite,
      },
    ],
    // A missing label counts as one.
    ctasOf: ({ ctaLabel, ctaLabelOne, targetLinkOne }) =>
      ctaLabel !== "" && targetLinkOne
        ? [{ ctaLabel: ctaLabelOne, targetLink: targetLinkOne }]
        : [],
    linkOf: ofFirstCta,
    dots: dots(16, [40, 5], 30, c.nq_green),
    arrows: c.black,
    stays: 3000,
  },
  klv: {
    also: "short-banner",
    card: { marginHorizontal: 8, borderRadius: 11.4, overflow: "hidden" },
    place: { justifyContent: "center", paddingHorizontal: 24 },
    isMiddle: true,
    videoPlace: below(60),
    title: { ...white, fontFamily: f.neue_plak_condensed_extraBlack, fontSize: 32, lineHeight: 32 },
    text: {
      ...white,
      fontFamily: f.neue_plak_regular,
      fontSize: 14,
      lineHeight: 18,
      marginTop: 8,
    },
    ctaRow: { marginTop: 30, gap: 20 },
    ctas: [{}],
    Button: KlvBannerButton,
    // Entries in `items` are left out here; only the category look adds them.
    ctasOf: (item) => numberedCtas(item).slice(0, 1),
    linkOf: ofFirstCta,
    ownCampaign: true,
    dots: dots(8, [17.5, 6], 22, c.white),
    stays: 5000,
  },
  ql: {
    also: "single-image-cta",
    place: { ...below(70), paddingHorizontal: "8%" },
    title: {
      ...white,
      fontFamily: f.akshar_bold,
      fontSize: 35,
      lineHeight: 42,
      textTransform: "capitalize",
      marginBottom: 10,
    },
    text: {
      ...white,
      fontFamily: f.roboto_condensed_regular,
      fontSize: 16,
      lineHeight: 24,
      marginBottom: 20,
    },
    ctaRow: { gap: 15 },
    ctas: [
      {
        ...qlPressed,
        style: { ...qlButton, borderColor: c.ql_orange, backgroundColor: c.ql_orange },
        textStyle: qlLabel,
      },
      { ...qlPressed, style: { ...qlButton, borderColor: c.white }, textStyle: qlLabel },
    ],
    // The same choice of buttons as tlm's, but the picture's own link is looked up by `ofSlide`.
    ctasOf: (item) => [...numberedCtas(item).slice(0, 2), ...more(item)],
    linkOf: ofSlide,
    isBareWhilePlaying: true,
    dots: dots(8, [30, 6], 20, c.ql_yellow),
    arrows: c.black,
    stays: 5000,
  },
  gr: {
    also: "single-image-cta",
    place: below(76),
    title: { ...white, fontFamily: f.oswaldMedium, fontSize: 28, marginBottom: 10 },
    ctaRow: { flexDirection: "row", gap: 24 },
    ctas: [underlined(f.oswaldMedium)],
    // A missing label counts as one.
    ctasOf: (item) => {
      // With `ctaLabelTwo` "" and no numbered button, only the first entry is shown. If
      // `ctaLabelTwo` is missing the result is `own`, even when that is empty.
      const own = numberedCtas(item).slice(0, 2);
      return item.ctaLabelTwo === "" && own.length === 0 ? more(item).slice(0, 1) : own;
    },
    linkOf: ofFirstCta,
    dots: dots(8, [8, 8], 30, c.white),
    arrows: c.black,
    stays: 5000,
  },
  bn,
  znr: {
    ...bn,
    title: { ...bn.title, fontFamily: f.din_nextlt_pro_bold },
    text: { ...bn.text, fontFamily: f.din_nextlt_pro_bold },
    ctas: [
      {
        style: {
          paddingVertical: 13,
          paddingHorizontal: 51,
          borderRadius: 50,
          backgroundColor: c.white,
        },
        textStyle: {
          fontFamily: f.din_nextlt_pro_medium,
          fontSize: 14,
          color: c.black,
          textTransform: "uppercase",
        },
      },
    ],
  },
};

/** Kelvo's category pages name a slide on a panel at its foot. */
const KLV_CATEGORY: HeroLook = {
  ...LOOKS.klv,
  place: below(15),
  isMiddle: false,
  videoPlace: undefined,
  panel: {
    alignSelf: "stretch",
    marginHorizontal: 10.5,
    padding: 24,
    alignItems: "flex-start",
    borderRadius: 7.3,
    backgroundColor: c.klv_navy_blue,
  },
  title: { ...LOOKS.klv.title, fontSize: 52, lineHeight: 42, textAlign: "left", marginBottom: 12 },
  text: { ...LOOKS.klv.text, textAlign: "left" },
  ctaRow: { marginTop: 20, gap: 20, alignItems: "flex-start" },
  // Replaces the function spread from `LOOKS.klv`, so the entries follow the one numbered button
  // on these pages.
  ctasOf: (item) => [...numberedCtas(item).slice(0, 1), ...more(item)],
  isBareWhilePlaying: true,
  dots: {
    ...dots(8, [17.5, 6], 6, c.klv_navy_blue),
    dotStyle: { width: 8, height: 6, backgroundColor: c.klv_gray_light },
  },
  foot: 40,
};

/** Over the thumbnails of other slides everything moves to the edge. */
const KLV_THUMBNAILS: HeroLook = {
  ...LOOKS.klv,
  place: { ...below(60), alignItems: "flex-start", paddingHorizontal: 16 },
  isMiddle: false,
  panel: { alignItems: "flex-start" },
  title: { ...LOOKS.klv.title, textAlign: "left" },
  text: { ...LOOKS.klv.text, textAlign: "left" },
};

/** On low slides at its foot. */
const KLV_SHORT: HeroLook = { ...LOOKS.klv, place: below(32), isMiddle: false };

/**
 * The order of the checks matters, as the narrower cases come first. A klv short banner wins on
 * any page, while "thumbnail-click" counts only off category pages: on one it passes the first two
 * checks and ends at `KLV_CATEGORY`. A microsite gets the same look as home.
 */
export function heroLook(brand: BrandKey, page: HeroPage, bannerType?: string): HeroLook {
  if (brand === "klv" && bannerType === "short-banner") return KLV_SHORT;
  if (brand === "klv" && page !== "category" && bannerType === "thumbnail-click")
    return KLV_THUMBNAILS;
  if (page !== "category") return LOOKS[brand];
  if (brand === "klv") return KLV_CATEGORY;
  // `place` is replaced as a whole, so the side padding of ql's usual look goes with it. `arrows`
  // must follow the spread to remove the colour that came with it.
  return brand === "ql" ? { ...LOOKS.ql, place: below(56), arrows: undefined } : LOOKS[brand];
}

/** Height of a slide by its width. */
const SCALES: { readonly [key in BrandKey]?: number } = {
  bn: 1.104,
  tlm: 1.763,
  znr: 1.466,
  dv: 1.16,
  nq: 1.66,
  ql: 1.75,
  gr: 1.72,
};
/**
 * Only brands whose category slides differ are listed; the others fall back to `SCALES`.
 */
const CATEGORY_SCALES: typeof SCALES = { znr: 1.33, ql: 1.05 };

/**
 * Kelvo's heights depend on the screen, not the width, and return first. With H = 800 they are 344
 * for a short banner, 510 on a category page and 550 elsewhere.
 */
export function heroHeight(brand: BrandKey, page: HeroPage, bannerType?: string) {
  if (brand === "klv")
    return bannerType === "short-banner" ? H * 0.43 : H - (page === "category" ? 290 : 250);
  // Of the scaled brands only these two change on microsites: with H = 825 the height is 575 /
  // 1.15 = 500.
  if (page === "microsite" && (brand === "bn" || brand === "znr")) return (H - 250) / 1.15;
  // At W = 400, ql on a category page takes 1.05 and is 420 high. tlm has no category scale, so
  // `||` moves on to 1.763, which gives 705.2. The final 1 covers a brand without a scale, which
  // the optional keys allow.
  return W * ((page === "category" && CATEGORY_SCALES[brand]) || (SCALES[brand] ?? 1));
}

/**
 * Kinds that every brand shows; a look's `also` adds one more. In the check below, `bannerType`
 * defaults to "" for a reason: a look without `also` has undefined there, and an item without a
 * type would otherwise equal it and pass. An image or a video source is needed in any case.
 */
const KINDS = ["hero-banner", "video-banner"];

/** Whether a brand's carousel knows how to show an item. */
export const isSlide =
  ({ also }: HeroLook) =>
  ({ bannerType = "", appImage, appVideoSrc }: AemItem) =>
    (KINDS.includes(bannerType) || bannerType === also) &&
    (isNotEmptyAem(appImage) || isNotEmptyAem(appVideoSrc));
