/*
 * Posts a design that is known to be accepted, with some fields replaced, and checks the answer:
 * 200 for known or empty values, 400 for text, pattern, colour, placement or product outside them.
 */
import { createApp } from "./app";

const design = { sku: "BN190001-WHI", text: "R1", Pattern: 2, color: "gold", placement: "2" };
const ask = (fields: object) =>
  createApp().request("/stitching/api/GetCustom", {
    method: "POST",
    body: JSON.stringify({ ...design, ...fields }),
  });

test.each([
  [{}, 200],
  [{ text: "", Pattern: "", color: "" }, 200],
  [{ text: "<g>" }, 400],
  [{ text: "../" }, 400],
  [{ text: "ABCD" }, 400],
  [{ Pattern: 3 }, 400],
  [{ color: 'red"' }, 400],
  [{ placement: "3" }, 400],
  [{ sku: "BN190101-WHI" }, 400],
])("only what is known gets into a picture: %j", async (fields, status) => {
  expect((await ask(fields)).status).toBe(status);
});
