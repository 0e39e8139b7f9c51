/*
 * Two pictures on a grid of 200 by 100, painted in list order. They share their colours and the
 * sea.
 */
import { themeColors } from "../../theme/palette";
import { drawing } from "../logos/drawing";

const { tlm_navy_blue: INK, white: PAPER } = themeColors;
const SKY = "#e6eef7";
const SEA = "#b7cde6";
/**
 * Eight waves of 20 each, from x = 20 to 180, then back 3 lower to close the band. Listed last, it
 * covers the boat's hull; listed first, it lies behind the glass.
 */
const WAVES =
  "M20 84q10-7 20 0t20 0 20 0 20 0 20 0 20 0 20 0 20 0v3q-10 7-20 0t-20 0-20 0-20 0-20 0-20 0-20 0-20 0z";

/** A looking glass that sees nothing but the sea. */
export const sorry_image = drawing(200, 100, [
  [WAVES, SEA],
  ["M113 58l6-6 25 25-6 6zM62 38a32 32 0 1 0 64 0a32 32 0 1 0-64 0z", INK],
  ["M67 38a27 27 0 1 0 54 0a27 27 0 1 0-54 0z", SKY],
  ["M68 45q7-5 13 0t13 0 13 0 13 0a27 27 0 0 1-52 0z", SEA],
  ["M82 28q6-5 11 0q5-5 11 0q-6-1-11 4q-5-5-11-4z", INK],
]);

/** A boat that has lost its way. */
export const oops_image = drawing(200, 100, [
  ["M58 46a42 42 0 1 0 84 0a42 42 0 1 0-84 0z", SKY],
  ["M97 18L70 62h27z", PAPER],
  ["M99 10h2v56h-2zM103 16q24 20 27 46h-27zM64 66h72l-12 14H76z", INK],
  [WAVES, SEA],
]);
