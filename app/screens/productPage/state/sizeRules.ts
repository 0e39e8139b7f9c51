import { isSizeless } from "../../../utils/catalogue/facets";
import type { ProductSize } from "../../../utils/catalogue/product";
import type { AdvisedSize } from "./primeAiSlice";

const plain = (name: unknown) => String(name ?? "").toLowerCase();

const named = (sizes: readonly ProductSize[], name = "") =>
  name ? sizes.findLast(({ Name }) => plain(Name) === plain(name)) : undefined;

/**
 * The size that is chosen once the sizes have come: the shopper's own, else the one that a link proposes. Advice is
 * worth asking for while the shopper has chosen none.
 */
export function settledSize(sizes: readonly ProductSize[], chosen?: string, proposed?: string) {
  const [only] = sizes;
  if (only && sizes.length === 1 && !isSizeless(only)) return { size: only, needsAdvice: false };
  const kept = named(sizes, chosen);
  return {
    size: kept ?? named(sizes, proposed) ?? sizes.findLast(isSizeless),
    needsAdvice: !kept,
  };
}

export const isAdvice = (advice: AdvisedSize) => !["", "-1", "NONE"].includes(advice as string);

/** The size in the list that is meant. */
export const adviceName = (advice: AdvisedSize) =>
  typeof advice === "string"
    ? advice
    : `${Math.trunc(Number(advice.a))} x ${Math.trunc(Number(advice.b))}`;

export const adviceText = (advice: AdvisedSize) =>
  typeof advice === "string"
    ? advice
    : `W${Math.trunc(Number(advice.a))} - L${Math.trunc(Number(advice.b))}`;

export const sizeNamed = (sizes: readonly ProductSize[], name: unknown) =>
  sizes.find(({ Name }) => String(Name) === String(name));
