import type { BrandColors } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

// Kelvo's own widgets.

export const shopTheLook = sheet((colors: BrandColors) => ({
  textTitle: {
    marginTop: 30,
    marginBottom: 20,
    marginHorizontal: 20,
    fontFamily: f.neue_plak_bold,
    fontSize: 26,
    lineHeight: 35,
    color: c.white,
  },
  container: { marginVertical: 40, backgroundColor: c.klv_navy_blue },
  contentContainer: { paddingStart: 20 },
  imageContainer: { marginEnd: 12, marginBottom: 40 },
  itemImage: {
    width: W / 2 + 10,
    height: W * 0.9 - 50,
    borderRadius: 8,
    backgroundColor: colors.productImageBackground,
  },
  iconImage: { top: 15, end: 15, width: 30, height: 30, borderRadius: 3 },
  textCtaContainer: { alignSelf: "center", marginHorizontal: 20, marginBottom: 40 },
}));
