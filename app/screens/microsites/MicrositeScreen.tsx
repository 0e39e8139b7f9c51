/*
 * Turns the params of a route into the path of a microsite, loads that page and draws it through
 * the microsite table. The brand and page name settled at the top feed everything below: the path,
 * the rails, the engage data, the reports and the inputs of the widgets. Dravemont's game page is
 * drawn the same way, with another font and a sound beside the list.
 */
import { useState } from "react";
import { useSelector } from "react-redux";
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { backgroundImageOf } from "../../cms/page/PageList";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { HomepageEngage } from "../../cms/placements";
import { CATEGORY } from "../../cms/press";
import { asSegment } from "../../cms/state/cmsPageThunks";
import { lazyWidget } from "../../components/loading/lazyWidget";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { BrandConstants } from "../../config/brandConstants";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import type { RootState } from "../../store/store";
import { themeFonts } from "../../theme/fonts";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { MicrositeProvider } from "./micrositePage";

const GameSound = lazyWidget(() => import("./GameSound"), "GameSound");

const { SALE, modelJSON } = API_CONSTANTS;
const GRIW = BrandConstants.BRAND_KEY_GRAVELL_INNERWEAR;
/** The keys of Dravemont's game page: that of its link, and that of the developers' screen. */
const GAME_KEYS: readonly unknown[] = ["microsite_quorrel_dv", "quorrel_dv"];

/**
 * Partial, because a link may open the screen with some of the params or none.
 */
type RouteParamsMicrosite = Partial<ParamsOf<typeof ROUTE_NAMES.MICROSITE>>;

/** Below the brand's folder. */
function fileOf(pageName: string, { isHostGRIW, campaign = "" }: RouteParamsMicrosite) {
  // An ordinary sale is found by its page name; the campaign counts only on the innerwear host.
  if (!isHostGRIW) return `${SALE}/${asSegment(pageName)}`;
  // On the innerwear host an empty name and the home's name both give the line's own folder.
  // Another name gives the campaign's page, whatever that name is: campaign winter leads to
  // griw/sale/griw-winter.
  const isHome = !pageName || pageName === API_CONSTANTS.GRIW_HOME;
  return isHome ? GRIW : `${GRIW}/${SALE}/${GRIW}-${asSegment(campaign)}`;
}

/** The page of a sale or a festival, and the innerwear line's home. Several can stand in the stack. */
export function MicrositeScreen({
  route: { params = {} },
}: {
  route: { params?: RouteParamsMicrosite };
}) {
  // The default replaces undefined but not an empty string, which the innerwear host takes for its
  // home.
  const { pageName = "festive", isHostGRIW = false, urlParams } = params;
  const { selectedApp = "" } = useBrandState();
  // State keeps the brand of the first render. If the selected brand changes while this screen
  // stands lower in the stack, its path stays the same.
  const [openedIn] = useState(selectedApp);
  // An empty brandName falls back too, which ?? would not do.
  const brand = params.brandName || openedIn;
  const rcs = useSelector((state: RootState) => state.CmsPageReducer.rcs);
  const isGame = brand === BrandConstants.BRAND_KEY_DRAVEMONT && GAME_KEYS.includes(params.pageKey);
  const title = `sale ${pageName} page`;

  const page = useCmsPage({
    path: `/${asSegment(brand)}/${fileOf(pageName, params)}${modelJSON}`,
    // The innerwear host sends its page name unchanged, even when empty. For the others festive
    // becomes microsite_festive.
    rails: ({ storeId }) => ({
      pageName: isHostGRIW ? pageName : getPageNameForRecom("microsite", { name: pageName }),
      storeId,
    }),
    // The placements are read from the components of the loaded page, so this can't be worked out
    // before the page is there.
    engage: ({ components, storeId }) => ({
      placements: HomepageEngage(components),
      pageName,
      storeId,
      rcs,
    }),
    report: {
      name: CATEGORY.pageName,
      channel: CATEGORY.channel,
      urlParams,
      fields: { pageType: `${brand}-${title}` },
    },
  });
  const fontFamily = isGame ? themeFonts.silkscreen_regular : undefined;
  return (
    <>
      <CmsPage
        page={page}
        table={MicrositeProvider}
        inputs={{ selectedApp: brand, isHostGRIW, pageName, icid: `${title}-${brand}`, fontFamily }}
        toolbar={<HomeTitle shopId={params.storeId || undefined} />}
        backgroundImage={backgroundImageOf(page.components)}
        whenEmpty={<ErrorPage brand={brand} />}
      />
      {isGame && <GameSound />}
    </>
  );
}
