import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../analytics/performance";
import { errScreen } from "../../components/ErrScreen";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { AppConstants } from "../../config/appConstants";
import { handleAEMNavigation } from "../../navigation/linkRouter";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef, type ScreenProps } from "../../navigation/service";
import { whenIdle } from "../../platform/idle";
import {
  useAppDispatch,
  useBrandState,
  useCoreUserState,
  useHyperlocalState,
} from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { themeStyles } from "../../theme/themeStyles";
import { PromoStripContainer } from "../home/PromoStrip";
import { PromotionHeadline } from "../home/PromotionHeadline";
import { CategoryChips, SizeChips } from "./ChipRow";
import { CountLine } from "./CountLine";
import { CATEGORY, facetOf } from "./facets";
import { findList, type PlpRouteParams } from "./findList";
import { ListControls } from "./ListControls";
import { ListContext, useList, useListPage, useStateOf } from "./listContext";
import { engineSource } from "./listSource";
import { NothingFound } from "./NothingFound";
import { PLPBotttomBanner } from "./PLPBotttomBanner";
import { PLPListHeader } from "./PLPListHeader";
import { ProductRows } from "./ProductRows";
import { createProductList, type ProductList } from "./productList";
import { type ListAbout, listShown, listViewed } from "./reports";
import { titleOf } from "./title";

const { PLP, SEARCH, MONOGRAM_PAGE, PLP_PREDEFINE } = ROUTE_NAMES;

/** The products of a category, of a search or of the whole shop. */
export function ProductListingScreen({ route }: ScreenProps<typeof PLP>) {
  const params = route.params ?? NO_PARAMS;
  const dispatch = useAppDispatch();
  const { selectedApp, selectedStoreId } = useBrandState();
  const { brandStoreData } = useHyperlocalState();
  const { latitude, longitude } = useCoreUserState().expressDeliveryAddress;
  const [list] = useState(() => createProductList(engineSource(dispatch, "ProductListingScreen")));
  const [panel, setPanel] = useState<{ isOpen: boolean; facet?: string }>({ isOpen: false });

  const choice = selectedApp && brandStoreData[selectedApp];
  const storeId = choice?.enabled ? choice.store?.storeId : undefined;
  // What is listed depends on where it would be delivered.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address only triggers
  useEffect(() => {
    list.open(() => dispatch(findList(params, storeId)));
  }, [list, dispatch, params, storeId, latitude, longitude]);

  const category = useStateOf(list, (state) => state.category);
  const { categoryId, searchWord } = useStateOf(list, (state) => state.query);
  const title = titleOf(params, searchWord, category, selectedStoreId);
  const about = {
    plpID: String(categoryId || "NA"),
    plpProductCategory: title || "NA",
  };
  useListReports(list, params, about);

  const openFilters = (facet?: string) => setPanel({ isOpen: true, facet });
  return (
    <ListContext value={{ list, about, from: params.from ?? "", openFilters }}>
      <View style={themeStyles.aemPage}>
        <HomeTitle shopId={selectedStoreId} />
        <PromotionHeadline />
        <Content params={params} title={title} />
        <ListControls panel={panel} setPanel={setPanel} subject={title || (searchWord ?? "")} />
      </View>
    </ListContext>
  );
}

const NO_PARAMS: PlpRouteParams = {};

type ContentProps = { params: PlpRouteParams; title: string };

function Content({ params, title }: ContentProps) {
  const { list } = useListPage();
  const status = useList((state) => state.status);
  const hasProducts = useList((state) => state.hits.length > 0);
  const banners = useList((state) => state.category.media?.pageBreakers);
  const isRedirected = useRedirection();

  if (status === "failed") return errScreen(list.retry);
  if (hasProducts) {
    return (
      <ProductRows
        header={<Header params={params} title={title} />}
        footer={<Footer />}
        banners={banners}
      />
    );
  }
  return (
    <View style={themeStyles.flex}>{status === "ready" && !isRedirected && <NothingFound />}</View>
  );
}

/** Follows the link that the engine gave in place of products. Who comes back from there learns that none were found. */
function useRedirection() {
  const link = useList((state) => state.directLink);
  const isFocused = useIsFocused();
  const [followed, setFollowed] = useState<string>();
  useEffect(() => {
    if (link) handleAEMNavigation(navigationRef, link);
  }, [link]);
  useEffect(() => {
    if (!isFocused) setFollowed(link);
  }, [isFocused, link]);
  return !!link && followed !== link;
}

function Header({ params: { pageName, pageTitle, size }, title }: ContentProps) {
  const { selectedApp } = useBrandState();
  const banner = useList((state) => state.category.media?.banners?.[0]);
  const word = useList((state) => state.query.searchWord);
  const categories = useList((state) => facetOf(state.facets, CATEGORY)?.buckets.length ?? 0);
  const isFootwear = useList(({ category: { DefaultCategoryName, ParentCategoryName } }) =>
    [DefaultCategoryName, ParentCategoryName].some(
      (name) => name?.toLowerCase() === AppConstants.FOOTWEAR,
    ),
  );
  const hasCategories = categories > 2 && selectedApp !== "ql";
  const isPredefined = pageName === PLP_PREDEFINE;
  return (
    <>
      <PromoStripContainer screenName={PLP} />
      <PLPListHeader
        banner={banner}
        title={isPredefined ? "" : title}
        label={word && pageTitle === "" && !isPredefined ? "Result for" : ""}
      />
      {pageName !== SEARCH &&
        (hasCategories ? <CategoryChips /> : <SizeChips isFootwear={isFootwear} named={size} />)}
      <View style={styles.count}>
        <CountLine />
      </View>
    </>
  );
}

function Footer() {
  const category = useList((state) => state.category);
  const isPaging = useList((state) => state.isPaging);
  return (
    <>
      {isPaging && <ActivityIndicator color={themeColors.black} style={styles.wait} />}
      <PLPBotttomBanner category={category} />
    </>
  );
}

/** Reports the page when it opens, and once more when its first products are there. */
function useListReports(list: ProductList, params: PlpRouteParams, about: ListAbout) {
  const { pageName, from, urlParams } = params;
  const count = useStateOf(list, (state) => state.total);
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);
  const isShown = useRef(false);
  const opened = useEffectEvent(() => {
    const word = list.getState().query.searchWord;
    listViewed(pageName ?? "", word);
  });
  useEffect(() => {
    trace.current = startTrace(PERFORM_PAGE_NAME.PLP);
    whenIdle(opened);
  }, []);
  const shown = useEffectEvent(() => {
    trace.current?.then(stopTrace);
    trace.current = undefined;
    if (isShown.current) return;
    isShown.current = true;
    const kind = from === "search" ? "search" : pageName === MONOGRAM_PAGE ? "monogram" : undefined;
    listShown({ about, count, kind, urlParams });
  });
  useEffect(() => {
    if (count > 0) shown();
  }, [count]);
}

const styles = StyleSheet.create({
  count: {
    flexDirection: "row",
    justifyContent: "flex-end",
    marginTop: 14,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderColor: themeColors.textGray4,
  },
  wait: { paddingVertical: 20 },
});
