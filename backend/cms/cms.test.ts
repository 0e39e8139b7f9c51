/*
 * Checks the CMS pages against the parts they rely on: product rails against the catalogue,
 * picture addresses against the caller's host, and campaign looks against the look-book.
 */
import type { BrandKey } from "../../app/config/brandKeys";
import { catalogue } from "../catalogue/catalogue";
import { fetchProducts } from "../engine/fetchProducts";
import { cms } from "./cms";
import { pageAt } from "./pageTable";

test.each<[BrandKey, pageName: string, departments: RegExp]>([
  ["bn", "clp_women", /^women-/],
  ["nq", "landingPage_kids", /^(boys|girls)-/],
  ["gr", "griwClp_men", /^men-innerwear$/],
])("the rails of %s's %s keep to its category", async (brand, pageName, departments) => {
  const body = JSON.stringify({ brand, pageName, categoryId: -1 });
  const answer = await fetchProducts.request("/fetchProducts", { method: "POST", body });
  const rails: { hits: { _id: string }[] }[] = (await answer.json()).results.products;
  // A product missing from the catalogue gives undefined, which fits none of the patterns and so
  // fails the last check.
  const found = rails.flatMap(({ hits }) => hits.map(({ _id }) => catalogue.byId(_id)?.department));
  // Without this, an empty rail would pass, having no product of a wrong department.
  expect(found.length).toBeGreaterThan(4);
  expect(found.filter((department) => !departments.test(`${department}`))).toEqual([]);
});

test("pages name their pictures by the address under which the caller came", async () => {
  const page = await (await cms.request("http://shop.test/tlm.model.json")).text();
  expect(page).toContain("http://shop.test/images/scene/tlm/");
  // No path may be left that starts with a slash right after the quote.
  expect(page).not.toMatch(/"\/(images|cms)\//);
  expect((await cms.request("/znr.model.json")).status).toBe(404);
});

test.each(["dv", "gr"])("the looks of %s's campaign are found in its look-book", (brand) => {
  const idsOn = (path: string) =>
    JSON.stringify(pageAt(`/${brand}/${path}`)?.components()).match(/"uniqueId":"[^"]+"/g) ?? [];
  // The count also keeps the comparison below from passing on two empty lists.
  expect(idsOn("campaign/wedding")).toHaveLength(2);
  expect(idsOn("look-book")).toEqual(expect.arrayContaining(idsOn("campaign/wedding")));
});
