type Id = number | string;

type MonogramFont = {
  /** The preview service's number of the font. */
  pattern: number;
  patternName?: string;
};

/** The fonts of each brand. Several brands share a number: the first one in this order names it. */
export const MONOGRAM_FONT_STYLE_MAPPING: Record<string, MonogramFont[]> = {
  GR: [{ pattern: 4, patternName: "Nolan" }],
  DV: [
    { pattern: 7, patternName: "Cinzel" },
    { pattern: 8, patternName: "Fustat" },
    { pattern: 9, patternName: "Libre Bodoni" },
    { pattern: 10, patternName: "Lugrasimo" },
    { pattern: 11, patternName: "Petit Formal Script" },
    { pattern: 12, patternName: "Philosopher" },
    { pattern: 13, patternName: "Prata" },
  ],
  BN: [{ pattern: 4, patternName: "Copper Plate" }, { pattern: 2 }],
  NQ: [{ pattern: 5, patternName: "Medici Script" }],
};

function placementName(placement: Id, category?: string) {
  if (String(placement) === "1") return "LEFT CHEST";
  return String(placement) === "2" && category === "T-Shirts" ? "LEFT SLEEVES" : "LEFT CUFF";
}

type Codes = { parentCategoryName?: string; pattern?: Id; placement?: Id };

/** The names for the codes of a monogram; null where a code has none. */
export function getFontAndPlacementDetails({ parentCategoryName, pattern, placement }: Codes) {
  const fonts = Object.values(MONOGRAM_FONT_STYLE_MAPPING).flat();
  const font = pattern ? fonts.find((entry) => entry.pattern === Number(pattern)) : undefined;
  return {
    fontPattern: font?.patternName ?? null,
    placementName: placement ? placementName(placement, parentCategoryName) : null,
  };
}
