import type { BrandKey } from "../../app/config/brandKeys";
import { getPageName } from "../../app/navigation/links";
import { catalogue } from "../catalogue/catalogue";
import { cms, homeComponents } from "./cms";

const BRANDS: BrandKey[] = ["bn", "tlm", "dv", "nq", "klv", "ql", "gr"];

/** All links of a page, wherever they stand. */
function linksIn(value: unknown): string[] {
  if (typeof value !== "object" || !value) return [];
  return Object.entries(value).flatMap(([name, inner]) =>
    typeof inner === "string" && /link/i.test(name) ? [inner] : linksIn(inner),
  );
}

test.each(BRANDS)("every link of %s's home page leads somewhere", (brand) => {
  const paths = linksIn(homeComponents(brand)).filter((link) => link.startsWith("/"));
  expect(paths.length).toBeGreaterThan(20);
  const dead = paths.filter((path) => {
    const linkRewrite = /^\/c\/(?!allproducts)([\w-]+)/.exec(path)?.[1];
    return linkRewrite
      ? !catalogue.category({ brand, linkRewrite })
      : !path.startsWith("/terms-and-conditions") && !getPageName(path).pageKey;
  });
  expect(dead).toEqual([]);
});

test("pages name their pictures by the address under which the caller came", async () => {
  const page = await (await cms.request("http://shop.test/tlm.model.json")).text();
  expect(page).toContain("http://shop.test/images/scene/tlm/");
  expect(page).not.toMatch(/"\/(images|cms)\//);
  expect((await cms.request("/znr.model.json")).status).toBe(404);
});
