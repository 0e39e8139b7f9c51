import { type GenericSchema, parse } from "valibot";
import type { ApiResponse } from "../../api/http";
import type { HttpResponse } from "../../api/httpClient";
import { isRecord } from "../../api/reading";
import { logError } from "../../utils/logging/log";
import { parseErrfromList } from "../../utils/text/messages";
import type { AppThunk } from "../store";
import { hideLoader, type LoaderLook, showLoader } from "./loaderSlice";

type SliceActions = {
  startLoading: () => { type: string };
  stopLoading: () => { type: string };
  errorMessage: (text: string) => { type: string };
};

export type Request<Results> = {
  /** Named in the log when the call fails. */
  slice: string;
  thunk: string;
  /** The global loader's look; left out, it doesn't show. */
  loader?: LoaderLook;
  /** The slice's own flags: busy during the call, and why it failed. */
  actions?: SliceActions;
  call: () => Promise<HttpResponse<ApiResponse<Results>> | null>;
  /** Reads `results`. A success that it can't read is a failed call: nothing is stored. */
  reader?: GenericSchema<unknown, Results>;
  onSuccess?: (results: Results, answer: ApiResponse<Results>) => unknown;
  onRefusal?: (message: string, answer: ApiResponse<Results>) => unknown;
};

/**
 * The way of every call that a thunk makes: loader, call, store the results or the reason, hide the loader.
 * Gives the answer, also a refusing one; null when none came or it can't be read. Never rejects.
 */
export const runRequest =
  <Results>(request: Request<Results>): AppThunk<Promise<ApiResponse<Results> | null>> =>
  async (dispatch) => {
    const { slice, thunk, loader, actions, call, reader, onSuccess, onRefusal } = request;
    if (loader) dispatch(showLoader(loader));
    if (actions) dispatch(actions.startLoading());
    try {
      const data = (await call())?.data;
      // An error page, or what breaks off on the way, comes as a text.
      let answer = isRecord(data) ? data : null;
      if (answer?.success) {
        if (reader) answer = { ...answer, results: parse(reader, answer.results) };
        if (actions) dispatch(actions.errorMessage(""));
        await onSuccess?.(answer.results as Results, answer);
      } else if (answer) {
        const message = parseErrfromList(answer.msg);
        if (actions) dispatch(actions.errorMessage(message));
        await onRefusal?.(message, answer);
      }
      return answer;
    } catch (error) {
      logError(error, slice, thunk);
      return null;
    } finally {
      if (actions) dispatch(actions.stopLoading());
      if (loader) dispatch(hideLoader());
    }
  };
