import { API_CONSTANTS } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { useCmsPage } from "../../cms/page/useCmsPage";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import { GRIW_AIR_Provider } from "./airPage";
import { airPath } from "./airPath";

type Props = { route: { params?: Partial<ParamsOf<typeof ROUTE_NAMES.GRIW_AIR>> } };

/** The page of the innerwear line's lightest range. The router reports its load. */
export function GRAirScreen({ route }: Props) {
  const { isHostGRIW = false, pathname = "", pageName } = route.params ?? {};
  const { selectedBrandConfig } = useBrandState();
  const page = useCmsPage({
    path: airPath(selectedBrandConfig.aem_key, isHostGRIW, pathname),
    // The engine would take an empty name for a product list.
    rails: () => ({ pageName: pageName || API_CONSTANTS.GRIW_AIR_LANDING_PAGE }),
  });
  return (
    <CmsPage
      page={page}
      table={GRIW_AIR_Provider}
      inputs={{ isGRIW: isHostGRIW }}
      whenEmpty={<ErrorPage brand={page.selectedApp} />}
    />
  );
}
