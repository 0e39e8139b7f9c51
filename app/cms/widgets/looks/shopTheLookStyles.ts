/*
 * Builds two style sheets for a shop-the-look section, one with the common layout and one with the
 * variants of single brands. Helpers for texts, squares, pictures and button boxes keep the
 * entries short, and an entry changes a helper's result by setting properties after the spread.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Sets no line height, so entries that need a fixed one add it after the spread. The colour falls
 * back to black.
 */
const text = (fontFamily: string, fontSize: number, color: string = c.black): TextStyle => ({
  fontFamily,
  fontSize,
  textAlign: "center",
  color,
});
const square = (side: number, borderRadius = 0) => ({ width: side, height: side, borderRadius });
/**
 * The placeholder colour fills the square as long as no picture covers it.
 */
const picture = (side: number, borderRadius = 0) => ({
  ...square(side, borderRadius),
  backgroundColor: c.placeholder,
});
/**
 * Centring the box on the cross axis keeps it from stretching over the whole width, so it is only
 * as wide as its content and padding.
 */
const box = (backgroundColor: string, borderRadius: number): ViewStyle => ({
  alignSelf: "center",
  borderRadius,
  backgroundColor,
});

/** What the four oldest brands share. */
export const shopTheLook = sheet(() => ({
  container: { marginVertical: 20 },
  containerWc: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 5 },
  titleRecommendedWc: { ...text(f.cabin_bold, 18), flexShrink: 1, textTransform: "uppercase" },
  contentContainer: { paddingStart: 20 },
  imageContainer: { marginEnd: 10, marginVertical: 15 },
  itemImage: picture(W * 0.75 - 85, 15),
  shareIcon: square(30, 15),
  border: { alignSelf: "center", borderBottomWidth: 1 },
}));

/** What each of them has instead, and Zennor's button. */
export const shoptheLookStyle = sheet(() => {
  // The padding sits on the text and not on the box around it, so the box gets its size from the
  // text. The microsite variant copies this object and changes only the colour, which keeps both
  // buttons equally large.
  const textStyle = {
    ...text(f.interMedium, 12, c.bn_night_blue),
    paddingVertical: 15,
    paddingHorizontal: 80,
  };
  // With W at 400, imagestyle has a side of 300 and imagestyleDV one of 215. The latter equals the
  // shared picture in size but has sharp corners, as its radius falls back to 0.
  return {
    titlestyle: text(f.interBold, 21, c.bn_night_blue),
    textStyle,
    titlestyleMicro: { ...textStyle, color: c.white },
    bntextcontainer: box(c.bn_yellow, 10),
    bntextcontainerMicro: box(c.bn_night_blue, 10),
    imagestyle: picture(W * 0.75, 15),
    containerBN: { marginVertical: 30 },

    nqtextcontainer: { ...text(f.lato_bold, 14), lineHeight: 21 },

    titlestyleDV: {
      ...text(f.kaiseitokuminRegular, 18),
      marginHorizontal: 20,
      lineHeight: 26,
      textAlign: "left",
    },
    imagestyleDV: picture(W * 0.75 - 85),
    dvtextcontainer: { marginTop: 5, marginHorizontal: 20, borderWidth: 1 },
    shopall: { ...text(f.openSansSemiBold, 12, c.textBlack3), marginVertical: 12 },
    containerDV: { marginTop: 20, marginBottom: 30 },

    titlestyleGr: text(f.oswaldRegular, 18),
    grtextcontainer: box(c.black, 5),
    buttonStyle: {
      ...text(f.oswaldMedium, 12, c.gr_gold),
      paddingVertical: 10,
      paddingHorizontal: 35,
      textTransform: "uppercase",
    },
    containerGR: { marginVertical: 40 },

    btnViewZNR: { ...box(c.black, 18), paddingVertical: 8, paddingHorizontal: 40 },
    btnTextZNR: {
      ...text(f.din_nextlt_pro_bold, 11, c.white),
      lineHeight: 16,
      letterSpacing: 0.35,
      textTransform: "uppercase",
    },
  };
});
