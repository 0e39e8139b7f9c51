/*
 * Builds the style sheets for brand banners, rails and tiles, mostly as functions of the brand's
 * colours and fonts, with sizes taken from the screen's width W and height H. Several sheets grow
 * out of another by spreading it and then naming what differs. A later key replaces the whole
 * earlier entry, so an entry that should keep its inherited values has to spread them again.
 * Changes to a base sheet therefore reach those built on it, except in the entries they replace.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { boldFace, themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { discoverMore } from "../blocks/storyStyles";
import { box, button, centred, glow, rail, shaded, text, upper } from "../parts/shapes";

export const storeLocator = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // Title and cta spread the base entry and keep what they do not name, whereas container and
  // media drop theirs entirely. With W at 400 the media box is 400 by 228.
  const s = discoverMore(colors, fonts, false);
  return {
    ...s,
    container: { marginTop: 20 },
    media: box(W, W * 0.57),
    title: { ...s.title, marginBottom: 10, lineHeight: 26, textAlign: "center" },
    cta: { ...s.cta, marginTop: 0, marginBottom: 30 },
  };
});

export const storyBannerBLP = sheet((colors: BrandColors, fonts: BrandFonts) => {
  const s = discoverMore(colors, fonts, false);
  // Only the title's line height differs from the base; recommendationForBLP inherits this too.
  return { ...s, title: { ...s.title, lineHeight: 26 } };
});

/**
 * The product width shows two tiles and part of a third, a hint that the strip scrolls. With W at
 * 390 it is 1.34 * 390 / 3 - 5, about 169, and 390 / 169 is roughly 2.3. The height follows H
 * instead, so the tile's proportions vary with the screen.
 */
export const recommendationForBLP = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  ...storyBannerBLP(colors, fonts),
  media: box(W, W * 0.78),
  strip: { ...rail(10), paddingTop: 16, paddingBottom: 5 },
  product: box((1.34 * W) / 3 - 5, H * 0.2625),
}));

/**
 * A hero spans the full width and sits flush with what is above it. Otherwise the box is 60
 * narrower and centred, which leaves 30 at either side, and the container keeps 10 above.
 */
export const mediaStack = sheet((colors: BrandColors, isHero: boolean) => ({
  container: { marginBottom: 30, marginTop: isHero ? 0 : 10 },
  media: { ...(isHero ? box(W, H / 2, 5) : box(W - 60, H / 2)), alignSelf: "center" },
  bannerVideoStyle: { ...box(W - 40, H * 0.6, 4), alignSelf: "center" },
  title: centred(f.oswaldMedium, 21, c.black, { marginTop: 18, marginHorizontal: 20 }),
  contentText: centred(f.interRegular, 14, c.textBlack1, {
    marginTop: 8,
    marginHorizontal: 30,
    lineHeight: 24,
  }),
  cta: { alignSelf: "center", marginTop: 12, borderBottomWidth: 1 },
  ctaText: centred(f.oswaldMedium, 14, colors.mainText, { paddingBottom: 3 }),
}));

/**
 * The height comes from a width to height ratio of 0.66, less a fixed 64: with W at 396 that is
 * 600 - 64 = 536.
 */
export const weddingBannerStyle = sheet((fonts: BrandFonts) => ({
  media: box(W, W / 0.66 - 64),
  caption: { justifyContent: "flex-end", paddingBottom: 60, paddingHorizontal: 20 },
  contentText: centred(fonts.font1, 28, c.white, { ...upper, lineHeight: 34 }),
}));

export const collection = sheet((fonts: BrandFonts) => ({
  picture: box(W, W * 1.34),
  caption: { top: 0, justifyContent: "center" },
  title: centred(fonts.font1, 18, c.white, glow),
}));

/**
 * Tile and picture repeat the same width and have to change together, or the title no longer lines
 * up with its picture. With W at 400 the picture is 176 wide and 200 * 1.33 - 24 = 242 high.
 */
export const fashionMustHave = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  list: { ...rail(10), paddingTop: 12 },
  tile: { width: W / 2 - 24 },
  picture: { ...box(W / 2 - 24, (W / 2) * 1.33 - 24), backgroundColor: colors.placeholder },
  title: centred(fonts.font1, 14, c.black, { marginTop: 8 }),
}));

/**
 * The gap of 1 lets the grey ground show through as a thin line between tiles. The gradient lies
 * over the picture by absolute position, and pointerEvents "none" lets touches pass through it to
 * the tile beneath.
 */
export const subBanner = sheet(() => ({
  container: { marginVertical: 20 },
  titleContainer: { marginBottom: 16, lineHeight: 26 },
  tiles: { gap: 1, backgroundColor: c.faintGreyColor },
  itemImage: box(W, W),
  linearGradient: {
    ...shaded(20),
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    pointerEvents: "none",
  },
  itemTitle: centred(f.oswaldRegular, 18, c.white, upper),
}));

export const bottomTextStyle = sheet(() => {
  // Ties the line height to the font size, so both texts keep the same density: 15 gives 27.9 and
  // 14 gives 26.04.
  const body = (size: number) =>
    centred(f.interRegular, size, c.black, { lineHeight: size * 1.86 });
  return {
    container: { gap: 12, marginVertical: 30, marginHorizontal: 20 },
    title: centred(f.oswaldLight, 23, c.black),
    logo: { width: "60%", height: 120, alignSelf: "center" },
    underTitle: { ...body(15), width: W * 0.8, alignSelf: "center" },
    alone: body(14),
  };
});

/**
 * Buttons that do not fit in one row wrap to the next, and the gap of 12 then separates the rows
 * as well.
 */
export const textBanner = sheet(() => ({
  container: { gap: 16, marginVertical: 20, paddingVertical: 36, paddingHorizontal: 20 },
  title: centred(f.oswaldRegular, 21, c.white),
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
}));

/**
 * Cell and icon both scale with W, which leaves room for the caption: with W at 400 the cell is at
 * least 128 high and the icon takes 80. As minHeight is no upper bound, a longer caption makes the
 * cell grow instead of being cut.
 */
export const detailBannerStyle = sheet(() => ({
  ground: { paddingVertical: 36, paddingHorizontal: 20 },
  subTitle: centred(f.oswaldRegular, 12, c.primary, { letterSpacing: 1, lineHeight: 19 }),
  title: centred(f.oswaldMedium, 21, c.primary, { lineHeight: 42 }),
  contentText: centred(f.interRegular, 14, c.primary, { lineHeight: 24 }),
  grid: { marginTop: 24 },
  cell: { minHeight: W * 0.32 },
  icon: { width: W * 0.2, height: W * 0.2 },
  caption: centred(f.oswaldRegular, 12, c.primary, {
    width: "90%",
    marginTop: 8,
    letterSpacing: 0.5,
  }),
  cta: { ...button(c.primary, 4), width: 200, minHeight: 35, alignSelf: "center", marginTop: 10 },
  ctaText: centred(f.oswaldMedium, 12, c.gr_gold),
  bagimage: box(W, W * 1.31),
}));

/**
 * Serves two layouts at once. The collection shelf passes the whole sheet to its banner and uses
 * strip and product for the tiles, while the rail picks container, shelfTitle, cta and ctaText. A
 * change to the button entries therefore shows in both places, and newCampaignBlp inherits it too.
 */
export const blpNQLanding = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginVertical: 15 },
  media: box(W, W * 0.72, 10),
  title: text(fonts.font2, 18, c.textBlack3, { ...upper, marginTop: 20, marginHorizontal: 20 }),
  contentText: text(fonts.promoStrip, 12, colors.secondary, {
    marginTop: 6,
    marginHorizontal: 20,
    lineHeight: 22,
  }),
  cta: {
    ...button(undefined, 6),
    marginTop: 16,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.mainText,
  },
  ctaText: centred(boldFace(fonts.font2), 14, c.black, { ...upper, letterSpacing: 1 }),
  shelfTitle: text(fonts.font1, 18, c.textBlack3, {
    ...upper,
    marginHorizontal: 20,
    marginBottom: 12,
  }),
  strip: { ...rail(10), paddingTop: 16 },
  product: box(W * 0.45 - 10, W * 0.65 - 10),
}));

export const newCampaignBlp = sheet((colors: BrandColors, fonts: BrandFonts) => {
  const s = blpNQLanding(colors, fonts);
  // The container is replaced, not merged, so the base's vertical margin of 15 remains only at the
  // bottom. Title and contentText spread their base first and keep its margins; the button, strip
  // and product entries come over untouched.
  return {
    ...s,
    container: { marginBottom: 15 },
    media: box(W, W * 0.75),
    title: { ...s.title, fontFamily: f.cabin_bold, fontSize: 20 },
    contentText: { ...s.contentText, fontFamily: f.openSansRegular, color: c.black },
  };
});
