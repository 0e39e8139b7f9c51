/*
 * Holds the looks of the campaign widgets, as functions that are called during render. Keys such
 * as `container`, `title` and `cta` are handed to the shared blocks by name, while others, such as
 * `block` or `first`, are taken out by the widget itself, so renaming a key means changing its
 * reader too. Sizes are mostly fractions of the screen width `W`.
 */
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { box, button, centred, rail, text, track, upper } from "../parts/shapes";

/**
 * Shared by several sheets below. Those that need other margins or heights spread it first and
 * override after.
 */
const heading = centred(f.didot, 18, c.weddingNQ, { minHeight: 30, marginHorizontal: 20 });

/**
 * The picture is taller than wide: at a `W` of 360 its height is 500. `minHeight: 0` follows the
 * spread to undo any minimum that `button` sets, leaving the padding to size the button.
 */
export const heroBannerBW = sheet(() => ({
  media: box(W, W / 0.72),
  caption: { justifyContent: "flex-end", paddingHorizontal: 16, paddingBottom: 65 },
  title: text(f.didot, 20, c.goldBW, { lineHeight: 32 }),
  subTitle: text(f.didot, 18, c.white, { lineHeight: 32 }),
  contentText: text(f.cabin, 12, c.white, { marginBottom: 10, lineHeight: 32 }),
  cta: { ...button(c.white, 6), minHeight: 0, alignSelf: "flex-start", paddingVertical: 9 },
  ctaText: centred(f.cabin_bold, 10, c.nq_dark_blue, upper),
}));

export const titleLogoBW = sheet(() => ({
  block: { gap: 8, marginVertical: 20 },
  logo: { height: 10 },
  title: heading,
  contentText: centred(f.cabin, 14, c.greyBW, { lineHeight: 22 }),
  container: { marginHorizontal: 20 },
}));

/**
 * `aspectRatio` is width divided by height. At a `W` of 360, "small" gives 330 by 82.5, "semi"
 * 187.2 by 208, and anything else, including no height, 198 by about 257.
 */
function dealPicture(height?: string) {
  if (height === "small") return { width: W - 30, aspectRatio: 4 };
  return height === "semi"
    ? { width: W * 0.52, aspectRatio: 0.9 }
    : { width: W * 0.55, aspectRatio: 0.77 };
}

/**
 * Spreading `false` adds nothing, so the heading turns white only when there is a background
 * picture behind it.
 */
export const flashDealBannerBW = sheet((height: string | undefined, hasGround: boolean) => ({
  container: {
    justifyContent: "center",
    paddingVertical: 24,
    minHeight: height === "small" ? W / 0.98 : 0,
  },
  heading: { ...heading, minHeight: 35, marginBottom: 10, ...(hasGround && { color: c.white }) },
  list: height === "small" ? { alignItems: "center", gap: 10 } : rail(10, 10),
  picture: dealPicture(height),
  caption: { gap: 2, paddingTop: 47, paddingBottom: 6, paddingHorizontal: 10 },
  title: text(f.opensans_bold, 10, c.white),
  subTitle: text(f.opensans_bold, 15, c.white),
}));

/**
 * In React Native `marginTop` beats `marginVertical`, whatever their order. With `first` applied,
 * the top margin therefore stays 24 and the block gains 20 below.
 */
export const discoverMoreBW = sheet(() => ({
  block: { marginTop: 24 },
  first: { marginVertical: 20 },
  heading,
  container: { marginTop: 16 },
  caption: { justifyContent: "flex-end", alignItems: "center", gap: 14, padding: 30 },
  contentText: centred(f.cabin, 16, c.white, { lineHeight: 22 }),
  cta: button(c.white, 5),
  ctaText: centred(f.cabin_bold, 14, c.tlm_navy_blue),
}));

/**
 * Two tiles take 82% of a full-width row, so a third wraps. At a `W` of 400 each is 164 wide, and
 * the 72 left over are split into three gaps of 24.
 */
export const featuredCollectionBanner = sheet(() => ({
  container: { marginVertical: 30 },
  heading: { ...heading, marginBottom: 20 },
  list: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-evenly", rowGap: 20 },
  tile: { width: W * 0.41 },
  picture: { aspectRatio: 0.63, borderRadius: 8 },
  title: centred(f.cabin, 11, c.weddingBrown, { marginTop: 8 }),
}));

export const productTextsBW = sheet(() => ({
  category: { ...upper, fontFamily: f.lato_regular, fontSize: 10, color: c.greyBW },
  name: { fontFamily: f.cabin_bold, fontSize: 12 },
  price: { fontFamily: f.cabin_bold, fontSize: 12 },
  priceCut: { fontSize: 10, color: c.textGray1 },
  discount: { fontSize: 10 },
}));

/**
 * `HomeRecommendedBW` hands these out piece by piece: `track` and `thumb` for the scroll mark,
 * `cta` and `ctaText` for the button.
 */
export const homeRecommendedBW = sheet(() => ({
  container: { marginBottom: 30 },
  track,
  thumb: { backgroundColor: c.greyBW },
  cta: { ...button(undefined, 5), alignSelf: "center", marginTop: 20, borderWidth: 1 },
  ctaText: centred(f.cabin_bold, 14, c.black),
}));
