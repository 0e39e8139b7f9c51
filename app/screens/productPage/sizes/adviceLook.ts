import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { ProductSize } from "../../../utils/catalogue/product";
import type { AdvisedSize } from "../state/primeAiSlice";
import { adviceText, isAdvice, sizeNamed } from "../state/sizeRules";
import { compareSizes } from "./sizeOrder";

const { EDIT, FIND_MY_FIT } = AppConstants;

/** Why the chosen size may be wrong, or why the advised one isn't to be had. */
function noteOn(
  advice: string,
  isOut: boolean,
  sizes: readonly ProductSize[],
  chosen: string | undefined,
) {
  const difference = compareSizes(chosen, advice);
  if (difference) {
    const fit = difference > 0 ? UIStrings.SELECTED_SIZE_LOOSE : UIStrings.SELECTED_SIZE_TIGHT;
    return `${fit}\n${UIStrings.ENSURE_BETTER_FIT}`;
  }
  if (!isOut) return "";
  return sizeNamed(sizes, advice)
    ? `${UIStrings.OOS_TEXT}\n${UIStrings.VIEW_SIMILAR_PERFECT_FIT}`
    : UIStrings.NOT_AVAILABLE_SIZE;
}

type Advice = {
  advice: AdvisedSize;
  /** The advised size isn't to be had. */
  isOut: boolean;
  sizes: readonly ProductSize[];
  /** The name of the chosen size. */
  chosen?: string;
  /** The page proposes products like this one. */
  hasSimilar?: boolean;
};

/** What the panel says about an advice. */
export function adviceLook({ advice, isOut, sizes, chosen, hasSimilar = false }: Advice) {
  if (!isAdvice(advice)) {
    return {
      isValid: false,
      face: "tape" as const,
      text: UIStrings.SHOPPERS_LOVE_RECOM_SIZE,
      note: "",
      label: FIND_MY_FIT,
      linkName: FIND_MY_FIT,
    };
  }
  const name = adviceText(advice);
  const hasTwoParts = typeof advice !== "string";
  const isFitting = !isOut && (!chosen || chosen === advice);
  return {
    isValid: true,
    face: isFitting ? ("happy" as const) : ("sad" as const),
    text:
      hasTwoParts && isOut
        ? `${UIStrings.YOUR_SIZE} ${name} ${UIStrings.NOT_AVAILABLE}`
        : `${UIStrings.YOUR_RECOMMENDED_SIZE}\n${UIStrings.SIZE} ${name}`,
    note: hasTwoParts ? "" : noteOn(advice, isOut, sizes, chosen),
    label: hasTwoParts && !(isOut && hasSimilar) ? FIND_MY_FIT : EDIT,
    /** By which a press is reported, whether or not there are similar products. */
    linkName: hasTwoParts && !isOut ? FIND_MY_FIT : EDIT,
  };
}
