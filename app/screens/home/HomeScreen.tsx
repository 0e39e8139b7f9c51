/*
 * Shows the selected brand's home page from the CMS components in the home state. The same
 * aemHomeData feeds three places: the blocks of the list, the background image and the pinned
 * categories in the header. Refreshing the list calls reload, while the error screen calls retry.
 * For one brand the screen sends the shopper on to another route as soon as it has focus.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { View } from "react-native";
import { AemConstants } from "../../cms/aemConstants";
import { homePage } from "../../cms/homePage";
import { backgroundImageOf, PageComing, PageList } from "../../cms/page/PageList";
import { blocksOf, pickByBrand } from "../../cms/pageProvider";
import {
  HomeCategoryCarousel,
  HomeCategoryCarouselNQ,
} from "../../cms/widgets/home/HomeCategoryCarousel";
import { errScreen } from "../../components/loading/ErrScreen";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { BrandConstants } from "../../config/brandConstants";
import { ROUTE_NAMES } from "../../navigation/routes";
import { type Navigation, NavigationService } from "../../navigation/service";
import { useBrandState, useHomeState } from "../../store/accessors";
import { themeStyles } from "../../theme/themeStyles";
import { UserLocation } from "../location/state/userLocation";
import { HyperlocalStore } from "../location/storeMode/HyperlocalStore";
import { PromoStripContainer } from "./promoStrip/PromoStrip";
import { PromotionHeadline } from "./promoStrip/PromotionHeadline";
import { useHomePage, useHomeReports } from "./state/useHomePage";
import { useHomeStart, useLoginPrompt } from "./useHomeStart";

const { AEM_SHOP_BY_CATEGORY, TOP } = AemConstants;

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
  // A component is pinned only if it is of the category type and also marked TOP; either alone
  // leaves it out. Several pinned ones keep their order in the page data, and their keys there
  // serve as React keys.
  const pinned = Object.entries(aemHomeData).filter(
    ([, component]) => component[":type"] === AEM_SHOP_BY_CATEGORY && component.mobileFix === TOP,
  );
  // Carousel can be null, the fallback given for a brand that PINNED lacks; then nothing is drawn,
  // even if the page has pinned components.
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
    <HyperlocalStore />
    <PromoStripContainer screenName={ROUTE_NAMES.TAB_HOME} />
    <PinnedCarousels />
  </>
);

/** The home page of the selected brand, as its CMS has it. */
export function HomeScreen({ navigation }: { navigation: Navigation }) {
  // The screen stays mounted while others lie over it, so being rendered doesn't mean being seen.
  const isFocused = useIsFocused();
  const { selectedApp, selectedStoreId } = useBrandState();
  // An error replaces the placeholder only when no load is running. During a new attempt
  // PageComing therefore shows, even if the old message is still in the state.
  const { aemHomeData, engageData, recomProductsData, isLoading, errorMessage } = useHomeState();
  const { reload, retry } = useHomePage();
  useHomeReports();
  useHomeStart();
  useLoginPrompt();

  // Runs on a change of brand and on each return of focus, so a shopper who comes back with this
  // brand still selected is sent on again. If the brand changes while another screen is in front,
  // nothing happens until this one regains focus.
  useEffect(() => {
    if (!isFocused || selectedStoreId !== BrandConstants.BRAND_ID_ZNR) return;
    NavigationService.navigate(navigation, ROUTE_NAMES.ZNR_DOWNTIME);
  }, [isFocused, selectedStoreId, navigation]);

  return (
    <View style={themeStyles.aemPage}>
      <HomeTitle showDrawer shopId={selectedStoreId} />
      <UserLocation />
      <PageList
        blocks={blocksOf(aemHomeData)}
        table={homePage}
        inputs={{ selectedApp, engageData, recomProductsData }}
        header={<PageTop />}
        empty={errorMessage && !isLoading ? errScreen(retry) : <PageComing />}
        backgroundImage={backgroundImageOf(aemHomeData)}
        onRefresh={reload}
      />
    </View>
  );
}
