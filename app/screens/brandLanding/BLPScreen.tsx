/*
 * Loads the content page of a brand's story and draws it with the widgets that BLPProvider picks.
 * The route gives the page's name and the store gives the brand's key; useCmsPage turns them into
 * a page whose status and selected app steer the rest. An empty page shows the error page for that
 * app.
 */
import { PERFORM_PAGE_NAME } from "../../analytics/performance";
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { asSegment } from "../../cms/state/cmsPageThunks";
import type { ParamsOf } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { PromoStripContainer } from "../home/promoStrip/PromoStrip";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { BLPProvider } from "./brandPage";

const { AEM_BLP, modelJSON } = API_CONSTANTS;

type Props = { route: { params?: ParamsOf<typeof ROUTE_NAMES.BLP> } };

/** A brand's story, with its films, collections and rails. */
export function BLPScreen({ route }: Props) {
  const name = route.params?.aemKey ?? "";
  const { aem_key } = useBrandState().selectedBrandConfig;
  // The path joins aem_key and AEM_BLP without a slash between them, and the name goes through
  // asSegment first.
  const page = useCmsPage({
    path: `/${aem_key}${AEM_BLP}/${asSegment(name)}${modelJSON}`,
    rails: () => ({ pageName: getPageNameForRecom("blp", { name }) }),
    trace: PERFORM_PAGE_NAME.BLP,
  });
  // Held back while the page loads, so that the strips don't stand alone above a page that hasn't
  // come yet.
  const strips = <PromoStripContainer screenName={ROUTE_NAMES.BLP} />;
  return (
    <CmsPage
      page={page}
      table={BLPProvider}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
      header={page.status === "loading" ? undefined : strips}
    />
  );
}
