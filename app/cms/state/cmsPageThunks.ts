import { nanoid } from "@reduxjs/toolkit";
import { engageDataPlpEngineApi, recommendationDataEngineApi } from "../../api/engine";
import { type Fields, HttpError } from "../../api/httpClient";
import { aemDataApi } from "../../api/requests";
import { runRequest } from "../../store/requests/request";
import type { AppThunk } from "../../store/store";
import {
  createEngageObj,
  createWidgetObject,
  engagementReader,
} from "../../utils/catalogue/recommendations";
import { type AemPageModel, componentAemMapping } from "../../utils/cms";
import { logError } from "../../utils/logging/log";
import { NO_ENGAGE_DATA } from "../placements";
import {
  type EngineAnswers,
  type EnginePart,
  engineAnswered,
  engineAsked,
  pageAnswered,
  pageAsked,
  pageOpened,
  setRCSValue,
} from "./cmsPageSlice";

const slice = "CmsPageSlice";

/** Paths hold words of links, which must not lead the request to another place. */
function isSafePath(path: string) {
  try {
    return path.split("/").every((segment) => !/[/\\?#]|\.\./.test(decodeURIComponent(segment)));
  } catch {
    return false;
  }
}

/** A word of a link that has to stay one segment of a path: with a slash in it, the path is refused. */
export const asSegment = (word: string) => word.replaceAll("/", "%2F");

/** The components of a page; nothing when it didn't come or isn't one. */
async function componentsAt(path: string) {
  if (!isSafePath(path)) return {};
  try {
    const answer = await aemDataApi<AemPageModel>(path);
    return answer ? componentAemMapping(answer.data) : undefined;
  } catch (error) {
    // A page that doesn't exist is an empty one.
    if (error instanceof HttpError && error.response?.status === 404) return {};
    logError(error, slice, "loadPage");
  }
}

export const loadPage =
  (path: string, keptFor?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const asked = { path, request: nanoid() };
    dispatch(pageAsked(asked));
    const components = await componentsAt(path);
    dispatch(pageAnswered({ ...asked, components, keptUntil: keptFor && Date.now() + keptFor }));
  };

/** For a screen that begins to show a page. It shares what another screen has of it. */
export const openPage =
  (path: string, keptFor?: number): AppThunk =>
  (dispatch, getState) => {
    const held = getState().CmsPageReducer.pages[path];
    dispatch(pageOpened(path));
    const isOld = !!held?.keptUntil && Date.now() >= held.keptUntil;
    if (!held || held.status === "failed" || isOld) dispatch(loadPage(path, keptFor));
  };

/** A call that fails is answered too, so that no widget waits for it. */
const NOTHING: EngineAnswers = { rails: [], engage: NO_ENGAGE_DATA };

const ENGINE: {
  [Part in EnginePart]: (fields: Fields) => AppThunk<Promise<EngineAnswers[Part] | undefined>>;
} = {
  rails: (fields) => async (dispatch) => {
    const call = () => recommendationDataEngineApi(fields);
    const answer = await dispatch(runRequest({ slice, thunk: "rails", call }));
    const { rcs } = (answer ?? {}) as { rcs?: unknown };
    if (typeof rcs === "string") dispatch(setRCSValue(rcs));
    if (answer?.success) return createWidgetObject(answer.results) ?? [];
  },
  engage: (fields) => async (dispatch) => {
    if (fields.placements === "") return NO_ENGAGE_DATA;
    const call = () => engageDataPlpEngineApi(fields);
    const answer = await dispatch(
      runRequest({ slice, thunk: "engage", reader: engagementReader, call }),
    );
    if (!answer?.success) return;
    const banners = createEngageObj(answer.results);
    return Object.keys(banners).length > 0 ? banners : NO_ENGAGE_DATA;
  },
};

/** Asks for a page's rails or banners, unless the same question was the last one. */
export const askEngine =
  (part: EnginePart, path: string, question: string, fields: Fields): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().CmsPageReducer[part][path]?.question === question) return;
    dispatch(engineAsked({ part, path, question }));
    const ask: AppThunk<Promise<EngineAnswers[EnginePart] | undefined>> = ENGINE[part](fields);
    const answer = await dispatch(ask);
    dispatch(
      engineAnswered({ part, path, question, answer: answer ?? NOTHING[part], hasFailed: !answer }),
    );
  };
