/*
 * Styles for the "shop by category" rows of several brands. Most go through named, which lays out
 * a picture with its name below and makes the name 10 wider than the picture. What a caller passes
 * for the title is spread last and can replace that width or the top margin. Sizes are fractions
 * of the screen width W, and sheets with a flag choose between two looks of one widget.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import {
  box,
  capitalised,
  centred,
  circle,
  headingBN,
  headingKLV,
  rail,
  shaded,
  shoutKLV,
  upper,
} from "../parts/shapes";

/** Pictures with a name under each. */
const named = (picture: ViewStyle & { width: number }, title: TextStyle, list: ViewStyle) => ({
  container: { marginVertical: 20 },
  list: { rowGap: 16, ...list },
  tile: { alignItems: "center" as const },
  picture,
  title: { width: picture.width + 10, marginTop: 8, ...title },
});

/**
 * On a screen 400 wide the circles are (400 - 40) / 2.4 = 150 across and the names 160 wide.
 */
export const shopByCategoryTLMStyles = sheet(() =>
  named(circle((W - 40) / 2.4), centred(f.avenir_next_lt_pro_semibold, 14, c.textBlack3), {
    marginTop: 12,
    paddingHorizontal: 20,
  }),
);

/**
 * The title's own width replaces the derived one: at 400 wide the circle is about 77, and the name
 * 80 instead of 87.
 */
export const shopByCategoryStyle = sheet(() => ({
  ...named(
    circle(W / 5.17),
    centred(f.interMedium, 9.7, c.bn_night_blue, { width: W * 0.2, lineHeight: 14 }),
    { paddingHorizontal: "2%" },
  ),
  heading: { ...headingBN, ...upper },
}));

/**
 * The flag changes shape and type together: small circles with a 12 point name on a category page,
 * or else upright boxes, about 154 by 200 at a width of 400, with a 14 point name.
 */
export const shopByCategoryZNRStyle = sheet((isCategoryPage: boolean) => {
  const title = isCategoryPage
    ? centred(f.source_sans_pro_regular, 12, c.znr_black, { lineHeight: 16 })
    : centred(f.din_nextlt_pro_medium, 14, c.znr_black, { lineHeight: 20 });
  const picture = isCategoryPage ? circle(W / 5.17) : box(W / 2.6, W / 2);
  return {
    ...named(picture, { ...title, ...capitalised }, { paddingHorizontal: 15 }),
    heading: centred(f.din_nextlt_pro_bold, isCategoryPage ? 21 : 18, c.znr_black, {
      ...upper,
      marginBottom: 20,
    }),
  };
});

export const roundedImageInCLP = sheet((colors: BrandColors, fonts: BrandFonts) =>
  named(circle(W * 0.192), centred(fonts.font2, 12, colors.secondary), {
    marginTop: 12,
    paddingHorizontal: 10,
  }),
);

/**
 * The active dot is 40 wide against 16 for the others, so it stands out by length as well as
 * colour.
 */
export const shopByCategoryNQStyle = sheet(() => ({
  ...named(box(W / 5, W / 5, 50), centred(f.lato_bold, 10, c.textBlack3), {
    paddingHorizontal: 15,
  }),
  heading: centred(f.cabin_bold, 16, c.black, { marginBottom: 17 }),
  dotStyle: { width: 16, height: 5, marginTop: 8, backgroundColor: c.lightGray2 },
  activeDotStyle: { width: 40, backgroundColor: "#0b8f4c" },
}));

/**
 * Doesn't use named, because the name lies on the picture in a shaded caption. The picture is W -
 * 16 wide, which matches the tile's margins of 8 on both sides.
 */
export const shopByCategory = sheet(() => ({
  container: { marginTop: 24 },
  heading: { ...headingKLV, marginBottom: 22, color: c.black },
  tile: { marginHorizontal: 8, marginBottom: 8 },
  picture: box(W - 16, (W - 16) * 1.314, 11.4),
  caption: { ...shaded(24), paddingHorizontal: 24 },
  ...shoutKLV(c.white),
}));

/**
 * Shared by the two sheets below, so a change here shows in both.
 */
const headingQL = (isLoud: boolean) => ({
  marginBottom: 20,
  ...(isLoud
    ? centred(f.akshar_bold, 26, c.ql_black, { ...upper, lineHeight: 30 })
    : centred(f.roboto_condensed_regular, 24, c.ql_black, { ...capitalised, lineHeight: 28 })),
});

export const shopByCategoryQLCLPStyles = sheet((is404: boolean) => {
  // At a width of 400 the boxes are about 222 by 362 and the circles 120. Three circles take 360,
  // leaving 40 for the gaps, the edge and a glimpse of the next one.
  const picture = is404 ? box(W / 1.8, W / 1.8 + 140, 13) : circle((W - 40) / 3);
  return {
    ...named(
      picture,
      centred(f.roboto_condensed_regular, is404 ? 22 : 16, c.ql_black, {
        ...capitalised,
        width: picture.width,
        marginTop: is404 ? 20 : 10,
        lineHeight: is404 ? 28 : 20,
      }),
      // So close that the fourth circle peeks in.
      rail(is404 ? 10 : 4, 15),
    ),
    heading: headingQL(is404),
  };
});

/**
 * Here the name is on the picture, so there is no width or top margin for it.
 */
export const shopByCategoryQLStyles = sheet(() => ({
  container: { marginVertical: 20 },
  heading: headingQL(true),
  list: rail(10),
  picture: box(W / 2 + 20, W / 1.2, 13),
  caption: shaded(14),
  title: centred(f.akshar_bold, 20, c.white),
}));

/**
 * The container after the spread replaces the one from named as a whole, so its vertical margin of
 * 20 no longer applies.
 */
export const categoryCarouselGRIWStyle = sheet((isTLM: boolean) => ({
  ...named(
    circle(W * 0.33 - 16),
    centred(f.interMedium, 12, isTLM ? c.tlm_navy_blue : c.textBlack3, {
      ...upper,
      marginTop: 11,
      lineHeight: 15,
    }),
    rail(6, 4),
  ),
  container: { marginTop: 20, marginBottom: 55 },
}));

export const blpShopByCategoryStyles = sheet(() => {
  // At a width of 400 a cell is 360 / 3 - 10 = 110. The name is 10 wider, 120, so three of them
  // exactly fill the row between the paddings of 20. Change the 10 here or in named and the third
  // may wrap.
  const cell = (W - 40) / 3 - 10;
  return named(box(cell, cell * 0.78, 5), centred(f.interRegular, 12, c.textBlack3), {
    marginTop: 12,
    paddingHorizontal: 20,
  });
});
