/*
 * Runs a second-level list against a back end set up for tests and checks the body of each product
 * request: the first load, the next page and an applied filter.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { fromPrefill } from "../state/filters";
import { createSecondLevelList, findCategory } from "./secondLevelList";

test("its first load names the category by its link, later requests by its name and their page", async () => {
  const { store, sent } = await startWithBackEnd();
  // A function, since the latest request has to be looked up anew after each step.
  const asked = () => sent.findLast(({ path }) => path.endsWith("/fetchProducts"))?.body;
  const list = createSecondLevelList(store.dispatch);

  const order = { orderby: "price" };
  await list.open(() => store.dispatch(findCategory("/shop/men-shirts", undefined, order)));
  expect(asked()).toMatchObject({ categoryName: "men-shirts", pageNo: 1, sorting: "price:asc" });
  expect(Object.keys(asked() ?? {})).not.toEqual(expect.arrayContaining(["page"]));

  const categoryName = list.getState().category.name;
  await list.more();
  // The offset of 32 is the length of the first page, so two pages make the 64 products below.
  expect(asked()).toMatchObject({ categoryName, page: 2, offset: 32 });
  expect(list.getState().productList).toHaveLength(64);

  await list.apply(fromPrefill([{ label: "Fit", value: "Slim" }]));
  expect(asked()).toMatchObject({ categoryName, page: 1, fp: "Fit_fq:Slim" });
});
