import { View } from "react-native";
import { API_CONSTANTS } from "../../api/constants";
import { CmsBlocks } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { useBrandState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import { NoResultProvider, withoutPage } from "./noResultPage";
import type { NoResultType } from "./titles";

/** The page is kept this long: whoever finds nothing tends to try again at once. */
const KEPT_FOR = 15_000;

/** Says that there is nothing to show, and leads back into the shop. It stands in something that scrolls. */
export function NoResult({ type = "" }: { type?: NoResultType }) {
  const { colors } = useAppTheme();
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({
    path: `/${aem_key}${API_CONSTANTS.AEM_NO_SEARCH_RESULT}`,
    keptFor: KEPT_FOR,
    rails: () => ({ pageName: "noResult" }),
    engage: () => ({ pageName: "searchPage" }),
  });
  return (
    <View style={{ backgroundColor: colors.homepageBackground }}>
      <CmsBlocks
        page={page}
        table={NoResultProvider}
        inputs={{ type }}
        buildsHidden
        standIn={page.status === "loading" ? <View /> : withoutPage(page.selectedApp, type)}
      />
    </View>
  );
}
