/*
 * Joins the bar under the list with the filter panel, the sort sheet and the notice for a store
 * without products, and reports when panel and sheet open and close. Whether the panel is open is
 * the caller's state; sorting and the closed notice are kept here.
 */
import { useState } from "react";
import { FilterPanel } from "./FilterPanel";
import { countFilters } from "./filters";
import { useList, useListPage } from "./listContext";
import { PLPEmptyHlModal } from "./PLPEmptyHlModal";
import { PLPStickyFooter } from "./PLPStickyFooter";
import { listClicked, listPressed } from "./reports";
import { SortByModal } from "./SortByModal";

type Props = {
  /** Whether the filter panel is open, and the facet that it shows. */
  panel: { isOpen: boolean; facet?: string };
  setPanel: (panel: { isOpen: boolean; facet?: string }) => void;
  /** What the page looked for. */
  subject: string;
};

/** The bar under a list, and the sheets that it opens. */
export function ListControls({ panel, setPanel, subject }: Props) {
  const { about } = useListPage();
  const [isSorting, setIsSorting] = useState(false);
  /** The query whose notice was closed. */
  const [seen, setSeen] = useState<unknown>();
  // The notice compares query objects by identity, so once closed it stays away until the list has
  // a new query.
  const query = useList((state) => state.query);
  // A total of 0 counts only once the list is ready and a store was part of the query.
  const isEmptyStore = useList(
    ({ status, query: { storeId }, total }) => status === "ready" && !!storeId && total === 0,
  );
  // Applied filters keep the bar in place even without products, so that the shopper can still
  // change them.
  const isShown = useList(
    (state) =>
      state.status !== "failed" && (state.hits.length > 0 || countFilters(state.query.filters) > 0),
  );
  const openPanel = () => {
    listPressed("filter open", about);
    listClicked("filter footer");
    setPanel({ ...panel, isOpen: true });
  };
  const openSort = () => {
    listPressed("sort open", about);
    listClicked("sort footer");
    setIsSorting(true);
  };
  return (
    <>
      {isShown && <PLPStickyFooter onLeftPress={openPanel} onRightPress={openSort} />}
      <FilterPanel
        visible={panel.isOpen}
        facet={panel.facet}
        onSelect={(facet) => setPanel({ isOpen: true, facet })}
        onClose={() => {
          // Runs on apply and clear too, because FilterPanel calls onClose in both. The facet is
          // dropped, so the footer next opens the panel at the first one.
          listPressed("filter close", about);
          setPanel({ isOpen: false });
        }}
      />
      <SortByModal
        visible={isSorting}
        onClose={() => {
          listPressed("sort close", about);
          setIsSorting(false);
        }}
      />
      <PLPEmptyHlModal
        visible={isEmptyStore && seen !== query}
        subject={subject}
        onClose={() => setSeen(query)}
      />
    </>
  );
}
