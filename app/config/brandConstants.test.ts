/*
 * Checks the lookup tables of BrandConstants against the brand table, and that the host lists keep
 * the brands apart when a link is matched by substring.
 */
import { BrandConstants } from "./brandConstants";
import { BRANDS } from "./brandKeys";
import { BrandTable } from "./brands";

const { BRAND_DATA_BY_ID, BRAND_ID_MAPPING, ID_BRAND_MAPPING, ID_BRAND_MAPPING_SIMILAR } =
  BrandConstants;
const { BN, TLM, ZNR, DV, NQ, KLV, QL, GR } = BrandTable;
const main = [BN, TLM, ZNR, DV, NQ, KLV, QL, GR];

test("keys and shop ids lead to each other", () => {
  expect(BRANDS.map((key) => BRAND_ID_MAPPING[ID_BRAND_MAPPING[key]])).toEqual([...BRANDS]);
});

test("innerwear is shown as Gravell and keeps its own id; the marketplace has no storefront", () => {
  expect(BRAND_DATA_BY_ID[17]).toEqual(BRAND_DATA_BY_ID[6]);
  expect(BrandConstants.MAP_THEME_BY_ID[17]).toBe("gr");
  expect([
    ID_BRAND_MAPPING_SIMILAR.griw,
    (ID_BRAND_MAPPING as Record<string, number>).griw,
  ]).toEqual([17, undefined]);
  // Ids without a record give undefined: 35 belongs to the marketplace, 0 means all brands.
  const ids: Record<number, unknown> = BRAND_DATA_BY_ID;
  expect([ids[35], ids[0]]).toEqual([undefined, undefined]);
});

// Links find their brand by a host that occurs in theirs.
test("no brand's host occurs in another brand's", () => {
  // Each brand is compared with all the others, so an overlap is found whichever host is the
  // longer.
  const clashes = main.flatMap((brand) =>
    brand.brand_host.filter((host) =>
      main.some((other) => other !== brand && other.brand_host.some((name) => name.includes(host))),
    ),
  );
  expect(clashes).toEqual([]);
});

test("every innerwear host belongs to Gravell and to no other brand", () => {
  for (const host of BrandTable.GRIW.brand_host) {
    // Here the innerwear host is the longer text: "innerwear.gr.localhost" contains
    // "gr.localhost", which makes Gravell its owner.
    const owners = main.filter((brand) => brand.brand_host.some((name) => host.includes(name)));
    expect([host, owners.map((brand) => brand.brandKey)]).toEqual([host, ["gr"]]);
  }
});
