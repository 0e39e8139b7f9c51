import { observeApi } from "../../api/observers";
import { UIStrings } from "../../config/uiStrings";
import { copyText } from "../../platform/clipboard";
import { masked } from "../../utils/logging/mask";
import { dispatch, getReduxStore } from "../holder";
import { type ApiLogEntry, setLogs } from "../session/coreSlice";

const MAX_ENTRIES = 100;

type NewEntry = { route: string; mode: string; [more: string]: unknown };

export const getLogFromClipboard = (): ApiLogEntry[] =>
  getReduxStore()?.getState().CoreReducers.logs ?? [];

/** Puts an entry in front of the call log, while that is switched on. Its secrets are covered. */
export function addLogToClipboard(entry: NewEntry) {
  if (!getReduxStore()?.getState().CoreReducers.isShowCopyBtn) return;
  const logged: ApiLogEntry = masked({ ...entry, time: Date.now() });
  dispatch(setLogs([logged, ...getLogFromClipboard()].slice(0, MAX_ENTRIES)));
}

export const clearClipboard = () => {
  dispatch(setLogs([]));
};

/** Copies the entry at the position; the newest has 0. */
export function copyClipboard(index: number) {
  const entry = getLogFromClipboard()[index];
  if (entry) copyText(JSON.stringify(entry)).catch(() => {});
  return "";
}

const LOGGED_METHODS: readonly string[] = ["post", "put", "patch"];

/** Enters every call that sends something into the call log from now on. */
export const logApiCalls = () =>
  observeApi({
    finished: ({ host, method, route, headers, params, data, timeout, startedAt, response }) => {
      if (!LOGGED_METHODS.includes(method)) return;
      addLogToClipboard({
        host,
        requestType: method,
        route,
        headers,
        params,
        data,
        timeout,
        status: response?.status ?? "",
        response,
        mode: UIStrings.API,
        apiStartTime: startedAt,
      });
    },
  });
