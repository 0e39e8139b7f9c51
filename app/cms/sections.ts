import { UIStrings } from "../config/uiStrings";
import type { RecomWidget } from "../utils/catalogue/recommendations";
import { type AemComponent, type AemItem, checkAlogonomyEnabled } from "../utils/cms";
import { isEmpty } from "../utils/text/texts";
import { AemConstants } from "./aemConstants";

type Section = Pick<AemItem, "showSection"> & { data?: unknown };

/** Whether a component, or an item of one, shows. It does unless the CMS says otherwise. */
export function showSection(section: Section | null = {}) {
  if (!section) return false;
  return !("showSection" in section) || section.showSection === AemConstants.SHOW;
}

/** Whether a text of the CMS can be shown: an empty one may come as "ignore-empty". */
export const isNotEmptyAem = (text?: unknown): text is string =>
  !isEmpty(text) && text !== UIStrings.IGNORE_EMPTY;

/** The text, when it can be shown. */
export const usable = (text?: unknown) => (isNotEmptyAem(text) ? text : undefined);

/** Whether the component wants banners that the engine chose for the shopper. */
export const isEngageData = (component: AemComponent) =>
  !!component.algonomyPlaceHolder && checkAlogonomyEnabled(component);

/** A rail needs two products, and a component that says that it shows. */
export const showRecommendationSection = (
  component?: AemComponent | null,
  widget?: RecomWidget | null,
) => component?.showSection === AemConstants.SHOW && (widget?.hits?.length ?? 0) > 1;
