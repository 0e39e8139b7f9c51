/*
 * Lays out a product list page and hands the list to everything in it through a context. The
 * list's own state decides what fills the middle: an error screen, the rows, or the replacement
 * for an empty list. The page itself holds just two things, the state of the filter panel and the
 * product being tried on, and parts further down change them through the functions in the context.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { inStoreChoice } from "../../../api/standard";
import { Reachable } from "../../../components/layout/Reachable";
import { errScreen } from "../../../components/loading/ErrScreen";
import { HomeTitle } from "../../../components/toolbar/HomeTitle";
import { useBrandState } from "../../../store/accessors";
import type { RootState } from "../../../store/store";
import { themeStyles } from "../../../theme/themeStyles";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { PromotionHeadline } from "../../home/promoStrip/PromotionHeadline";
import { type FilterPanel, ListControls } from "../filters/ListControls";
import { ListContext, useStateOf } from "../listContext";
import type { ListAbout } from "../reports";
import type { ProductList } from "../state/productList";
import { PLPDataList } from "./PLPDataList";
import { TryOn } from "./TryOn";

/** The store from which the selected brand's orders come, when the shopper has chosen one. */
export const useStoreChoice = () =>
  useSelector((state: RootState) => inStoreChoice(state)?.store?.storeId);

/**
 * Props not named here, such as `header` and `banners`, go on to PLPDataList untouched.
 */
type Props = ComponentProps<typeof PLPDataList> & {
  list: ProductList;
  about: ListAbout;
  /** "search" when the search screen led here. */
  from?: string;
  /** What is listed, or was looked for. */
  title: string;
  reportsSheets?: boolean;
  pageName?: string;
  /** In place of products. */
  nothing?: ReactNode;
};

/** The frame of all pages that list products: bars, products, filters and orders. */
export function ListPage({
  list,
  about,
  from = "",
  title,
  reportsSheets = true,
  pageName,
  nothing,
  ...rows
}: Props) {
  const { selectedStoreId } = useBrandState();
  const [panel, setPanel] = useState<FilterPanel>({ isOpen: false });
  // While a product is set, the page behind is marked as not reachable and TryOn is shown beside
  // it; closing sets this back to undefined.
  const [triedOn, openVtr] = useState<ProductRecord>();
  const status = useStateOf(list, (state) => state.status);
  // A boolean rather than the length, so the selected value stays the same when further pages
  // arrive.
  const hasProducts = useStateOf(list, (state) => state.productList.length > 0);
  // A facet opens the panel for that facet; without one, any facet from an earlier opening is
  // cleared.
  const openFilters = (facet?: string) => setPanel({ isOpen: true, facet });
  // Failure is checked first and so hides products that are there. Without products, `nothing`
  // waits for "ready"; until then the space stays blank, so that nobody reads of an empty result
  // too early.
  return (
    <ListContext value={{ list, about, from, openFilters, openVtr }}>
      <Reachable when={!triedOn} style={themeStyles.aemPage}>
        <HomeTitle shopId={selectedStoreId} />
        <PromotionHeadline />
        {status === "failed" ? (
          errScreen(list.retry)
        ) : hasProducts ? (
          <PLPDataList {...rows} />
        ) : (
          <View style={themeStyles.flex}>{status === "ready" && nothing}</View>
        )}
        <ListControls
          panel={panel}
          setPanel={setPanel}
          title={title}
          reportsSheets={reportsSheets}
          pageName={pageName}
        />
      </Reachable>
      {triedOn && <TryOn product={triedOn} onClose={() => openVtr(undefined)} />}
    </ListContext>
  );
}
