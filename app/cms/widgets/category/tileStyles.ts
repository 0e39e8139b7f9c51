/*
 * Builds the style sheets for category tiles and their titles. Sheets that begin with titled
 * spread it first and then name their own keys, so a repeated key such as title or container
 * replaces the shared object whole; nothing is merged property by property. Many lengths are
 * fractions of W, which keeps those proportions on a wider or narrower screen. shopTheEssentials
 * goes without titled and lays out its first tile differently from the later ones.
 */
import type { ViewStyle } from "react-native";
import type { BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import {
  box,
  button,
  centred,
  headingBN,
  rail,
  shaded,
  text,
  track,
  upper,
  wrapping,
} from "../parts/shapes";

/** Brenvik's tiles with their titles on them. The picture fills a tile that has a size of its own. */
const titled = (picture: ViewStyle = { flex: 1, backgroundColor: c.placeholder }) => ({
  container: { marginVertical: 20 },
  heading: headingBN,
  picture,
  caption: shaded(10),
  title: centred(f.interBold, 16, c.white),
});

/** For a wide card, so far above its lower edge. */
export const smallCardTitle = sheet((above: number) => ({
  title: { top: W * 0.512 - above, fontSize: 16 },
}));

export const categoryThumbnailstyles = sheet(() => {
  // The const assertion keeps "hidden" a literal type; widened to string it would no longer fit a
  // style's overflow.
  const tile = (width: number, height: number) =>
    ({ width, height, borderRadius: 5, overflow: "hidden" }) as const;
  // With W at 375 a half tile is 177.5 wide and about 236.7 high, a whole one 363 by 281. Two
  // halves and the list's padding take 367, so a row has room for both.
  return {
    ...titled(),
    list: { ...wrapping, rowGap: 7, paddingHorizontal: 6 },
    half: tile(W / 2 - 10, (W / 2 - 10) * (4 / 3)),
    whole: tile(W - 12, (W * 281) / 375),
  };
});

export const categoryThumbnailsWomentyles = sheet((isMen: boolean) => ({
  ...titled(box(W * 0.97, (W * 200) / 375)),
  mainContainer: isMen ? { marginBottom: 40 } : {},
  list: { alignItems: "center", gap: 6 },
  title: centred(f.interBold, 16, c.white, upper),
}));

/**
 * The first and second tiles round just their outer upper corners. Start and end follow the
 * reading direction, so the pair mirrors itself in right-to-left layouts.
 */
export const browseBySubCategorystyle = sheet(() => ({
  ...titled(box(W / 2 - 20, (W / 2 - 20) * 1.33)),
  container: { marginVertical: 15, paddingBottom: 24, backgroundColor: c.screenBgGray },
  heading: centred(f.cabin_bold, 14, c.black, { marginTop: 30 }),
  lines: { width: "46%", alignSelf: "center", marginTop: 6 },
  text: centred(f.cabin_bold, 16, c.black, { marginTop: 16, marginHorizontal: 20 }),
  list: { marginTop: 16, marginHorizontal: 20 },
  first: { borderTopStartRadius: 12, overflow: "hidden" },
  second: { borderTopEndRadius: 12, overflow: "hidden" },
  title: centred(f.cabin_bold, 16, c.white, { marginBottom: 4 }),
}));

/**
 * Two small tiles take 98.4% of a row, which leaves no room for a third. The picture has no size
 * of its own here and flexes to fill the height that the tile sets.
 */
export const shopByOccasionStyle = sheet(() => ({
  ...titled(),
  block: { width: W - 10, paddingStart: 6 },
  list: { ...wrapping, rowGap: 6 },
  small: { width: "49.2%", height: W / 2 },
  large: { width: "100%", height: W },
  track,
  thumb: { backgroundColor: c.bn_night_blue },
}));

export const infants = sheet(() => ({ ...titled(box(W / 1.5, W * 0.9, 10)), list: rail(10) }));

export const fromThePeopleStyle = sheet(() => ({
  ...titled(box(W * 0.75, W * 0.75)),
  list: { ...rail(12), alignItems: "flex-end" },
  tile: { width: W * 0.75, borderRadius: 10, overflow: "hidden", backgroundColor: c.textWhite1 },
  caption: { padding: 14 },
  title: centred(f.interBold, 16, c.bn_night_blue),
  tileCta: { ...button(c.bn_night_blue, 10), alignSelf: "center", marginBottom: 18 },
  tileCtaText: centred(f.interMedium, 12, c.white, upper),
}));

export const shopByOccasionNQStyle = sheet(() => ({
  ...titled(box(W / 2 - 25, (W / 2 - 25) * 0.75, 12)),
  heading: centred(f.cabin_bold, 16, c.black, { marginTop: 10, marginBottom: 16 }),
  list: { rowGap: 10, paddingHorizontal: 15 },
  tile: { alignItems: "center" },
  title: centred(f.cabin_bold, 16, c.white, upper),
  ctaLabel: centred(f.lato_bold, 12, c.white),
}));

export const shopTheEssentials = sheet((fonts: BrandFonts, isFirst: boolean) => {
  // From the tile's lower edge to that of its button.
  const foot = isFirst ? W * 0.28 - 72 : 105;
  // With W at 375 foot is 0.28 × 375 − 72 = 33 for the first tile, and 105 for a later one, so
  // shaded gets 83 or 155. The first picture is 480 high and grows with W; a later one stays at
  // 280.
  return {
    container: isFirst ? { marginTop: 30 } : { marginBottom: 50 },
    heading: { ...headingBN, marginBottom: 30 },
    tile: { marginBottom: 2 },
    picture: box(W, isFirst ? W * 1.28 : 280),
    caption: { ...shaded(foot + 50), paddingHorizontal: 40 },
    title: text(f.interBold, 18, isFirst ? c.white : c.textBlack1),
    tileCta: {
      ...button(isFirst ? c.bn_yellow : c.bn_night_blue, 10),
      width: 160,
      marginStart: 40,
      marginBottom: foot,
    },
    tileCtaText: centred(fonts.medium, 12, isFirst ? c.bn_night_blue : c.white),
  };
});
