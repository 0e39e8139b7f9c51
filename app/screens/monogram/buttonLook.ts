/*
 * Gives the background, text colour and corner radius of the main button for a brand key.
 */
import { themeColors as colors } from "../../theme/palette";

type Look = { backgroundColor: string; color: string; borderRadius: number };

const LOOKS: Partial<Record<string, Look>> = {
  gr: { backgroundColor: colors.black, color: colors.gr_gold, borderRadius: 6 },
  bn: { backgroundColor: colors.bn_yellow, color: colors.textBlack, borderRadius: 10 },
  nq: { backgroundColor: colors.nq_dark_blue, color: colors.textWhite, borderRadius: 8 },
};
/**
 * Used for a brand without an entry above, such as dv, which so gets a gold button with square
 * corners.
 */
const OTHERS: Look = { backgroundColor: colors.gr_gold, color: colors.textWhite, borderRadius: 0 };

/** The main button of a brand's monogram screens. */
export const buttonLook = (brandKey = "") => LOOKS[brandKey] ?? OTHERS;
