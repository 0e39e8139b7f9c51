import { drawing } from "./drawing";

/** The play button over a paused video: a ring around a triangle. */
export const PlayIcon = drawing(54, 54, [
  ["M27 2a25 25 0 1 0 0 50a25 25 0 1 0 0-50ZM27 4.5a22.5 22.5 0 1 1 0 45a22.5 22.5 0 1 1 0-45Z"],
  ["M22 17.5l16 9.5l-16 9.5Z"],
]);
