import { drawing } from "../logos/drawing";

const GROUND = "#fbf3e8";
const BOX = "#f3dfc5";
const LID = "#e9cba6";

/** The pictures that come with the app. */
export const imageAssets = {
  /** Gifts and confetti, with room for text between. */
  refer_and_earn_bg: drawing(310, 180, [
    ["M0 0h310v180H0z", GROUND],
    ["M-8 142h46v38H-8zM264 126h60v54h-60z", BOX],
    ["M-12 132h54v12h-54zM258 112h72v16h-72z", LID],
    ["M12 132h7v48h-7zM290 112h9v68h-9z", GROUND],
    [
      "M15 132c-12-16-26-7-17 0zM15 132c12-16 26-7 17 0zM294 112c-15-20-32-9-21 0zM294 112c15-20 32-9 21 0z",
      LID,
    ],
    [
      "M34 22l7 3-3 7-7-3zM284 34l8-2 2 8-8 2zM16 74l5 5-5 5-5-5zM268 74a4 4 0 1 0 .1 0zM62 8a4 4 0 1 0 .1 0zM246 10l6 4-4 6-6-4zM298 78l5 5-5 5-5-5zM30 104a3 3 0 1 0 .1 0z",
      LID,
    ],
  ]),
};
