/*
 * Builds the looks of the intro, the bar, the notices and the service sheet from the fonts of a
 * brand. They are meant to be layered: a component puts the general text or icon style first and a
 * special one after it, and the later one wins. What floats above the bar measures its distance
 * from overlayHeight, so a new height moves the notices along with it.
 */
import type { getBrandFonts } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { overlayHeight } from "./tiles";

/** Opaque: the page's own texts lie beneath. */
const DARK = "#141414";
/**
 * Fills the nearest positioned parent. It is spread into the celebration and the sheet, and used
 * as it is for the confetti, which thereby lies behind the gift box without pushing it aside.
 */
const whole = { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 } as const;

/**
 * The alert stands at 230 + 25 = 255 from the bottom, clear of a bar of the usual height. The
 * celebration's bottom padding of 230 centres its content in the space above the bar. Both ignore
 * touches, so the tiles beneath stay usable. A tile takes 25% of the width, hence four to a row,
 * and closeIcon narrows the icon from 35 to 25 but keeps its height.
 */
export const eanViewStyles = sheet(({ font1, font3 }: ReturnType<typeof getBrandFonts>) => ({
  text: { fontFamily: font3, fontSize: 12, textAlign: "center", color: themeColors.white },
  /** A picture that is still to come shows no grey box on the dark bar. */
  icon: { width: 35, height: 25, backgroundColor: "transparent" },

  bar: { position: "absolute", bottom: 0, start: 0, end: 0, backgroundColor: DARK },
  header: { marginHorizontal: 44, paddingVertical: 16 },
  close: { position: "absolute", top: 0, end: 0, padding: 10 },
  closeIcon: { width: 25 },
  tiles: { flexDirection: "row", flexWrap: "wrap" },
  tile: { width: "25%", minHeight: 86, alignItems: "center", gap: 8, padding: 6 },
  benefits: {
    position: "absolute",
    bottom: 15,
    end: 15,
    alignItems: "center",
    gap: 4,
    padding: 10,
    borderRadius: 12,
    backgroundColor: DARK,
  },
  benefitsIcon: { width: 42, height: 42 },

  alert: {
    position: "absolute",
    bottom: overlayHeight + 25,
    start: 20,
    end: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    padding: 12,
    borderRadius: 6,
    backgroundColor: DARK,
    pointerEvents: "none",
  },
  message: { flexShrink: 1, fontSize: 14 },
  symbol: { fontFamily: font1, fontSize: 16 },
  celebration: {
    ...whole,
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: overlayHeight,
    backgroundColor: "rgba(0, 0, 0, 0.7)",
    pointerEvents: "none",
  },
  confetti: whole,
  giftBox: { width: 200, height: 200 },
  points: {
    marginHorizontal: 20,
    padding: 12,
    borderRadius: 6,
    fontSize: 20,
    backgroundColor: DARK,
  },

  sheet: { ...whole, backgroundColor: themeColors.white },
  sheetClose: { alignSelf: "flex-end", margin: 6 },
  sheetBody: { alignItems: "center", paddingHorizontal: 40, paddingVertical: 30 },
  sheetTitle: { fontFamily: font1, fontSize: 18, color: themeColors.black },
  sheetPicture: { width: 150, height: 150, marginVertical: 50 },
  sheetText: { fontSize: 14, lineHeight: 20, color: themeColors.black },
  sheetButton: { marginTop: 40, paddingHorizontal: 30, borderRadius: 0 },
  sheetButtonText: { fontFamily: font1 },
}));
