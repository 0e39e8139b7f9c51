import type { EngageDataMap } from "../../../utils/catalogue/recommendations";
import { type AemComponent, type AemItem, isLive } from "../../../utils/cms";
import { type EngageData, getEngageDataMapping } from "../../placements";
import { isEngageData } from "../../sections";

type Options = {
  /** The CMS's own items, where they aren't the component's `data` or `items`. */
  own?: AemItem[];
  /** Which of the CMS's own items show. A list of cards without dates passes `() => true`. */
  shows?: (item: AemItem) => boolean;
  /** What stands there until the engine has answered: the CMS's own items, or nothing. */
  meanwhile?: "own" | "none";
};

/**
 * The items of a component: those that the engine chose for the shopper where the component asks for them, else the
 * CMS's own. `isPending` until the engine has answered; `isPersonal` items tell it when they are pressed. A widget
 * that is handed no `engageData` has nothing to wait for.
 */
export function useCmsItems(
  component: AemComponent,
  engageData?: EngageData,
  {
    own = component.data ?? component.items ?? [],
    shows = isLive,
    meanwhile = "none",
  }: Options = {},
) {
  const wantsPersonal = !!engageData && isEngageData(component);
  if (wantsPersonal && Object.keys(engageData as EngageDataMap).length === 0) {
    return { items: meanwhile === "own" ? own : [], isPending: true, isPersonal: false };
  }
  const personal = wantsPersonal
    ? getEngageDataMapping(engageData, component.algonomyPlaceHolder)
    : [];
  return personal.length > 0
    ? { items: personal, isPending: false, isPersonal: true }
    : { items: own.filter(shows), isPending: false, isPersonal: false };
}

/** The same for cards without dates, whose picture is the CMS's `image` or the engine's `appImage`. For a `TileSection`. */
export function useCards(component: AemComponent, engageData?: EngageData, options?: Options) {
  const { items, isPersonal } = useCmsItems(component, engageData, {
    shows: () => true,
    ...options,
  });
  return { items, picture: isPersonal ? "appImage" : "image" };
}
