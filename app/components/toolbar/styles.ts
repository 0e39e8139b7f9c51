/*
 * Builds the toolbar's styles from a brand's colours and a height, which the title row, the logo's
 * touch area and the row of actions share.
 */
import { StyleSheet } from "react-native";
import type { BrandThemePack } from "../../theme/brands";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";

export const TOOLBAR_HEIGHT = 60;

/**
 * The badge is 15 high with a radius of 8, more than half, so its ends are round, and a longer
 * count stretches it from the minimum width into a pill. It takes no presses, so a touch on it
 * reaches what lies beneath.
 */
export const toolbarStyles = sheet((colors: BrandThemePack["colors"], height: number) => ({
  mainContainer: {
    backgroundColor: colors.toolbar_bg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: themeColors.darkBlue1,
    boxShadow: "0px 1px 1.41px rgba(0, 0, 0, 0.1)",
    zIndex: 1,
  },
  titleContainer: { flexDirection: "row", alignItems: "center", height },
  logoTouch: { flex: 1, height, justifyContent: "center" },
  actionContainer: { flexDirection: "row", alignItems: "center", height, paddingEnd: 10 },
  badgeContainer: {
    position: "absolute",
    top: 7,
    end: 3,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
    backgroundColor: colors.toolbar_counter_bg,
  },
  badgeText: {
    fontFamily: themeFonts.babasNeueRegular,
    fontSize: 10,
    lineHeight: 13,
    color: colors.toolbar_counter_text,
  },
}));
