import { ScrollView, View } from "react-native";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { AemConstants } from "../../cms/aemConstants";
import { DiscoverOverlayQL } from "../../cms/namedWidgets/home";
import { PageComing } from "../../cms/page/PageList";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { isCounted, useLookCount } from "../../cms/widgets/looks/useLookCount";
import { errScreen } from "../../components/loading/ErrScreen";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { useBrandState } from "../../store/accessors";
import { themeStyles } from "../../theme/themeStyles";
import { brandLookOf } from "./brandLooks";
import { LookBookPage } from "./look/LookBookPage";
import { NoLooks } from "./NoLooks";
import { lookBookModel, lookBookName } from "./state/address";
import { type LookBookRouteParams, lookSource } from "./state/looks";

type Props = { route: { params?: LookBookRouteParams } };

/** One look after the other, of a look-book or of a feed, each with its products. */
export function LookBookScreen({ route: { params = {} } }: Props) {
  const { isInstaFeed, lookBookUri, urlParams, uniqueID, tags } = params;
  const { aem_key } = useBrandState().selectedBrandConfig;
  const report = { name: ADOBE_PAGE_NAME.LOOKBOOOK_PAGE, channel: ADOBE_PAGE_CHANNEL.LOOKBOOK };
  // Hooks can't be skipped, so a feed calls this as well, with an empty path and no report.
  const page = useCmsPage(
    isInstaFeed
      ? { path: [] }
      : {
          path: lookBookModel(aem_key, lookBookUri),
          report: { ...report, urlParams, forEachPath: true },
        },
  );
  const brand = brandLookOf(page.selectedApp);
  const source = lookSource(page.components, params, brand?.hasTabs);
  const count = useLookCount(source);
  // Keeps the looks whose categories the count came back with.
  const looks = source.filter(isCounted(count.countCategoryIdArray));
  // When the page has several such banners, the last one is used.
  const banner = Object.values(page.components).findLast(
    (component) => component[":type"] === AemConstants.AEM_TOP_BOTTOM_IMAGE,
  );

  function standIn() {
    // Follows whichever request is holding things up, so that retry repeats the right one. A
    // failed page offers the page's retry; once it is loaded, the count decides. A feed has no
    // page to wait for.
    const { status, retry } = isInstaFeed || page.status === "loaded" ? count : page;
    if (status === "loading") return <PageComing />;
    return status === "failed" ? errScreen(retry) : <NoLooks />;
  }
  return (
    <View style={themeStyles.aemPage}>
      <HomeTitle />
      {brand && looks.length > 0 ? (
        // Another link, or other looks, begin anew.
        <ScrollView
          key={[uniqueID, ...looks.map(({ uniqueId }) => uniqueId)].join()}
          bounces={false}
          showsVerticalScrollIndicator={false}
        >
          <LookBookPage
            looks={looks}
            uniqueID={uniqueID}
            brand={brand}
            book={brand.sharesBook ? lookBookName(lookBookUri) : undefined}
            tags={tags}
          />
          {brand.hasBanner && banner && <DiscoverOverlayQL data={banner} />}
        </ScrollView>
      ) : (
        standIn()
      )}
    </View>
  );
}
