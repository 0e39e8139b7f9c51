/*
 * Pins the brand lookups against the real tables, including their empty answers for unknown
 * brands.
 */
import {
  brandConfigData,
  checkBrandRemoved,
  getBrandIdByKey,
  getBrandKeyById,
  getBrandNameAndShopIdForSimilarProduct,
  getBrandNameById,
  getBrandNameByKey,
} from "./brands";

test("finds brands by key and by shop id, a number or a text", () => {
  expect([getBrandNameByKey("gr"), getBrandNameById("6"), getBrandNameById(6)]).toEqual([
    "Gravell",
    "Gravell",
    "Gravell",
  ]);
  expect([getBrandIdByKey("griw"), getBrandKeyById("15")]).toEqual([17, "tlm"]);
  // The record of shop 17 carries its parent's key, although `griw` is the key that leads to 17.
  expect(brandConfigData("17").brandKey).toBe("gr");
});

test.each([undefined, "", "nobody", 0])("knows nothing of %p", (who) => {
  expect([getBrandNameByKey(who as string), getBrandIdByKey(who as string)]).toEqual(["", ""]);
  expect([getBrandNameById(who), getBrandKeyById(who), brandConfigData(who)]).toEqual(["", "", {}]);
});

test("tells the brands apart that go ways of their own", () => {
  // `map` also passes an index, which these functions ignore because they take one parameter.
  expect(["16", 16, 6, null].map(checkBrandRemoved)).toEqual([true, true, false, false]);
  expect([17, 6].map(getBrandNameAndShopIdForSimilarProduct)).toEqual([
    { shopID: 6, brandName: "griw" },
    { shopID: 6, brandName: "gr" },
  ]);
});
