import { serve } from "@hono/node-server";
import { createApp } from "./app";

const app = createApp({ webRoot: process.env.WEB_ROOT });
serve({ fetch: app.fetch, port: Number(process.env.PORT ?? 3000) }, ({ port }) => {
  console.log(`The back end answers on http://localhost:${port}`);
});
