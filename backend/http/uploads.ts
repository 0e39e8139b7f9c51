import { randomUUID } from "node:crypto";
import { Hono } from "hono";

const files = new Map<string, Blob>();

/** Keeps what a shopper uploaded. Gives the name under which it is served. */
export function keepUpload(file: Blob) {
  const name = randomUUID();
  files.set(name, file);
  return name;
}
export const dropUpload = (name: string) => files.delete(name);

export const uploads = new Hono().get("/:name", async (c) => {
  const file = files.get(c.req.param("name"));
  // Nobody may upload a page that then runs under this address.
  if (!file?.type.startsWith("image/") || file.type.includes("svg")) return c.notFound();
  return c.body(await file.arrayBuffer(), 200, { "Content-Type": file.type });
});
