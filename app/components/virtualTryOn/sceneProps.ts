import type { Gender } from "./state/flows";
import type { vtrBagPayload, vtrWishlistPayload } from "./state/outfit";

/** What the opener is told about. */
type OpenerEvent =
  | "VTR_LANDING_PAGE"
  | "GETVDATA_CALLED"
  | "CHANGE_THEME"
  | "EDIT_BODY_WIDGET_CLICK"
  | "CUSTOMIZE_WIDGET_CLICK"
  | "SIZE_WIDGET_CLICK"
  | "CUSTOMIZATION_CHANGE"
  | "SIZE_TRIED"
  | "ADD_TO_BAG_CLICK"
  | "ADD_TO_WISHLIST_CLICK"
  | "GO_TO_WISHLIST_CLICK"
  | "SHOPPABILITY_ICON_CLICK"
  | "DISMISS_CLICK"
  | "ENTER_DETAILS_PAGE"
  | "ENTER_DETAILS_PAGE_COMPLETE";

export type SceneProps = {
  /** The shopper, their session and their phone, as the service may know them. */
  uuid?: string;
  sessionid?: string;
  deviceid?: string;
  styleid: string;
  colorcode?: string;
  gender: Gender;
  /** "1" for lingerie. */
  category?: string | number;
  /** Names of the sizes on sale; none means all. */
  available_sizes?: readonly string[];
  isWishlisted?: boolean;
  /** Shows the floating button. */
  enableShoppability?: boolean;
  addToBagDisabled?: boolean;
  cartCount?: number;
  /** The product is in the bag if `addToBagCallback` is "success" or `available_in_bag` is set. So for the wishlist. */
  addToBagCallback?: string;
  available_in_bag?: boolean;
  addToWishListCallback?: string;
  available_in_wishlist?: boolean;
  closePopup: () => void;
  addToBag?: (payload: vtrBagPayload) => void;
  addToWishList?: (payload?: vtrWishlistPayload) => void;
  goToBag?: () => void;
  goToWishlist?: () => void;
  logEvent?: (uuid: string | undefined, event: OpenerEvent, data: string) => void;
};

export const reporterOf =
  ({ uuid, logEvent }: SceneProps) =>
  (event: OpenerEvent, data = "") =>
    logEvent?.(uuid, event, data);
