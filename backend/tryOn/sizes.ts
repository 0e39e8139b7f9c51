import { vtrBodyData } from "../../app/components/virtualTryOn/state/body";

/**
 * The first size that has room for a girth, between its neighbours: "S;M;L". A body beyond the largest or the smallest
 * size gets "NA" in the middle.
 */
export function sizesAround(sizes: readonly string[], girths: number[], girth: number) {
  const roomy = girths.findIndex((most) => girth <= most);
  const isTooSmall = girth < (girths[0] ?? 0) - 4;
  const at = isTooSmall ? -1 : roomy < 0 ? sizes.length : roomy;
  return [at - 1, at, at + 1].map((place) => sizes[place] ?? "NA").join(";");
}

/** The recommended bra, then its sisters with the wider and the narrower band. Each inch of difference is a cup. */
export function braSizes(bust: number, underBust: number) {
  const band = Math.round(underBust / 2) * 2;
  const cup = Math.round(bust - underBust);
  const { bandSize, cupSize } = vtrBodyData;
  const name = (step: number) => {
    const [girth, letter] = [String(band + step * 2), cupSize[cup - step]];
    return letter && bandSize.includes(girth) ? girth + letter : "";
  };
  return name(0) ? [0, 1, -1].map(name) : null;
}
