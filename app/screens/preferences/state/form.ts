import { prefGenderList } from "../../../config/selectionLists";
import { getDOB } from "../../../utils/text/birthday";
import type { UserInfo } from "../../account/state/profileSlice";
import type { GenderCategoryGroup, ShopPreferenceRecord } from "./userPreferencesSlice";

export type PreferenceForm = {
  dateOfBirth: string;
  /** The product lines. A press leaves one; a stored record may name more. */
  inputGenders: string[];
  inputCategories: GenderCategoryGroup[];
  selectedSize: string;
  selectedColors: string[];
};

export const stringToBoolean = (value: unknown) =>
  typeof value === "string" ? value.toLowerCase() === "true" : Boolean(value);

const isStored = (record: ShopPreferenceRecord) => Object.keys(record).length > 0;

/** What the form shows until the shopper changes it. */
export function formOf(record: ShopPreferenceRecord, { birthday }: UserInfo): PreferenceForm {
  const { DateOfBirth, genderCategories = [], sizes = "", color = "" } = record;
  return {
    dateOfBirth: getDOB(DateOfBirth) || getDOB(birthday),
    inputGenders: isStored(record) ? genderCategories.map((it) => it.gender) : [prefGenderList[0]],
    inputCategories: genderCategories,
    selectedSize: sizes,
    selectedColors: [...new Set(color.split(",").map((name) => name.trim()))].filter(Boolean),
  };
}

export const categoriesOf = (groups: readonly GenderCategoryGroup[], line?: string) =>
  groups.find(({ gender }) => gender === line)?.categories ?? [];

export const toggled = (names: readonly string[], name: string) =>
  names.includes(name) ? names.filter((other) => other !== name) : [...names, name];

/** What is saved. Product lines are sent only as groups of categories, so one without any gets an empty group. */
export const changeOf = (form: PreferenceForm, record: ShopPreferenceRecord) => ({
  dateOfBirth: form.dateOfBirth,
  genderCategories: form.inputGenders.map((gender) => ({
    gender,
    categories: categoriesOf(form.inputCategories, gender),
  })),
  sizes: form.selectedSize,
  occasion: record.occasion ?? "",
  colors: form.selectedColors.join(),
  operationType: isStored(record) ? ("update" as const) : ("add" as const),
});
