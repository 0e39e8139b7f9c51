/*
 * Builds the style sheets for campaign banners, product shelves and picture lists. Picture sizes
 * are worked out from the imported width `W`, so they scale with it, while margins and font sizes
 * are fixed numbers. A few shared pieces (`inset`, `block`, `picture`, `shelf`, `sectionHeader`)
 * are spread or placed into several sheets, so a change to one of them moves several widgets at
 * once. The sheets differ mainly in font, ink and picture proportion.
 */
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { box, button, centred, glow, rail, shaded, text } from "../parts/shapes";

const inset = { marginHorizontal: 20 };
const block = { marginBottom: 36 };
/**
 * Full width, and 93.6 less in height: with a `W` of 390 that is 390 by 296.4. The difference is
 * fixed, so the proportion shifts a little with the width.
 */
const picture = box(W, W - 93.6);

export const weddingBanner = sheet(() => ({
  container: block,
  media: picture,
  caption: { ...inset, marginTop: 20 },
  subTitle: centred(f.openSansSemiBold, 14, c.dv_old_gold),
  title: centred(f.kaiseitokuminRegular, 18, c.textBlack3, { marginTop: 6, lineHeight: 30 }),
  contentText: centred(f.openSansRegular, 12, c.black, { marginTop: 6, lineHeight: 20 }),
}));

/**
 * One layout behind two sheets. The line height follows the title size, so 18 gives 26 and 22
 * gives 30. `marginHorizontal` goes to the title, the text, the nested list and the button alike,
 * which keeps their edges in line; `ink` colours the button's label only.
 */
const shelf = (titleSize: number, marginHorizontal: number, ink: string) => ({
  container: block,
  media: picture,
  title: text(f.kaiseitokuminRegular, titleSize, c.black, {
    marginTop: 18,
    marginHorizontal,
    lineHeight: titleSize + 8,
  }),
  contentText: text(f.openSansRegular, 12, c.black, {
    marginTop: 6,
    marginHorizontal,
    lineHeight: 20,
  }),
  nestedList: { ...rail(10, marginHorizontal), paddingTop: 16 },
  // Garments are shown whole, and the ground of their pictures goes on beside them.
  itemsImages: { ...box(W / 2.3, W / 3), backgroundColor: c.lightGray1 },
  cta: { ...button(undefined, 0), marginTop: 18, marginHorizontal, borderWidth: 2 },
  ctaText: centred(f.openSansSemiBold, 12, ink),
});
export const shopTheLook = sheet(() => shelf(18, 15, c.black));
export const subBanner = sheet(() => shelf(22, 20, c.textBlack3));

/**
 * The caption's least height is the picture's height less `W / 1.9`, plus 36: at a `W` of 390 that
 * is 291.7 - 205.3 + 36, about 122.4. The 98.3 stands in both `picture` and `caption` and has to
 * change in both, or the texts begin at another height.
 */
export const blogs = sheet(() => ({
  container: block,
  list: { gap: 10 },
  picture: box(W, W - 98.3),
  // The texts begin half-way down, below the upper end of their shade.
  caption: { ...shaded(18), minHeight: W - 98.3 - W / 1.9 + 36, paddingHorizontal: 20, gap: 4 },
  title: text(f.openSansRegular, 10, c.white, glow),
  subTitleOne: text(f.kaiseitokuminRegular, 18, c.white, { maxWidth: 334 }),
  subTitleTwo: text(f.openSansRegular, 10, c.white),
}));

export const recomendedProducts = sheet(() => ({
  container: block,
  title: centred(f.kaiseitokuminRegular, 18, c.black, { ...inset, marginBottom: 18 }),
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 16 },
  textContainer: { marginHorizontal: 8 },
}));

export const recomendedProductsGR = sheet(() => ({
  style: block,
  headingStyle: centred(f.oswaldRegular, 18, c.black, { ...inset, marginBottom: 14 }),
}));

/**
 * The caller sets the title's size, but its line height stays 30 whatever size comes in.
 */
export const flexBannerGR = sheet((titleSize: number) => ({
  container: block,
  media: box(W, W * 1.5),
  caption: { ...inset, marginVertical: 18 },
  title: centred(f.oswaldRegular, titleSize, c.black, { lineHeight: 30 }),
  contentText: centred(f.interRegular, 14, c.black, { marginTop: 6, lineHeight: 26 }),
}));

export const shopTheLookGR = sheet(() => ({
  container: block,
  list: { gap: 10 },
  picture: box(W, W * 0.94),
}));

export const uspBanner = sheet(() => ({
  mainContainer: {
    ...block,
    minHeight: W + 15,
    justifyContent: "center",
    paddingVertical: 24,
    backgroundColor: c.uspbgColor,
  },
  title: centred(f.oswaldMedium, 21, c.white, { ...inset, marginBottom: 20 }),
  cell: { maxWidth: 176, minHeight: 136, justifyContent: "center", paddingHorizontal: 10 },
  icon: { width: 50, height: 50 },
  caption: centred(f.interRegular, 14, c.white, { marginTop: 12, lineHeight: 20 }),
}));

const sectionHeader = centred(f.oswaldRegular, 21, c.black, { ...inset, marginBottom: 18 });

/**
 * Two pictures of `W / 2` fill a row exactly, so a gap between them would need narrower pictures.
 */
export const seeMoreStylingGR = sheet(() => ({
  container: block,
  heading: sectionHeader,
  picture: box(W / 2, W / 1.33),
  caption: { top: 0, justifyContent: "center", backgroundColor: c.transparentBlack6 },
  title: centred(f.oswaldRegular, 16, c.white, glow),
}));

/**
 * `tileCta` names no border colour, so its underline takes React Native's default, black, which
 * matches the label.
 */
export const discoverMoreGR = sheet(() => ({
  container: block,
  heading: sectionHeader,
  list: { gap: 28 },
  picture: box(W, W),
  title: centred(f.oswaldRegular, 18, c.black, { ...inset, marginTop: 14 }),
  tileCta: { alignSelf: "center", marginTop: 8, borderBottomWidth: 2 },
  tileCtaText: centred(f.oswaldRegular, 14, c.black),
}));
