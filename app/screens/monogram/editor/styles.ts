/*
 * Holds the look of the monogram editor, from the close-up down to the buttons. A few shared
 * pieces for rows, centring, text and circles are spread into the entries, which then override
 * single properties, so the spread has to come first. bold and plain are exported for text of
 * other sizes.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

const { black, white, brightgreen2: green, znr_light_gray: line } = themeColors;
/**
 * Without as const the values would widen to string and no longer fit the style types once they
 * are spread.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const centred = { alignItems: "center", justifyContent: "center" } as const;
/**
 * Sets black as well, so an entry in another colour has to name it after the spread, as hint and
 * error do.
 */
export const bold = (fontSize: number) => ({
  fontFamily: themeFonts.lato_bold,
  fontSize,
  color: black,
});
/**
 * Takes size and colour from bold and replaces only the family.
 */
export const plain = (fontSize: number) => ({
  ...bold(fontSize),
  fontFamily: themeFonts.lato_regular,
});
/**
 * Half the size as radius makes a circle: round(45) is 45 wide and high with a radius of 22.5.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/**
 * Entries such as ringChosen, cardChosen, light and filled hold a single property and are meant to
 * follow a base style in an array. The ring has a transparent border from the start, so choosing a
 * colour changes no sizes. Inside its border of 1.5 it is 42 wide, which leaves 3.5 on each side
 * of the 35 wide disc.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  preview: { ...centred, backgroundColor: themeColors.lightestgray },
  zoom: { width: "70%", height: "100%", backgroundColor: themeColors.transparent },
  panel: { margin: 10, padding: 14, gap: 18, borderWidth: 1, borderColor: line },

  title: bold(14),
  text: plain(14),
  hint: { ...plain(12), color: themeColors.black2 },
  error: { ...plain(12), color: themeColors.red },
  large: bold(18),
  light: { color: white },
  filled: { backgroundColor: black },
  underlined: { textDecorationLine: "underline" },
  faded: { opacity: 0.4 },

  offer: {
    ...row,
    flexWrap: "wrap",
    gap: 8,
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderColor: line,
  },
  badge: {
    ...plain(11),
    color: green,
    lineHeight: 20,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: green,
  },
  free: { marginStart: "auto", color: green },
  struck: { textDecorationLine: "line-through" },

  row: { flexDirection: "row" },
  initials: { width: "60%", gap: 8 },
  input: {
    ...plain(18),
    width: "50%",
    height: 45,
    textAlign: "center",
    borderWidth: 1,
    borderColor: themeColors.black2,
  },
  style: { width: "40%", textAlign: "right" },

  block: { gap: 8 },
  font: { ...row, gap: 10, height: 40 },
  fontMark: { ...round(15), borderWidth: 1, borderColor: black },
  fontSample: { width: 170, height: 25, justifyContent: "center" },
  colours: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
  colour: { minWidth: 55, alignItems: "center", gap: 4 },
  ring: { ...round(45), ...centred, borderWidth: 1.5, borderColor: themeColors.transparent },
  ringChosen: { borderColor: black },
  disc: { ...round(35), borderWidth: 1, borderColor: themeColors.lightGray },
  colourName: { ...bold(14), textTransform: "capitalize" },
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-evenly", rowGap: 10 },
  card: { width: 130, height: 185, borderWidth: 1, borderColor: line },
  cardChosen: { borderColor: "#707070" },
  cardPicture: { ...centred, flex: 1 },
  tick: { position: "absolute", top: 4, end: 4 },
  caption: { ...centred, height: 35 },

  clear: { alignSelf: "center", padding: 8 },
  marks: { justifyContent: "center" },
  actions: { ...row, justifyContent: "space-evenly", height: 60 },
  button: { ...centred, width: 122, height: 40, borderRadius: 4 },
  back: { borderWidth: 1, borderColor: black },
  buttonText: bold(16),
});
