/*
 * Chooses between two replacements for an empty list, going by the query in the list's state.
 */
import { ScrollView } from "react-native";
import { Boundary, lazyWidget } from "../../../components/loading/lazyWidget";
import { useBrandState } from "../../../store/accessors";
import { NoResultTitleTLM } from "../../noResult/titles";
import { useList } from "../listContext";
import { countFilters } from "../state/filters";
import { TopSellersForYou } from "./TopSellersForYou";

/**
 * Loaded on first use, so lists that do have products needn't fetch it.
 */
const NoResult = lazyWidget(() => import("../../noResult/NoResult"), "NoResult");

/** In place of a list without products. Who searched gets other ideas, who filtered what others buy. */
export function NothingFound() {
  const { selectedApp } = useBrandState();
  const { categoryId, appliedFilters } = useList((state) => state.query);
  // A category is enough, even without filters. With filters alone, `categoryId` may be missing,
  // and the top sellers are then asked for without one.
  if (categoryId || countFilters(appliedFilters) > 0) {
    return (
      <ScrollView>
        {selectedApp === "tlm" ? <NoResultTitleTLM type="empty" /> : <NoResult type="empty" />}
        <Boundary name="TopSellersForYou">
          <TopSellersForYou categoryId={categoryId} />
        </Boundary>
      </ScrollView>
    );
  }
  return (
    <ScrollView>
      <NoResult />
    </ScrollView>
  );
}
