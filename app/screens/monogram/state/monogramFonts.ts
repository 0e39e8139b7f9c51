import type { BrandName } from "../../../config/brandKeys";
import { BrandTable } from "../../../config/brands";

type Id = number | string;

export type MonogramFont = {
  /** The preview service's number of the font. */
  pattern: number;
  patternName?: string;
  /** The picture of its letters. */
  fontDefault: string;
};

const font = (pattern: number, patternName: string | undefined, sample: string): MonogramFont => ({
  pattern,
  patternName,
  fontDefault: `monogram/fonts/${sample}.png`,
});

/** The fonts of each brand. Several brands share a number: the first one in this order names it. */
const MONOGRAM_FONT_STYLE_MAPPING: Record<string, MonogramFont[]> = {
  GR: [font(4, "Nolan", "nolan_bgwhite")],
  DV: [
    font(7, "Cinzel", "Cinzel"),
    font(8, "Fustat", "Fustat"),
    font(9, "Libre Bodoni", "Libre_Bodoni"),
    font(10, "Lugrasimo", "Lugrasimo"),
    font(11, "Petit Formal Script", "Petit"),
    font(12, "Philosopher", "Philosopher"),
    font(13, "Prata", "Prata"),
  ],
  BN: [font(4, "Copper Plate", "copperplate_bgwhite"), font(2, undefined, "chopinscript_bgwhite")],
  NQ: [font(5, "Medici Script", "medici_script_bgwhite")],
};

export const ALL_FONTS = Object.values(MONOGRAM_FONT_STYLE_MAPPING).flat();

/** What the brand of a shop offers. */
export const fontsOfShop = (shopId?: Id) =>
  Object.entries(MONOGRAM_FONT_STYLE_MAPPING).find(
    ([name]) => BrandTable[name as BrandName].shop_id === Number(shopId),
  )?.[1] ?? [];

/** A line carries its font as a name, which may be another brand's for the same number, or as that number. */
const fontOfLine = (font?: Id | null) =>
  font
    ? ALL_FONTS.find(({ pattern, patternName }) => patternName === font || pattern === Number(font))
    : undefined;

export const getFontPattern = (font?: Id | null) => fontOfLine(font)?.pattern;

/** What shoppers read for a line's font. The one font without a name travels as its number. */
export function fontLabel(font?: Id | null) {
  const known = Number(font) ? fontOfLine(font) : undefined;
  return known ? (known.patternName ?? "Script") : String(font ?? "");
}

function placementName(placement: Id, category?: string) {
  // Beside the font that has no name, the placement already comes as a name instead of a code.
  if (Number.isNaN(Number(placement))) return String(placement);
  if (String(placement) === "1") return "LEFT CHEST";
  return String(placement) === "2" && category === "T-Shirts" ? "LEFT SLEEVES" : "LEFT CUFF";
}

type Codes = { parentCategoryName?: string; pattern?: Id; placement?: Id };

/** The names for the codes of a monogram; null where a code has none. */
export function getFontAndPlacementDetails({ parentCategoryName, pattern, placement }: Codes) {
  return {
    fontPattern: fontOfLine(Number(pattern))?.patternName ?? null,
    placementName: placement ? placementName(placement, parentCategoryName) : null,
  };
}
