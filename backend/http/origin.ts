import type { Context } from "hono";

/** The address under which the caller reached this server; all base URLs and picture addresses start with it. */
export const origin = (c: Context) => new URL(c.req.url).origin;

/** The caller is a web page, but not the app, which runs on this machine under some port. */
export function isForeign(c: Context) {
  const from = c.req.header("origin");
  if (!from) return false;
  const host = URL.canParse(from) ? new URL(from).hostname : "";
  return (
    !/^(([\w-]+\.)*localhost|127\.0\.0\.1)$/.test(host) && host !== new URL(c.req.url).hostname
  );
}
