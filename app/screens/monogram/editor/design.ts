/*
 * Turns a product and a bag line into the editor's design, tells what the design still lacks and
 * builds the preview service's request from it. The functions here keep no state: each takes the
 * product, the rules or the design and returns a new value. openingDesign matches saved values
 * against optionsOf, missingIn finds the gaps, and validateToProceed narrows the type for code
 * that needs a finished design.
 */
import * as v from "valibot";
import { listOf, text, textOrEmpty } from "../../../api/reading";
import type { ParamsOf } from "../../../navigation/params";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { fontsOfShop, getFontPattern } from "../state/monogramFonts";
import type { TnbPreviewRequest } from "../state/previewService";

export type MonogramEditorParams = ParamsOf<typeof ROUTE_NAMES.MONOGRAM_UI_SCREEN>;

export const MONOGRAM_STYLE = "Embroidery";

/** All that the editor holds. What is missing isn't chosen. */
export type Design = {
  initials: string;
  /**
   * Tested for truth in hasChoice and missingIn, so a font numbered 0 would count as not chosen.
   */
  pattern?: number;
  /** The thread's name in lower case. */
  colour?: string;
  /** The close-up stays on its spot when the choice is cleared. */
  placement: { title?: string; code: "1" | "2" };
};

/**
 * Names are lowered while reading, so openingDesign can compare them with a lowered name from the
 * line.
 */
const colourReader = v.looseObject({ Name: v.pipe(text, v.toLowerCase()), ColorHex: text });
const placementReader = v.looseObject({ Placement: text, Position: textOrEmpty });
/**
 * A missing text, broken JSON or a list that doesn't fit all end in the fallback, so a product
 * without such data offers an empty list and nothing throws.
 */
const listIn = <Entry extends v.GenericSchema>(entry: Entry, json?: string) =>
  v.parse(v.fallback(v.pipe(v.string(), v.parseJson(), listOf(entry)), []), json);

export const placementsOf = ({ Monogram }: ProductRecord) =>
  listIn(placementReader, Monogram?.Placements);

/** What may be chosen for a product. */
export const optionsOf = (product: ProductRecord) => ({
  fonts: fontsOfShop(product.ShopID),
  colours: listIn(colourReader, product.Monogram?.Colors),
  placements: placementsOf(product),
});
export type Options = ReturnType<typeof optionsOf>;

/**
 * The case of the title doesn't matter: "Left Chest" gives "1", while any other title, or none,
 * gives "2".
 */
export const placed = (title?: string): Design["placement"] => ({
  title,
  code: title?.toUpperCase() === "LEFT CHEST" ? "1" : "2",
});

/** The line's design, as far as the product offers it; else the first font and thread. */
export function openingDesign({ pdpData, cartData, imagePosition }: MonogramEditorParams): Design {
  const { fonts, colours, placements } = optionsOf(pdpData);
  const { monogram_initials, monogram_font, monogram_color, monogram_placement } = cartData ?? {};
  // The first font stands in only when the line names none. A named font that the shop doesn't
  // offer leaves the pattern undefined, so the shopper has to choose.
  const font = monogram_font
    ? fonts.find(({ pattern }) => pattern === getFontPattern(monogram_font))
    : fonts[0];
  const colour = monogram_color
    ? colours.find(({ Name }) => Name === monogram_color.toLowerCase())
    : colours[0];
  // The position may come as a name or a number: "left chest" is matched with Placement, 4 with
  // Position.
  const wanted = String(imagePosition).toUpperCase();
  // Some lines have their placement as a code.
  const spot =
    placements.find(
      ({ Placement, Position }) => Placement.toUpperCase() === wanted || Position === wanted,
    ) ?? placements.find(({ Placement }) => placed(Placement).code === String(monogram_placement));
  return {
    initials: monogram_initials ?? "",
    pattern: font?.pattern,
    colour: colour?.Name,
    placement: placed(spot?.Placement),
  };
}

export const cleared = ({ placement }: Design): Design => ({
  initials: "",
  placement: { code: placement.code },
});

/**
 * Neither initials nor the code that cleared leaves behind count as a choice.
 */
export const hasChoice = ({ pattern, colour, placement }: Design) =>
  !!(pattern || colour || placement.title);

/**
 * With least and most both 2, exactly two letters are wanted. The pattern ends in * so that an
 * emptied field is still allowed; it doesn't limit the length.
 */
const T_SHIRT_RULES = {
  least: 2,
  most: 2,
  allowed: /^[a-z]*$/i,
  refusal: "No special characters/digits",
  example: "KT",
};
const SHIRT_RULES = {
  least: 1,
  most: 3,
  allowed: /^[a-z0-9]*$/i,
  refusal: "No special characters",
  example: "KTW",
};
export type InitialsRules = typeof SHIRT_RULES;

export const rulesFor = ({ ParentCategoryName }: ProductRecord) =>
  ParentCategoryName === "T-Shirts" ? T_SHIRT_RULES : SHIRT_RULES;

/** Why initials don't do yet. */
export function initialsError(initials: string, { least }: InitialsRules) {
  // Only a least above 1 can reach the second message: "K" is too short for a T-shirt (1 < 2) but
  // enough for a shirt.
  if (!initials) return "Please enter initials";
  return initials.length < least ? "Please enter two initials" : undefined;
}

/**
 * The Record type demands an entry for each field of Design, so a new field doesn't compile until
 * it is handled here.
 */
export const missingIn = (
  { initials, pattern, colour, placement }: Design,
  rules: InitialsRules,
): Record<keyof Design, boolean> => ({
  initials: !!initialsError(initials, rules),
  pattern: !pattern,
  colour: !colour,
  placement: !placement.title,
});

/**
 * Required makes pattern and colour certain for the compiler. The placement's title stays optional
 * in the type, though missingIn has checked it.
 */
export const validateToProceed = (
  design: Design,
  rules: InitialsRules,
): design is Required<Design> => !Object.values(missingIn(design, rules)).includes(true);

/**
 * Also takes an unfinished design, whose gaps go out as empty texts. An empty StyleCode falls back
 * to the line's, because || is used and not ??.
 */
export const requestOf = (
  { pdpData, cartData }: MonogramEditorParams,
  { initials, pattern, colour, placement }: Design,
): TnbPreviewRequest => ({
  sku: pdpData.StyleCode || cartData?.stylecode || "",
  text: initials,
  Pattern: pattern ?? "",
  color: colour ?? "",
  placement: placement.code,
  type: 3,
});
