import { createContext, useContext, useSyncExternalStore } from "react";
import { CTFilters } from "../../analytics/crm/browsing";
import { getState } from "../../store/holder";
import type { ProductRecord } from "../../utils/catalogue/product";
import type { ListAbout } from "./reports";
import type { AppliedFilters } from "./state/filters";
import { createProductList, type ListState, type ProductList } from "./state/productList";

type Page = {
  list: ProductList;
  about: ListAbout;
  /** "search" when the search screen led here. */
  from: string;
  /** Opens the filter panel, at a facet or where it was. */
  openFilters: (facet?: string) => void;
  /** Lays the try-on over the list. */
  openVtr: (product: ProductRecord) => void;
};

/** The list that the rows, sheets and bars around it belong to. */
export const ListContext = createContext<Page>({
  list: createProductList({ loadPage: async () => null }),
  about: { plpID: "", plpProductCategory: "" },
  from: "",
  openFilters: () => {},
  openVtr: () => {},
});

export const useListPage = () => useContext(ListContext);

/** A part of a list's state; only a change of that part draws the caller again. */
export const useStateOf = <Part>(list: ProductList, select: (state: ListState) => Part) =>
  useSyncExternalStore(list.subscribe, () => select(list.getState()));

/** The same for what lies on the list's page. */
export const useList = <Part>(select: (state: ListState) => Part) =>
  useStateOf(useListPage().list, select);

export const reportFilters = (list: ProductList, filters: AppliedFilters) =>
  CTFilters(list.getState().displayNames, filters, getState().BrandReducer.selectedApp);

/** Shows the products that the filters leave, and reports the choice. */
export function applyFilters(list: ProductList, filters: AppliedFilters) {
  reportFilters(list, filters);
  list.apply(filters);
}
