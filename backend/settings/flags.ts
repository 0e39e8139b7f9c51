import { Hono } from "hono";

const flags: Record<string, string> = {
  GA_Enabled: "true",
  AF_Enabled: "true",
  Adobe_Enabled: "true",
  CT_Enabled: "true",
  VTR_Enabled: "true",
};

/**
 * The switches that the app reads at its start. To try one:
 *   curl -X POST localhost:3000/dev/flags -H "content-type: application/json" -d '{"Android_maintanceMode": "true"}'
 */
export const remoteFlags = new Hono()
  .get("/user/remoteFlags", (c) => c.json(flags))
  .post("/dev/flags", async (c) => c.json(Object.assign(flags, await c.req.json())));
