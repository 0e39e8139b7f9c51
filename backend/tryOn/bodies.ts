/*
 * Turns a description of a shopper into the measures from which the try-on figure is drawn.
 * `adultOf` reads a model string, fills its gaps from a standard body, limits the values and
 * converts girths into the figure's own units; it also returns the chest and waist in inches, for
 * choosing sizes. `childOf` needs only an age range and scales a small figure by it.
 */
import { type Body, bodyOfModel, vtrBodyData } from "../../app/components/virtualTryOn/state/body";
import type { Build } from "../pictures/tryOn/figure";

const DEFAULT_MAN = "5.11,64,38,'',32,38";
const DEFAULT_WOMAN = "5.6,56,32,B,28,37,1";

const within = (least: number, value: number, most: number) =>
  Math.min(most, Math.max(least, value));

/** What each body shape adds to shoulders, waist and hips. */
const SHAPES: Record<string, [number, number, number]> = {
  2: [0, 7, 0],
  3: [-4, -4, 12],
  4: [1, -3, 9],
  5: [7, -3, 0],
};

/** A body as the app describes it, with what it leaves open filled in. Girths are in inches. */
export function adultOf(sz: string, isMan: boolean) {
  const usual = isMan ? DEFAULT_MAN : DEFAULT_WOMAN;
  const [given, standard] = [bodyOfModel(sz || usual), bodyOfModel(usual)];
  // A missing, zero or unreadable value falls back to the standard body. Inches fall back to 0
  // instead, so that a height in whole feet doesn't borrow the standard inches.
  const read = (name: keyof Body, other = Number(standard[name])) => Number(given[name]) || other;
  const height = within(48, read("feet") * 12 + read("inches", 0), 84);
  // Body mass index relative to 21, softened by the power: a weight of 64 at 71 inches gives 19.7
  // / 21, and so about 0.98.
  const bulk = within(0.85, (read("weight") / (height * 0.0254) ** 2 / 21) ** 0.3, 1.3);
  const band = within(26, read("band"), 62);
  // An unknown cup has index -1 and counts as 0.
  const chest = isMan ? band : band + 2 + Math.max(0, vtrBodyData.cupSize.indexOf(given.cup));
  // Without a given waist, it follows from the chest: 38 with a bulk of 0.98 gives 31. The hip's
  // own fallback needs this result.
  const waist = within(20, read("waist", Math.round((chest - 6) * bulk)), 62);
  const hip = within(28, read("hip", Math.round(Math.max(chest + (isMan ? 0 : 3), waist + 3))), 64);

  const [shoulders, middle, seat] = SHAPES[given.shape] ?? [0, 0, 0];
  const half = (girth: number) => Math.round((22 + girth * 1.35) * Math.sqrt(bulk));
  const build: Build = {
    shoulder: Math.round(half(chest) * 0.7) + (isMan ? 27 : 17) + shoulders,
    chest: half(chest) - (isMan ? 0 : 4),
    waist: half(waist) - (isMan ? 0 : 8) + middle,
    hip: half(hip) - (isMan ? 2 : 0) + seat,
    limb: bulk * (isMan ? 1 : 0.88),
    head: 1,
    crotch: 385,
    floor: 735 + (height - 70) * 3,
    share: 0.77 * (height / 71) ** 0.5,
  };
  return { build, chest, waist, modelSize: sz || usual };
}

/** By age range, from 1 to 5. */
export function childOf(age: number): Build {
  const chest = 60 + age;
  return {
    shoulder: chest + 2,
    chest,
    waist: 58,
    hip: 62,
    limb: 0.9,
    head: 1.5 - age * 0.08,
    crotch: 295 + age * 15,
    floor: 480 + age * 42,
    share: 0.38 + age * 0.068,
  };
}
