import type { BrandKey } from "../../app/config/brandKeys";
import { getPageName } from "../../app/navigation/links";
import { catalogue } from "../catalogue/catalogue";
import { fetchProducts } from "../engine/fetchProducts";
import { search } from "../engine/search";
import { cms } from "./cms";
import { PAGES, pageAt } from "./pageTable";

const BRANDS: BrandKey[] = ["bn", "tlm", "dv", "nq", "klv", "ql", "gr"];

/** All links of a page, wherever they stand. */
function linksIn(value: unknown): string[] {
  if (typeof value !== "object" || !value) return [];
  return Object.entries(value).flatMap(([name, inner]) =>
    typeof inner === "string" && /link/i.test(name) ? [inner] : linksIn(inner),
  );
}

function leadsSomewhere(link: string, brand: BrandKey) {
  const { pathname, searchParams } = new URL(link, "http://shop.test");
  const searchWord = searchParams.get("search_query");
  if (searchWord) return search({ brand, searchWord }).total > 0;
  const linkRewrite = /^\/c\/(?!allproducts)([\w-]+)/.exec(pathname)?.[1];
  if (linkRewrite) return !!catalogue.category({ brand, linkRewrite });
  const category = /^\/shop\/(?!collections|wedding)(\w+)$/.exec(pathname)?.[1];
  if (category) return !!pageAt(`/${brand}/category-pages/${category}`);
  if (pathname.startsWith("/terms-and-conditions")) return !!pageAt(`/${brand}${pathname}`);
  return (
    /^\/(commoncontent|images|signup|halvik-league|customization)/.test(link) ||
    !!getPageName(link).pageKey
  );
}

test.each(BRANDS)("every link of %s's pages leads somewhere", (brand) => {
  const pages = PAGES.filter((page) => page.brand === brand);
  const links = new Set(linksIn(pages.map(({ components }) => components())));
  const paths = [...links].filter((link) => link.startsWith("/"));
  expect(paths.length).toBeGreaterThan(15);
  expect(paths.filter((path) => !leadsSomewhere(path, brand))).toEqual([]);
});

test.each<[BrandKey, pageName: string, departments: RegExp]>([
  ["bn", "clp_women", /^women-/],
  ["nq", "landingPage_kids", /^(boys|girls)-/],
  ["gr", "griwClp_men", /^men-innerwear$/],
])("the rails of %s's %s keep to its category", async (brand, pageName, departments) => {
  const body = JSON.stringify({ brand, pageName, categoryId: -1 });
  const answer = await fetchProducts.request("/fetchProducts", { method: "POST", body });
  const rails: { hits: { _id: string }[] }[] = (await answer.json()).results.products;
  const found = rails.flatMap(({ hits }) => hits.map(({ _id }) => catalogue.byId(_id)?.department));
  expect(found.length).toBeGreaterThan(4);
  expect(found.filter((department) => !departments.test(`${department}`))).toEqual([]);
});

test("pages name their pictures by the address under which the caller came", async () => {
  const page = await (await cms.request("http://shop.test/tlm.model.json")).text();
  expect(page).toContain("http://shop.test/images/scene/tlm/");
  expect(page).not.toMatch(/"\/(images|cms)\//);
  expect((await cms.request("/znr.model.json")).status).toBe(404);
});

test.each(["dv", "gr"])("the looks of %s's campaign are found in its look-book", (brand) => {
  const idsOn = (path: string) =>
    JSON.stringify(pageAt(`/${brand}/${path}`)?.components()).match(/"uniqueId":"[^"]+"/g) ?? [];
  expect(idsOn("campaign/wedding")).toHaveLength(2);
  expect(idsOn("look-book")).toEqual(expect.arrayContaining(idsOn("campaign/wedding")));
});
