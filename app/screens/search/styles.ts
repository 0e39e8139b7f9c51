/*
 * Builds the styles of the search page and of the occasions from a brand's colours and fonts. Both
 * sheets work out what differs between brands first, from the brand's key, and then use those
 * flags in plain style objects. The second also takes noResult, which changes nothing but the
 * title, and that for two brands only.
 */
import type { BrandColors, BrandFonts } from "../../theme/brands";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";

/**
 * The side margin throughout, but also the space above the occasions' title, so a change here
 * moves that title down as well.
 */
const EDGE = 20;
/**
 * Doesn't depend on the brand, so it stands outside the sheets. Both dividers spread it and add
 * their own space above.
 */
const line = { height: 1, marginHorizontal: EDGE, backgroundColor: themeColors.faintGray };

export const searchStyles = sheet((colors: BrandColors, fonts: BrandFonts, brandKey?: string) => {
  const isBold = brandKey === "gr" || brandKey === "nq";
  // Shared by the recent searches and the underlined words. Without `as const` the decoration
  // would be a mere string to TypeScript, which a text style doesn't accept.
  const word = {
    fontFamily: isBold ? fonts.bold : fonts.browseby,
    fontSize: 14,
    lineHeight: 24,
    color: colors.mainText,
    textDecorationLine: "underline",
  } as const;
  // The two headings spread it. The recent one adds no side margin, since recentContainer has it
  // already.
  const title = {
    marginTop: 20,
    fontFamily: fonts.font2,
    fontSize: 11,
    color: themeColors.textGray2,
  };
  // A recent search is 44 high: a line of 24 with 10 above and below it. A trending word gets only
  // 6, which makes 36.
  return {
    searchContainer: { paddingBottom: 40 },
    recentContainer: { marginHorizontal: EDGE },
    recentTitle: { ...title, marginBottom: 4 },
    // The cross stands at the edge, and the area around it beyond.
    historyContainer: { flexDirection: "row", alignItems: "center", marginEnd: -14 },
    historyRow: { flex: 1, paddingVertical: 10 },
    historyText: word,
    trendingText: { ...title, marginHorizontal: EDGE },
    recommendText: {
      marginTop: 2,
      marginHorizontal: EDGE,
      fontFamily: fonts.font1,
      fontSize: 12,
      color: colors.mainText,
    },
    typeContainer: { marginTop: 9 },
    typeofsearch: {
      marginHorizontal: EDGE,
      paddingVertical: 10,
      fontFamily: fonts.font2,
      fontSize: 14,
      color: colors.mainText,
    },
    trendingSubContainer: {
      flexDirection: "row",
      flexWrap: "wrap",
      alignItems: "center",
      marginTop: 4,
      marginHorizontal: EDGE,
    },
    trendingWord: { paddingVertical: 6 },
    trendingTitle: { fontFamily: fonts.font2, fontSize: 14, color: colors.mainText },
    underline: word,
    divider: { ...line, marginTop: 12 },
  };
});

/** Of the occasions and, on the page for a search without a result, of the rail above them too. */
export const occasionStyles = sheet(
  (colors: BrandColors, fonts: BrandFonts, brandKey?: string, noResult = false) => {
    const isQL = brandKey === "ql";
    const isLarge = isQL || brandKey === "znr";
    // "ql" has the large title on both pages, "znr" only where a search found nothing. The others
    // stay at 16 on a line of 22.
    const isLargeTitle = isQL || (isLarge && noResult);
    // On a screen 390 wide a tile is 145 for the two large brands and 120 for the rest. Side by
    // side, with 15 before the first and 10 after each, the third starts at 325 or 275 and is cut
    // off by the edge, which shows that the rail goes on.
    const width = isLarge ? W / 3 + 15 : W / 3 - 10;
    // Picture heights follow from the tile's width: 145 gives 195.75 and 120 gives 159.6.
    return {
      title: {
        marginTop: EDGE,
        marginHorizontal: EDGE,
        fontFamily: isQL && noResult ? fonts.font1 : fonts.browseText,
        fontSize: isLargeTitle ? 18 : 16,
        lineHeight: isLargeTitle ? 24 : 22,
        textAlign: isLarge && noResult ? "center" : "left",
        color: isLarge && noResult ? themeColors.textBlack : colors.mainText,
      },
      flatContainer: { marginTop: 15 },
      itemContainer: { flexDirection: "row", alignItems: "center", marginTop: 15 },
      itemImage: {
        width: 80,
        height: 62,
        marginStart: EDGE,
        backgroundColor: colors.productImageBackground,
      },
      itemTitle: {
        flex: 1,
        marginStart: 19,
        fontFamily: fonts.browsesubText,
        fontSize: isQL ? 16 : 14,
        color: colors.mainText,
      },
      next: { marginEnd: 18 },
      divider: { ...line, marginTop: 15 },

      trendingContainer: { marginTop: 20, marginBottom: isQL ? 40 : 10 },
      trendingTitle: {
        marginHorizontal: EDGE,
        fontFamily: fonts.font1,
        fontSize: isLarge ? 18 : 16,
        textAlign: isLarge ? "center" : "left",
        color: colors.mainText,
      },
      trendingFlatlist: { paddingStart: 15, paddingEnd: 24 },
      trendingItemContainer: {
        width,
        marginTop: isQL ? 25 : 20,
        marginEnd: 10,
        alignItems: "center",
      },
      trendingImage: {
        width,
        height: width * (isLarge ? 1.35 : 1.33),
        backgroundColor: colors.placeholder,
      },
      itemTrendingTitle: {
        marginTop: 10,
        marginHorizontal: 10,
        fontFamily: isQL ? fonts.font2 : fonts.font1,
        fontSize: isLarge ? 12 : 14,
        lineHeight: 16,
        textAlign: "center",
      },
    };
  },
);
