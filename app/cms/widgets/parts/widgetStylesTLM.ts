/*
 * Builds the style sheets of one brand's shop-the-look block, its overlay banner, its large home
 * banner and the strip of small banners that belongs to that one. Heights of large media follow
 * `W`, while texts, margins and buttons keep fixed sizes. Within a sheet, repeated properties are
 * held in local fragments and spread into the entries, so a change to a fragment reaches each
 * entry that uses it.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

// Tolmere's own widgets.

export const shopTheLook = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  textTitle: {
    marginBottom: 20,
    fontFamily: fonts.font4,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    textTransform: "uppercase",
    color: c.tlm_navy_blue,
  },
  container: { marginBottom: 20 },
  contentContainer: { marginTop: 20, paddingStart: 20 },
  imageContainer: { marginEnd: 12, marginBottom: 30 },
  swiperContainer: { alignSelf: "center" },
  imageWrapper: { height: W * 0.9 + 100, backgroundColor: colors.productImageBackground },
  imageTitle: {
    position: "absolute",
    start: 40,
    end: 40,
    bottom: 60,
    fontFamily: fonts.specialfont,
    fontSize: 18,
    lineHeight: 25,
    textAlign: "center",
    color: c.white,
  },
  dotContainer: { position: "absolute", start: 0, end: 0, bottom: 10 },
  dotStyleTLM: { width: 8, height: 8, backgroundColor: c.nq_transparent },
  // The brand's blue is lost on its pictures.
  activestyleTLM: { width: 25, height: 7, backgroundColor: c.white },
  itemImage: {
    width: W / 2 + 10,
    height: W * 0.9 - 125,
    backgroundColor: colors.productImageBackground,
  },
  iconImage: { width: 36, height: 36, borderRadius: 20 },
  textCtaContainer: { alignSelf: "center", minWidth: 150, marginHorizontal: 20, marginBottom: 20 },
  textCtaLable: {
    marginVertical: 12,
    marginHorizontal: 25,
    fontFamily: fonts.font3,
    fontSize: 12,
    textTransform: "uppercase",
  },
}));

/**
 * White captions over media. The heights differ by kind: at a `W` of 400, `media` is 700, an image
 * 800 and a video 680.
 */
export const discoverMoreOverlay = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // `as const` keeps "center" a literal type; as a plain `string` it would not fit a text style.
  const text = { marginHorizontal: 35, textAlign: "center", color: c.white } as const;
  // The shape that both buttons share. The first is filled with white, the later ones have only a
  // white outline.
  const button = { marginHorizontal: 20, marginBottom: 15, borderRadius: 5 };
  // Has no colour of its own, since the two labels need opposite ones: navy on the white button,
  // white inside the outline.
  const label = {
    paddingVertical: 10,
    paddingHorizontal: 30,
    fontFamily: fonts.font3,
    fontSize: 12,
  };
  return {
    container: { marginVertical: 20 },
    media: { height: W * 1.75, backgroundColor: colors.primary },
    bannerImageStyle: { height: W * 2 },
    bannerVideoStyle: { height: W * 1.7 },
    caption: { alignItems: "center", justifyContent: "center" },
    title: { ...text, marginTop: 20, fontFamily: fonts.specialfont, fontSize: 22, lineHeight: 28 },
    contentText: { ...text, marginTop: 10, fontFamily: fonts.font1, fontSize: 16, lineHeight: 22 },
    ctas: { marginTop: 20 },
    cta: { ...button, backgroundColor: c.white },
    ctaText: { ...label, color: c.tlm_navy_blue },
    laterCta: { ...button, borderWidth: 1, borderColor: c.white },
    laterCtaText: { ...label, color: c.white },
  };
});

/**
 * The container is 120 higher than its media: 820 against 700 at a `W` of 400. A `subBannerStrip`
 * in it starts 10 from the bottom and has tiles of at least 160 (picture 150, gap 10), so it
 * reaches past those 120 and overlaps the media by 50 or more.
 */
export const subBannersStyleHome = sheet((fonts: BrandFonts) => {
  // Also spread into the button's label, where the horizontal margin of 20 keeps the words off the
  // border.
  const text = { marginHorizontal: 20, textAlign: "center", color: c.white } as const;
  return {
    container: { height: W * 1.75 + 120, marginBottom: 40 },
    media: { height: W * 1.75 },
    caption: { alignItems: "center", justifyContent: "center" },
    title: { ...text, fontFamily: fonts.specialfont, fontSize: 22, lineHeight: 26 },
    contentText: { ...text, marginTop: 10, fontFamily: fonts.font1, fontSize: 16, lineHeight: 22 },
    cta: { marginTop: 15, borderWidth: 1.5, borderColor: c.white, borderRadius: 5 },
    ctaText: { ...text, marginVertical: 10, fontFamily: fonts.font3, fontSize: 14 },
  };
});

/** The row of small banners on the lower edge of the large one. */
export const subBannerStrip = sheet((fonts: BrandFonts) => ({
  container: { position: "absolute", start: 0, end: 0, bottom: 10 },
  list: { paddingStart: 20 },
  tile: { width: 250, marginStart: 5, marginEnd: 10 },
  picture: { height: 150, marginBottom: 10 },
  dim: { flex: 1, justifyContent: "center", backgroundColor: c.transparentBlack3 },
  title: {
    marginHorizontal: 20,
    fontFamily: fonts.specialfont,
    fontSize: 16,
    textAlign: "center",
    color: c.white,
  },
  contentText: {
    marginHorizontal: 5,
    fontFamily: fonts.font2,
    fontSize: 14,
    textAlign: "center",
    color: c.tlm_black_neutral,
  },
}));
