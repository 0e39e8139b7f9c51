import { serve } from "@hono/node-server";
import { createApp } from "./app";
import { warmUp } from "./pictures/warmUp";

const app = createApp({ webRoot: process.env.WEB_ROOT });
// It knows names and numbers and asks for no password: other machines reach it only when BACKEND_HOST says so.
const hostname = process.env.BACKEND_HOST ?? "127.0.0.1";
serve({ fetch: app.fetch, hostname, port: Number(process.env.PORT ?? 3000) }, ({ port }) => {
  console.log(`The back end answers on http://localhost:${port}`);
});

// Tests look at pages, not at pictures.
if (!process.env.CI) warmUp();
