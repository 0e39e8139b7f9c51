import { API_CONSTANTS } from "../../api/constants";
import type { ApiResponse } from "../../api/http";
import { type MenuGroup, menuReader } from "../../api/menu";
import { requiredListOf } from "../../api/reading";
import { aemDataApi, getDataApi, postDataApi } from "../../api/requests";
import { AppConstants } from "../../config/appConstants";
import { type AemPageModel, componentAemMapping } from "../../utils/cms";
import { logError } from "../../utils/logging/log";
import { turnTaker } from "../../utils/newest";
import { clearAll, setExploreMenuData } from "../brand/exploreMenuSlice";
import { runRequest } from "../requests/request";
import type { AppThunk } from "../store";
import {
  messageReader,
  type SearchHistorySlot,
  type ServerMessage,
  setBrandsExplored,
  setMenuData,
  setMesssages,
  setSearchHistory,
  setShowWalkThrough,
  setSplashAEMData,
} from "./coreSlice";

export const updateShowWalkthrough =
  (isShown: boolean): AppThunk =>
  (dispatch) => {
    dispatch(setShowWalkThrough({ data: isShown }));
  };

export const updateSearchHistory =
  (history: SearchHistorySlot[]): AppThunk =>
  (dispatch) => {
    dispatch(setSearchHistory({ data: history }));
  };

/** Remembers that the shopper has seen a brand. */
export const updateBrandsExplored =
  (shopId?: number | string): AppThunk =>
  (dispatch, getState) => {
    const { brandsExplored } = getState().CoreReducers;
    const id = Number(shopId);
    if (id && !brandsExplored.includes(id)) dispatch(setBrandsExplored([...brandsExplored, id]));
  };

/** How often each menu was asked for: only the last answer counts. */
const takeMenuTurn = turnTaker<string>();

/** Loads the menu that the CMS key names; in store mode, that of one store. */
export const updateMenu =
  (
    menuKey: string,
    shopId?: number,
    storeId: number | string = "",
    isStoreMode = false,
  ): AppThunk<Promise<ApiResponse<MenuGroup[]> | null>> =>
  async (dispatch) => {
    const isNewest = takeMenuTurn(menuKey);
    const route = `${API_CONSTANTS.MENU}/${menuKey}`;
    const headers = { latitude: AppConstants.DEFAULT_GEO_LOCATION, shopId, device: "app" };
    const answer = await dispatch(
      runRequest<MenuGroup[]>({
        slice: "menu error",
        thunk: "updateMenu",
        reader: menuReader,
        call: () =>
          isStoreMode
            ? postDataApi(route, { newMenu: false, storeId }, headers)
            : getDataApi(route, { newMenu: true }, headers),
      }),
    );
    if (answer?.success && isNewest()) dispatch(setMenuData({ brandKey: menuKey, data: answer }));
    return answer;
  };

/** Loads the texts for the codes in which the back ends answer. */
export const getMessages =
  (): AppThunk<Promise<ApiResponse<ServerMessage[]> | null>> => (dispatch) =>
    dispatch(
      runRequest<ServerMessage[]>({
        slice: "CoreSlice",
        thunk: "getMessages",
        reader: requiredListOf(messageReader),
        call: () => getDataApi(API_CONSTANTS.GET_MESSAGES),
        onSuccess: (messages) => dispatch(setMesssages(messages)),
      }),
    );

const loadComponents = async (path: string) => {
  const page = await aemDataApi<AemPageModel>(path);
  return page ? componentAemMapping(page.data) : undefined;
};

export const getSplashAEMData =
  (path: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const aemData = await loadComponents(path);
      if (aemData) dispatch(setSplashAEMData({ aemData }));
    } catch (error) {
      logError(error, "CoreSlice", "getSplashAEMData"); // the last page stays
    }
  };

/** Loads a brand's explore page; the pages of other brands go. */
export const fetchExploreMemuData =
  (brandKey: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(clearAll());
    try {
      const data = await loadComponents(`/${brandKey}${API_CONSTANTS.AEM_EPLORE_MENU}`);
      dispatch(setExploreMenuData({ brandKey, data }));
    } catch {
      // Without the page, the tab shows a few entries of its own.
    }
  };
