import type { BrandKey } from "../app/config/brandKeys";
import { themeColors as c } from "../app/theme/palette";

/** The icon and start screen of each build: their ground, then the colours of the mark's parts. */
export const ICON_COLORS: Record<BrandKey | "all", [ground: string, ...parts: string[]]> = {
  all: [c.black, c.white],
  bn: [c.bn_night_blue, c.white, c.bn_yellow],
  tlm: [c.white, c.tlm_navy_blue, c.tlm_lava_red],
  znr: [c.znr_main_yellow, c.znr_black],
  dv: [c.white, c.black, c.dv_copper_gold],
  nq: [c.nq_green, c.white, c.white],
  klv: [c.white, c.klv_navy_blue, c.klv_red],
  ql: [c.white, c.ql_black, c.ql_orange],
  gr: [c.black, c.gr_gold],
};
