/*
 * Builds the styles of a block with titles, a search field and a logo, for one brand at a time.
 * The tables at the top hold only the exceptions, and a brand without an entry gets the default
 * written beside the look-up. Ink, surface, padding and the small text are worked out first, and
 * the styles then share them.
 */
import type { TextStyle } from "react-native";
import type { BrandColors } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/** The colour of texts on the brand's surface. */
export const inkOf = (brand: string) => (brand === "bn" ? c.bn_night_blue : c.white);

const SURFACE: { readonly [brand: string]: string } = {
  bn: c.bn_yellow,
  dv: c.black,
  gr: c.black,
  klv: c.klv_navy_blue,
};
/**
 * The typeface of labels, errors and the link text, except that showMe sets nq back to
 * interMedium.
 */
const LABEL: { readonly [brand: string]: string } = {
  nq: f.cabin,
  ql: f.roboto_condensed_regular,
  znr: f.din_nextlt_pro_medium,
};
const PADDING: { readonly [brand: string]: readonly [above: number, below: number] } = {
  nq: [39, 26],
  ql: [0, 30],
};

export const homeStoreBlockStyles = sheet((colors: BrandColors, brand: string) => {
  // One colour serves the headings, the small texts, the typed text and the border of the search
  // box, so they change together.
  const color = inkOf(brand);
  const backgroundColor = SURFACE[brand] ?? colors.containerColor;
  // Both paddings are set as a pair: nq gets 39 and 26, an unlisted brand 44 and 30. The logo uses
  // the lower one again as a negative margin, which cancels the container's padding and lets it
  // touch the bottom edge. Its end margin of -20 does the same for the horizontal padding.
  const [paddingTop, paddingBottom] = PADDING[brand] ?? [44, 30];
  const small: TextStyle = { fontFamily: LABEL[brand] ?? f.interMedium, fontSize: 12, color };
  // The line height follows from the size: 21 gives 28, and any other size, such as the 26 of ql,
  // gives 32.
  const heading = (fontFamily: string, fontSize = 21): TextStyle => ({
    fontFamily,
    fontSize,
    lineHeight: fontSize === 21 ? 28 : 32,
    color,
  });
  return {
    container: { paddingTop, paddingBottom, paddingHorizontal: 20 },
    mainContainerView: { backgroundColor },
    mainContainerView1: { paddingBottom: 50, backgroundColor },
    titleTextBN: heading(f.interBold),
    titleTextNQ: heading(f.cabin_bold),
    titleTextQL: heading(f.akshar_bold, 26),
    titleTextZNR: { ...heading(f.din_nextlt_pro_bold), textTransform: "uppercase" },
    subTitleTextBN: heading(f.cabin),
    subTitleTextNQ: heading(f.cabin),
    subTitleTextQL: heading(f.akshar_bold, 26),
    subTitleTextznr: heading(f.din_nextlt_pro_medium),
    fieldLabelText: {
      ...small,
      paddingTop: 24,
      textTransform: brand === "nq" ? "uppercase" : "none",
    },
    searchBox: {
      flexDirection: "row",
      alignItems: "center",
      minHeight: 50,
      marginTop: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: color,
    },
    field: { flex: 1, borderWidth: 0, backgroundColor: c.fullTransparent, outlineWidth: 0, color },
    storeerror: { ...small, marginTop: 6, lineHeight: 21 },
    showmeStyle: {
      marginTop: 16,
      paddingVertical: 3,
      borderBottomWidth: 1,
      borderColor: { nq: c.white, ql: colors.counterColor }[brand] ?? colors.errorColor,
    },
    showMe: {
      ...small,
      fontFamily: brand === "nq" ? f.interMedium : small.fontFamily,
      letterSpacing: 0.6,
    },
    // In the corner of the block.
    logoImage: {
      width: W / 3.5,
      height: W / 2.8,
      marginTop: 16,
      marginBottom: -paddingBottom,
      marginEnd: -20,
      borderTopLeftRadius: 8,
    },
  };
});
