/*
 * Fetches the selected brand's landing page from the CMS and draws it through a table that gives
 * each known kind of component its widget. CmsPage gets the loaded page, the table, an error page
 * for when it is empty, and the toolbar and footer around it.
 */
import { Text, View } from "react-native";
import { API_CONSTANTS } from "../../api/constants";
import { AemConstants } from "../../cms/aemConstants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import type { Builder, PageTable } from "../../cms/pageProvider";
import { CS_PAGE, CUSTOMISATION } from "../../cms/widgets/madeToOrder/kinds";
import {
  CSExploreBtn,
  CSFestiveBanners,
  CSInfoBanner,
  CSInfoView,
  CSListInfo,
  CSVideoBanner,
} from "../../cms/widgets/madeToOrder/landingBlocks";
import { useBrandState } from "../../store/accessors";
import { PersonalizeToolbar } from "../monogram/PersonalizeToolbar";
import { ErrorPage } from "../pageNotFound/ErrorPage";

/**
 * Turns a widget into the builder that the table needs: the component from the CMS becomes its
 * data, and the kind is fixed to CUSTOMISATION for all of them.
 */
const widget =
  (Widget: typeof CSInfoView | typeof CSListInfo): Builder =>
  ({ component }) => <Widget data={component} kind={CUSTOMISATION} />;

/**
 * A new kind of block on the landing page needs an entry here to have a widget of its own.
 */
const CSLpProvider: PageTable = {
  [AemConstants.AEM_TOP_BOTTOM_IMAGE]: widget(CSInfoBanner),
  [AemConstants.AEM_TITLE_TEXT]: widget(CSInfoView),
  [AemConstants.AEM_LEFT_RIGHT_IMAGE]: widget(CSVideoBanner),
  [AemConstants.AEM_SUBBANNER]: widget(CSExploreBtn),
  [AemConstants.AEM_CHILD_CONTAINER]: widget(CSListInfo),
  [AemConstants.AEM_IMAGE_BANNERS]: widget(CSFestiveBanners),
};

/** A brand's way into what it makes to order. */
export function CSLandingScreen() {
  const { aem_key } = useBrandState().selectedBrandConfig;
  const { pageName: name, channel } = CS_PAGE;
  // The path starts with the brand's aem_key, so another brand means another page. The channel is
  // reported twice, once as itself and once as the pageType field.
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_CS}`,
    report: { name, channel, fields: { pageType: channel }, forEachPath: true },
  });
  return (
    <CmsPage
      page={page}
      table={CSLpProvider}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
      toolbar={<PersonalizeToolbar />}
      footer={<View style={{ height: 60 }} />}
    />
  );
}

/** No link leads here; the route only keeps its name. */
export const CustomizationLandingScreen = () => (
  <View>
    <Text>CustomizationLpScreen</Text>
  </View>
);
