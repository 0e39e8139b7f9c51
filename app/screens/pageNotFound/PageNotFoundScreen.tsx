import { View } from "react-native";
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { PageErrorEngage } from "../../cms/placements";
import { useBrandState } from "../../store/accessors";
import { ErrorPage } from "./ErrorPage";
import { PageNotFoundprovider } from "./notFoundPage";

/**
 * Given to both rails and engage, so the two stay under one name.
 */
const pageName = "404";

/** Where a link ends that names no page. It says so also without the CMS. */
export function PageNotFoundScreen() {
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_PAGE_NOT_FOUND}`,
    rails: () => ({ pageName }),
    engage: ({ components }) => ({ placements: PageErrorEngage(components), pageName }),
  });
  return (
    <CmsPage
      page={page}
      table={PageNotFoundprovider}
      standIn={page.status === "loading" ? <View /> : <ErrorPage brand={page.selectedApp} />}
    />
  );
}
