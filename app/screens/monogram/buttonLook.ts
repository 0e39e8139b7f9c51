import { themeColors as colors } from "../../theme/palette";

type Look = { backgroundColor: string; color: string };

const LOOKS: Partial<Record<string, Look>> = {
  gr: { backgroundColor: colors.black, color: colors.gr_gold },
  bn: { backgroundColor: colors.bn_yellow, color: colors.textBlack },
  nq: { backgroundColor: colors.nq_dark_blue, color: colors.textWhite },
};
const OTHERS: Look = { backgroundColor: colors.gr_gold, color: colors.textWhite };

/** The main button of a brand's monogram screens. */
export const buttonLook = (brandKey = "") => LOOKS[brandKey] ?? OTHERS;
