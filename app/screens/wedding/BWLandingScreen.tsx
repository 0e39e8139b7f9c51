/*
 * Shows the wedding campaign of the selected brand. The brand's key makes the path, useCmsPage
 * gives the page for it, and CmsPage draws the components by the campaign's table. The background
 * is taken from the same components but handed over apart, because the table draws nothing for it.
 */
import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { backgroundImageOf } from "../../cms/page/PageList";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { useBrandState } from "../../store/accessors";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { UserLocation } from "../location/state/userLocation";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { BollywoodHomePageProvider } from "./campaignPage";
import { BWPostStory } from "./story/BWPostStory";

/** The wedding campaign. Its form is there also when the page isn't. */
export function BWLandingScreen() {
  const { selectedBrandConfig, selectedStoreId } = useBrandState();
  const page = useCmsPage({
    path: `/${selectedBrandConfig.aem_key}${API_CONSTANTS.BOLLYWOOD_WEDDING}`,
    rails: () => ({
      pageName: getPageNameForRecom("microsite", { name: "bollywoodWedding" }),
      // The shop's id, though elsewhere the field names a store.
      storeId: selectedStoreId,
    }),
  });
  // UserLocation stands beside the page and not in it, so it is there whatever becomes of the
  // page.
  return (
    <>
      <UserLocation />
      <CmsPage
        page={page}
        table={BollywoodHomePageProvider}
        whenEmpty={<ErrorPage brand={page.selectedApp} />}
        backgroundImage={backgroundImageOf(page.components)}
        footer={<BWPostStory />}
      />
    </>
  );
}
