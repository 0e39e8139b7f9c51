/** Colours that products come in, by the colour that a shopper filters for. */
const FAMILIES = {
  White: { hex: "#ffffff", shades: { White: "#f4f5f5", Ivory: "#f2ecdd", Ecru: "#e9e0cd" } },
  Black: { hex: "#000000", shades: { Black: "#22232a", Jet: "#191a1d" } },
  Grey: {
    hex: "#8c8f94",
    shades: { "Light Grey": "#c3c6ca", Grey: "#8b8f96", Charcoal: "#45484f", Slate: "#5d6878" },
  },
  Navy: { hex: "#1b2a49", shades: { Navy: "#22304d", Midnight: "#1a2238" } },
  Blue: {
    hex: "#2f6db5",
    shades: {
      Sky: "#a9c7e6",
      Blue: "#3f6ea8",
      Cobalt: "#2b55a3",
      Indigo: "#34567d",
      "Mid Blue": "#5b84b1",
      "Light Wash": "#9db8d2",
      Teal: "#24626b",
    },
  },
  Green: {
    hex: "#3c7a52",
    shades: { Green: "#2f6b4f", Sage: "#a9b79b", Mint: "#c3decf", "Bottle Green": "#1f4a3a" },
  },
  Olive: { hex: "#6b6b3a", shades: { Olive: "#63653f", Khaki: "#a09670" } },
  Beige: {
    hex: "#d9c7a3",
    shades: { Beige: "#d9c9ab", Stone: "#cfc6b4", Sand: "#c8b48f", Camel: "#b98d5a" },
  },
  Brown: { hex: "#6b4226", shades: { Brown: "#6b4428", Tan: "#a86f3d", Chocolate: "#46301f" } },
  Red: { hex: "#c0282d", shades: { Red: "#b8302f", Rust: "#a8492e", Coral: "#e2725b" } },
  Maroon: { hex: "#6d1f2c", shades: { Maroon: "#6f2431", Wine: "#552032" } },
  Pink: { hex: "#e79bb0", shades: { Pink: "#eec3c9", Rose: "#d98a96", Fuchsia: "#b8327a" } },
  Purple: { hex: "#77509a", shades: { Lavender: "#cbc0de", Plum: "#5f3a63" } },
  Yellow: { hex: "#efc13f", shades: { Yellow: "#eec75a", Mustard: "#c9952f", Lemon: "#f3e6a1" } },
  Orange: { hex: "#e5793a", shades: { Orange: "#dd7440", Peach: "#f2c6a6" } },
} as const;

/**
 * Keeps the exact names from `as const`, so that a shade added above becomes a valid `ColourName`
 * without further edits.
 */
type Families = typeof FAMILIES;
/**
 * Takes the shade names family by family and then joins them. Asking for the keys of all the
 * `shades` at once would leave only names common to every family, which is none.
 */
export type ColourName = {
  [F in keyof Families]: keyof Families[F]["shades"];
}[keyof Families] &
  string;

/**
 * `hex` is the shade's own colour and `family.hex` the one of its filter, and they differ even
 * where the names agree: Navy is #22304d within the family #1b2a49. A family name need not be a
 * shade: there is no shade called Purple.
 */
export interface Colour {
  name: ColourName;
  hex: string;
  family: { name: string; hex: string };
}

/**
 * Turns the families inside out, so "Sky" leads to its own #a9c7e6 and to the family Blue with
 * #2f6db5. Shade names must be unique across families, since a later one would replace an earlier
 * one.
 */
export const COLOURS = Object.fromEntries(
  Object.entries(FAMILIES).flatMap(([name, { hex, shades }]) =>
    Object.entries(shades).map(([shade, own]) => [
      shade,
      { name: shade, hex: own, family: { name, hex } },
    ]),
  ),
) as Record<ColourName, Colour>;

/**
 * Follows the order in which the families are written above.
 */
export const COLOUR_FAMILIES = Object.entries(FAMILIES).map(([name, { hex }]) => ({ name, hex }));
