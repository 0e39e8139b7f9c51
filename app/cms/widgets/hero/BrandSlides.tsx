/*
 * Turns a CMS item into the props of a HeroSlide, with components for each brand's pictures, films
 * and category panels. A component picks its sheet, gathers the buttons and the picture's link
 * with the helpers at the top, and passes them on with the props it was given. Incoming props are
 * spread first, so what a component then sets wins over a value of the same name; BannerCLP leaves
 * one such value open to its caller. Buttons come from two sources, the item's numbered fields and
 * its list of items, and the brands differ in which of them count.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { BrandConstants } from "../../../config/brandConstants";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { HOME } from "../../press";
import { isNotEmptyAem } from "../../sections";
import { type Cta, fadingCta, numberedCtas } from "../parts/CtaGroup";
import { HeroSlide, type SlideProps } from "./HeroSlide";
import { KlvBannerButton } from "./KlvBannerButton";
import { banner, bannerBN, bannerKLV, bannerNQ, bannerQL, bannerTLM } from "./slideStyles";
import { videoKlvStyles, videoStyles, videoStylesNQ } from "./videoStyles";

// Each brand's slides: what they show of an item, and in which of its sheet's styles.

const entries = ({ items = [] }: AemItem): Cta[] => items;
const firstTwo = (data: AemItem) => numberedCtas(data).slice(0, 2);

const UNREPORTED = { report: null };
/**
 * The key is there with an undefined value on purpose of spreading: laid over an object that has
 * an item, it removes that item, which a missing key would not do.
 */
const UNTRACKED = { item: undefined };

/**
 * An empty targetLinkOne gives way to the first entry just as a missing one does. Without entries
 * the link is then undefined.
 */
const linkOfFirstCta = (data: AemItem) => data.targetLinkOne || entries(data)[0]?.targetLink;
/**
 * The two operators treat an empty string differently. A missing targetLink gives way to the first
 * entry's link, but an empty one skips the entries and goes on to targetLinkOne: "" with the entry
 * "/entry" and targetLinkOne "/one" gives "/one".
 */
const linkOfSlide = (data: AemItem) =>
  (data.targetLink ?? entries(data)[0]?.targetLink) || data.targetLinkOne;

// Tolmere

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

export function HeroBannerTLM(props: SlideProps) {
  const { colors, fonts } = useAppTheme();
  const s = bannerTLM(colors, fonts);
  // The pair of looks is passed on twice below, which makes four in the order filled, outlined,
  // filled, outlined, since entries can follow the two numbered buttons.
  const looks = looksTLM(s.ctaTouch, s.ctaTouch2, s.discover);
  return (
    <HeroSlide
      {...props}
      contentStyle={s.bannerContainer}
      titleStyle={s.textBanner}
      textStyle={s.textSubBanner}
      ctaStyle={s.ctaHeaderWrapper}
      ctas={[...firstTwo(props.data), ...entries(props.data)]}
      looks={[...looks, ...looks]}
      shade="middle"
      link={props.data.targetLinkOne}
      ownCampaign={{ noLabel: "na" }}
    />
  );
}

export function VideoBannerTLM(props: SlideProps) {
  const { colors, fonts } = useAppTheme();
  const s = videoStyles(colors, fonts);
  return (
    <HeroSlide
      {...props}
      titleStyle={s.titleTLM}
      ctaStyle={s.ctaHeaderWrapper}
      ctas={firstTwo(props.data)}
      looks={looksTLM(s.ctaTouchTLM, s.ctaTouchTLM2, s.discoverTLM)}
      ctaPress={UNREPORTED}
      shade="foot"
    />
  );
}

// Dravemont shows bare pictures

export const HeroBannerDV = (props: SlideProps) => (
  <HeroSlide {...props} link={linkOfFirstCta(props.data)} on={HOME} />
);

// Norquay

/** A button shows only where it leads somewhere. A missing label counts as one. */
const ctasNQ = ({ ctaLabel, ctaLabelOne, targetLinkOne }: AemItem): Cta[] =>
  ctaLabel !== "" && targetLinkOne ? [{ ctaLabel: ctaLabelOne, targetLink: targetLinkOne }] : [];

/**
 * Shared by Norquay's picture and film, so the film's sheet must have the same keys as bannerNQ's.
 * The sheet is taken out of the props here and does not travel on to HeroSlide. In ctasNQ it is
 * ctaLabel that decides whether there is a button, while the button's text is ctaLabelOne.
 */
function SlideNQ({ s, ...props }: SlideProps & { s: ReturnType<typeof bannerNQ> }) {
  const button = { underlayColor: c.nq_red, underlayTextColor: c.textWhite };
  return (
    <HeroSlide
      {...props}
      contentStyle={s.textContainer}
      titleStyle={s.textTitle}
      textStyle={s.textBanner}
      ctas={ctasNQ(props.data)}
      looks={[{ ...button, style: s.headerWrapper, textStyle: s.discover }]}
      shade="foot"
      link={linkOfFirstCta(props.data)}
      on={HOME}
    />
  );
}

export const HeroBannerNQ = (props: SlideProps) => (
  <SlideNQ {...props} s={bannerNQ(useAppTheme().colors)} />
);
export const VideoBannerNQ = (props: SlideProps) => (
  <SlideNQ {...props} s={videoStylesNQ(useAppTheme().colors)} ctaPress={UNTRACKED} />
);

// Quillan

export function HeroBannerQL(props: SlideProps) {
  const { colors, fonts } = useAppTheme();
  const s = bannerQL(colors, fonts, !!props.isCLP);
  const button = {
    textStyle: s.discover,
    underlayColor: c.ql_yellow,
    underlayTextColor: c.textBlack1,
  };
  // The same filled look stands first and third, around the one with ctaTouch2.
  const filled = { ...button, style: s.ctaTouch };
  return (
    <HeroSlide
      {...props}
      contentStyle={s.bannerContainer}
      titleStyle={s.textBanner}
      textStyle={s.textSubBanner}
      ctaStyle={s.ctaHeaderWrapper}
      ctas={[...firstTwo(props.data), ...entries(props.data)]}
      looks={[filled, { ...button, style: s.ctaTouch2 }, filled]}
      shade="foot"
      link={linkOfSlide(props.data)}
      clickParts={null}
    />
  );
}

export const VideoBannerQL = (props: SlideProps) => (
  <HeroBannerQL {...props} isBareWhilePlaying ctaPress={UNREPORTED} />
);

// Gravell

/** Without labels of its own a slide has that of its first entry. A missing second one counts as one. */
function ctasGR(data: AemItem) {
  const own = firstTwo(data);
  // Only an empty ctaLabelTwo opens the way to the entries; an undefined one fails the comparison
  // and keeps the numbered buttons. With ctaLabelTwo "" , no ctaLabelOne and one entry labelled
  // "Entry", the slide gets that single button.
  return data.ctaLabelTwo === "" && !isNotEmptyAem(data.ctaLabelOne)
    ? entries(data).slice(0, 1)
    : own;
}

export function HeroBannerGR(props: SlideProps) {
  const { colors, fonts } = useAppTheme();
  const s = banner(colors, fonts);
  return (
    <HeroSlide
      {...props}
      titleStyle={s.textBanner}
      ctaStyle={s.ctaHeaderWrapper}
      ctas={ctasGR(props.data)}
      looks={[fadingCta(s.ctaTouch, s.discover), fadingCta(s.ctaTouch2, s.discover)]}
      shade="foot"
      link={linkOfFirstCta(props.data)}
      on={HOME}
      clickParts={[props.subBrand ?? "na"]}
    />
  );
}

// Kelvo

const oneAndEntries = (data: AemItem) => [...numberedCtas(data).slice(0, 1), ...entries(data)];

export function HeroBannerKLV(props: SlideProps) {
  const s = bannerKLV(useAppTheme().colors);
  // The other slides' thumbnails lie at its foot: everything moves to the edge.
  const isThumbnail = props.bannerType === "thumbnail-click";
  // False entries in a style array are ignored and later ones win, so the thumbnail styles change
  // only what they name. Just the first numbered button is taken, and the item's entries are left
  // out, unlike in the film and on the panel.
  return (
    <HeroSlide
      {...props}
      style={isThumbnail ? s.containerThumnail : s.containerBN}
      contentStyle={[s.contentTextContainer, isThumbnail && s.buttonThumbnail]}
      titleStyle={[s.titleKLV, isThumbnail && s.titleThumbnail]}
      textStyle={[s.contentTextBN, isThumbnail && s.titleThumbnail]}
      ctaStyle={[s.ivButtonContainer, isThumbnail && s.buttonThumbnail]}
      ctas={numberedCtas(props.data).slice(0, 1)}
      Button={KlvBannerButton}
      needsLink
      shade={isThumbnail ? "foot" : "middle"}
      link={linkOfFirstCta(props.data)}
      ownCampaign={{ noLabel: "" }}
    />
  );
}

export function VideoBannerKlv(props: SlideProps) {
  const s = videoKlvStyles(useAppTheme().colors);
  const isThumbnail = props.bannerType === "thumbnail-click";
  // Thumbnails change the texts and buttons here but not the outer style, which is the same in
  // both cases.
  return (
    <HeroSlide
      {...props}
      style={s.bannerContainer}
      contentStyle={[s.contentContainer, isThumbnail && s.buttonThumbnail]}
      titleStyle={[s.titleKLV, isThumbnail && s.titleThumbnail]}
      textStyle={[s.contentTextBN, isThumbnail && s.titleThumbnail]}
      ctaStyle={[s.ivButtonContainer, isThumbnail && s.buttonThumbnail]}
      ctas={oneAndEntries(props.data)}
      Button={KlvBannerButton}
      needsLink
      shade="foot"
    />
  );
}

/** On category pages: texts and buttons on a panel. */
export function BannerCLP(props: SlideProps) {
  const s = bannerKLV(useAppTheme().colors);
  // ctaPress stands before the spread, so it is a default that a caller can replace; the props
  // after the spread can't be changed from outside. A caller's object replaces this one whole, so
  // an item key it leaves out is not filled in from here.
  return (
    <HeroSlide
      ctaPress={{ ...UNTRACKED, report: {} }}
      {...props}
      style={s.containerCLP}
      contentStyle={s.contentTextContainerCLP}
      titleStyle={s.titleKlvCLP}
      keepsTitleColor
      textStyle={[s.contentTextBN, s.contentTextCLP]}
      ctaStyle={s.ivButtonContainerCLP}
      ctas={oneAndEntries(props.data)}
      Button={KlvBannerButton}
      needsLink
      link={linkOfFirstCta(props.data)}
      on={HOME}
      clickParts={null}
    />
  );
}

/**
 * Replaces the panel's default ctaPress with one that has no item key, so UNTRACKED does not apply
 * to the film while its report stays an empty object.
 */
export const VideoBannerKLVCLP = (props: SlideProps) => (
  <BannerCLP {...props} isBareWhilePlaying ctaPress={{ report: {} }} />
);

// Brenvik, and all brands without slides of their own

const useIsZNR = () => useBrandTheme().selectedApp === BrandConstants.BRAND_KEY_ZNR;

export function HeroBannerBN(props: SlideProps) {
  const isZNR = useIsZNR();
  const { data } = props;
  const s = bannerBN();
  const pill = {
    style: s.ctaLabelTwo,
    textStyle: s.discover,
    underlayColor: c.bn_yellow,
    underlayTextColor: c.bn_night_blue,
  };
  // Three buttons leave no room for texts.
  const hasTexts = !isNotEmptyAem(data.ctaLabelThree);
  // With a third label hasTexts is false, and so are both text styles. All numbered buttons and
  // then the entries are passed on, with a single look for them. Because ctaPress follows the
  // spread, its undefined for other brands also overrides one that came in with the props.
  return (
    <HeroSlide
      {...props}
      style={s.containerBN}
      contentStyle={s.contentTextContainer}
      titleStyle={hasTexts && (isZNR ? s.titleZNR : s.titleBN)}
      keepsTitleColor
      textStyle={hasTexts && (isZNR ? s.contentTextZNR : s.contentTextBN)}
      ctaStyle={s.containerTwoctaLabelBN}
      ctas={[...numberedCtas(data), ...entries(data)]}
      looks={[isZNR ? { style: s.ctaWrapperZNR, textStyle: s.ctaStyleZNR } : pill]}
      ctaPress={isZNR ? UNTRACKED : undefined}
      shade="middle"
      link={linkOfSlide(data)}
      on={HOME}
    />
  );
}

export function VideoBanner(props: SlideProps) {
  const { colors, fonts } = useAppTheme();
  const isZNR = useIsZNR();
  const s = videoStyles(colors, fonts);
  // Spreading false adds nothing, so ctaPress is { report: null } for most brands and gains an
  // undefined item for ZNR alone.
  return (
    <HeroSlide
      {...props}
      titleStyle={s.title}
      ctaStyle={s.ctaHeaderWrapper}
      ctas={firstTwo(props.data)}
      looks={[
        isZNR ? { style: s.ctaWrapper, textStyle: s.ctaStyle } : fadingCta(s.ctaTouch, s.discover),
      ]}
      ctaPress={{ ...UNREPORTED, ...(isZNR && UNTRACKED) }}
      shade="foot"
    />
  );
}
