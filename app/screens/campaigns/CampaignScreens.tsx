/*
 * Turns CMS campaign pages into screens. Each screen only names its files, its table of widgets
 * and, where it has them, its recommendation rails; `Campaign` adds the brand's folder, loads the
 * page and draws it, or an error page when no block has a widget. The rails are given as a
 * function because their category is found in the loaded page's own components.
 */
import { API_CONSTANTS as API } from "../../api/constants";
import { CmsPage } from "../../cms/page/CmsPage";
import { type PageDescription, useCmsPage } from "../../cms/page/useCmsPage";
import { buildWidget, type PageTable } from "../../cms/pageProvider";
import { asSegment } from "../../cms/state/cmsPageThunks";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState, useIsRegistered } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { getPageNameForRecom } from "../../utils/catalogue/recommendations";
import { ErrorPage } from "../pageNotFound/ErrorPage";
import {
  CampaignFestivalProvider,
  CampaignKidsProvider,
  TribeCollectionProvider,
} from "./brenvikPages";
import { LookBookCampaignProvider } from "./lookbookPage";
import { CampaignOtherProvider } from "./otherPage";

type Props = Pick<PageDescription, "rails"> & {
  /** Below the brand's folder of the CMS. */
  files: readonly string[];
  table: PageTable;
  background?: string;
  bounces?: boolean;
};

function Campaign({ files, rails, ...look }: Props) {
  const { aem_key } = useBrandState().selectedBrandConfig;
  const page = useCmsPage({ path: files.map((file) => `/${aem_key}${file}`), rails });
  // Some tables have widgets for one brand only: for the others the page is as good as empty.
  const { selectedApp } = page;
  // One drawable block is enough. Emptying the blocks otherwise is what makes `CmsPage` fall back
  // to `whenEmpty`; the rest of `page`, such as a loading or failed state, is passed on untouched.
  const draws = page.blocks.some(({ component }) =>
    buildWidget(look.table, { component, selectedApp }),
  );
  return (
    <CmsPage
      {...look}
      page={draws ? page : { ...page, blocks: [] }}
      whenEmpty={<ErrorPage brand={selectedApp} />}
    />
  );
}

const RAILS = "cmp";

/**
 * Two files feed this one page, so if either fails the shopper is offered a retry.
 */
export const LookBookCampaignScreen = () => (
  <Campaign
    files={[API.AEM_CAMPAIGN_WEDDING, API.AEM_CAMPAIGN_FLEX]}
    table={LookBookCampaignProvider}
    background={themeColors.white}
    bounces={false}
  />
);

export const CampaignFestivalScreen = () => (
  <Campaign files={[API.AEM_CAMPAIGN_FESTIVAL]} table={CampaignFestivalProvider} />
);

/**
 * The rails name a page but no category, so they do not depend on what the loaded page contains.
 */
export const TribeCollectionScreen = () => (
  <Campaign
    files={[API.AEM_CAMPAIGN_TRIBE]}
    table={TribeCollectionProvider}
    rails={() => ({ pageName: RAILS })}
  />
);

export function CampaignKidsScreen() {
  const isRegistered = useIsRegistered();
  const rails: Props["rails"] = ({ components }) => {
    // Returning nothing holds the rails back until the device is registered. The hook then renders
    // the screen again with a new function that lets them through.
    if (!isRegistered) return;
    const categoryId = components.recommendation?.collectionId;
    // The page name is sent even without a category; the spread leaves `categoryId` out altogether
    // instead of sending an empty one.
    return {
      pageName: getPageNameForRecom(RAILS, { name: "kids" }),
      ...(categoryId && { categoryId }),
    };
  };
  return <Campaign files={[API.AEM_CAMPAIGN_KIDS]} table={CampaignKidsProvider} rails={rails} />;
}

type OtherProps = { route: { params?: ParamsOf<typeof ROUTE_NAMES.CAMPAIGN_OTHER> } };

/** Any campaign without a screen of its own. */
export function CampaignOtherScreen({ route }: OtherProps) {
  // A route without a key gives an empty name, which still passes through `asSegment` like any
  // other.
  const name = route.params?.pageKey ?? "";
  const rails: Props["rails"] = ({ components: { recommendation, recommendation_copy } }) => {
    // Uses `||` so that an empty id also falls through to the copy: "" and "8" give "8".
    const categoryId = recommendation?.collectionId || recommendation_copy?.collectionId;
    // Unlike the kids' screen, a page with no category here asks for no rails at all.
    return categoryId ? { pageName: getPageNameForRecom(RAILS, { name }), categoryId } : undefined;
  };
  // From a function, so that "$&" in a key is no pattern.
  const file = API.AEM_CAMPAIGN_OTHERS.replace("{pageKey}", () => asSegment(name));
  return <Campaign files={[file]} table={CampaignOtherProvider} rails={rails} />;
}
