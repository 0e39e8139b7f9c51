import * as v from "valibot";
import { mapOf, text } from "../../../api/reading";
import type { VtrStorage } from "./vtrStorage";

export const AUTO = "Auto";

const range = (from: number, to: number, step = 1) =>
  Array.from({ length: (to - from) / step + 1 }, (_, at) => String(from + at * step));

export const vtrBodyData = {
  heightFeetOptions: range(4, 6),
  heightInchOptions: range(0, 11),
  bandSize: range(28, 60, 2),
  chestSize: range(35, 60),
  cupSize: ["AA", "A", "B", "C", "D", "DD", "E", "F"],
  waistOption: range(22, 46),
  hipOption: [AUTO, ...range(30, 60)],
  brand: ["Brenvik", "Dravemont", "Norquay", "Gravell"].map((label, at) => ({
    label,
    value: String(at + 1),
  })),
  /** The chest that a T-shirt's size stands for; all four brands cut alike. */
  brandTshirtMap: { S: "38", M: "39", L: "40", XL: "42", XXL: "44", "3XL": "46" } as Record<
    string,
    string
  >,
  /** `waist` and `hip`: the least and the most that they measure, as multiples of the band size. */
  body_shape: [
    { value: "1", label: "Standard", waist: [0.94, 1], hip: [0.97, 1.05] },
    { value: "2", label: "Apple", waist: [0.98, 1.03], hip: [0.97, 1.03] },
    { value: "3", label: "Pear", waist: [0.98, 1.05], hip: [1.05] },
    { value: "4", label: "Hourglass", waist: [0.82], hip: [0.95, 1.05] },
    { value: "5", label: "Inverted Triangle", waist: [0.95, 1.07], hip: [0.93] },
  ],
};

export const shapeOf = (id?: string) => vtrBodyData.body_shape.find(({ value }) => value === id);

/** For a man, `band` is the chest. */
export type Body = Record<
  "feet" | "inches" | "weight" | "band" | "cup" | "waist" | "hip" | "shape" | "ethnicity",
  string
>;
type Measure = keyof Body;

/** All in which a woman's and a man's form differ. */
export type BodyForm = {
  word: "female" | "male";
  start: Body;
  weights: [least: number, most: number];
  band: { title: string; sizes: string[]; reportedAs: string };
  /** Cup and body shape are asked for; a man may name a T-shirt instead of his chest. */
  hasCurves: boolean;
  lists: { skin: "skin" | "skin_male"; hair: "hair" | "hair_male" };
  /** The stored record and its fields' names. */
  record: { key: string; saved: string; sz: string; fields: Partial<Record<Measure, string>> };
};

const UNKNOWN = { feet: "5", waist: AUTO, hip: AUTO, shape: "0", ethnicity: "" };

export const WOMAN: BodyForm = {
  word: "female",
  start: { ...UNKNOWN, inches: "8", weight: "56", band: "30", cup: "A" },
  weights: [30, 120],
  band: { title: "Band Size", sizes: vtrBodyData.bandSize, reportedAs: "bandSize" },
  hasCurves: true,
  lists: { skin: "skin", hair: "hair" },
  record: {
    key: "bodyDetails",
    saved: "bodyDetailsSaved",
    sz: "sz",
    fields: {
      feet: "heightFeet",
      inches: "heightInch",
      waist: "waist",
      hip: "hip",
      weight: "weight",
      band: "bandSize",
      cup: "cupSize",
      shape: "selectedHeaderIndex",
      ethnicity: "bodyShapeIndex",
    },
  },
};

export const MAN: BodyForm = {
  word: "male",
  start: { ...UNKNOWN, inches: "11", weight: "60", band: "38", cup: "''" },
  weights: [40, 150],
  band: { title: "Chest Size", sizes: vtrBodyData.chestSize, reportedAs: "chest" },
  hasCurves: false,
  lists: { skin: "skin_male", hair: "hair_male" },
  record: {
    key: "bodyDetailsMale",
    saved: "bodyDetailsSavedMale",
    sz: "sz_male",
    fields: {
      feet: "heightFeetMale",
      inches: "heightInchMale",
      waist: "waistMale",
      hip: "hipMale",
      weight: "weightMale",
      band: "chestSize",
    },
  },
};

/** Digits with at most one point. */
export const isMeasure = (typed: string) => /^(\d+\.?\d*|\.\d+)$/.test(typed);

/** Why a weight is refused, if it is. */
export function weightProblem({ word, weights: [least, most] }: BodyForm, weight: string) {
  if (!isMeasure(weight.trim()) || Number(weight) === 0) return "Weight cannot be empty!";
  if (Number(weight) > most) return `Maximum allowed weight for ${word} body is ${most} kg`;
  if (Number(weight) < least) return `Minimum allowed weight for ${word} body is ${least} kg`;
  return undefined;
}

/** The body as the service reads it. */
export function sizeString({ hasCurves }: BodyForm, body: Body) {
  const { feet, inches, weight, band, cup, waist, hip, shape } = body;
  const measures = [`${feet}.${inches}`, Math.round(Number(weight)), band, cup, waist, hip];
  return (hasCurves ? [...measures, shape] : measures).join(",");
}

/** Reads the size string with which the service describes its own model. */
export function bodyOfModel(modelSize: string): Body {
  const [height = "", weight = "", band = "", cup = "", waist = AUTO, hip = AUTO, shape = "0"] =
    modelSize.split(",");
  const [feet = "", inches = "0"] = height.split(".");
  return { feet, inches, weight, band, cup, waist, hip, shape, ethnicity: "" };
}

/** A body shape fills waist and hips where they are still open. */
export function calculateBodySize(body: Body, shape: string): Body {
  const estimate = (measure: "waist" | "hip") => {
    const factors = shapeOf(shape)?.[measure];
    if (!factors || body[measure] !== AUTO) return body[measure];
    const sum = factors.reduce((all, factor) => all + Number(body.band) * factor, 0);
    return String(Math.round(sum / factors.length));
  };
  return { ...body, shape, waist: estimate("waist"), hip: estimate("hip") };
}

const fieldsOf = ({ record }: BodyForm) => Object.entries(record.fields) as [Measure, string][];

export function readBody(storage: VtrStorage, form: BodyForm) {
  const { key, saved, sz } = form.record;
  const record = storage.retrieveRecord(key, mapOf(v.union([text, v.literal(true)])));
  if (record?.[saved] !== true) return undefined;
  const body = { ...form.start };
  for (const [measure, name] of fieldsOf(form))
    body[measure] = String(record[name] ?? body[measure]);
  return { body, sz: String(record[sz] ?? "") };
}

/** Without `sz` the record only fills the form, and the service goes on with its own model. */
export function saveBody(storage: VtrStorage, form: BodyForm, body: Body, sz?: string) {
  const values = { ...body, shape: Number(body.shape) };
  storage.saveItem(form.record.key, {
    ...Object.fromEntries(fieldsOf(form).map(([measure, name]) => [name, values[measure]])),
    [form.record.saved]: true,
    [form.record.sz]: sz,
  });
}
