/*
 * Connects the shared loader state in the store to LoaderFrame. Calls raise and lower the flag
 * there, and this component works out which brand's picture fits the current route and whether it
 * may be modal.
 */
import { BrandConstants } from "../../config/brandConstants";
import { ROUTE_NAMES } from "../../navigation/routes";
import { PLATFORM } from "../../platform/device";
import { useBrandState, useCoreState, useRootLoaderState } from "../../store/accessors";
import { getCurrentScreenBrandId } from "../../utils/brands";
import { LoaderFrame, LoaderPicture } from "./LoaderFrame";

/** On these screens a brand's picture would be out of place. */
const COMMON_SCREENS: readonly string[] = [
  ROUTE_NAMES.CART_SCREEN,
  ROUTE_NAMES.CHECKOUT,
  ROUTE_NAMES.MY_ACCOUNT,
  ROUTE_NAMES.MY_ACCOUNT_EDIT,
  ROUTE_NAMES.MY_CREDIT,
  ROUTE_NAMES.LOYALTY_POINTS,
  ROUTE_NAMES.MY_WISHLIST,
  ROUTE_NAMES.MY_ORDER,
  ROUTE_NAMES.MY_ORDER_DETAIL,
  ROUTE_NAMES.MY_ORDER_TRACKING,
  ROUTE_NAMES.MY_ORDER_RETURN,
  ROUTE_NAMES.MY_ORDER_EXCHANGE,
  ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS,
  ROUTE_NAMES.MY_ORDER_CANCEL,
  ROUTE_NAMES.ABOUT_US,
  ROUTE_NAMES.PRIVACY_POLICY,
  ROUTE_NAMES.CONTACT_US,
  ROUTE_NAMES.FAQ,
  ROUTE_NAMES.FAQ_Detail,
];

/** The waiting sign of all calls. The root has one, and so has a modal under which calls are made. */
export function RootLoader() {
  // Either flag is enough to show the sign, so it stays up when a call ends while a page is still
  // coming.
  const { isLoading, isPageComing, type, brandShopId, common, backOpacity } = useRootLoaderState();
  const { selectedStoreId } = useBrandState();
  const { currentRouteName } = useCoreState();
  // False away from the product page, so the picture falls back to brandShopId and then to the
  // selected store. The size skips brandShopId: it goes by the product's shop or the selected
  // store.
  const productShop = currentRouteName === ROUTE_NAMES.PDP && getCurrentScreenBrandId();
  return (
    <LoaderFrame
      isLoading={isLoading || isPageComing}
      type={type}
      isModal={type !== "nonmodal" && PLATFORM !== "ios"}
      backOpacity={backOpacity}
    >
      <LoaderPicture
        shopId={productShop || brandShopId || selectedStoreId}
        common={common || COMMON_SCREENS.includes(currentRouteName)}
        isLarge={(productShop || selectedStoreId) === BrandConstants.BRAND_ID_DRAVEMONT}
      />
    </LoaderFrame>
  );
}
