import type { BrandColors, BrandFonts } from "../../theme/brands";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";

// Quillan's own widgets.

export const shopTheLook = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  textTitle: {
    marginBottom: 20,
    fontFamily: fonts.font1,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    textTransform: "uppercase",
    color: c.black,
  },
  container: { marginVertical: 30 },
  contentContainer: { marginVertical: 30, paddingStart: 20 },
  imageContainer: { marginEnd: 12 },
  animatedLine: { borderRadius: 8, backgroundColor: c.ql_orange },
  scrollcolor: {
    width: W - 40,
    alignSelf: "center",
    marginBottom: 30,
    borderRadius: 8,
    backgroundColor: c.lightGray2,
  },
  swiperContainer: { width: W - 40, alignSelf: "center" },
  imageWrapper: { height: W * 0.8, backgroundColor: colors.productImageBackground },
  titleConatiner: { height: 100, justifyContent: "center", backgroundColor: c.ql_orange },
  imageTitle: {
    fontFamily: fonts.font1,
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
    color: c.white,
  },
  itemImage: {
    width: W / 2 + 20,
    height: W * 0.8,
    borderRadius: 12,
    backgroundColor: colors.productImageBackground,
  },
  textCtaContainer: {
    alignSelf: "center",
    minWidth: 150,
    marginBottom: 20,
    borderRadius: 8,
    backgroundColor: c.ql_orange,
  },
  textCtaLable: {
    marginHorizontal: 25,
    paddingVertical: 15,
    fontFamily: fonts.font1,
    fontSize: 16,
    textTransform: "uppercase",
    color: colors.primary,
  },
  shareIcon: { width: 30, height: 30, borderRadius: 5 },
}));
