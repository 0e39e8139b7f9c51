import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

const text = {
  fontFamily: themeFonts.heebo,
  fontSize: 14,
  lineHeight: 24,
  color: themeColors.black,
};

/** What all help pages are set in. They look alike in every brand. */
export const helpStyles = StyleSheet.create({
  fill: { flex: 1 },
  inset: { marginHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  text,
  heading: { ...text, fontSize: 18, lineHeight: 26, textAlign: "center" },
  centred: { textAlign: "center" },
  link: { textDecorationLine: "underline", textTransform: "uppercase" },
  bannerTitle: {
    ...text,
    fontSize: 21,
    lineHeight: 30,
    textAlign: "center",
    color: themeColors.white,
  },
  /** Keeps white texts readable on any picture. */
  shade: { flex: 1, justifyContent: "center", padding: 20, backgroundColor: "rgba(0, 0, 0, 0.45)" },
});
