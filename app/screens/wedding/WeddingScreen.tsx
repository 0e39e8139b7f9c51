import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { UIStrings } from "../../config/uiStrings";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { NoResult } from "../noResult/NoResult";
import { WeddingStoreProvider } from "./storePage";

const { AEM_CATEGORY_PAGES, modelJSON } = API_CONSTANTS;

type Props = { route: { params?: ParamsOf<typeof ROUTE_NAMES.WEDDING> } };

/** A wedding page of the brand, named by the words of its link. */
export function WeddingScreen({ route }: Props) {
  // The navigator hands the list on as a record.
  const words = Object.values(route.params ?? []);
  const { aem_key } = useBrandState().selectedBrandConfig;
  // The words become folders of a path.
  const isPage = words.length > 0 && words.every((word) => /^\w+$/.test(word));
  const page = useCmsPage({
    path: isPage ? `/${aem_key}${AEM_CATEGORY_PAGES}/${words.join("/")}${modelJSON}` : [],
    rails: () => ({ pageName: getPageNameForRecom(UIStrings.LANDING, { name: words.join("-") }) }),
  });
  return (
    <CmsPage
      page={page}
      table={WeddingStoreProvider}
      whenEmpty={<NoResult />}
      standIn={isPage ? undefined : <NoResult />}
    />
  );
}
