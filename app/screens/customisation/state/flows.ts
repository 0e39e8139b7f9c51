import type { GenericSchema } from "valibot";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import type { Reply } from "../../../api/http";
import { getCategoryInfoApi } from "../../../api/productLists";
import { getDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { getBrandKeyById } from "../../../utils/brands";
import type { CartItem } from "../../bag/state/cartRecords";
import { BNCustom, CS } from "./configuratorSlices";
import {
  type Category,
  type CustomProduct,
  categoryRecordReader,
  engineCategoryReader,
  type Option,
} from "./readers";

export type Step = {
  typeName: string;
  /** How the names of its two icons begin: until it is chosen, and from then on. */
  icons: readonly [open: string, completed: string];
  /** What the engine filters its choice by. Without one, confirming searches nothing. */
  facet?: string;
  /** The facet to search by for a line of the bag, where it is another. */
  lineFacet?: string;
  /** The notice of a confirmed choice: its name, and then this. */
  notice?: string;
  /** In reports. */
  pageName?: string;
};

/** What tells one configurator from the other. */
export type Flow = {
  slice: typeof CS;
  steps: readonly Step[];
  sizeStep: number;
  editLabel: string;
  /** What the bag is told of where the product came from. */
  page: string;
  /** The title above the steps leads back, as long as there is something to choose. */
  titleLeadsBack: boolean;
  /** There is nothing to reset before the first tap. */
  resetNeedsPick: boolean;
  /** Each step's options depend on the choices before it, so going back asks for them again. */
  narrows: boolean;
  askCategory: (shopId?: number) => Promise<Reply | null>;
  categoryReader: GenericSchema<unknown, Category>;
  /** Which of the products that a search found is meant. */
  productAmong: (products: CustomProduct[], choices: Option[]) => CustomProduct | undefined;
  /** Of a line of the bag. */
  categoryOf: (line: CartItem) => Category;
  /** What a line of the bag says for each step; an empty key where it says nothing. */
  choicesOf: (line: CartItem) => Option[];
};

export const option = (key = ""): Option => ({ key, value: key });

/** The engine writes the second word of a colour small. */
const colourOf = ({ features }: CartItem) =>
  features?.Color?.replace(
    /^([^ ]+ )([^ ])([^ ]*)$/,
    (_, first, letter: string, rest) => first + letter.toLowerCase() + rest,
  );

const { COLOR, COLLAR, SIZE, FIT } = PLP_CONSTANTS;
const COLOUR_ICONS = ["colourBox", "colouBox"] as const;
const SIZE_ICONS = ["size", "size"] as const;

// biome-ignore format: one line a step
const customSelectionTypes: Step[] = [
  { typeName: "colour", icons: COLOUR_ICONS, facet: COLOR, notice: " colour added to selection", pageName: ADOBE_PAGE_NAME.CS_SELECT_COLOUR },
  { typeName: "collar", icons: ["collor", "collor"], facet: COLLAR, notice: " collar added to selection", pageName: ADOBE_PAGE_NAME.CS_SELECT_COLLAR },
  { typeName: "size", icons: SIZE_ICONS, facet: SIZE, notice: " size added to selection", pageName: ADOBE_PAGE_NAME.CS_SELECT_SIZE },
  { typeName: "fit", icons: ["fit", "fit"], facet: FIT, notice: " added to selection", pageName: ADOBE_PAGE_NAME.CS_SELECT_FIT },
];

export const SHIRT: Flow = {
  slice: CS,
  steps: customSelectionTypes,
  sizeStep: 2,
  editLabel: "EDIT SHIRT",
  page: "",
  titleLeadsBack: true,
  resetNeedsPick: true,
  narrows: true,
  // This one category serves the shirts of all brands.
  askCategory: () => getCategoryInfoApi("men-formal-shirts", BrandConstants.BRAND_NAME_BRENVIK),
  categoryReader: engineCategoryReader,
  productAmong: (products) => products[0],
  categoryOf: ({ categoryid, categoryName, categoryname }) => ({
    categoryId: categoryid ?? 0,
    categoryName: categoryName ?? categoryname,
  }),
  choicesOf: (line) =>
    [colourOf(line), line.features?.Collar, line.size, line.fit].map((key) => option(key)),
};

const BNCustomTypes: Step[] = [
  { typeName: "Denim", icons: COLOUR_ICONS },
  { typeName: "Size", icons: SIZE_ICONS, facet: "SizeAvailable", lineFacet: SIZE },
  { typeName: "Pattern", icons: ["pattern", "pattern"] },
];

/** A denim is one product, which has one pattern. */
export const JEANS: Flow = {
  slice: BNCustom,
  steps: BNCustomTypes,
  sizeStep: 1,
  editLabel: "EDIT PANT",
  page: API_CONSTANTS.CART_SUMMARY,
  titleLeadsBack: false,
  resetNeedsPick: false,
  narrows: false,
  askCategory: (shopid) =>
    getDataApi(
      API_CONSTANTS.GET_CATEGORY_INFO,
      { brand: getBrandKeyById(shopid), categoryName: "women-jeans", newCategory: true },
      { shopid },
    ),
  categoryReader: categoryRecordReader,
  productAmong: (products, [denim]) =>
    products.find(({ ProductID }) => String(ProductID) === denim?.key),
  categoryOf: ({ categoryid }) => ({ categoryId: categoryid ?? 0 }),
  choicesOf: (line) => [
    { key: String(line.id_product), value: colourOf(line) ?? "" },
    option(line.size),
    option(line.features?.Pattern),
  ],
};

/** Brenvik has both, and only its shirts have a collar. */
export const flowOfLine = ({ brand, features }: CartItem) =>
  brand === BrandConstants.BRAND_NAME_BRENVIK && !features?.Collar ? JEANS : SHIRT;
