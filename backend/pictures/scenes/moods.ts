import type { BrandKey } from "../../../app/config/brandKeys";

/** Colours that a brand's banners are built from: walls, an accent, and what stands out on it. */
export interface Mood {
  walls: [string, string, string];
  accent: string;
  ink: string;
}

export const MOODS: Record<BrandKey, Mood> = {
  bn: { walls: ["#0e3051", "#dfe7ef", "#f3efe6"], accent: "#ffdf00", ink: "#0e3051" },
  tlm: { walls: ["#afcdd7", "#e9eef0", "#315470"], accent: "#182c52", ink: "#182c52" },
  znr: { walls: ["#f8f02d", "#f2f2f2", "#111111"], accent: "#ef5f96", ink: "#111111" },
  dv: { walls: ["#ece3d2", "#3a2a1c", "#d9c9ad"], accent: "#af7834", ink: "#3a2a1c" },
  nq: { walls: ["#dfe2d6", "#00734a", "#efe7d6"], accent: "#c9252c", ink: "#16325c" },
  klv: { walls: ["#b6bdc6", "#0c2340", "#efeeea"], accent: "#c40c2f", ink: "#0c2340" },
  ql: { walls: ["#d65f34", "#efe4d8", "#322f30"], accent: "#efc13f", ink: "#322f30" },
  gr: { walls: ["#1b1a18", "#efe9dc", "#c8b48a"], accent: "#c59a37", ink: "#1b1a18" },
};
