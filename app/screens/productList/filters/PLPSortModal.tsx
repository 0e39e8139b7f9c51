/*
 * Wraps the general sort sheet for the page: it hands over the current order, reports a new one
 * and passes it to the list.
 */
import { CTSortBy } from "../../../analytics/crm/browsing";
import type { SortOption } from "../../../config/plpConstants";
import { getState } from "../../../store/holder";
import { useList, useListPage } from "../listContext";
import { listPressed } from "../reports";
import { getQuickSort } from "../state/sorting";
import { SortByModal } from "./SortByModal";

/** Orders the list of the page. */
export function PLPSortModal(props: { visible: boolean; onClose: () => void }) {
  const { list, about } = useListPage();
  const defSort = useList((state) => state.sort);
  const onSort = (sort?: SortOption) => {
    // The sheet may hand back no order. Nothing is reported then, but the list is still told.
    if (sort) {
      listPressed("sort", about, { sortBy: sort.displayName });
      CTSortBy(getQuickSort(sort), getState().BrandReducer.selectedApp);
    }
    list.sortBy(sort);
  };
  return <SortByModal {...props} defSort={defSort} onSort={onSort} />;
}
