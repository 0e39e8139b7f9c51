/*
 * Builds the style sheets of the category pages from a brand's colours and fonts. Each exported
 * sheet wraps a function, so the components pass in the current theme and, for the tab row, the
 * brand key too. Sizes that have to fit the screen are worked out from W, with tabWidth, marker
 * and pictureWidth holding the arithmetic. The left column and the picture grid both depend on
 * COLUMN and GAP, so a change there moves the two together.
 */
import type { BrandKey } from "../../../../config/brandKeys";
import type { BrandThemePack } from "../../../../theme/brands";
import { W } from "../../../../theme/metrics";
import { themeColors } from "../../../../theme/palette";
import { sheet } from "../../../../theme/sheet";

type Colors = BrandThemePack["colors"];
type Fonts = BrandThemePack["fonts"];

/**
 * Three tabs fill the screen: with W at 390 each is 130 wide. marker centres its bar by the same
 * figure.
 */
const tabWidth = () => W / 3;

/** The bar under the tab that shows: how far it keeps from the sides, and its height. */
const marker = (brandKey?: BrandKey): [side: number, height: number] => {
  if (brandKey === "znr") return [12, 5];
  // Leaves a bar 28 wide in the middle of the tab: with W at 390, (130 - 28) / 2 keeps 51 free at
  // each side.
  if (brandKey === "klv") return [(tabWidth() - 28) / 2, 3];
  // With no space at the sides the bar spans the whole tab, and categoryTabStyle then leaves its
  // corners square.
  return [0, brandKey === "ql" ? 2 : 5];
};

export const categoryTabStyle = sheet((colors: Colors, fonts: Fonts, brandKey?: BrandKey) => {
  const [side, height] = marker(brandKey);
  return {
    screen: { flex: 1, backgroundColor: themeColors.white },
    row: { backgroundColor: colors.category_tab_bg },
    tab: { width: tabWidth(), minHeight: 48, alignItems: "center", paddingHorizontal: 6 },
    label: {
      fontFamily: fonts.categoryTab,
      fontSize: 12,
      letterSpacing: 0.4,
      color: colors.category_tab_text,
      textTransform: "uppercase",
    },
    indicator: {
      start: side,
      end: side,
      height,
      borderRadius: side > 0 ? height / 2 : 0,
      backgroundColor: colors.category_tab_indicator,
    },
  };
});

/**
 * The picture's width of W - 20 and its margin of 10 at both sides add up to the screen's width,
 * so they change together.
 */
export const categoryTabViewStyle = sheet((colors: Colors, fonts: Fonts) => ({
  page: { flex: 1 },
  picture: { width: W - 20, height: W / 2, margin: 10, marginBottom: 0 },
  shopAll: { alignSelf: "flex-start", marginHorizontal: 16, marginVertical: 14 },
  shopAllText: {
    fontFamily: fonts.categoryL1AllCta,
    fontSize: 12,
    letterSpacing: 0.4,
    color: colors.categoryL1AllCta,
    textTransform: "uppercase",
  },
  underline: { height: 1, marginTop: 3, backgroundColor: colors.categoryL1AllCta_underline },
  line: { height: 1, backgroundColor: themeColors.faintGray },
  columns: { flex: 1, flexDirection: "row" },
}));

/** The sub-groups' column takes a third, and two pictures share the rest. */
const COLUMN = 0.32;
const GAP = 10;
/**
 * Three gaps count: one at each edge of the grid and one between the pictures. With W at 390 the
 * space is 265.2; less 30 that is 235.2, and half of it, rounded down, is 117. Rounding down
 * matters because the grid wraps: a fraction too much would push the second picture to the next
 * row.
 */
const pictureWidth = () => Math.floor((W * (1 - COLUMN) - 3 * GAP) / 2);

/**
 * A flexGrow of 0 holds the column to its share of the row, as a ScrollView would otherwise grow.
 * end lets the last entry scroll clear of the bottom edge.
 */
export const catTabMenuL2Style = sheet((colors: Colors, fonts: Fonts) => ({
  column: { flexGrow: 0, width: W * COLUMN, backgroundColor: colors.category_l2_bg },
  end: { height: 60 },
  item: { minHeight: 52, justifyContent: "center", paddingVertical: 10, paddingHorizontal: 12 },
  active: { backgroundColor: colors.category_l2_bg_active },
  label: {
    fontFamily: fonts.categoryL2Label,
    fontSize: 12,
    lineHeight: 16,
    color: colors.category_l2_text,
    textTransform: "capitalize",
  },
  activeLabel: { color: colors.category_l2_text_active },
}));

export const CatTabMenuL3Style = sheet((colors: Colors, fonts: Fonts) => ({
  area: { flex: 1 },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: GAP, padding: GAP },
  item: { width: pictureWidth(), gap: 6, marginBottom: 8 },
  picture: {
    width: pictureWidth(),
    height: pictureWidth(),
    backgroundColor: colors.category_img_placeholder,
  },
  name: {
    fontFamily: fonts.category,
    fontSize: 12,
    lineHeight: 16,
    textAlign: "center",
    color: colors.mainText,
  },
  separator: { height: 1, marginHorizontal: 12, backgroundColor: themeColors.faintGray },
  banner: { height: W * 0.4, margin: 12, marginBottom: 0 },
  shopAllText: {
    fontFamily: fonts.categoryL3AllCta,
    fontSize: 12,
    color: colors.mainText,
    textTransform: "uppercase",
  },
}));

/**
 * open turns the header's icon by a quarter. The picture's W - 20 and the banner's side margins of
 * 10 together fill the width.
 */
export const collectionTab = sheet((colors: Colors, fonts: Fonts) => ({
  page: { flex: 1 },
  content: { paddingBottom: 40 },
  link: { alignSelf: "flex-start", margin: 16 },
  linkText: {
    fontFamily: fonts.categoryL1AllCta,
    fontSize: 13,
    color: colors.selected,
    textDecorationLine: "underline",
    textTransform: "uppercase",
  },
  header: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: themeColors.faintGray,
  },
  title: { fontFamily: fonts.categoryL2Label, fontSize: 14, color: colors.mainText },
  open: { transform: [{ rotate: "90deg" }] },
  row: { minHeight: 44, justifyContent: "center", paddingHorizontal: 32 },
  rowText: {
    fontFamily: fonts.category,
    fontSize: 12,
    color: colors.mainText,
    textTransform: "uppercase",
  },
  banner: { marginTop: 20, marginHorizontal: 10, gap: 8, alignItems: "center" },
  picture: { width: W - 20, height: W * 1.2 },
  bannerTitle: {
    fontFamily: fonts.categoryL2Label,
    fontSize: 14,
    color: colors.mainText,
    textDecorationLine: "underline",
  },
}));
