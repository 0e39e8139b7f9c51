/*
 * Style pieces to spread into larger styles; `as const` keeps "center" from widening to `string`,
 * which the style types would refuse.
 */
import type { getBrandFonts } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";

export type Fonts = ReturnType<typeof getBrandFonts>;

export const centred = { alignItems: "center", justifyContent: "center" } as const;
export const capitals = (fontFamily: string, fontSize: number) =>
  ({
    fontFamily,
    fontSize,
    color: themeColors.black,
    textTransform: "uppercase",
    textAlign: "center",
  }) as const;
