/*
 * Holds the looks of the store widgets, as functions that are called during render; those that
 * take `fonts` follow the brand's theme, and the rest name their faces outright. Sizes derive from
 * the screen width `W`. Several sheets start from one shared button and override parts of it, so
 * the spread has to come first.
 */
import type { BrandFonts } from "../../../theme/brands";
import { boldFace, themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { box, button, centred, rail, shaded, upper } from "../parts/shapes";

/**
 * `as const` keeps "center" a literal type, as a style's `alignSelf` requires.
 */
const buttonNQ = {
  cta: { ...button(c.nq_dark_blue, 10), alignSelf: "center", marginTop: 16 },
  ctaText: centred(f.lato_bold, 14, c.nq_green2),
} as const;

/**
 * The later `ctaText` replaces the shared one as a whole, which is why it spreads the shared style
 * again before adding capitals.
 */
export const WeddingBannerStyle = sheet((fonts: BrandFonts) => ({
  ...buttonNQ,
  container: { marginBottom: 30 },
  media: box(W, W * 1.33),
  caption: { width: "85%", alignSelf: "center" },
  title: centred(fonts.font1, 21, c.nq_dark_blue, { ...upper, marginTop: 20 }),
  contentText: centred(fonts.font2, 14, c.textBlack3, { marginTop: 8, lineHeight: 22 }),
  ctaText: { ...buttonNQ.ctaText, ...upper },
}));

/**
 * The text width scales a 375-wide layout: at a `W` of 375 it is 335 - 50 = 285, at 750 it is 670
 * - 50 = 620.
 */
export const newWeddingCampaign = sheet(() => ({
  ...buttonNQ,
  container: { marginVertical: 20 },
  media: box(W, W / 1.33, 15),
  titleBox: { alignSelf: "center", gap: 4, marginTop: 20 },
  title: centred(f.cabin_bold, 14, c.black, upper),
  contentText: centred(f.cabin_bold, 16, c.black, {
    width: (W * 335) / 375 - 50,
    alignSelf: "center",
    marginTop: 12,
    lineHeight: 25,
  }),
}));

/**
 * Just the text style of the shared button is used. Its centring and top margin are left out, and
 * `ctas` spaces the buttons instead.
 */
export const featuredweddingCollectionBanner = sheet(() => ({
  container: { paddingBottom: 24, backgroundColor: c.screenBgGray },
  media: box(W, W * 0.9),
  title: centred(f.cabin_bold, 16, c.black, { marginTop: 16 }),
  ctas: { gap: 8, marginTop: 12, marginHorizontal: 20 },
  cta: button(c.nq_dark_blue, 6),
  ctaText: { ...buttonNQ.ctaText, ...upper, letterSpacing: 1 },
}));

/**
 * Two columns fill the row exactly. At a `W` of 390 a picture is 170 wide, a tile with its padding
 * 180, and two tiles 360, which is 390 less the list's padding of 15 on either side. A change to
 * one of these numbers needs the others adjusted.
 */
export const shopByOccasionNQStyle = sheet(() => ({
  container: { marginVertical: 20 },
  heading: centred(f.cabin_bold, 16, c.black, { ...upper, marginBottom: 12 }),
  list: { paddingHorizontal: 15 },
  tile: { padding: 5 },
  picture: box(W / 2 - 25, (W / 2 - 25) * 0.75, 12),
  caption: shaded(14),
  title: centred(f.cabin_bold, 16, c.white, upper),
}));

/**
 * The pictures are square. At a `W` of 390 a side is about 173, so two fit on the screen and part
 * of a third shows that the rail scrolls.
 */
export const shopByCategorydvStyle = sheet((fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  list: rail(10),
  picture: box((W * 1.33) / 3, (W * 1.33) / 3),
  caption: shaded(10),
  title: centred(boldFace(fonts.font2), 12, c.white),
}));

export const handpickedforyouStyle = sheet(() => ({
  container: { marginTop: 40, marginBottom: 20 },
  title: centred(f.oswaldRegular, 18, c.textBlack3, { marginBottom: 20 }),
}));

/**
 * The negative margin suits a rendered rail only; around an empty frame it would draw the next
 * block 30 up over the one before.
 */
export const newArrivalWeddingStyle = sheet(() => ({ container: { marginBottom: -30 } }));
