import { API_CONSTANTS } from "../../../api/constants";
import { engageDataPlpEngineApi, recommendationDataEngineApi } from "../../../api/engine";
import { aemDataApi, postDataApi } from "../../../api/requests";
import { fetchOpeningPicture } from "../../../cms/openingPicture";
import { HomepageEngage, NO_ENGAGE_DATA } from "../../../cms/placements";
import { hideLoader, showLoader } from "../../../store/requests/loaderSlice";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk, RootState } from "../../../store/store";
import {
  createEngageObj,
  createWidgetObject,
  engagementReader,
} from "../../../utils/catalogue/recommendations";
import { type AemComponentMap, type AemPageModel, componentAemMapping } from "../../../utils/cms";
import { logError } from "../../../utils/logging/log";
import { type GameInfo, GameInfoSlice, gameInfoReader, setGameInfo } from "./gameInfoSlice";
import {
  HomeSlice,
  type Referral,
  referralCode,
  referralReader,
  resetBrandHome,
  setAEMData,
  setEngageData,
  setRCSValue,
  setRecomProductsData,
} from "./homeSlice";

const slice = "HomeSlice";
const { startLoading, stopLoading, errorMessage } = HomeSlice.actions;

/** Whether the brand that was selected at the time of this call still is: the slice holds no page of another one. */
function brandWatch(getState: () => RootState) {
  const { selectedApp } = getState().BrandReducer;
  return () => getState().BrandReducer.selectedApp === selectedApp;
}

/** Loads the brand's page. Its rails and personal banners follow once it is there. */
export const getHomeAEMData =
  (cmsKey: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillSelected = brandWatch(getState);
    const { aemHomeData: held, pageKey, refreshHome } = getState().HomeReducers;
    // The page of the last run serves until the new one is there. Who asks for a new one sees it load.
    const isHeld = pageKey === cmsKey && !refreshHome;
    if (isHeld) fetchOpeningPicture(held, cmsKey);
    else {
      dispatch(resetBrandHome());
      dispatch(showLoader());
      dispatch(startLoading());
    }
    try {
      const answer = await aemDataApi<AemPageModel>(`/${cmsKey}${API_CONSTANTS.modelJSON}`);
      const data = componentAemMapping(answer?.data);
      if (!data || Object.keys(data).length === 0) throw new Error(`No page for ${cmsKey}`);
      const isNew = !isHeld || JSON.stringify(data) !== JSON.stringify(held);
      if (isNew && isStillSelected()) {
        fetchOpeningPicture(data, cmsKey);
        dispatch(setAEMData({ data, pageKey: cmsKey }));
      }
    } catch (error) {
      logError(error, slice, "getHomeAEMData");
      if (isStillSelected()) dispatch(errorMessage(String(error)));
    } finally {
      if (!isHeld) dispatch(hideLoader());
      if (!isHeld && isStillSelected()) dispatch(stopLoading());
    }
  };

/** Loads the products of the page's rails. */
export const getHomeRecommendationApi =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    const isStillSelected = brandWatch(getState);
    await dispatch(
      runRequest({
        slice,
        thunk: "getHomeRecommendationApi",
        actions: HomeSlice.actions,
        call: async () => {
          const answer = await recommendationDataEngineApi({ pageName: "home" });
          if (answer?.data) dispatch(setRCSValue({ data: answer.data.rcs }));
          return answer;
        },
        onSuccess: (results) =>
          isStillSelected() &&
          dispatch(setRecomProductsData({ data: createWidgetObject(results) })),
      }),
    );
    // Rails keep their room as long as the record is empty.
    const hasNone = Object.keys(getState().HomeReducers.recomProductsData).length === 0;
    if (hasNone && isStillSelected()) dispatch(setRecomProductsData({ data: [] }));
  };

/** Loads the banners that the engine chose for the shopper, if the page has a place for any. */
export const getHomeEngageApi =
  (page: AemComponentMap): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillSelected = brandWatch(getState);
    const placements = HomepageEngage(page);
    const request = runRequest({
      slice,
      thunk: "getHomeEngageApi",
      actions: HomeSlice.actions,
      reader: engagementReader,
      call: () => engageDataPlpEngineApi({ placements, pageName: "home" }),
    });
    const answer = placements ? await dispatch(request) : null;
    if (!isStillSelected()) return;
    const banners = createEngageObj(answer?.success ? answer.results : null);
    // Widgets take an empty record for an answer that is still to come.
    dispatch(setEngageData({ data: Object.keys(banners).length > 0 ? banners : NO_ENGAGE_DATA }));
  };

/** Loads the code with which the customer invites friends. */
export const referralCodeApi =
  (brand: string, customerId: string, shopid: number): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const isStillSelected = brandWatch(getState);
    return dispatch(
      runRequest<Referral>({
        slice,
        reader: referralReader,
        thunk: "referralCodeApi",
        call: () => postDataApi(API_CONSTANTS.USER_REFER, { brand, customerId }, { shopid }),
        onSuccess: (_, data) =>
          isStillSelected() &&
          String(getState().CoreUserReducer.customerId) === customerId &&
          dispatch(referralCode({ data })),
      }),
    );
  };

/** Asks for the result of a poll with two answers, which are named by their colours. */
export const getGameInfo =
  (color1: string, color2: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillSelected = brandWatch(getState);
    const data = await dispatch(
      runRequest<GameInfo>({
        slice: "GameInfoSlice",
        thunk: "getGameInfo",
        reader: gameInfoReader,
        actions: GameInfoSlice.actions,
        call: () =>
          postDataApi(API_CONSTANTS.GAMES_INFO, { leaguewinpredictor: true, color1, color2 }),
      }),
    );
    if (data && isStillSelected()) dispatch(setGameInfo({ data }));
  };
