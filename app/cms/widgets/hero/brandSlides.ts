/*
 * Turns an item and a theme into a plain `SlideLook`: styles, shade, buttons and links, with
 * nothing rendered here. Each exported object holds one brand's functions, keyed by the kind of
 * slide, and they all have the shape `LookOf`. Small helpers above them pick the item's buttons
 * and links, so a brand mostly chooses among these and names its sheet's styles. Films either
 * build their own look, share `usualFilm`, or take the picture's look and override parts of it. No
 * state is kept between calls.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { BrandConstants } from "../../../config/brandConstants";
import { themeColors as c } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { HOME } from "../../press";
import { isNotEmptyAem } from "../../sections";
import { type Cta, fadingCta, numberedCtas } from "../parts/CtaGroup";
import type { SlideLook, SlideProps, SlideTheme } from "./HeroSlide";
import { KlvBannerButton } from "./KlvBannerButton";
import { banner, bannerBN, bannerKLV, bannerNQ, bannerQL, bannerTLM } from "./slideStyles";
import { videoKlvStyles, videoStyles, videoStylesNQ } from "./videoStyles";

// Each brand's slides, pictures and films: what they show of an item, and in which of its sheet's styles.

const entries = ({ items = [] }: AemItem): Cta[] => items;
/**
 * At most two, however many `numberedCtas` returns; a shorter list passes unchanged.
 */
const firstTwo = (data: AemItem) => numberedCtas(data).slice(0, 2);

const UNREPORTED = { report: null };
/**
 * The key is present with the value undefined, so spreading this overrides an `item` set earlier,
 * which leaving the key out would not do.
 */
const UNTRACKED = { item: undefined };

/**
 * `||` lets an empty `targetLinkOne` fall through to the first entry; with no entries the result
 * is undefined.
 */
const linkOfFirstCta = (data: AemItem) => data.targetLinkOne || entries(data)[0]?.targetLink;
/**
 * `??` gives way only to a missing `targetLink`. With "" there, an entry's "/a" is skipped and
 * `targetLinkOne` is used; with none at all, "/a" wins.
 */
const linkOfSlide = (data: AemItem) =>
  (data.targetLink ?? entries(data)[0]?.targetLink) || data.targetLinkOne;

/**
 * The brand objects are checked against this with `satisfies`, which keeps their exact keys, so
 * asking for a kind that a brand lacks is a type error.
 */
type LookOf = (slide: SlideProps, theme: SlideTheme) => SlideLook;

const isZNR = ({ selectedApp }: SlideTheme) => selectedApp === BrandConstants.BRAND_KEY_ZNR;

/** The film of brands without one of their own. */
const usualFilm: LookOf = ({ data }, theme) => {
  const s = videoStyles(theme.colors, theme.fonts);
  const pill = { style: s.ctaWrapper, textStyle: s.ctaStyle };
  // Spreading `false` adds nothing, so `item` is overridden for znr only, while `report` is null
  // for all brands that use this film.
  return {
    s: { title: s.title, ctas: s.ctaHeaderWrapper },
    shade: "foot",
    buttons: {
      ctas: firstTwo(data),
      looks: [isZNR(theme) ? pill : fadingCta(s.ctaTouch, s.discover)],
      ...UNREPORTED,
      ...(isZNR(theme) && UNTRACKED),
    },
  };
};

/**
 * `as const` keeps the pair a tuple instead of a loose array: filled first, outlined second.
 * Callers rely on that order.
 */
const looksTLM = (filled: ViewStyle, outlined: ViewStyle, textStyle: TextStyle) =>
  [
    {
      style: filled,
      textStyle,
      underlayColor: c.tlm_light_blue,
      underlayTextColor: c.tlm_navy_blue,
    },
    {
      style: outlined,
      textStyle: { ...textStyle, color: c.white },
      underlayColor: c.white,
      underlayTextColor: c.tlm_navy_blue,
    },
  ] as const;

export const tlm = {
  picture({ data }, { colors, fonts }) {
    const s = bannerTLM(colors, fonts);
    // Spread twice below, which gives filled, outlined, filled, outlined: the entries that follow
    // the numbered buttons bring the list beyond two.
    const looks = looksTLM(s.ctaTouch, s.ctaTouch2, s.discover);
    return {
      s: {
        content: s.bannerContainer,
        title: s.textBanner,
        text: s.textSubBanner,
        ctas: s.ctaHeaderWrapper,
      },
      shade: "middle",
      buttons: { ctas: [...firstTwo(data), ...entries(data)], looks: [...looks, ...looks] },
      link: data.targetLinkOne,
      ownCampaign: { noLabel: "na" },
    };
  },
  film({ data }, { colors, fonts }) {
    const s = videoStyles(colors, fonts);
    return {
      s: { title: s.titleTLM, ctas: s.ctaHeaderWrapper },
      shade: "foot",
      buttons: {
        ctas: firstTwo(data),
        looks: looksTLM(s.ctaTouchTLM, s.ctaTouchTLM2, s.discoverTLM),
        ...UNREPORTED,
      },
    };
  },
} satisfies Record<string, LookOf>;

/** Dravemont shows bare pictures. */
export const dv = {
  picture: ({ data }) => ({ s: {}, link: linkOfFirstCta(data), on: HOME }),
  film: usualFilm,
} satisfies Record<string, LookOf>;

/** The button needs a link. An empty `ctaLabel` hides it, a missing one doesn't. */
const ctasNQ = ({ ctaLabel, ctaLabelOne, targetLinkOne }: AemItem): Cta[] =>
  ctaLabel !== "" && targetLinkOne ? [{ ctaLabel: ctaLabelOne, targetLink: targetLinkOne }] : [];

/**
 * Shared by picture and film. `s` has the type of the picture's sheet, so the film's sheet must
 * offer the same style names.
 */
const slideNQ = (data: AemItem, s: ReturnType<typeof bannerNQ>) =>
  ({
    s: { content: s.textContainer, title: s.textTitle, text: s.textBanner },
    shade: "foot",
    buttons: {
      ctas: ctasNQ(data),
      looks: [
        {
          style: s.headerWrapper,
          textStyle: s.discover,
          underlayColor: c.nq_red,
          underlayTextColor: c.textWhite,
        },
      ],
    },
    link: linkOfFirstCta(data),
    on: HOME,
  }) satisfies SlideLook;

export const nq = {
  picture: ({ data }, { colors }) => slideNQ(data, bannerNQ(colors)),
  film({ data }, { colors }) {
    // A spread is shallow, so `buttons` is spread again; with `UNTRACKED` alone in it, the buttons
    // and their looks would be lost.
    const look = slideNQ(data, videoStylesNQ(colors));
    return { ...look, buttons: { ...look.buttons, ...UNTRACKED } };
  },
} satisfies Record<string, LookOf>;

const pictureQL = (({ data, isCLP = false }, { colors, fonts }) => {
  const s = bannerQL(colors, fonts, isCLP);
  const button = {
    textStyle: s.discover,
    underlayColor: c.ql_yellow,
    underlayTextColor: c.textBlack1,
  };
  // Used for the first and the third look, with the second style between them; the pressed colours
  // are the same for all three.
  const filled = { ...button, style: s.ctaTouch };
  return {
    s: {
      content: s.bannerContainer,
      title: s.textBanner,
      text: s.textSubBanner,
      ctas: s.ctaHeaderWrapper,
    },
    shade: "foot",
    buttons: {
      ctas: [...firstTwo(data), ...entries(data)],
      looks: [filled, { ...button, style: s.ctaTouch2 }, filled],
    },
    link: linkOfSlide(data),
    clickParts: null,
  };
}) satisfies LookOf;

export const ql = {
  picture: pictureQL,
  // Starts from the picture's look, so a change to `pictureQL` shows in films too, except for the
  // reporting of buttons.
  film(slide, theme) {
    const look = pictureQL(slide, theme);
    return { ...look, isBareWhilePlaying: true, buttons: { ...look.buttons, ...UNREPORTED } };
  },
} satisfies Record<string, LookOf>;

/** A slide with an empty second label, and without a first one, has the button of its first entry instead. */
function ctasGR(data: AemItem) {
  // With `ctaLabelTwo` "" and no first label, two entries yield just the first, and no entries
  // yield an empty list. A missing `ctaLabelTwo` isn't "", so that slide keeps its own buttons.
  const own = firstTwo(data);
  return data.ctaLabelTwo === "" && !isNotEmptyAem(data.ctaLabelOne)
    ? entries(data).slice(0, 1)
    : own;
}

export const gr = {
  picture({ data, subBrand }, { colors, fonts }) {
    const s = banner(colors, fonts);
    return {
      s: { title: s.textBanner, ctas: s.ctaHeaderWrapper },
      shade: "foot",
      buttons: {
        ctas: ctasGR(data),
        looks: [fadingCta(s.ctaTouch, s.discover), fadingCta(s.ctaTouch2, s.discover)],
      },
      link: linkOfFirstCta(data),
      on: HOME,
      clickParts: [subBrand ?? "na"],
    };
  },
  film: usualFilm,
} satisfies Record<string, LookOf>;

const oneAndEntries = (data: AemItem) => [...numberedCtas(data).slice(0, 1), ...entries(data)];

/** The thumbnails of the other slides lie at the foot of this one, so texts and buttons move to its edge. */
const isThumbnail = ({ bannerType }: SlideProps) => bannerType === "thumbnail-click";

/**
 * Off thumbnails both edge styles are `false`, which React Native skips in a style array. On them
 * they come last, so they win over the usual styles. `content` is passed in because pictures and
 * films take it from different sheets.
 */
function textsKLV(slide: SlideProps, s: ReturnType<typeof bannerKLV>, content: ViewStyle) {
  const atEdge = isThumbnail(slide) && s.buttonThumbnail;
  const textAtEdge = isThumbnail(slide) && s.titleThumbnail;
  return {
    content: [content, atEdge],
    title: [s.titleKLV, textAtEdge],
    text: [s.contentTextBN, textAtEdge],
    ctas: [s.ivButtonContainer, atEdge],
  };
}

/** On category pages: texts and buttons on a panel. */
const panelKLV =
  (isFilm: boolean): LookOf =>
  ({ data }, { colors }) => {
    // Runs on each call of the inner function; the outer one only fixes `isFilm`, once for `panel`
    // and once for `filmPanel`. Only the picture's panel gets `UNTRACKED`.
    const s = bannerKLV(colors);
    return {
      s: {
        slide: s.containerCLP,
        content: s.contentTextContainerCLP,
        title: s.titleKlvCLP,
        text: [s.contentTextBN, s.contentTextCLP],
        ctas: s.ivButtonContainerCLP,
      },
      keepsTitleColor: true,
      isBareWhilePlaying: isFilm,
      buttons: {
        ctas: oneAndEntries(data),
        Button: KlvBannerButton,
        needsLink: true,
        report: {},
        ...(!isFilm && UNTRACKED),
      },
      link: linkOfFirstCta(data),
      on: HOME,
      clickParts: null,
    };
  };

export const klv = {
  picture(slide, { colors }) {
    const { data } = slide;
    const s = bannerKLV(colors);
    return {
      s: {
        ...textsKLV(slide, s, s.contentTextContainer),
        slide: isThumbnail(slide) ? s.containerThumnail : s.containerBN,
      },
      shade: isThumbnail(slide) ? "foot" : "middle",
      buttons: {
        ctas: numberedCtas(data).slice(0, 1),
        Button: KlvBannerButton,
        needsLink: true,
      },
      link: linkOfFirstCta(data),
      ownCampaign: { noLabel: "" },
    };
  },
  // Unlike the picture, a film also shows the item's entries after its one numbered button, and it
  // sets no link of its own.
  film(slide, { colors }) {
    const s = videoKlvStyles(colors);
    return {
      s: { ...textsKLV(slide, s, s.contentContainer), slide: s.bannerContainer },
      shade: "foot",
      buttons: { ctas: oneAndEntries(slide.data), Button: KlvBannerButton, needsLink: true },
    };
  },
  panel: panelKLV(false),
  filmPanel: panelKLV(true),
} satisfies Record<string, LookOf>;

/** Brenvik's, and of all brands without slides of their own. */
export const bn = {
  picture({ data }, theme) {
    const s = bannerBN();
    const pill = {
      style: s.ctaLabelTwo,
      textStyle: s.discover,
      underlayColor: c.bn_yellow,
      underlayTextColor: c.bn_night_blue,
    };
    // Three buttons leave no room for texts.
    const hasTexts = !isNotEmptyAem(data.ctaLabelThree);
    // With a third label `title` and `text` become `false` instead of a style. Entries in `items`
    // don't count for this, only `ctaLabelThree`.
    return {
      s: {
        slide: s.containerBN,
        content: s.contentTextContainer,
        title: hasTexts && (isZNR(theme) ? s.titleZNR : s.titleBN),
        text: hasTexts && (isZNR(theme) ? s.contentTextZNR : s.contentTextBN),
        ctas: s.containerTwoctaLabelBN,
      },
      keepsTitleColor: true,
      shade: "middle",
      buttons: {
        ctas: [...numberedCtas(data), ...entries(data)],
        looks: [isZNR(theme) ? { style: s.ctaWrapperZNR, textStyle: s.ctaStyleZNR } : pill],
        ...(isZNR(theme) && UNTRACKED),
      },
      link: linkOfSlide(data),
      on: HOME,
    };
  },
  film: usualFilm,
} satisfies Record<string, LookOf>;
