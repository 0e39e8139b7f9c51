/*
 * Holds, for each brand, the wall and panel colours that `stageFor` chooses from and the ink that
 * the `store` scene paints its shopfront with.
 */
import type { BrandKey } from "../../../app/config/brandKeys";

/** Colours that a brand's banners are built from: walls, each with what is painted on it. */
export interface Mood {
  /**
   * Order counts: `stageFor` starts at the seed modulo the length and moves on while clothes
   * clash, so with three walls seed 4 tries the second one first.
   */
  walls: readonly (readonly [wall: string, panel: string])[];
  ink: string;
}

/**
 * The `Record` type makes a brand key without a mood a compile error.
 */
export const MOODS: Record<BrandKey, Mood> = {
  bn: {
    walls: [
      ["#e3eaf1", "#f5d742"],
      ["#143a60", "#2f6a9c"],
      ["#f1ece1", "#8fb9cc"],
    ],
    ink: "#0e3051",
  },
  tlm: {
    walls: [
      ["#e9eef0", "#a9c9d4"],
      ["#b4cfd8", "#eee8db"],
      ["#315470", "#7f9fb0"],
    ],
    ink: "#182c52",
  },
  znr: {
    walls: [
      ["#f2f2f2", "#f8e71c"],
      ["#f5e52b", "#fdfdf6"],
      ["#202022", "#ef5f96"],
    ],
    ink: "#111111",
  },
  dv: {
    walls: [
      ["#ebe2d2", "#cdb189"],
      ["#3b2b1e", "#80603f"],
      ["#d8cab1", "#8c6a41"],
    ],
    ink: "#3a2a1c",
  },
  nq: {
    walls: [
      ["#efe9da", "#3c8265"],
      ["#dde4da", "#5f7a94"],
      ["#0b5a3f", "#d5c59d"],
    ],
    ink: "#16325c",
  },
  klv: {
    walls: [
      ["#e6e8ea", "#3a5473"],
      ["#c2c9d1", "#b53a50"],
      ["#13294a", "#8d9cae"],
    ],
    ink: "#0c2340",
  },
  ql: {
    walls: [
      ["#f0e5d8", "#dc7048"],
      ["#d4633a", "#f0b650"],
      ["#343132", "#d4633a"],
    ],
    ink: "#322f30",
  },
  gr: {
    walls: [
      ["#efe9dc", "#cbb78d"],
      ["#211f1c", "#8c6f35"],
      ["#cdbb95", "#f3eee1"],
    ],
    ink: "#1b1a18",
  },
};
