import { inStoreChoice } from "../../../api/standard";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { getState } from "../../../store/holder";
import { DAY } from "../../../utils/text/times";

type Page = "new-arrivals" | "sale";
type Rule = { name: string; filter: string };

const pages = (latest: number, sale: number): Record<string, Page | undefined> => ({
  [latest]: "new-arrivals",
  [sale]: "sale",
});

/** Categories that a rule fills instead of a merchant, by their ids. */
const DYNAMICFILTERPAGES: Partial<Record<string, ReturnType<typeof pages>>> = {
  bn: pages(457, 464),
  tlm: pages(8082, 3131),
  dv: pages(458, 465),
  nq: pages(460, 467),
  klv: pages(9222, 9223),
  gr: pages(461, 468),
  ql: pages(1378, 1381),
  znr: pages(2799, 2800),
};

const RELEASED = "&filter=product_release_date:[dateCriteria]";

const DYNAMICFILTERLOGIC: Record<Page, Rule> = {
  sale: { name: "sale", filter: "&filter={!tag=DiscountAmount}DiscountAmount:[1 TO *]" },
  "new-arrivals": { name: "new-arrivals", filter: `${RELEASED}&filter=DiscountAmount:0` },
};

/** This brand reduces its latest products too. */
const DYNAMICFILTERLOGICZNR: typeof DYNAMICFILTERLOGIC = {
  ...DYNAMICFILTERLOGIC,
  "new-arrivals": { name: "new-arrivals", filter: RELEASED },
};

/** Since when products count as new. Stores get them later, so there they stay new for longer. */
function getNewArrivalFilter() {
  const days = inStoreChoice(getState())?.store?.storeId ? 120 : 60;
  const start = Math.floor((Date.now() - days * DAY) / 1000) * 1000;
  return encodeURIComponent(`${start} TO NOW/DAY+1DAY`);
}

/** What of the shop belongs to a category. */
export function getCategoryClause(categoryId: number | string) {
  const { selectedApp = "" } = getState().BrandReducer;
  const page = DYNAMICFILTERPAGES[selectedApp]?.[categoryId];
  if (!page) return PLP_CONSTANTS.DEFAULT_CATEGORY_QUERY + categoryId;
  const rules = selectedApp === "znr" ? DYNAMICFILTERLOGICZNR : DYNAMICFILTERLOGIC;
  return rules[page].filter.replace("dateCriteria", getNewArrivalFilter());
}
