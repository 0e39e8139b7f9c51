/*
 * Builds the style sheets of one brand's shop-the-look rail and of an editorial block in two
 * forms, from the brand's fonts and colours and from sizes that follow `W`. The overlay form
 * starts from the plain one and replaces some entries, so a change to `discoverMore` reaches both.
 * The order of the arguments differs: `shopTheLook` takes fonts first, the other two take colours
 * first.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

// Quillan's own widgets.

export const shopTheLook = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  textTitle: {
    marginBottom: 20,
    fontFamily: fonts.font1,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    textTransform: "uppercase",
    color: c.black,
  },
  container: { marginVertical: 30 },
  contentContainer: { marginVertical: 30, paddingStart: 20 },
  imageContainer: { marginEnd: 12 },
  animatedLine: { borderRadius: 8, backgroundColor: c.ql_orange },
  scrollcolor: {
    width: W - 40,
    alignSelf: "center",
    marginBottom: 30,
    borderRadius: 8,
    backgroundColor: c.lightGray2,
  },
  swiperContainer: { width: W - 40, alignSelf: "center" },
  imageWrapper: { height: W * 0.8, backgroundColor: colors.productImageBackground },
  titleConatiner: { height: 100, justifyContent: "center", backgroundColor: c.ql_orange },
  imageTitle: {
    fontFamily: fonts.font1,
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
    color: c.white,
  },
  itemImage: {
    width: W / 2 + 20,
    height: W * 0.8,
    borderRadius: 12,
    backgroundColor: colors.productImageBackground,
  },
  textCtaContainer: {
    alignSelf: "center",
    minWidth: 150,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: c.ql_orange,
  },
  textCtaLable: {
    marginHorizontal: 25,
    paddingVertical: 15,
    fontFamily: fonts.font1,
    fontSize: 16,
    textTransform: "uppercase",
    color: colors.primary,
  },
  shareIcon: { width: 30, height: 30, borderRadius: 5 },
}));

/**
 * The media's height follows `W`: at 400 it is 420. The texts have fixed sizes.
 */
export const discoverMore = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // Shared by the title and the body. Without `as const` the type of "center" would widen to
  // `string`, which a text style doesn't accept.
  const text = { textAlign: "center", color: colors.mainText } as const;
  return {
    container: { marginBottom: 20, backgroundColor: c.white },
    media: { height: W * 1.05, backgroundColor: c.white },
    title: {
      ...text,
      marginTop: 25,
      marginHorizontal: 35,
      fontFamily: fonts.font1,
      fontSize: 24,
      lineHeight: 28,
    },
    contentText: {
      ...text,
      marginVertical: 15,
      marginHorizontal: 30,
      fontFamily: fonts.font3,
      fontSize: 16,
      lineHeight: 22,
    },
    ctas: { alignItems: "center", marginBottom: 20 },
    cta: {
      marginHorizontal: 20,
      marginBottom: 20,
      borderRadius: 8,
      backgroundColor: colors.selectedBrand,
    },
    ctaText: {
      marginVertical: 15,
      marginHorizontal: 35,
      fontFamily: fonts.font1,
      fontSize: 16,
      color: c.white,
    },
  };
});

/**
 * The spread copies whole entries and a later key replaces its entry entirely; nothing is merged
 * within it. So `container` and `ctas` lose the bottom margin of 20 that they have in
 * `discoverMore`, while `media`, `title`, `contentText`, `cta` and `ctaText` come over unchanged.
 */
export const discoverMoreOverlay = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  ...discoverMore(colors, fonts),
  container: { backgroundColor: colors.primary },
  ctas: { alignItems: "center" },
  bannerImageStyle: { height: W * 0.25, marginBottom: 20 },
  bannerHomeImageStyle: { height: W * 0.5, marginBottom: 40 },
}));
