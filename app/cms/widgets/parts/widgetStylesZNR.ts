import type { BrandColors } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

// Zennor's own widgets.

export const shopTheLook = sheet((colors: BrandColors) => ({
  textTitle: {
    fontFamily: f.din_nextlt_pro_bold,
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
    color: c.black,
  },
  container: { marginBottom: 40 },
  contentContainer: { paddingStart: 20 },
  imageContainer: { marginEnd: 10, marginTop: 20, marginBottom: 30 },
  itemImage: {
    width: W * 0.75 - 70,
    height: W * 0.75 - 70,
    borderRadius: 10,
    backgroundColor: colors.productImageBackground,
  },
  shareIcon: { width: 30, height: 30, borderRadius: 5 },
}));
