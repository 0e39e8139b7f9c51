import type { BrandColors } from "../../../theme/brands";
import { W } from "../../../theme/metrics";
import { sheet } from "../../../theme/sheet";

/** Of pictures and films with texts under them, and of the dots of paged rows. */
export const subBannersStyle = sheet((colors: BrandColors) => ({
  videoViewContainer: { marginTop: "5%" },
  videoView: { height: (W * 13) / 16, backgroundColor: colors.placeholder },
  weddingImageView: { height: W * 1.5, backgroundColor: colors.placeholder },
  aboutUsTouch: {
    marginHorizontal: 20,
    marginBottom: 40,
    borderWidth: 1,
    borderColor: colors.mainText,
  },
  carouselSBL: { flexDirection: "row", justifyContent: "center", gap: 10, marginTop: 13 },
  viewStyle: { width: 6, height: 6, borderRadius: 3 },
}));
