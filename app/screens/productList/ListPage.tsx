import { type ReactNode, useState } from "react";
import { View } from "react-native";
import type { CategoryBanner } from "../../api/productLists";
import { errScreen } from "../../components/ErrScreen";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { useBrandState, useHyperlocalState } from "../../store/accessors";
import { themeStyles } from "../../theme/themeStyles";
import { PromotionHeadline } from "../home/PromotionHeadline";
import { ListControls } from "./ListControls";
import { ListContext, useStateOf } from "./listContext";
import { ProductRows } from "./ProductRows";
import type { ProductList } from "./productList";
import type { ListAbout } from "./reports";

/** The store from which the selected brand's orders come, when the shopper has chosen one. */
export function useStoreChoice() {
  const { selectedApp } = useBrandState();
  const { brandStoreData } = useHyperlocalState();
  const choice = selectedApp && brandStoreData[selectedApp];
  return choice?.enabled ? choice.store?.storeId : undefined;
}

type Props = {
  list: ProductList;
  about: ListAbout;
  /** Where the shopper came from, as reports of presses name it. */
  from: string;
  /** What was looked for. */
  subject: string;
  header: ReactNode;
  footer?: ReactNode;
  banners?: readonly CategoryBanner[];
  hasQuickFilters?: boolean;
  /** In place of products. */
  nothing?: ReactNode;
};

/** The frame of all pages that list products: bars, products, filters and orders. */
export function ListPage({ list, about, from, subject, nothing, ...rows }: Props) {
  const { selectedStoreId } = useBrandState();
  const [panel, setPanel] = useState<{ isOpen: boolean; facet?: string }>({ isOpen: false });
  const status = useStateOf(list, (state) => state.status);
  const hasProducts = useStateOf(list, (state) => state.hits.length > 0);
  const openFilters = (facet?: string) => setPanel({ isOpen: true, facet });
  return (
    <ListContext value={{ list, about, from, openFilters }}>
      <View style={themeStyles.aemPage}>
        <HomeTitle shopId={selectedStoreId} />
        <PromotionHeadline />
        {status === "failed" ? (
          errScreen(list.retry)
        ) : hasProducts ? (
          <ProductRows {...rows} />
        ) : (
          <View style={themeStyles.flex}>{status === "ready" && nothing}</View>
        )}
        <ListControls panel={panel} setPanel={setPanel} subject={subject} />
      </View>
    </ListContext>
  );
}
