/*
 * Builds the style sheets for campaign widgets such as tall banners, picture carousels, icon cells
 * and tile grids. Some are fixed, while others are functions of a width, a spacing, a flag or the
 * brand's colours and fonts, which the calling widget passes in. Sizes of pictures are derived
 * from `W`. `NIGHT` and `body` are shared between sheets, and `heroBannerOther` starts from
 * another module's sheet and overrides parts of it.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { discoverMore } from "../blocks/storyStyles";
import { box, button, centred, headingBN, rail, text, track, upper } from "../parts/shapes";

const NIGHT = c.bn_night_blue;
/**
 * Shared by the festival and the playful design sheets, so a change shows in both.
 */
const body = centred(f.interRegular, 14, c.textBlack3, { marginHorizontal: 30, lineHeight: 24 });

/**
 * Only the space above the caption varies; the space under it stays 20.
 */
export const festivalCollectionStyle = sheet((spaceAbove: number) => ({
  container: { marginBottom: 20 },
  media: box(W, W * 1.51),
  caption: { marginTop: spaceAbove, marginBottom: 20 },
  title: { ...headingBN, marginBottom: 8 },
  contentText: body,
}));

/**
 * The height comes from `W` and not from `width`, so a narrower picture is as tall as a full one:
 * 507 at a `W` of 390.
 */
export const childcollectionStyle = sheet((width: number) => ({
  container: { marginVertical: 10 },
  list: { alignItems: "center", gap: 20 },
  picture: box(width, W * 1.3),
}));

/**
 * The text and the button are pushed to opposite ends of the box. It has a least height, not a
 * fixed one, so a longer text makes it grow, and `gap` still keeps the two 10 apart.
 */
export const viewAllProductsButton = sheet(() => ({
  container: {
    minHeight: 190,
    alignItems: "center",
    justifyContent: "space-between",
    gap: 10,
    marginVertical: 20,
    padding: 20,
    backgroundColor: c.bn_yellow,
  },
  learnMore: centred(f.interBold, 21, NIGHT),
  buttonContainer: button(NIGHT, 10),
  text: centred(f.interBold, 12, c.white),
}));

export const productCollectionStyle = sheet(() => ({
  container: { marginVertical: 20 },
  flatlistCont: { flexDirection: "row", flexWrap: "wrap" },
  buttonView: {
    ...button(undefined, 5),
    width: "70%",
    alignSelf: "center",
    marginTop: 16,
    borderWidth: 1,
    borderColor: NIGHT,
  },
  buttonText: centred(f.interMedium, 14, NIGHT),
}));

/**
 * The carousel's picture is `W + 60` high, and the dots are placed at that same distance from the
 * top, so the two must change together. At a `W` of 390 the picture is 330 by 450 and the dots
 * start at 450. The name's top margin of 34 leaves them their room. Ink and underline come from
 * the caller, while the active dot takes its colour from the brand.
 */
export const pictureCollectionStyle = sheet(
  (colors: BrandColors, ink: string, underline: string) => ({
    bannerContainer: { marginVertical: 10, paddingTop: 20 },
    media: { ...box(W - 40, W * 1.15), alignSelf: "center" },
    title: centred(f.interMedium, 16, ink, { marginTop: 20, marginHorizontal: 20 }),
    cta: { alignSelf: "center", marginTop: 10, borderBottomWidth: 2, borderColor: underline },
    ctaText: centred(f.interMedium, 14, ink, { paddingBottom: 3 }),
    container: { marginBottom: 24 },
    page: { alignItems: "center" },
    bannerCarouselImage: { width: W - 60, height: W + 60 },
    name: centred(f.interMedium, 16, ink, {
      ...upper,
      marginTop: 34,
      marginHorizontal: 30,
      lineHeight: 24,
    }),
    slider: { minHeight: W * 1.4 },
    // Between the picture and the name.
    dots: { position: "absolute", start: 0, end: 0, top: W + 60 },
    dot: { backgroundColor: c.textWhite1 },
    activeDot: { width: 24, height: 6, marginTop: 1, backgroundColor: colors.pdpIcCart },
    arrow: {
      marginHorizontal: 37,
      marginBottom: 68,
      backgroundColor: c.white,
      boxShadow: "0 1px 4px rgba(0, 0, 0, 0.3)",
    },
  }),
);

export const tribefitStyle = sheet(() => ({
  mainContainer: { marginVertical: 20, paddingVertical: 24 },
  Iclogo: { alignSelf: "center" },
  title: { ...headingBN, marginBottom: 10 },
  cell: { maxWidth: 176, minHeight: 136, justifyContent: "center", paddingHorizontal: 10 },
  icon: { ...box(60, 60, 30), backgroundColor: NIGHT },
  caption: centred(f.interRegular, 12, NIGHT, { marginTop: 10, lineHeight: 20 }),
}));

/**
 * On iOS a `Text` clips its background to the rounded corners only with `overflow: "hidden"`;
 * without it the white label would have square ones.
 */
export const discoverMoretribe = sheet(() => ({
  container: { marginTop: 20, paddingVertical: 30, backgroundColor: NIGHT },
  heading: centred(f.cabin_bold, 21, c.bn_yellow, { marginHorizontal: 20, marginBottom: 20 }),
  list: rail(20),
  picture: box(W - 40, W * 1.1),
  caption: { alignItems: "center", paddingBottom: 30 },
  title: text(f.interMedium, 12, NIGHT, {
    overflow: "hidden",
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 10,
    backgroundColor: c.white,
  }),
}));

/** Of the tall banners, or of the short ones. */
export const shopTheEssentials = sheet((isTall: boolean) => {
  // At a `W` of 390 a tall picture is 499.2 high and its foot is 499.2 - 390 - 80 = 29.2; a short
  // one is 292.5 high with a foot of 95.5. The floor of 16 matters on narrow screens: at 320 the
  // tall sum would give 9.6, which would put the button almost on the edge.
  const height = W * (isTall ? 1.28 : 0.75);
  // Title and button begin so far down the picture.
  const foot = Math.max(height - W * (isTall ? 1 : 0.3) - 80, 16);
  // The title's bottom padding is the button's margin plus 52, which keeps the title above the
  // button. Both use `foot`, so they move together.
  return {
    tile: { marginBottom: 10 },
    picture: box(W, height),
    caption: { paddingHorizontal: 40, paddingBottom: foot + 52 },
    title: text(f.interBold, 18, NIGHT),
    tileCta: {
      ...button(isTall ? c.bn_yellow : NIGHT, 10),
      alignSelf: "flex-start",
      marginStart: 40,
      marginBottom: foot,
    },
    tileCtaText: centred(f.interMedium, 12, isTall ? NIGHT : c.white),
  };
});

/**
 * A picture is 55 narrower than `W`, so one tile can't fill the rail and the next one shows beside
 * it. The icon's `end` follows the reading direction, so it changes sides in right-to-left
 * layouts.
 */
export const playfuldesignStyle = sheet(() => ({
  container: { marginVertical: 30 },
  heading: centred(f.interMedium, 18, NIGHT, { marginHorizontal: 20, marginBottom: 8 }),
  text: body,
  list: { ...rail(10), paddingTop: 16 },
  picture: box(W - 55, W * 1.15),
  iconImage: {
    position: "absolute",
    top: 25,
    end: 25,
    padding: 8,
    borderRadius: 20,
    backgroundColor: c.white,
  },
  track,
  thumb: { backgroundColor: NIGHT },
}));

export const heroBannerOther = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // The shared sheet comes first and the overrides after it; in the other order the shared values
  // would win. Of `container` only the top margin is replaced.
  const s = discoverMore(colors, fonts, false);
  // `as const` keeps "center" a literal type; as a plain string it would not fit `textAlign`.
  const addon = { textAlign: "center", color: c.black } as const;
  return {
    ...s,
    container: { ...s.container, marginTop: 0 },
    imageContainer: box(W, W * 1.51),
    title: { ...s.title, ...addon },
    contentText: { ...s.contentText, ...addon },
  };
});

export const ShopByCatOther1 = sheet(() => ({
  container: { marginTop: 20 },
  heading: centred(f.oswaldRegular, 21, c.black, { marginHorizontal: 20, marginBottom: 18 }),
  picture: box(W, W),
}));

/**
 * Two pictures fill a row exactly, each 195 by 261.3 at a `W` of 390. This sheet has only a bottom
 * margin and `ShopByCatOther1` only a top one, so the two sections join without a gap.
 */
export const ShopByCatOther2 = sheet(() => ({
  container: { marginBottom: 20 },
  picture: box(W / 2, (W / 2) * 1.34),
}));
