import type { Fields, HttpHeaders, HttpRequest, HttpResponse, Method } from "./httpClient";

/** One finished call, as observers see it. `response` is missing when no answer came. */
export type ApiCall = {
  host: string;
  method: Method;
  route: string;
  url: string;
  headers: HttpHeaders;
  params?: Fields | null | "";
  data?: unknown;
  timeout: number;
  /** The screen that was shown when the call started. */
  screen: string;
  startedAt: number;
  succeeded: boolean;
  response?: HttpResponse;
  error?: unknown;
  request: HttpRequest;
};

type Observer = {
  /** Called before sending; what it returns is called with the reply's status, 0 without a reply. */
  started?: (url: string, route: string, method: Method) => (status: number) => void;
  finished?: (call: ApiCall) => void;
};

// Performance reports, the call log and the per-screen error list register here at start-up:
// they stand above the HTTP core, which must not import them.
const observers: Observer[] = [];

export function observeApi(observer: Observer) {
  observers.push(observer);
  return () => {
    observers.splice(observers.indexOf(observer), 1);
  };
}

export const eachObserver = (tell: (observer: Observer) => void) => observers.forEach(tell);
