import type { TextStyle, ViewStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";

// What the sheets of blocks are made of.

export const text = (
  fontFamily: string | undefined,
  fontSize: number,
  color: string | undefined,
  more?: TextStyle,
): TextStyle => ({ fontFamily, fontSize, color, ...more });

export const centred = (...[font, size, color, more]: Parameters<typeof text>) =>
  text(font, size, color, { textAlign: "center", ...more });

export const box = (width: number, height: number, borderRadius = 0) => ({
  width,
  height,
  borderRadius,
  backgroundColor: c.placeholder,
});
export const circle = (size: number) => box(size, size, size / 2);

export const rail = (gap: number, paddingHorizontal = 20): ViewStyle => ({
  gap,
  paddingHorizontal,
});

/** Tiles of different widths, in rows. */
export const wrapping: ViewStyle = {
  flexDirection: "row",
  flexWrap: "wrap",
  justifyContent: "space-between",
};

/** Of texts on the lower edge of a picture: the shade begins above them. */
export const shaded = (paddingBottom: number): ViewStyle => ({
  paddingTop: 36,
  paddingHorizontal: 10,
  paddingBottom,
});

/** For a shade over all of the picture. */
export const overAll: ViewStyle = { top: 0, justifyContent: "flex-end" };

/** Of light texts on a picture that has little or no shade. */
export const glow: TextStyle = {
  textShadowColor: c.transparentBlack7,
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 6,
};

/** Of a text that stands alone on the lower edge. */
export const onFoot = (bottom: number): TextStyle => ({
  position: "absolute",
  start: 16,
  end: 16,
  bottom,
});

export const button = (backgroundColor: string | undefined, borderRadius: number): ViewStyle => ({
  minHeight: 40,
  justifyContent: "center",
  paddingHorizontal: 24,
  borderRadius,
  backgroundColor,
});

/**
 * Of a text with lines no higher than its letters. A phone draws nothing outside a text's box: this gives the tails
 * under the last line room in it, and moves nothing.
 */
export const withTails: TextStyle = { paddingBottom: 16, marginBottom: -16 };

export const upper = { textTransform: "uppercase" } as const;
export const capitalised = { textTransform: "capitalize" } as const;

export const headingBN = centred(f.interBold, 21, c.bn_night_blue, {
  marginHorizontal: 20,
  marginBottom: 20,
});
export const headingKLV = text(f.neue_plak_bold, 24, c.klv_navy_blue, {
  marginHorizontal: 20,
  lineHeight: 32,
});
export const headingTLM = centred(f.avenir_next_lt_pro_bold, 21, c.tlm_navy_blue, {
  marginHorizontal: 25,
});
export const textTLM = centred(f.avenir_next_lt_pro_medium, 16, c.tlm_black_neutral, {
  marginTop: 8,
  marginHorizontal: 25,
  lineHeight: 22,
});

/** Kelvo's title and text on a picture. */
export const shoutKLV = (color: string, textAlign: TextStyle["textAlign"] = "left") => ({
  title: text(f.neue_plak_condensed_extraBlack, 52, color, {
    lineHeight: 52,
    textAlign,
    ...withTails,
  }),
  contentText: text(f.neue_plak_narrow_light, 18, color, {
    marginTop: 5,
    lineHeight: 20,
    textAlign,
  }),
});

/** Of the bar under a rail. */
export const track: ViewStyle = { marginTop: 20, marginHorizontal: 20, borderRadius: 1 };

/** The innerwear line's black button. */
export const buttonGRIW = {
  cta: {
    ...button(c.black, 5),
    alignSelf: "center",
    marginTop: 14,
    marginBottom: 20,
    paddingHorizontal: 12,
  },
  ctaText: centred(f.oswaldMedium, 12, c.gr_gold, upper),
} as const;
export const HELD_GRIW = { underlayColor: c.gr_brown, underlayTextColor: c.black };
export const HELD_NQ = { underlayColor: c.nq_red, underlayTextColor: c.white };
