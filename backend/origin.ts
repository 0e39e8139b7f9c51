import type { Context } from "hono";

/** The address under which the caller reached this server; all base URLs and picture addresses start with it. */
export const origin = (c: Context) => new URL(c.req.url).origin;
