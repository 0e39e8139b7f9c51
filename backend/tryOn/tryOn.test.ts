/*
 * Checks the size pickers by tables of girths, and the preview route by its refusals.
 */
import { braSizes, sizesAround } from "./sizes";
import { tryOn } from "./tryOn";

// A girth of 36 still gets S, being within 4 of its 38; 30 is below 34 and so too small.
it.each([
  [39, "S;M;L"],
  [36, "NA;S;M"],
  [43, "L;NA;NA"],
  [30, "NA;NA;S"],
])("finds the sizes around a girth of %d", (girth, sizes) => {
  expect(sizesAround(["S", "M", "L"], [38, 40, 42], girth)).toBe(sizes);
});

it.each([
  [36, 34, ["34B", "36A", "32C"]],
  [29, 28, ["28A", "30AA", ""]],
  [60, 30, null],
])("finds a bra for %d over %d", (bust, band, sizes) => {
  expect(braSizes(bust, band)).toEqual(sizes);
});

// The access code is checked before the garment, hence 401 for the first row.
it.each([
  ["000", 401],
  ["123", 422],
])("answers access code %s and an unknown garment with %d", async (AuthID, status) => {
  const request = { method: "POST", headers: { AuthID }, body: '{"P1":"1"}' };
  expect((await tryOn.request("/api/virtual/getVirtualData", request)).status).toBe(status);
});
