/*
 * Builds the style sheets of banner and card sections, with sizes taken from the screen width W so
 * that pictures keep their proportions as the screen grows. Sheets that take colours or fonts
 * follow the brand theme handed in by the component, and the others fix their own. Their keys are
 * the slots that the section components read. Shared fragments are spread into a slot, where a
 * later key wins over an earlier one.
 */
import type { TextStyle } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { face } from "../kinds/blockSheet";

const centred: TextStyle = { textAlign: "center" };
const upper: TextStyle = { textTransform: "uppercase" };

/**
 * The margins of 15 on both sides explain the 30 in the tile's height: with W at 390 the list is
 * 360 wide, half of it is 180, and a tile is 180 * 0.75 = 135 high.
 */
export const homeShopByOccasionStyles = sheet(() => ({
  container: { marginVertical: 30 },
  titleZNR: { marginStart: 10, alignSelf: "flex-start", textAlign: "left" },
  list: { marginHorizontal: 15 },
  tile: { height: ((W - 30) / 2) * 0.75, padding: 5 },
  picture: { flex: 1, backgroundColor: c.placeholder },
  caption: { paddingHorizontal: 10, paddingTop: 35, paddingBottom: 5 },
  title: face(f.opensans_bold, 12, 18, c.white),
}));

/**
 * The list's width and the picture's height belong together. With W at 460 the list is 420 wide;
 * half of that, less the tile's padding of 5 on either side, is 200, which is also the picture's
 * height.
 */
export const bNStaplesCards = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginVertical: 30 },
  heading: { ...face(fonts.specialfont, 21, 28, colors.primary), ...centred },
  list: { width: (W / 2.3 + 10) * 2, alignSelf: "center" },
  tile: { padding: 5 },
  picture: { height: W / 2.3, marginTop: 20 },
  title: { ...face(fonts.font1, 14, 20, colors.primary), ...centred, paddingTop: 14 },
}));

export const featuredCollectionBanner = sheet((colors: BrandColors) => {
  // Scales a side space of 40 on a screen of 375. There the banner is 335 wide and its picture 252
  // high; at 750 it is 670 by 504.
  const width = W - (W * 40) / 375;
  const underline = { borderBottomWidth: 1.5, borderColor: c.white };
  return {
    container: { marginVertical: 30 },
    containerWc: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 5 },
    titleRecommendedWc: {
      ...face(f.cabin_bold, 18, 26, colors.mainText),
      ...centred,
      ...upper,
      flexShrink: 1,
    },
    heading: { ...face(f.cabin_bold, 16, 24, colors.mainText), ...centred },
    list: { width, alignSelf: "center" },
    picture: {
      height: (width * 252) / 335,
      justifyContent: "flex-end",
      marginTop: 20,
      borderRadius: 8,
    },
    linearGradient: { alignItems: "center", paddingTop: 50, paddingBottom: 15 },
    title: { ...face(f.cabin_bold, 16, 24, c.white), ...centred, marginBottom: 5 },
    underlined: underline,
    underlinedApart: { ...underline, marginBottom: 20 },
    labels: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 20 },
    label: { ...face(f.lato_bold, 14, 22, c.white), ...underline },
    badge: { marginBottom: 10, borderRadius: 5, backgroundColor: colors.red ?? c.nq_red },
    badgeText: { ...face(f.lato_bold, 10, 25, c.white), paddingHorizontal: 8 },
  };
});

/**
 * The picture's height is 1.4 times the width left in half a row. With W at 400 the list is 380
 * wide, its half 190, less the picture's margins 180, so the height is 252. Changing either margin
 * calls for a new 20 in the sum.
 */
export const shoppingForBannersZNR = sheet(() => ({
  container: { marginBottom: 40 },
  heading: { ...face(f.din_nextlt_pro_bold, 18, 22, c.black), ...centred, marginVertical: 20 },
  list: { marginHorizontal: 10 },
  picture: { height: (W / 2 - 20) * 1.4, marginHorizontal: 5, marginBottom: 15, borderRadius: 6 },
  caption: { alignItems: "center", paddingBottom: 15 },
  title: {
    ...face(f.din_nextlt_pro_bold, 11, 14, c.black),
    ...centred,
    ...upper,
    borderBottomWidth: 1,
  },
}));
