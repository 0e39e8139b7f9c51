/*
 * Turns compact rows of measurements into size charts. A department names its kind of sizes, the
 * kind picks its rows in GUIDES, and the place of a size in SIZES says how many steps to add to
 * the first value. sizeGuide builds the whole chart, girthsOf takes just the first row, and
 * sizeDetails names the first two measurements per gender and garment.
 */
import type { SizeGuide } from "../../app/screens/productPage/state/pdpSlice";
import type { SizeDetailsDocument } from "../../app/screens/productPage/state/productCalls";
import { DEPARTMENTS, type DepartmentKey, SIZES } from "../catalogue/assortment";
import type { Product } from "../catalogue/catalogue";

/** A measurement of the smallest size in inches, and how much it grows with each size. */
type Row = readonly [name: string, first: number, step: number];

/**
 * The order of rows matters: girthsOf reads the first one and sizeDetails the first two. A kind
 * that is left out has no guide.
 */
const GUIDES: Partial<Record<keyof typeof SIZES, readonly Row[]>> = {
  alpha: [
    ["Chest", 38, 2],
    ["Front_Length", 26.5, 0.75],
    ["Shoulder", 16.5, 0.6],
    ["Sleeve_Length", 8, 0.3],
  ],
  collar: [
    ["Chest", 40, 2],
    ["Front_Length", 29, 0.5],
    ["Shoulder", 17, 0.5],
    ["Sleeve_Length", 24.5, 0.4],
  ],
  chest: [
    ["Chest", 38.5, 2],
    ["Shoulder", 16.8, 0.5],
    ["Front_Length", 28.5, 0.4],
  ],
  waist: [
    ["Waist", 29, 2],
    ["Hip", 37, 2],
    ["Inseam_Length", 31, 0.2],
  ],
  women: [
    ["Bust", 33, 2],
    ["Waist", 27, 2],
    ["Hip", 36, 2],
  ],
  kids: [
    ["Chest", 22, 1.4],
    ["Height", 37, 5],
  ],
  shoe: [["Foot_Length", 9.6, 0.34]],
  ladyShoe: [["Foot_Length", 8.7, 0.34]],
};

/**
 * Keyed by the names in GUIDES. A name without an entry, such as Foot_Length, still has its column
 * but no instructions.
 */
const HOW: Record<string, string> = {
  Chest: "Measure under the arms around the fullest part of the chest.",
  Bust: "Measure around the fullest part of the bust, keeping the tape level.",
  Waist: "Measure where the trousers usually sit, with one finger under the tape.",
  Hip: "Stand with your feet together and measure around the fullest part.",
  Shoulder: "Measure across the back from one shoulder seam to the other.",
  Front_Length: "Measure from the highest point of the shoulder down to the hem.",
  Sleeve_Length: "Measure from the shoulder seam down to the cuff.",
  Inseam_Length: "Measure from the crotch down the inside of the leg.",
  Height: "Measure from head to toe without shoes.",
};

/**
 * Rounds to one decimal, for centimetres as well. The centimetres come from the unrounded inches:
 * 26.5 + 0.75 gives 27.3 in and 69.2 cm, where 27.3 * 2.54 would give 69.3.
 */
const inches = (value: number) => Math.round(value * 10) / 10;

export function sizeGuide({ department }: Product): SizeGuide | undefined {
  const { sizes: kind, gender } = DEPARTMENTS[department];
  const rows = GUIDES[kind];
  if (!rows) return undefined;
  const sizes = [...SIZES[kind]];
  return {
    Headings: rows.map(([name]) => name),
    sizes,
    sizeguide: sizes.map((size, at) => ({
      [size]: rows.map(([name, first, step]) => ({
        measurement_name: name,
        measurement_inches_value: inches(first + step * at),
        measurement_centimeter_value: inches((first + step * at) * 2.54),
      })),
    })),
    gender,
    HowToMeasurecontent: rows.flatMap(([name]) =>
      HOW[name] ? [{ title: name.replaceAll("_", " "), content: HOW[name] }] : [],
    ),
  };
}

/** What each of a product's sizes measures around the chest, or whatever its guide names first. */
export function girthsOf({ department }: Product) {
  const { sizes } = DEPARTMENTS[department];
  // Without a guide both values fall back to 0, so the result still has one entry per size.
  const [, first = 0, step = 0] = GUIDES[sizes]?.[0] ?? [];
  return SIZES[sizes].map((_, at) => first + step * at);
}

/** Which measurements each kind of garment is judged by: one of the piece, and one beside the size. */
export function sizeDetails(): SizeDetailsDocument {
  const document: SizeDetailsDocument = {};
  for (const key of Object.keys(DEPARTMENTS) as DepartmentKey[]) {
    const { gender, name, group, sizes } = DEPARTMENTS[key];
    const [first, second] = GUIDES[sizes] ?? [];
    // Skips kinds with fewer than two rows, since a pair is needed.
    if (!first || !second || group === "Footwear") continue;
    // Spreads what the gender already has, so that its earlier garments aren't lost.
    document[gender] = { ...document[gender], [name]: { Size: first[0], Measurement: second[0] } };
  }
  return document;
}
