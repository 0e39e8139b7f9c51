/**
 * Sends one HTTP request through `fetch` and turns the outcome into either an `HttpResponse` or an
 * `HttpError`. `withParams` and `mergeHeaders` prepare a url and headers beforehand; `send`
 * doesn't call them, so it must be given a finished request. Nothing is kept between calls: each
 * has its own abort controller and timer.
 */
export type Method = "get" | "post" | "put" | "delete" | "patch";
export type Fields = Record<string, unknown>;
export type HttpHeaders = Record<string, string | number | boolean | null | undefined>;

export type HttpResponse<Data = unknown> = {
  status: number;
  headers: Record<string, string>;
  data: Data;
};

export type HttpRequest = {
  url: string;
  method: Method;
  headers: Record<string, string>;
  data?: unknown;
};

/** A request that failed. `response` is missing when none came: no connection, or the time ran out. */
export class HttpError extends Error {
  constructor(
    message: string,
    readonly request: HttpRequest,
    readonly response?: HttpResponse,
  ) {
    super(message);
    this.name = "HttpError";
  }
}

/**
 * Null and undefined fields are left out, and objects travel as JSON. `{ a: 1, b: null }` on
 * "/x?c=2" gives "/x?c=2&a=1"; when no field remains, the url comes back unchanged.
 */
export function withParams(url: string, params?: Fields | null | "") {
  if (!params) return url;
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    if (value === undefined || value === null) continue;
    query.append(name, typeof value === "object" ? JSON.stringify(value) : String(value));
  }
  const text = query.toString();
  return text ? `${url}${url.includes("?") ? "&" : "?"}${text}` : url;
}

/** Merges headers without regard to case; the later value wins and keeps its own spelling. */
export function mergeHeaders(...all: (HttpHeaders | null | undefined)[]) {
  const merged = new Map<string, [name: string, value: string]>();
  for (const headers of all) {
    for (const [name, value] of Object.entries(headers ?? {})) {
      // A missing value is skipped instead of erasing an earlier one, so passing null doesn't
      // remove a header.
      if (value !== undefined && value !== null)
        merged.set(name.toLowerCase(), [name, String(value)]);
    }
  }
  return Object.fromEntries(merged.values());
}

/**
 * A body that isn't JSON, such as an HTML error page, is handed on as its text instead of failing
 * the call.
 */
function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export async function send<Data>(request: HttpRequest, timeout: number) {
  const { url, method, headers, data } = request;
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeout);
  // The `data` of a get or delete is not sent.
  const hasBody = method !== "get" && method !== "delete" && data !== undefined;
  try {
    const reply = await fetch(url, {
      method: method.toUpperCase(),
      headers,
      body: hasBody ? (data instanceof FormData ? data : JSON.stringify(data)) : undefined,
      signal: stop.signal,
    });
    // On an iPhone the `fetch` of Expo 57 never ends a text that breaks off, not even by the signal.
    const tooLate = new Promise<never>((_, reject) =>
      stop.signal.addEventListener("abort", reject),
    );
    const response: HttpResponse<Data> = {
      status: reply.status,
      headers: Object.fromEntries(reply.headers.entries()),
      data: parseBody(await Promise.race([reply.text(), tooLate])) as Data,
    };
    if (!reply.ok) throw new HttpError(`Status ${reply.status}`, request, response);
    return response;
  } catch (error) {
    // This one already carries the reply; wrapping it again would lose its `response`.
    if (error instanceof HttpError) throw error;
    // The signal tells a timeout apart, since the race rejects with an event and not with a
    // readable error.
    const message = stop.signal.aborted ? `No answer within ${timeout} ms` : String(error);
    throw new HttpError(message, request);
  } finally {
    clearTimeout(timer);
  }
}
