/*
 * Makes the style sheet of the landing page blocks from two theme fonts. A helper supplies the
 * centred black texts, and entries that differ override its result after the spread.
 */
import { capitals, centred, type Fonts } from "../../../components/madeToOrder/look";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { black, white } = themeColors;
/**
 * "as const" keeps textAlign a literal, which the text styles require. The side margin of 20 is
 * part of each text; the narrower rows reduce it to 10.
 */
const text = (fontFamily: string, fontSize: number, lineHeight: number) =>
  ({
    fontFamily,
    fontSize,
    lineHeight,
    color: black,
    textAlign: "center",
    marginHorizontal: 20,
  }) as const;

/**
 * The gap of 14 in block spaces its children, so they need no vertical margins; alone is for a
 * button outside such a block and has its own. In a parent 400 wide, wide leaves 360 for the text
 * and narrow 240.
 */
export const CSLandingStyles = sheet(({ font1, font2 }: Fonts) => ({
  block: { paddingVertical: 20, gap: 14 },
  title: text(font1, 20, 26),
  text: text(font2, 14, 20),
  large: text(themeFonts.openSansRegular, 20, 28),
  logo: { alignSelf: "center" },
  wide: { marginHorizontal: 20 },
  narrow: { marginHorizontal: 80 },
  button: {
    ...centred,
    alignSelf: "center",
    width: "80%",
    height: 50,
    borderWidth: 1,
    borderColor: black,
    backgroundColor: white,
  },
  alone: { marginVertical: 20 },
  buttonText: capitals(font1, 16),
  pictured: { paddingTop: 0, backgroundColor: themeColors.secondaryWhite },

  row: { flexDirection: "row", height: 250 },
  half: { flex: 1 },
  rowTexts: { flex: 1, justifyContent: "center", gap: 10 },
  rowText: { ...text(font1, 14, 20), marginHorizontal: 10 },
  card: { marginVertical: 2.7, justifyContent: "flex-end" },
  bar: { ...centred, height: 88, backgroundColor: themeColors.bgColorSize },
  barText: { ...capitals(themeFonts.heebo_bold, 21), lineHeight: 25, color: white },
  tile: { height: 267, backgroundColor: themeColors.whitishcream },

  dots: { position: "absolute", start: 0, end: 0, alignItems: "center" },
}));
