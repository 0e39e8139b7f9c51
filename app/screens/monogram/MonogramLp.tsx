/*
 * Draws a brand's monogram landing page from CMS content. The selected app picks a table that maps
 * types of CMS component to widgets, and Landing joins that table with the page found under the
 * brand's own path. The hook that asks for the page sits in Landing, so a brand without a table
 * never mounts it and gets the plain toolbar instead.
 */
import { View } from "react-native";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../api/constants";
import { AemConstants as T } from "../../cms/aemConstants";
import { BottomText, NQShopProduct } from "../../cms/namedWidgets/brand";
import { GRAirHeroBanner, KidsPartyCollection, SubBannerGR } from "../../cms/namedWidgets/campaign";
import { FullMediaText, ImageBanners } from "../../cms/namedWidgets/category";
import {
  MediaAndDescription,
  MoreAboutUs,
  NQHomePageBanners,
  SubBannerContainer,
} from "../../cms/namedWidgets/home";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import type { PageTable } from "../../cms/pageProvider";
import { MONOGRAM } from "../../cms/widgets/madeToOrder/kinds";
import {
  CSInfoBanner,
  CSInfoView,
  CSListInfo,
  CSVideoBanner,
} from "../../cms/widgets/madeToOrder/landingBlocks";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { useBrandState } from "../../store/accessors";
import { themeStyles } from "../../theme/themeStyles";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { monogramTexts } from "./monogramTexts";

/** What a brand has unless it has its own. */
const USUAL: PageTable = {
  [T.AEM_TITLE_TEXT]: ({ component }) => <CSInfoView data={component} kind={MONOGRAM} />,
  [T.AEM_LEFT_RIGHT_IMAGE]: ({ component }) => <CSVideoBanner data={component} kind={MONOGRAM} />,
  [T.AEM_SUBBANNER]: ({ component }) => <SubBannerContainer data={component} />,
  [T.AEM_CHILD_CONTAINER]: ({ component }) => <CSListInfo data={component} kind={MONOGRAM} />,
  [T.AEM_IMAGE_BANNERS]: ({ component }) => <NQHomePageBanners data={component} />,
};

/**
 * The spread comes first in each table, so a brand's own entries win over the usual ones; placed
 * last, it would undo them. For gr this leaves the title, left-right and child-container widgets
 * as usual, while the sub-banner and the image banners are replaced. The type is Partial because
 * MonogramLp relies on a missing brand giving undefined.
 */
const MonogramLpProvider: Partial<Record<string, PageTable>> = {
  bn: {
    ...USUAL,
    // USUAL has no widget for this component type, so each of the four brands brings its own.
    [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <KidsPartyCollection data={component} />,
    [T.AEM_TITLE_TEXT]: ({ component }) => <BottomText aemData={component} />,
    // One component type covers two layouts here, told apart by size. Anything other than
    // SIXTY_SIX, a missing size included, gets the second one with its call to action.
    [T.AEM_LEFT_RIGHT_IMAGE]: ({ component }) =>
      component.size === T.SIXTY_SIX ? (
        <MoreAboutUs data={component} />
      ) : (
        <MediaAndDescription data={component} showCTA />
      ),
  },
  dv: {
    ...USUAL,
    [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => (
      <FullMediaText data={component} from={monogramTexts.MONOGRAM} />
    ),
  },
  nq: {
    ...USUAL,
    [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <CSInfoBanner data={component} kind={MONOGRAM} />,
    // This widget takes the component under another prop name than its neighbours. The small
    // wrapper functions in the tables absorb such differences.
    [T.AEM_SUBBANNER]: ({ component }) => <NQShopProduct NQSubHeroBanner={component} />,
  },
  gr: {
    ...USUAL,
    [T.AEM_TOP_BOTTOM_IMAGE]: ({ component }) => <GRAirHeroBanner data={component} />,
    [T.AEM_SUBBANNER]: ({ component }) => <SubBannerGR data={component} />,
    [T.AEM_IMAGE_BANNERS]: ({ component }) => <ImageBanners data={component} />,
  },
};

function Landing({ table }: { table: PageTable }) {
  // The path is built from aem_key, while the table was chosen by selectedApp, so a brand needs
  // both to get its page.
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_MONOGRAM}`,
    report: {
      name: ADOBE_PAGE_NAME.MONOGRAM_LANDING_PAGE,
      channel: ADOBE_PAGE_CHANNEL.MONOGRAM,
      forEachPath: true,
    },
  });
  return <CmsPage page={page} table={table} whenEmpty={<ErrorPage brand={page.selectedApp} />} />;
}

/** A brand's way into its monograms. One that stitches none shows only its toolbar. */
export function MonogramLp() {
  // No selected app, or one without a table, gives undefined and so the toolbar alone.
  const table = MonogramLpProvider[useBrandState().selectedApp ?? ""];
  return table ? (
    <Landing table={table} />
  ) : (
    <View style={themeStyles.aemPage}>
      <HomeTitle />
    </View>
  );
}
