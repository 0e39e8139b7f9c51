import { drawing } from "../logos/drawing";

/** A cut stone, lit from the upper left. */
const diamond = (light: string, bright: string, deep: string, dark: string) =>
  drawing(24, 24, [
    ["M6.5 4h11l-2 5.5h-7Z", light],
    ["M6.5 4L2 9.5h6.5ZM8.5 9.5h7L12 21Z", bright],
    ["M17.5 4L22 9.5h-6.5ZM2 9.5h6.5L12 21Z", deep],
    ["M15.5 9.5H22L12 21Z", dark],
  ]);

/** The tiers of the loyalty programme. */
export const CLASSIC_DIAMOND = diamond("#f1f3f5", "#d3d8dd", "#aeb5bc", "#868e96");
export const GOLD_DIAMOND = diamond("#f8e0a0", "#e6b84c", "#c59a37", "#94701f");
export const PLATINUM_DIAMOND = diamond("#cdd6e8", "#8f9dc0", "#55648c", "#262f55");
