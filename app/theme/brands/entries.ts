import type { TextStyle } from "react-native";

/**
 * A sheet that all brands share. What a brand does not set goes: laid over a screen's own style, an undefined
 * property would wipe that style's value.
 */
export function entries<S extends Record<string, TextStyle>>(sheet: S): S {
  for (const entry of Object.values(sheet)) {
    for (const [property, value] of Object.entries(entry)) {
      if (value === undefined) delete entry[property as keyof TextStyle];
    }
  }
  return sheet;
}
