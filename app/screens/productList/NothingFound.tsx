/*
 * Fills the page when a list has no products, with one of two scrolling layouts picked by the
 * list's query.
 */
import { ScrollView } from "react-native";
import { Boundary } from "../../components/lazyWidget";
import { NoResultTitle } from "../../components/NoResultTitle";
import { UIStrings } from "../../config/uiStrings";
import { useBrandState } from "../../store/accessors";
import { BrowseByOccasion } from "../search/BrowseByOccasion";
import { countFilters } from "./filters";
import { useList } from "./listContext";
import { TopSellersForYou } from "./TopSellersForYou";

/**
 * Texts for tlm alone; other brands pass an empty object.
 */
const TLM_TITLE = { title: UIStrings.SORRY_TLM_TITLE, contentText: UIStrings.SORRY_TLM_CONTENT };

/** In place of a list without products. Who searched gets other ideas, who filtered what others buy. */
export function NothingFound() {
  const { selectedApp } = useBrandState();
  const { categoryId, appliedFilters } = useList((state) => state.query);
  // A category is enough to get here, with or without filters. If filters alone lead here,
  // TopSellersForYou gets a categoryId that is empty or missing.
  if (categoryId || countFilters(appliedFilters) > 0) {
    return (
      <ScrollView>
        <NoResultTitle componentData={{}} type="empty" />
        <Boundary name="TopSellersForYou">
          <TopSellersForYou categoryId={categoryId} />
        </Boundary>
      </ScrollView>
    );
  }
  return (
    <ScrollView>
      <NoResultTitle componentData={selectedApp === "tlm" ? TLM_TITLE : {}} type="" />
      <BrowseByOccasion noResultsProvider />
    </ScrollView>
  );
}
