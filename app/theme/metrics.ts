import { Dimensions, type ScaledSize } from "react-native";

/** On wide windows the app stays a phone-wide column. */
export const COLUMN = 430;

/** Width and height of the area that the app draws in. They follow the window; sheets made by `sheet` follow them. */
export let W = 0;
export let H = 0;

const listeners = new Set<() => void>();
/** Calls back after each change of W or H. */
export const onResize = (listener: () => void) => listeners.add(listener);

function measure({ width, height }: ScaledSize) {
  const column = Math.min(width, COLUMN);
  if (column === W && height === H) return;
  W = column;
  H = height;
  for (const listener of listeners) listener();
}

measure(Dimensions.get("window"));
Dimensions.addEventListener("change", ({ window }) => measure(window));
