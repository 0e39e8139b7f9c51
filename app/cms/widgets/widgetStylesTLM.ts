import type { BrandColors, BrandFonts } from "../../theme/brands";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";

// Tolmere's own widgets.

export const shopTheLook = sheet((fonts: BrandFonts, colors: BrandColors) => ({
  textTitle: {
    marginBottom: 20,
    fontFamily: fonts.font4,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    textTransform: "uppercase",
    color: c.tlm_navy_blue,
  },
  container: { marginBottom: 20 },
  contentContainer: { marginTop: 20, paddingStart: 20 },
  imageContainer: { marginEnd: 12, marginBottom: 30 },
  swiperContainer: { alignSelf: "center" },
  imageWrapper: { height: W * 0.9 + 100, backgroundColor: colors.productImageBackground },
  imageTitle: {
    position: "absolute",
    start: 40,
    end: 40,
    bottom: 60,
    fontFamily: fonts.specialfont,
    fontSize: 18,
    lineHeight: 25,
    textAlign: "center",
    color: c.white,
  },
  dotContainer: { position: "absolute", start: 0, end: 0, bottom: 10 },
  dotStyleTLM: { width: 8, height: 8, backgroundColor: c.nq_transparent },
  // The brand's blue is lost on its pictures.
  activestyleTLM: { width: 25, height: 7, backgroundColor: c.white },
  itemImage: {
    width: W / 2 + 10,
    height: W * 0.9 - 125,
    backgroundColor: colors.productImageBackground,
  },
  iconImage: { width: 36, height: 36, borderRadius: 20 },
  textCtaContainer: { alignSelf: "center", minWidth: 150, marginHorizontal: 20, marginBottom: 20 },
  textCtaLable: {
    marginVertical: 12,
    marginHorizontal: 25,
    fontFamily: fonts.font3,
    fontSize: 12,
    textTransform: "uppercase",
  },
}));
