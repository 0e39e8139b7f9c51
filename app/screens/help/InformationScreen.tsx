/*
 * Serves the about page and the policies from one component. The route's name picks an entry of
 * `PAGES`, which gives the title, the CMS path and, where they differ from the defaults, the block
 * table and background. A path is either fixed or built from the selected brand's folder and the
 * route's params; the same params also reach the blocks as inputs.
 */
import { API_CONSTANTS as API } from "../../api/constants";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { HelpPage } from "./HelpPage";
import { AboutUsProvider } from "./information/aboutBlocks";
import {
  PrivacyPolicyProvider,
  ReturnCancelPolicyProvider,
  TermsAndConditionProvider,
  type TermsParams,
} from "./information/policyBlocks";

type Params = TermsParams & { url?: string };

type Information = {
  title: string;
  /** `brand` is the selected brand's folder in the CMS. */
  path: string | ((brand: string, params: Params) => string);
  /**
   * Left out, the blocks are rendered by `ReturnCancelPolicyProvider`.
   */
  table?: typeof TermsAndConditionProvider;
  background?: string;
};

/** A link's path comes from outside. One with anything but plain words in it leads to no page. */
const offerPath = (brand: string, { url = "" }: Params) => {
  // Takes one or more segments of letters, digits, "_" and "-", and drops a closing slash:
  // "/offers/summer-1/" gives "/offers/summer-1". The pattern is anchored at both ends, so
  // "/a/../b", "/a?x=1" and "//a" don't match at all and get the unknown path, as does a missing
  // `url`.
  const page =
    /^((?:\/[\w-]+)+)\/?$/.exec(url)?.[1] ?? `${ROUTE_NAMES.TERMS_AND_CONDITION_PATH}/unknown`;
  return brand + page + API.modelJSON;
};

/**
 * `satisfies` checks each entry but keeps the exact keys, from which `Props` takes the route names
 * it allows. A new page needs its entry here.
 */
const PAGES = {
  [ROUTE_NAMES.ABOUT_US]: {
    title: UIStrings.ABOUT_US,
    path: API.AEM_ABOUT_US,
    table: AboutUsProvider,
  },
  [ROUTE_NAMES.PRIVACY_POLICY]: {
    title: UIStrings.PRIVACY_POLICY,
    path: API.AEM_PRIVACY_POLICY,
    table: PrivacyPolicyProvider,
    background: themeColors.screenBgGray,
  },
  [ROUTE_NAMES.PROMOTION_POLICY]: {
    title: UIStrings.PROMOTION_POLICY,
    path: API.AEM_PROMOTION_POLICY,
    background: themeColors.screenBgGray,
  },
  [ROUTE_NAMES.TERMS_AND_CONDITION]: {
    title: UIStrings.TERMS_AND_CONDITIONS,
    // Only the membership terms lie in the brand's folder. Another `type`, or none, leads to the
    // page shared by the brands.
    path: (brand, { type }) =>
      type === ROUTE_NAMES.TERMS_AND_CONDITION_MEMBERSHIP
        ? brand + API.AEM_TERMS_AND_CONDITIONS_MEMBERSHIP_PROGRAM
        : API.AEM_TERMS_AND_CONDITIONS,
    table: TermsAndConditionProvider,
  },
  [ROUTE_NAMES.RETURN_CANCEL_POLICY]: {
    title: UIStrings.RETURN_CANCEL_POLICY,
    path: API.AEM_RETURN_CANCEL_POLICY,
  },
  [ROUTE_NAMES.SHIPPING_POLICY]: {
    title: UIStrings.SHIPPING_POLICY,
    path: API.AEM_SHIPPING_POLICY,
  },
  [ROUTE_NAMES.CAMPAIGN_POLICY]: { title: UIStrings.TERMS_AND_CONDITIONS_OFFER, path: offerPath },
  [ROUTE_NAMES.EXCHANGE_POLICY]: {
    title: UIStrings.EXCHANGE_POLICY,
    path: API.AEM_EXCHANGE_POLICY,
  },
} satisfies Record<string, Information>;

type Props = { route: { name: keyof typeof PAGES; params?: Params } };

/** The page about us and all policies. The route says which. */
export function InformationScreen({ route }: Props) {
  // The annotation widens the entry to `Information`, so that `table` can be read from entries
  // that lack it. `look` keeps the title and background.
  const { path, table = ReturnCancelPolicyProvider, ...look }: Information = PAGES[route.name];
  const { aem_key } = useBrandState().selectedBrandConfig;
  const params = route.params ?? {};
  return (
    <HelpPage<TermsParams>
      {...look}
      path={typeof path === "string" ? path : path(`/${aem_key}`, params)}
      table={table}
      inputs={params}
    />
  );
}
