/*
 * Creates one product list per mounted screen and reopens it when the route, the store choice or
 * the delivery position changes. Opening dispatches findList to work out what to list, and the
 * results land in the list's state. The screen reads that state through useStateOf to build the
 * title and page details, then hands the list to ListPage. Header and NothingOrElse are passed
 * into that page and read the same state through useList. Reporting runs alongside in
 * useListReports.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../analytics/performance";
import { AppConstants } from "../../config/appConstants";
import { PLP_CONSTANTS } from "../../config/plpConstants";
import { handleAEMNavigation } from "../../navigation/linkRouter";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef, type ScreenProps } from "../../navigation/service";
import { whenIdle } from "../../platform/idle";
import {
  useAddressState,
  useAppDispatch,
  useBrandState,
  useCoreUserState,
} from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { getSearchWord } from "../../utils/text/texts";
import { PromoStripContainer } from "../home/promoStrip/PromoStrip";
import { ExpressDelivery } from "../location/storeMode/ExpressDelivery";
import { HyperlocalStore } from "../location/storeMode/HyperlocalStore";
import { PLPCategorySelector, PLPSizeSelector } from "./filters/FacetSelector";
import { CountLine } from "./list/CountLine";
import { ListPage, useStoreChoice } from "./list/ListPage";
import { NothingFound } from "./list/NothingFound";
import { PLPBotttomBanner } from "./list/PLPBotttomBanner";
import { PLPListHeader } from "./list/PLPListHeader";
import { titleOf } from "./list/title";
import { reportFilters, useList, useStateOf } from "./listContext";
import { listShown, listViewed } from "./reports";
import { bucketsIn } from "./state/facets";
import { countFilters } from "./state/filters";
import { findList, type PlpRouteParams } from "./state/findList";
import { engineSource } from "./state/listSource";
import { createProductList, type ProductList } from "./state/productList";

const { PLP, SEARCH, MONOGRAM_PAGE, PLP_PREDEFINE } = ROUTE_NAMES;

/** The products of a category, of a search or of the whole shop. */
export function ProductListingScreen({ route }: ScreenProps<typeof PLP>) {
  // NO_PARAMS is a shared constant because params is a dependency of the effect below. A new {} on
  // each render would make the list open again every time.
  const params = route.params ?? NO_PARAMS;
  const dispatch = useAppDispatch();
  const { selectedStoreId } = useBrandState();
  const { latitude, longitude } = useCoreUserState().expressDeliveryAddress;
  const storeId = useStoreChoice();
  // The initialiser runs on the first render only, so the list and its subscribers stay the same
  // while routes and addresses change.
  const [list] = useState(() => createProductList(engineSource(dispatch, "ProductListingScreen")));
  // What is listed depends on where it would be delivered.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address only triggers
  useEffect(() => {
    const trace = startTrace(PERFORM_PAGE_NAME.PLP);
    // Subscribing before the list is opened means no change can be missed. The trace ends at the
    // first state that has products, and the listener then removes itself. It may call stop only
    // after subscribe has returned, since the constant isn't assigned before that.
    const stop = list.subscribe(() => {
      if (list.getState().productList.length === 0) return;
      stop();
      trace.then(stopTrace);
    });
    list.open(() => dispatch(findList(params, storeId)));
    return stop;
  }, [list, dispatch, params, storeId, latitude, longitude]);

  const category = useStateOf(list, (state) => state.category);
  const { categoryId, searchWord = "" } = useStateOf(list, (state) => state.query);
  const title = titleOf(params, searchWord, category, selectedStoreId);
  // The fallback uses ||, so an empty title or a category of 0 is reported as "NA" too.
  const about = { plpID: String(categoryId || "NA"), plpProductCategory: title || "NA" };
  useListReports(list, params, title);
  // The page's title falls back to the search word, but the header is given the plain title, which
  // may be empty.
  return (
    <ListPage
      list={list}
      about={about}
      from={params.from ?? ""}
      pageName={params.pageName}
      title={title || searchWord}
      header={<Header params={params} title={title} />}
      footer={<PLPBotttomBanner category={category} />}
      banners={category.media?.pageBreakers}
      hasQuickFilters
      nothing={<NothingOrElse />}
    />
  );
}

const NO_PARAMS: PlpRouteParams = {};

/**
 * Where there are no products the engine may have a link instead, which is followed. Who comes back from there
 * learns that none were found.
 */
function NothingOrElse() {
  // Without a link, followed and link are both undefined, hence equal, and NothingFound shows at
  // once. With a link they differ, so nothing is drawn while it is being followed. Losing focus
  // stores the link in followed, and whoever returns then sees NothingFound. A new link makes the
  // two differ again.
  const link = useList((state) => state.directLink);
  const isFocused = useIsFocused();
  const [followed, setFollowed] = useState<string>();
  // Depends on the link alone, so coming back into focus doesn't follow the same link a second
  // time.
  useEffect(() => {
    if (link) handleAEMNavigation(navigationRef, link);
  }, [link]);
  useEffect(() => {
    if (!isFocused) setFollowed(link);
  }, [isFocused, link]);
  return followed === link && <NothingFound />;
}

type HeaderProps = { params: PlpRouteParams; title: string };

/**
 * Chooses between the category and the size selector and decides how much of the title shows.
 * Pages opened as a search get neither selector.
 */
function Header({ params: { pageName, pageTitle, size }, title }: HeaderProps) {
  const { selectedApp } = useBrandState();
  const mediaBanner = useList((state) => state.category.media?.banners?.[0]);
  const word = useList((state) => state.query.searchWord);
  // A missing category facet counts as 0 and so leads to the size selector.
  const categories = useList(
    (state) => bucketsIn(state.aggregations, PLP_CONSTANTS.CATEGORY)?.length ?? 0,
  );
  // Either the category or its parent may be the footwear one. The names are lowercased before the
  // comparison, and absent ones simply don't match.
  const isFootwear = useList(({ category: { DefaultCategoryName, ParentCategoryName } }) =>
    [DefaultCategoryName, ParentCategoryName].some(
      (name) => name?.toLowerCase() === AppConstants.FOOTWEAR,
    ),
  );
  // It takes at least three categories: with two, the size selector stands here instead. For the
  // app ql it does so however many there are.
  const hasCategories = categories > 2 && selectedApp !== "ql";
  const isPredefined = pageName === PLP_PREDEFINE;
  return (
    <>
      <HyperlocalStore />
      <PromoStripContainer screenName={PLP} />
      <PLPListHeader
        mediaBanner={mediaBanner}
        title={isPredefined ? "" : title}
        label={word && pageTitle === "" && !isPredefined ? "Result for" : ""}
      />
      {pageName !== SEARCH &&
        (hasCategories ? (
          <PLPCategorySelector />
        ) : (
          <PLPSizeSelector isFootwear={isFootwear} selectedSize={size} />
        ))}
      <View style={styles.count}>
        <ExpressDelivery from={PLP} />
        <CountLine />
      </View>
    </>
  );
}

/** Reports the page whenever it comes into view, and once more when its first products are there. */
function useListReports(list: ProductList, params: PlpRouteParams, title: string) {
  const { pageName, from, urlParams, searchProduct } = params;
  const numFound = useStateOf(list, (state) => state.numFound);
  const isFocused = useIsFocused();
  const { addressList } = useAddressState();
  // A ref, since changing it need not draw anything. It is never reset, so the report of first
  // products goes out once per mounted screen, even if the list is opened again with other params.
  const isShown = useRef(false);
  // As an effect event it sees the latest title and params without making them dependencies, so a
  // title that arrives later doesn't trigger another report.
  const viewed = useEffectEvent(() => listViewed(pageName, getSearchWord(searchProduct), title));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the report names the default address
  useEffect(() => {
    if (isFocused) whenIdle(viewed);
  }, [isFocused, addressList]);
  const shown = useEffectEvent(() => {
    if (isShown.current) return;
    isShown.current = true;
    const { categoryId, categoryName, appliedFilters } = list.getState().query;
    // Coming from a search wins over being a monogram page. Other lists send no kind.
    const kind = from === "search" ? "search" : pageName === MONOGRAM_PAGE ? "monogram" : undefined;
    listShown({ plpID: categoryId, category: categoryName, count: numFound, kind, urlParams });
    // Those that came with the link.
    if (countFilters(appliedFilters) > 0) reportFilters(list, appliedFilters);
  });
  // Runs when the count changes and skips 0. If it goes from 0 to 40 and later to 12, only the 40
  // is reported.
  useEffect(() => {
    if (numFound > 0) shown();
  }, [numFound]);
}

const styles = StyleSheet.create({
  count: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 14,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderColor: themeColors.textGray4,
  },
});
