/*
 * Builds the style sheets of the menu panel: its frame, header, user block, item lists and
 * refer-and-earn block. Apart from the frame's, each sheet is a function of the theme's colours,
 * and where needed of its fonts and the brand, wrapped in sheet. The brand is optional throughout,
 * and without one the general branch of a condition applies. Measures that must agree are shared
 * as BAR and ROW, and tierColor picks the one text colour that needs a longer rule.
 */
import type { BrandKey } from "../../../config/brandKeys";
import type { BrandThemePack } from "../../../theme/brands";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Taken from the theme pack, so that a colour name which the pack doesn't have fails to compile.
 */
type Colors = BrandThemePack["colors"];
type Fonts = BrandThemePack["fonts"];

/**
 * A function, so W is read at the call and not when the module loads. With W at 390 the panel is
 * 310 wide and 80 stay uncovered.
 */
export const drawerWidth = () => W - 80;

/**
 * Takes no theme, since its one colour comes from the fixed palette and is the same in every
 * brand.
 */
export const menuNavigatorStyles = sheet(() => ({
  panel: { flex: 1, marginBottom: 5 },
  separator: { height: 8, backgroundColor: c.textWhite1 },
}));

/**
 * Both the bar and the logo box take this height. The logo is positioned absolutely and centres
 * its content within its own box, so with a different height it would no longer line up with the
 * rest of the bar.
 */
const BAR = 50;

/**
 * The logo is out of the row's flow: the bar's other children are laid out as if it weren't there,
 * and have to keep clear of it themselves. It takes half of the bar up to 130, except in "gr",
 * which has no cap. In a bar 310 wide, half is 155, so "gr" gets 155 and the others 130.
 */
export const menuHeaderStyles = sheet((colors: Colors, brandKey?: BrandKey) => ({
  bar: {
    height: BAR,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: colors.toolbar_drawer_bg,
  },
  logo: {
    position: "absolute",
    start: 64,
    width: "50%",
    maxWidth: brandKey === "gr" ? undefined : 130,
    height: BAR,
    justifyContent: "center",
  },
}));

/**
 * tierColor is a const declared below, so this function must not run before the module has
 * finished loading. Radii are half of their heights: 17.5 of 35 makes the avatar a circle, as wide
 * as the icon that replaces it, and 22 of 44 gives the "znr" login button round ends. If that
 * button grows beyond its minimum height, the radius stays at 22.
 */
export const menuUserStyles = sheet((colors: Colors, fonts: Fonts, brandKey?: BrandKey) => ({
  block: { padding: 16, gap: 14 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  avatar: { width: 35, height: 35, borderRadius: 17.5 },
  grow: { flex: 1 },
  name: {
    flex: 1,
    fontFamily: fonts.drawerUserName,
    fontSize: 15,
    color: colors.drawerUserName,
    textTransform: "uppercase",
  },
  tier: { flexDirection: "row", alignItems: "center", gap: 4 },
  tierText: {
    fontFamily: fonts.font1,
    fontSize: 12,
    color: tierColor(colors, brandKey),
    textTransform: "uppercase",
  },
  welcome: {
    fontFamily: fonts.drawerUserWelcome,
    fontSize: 16,
    color: colors.drawerUserWelcome,
    textTransform: "uppercase",
  },
  description: {
    marginTop: 2,
    fontFamily: fonts.drawerUserLoginDesc,
    fontSize: 12,
    lineHeight: 17,
    color: colors.drawerUserLoginDesc,
  },
  login: {
    minHeight: 44,
    justifyContent: "center",
    borderRadius: brandKey === "znr" ? 22 : 0,
    backgroundColor: colors.loginButtonBackground,
    boxShadow: brandKey === "znr" ? "0px 2px 4px rgba(0, 0, 0, 0.25)" : undefined,
  },
  loginFrame: { marginEnd: 5, marginBottom: 5 },
  loginLayer: { minHeight: 44, justifyContent: "center" },
  loginText: {
    fontFamily: fonts.loginText,
    fontSize: 13,
    color: brandKey === "klv" ? c.klv_navy_blue : colors.loginButtonText,
    textTransform: "uppercase",
  },
  divider: { height: 1, backgroundColor: c.textWhite1 },
  banner: { width: "100%", height: 90, justifyContent: "flex-end" },
  bannerText: {
    paddingHorizontal: 20,
    paddingVertical: 4,
    fontFamily: fonts.font1,
    fontSize: 18,
    color: c.white,
    backgroundColor: "rgba(0, 0, 0, 0.45)", // the picture may be light
  },
}));

// On the panel's light ground the selection colour of most brands is hard to read as a text.
const tierColor = (colors: Colors, brandKey?: BrandKey) =>
  brandKey === "bn" || brandKey === "dv" || brandKey === "gr" ? colors.mainText : colors.selected;

/**
 * The base of the rows below. Without as const, "row" and "center" would widen to string, which
 * the style types don't accept. The height is a minimum, so a name that wraps makes its row taller
 * instead of being cut.
 */
const ROW = { minHeight: 40, flexDirection: "row", alignItems: "center" } as const;

/**
 * Two levels of the menu: an inner row starts at 40 and an item at 20, so it is indented by 20.
 * Inner names are underlined and keep their own case, while item names are in capitals.
 */
export const itemsStyles = sheet((colors: Colors, fonts: Fonts) => ({
  item: { ...ROW, paddingStart: 20, paddingEnd: 14, backgroundColor: colors.menuItemContainer },
  name: {
    flex: 1,
    fontFamily: fonts.menuItem,
    fontSize: 14,
    letterSpacing: 0.3,
    color: colors.drawerMenuItemText,
    textTransform: "uppercase",
  },
  inner: { ...ROW, paddingStart: 40, backgroundColor: colors.menuItemContainer },
  innerName: {
    fontFamily: fonts.menuItem,
    fontSize: 13,
    color: colors.drawerMenuItemText,
    textDecorationLine: "underline",
  },
}));

/**
 * The icon column has a fixed width, so the names line up whatever the size of an icon: each
 * starts at 12 + 40 + 4 = 56.
 */
export const menuBottom = sheet((colors: Colors, fonts: Fonts) => ({
  row: { ...ROW, gap: 4, paddingHorizontal: 12, backgroundColor: colors.menuItemContainer },
  icon: { width: 40, alignItems: "center" },
  name: {
    flex: 1,
    fontFamily: fonts.bottomMenuItem,
    fontSize: 13,
    color: colors.drawerMenuItemText,
    textTransform: "uppercase",
  },
}));

/**
 * The picture is pinned to all four edges, so it fills the block without adding to its height; the
 * block's own background shows wherever the picture doesn't cover it. The heading has its own
 * colour in "gr" and "nq" and is black otherwise, also without a brand.
 */
export const bottomReferAndEarn = sheet((colors: Colors, fonts: Fonts, brandKey?: BrandKey) => ({
  block: {
    minHeight: 180,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 16,
    backgroundColor: "#fbf3e8",
  },
  picture: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  heading: {
    fontFamily: fonts.font1,
    fontSize: 18,
    color: brandKey === "gr" ? c.gr_gold : brandKey === "nq" ? c.nq_green : c.black,
    textTransform: "uppercase",
  },
  offer: { fontSize: 13, textAlign: "center", color: c.textBlack3, fontFamily: fonts.font2 },
  price: { fontFamily: fonts.font1 },
  box: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingStart: 18,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 22,
    borderColor: c.textBlack3,
    backgroundColor: c.white,
  },
  code: {
    minWidth: 90,
    fontFamily: fonts.font1,
    fontSize: 15,
    letterSpacing: 1,
    color: colors.mainText,
  },
  link: {
    fontSize: 12,
    fontFamily: fonts.font2,
    color: c.textBlack3,
    textDecorationLine: "underline",
  },
}));
