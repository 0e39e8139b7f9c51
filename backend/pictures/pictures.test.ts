/*
 * Checks the drawings of the cuts directly, and the routes by sending requests to the `pictures`
 * app without starting a server.
 */
import sharp from "sharp";
import { CUTS, type CutName } from "./cuts/table";
import { needle } from "./drawing";
import { pictures } from "./pictures";

it("draws every cut from both sides without a broken line", () => {
  for (const name of Object.keys(CUTS) as CutName[]) {
    for (const view of ["front", "back"] as const) {
      const pieces = CUTS[name](needle("#3f6ea8"), view);
      expect(pieces.length).toBeGreaterThan(0);
      // A failed sum ends up as a word inside a path's text, where this finds it.
      expect(JSON.stringify(pieces)).not.toMatch(/NaN|undefined|Infinity/);
    }
  }
});

it("serves a product at the asked width, under the address that the app composes", async () => {
  const answer = await pictures.request("/img/app/product/1/101001-1.jpg?auto=format&w=60");
  expect(answer.headers.get("Content-Type")).toBe("image/webp");
  const { width, height } = await sharp(await answer.arrayBuffer()).metadata();
  expect([width, height]).toEqual([60, 90]);
});

// "constructor" is inherited by every plain object, so tables must be asked for own keys; 1x0
// divides to Infinity, beyond the widest ratio of 5.
it.each([
  "/garment/constructor/plain/3f6ea8/front.webp",
  "/garment/tee/plain/..%2Fx/front.webp",
  "/scene/bn/hero/men/1x0/1.webp",
])("refuses %s", async (path) => {
  expect((await pictures.request(path)).status).toBe(404);
});
