/*
 * Shows the collection page of the selected brand. The brand's key makes the path, useCmsPage
 * takes the path with the names for rails and reports, and CmsPage draws the result through the
 * collection table.
 */
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { COLLECTION } from "../../cms/press";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { CollectionLandingProvider } from "./collectionPage";

type Props = { route: { params?: ParamsOf<typeof ROUTE_NAMES.COLLECTION_LANDING> } };

/** The brand's collections. */
export function CollectionLandingHome({ route }: Props) {
  // A route opened without params gives undefined here, which picks the ordinary rail name and
  // leaves the report without urlParams.
  const { isHostGRIW, urlParams } = route.params ?? {};
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_COLLECTIONS}`,
    // The innerwear host has its own rail name, built from griwClp where the other pages use clp.
    rails: () => ({
      pageName: getPageNameForRecom(isHostGRIW ? "griwClp" : "clp", { name: "collections" }),
    }),
    report: {
      name: COLLECTION.pageName,
      channel: COLLECTION.channel,
      urlParams,
      forEachPath: true,
    },
  });
  return (
    <CmsPage
      page={page}
      table={CollectionLandingProvider}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
    />
  );
}
