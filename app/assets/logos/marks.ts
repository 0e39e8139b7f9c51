/*
 * Turns each brand's emblem into a one-colour drawing.
 */
import { drawing } from "./drawing";
import { EMBLEMS } from "./emblems";

/**
 * The parts become one path without a colour of its own, so the colour is the caller's fill.
 */
const mark = (parts: string[]) => drawing(24, 24, [[parts.join("")]]);

export const IC_LOGO = mark(EMBLEMS.bn);
export const IC_NQ_SMALL = mark(EMBLEMS.nq);

export const brandMarks = {
  bn: IC_LOGO,
  tlm: mark(EMBLEMS.tlm),
  znr: mark(EMBLEMS.znr),
  dv: mark(EMBLEMS.dv),
  nq: IC_NQ_SMALL,
  klv: mark(EMBLEMS.klv),
  ql: mark(EMBLEMS.ql),
  gr: mark(EMBLEMS.gr),
};
