/*
 * Joins the bar under a list with the sheets for filtering and sorting and with the notice for an
 * empty store. Whether the filter panel is open is the caller's state, so other parts of the page
 * can open it too, while the sort sheet and the closed notice are kept here. The list's own state
 * decides whether the bar and the notice show.
 */
import { useState } from "react";
import { PLPEmptyHlModal } from "../list/PLPEmptyHlModal";
import { useList, useListPage } from "../listContext";
import { listClicked, listPressed } from "../reports";
import { countFilters } from "../state/filters";
import { PLPFilterModal } from "./PLPFilterModal";
import { PLPSortModal } from "./PLPSortModal";
import { PLPStickyFooter } from "./PLPStickyFooter";

/** Whether the filter panel is open, and the facet that it shows. */
export type FilterPanel = { isOpen: boolean; facet?: string };

type Props = {
  panel: FilterPanel;
  /**
   * Takes a function of the current panel, so two changes in a row build on each other and neither
   * undoes the other.
   */
  setPanel: (change: (panel: FilterPanel) => FilterPanel) => void;
  /** What the page looked for. */
  title: string;
  /** Opening and closing the sheets is reported. */
  reportsSheets: boolean;
  /** The kind of list, when it isn't a plain one. */
  pageName?: string;
};

/** The bar under a list, and the sheets that it opens. */
export function ListControls({ panel, setPanel, title, reportsSheets, pageName }: Props) {
  const { about } = useListPage();
  const [isSorting, setIsSorting] = useState(false);
  /** The query whose notice was closed. */
  const [seen, setSeen] = useState<unknown>();
  // Compared with `seen` by identity: a closed notice stays closed for this query object, and a
  // different one can bring it up again.
  const query = useList((state) => state.query);
  const isEmptyStore = useList(
    ({ status, query: { storeId }, numFound }) => status === "ready" && !!storeId && numFound === 0,
  );
  const hasProducts = useList((state) => state.productList.length > 0);
  const hasFailed = useList((state) => state.status === "failed");
  // Counts applied filters, not waiting ones. A list that they have emptied keeps its bar, so they
  // can still be taken off.
  const displayFilters = countFilters(query.appliedFilters);
  const reportClosed = (name: string) => reportsSheets && listPressed(`${name} close`, about);
  const report = (name: string) => {
    if (!reportsSheets) return;
    listPressed(`${name} open`, about);
    listClicked(`${name} footer`);
  };
  return (
    <>
      {!hasFailed && (hasProducts || displayFilters > 0) && (
        <PLPStickyFooter
          displayFilters={displayFilters}
          onLeftPress={() => {
            report("filter");
            // Keeps the facet last looked at, so the panel opens where it was left.
            setPanel(({ facet }) => ({ isOpen: true, facet }));
          }}
          onRightPress={() => {
            report("sort");
            setIsSorting(true);
          }}
        />
      )}
      <PLPFilterModal
        visible={panel.isOpen}
        facet={panel.facet}
        onSelect={(facet) => setPanel(({ isOpen }) => ({ isOpen, facet }))}
        onClose={() => {
          reportClosed("filter");
          setPanel(({ facet }) => ({ isOpen: false, facet }));
        }}
      />
      <PLPSortModal
        visible={isSorting}
        onClose={() => {
          reportClosed("sort");
          setIsSorting(false);
        }}
      />
      <PLPEmptyHlModal
        modalVisible={isEmptyStore && seen !== query}
        title={title}
        pageName={pageName}
        closeEmptyHlModal={() => setSeen(query)}
      />
    </>
  );
}
