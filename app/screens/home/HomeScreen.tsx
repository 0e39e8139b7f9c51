import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { FlatList, KeyboardAvoidingView, RefreshControl, StyleSheet, View } from "react-native";
import { AemConstants } from "../../cms/aemConstants";
import { homePage } from "../../cms/homePage";
import { buildWidget, type PageInputs, pickByBrand } from "../../cms/pageProvider";
import { pageScrolled } from "../../cms/pageScroll";
import {
  HomeCategoryCarousel,
  HomeCategoryCarouselNQ,
} from "../../cms/widgets/HomeCategoryCarousel";
import { errScreen } from "../../components/ErrScreen";
import { ImageBackgroundView } from "../../components/ImageView";
import { Shimmer } from "../../components/Shimmer";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { BrandConstants } from "../../config/brandConstants";
import { ROUTE_NAMES } from "../../navigation/routes";
import { type Navigation, NavigationService } from "../../navigation/service";
import { pageListProps } from "../../platform/pageList";
import { useBrandState, useHomeState } from "../../store/accessors";
import { W } from "../../theme/metrics";
import { themeStyles } from "../../theme/themeStyles";
import { PromoStripContainer } from "./PromoStrip";
import { PromotionHeadline } from "./PromotionHeadline";
import { useHomePage, useHomeReports } from "./useHomePage";
import { useHomeStart, useLoginPrompt } from "./useHomeStart";

const { AEM_SHOP_BY_CATEGORY, TOP } = AemConstants;

/** One component of the page. */
const HomePageProvider = (page: PageInputs) => buildWidget(homePage, page);

/** The categories that most brands keep above all else. */
const PINNED = {
  bn: HomeCategoryCarouselNQ,
  nq: HomeCategoryCarouselNQ,
  tlm: HomeCategoryCarousel,
  znr: HomeCategoryCarousel,
  dv: HomeCategoryCarousel,
  ql: HomeCategoryCarousel,
};

function PinnedCarousels() {
  const { selectedApp } = useBrandState();
  const { aemHomeData, engageData } = useHomeState();
  const pinned = Object.entries(aemHomeData).filter(
    ([, component]) => component[":type"] === AEM_SHOP_BY_CATEGORY && component.mobileFix === TOP,
  );
  const Carousel = pickByBrand(selectedApp, PINNED, null);
  return (
    Carousel &&
    pinned.map(([key, component]) => (
      <Carousel key={key} carouselData={component} engageData={engageData} />
    ))
  );
}

/** What stands above the page's own components. */
const PageTop = () => (
  <>
    <PromotionHeadline />
    <PromoStripContainer screenName={ROUTE_NAMES.TAB_HOME} />
    <PinnedCarousels />
  </>
);

const PageComing = () => (
  <View role="progressbar" aria-label="Loading" style={styles.coming}>
    <Shimmer style={styles.banner} />
    <Shimmer style={styles.line} />
  </View>
);

/** The home page of the selected brand, as its CMS has it. */
export function HomeScreen({ navigation }: { navigation: Navigation }) {
  const isFocused = useIsFocused();
  const { selectedApp, selectedStoreId } = useBrandState();
  const { aemHomeData, engageData, recomProductsData, isLoading, errorMessage } = useHomeState();
  const list = useRef<FlatList>(null);
  const { reload, retry } = useHomePage();
  useHomeReports();
  useHomeStart();
  useLoginPrompt();

  useEffect(() => {
    if (!isFocused || selectedStoreId !== BrandConstants.BRAND_ID_ZNR) return;
    NavigationService.navigate(navigation, ROUTE_NAMES.ZNR_DOWNTIME);
  }, [isFocused, selectedStoreId, navigation]);

  const keys = Object.keys(aemHomeData);
  const background = keys.find((key) => key.includes("bg_image")) ?? "";
  const scrollHandler = () => setTimeout(() => list.current?.scrollToEnd(), 500);
  return (
    <View style={themeStyles.aemPage}>
      <HomeTitle showDrawer shopId={selectedStoreId} />
      <ImageBackgroundView
        imageSource={aemHomeData[background]?.appImage}
        style={themeStyles.safeAreaView}
      >
        <KeyboardAvoidingView behavior="padding" style={themeStyles.keyBoardAvoidingView}>
          <FlatList
            ref={list}
            data={keys}
            keyExtractor={(key) => key}
            renderItem={({ item: key }) => (
              <HomePageProvider
                component={aemHomeData[key] ?? {}}
                selectedApp={selectedApp}
                engageData={engageData}
                recomProductsData={recomProductsData}
                scrollHandler={scrollHandler}
              />
            )}
            ListHeaderComponent={PageTop}
            ListEmptyComponent={errorMessage && !isLoading ? errScreen(retry) : PageComing}
            initialNumToRender={2}
            {...pageListProps}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            onScroll={pageScrolled}
            scrollEventThrottle={16}
            refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
          />
        </KeyboardAvoidingView>
      </ImageBackgroundView>
    </View>
  );
}

const styles = StyleSheet.create({
  coming: { gap: 14 },
  banner: { width: W, height: W * 1.3, borderRadius: 0 },
  line: { width: "60%", height: 24, alignSelf: "center" },
});
