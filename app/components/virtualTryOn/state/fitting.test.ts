/*
 * Checks the pure state functions without rendering anything. The first table fills the storage,
 * opens a fitting from it, replays a list of changes through the reducer and compares the request
 * body that comes out. The other tables cover how a reply's sizes are read, which weights are
 * refused and how a body becomes a size string. The storage is shared between cases, so each
 * request case empties it before writing its own entries.
 */
import { StorageHelper } from "../../../utils/storage/storage";
import { calculateBodySize, MAN, sizeString, WOMAN, weightProblem } from "./body";
import { type Change, fittingAfter, getVdataBody, openFitting } from "./fitting";
import { flowOf, type Gender } from "./flows";
import { outfitOf } from "./outfit";
import { openStorage } from "./vtrStorage";

const SZ = "5.8,56,30,A,Auto,Auto,0";
/**
 * `readBody` ignores a record whose saved flag isn't true; the woman's flow would then open as
 * "needsBody" with an empty P7.
 */
const HER_BODY = { bodyDetails: JSON.stringify({ bodyDetailsSaved: true, sz: SZ }) };
/**
 * Each further argument holds one garment's sizes and belongs to the code at the same position in
 * `itemList`.
 */
const reply = (itemList: string, ...sizeDetails: string[]) => ({
  fImage: "AA",
  itemList: itemList.split(","),
  sizeDetails,
});
const shades = (skin: string, ...ids: string[]): Change => ({
  type: "shades",
  shades: { skin, list: ids.map((id) => ({ id, thumb: "" })) },
});

type Case = {
  gender: Gender;
  category?: string;
  stored?: Record<string, string>;
  /**
   * Applied in order. A "size" does nothing before a "shown", because the garments that it picks
   * from come with the reply: size 34 at index 1 is the third of 30;32;34, so T becomes "T-plus".
   */
  changes?: Change[];
};

// biome-ignore format: a table
it.each<[string, Case, unknown[]]>([
  ["a new man", { gender: "1" }, ["7", "3", "1", "", "", ""]],
  ["a man who comes back", { gender: "1", stored: { getVData_body_male: '{"P2":"5","P3":2}', previousStyleMale: "6-plus,T", bodyDetailsMale: '{"bodyDetailsSavedMale":true,"sz_male":"6.0,80"}' } }, ["7", "5", "2", "", "6-plus,T", "6.0,80"]],
  ["a man with unreadable entries", { gender: "1", stored: { getVData_body_male: "}{", bodyDetailsMale: "[1" } }, ["7", "3", "1", "", "", ""]],
  ["a looser second garment", { gender: "1", changes: [{ type: "shown", reply: reply("7,T", "S;M;L", "30;32;34") }, { type: "size", size: "34", index: 1 }] }, ["T-plus", "3", "1", "", "7,T", ""]],
  ["a woman's first DONE", { gender: "0", changes: [{ type: "body", sz: SZ, looks: { skin: "2", hair: "5" } }, shades("2", "2", "4")] }, ["7", "2", "5", "4", "", SZ]],
  ["a skin that her lipstick doesn't go with", { gender: "0", stored: HER_BODY, changes: [{ type: "look", look: "skin", id: "5" }, shades("5", "8", "9")] }, ["7", "5", "6", "8", "", SZ]],
  ["lingerie", { gender: "0", category: "1", stored: { ...HER_BODY, getVData_body_lingerie: '{"P3":"2"}' } }, ["7", "1", "2", "4", "", SZ]],
  ["a boy", { gender: "2", stored: { getVData_body_boy: '{"P7":3}', getVData_body_girl: '{"P7":5}' } }, ["7", "", "", "", "", 3]],
  ["an older girl", { gender: "3", changes: [{ type: "age", ageRange: 4 }] }, ["7", "", "", "", "", 4]],
])("asks for %s", async (_, { gender, category, stored = {}, changes = [] }, [P1, P2, P3, P4, P6, P7]) => {
  await StorageHelper.multiRemove((await StorageHelper.getAllKeys()) || []);
  for (const [key, text] of Object.entries(stored)) await StorageHelper.saveItem(key, text);
  const flow = flowOf(gender, category);
  const fitting = changes.reduce(fittingAfter, openFitting(flow, "7", await openStorage(flow)));
  expect(getVdataBody(fitting, { gender, category })).toEqual({
    P1, P2, P3, P4, P5: 0, P6, P7, P8: 1, P10: gender, P14: category ?? 0, P16: 0,
  });
});

it.each([
  ["7", reply("7,T-plus", "S;M;L", "30;32;34"), ["M", "34"], "M", false],
  ["7-minus", reply("T,7-minus", "30;32;34", "S;M;L"), ["32", "S"], "S", false],
  ["7", reply("7", "XXL;NA;NA"), ["NA"], "XXL", true],
  ["7", reply("T,A,7", "30;32;NA", "One", "NA;NA;XS"), ["32", "One", "NA"], "XS", true],
  ["7", reply("7,T,A", "L;XL;NA", "46;NA;NA", "One"), ["XL", "NA", "One"], "XL", false],
  ["7-plus", reply("7-plus", "L;XL;NA"), ["NA"], "", false],
  ["7", { fImage: "AA" }, [], "", false],
])(
  "reads the sizes of %s from reply %#",
  (asked, answer, worn, selectedSize, lacksRecommendation) => {
    // Each garment's worn size follows its own code's ending, while the selected size follows
    // `asked`. With "T,A,7" and 7 asked for, NA;NA;XS has no recommended size, so XS is selected
    // although the garment's worn size reads NA.
    const outfit = outfitOf(answer, asked);
    expect(outfit.garments.map((garment) => garment.worn)).toEqual(worn);
    expect(outfit).toMatchObject({ selectedSize, lacksRecommendation });
  },
);

it.each([
  [WOMAN, ["30", "120", "72.5"], undefined],
  [MAN, ["40", "150"], undefined],
  [MAN, ["", "0", "7,5", "1e2", "."], "Weight cannot be empty!"],
  [WOMAN, ["120.5"], "Maximum allowed weight for female body is 120 kg"],
  [MAN, ["39"], "Minimum allowed weight for male body is 40 kg"],
])("checks weights, case %#", (form, weights, problem) => {
  // An undefined problem means that the weight is accepted; both limits themselves pass.
  for (const weight of weights) expect(weightProblem(form, weight)).toBe(problem);
});

it.each([
  [WOMAN, WOMAN.start, SZ],
  [MAN, { ...MAN.start, inches: "10", weight: "72.5" }, "5.10,73,38,'',Auto,Auto"],
  [WOMAN, calculateBodySize(WOMAN.start, "3"), "5.8,56,30,A,30,32,3"],
  [WOMAN, calculateBodySize({ ...WOMAN.start, band: "34", hip: "40" }, "4"), "5.8,56,34,A,28,40,4"],
])("writes size string %#", (form, body, sz) => {
  // The Pear row averages its factors: 30 × (0.98 + 1.05) / 2 = 30.45 gives waist 30, and 30 ×
  // 1.05 = 31.5 gives hip 32. In the Hourglass row the hip of 40 was already given, so only the
  // waist is estimated.
  expect(sizeString(form, body)).toBe(sz);
});
