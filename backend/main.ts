import { serve } from "@hono/node-server";
import { createApp } from "./app";
import { warmUp } from "./pictures/warmUp";

const app = createApp({ webRoot: process.env.WEB_ROOT });
serve({ fetch: app.fetch, port: Number(process.env.PORT ?? 3000) }, ({ port }) => {
  console.log(`The back end answers on http://localhost:${port}`);
});

// Tests look at pages, not at pictures.
if (!process.env.CI) warmUp();
