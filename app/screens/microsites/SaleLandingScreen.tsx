/*
 * Shows the sale page of the selected brand. The path is made of the brand's key and a fixed
 * ending, and the sale table picks the widgets; nothing is read from the route.
 */
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { useBrandState } from "../../store/accessors";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { SaleLandingProvider } from "./salePage";

/** The brand's sale. */
export function SaleLandingScreen() {
  // The path follows the selected brand, so a change of brand leads to another page.
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_SALE_LANDING}`,
    // As the engine spells it.
    rails: () => ({ pageName: "ladingPage_sale" }),
  });
  return (
    <CmsPage
      page={page}
      table={SaleLandingProvider}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
    />
  );
}
