import { ROUTE_NAMES } from "../navigation/routes";
import { API_CONSTANTS } from "./constants";
import type { ApiCall } from "./observers";

/** Screens that show nothing but a retry when the call that feeds them failed, and these calls. */
const ErrScreens: Readonly<Record<string, readonly [string, ...string[]]>> = {
  [ROUTE_NAMES.PLP]: [API_CONSTANTS.FETCH_PRODUCTS],
  [ROUTE_NAMES.MY_ORDER]: [API_CONSTANTS.GET_ORDERS],
  [ROUTE_NAMES.PDP]: [
    API_CONSTANTS.GET_PDP_DATA,
    `${API_CONSTANTS.GET_PDP_DATA}${API_CONSTANTS.EAN}`,
  ],
  [ROUTE_NAMES.MY_WISHLIST]: [
    API_CONSTANTS.WISH_LIST,
    API_CONSTANTS.WISH_LIST_ADD,
    API_CONSTANTS.WISH_LIST_DELETE,
  ],
  [ROUTE_NAMES.CART_SCREEN]: [API_CONSTANTS.ADDED_CART],
};

/** How the last feeding call of a screen went. The screen's route is a field of its own. */
export type ErrRow = { success: boolean; [screenRoute: string]: string | boolean };

const errApiMap: readonly ErrRow[] = Object.entries(ErrScreens).map(([screen, [route]]) => ({
  [screen]: route,
  success: true,
}));

/** Whether the screen can show its content. */
export const checkErr = (list: readonly ErrRow[], screenRoute: string) =>
  list.find((row) => screenRoute in row)?.success ?? true;

/** Recommendations come by the same route as the list above them. Only they name a referer. */
const isRecommendation = (data: unknown) =>
  typeof data === "object" && data !== null && API_CONSTANTS.REFERER in data;

type Outcome = Pick<ApiCall, "screen" | "route" | "data" | "succeeded">;

/** The list after a call. The same list when the call says nothing new about its screen. */
export function withOutcome(
  list: readonly ErrRow[],
  { screen, route, data, succeeded }: Outcome,
): readonly ErrRow[] {
  const [path = ""] = route.split("?");
  if (!ErrScreens[screen]?.includes(path) || isRecommendation(data)) return list;
  if (checkErr(list, screen) === succeeded) return list;
  const rows = list.length > 0 ? list : errApiMap;
  return rows.map((row) => (screen in row ? { ...row, success: succeeded } : row));
}
