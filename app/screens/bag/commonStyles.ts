import type { TextStyle } from "react-native";
import { AppConstants } from "../../config/appConstants";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

// The bag looks the same in every brand.

/** A text of the bag. */
export const text = (
  fontSize: number,
  fontFamily = themeFonts.heebo,
  color = themeColors.textBlack,
): TextStyle => ({ fontFamily, fontSize, color });

export const row = { flexDirection: "row", alignItems: "center" } as const;
export const ends = { ...row, justifyContent: "space-between" } as const;
export const LINE = { height: 1, backgroundColor: themeColors.transparentBlack2 };

export const PICTURE = {
  width: 100,
  height: 100 * AppConstants.PRODUCT_IMAGE_SCALE,
  borderRadius: 3,
  backgroundColor: themeColors.placeholder,
};

/** A black button, and its label. */
export const BUTTON = {
  height: 40,
  alignSelf: "center",
  justifyContent: "center",
  borderRadius: 10,
  backgroundColor: themeColors.black,
} as const;
export const BUTTON_TEXT = text(14, themeFonts.heebo_medium, themeColors.white);

/** The title of a rail or a section that stands by itself. */
export const TITLE: TextStyle = {
  ...text(21, themeFonts.heebo_medium),
  textAlign: "center",
  textTransform: "uppercase",
};

/** For amounts that may still change, and rows that are being removed. */
export const PENDING = { opacity: 0.4 };
