/*
 * Holds the style sheets of the story blocks. Each export wraps a function of theme values in
 * `sheet`, and the blocks call it while rendering and pass the result to `StoryBlock`, so the
 * entry names are a contract with that component. Three sheets start from the shared `outlined`
 * look and replace entries of it; the others are built from a local `text` base. Many sizes are
 * fractions of `W`, so pictures keep their proportions when it changes.
 */
import type { TextStyle } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/** What most stories look like: texts at the start side, over an outlined button. */
function outlined(colors: BrandColors, fonts: BrandFonts, fontFamily?: string) {
  // A given `fontFamily` takes the place of both brand fonts, so title and texts then share one
  // face.
  const text = {
    marginHorizontal: 20,
    fontFamily: fontFamily ?? fonts.font2,
    color: colors.mainText,
  };
  // Spreading `text` first matters: the title's own `fontFamily` has to come later to win.
  return {
    media: { height: W * 0.75, backgroundColor: colors.placeholder },
    title: {
      ...text,
      marginTop: 20,
      fontFamily: fontFamily ?? fonts.font1,
      fontSize: 18,
      lineHeight: 32,
    },
    contentText: { ...text, marginTop: 5, fontSize: 12, lineHeight: 22 },
    cta: { marginVertical: 15, marginHorizontal: 20, borderWidth: 1, borderColor: colors.mainText },
    ctaText: { ...text, marginVertical: 12, fontSize: 12 },
  };
}

/**
 * `media` replaces the entry from `outlined`, which turns the placeholder ground white.
 * `overlayStyle` is an extra that `DiscoverMoreDV` puts on the media itself. With `W` at 400 the
 * minimum height is 140 for a half banner and 300 for a full one.
 */
export const discoverMore = sheet(
  (colors: BrandColors, fonts: BrandFonts, isHalf: boolean, fontFamily?: string) => ({
    ...outlined(colors, fonts, fontFamily),
    container: {
      minHeight: W * (isHalf ? 0.35 : 0.75),
      marginVertical: 20,
      backgroundColor: c.white,
    },
    media: { height: W * 0.75, backgroundColor: c.white },
    overlayStyle: { height: W / 2.8, backgroundColor: colors.placeholder },
  }),
);

/**
 * Overriding `title` replaces the entire entry, so the base title is spread back in and only its
 * line height drops from 32 to 26. `ProductBanner` also falls back on this sheet.
 */
export const subBannersStyleHome = sheet((colors: BrandColors, fonts: BrandFonts) => {
  const base = outlined(colors, fonts);
  return { ...base, container: { marginTop: 40 }, title: { ...base.title, lineHeight: 26 } };
});

export const moreAboutUsHome = sheet(
  (colors: BrandColors, fonts: BrandFonts, fontFamily?: string) => ({
    ...outlined(colors, fonts, fontFamily),
    container: { marginVertical: 40 },
  }),
);

/**
 * Shares nothing with `outlined`: texts are centred and the button is just underlined. The picture
 * leaves 20 on each side, so with `W` at 400 it is 360 wide and 460 high.
 */
export const moreAboutUsHomeQL = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // The annotation keeps "center" from widening to a plain string, which the style types would
  // refuse.
  const text: TextStyle = { fontFamily: fonts.font1, textAlign: "center", color: colors.mainText };
  return {
    container: { marginTop: 40, marginBottom: 20 },
    media: { width: W - 40, height: W * 1.15, alignSelf: "center" },
    title: { ...text, marginTop: 20, marginHorizontal: 20, fontSize: 18, lineHeight: 28 },
    contentText: {
      ...text,
      marginTop: 5,
      marginHorizontal: 30,
      fontFamily: fonts.font3,
      fontSize: 14,
      lineHeight: 20,
      color: c.textBlack1,
    },
    cta: {
      alignSelf: "center",
      marginVertical: 15,
      marginHorizontal: 20,
      borderBottomWidth: 1,
      borderColor: colors.mainText,
    },
    ctaText: { ...text, paddingVertical: 3, fontSize: 16, letterSpacing: 0.57 },
  };
});

/** On microsites, these replace entries of either sheet above. */
export const moreAboutUsMicrosite = sheet((colors: BrandColors, fontFamily: string) => {
  // The entries have to be complete, because `MoreAboutUs` spreads them over a home sheet and
  // loses whatever they leave out.
  const text: TextStyle = { marginHorizontal: 30, fontFamily, fontSize: 18, textAlign: "center" };
  return {
    contentText: { ...text, marginTop: 5, lineHeight: 24, color: c.textBlack1 },
    ctaText: {
      ...text,
      marginVertical: 12,
      letterSpacing: 2,
      textTransform: "uppercase",
      textDecorationLine: "underline",
      color: colors.mainText,
    },
    bannerVideoContainerMargin: { marginHorizontal: 10, overflow: "hidden" },
  };
});

/**
 * Only the text colour follows the brand; the font and the gold line are fixed.
 */
export const brandStoryStyles = sheet((colors: BrandColors) => {
  const text: TextStyle = {
    fontFamily: f.oswaldRegular,
    textAlign: "center",
    textTransform: "uppercase",
    color: colors.mainText,
  };
  return {
    container: { marginVertical: 40 },
    media: { height: W * 0.75 },
    title: { ...text, marginTop: 20, marginHorizontal: 40, fontSize: 18, lineHeight: 28 },
    cta: { alignSelf: "center", marginTop: 12, borderBottomWidth: 1, borderColor: c.gr_gold },
    ctaText: { ...text, paddingBottom: 3, fontSize: 14, letterSpacing: 0.5 },
  };
});

export const newCampaign = sheet(() => {
  // With `W` at 375 this is 335, at 750 it is 670. The frame and the caption share it so that
  // their edges line up.
  const width = (W * 335) / 375;
  const text: TextStyle = { fontFamily: f.cabin_bold, textAlign: "center", color: c.black };
  // `videoView` and `media` need the same height: the frame hides what overflows, so a taller
  // media would be cut and a shorter one would leave a gap.
  return {
    container: { marginVertical: 30 },
    videoView: {
      width,
      height: W / 1.33,
      alignSelf: "center",
      overflow: "hidden",
      borderRadius: 15,
    },
    media: { height: W / 1.33 },
    caption: { width, alignSelf: "center" },
    titleBox: { alignSelf: "center", gap: 3, marginTop: 16 },
    title: { ...text, fontSize: 12 },
    contentText: { ...text, marginTop: 10, fontSize: 16, lineHeight: 25 },
    cta: { alignSelf: "center", marginTop: 18, borderRadius: 10, backgroundColor: c.nq_dark_blue },
    ctaText: {
      paddingVertical: 12,
      paddingHorizontal: 30,
      fontFamily: f.lato_bold,
      fontSize: 14,
      color: c.whitecream,
    },
    wcBreakerImg: { width: "90%", height: 25, alignSelf: "center", marginTop: 20 },
  };
});
