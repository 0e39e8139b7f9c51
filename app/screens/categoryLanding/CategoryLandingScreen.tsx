import { PERFORM_PAGE_NAME } from "../../analytics/performance";
import { API_CONSTANTS } from "../../api/constants";
import { categoryReader, getCategoryInfoApi } from "../../api/productLists";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { CategoryEngage } from "../../cms/placements";
import { CATEGORY } from "../../cms/press";
import { BrandConstants } from "../../config/brandConstants";
import type { ParamsOf } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { runRequest } from "../../store/requests/request";
import type { AppDispatch } from "../../store/store";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { capitalizeFirstLetter } from "../../utils/text/texts";
import { PromoStripContainer } from "../home/promoStrip/PromoStrip";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { CategoryLandingProvider } from "./categoryPage";
import { CategoryLandingProviderGRIW } from "./innerwearPage";

const { AEM_CATEGORY_PAGES, modelJSON } = API_CONSTANTS;
const GRIW = BrandConstants.BRAND_KEY_GRAVELL_INNERWEAR;

/** The engine's record of a category. Not every page has one. */
const getCategoryInfo = (name: string, brand?: string) => async (dispatch: AppDispatch) => {
  const answer = await dispatch(
    runRequest({
      slice: "CategoryLandingScreen",
      thunk: "getCategoryInfo",
      reader: categoryReader,
      call: () => getCategoryInfoApi(name, brand),
    }),
  );
  return answer?.success ? answer.results : undefined;
};

type Props = { route: { params?: Partial<ParamsOf<typeof ROUTE_NAMES.CLP>> } };

/** The designed page of a category, such as "Men". The innerwear line has pages of its own. */
export function CategoryLandingScreen({ route }: Props) {
  const dispatch = useAppDispatch();
  const { category = [], isHostGRIW = false, path, urlParams } = route.params ?? {};
  const { selectedApp, selectedBrandConfig } = useBrandState();
  const categoryName = category.join("/");
  const file = isHostGRIW
    ? `/${GRIW}${AEM_CATEGORY_PAGES}/${GRIW}-${categoryName}`
    : `${AEM_CATEGORY_PAGES}/${categoryName}`;
  const kind = path === "shop" ? "clp" : "landingPage";
  const railsName = isHostGRIW ? `${GRIW}${capitalizeFirstLetter(kind)}` : kind;

  const page = useCmsPage({
    path: `/${selectedBrandConfig.aem_key}${file}${modelJSON}`,
    step: () => dispatch(getCategoryInfo(categoryName, selectedApp)),
    rails: ({ own, storeId }) => ({
      pageName: getPageNameForRecom(railsName, { name: own?.name || categoryName }),
      categoryId: own?.categoryId || -1,
      storeId,
    }),
    engage: ({ components, own, storeId }) => ({
      placements: CategoryEngage(components),
      pageName: "clp",
      categoryId: own?.categoryId || undefined,
      // Left out, it would become 0.
      storeId: storeId ?? null,
    }),
    report: { name: CATEGORY.pageName, channel: CATEGORY.channel, urlParams },
    trace: PERFORM_PAGE_NAME.CLP,
  });
  return (
    <CmsPage
      page={page}
      table={isHostGRIW ? CategoryLandingProviderGRIW : CategoryLandingProvider}
      inputs={{ categoryName }}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
      header={<PromoStripContainer screenName={ROUTE_NAMES.CLP} />}
    />
  );
}
