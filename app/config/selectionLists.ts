/*
 * Fixed choices that screens offer or look up: the fit of a garment, genders, filters for orders,
 * and the categories, services and legends of stores. All but one are constants built once when
 * the module loads; the order periods come from a function, because they depend on the current
 * year. Some store categories share the same objects between brands.
 */
import type { BrandKey } from "./brandKeys";

/** How a garment fits, from loosest to tightest; the two in between have no caption. */
export const howItFitArr = [
  { id: "very loose", text: "Very Loose" },
  { id: "loose" },
  { id: "true to size", text: "True to Size" },
  { id: "tight" },
  { id: "very tight", text: "Very Tight" },
] as const;

/** By the profile's `id_gender`. */
export const genderList = [
  { id: 1, name: "Male" },
  { id: 2, name: "Female" },
  { id: 3, name: "Others" },
] as const;

export const filterOrderStatusList = [
  { id: "", name: "All Status" },
  { id: "Open", name: "Open" },
  { id: "Completed", name: "Completed" },
  { id: "Payment Error", name: "Payment Error" },
  { id: "Return", name: "Return" },
  { id: "Cancelled", name: "Cancelled" },
] as const;

/**
 * Counts back from the current year, so in 2025 the list reads Past 6 Months, 2025, 2024, 2023,
 * All Orders. The ids of the years are numbers and the other two are strings, which matters to
 * whoever compares an id strictly.
 */
export function filterOrderPlacedList(): { id: string | number; name: string }[] {
  // Read on each call, by the device's clock and time zone: a constant would go stale in an app
  // that stays open over New Year.
  const thisYear = new Date().getFullYear();
  const years = [thisYear, thisYear - 1, thisYear - 2];
  return [
    { id: "Past 6 Months", name: "Past 6 Months" },
    ...years.map((year) => ({ id: year, name: String(year) })),
    { id: "All Orders", name: "All Orders" },
  ];
}

export const prefGenderList = ["Men", "Women", "Boys", "Girls"] as const;

/** The size service's page for whom a garment is made. */
export const primeAiGenderProductList = {
  men: "virtual-help-1",
  women: "virtual-help-2",
  kids: "virtual-help-3",
  boys: "virtual-help-3",
  girls: "virtual-help-3",
} as const;

/**
 * These entries stand in several brands' lists as the same objects, so a change made to one at run
 * time would show under all those brands.
 */
const MEN = { category: "Men", value: "men" };
const WOMEN = { category: "Women", value: "women" };
const TRENDING = [
  { category: "Trending For Men", value: "trending for men" },
  { category: "Trending For Women", value: "trending for women" },
];

interface StoreCategories {
  brand: BrandKey;
  gender: { category: string; value: string }[];
}

/**
 * A value has its meaning only together with its brand: "all" is Boys + Girls for nq but Men +
 * Women for gr.
 */
export const storeCategoriesData: readonly StoreCategories[] = [
  {
    brand: "bn",
    gender: [
      MEN,
      WOMEN,
      { category: "Teens", value: "teens" },
      { category: "Kids", value: "kids" },
    ],
  },
  { brand: "tlm", gender: TRENDING },
  { brand: "znr", gender: [MEN, WOMEN] },
  { brand: "dv", gender: [MEN] },
  { brand: "nq", gender: [MEN, { category: "Boys + Girls", value: "all" }] },
  { brand: "klv", gender: TRENDING },
  { brand: "ql", gender: [MEN] },
  {
    brand: "gr",
    gender: [
      MEN,
      WOMEN,
      { category: "Men + Women", value: "all" },
      { category: "Innerwear", value: "innerwear" },
    ],
  },
];

export const storeServicesData = [
  {
    services: "Express Shipping",
    value: "expressshipping_1",
    title: "Express Shipping",
    icon: "IC_EXPRESS",
  },
  {
    services: "Alteration",
    value: "alteration_1",
    title: "Alteration",
    icon: "IC_ALTERATION",
  },
] as const;

/**
 * The keys repeat the titles, so an entry can be had by its title without a search. Change both
 * together.
 */
export const storeLegendsData = {
  "Personal Shopper": {
    id: 1,
    title: "Personal Shopper",
    icon: "IC_USER",
  },
  "Alteration Service": {
    id: 2,
    title: "Alteration Service",
    icon: "IC_ALTERATION",
  },
  "Express Shipping": {
    id: 3,
    title: "Express Shipping",
    icon: "IC_EXPRESS",
  },
  "Parking Available": {
    id: 4,
    title: "Parking Available",
    icon: "IC_PARKING",
  },
} as const;

/** One entry for each dash of a discount banner's divider. */
export const shopDiscount: readonly number[] = Array.from({ length: 25 }, (_, i) => i + 1);
