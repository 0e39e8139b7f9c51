import type { Context } from "hono";

/** The address under which the caller reached this server; all base URLs and picture addresses start with it. */
export const origin = (c: Context) => new URL(c.req.url).origin;

/**
 * Where the caller finds pictures and films. Browsers open six connections to a host, and everything else would wait
 * behind pictures that are still being drawn, so they get a name of its own for this server.
 */
export function mediaOrigin(c: Context) {
  const { hostname, port } = new URL(c.req.url);
  const isBrowser = Boolean(c.req.header("sec-fetch-mode"));
  return isBrowser && /(^|\.)localhost$/.test(hostname)
    ? `http://media.localhost:${port}`
    : origin(c);
}

/** The caller is a web page, but not the app, which runs on this machine under some port. */
export function isForeign(c: Context) {
  const from = c.req.header("origin");
  if (!from) return false;
  const host = URL.canParse(from) ? new URL(from).hostname : "";
  return (
    !/^(([\w-]+\.)*localhost|127\.0\.0\.1)$/.test(host) && host !== new URL(c.req.url).hostname
  );
}
