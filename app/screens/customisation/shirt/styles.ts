/*
 * Builds the styles of the shirt's own steps and of a full page with one large picture, as a
 * function of the fonts. Sizes that depend on H are worked out once, when the module loads.
 */
import { capitals, centred, type Fonts } from "../../../components/madeToOrder/look";
import { H } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

const { black, white } = themeColors;

/**
 * The card has a transparent border of the same width as the chosen one, so choosing it moves
 * nothing. The magnifier is 44 square, and its margin of -22 pulls it back by half from the 50%
 * points to the centre. Heights have a floor: with H at 600 a card would be 240 and gets 300, and
 * with H at 800 it is 320.
 */
export const shirtStyles = sheet(({ font1, font3 }: Fonts) => ({
  fill: { flex: 1 },
  name: capitals(font1, 12),
  tick: { ...centred, width: 30, height: 30, borderRadius: 15, backgroundColor: black },

  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: 18,
    marginHorizontal: "7%",
  },
  cell: { width: 150, maxWidth: "48%", gap: 6 },
  tile: { aspectRatio: 1, borderWidth: 1, borderColor: "#707070" },
  tileChosen: { borderWidth: 2.5, borderColor: black },
  corner: { position: "absolute", top: 6, end: 6, pointerEvents: "none" },
  zoom: { ...centred, width: 44, height: 44 },
  // The magnifier in the middle of a tile. A tap beside it picks the colour.
  tileZoom: { position: "absolute", top: "50%", start: "50%", margin: -22 },

  card: {
    width: "80%",
    height: Math.max(300, H / 2.5),
    alignSelf: "center",
    borderWidth: 2,
    borderColor: themeColors.transparent,
  },
  cardChosen: { borderColor: black },
  cardTop: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  select: { ...centred, height: 44, backgroundColor: black },
  selectText: { ...capitals(font3, 14), color: white },
  arrow: { borderRadius: 20, backgroundColor: white, boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.3)" },
  arrowAtEnd: { opacity: 0.2, pointerEvents: "none" },

  page: { flex: 1, backgroundColor: white },
  bar: { flexDirection: "row", alignItems: "center", height: 52 },
  title: { ...capitals(font1, 16), flex: 1, textAlign: "left" },
  stage: { flex: 1, justifyContent: "center" },
  large: { width: "90%", height: H * 0.55, alignSelf: "center" },
  largeName: { ...capitals(font1, 14), marginTop: 12 },

  shot: { height: Math.max(230, H * 0.36) },
}));
