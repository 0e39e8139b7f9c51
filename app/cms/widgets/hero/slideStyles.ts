/*
 * Builds the text, button and container styles for the hero slides, with one builder per brand
 * look wrapped in `sheet`. A builder takes the brand's colours and fonts where its styles depend
 * on them, and otherwise uses fixed theme values. Shared pieces such as `white`, `upper` and
 * `above` are spread into the entries, and since the later key wins, the order inside an object
 * matters. The video styles call `banner`, `bannerTLM`, `bannerNQ` and `bannerKLV` and pick or
 * spread their entries by key, so a changed value or a renamed key here reaches the videos as
 * well.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { withTails } from "../parts/shapes";

// Texts and buttons on each brand's slides.

/** A block in the middle of the page's width, so far above the foot of its slide. */
export const above = (bottom: number) =>
  ({ position: "absolute", bottom, alignSelf: "center", alignItems: "center" }) as const;

/**
 * Centring comes along with the colour, so a left-aligned text must set `textAlign` after this
 * spread, as `titleKlvCLP` does.
 */
const white: TextStyle = { color: c.white, textAlign: "center" };
/**
 * `as const` keeps the literal type "uppercase"; as a plain string it would not fit `TextStyle`
 * once spread into a sheet.
 */
const upper = { textTransform: "uppercase" } as const;

/** Gravell's. */
export const banner = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // The line is a border of the touchable, not a text decoration. It uses the same colour key as
  // `discover`, so label and line change together.
  const underlined = { borderBottomWidth: 1.5, borderColor: colors.menuItemContainer };
  // Text and button row are both placed from the slide's foot, at 109 and 76, so they don't push
  // each other. The row has 33 points before it reaches the text, while a longer text grows
  // upwards, away from the buttons. In the row, the second button's start margin of 24 adds to the
  // first one's 12, which leaves 36 between them.
  return {
    textBanner: {
      ...white,
      ...above(109),
      paddingHorizontal: 20,
      fontFamily: fonts.font1,
      fontSize: 28,
    },
    ctaHeaderWrapper: { ...above(76), flexDirection: "row" },
    ctaTouch: { ...underlined, marginHorizontal: 12 },
    ctaTouch2: { ...underlined, marginStart: 24 },
    discover: { fontFamily: fonts.font1, fontSize: 14, color: colors.menuItemContainer },
  };
});

/**
 * Here only the container is positioned, with its top at half the page's width: 195 points down on
 * a page 390 wide. The texts and buttons flow inside it, so a title that wraps pushes what follows
 * down instead of covering it. The texts are W / 1.3 wide, 300 points on that same page.
 */
export const bannerTLM = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // Both buttons share margins and corners and differ only in fill or outline. Their inner space
  // comes from the padding of `discover`, the label, so a change there resizes both.
  const ctaTouch = { marginHorizontal: 12, marginBottom: 15, borderRadius: 5 };
  return {
    bannerContainer: {
      position: "absolute",
      top: W * 0.5,
      alignSelf: "center",
      alignItems: "center",
    },
    textBanner: {
      ...white,
      width: W / 1.3,
      marginBottom: 10,
      fontFamily: fonts.specialfont,
      fontSize: 35,
      lineHeight: 42,
      textTransform: "capitalize",
    },
    textSubBanner: {
      ...white,
      width: W / 1.3,
      marginBottom: 10,
      fontFamily: fonts.font1,
      fontSize: 16,
      lineHeight: 24,
    },
    ctaHeaderWrapper: { alignItems: "center", marginTop: 15 },
    ctaTouch: { ...ctaTouch, backgroundColor: c.white },
    ctaTouch2: { ...ctaTouch, borderWidth: 1, borderColor: c.white },
    discover: {
      paddingVertical: 10,
      paddingHorizontal: 20,
      fontFamily: fonts.font3,
      fontSize: 12,
      color: colors.selectedBrand,
    },
  };
});

/**
 * The container hangs from the foot of the slide, so longer texts grow upwards and the buttons
 * stay in place. `isCLP` moves only that container, to 25 instead of 70; the texts and buttons are
 * the same in both cases. Texts are W / 1.2 wide, which is 325 points on a page 390 wide.
 */
export const bannerQL = sheet((colors: BrandColors, fonts: BrandFonts, isCLP: boolean) => {
  // The outlined button's border uses `colors.primary`, the same key as the label in `discover`,
  // and the filled one takes `colors.selectedBrand`.
  const ctaTouch = { marginHorizontal: 12, marginBottom: 15, borderRadius: 8 };
  return {
    // On the lower slides just clear of the dots
    bannerContainer: above(isCLP ? 25 : 70),
    textBanner: {
      ...white,
      width: W / 1.2,
      marginBottom: 20,
      fontFamily: fonts.font1,
      fontSize: 35,
      lineHeight: 42,
      textTransform: "capitalize",
    },
    textSubBanner: {
      ...white,
      width: W / 1.2,
      marginBottom: 40,
      fontFamily: fonts.font3,
      fontSize: 16,
      lineHeight: 24,
    },
    ctaHeaderWrapper: { alignItems: "center" },
    ctaTouch: { ...ctaTouch, backgroundColor: colors.selectedBrand },
    ctaTouch2: { ...ctaTouch, borderWidth: 1, borderColor: colors.primary },
    discover: {
      ...upper,
      paddingVertical: 15,
      paddingHorizontal: 50,
      fontFamily: fonts.font1,
      fontSize: 16,
      color: colors.primary,
    },
  };
});

/**
 * Only colours are passed in, as the fonts are fixed ones from the theme. The label has no padding
 * of its own: `headerWrapper` gives the button its size. The video variant spreads this whole
 * sheet and replaces just the font of `textTitle`, so the sizes and the distance of 65 from the
 * foot hold for both.
 */
export const bannerNQ = sheet((colors: BrandColors) => ({
  textContainer: above(65),
  textTitle: { ...white, fontFamily: f.cabin_bold, fontSize: 16, lineHeight: 32 },
  textBanner: {
    ...white,
    ...upper,
    marginBottom: 10,
    fontFamily: f.cabin_bold,
    fontSize: 21,
    lineHeight: 32,
  },
  headerWrapper: {
    paddingVertical: 12,
    paddingHorizontal: 80,
    borderRadius: 6,
    backgroundColor: c.nq_dark_blue,
  },
  discover: {
    ...upper,
    fontFamily: f.lato_bold,
    fontSize: 14,
    color: colors.menuItemContainer,
  },
}));

/** Brenvik's, and with it Zennor's. */
export const bannerBN = sheet(() => {
  // The font is left out on purpose of the shared pieces: each of the two brands adds its own
  // below, while sizes and margins stay common to both.
  const title = { ...white, fontSize: 12, lineHeight: 20 };
  const contentText = {
    ...white,
    ...upper,
    marginTop: 10,
    marginHorizontal: 60, // clear of the arrows
    fontSize: 35,
    lineHeight: 35,
    ...withTails,
  };
  // `top: 15` moves the texts down from where the centring puts them without changing the layout,
  // since views are positioned relatively by default. The radius of 50 on `ctaWrapperZNR` is more
  // than half the button's height, so its ends are fully round, unlike the corners of 10 on
  // `ctaLabelTwo`.
  return {
    containerBN: { justifyContent: "center" },
    contentTextContainer: { top: 15, alignItems: "center" },
    titleBN: { ...title, fontFamily: f.interMedium },
    titleZNR: { ...title, fontFamily: f.din_nextlt_pro_bold },
    contentTextBN: { ...contentText, fontFamily: f.interBold },
    contentTextZNR: { ...contentText, fontFamily: f.din_nextlt_pro_bold },
    containerTwoctaLabelBN: { gap: 16, marginTop: 24 },
    ctaLabelTwo: {
      paddingVertical: 12,
      paddingHorizontal: 50,
      borderRadius: 10,
      backgroundColor: c.white,
    },
    discover: { fontFamily: f.interBold, fontSize: 14, color: c.bn_night_blue },
    ctaWrapperZNR: {
      paddingVertical: 13,
      paddingHorizontal: 51,
      borderRadius: 50,
      backgroundColor: c.white,
    },
    ctaStyleZNR: {
      ...upper,
      fontFamily: f.din_nextlt_pro_medium,
      fontSize: 14,
      color: c.black,
    },
  };
});

/** Kelvo's cards: on the home page, over thumbnails, and with a panel on category pages. */
export const bannerKLV = sheet((colors: BrandColors) => {
  // `overflow: "hidden"` is what cuts a picture to the round corners. The three containers add
  // only where their content sits, and for the category page a height of H - 290, which is 554 on
  // a screen 844 high. The video sheet reuses `containerBN` under another name.
  const card: ViewStyle = {
    marginHorizontal: 8,
    borderRadius: 11.4,
    overflow: "hidden",
    backgroundColor: colors.productImageBackground,
  };
  // Has no size yet, so each use must add one. `titleKLV` sets its lines as high as its font, 32
  // on 32, while `titleKlvCLP` puts 52 point letters on lines of 42, so two lines take 84 points.
  const title = { ...white, ...withTails, fontFamily: f.neue_plak_condensed_extraBlack };
  return {
    containerBN: { ...card, justifyContent: "center" },
    containerThumnail: { ...card, justifyContent: "flex-end", paddingBottom: 32 },
    containerCLP: { ...card, height: H - 290, justifyContent: "flex-end" },
    contentTextContainer: { top: 15, alignItems: "center", marginHorizontal: 16 },
    contentTextContainerCLP: {
      marginBottom: 15,
      marginHorizontal: 10.5,
      borderRadius: 7.3,
      backgroundColor: c.klv_navy_blue,
    },
    titleKLV: { ...title, fontSize: 32, lineHeight: 32 },
    titleKlvCLP: {
      ...title,
      marginTop: 24,
      marginHorizontal: 24,
      fontSize: 52,
      lineHeight: 42,
      textAlign: "left",
    },
    titleThumbnail: { textAlign: "left" },
    contentTextBN: {
      ...white,
      marginTop: 8,
      fontFamily: f.neue_plak_regular,
      fontSize: 14,
      lineHeight: 18,
    },
    ivButtonContainer: { alignItems: "center", gap: 20, marginVertical: 30 },
    buttonThumbnail: { alignSelf: "flex-start", alignItems: "flex-start" },
    contentTextCLP: { marginTop: 16, marginHorizontal: 24, textAlign: "left" },
    ivButtonContainerCLP: { alignItems: "flex-start", gap: 20, margin: 24 },
  };
});

/** Kelvo's red block. */
export const ivtSectionKlv = sheet(() => ({
  containerKLV: { backgroundColor: c.klv_red },
  bannerTitle: {
    ...white,
    marginTop: 40,
    marginHorizontal: 25,
    fontFamily: f.neue_plak_compressed_extrablack,
    fontSize: 80,
    lineHeight: 80,
    ...withTails,
  },
  bannerDescription: {
    ...white,
    marginTop: 10,
    marginHorizontal: 20,
    fontFamily: f.neue_plak_light,
    fontSize: 12,
    lineHeight: 22,
  },
  ivButtonContainer: { alignItems: "center", gap: 20, marginTop: 30, marginBottom: 40 },
}));
