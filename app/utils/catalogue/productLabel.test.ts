/*
 * Runs products through the badge rules with the limits that the brand table holds, so a changed
 * limit there can break a row here. Several rows meet more than one rule at once and thereby pin
 * down the order in which the rules are tried.
 */
import { BrandTable } from "../../config/brands";
import { UIStrings } from "../../config/uiStrings";
import { DAY } from "../text/times";
import type { ProductRecord } from "./product";
import { getProductLabel } from "./productLabel";

/**
 * A negative number of days gives a time in the future.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString();
/**
 * The discount began yesterday and ends tomorrow, so it is on whenever the test runs.
 */
const reduced = (Amount: number): ProductRecord => ({
  Price: 100,
  SellingPrice: 50,
  Discount: { Amount, StartDate: daysAgo(1), EndDate: daysAgo(-1) },
});
const exclusive = { Features: { OnlineExclusive: UIStrings.YES.toUpperCase() }, Quantity: 3 };
const fresh = { PublishedDate: daysAgo(10) };

const { BN, KLV, ZNR, GRIW } = BrandTable;
// At 25 percent a new product is past the limit of 20 for the newness badge and falls through to
// the sales figures.
test.each([
  ["exclusive", BN, exclusive, "ONLINE_EXCLUSIVE"],
  ["exclusive of Kelvo", KLV, { ...exclusive, ...fresh }, "STEAL_DEAL"],
  ["exclusive of a brand without limits", GRIW, exclusive, "ONLINE_EXCLUSIVE"],
  ["new", BN, { ...fresh, SixtyDays: 999 }, "JUST_IN"],
  ["new of Kelvo", KLV, fresh, "I_AM_THE_NEW"],
  ["new and reduced", BN, { ...fresh, ...reduced(25), SixtyDays: 100 }, "BEST_SELLER"],
  ["old", BN, { PublishedDate: daysAgo(31), FifteenDays: 15 }, "TRENDING"],
  ["deeply reduced of Zennor", ZNR, { ...reduced(45), SixtyDays: 99 }, null],
  ["reduced of Zennor", ZNR, { ...reduced(35), SixtyDays: 99 }, "BEST_SELLER"],
  ["nearly sold out", BN, { Quantity: 9 }, "LAST_FEW_LEFT"],
  ["nearly sold out of Zennor", ZNR, { Quantity: 9 }, null],
  ["well stocked", BN, { Quantity: 10 }, null],
  ["sold out", BN, { Quantity: 0 }, null],
  ["new of a brand without limits", GRIW, fresh, null],
] as const)("%s", (_, brand, product, label) => {
  expect(getProductLabel(product, brand.brandKey, brand)).toBe(
    label && UIStrings[`PRODUCT_LABEL_${label}`],
  );
});
