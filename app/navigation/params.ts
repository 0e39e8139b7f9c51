import type { CartItem, RowMonogram } from "../screens/bag/state/cartRecords";
import type { CheckoutRouteParams } from "../screens/bag/state/checkout";
import type { AddressFormParams } from "../screens/location/state/addressForm";
import type { StoreDetail } from "../screens/location/state/stores";
import type { OrderListItem } from "../screens/orders/state/orderLine";
import type { OrderConfirmation } from "../screens/payment/state/mainCalls";
import type { MediaEntry } from "../screens/productPage/state/mediaList";
import type { ProductRecord } from "../utils/catalogue/product";
import type { AemComponent, LookEntry } from "../utils/cms";
import type { ROUTE_NAMES, StackRouteName, TabRouteName } from "./routes";

/** The media of a product, the photos of a review, or the one picture of a monogram. */
type GalleryParams = {
  productId?: number | string;
  /** Whose pictures they are. */
  brandKey?: string;
  media?: readonly MediaEntry[];
  reviewImages?: readonly { url: string }[];
  previewImage?: string;
  index?: number;
};

/** The query parameters of a link. */
export type UrlParams = Record<string, string>;

/** A filter that is set before the shopper chooses any. */
export type FilterPrefill = { label: string; value?: string };

/** An order line as a list shows it; its screens know the fields. */
type OrderData = Record<string, unknown>;
type OrderKeys = {
  OrderId?: string | number;
  uniqueId?: string | number;
  priceUniqueId?: string | number;
};

type WebPage = { title?: string; url?: string };

/** What the screens are opened with. A screen that takes parameters gets its row here. */
interface ScreenParams {
  [ROUTE_NAMES.MENU]: { urlValue?: string } | undefined;
  [ROUTE_NAMES.TAB_HOME]: { urlValue?: string; from?: "tab" } | undefined;
  /** A list names the tab to show, counted from 0. */
  [ROUTE_NAMES.TAB_CATEGORY]: readonly [number] | { from?: "tab" } | undefined;

  [ROUTE_NAMES.PDP]: {
    productId?: number | string;
    brandShopId: number;
    selectSize?: string;
    urlParams?: UrlParams;
    isQrProduct?: boolean;
    isScrollToSimilar?: boolean;
  };
  [ROUTE_NAMES.PDP_MEDIA_GALLERY]: GalleryParams;
  [ROUTE_NAMES.RATINGS_LIST]: { pdpData: ProductRecord };
  [ROUTE_NAMES.MONOGRAM_PDP]: {
    productId: number | string;
    brandShopId: number;
    selectSize?: string;
  };
  /** The options of a custom shirt's step, and the one to show first. */
  [ROUTE_NAMES.CS_IMAGE_ZOOM]: {
    index: number;
    totalData: { key: string; value: string }[];
    topTitle: string;
    buttonName: string;
  };
  [ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY]: GalleryParams;
  [ROUTE_NAMES.MONOGRAM_RATINGS_LIST]: { pdpData: ProductRecord };
  [ROUTE_NAMES.EDIT_MONOGRAM]: { data: CartItem; shopId?: number | string };
  [ROUTE_NAMES.PREVIEW_IMAGE_SCREEN]:
    | { pdpData?: ProductRecord; previewImageOutputData?: string }
    | undefined;
  [ROUTE_NAMES.MONOGRAM_UI_SCREEN]: {
    pdpData: ProductRecord;
    /** The line of the bag or the wishlist whose monogram is changed. */
    cartData?: RowMonogram & {
      stylecode?: string;
      size?: string;
      id_cart_product?: number | string;
    };
    /** The placement to open with: its name or its `Position`. */
    imagePosition?: number | string;
    shopId?: number | string;
    selectedPdpSize?: string;
  };
  /** A finished design. Font and placement come as the preview service's codes. */
  [ROUTE_NAMES.PREVIEW_SCREEN_UI]: {
    pdpData: ProductRecord;
    productId?: number | string;
    shopId?: number | string;
    previewImageOutputData: string;
    txtString: string;
    pattern: number;
    color: string;
    placement: "1" | "2";
    monogramStyle: string;
    selectedCartSize?: string;
    /** The row of the bag whose monogram is being changed. */
    editedRow?: number | string;
  };
  [ROUTE_NAMES.PLP]:
    | {
        searchProduct?: string;
        category?: {
          categoryid?: number | string;
          linkRewrite?: string;
          name?: string;
          [more: string]: unknown;
        };
        prefillItems?: FilterPrefill[];
        pageName?: string;
        urlValue?: string;
        urlParams?: UrlParams;
        pathname?: string;
        pageTitle?: string;
        from?: string;
        cid?: number | string;
        size?: string;
      }
    | undefined;
  [ROUTE_NAMES.RECOMMENDATION_PLP]: {
    placementName?: string;
    categoryId?: number | string;
    title?: string;
  };

  [ROUTE_NAMES.BLP]: { aemKey: string };
  [ROUTE_NAMES.CLP]: {
    category: readonly string[];
    isHostGRIW?: boolean;
    path?: "shop" | "m" | "";
    urlParams?: UrlParams;
  };
  [ROUTE_NAMES.CLP_L2]: { selectedItem: string; catName?: string; urlParams?: UrlParams };
  [ROUTE_NAMES.COLLECTION_LANDING]: { isHostGRIW?: boolean; urlParams?: UrlParams } | undefined;
  [ROUTE_NAMES.WEDDING]: readonly string[];
  [ROUTE_NAMES.MICROSITE]: {
    brandName?: string;
    selectedApp?: string;
    storeId?: number;
    pageName: string;
    isHostGRIW?: boolean;
    pageKey?: string;
    urlParams?: UrlParams;
    campaign?: string;
  };
  [ROUTE_NAMES.CAMPAIGN_OTHER]: { pageKey: string };
  [ROUTE_NAMES.LOOK_BOOK_GALLERY]: { lookBookPath?: string } | undefined;
  [ROUTE_NAMES.LOOK_BOOK_SCREEN]: {
    uniqueID?: string;
    /** The look's collection. */
    id?: string;
    /** The looks among which the shopper chose it. */
    items?: readonly LookEntry[];
    /** 0 when it was chosen among all looks of a gallery with tabs. */
    currentTab?: number;
    /** Which of its pictures shows. */
    tags?: string;
    lookBookUri?: string;
    /** `items` stand in place of a look-book. */
    isInstaFeed?: boolean;
    urlParams?: UrlParams;
  };
  [ROUTE_NAMES.GRIW_AIR]: { isHostGRIW: boolean; pathname: string; pageName: string };
  [ROUTE_NAMES.BN_STYLE_SNIPPET_STACK]: { url?: UrlParams } | undefined;

  [ROUTE_NAMES.MY_ORDER]: { orderId?: string; from?: string } | undefined;
  [ROUTE_NAMES.MY_ORDER_DETAIL]: {
    orderId?: string | number;
    orderData: OrderData;
    isReturnAvailable: boolean;
    showReturn: boolean;
    exchangeProductDetails: Record<string, unknown>;
    fetchData: OrderKeys & {
      status: string;
      nextAvailableAction: string;
      openReportItem: boolean;
    };
    orderEanNumber?: string;
  };
  [ROUTE_NAMES.MY_ORDER_CANCEL]: { fetchData: OrderKeys & { orderDetail?: unknown } };
  [ROUTE_NAMES.MY_ORDER_RETURN]: {
    fromScreen: string;
    orderData?: OrderData;
    fetchData: OrderKeys;
  };
  [ROUTE_NAMES.MY_ORDER_EXCHANGE]: {
    fromScreen: string;
    orderData?: OrderData;
    fetchData: OrderKeys;
  };
  [ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS]: { params: { orderData?: OrderData; reason?: unknown } };
  /** Without parameters it shows the brand's blog. */
  [ROUTE_NAMES.MY_ORDER_TRACKING]: WebPage | undefined;
  [ROUTE_NAMES.BLOGS]: WebPage | undefined;

  /** The payment step names what it found sold out. */
  [ROUTE_NAMES.CART_SCREEN]:
    | {
        outOfStockProducts?: {
          product_id?: number | string;
          product_attribute?: number | string;
        }[];
      }
    | undefined;
  /** `from` "buyNow" pays for one product, past the bag. */
  [ROUTE_NAMES.CHECKOUT]:
    | (Partial<CheckoutRouteParams> & { from?: string; addressEditedforCheckOut?: boolean })
    | undefined;
  [ROUTE_NAMES.THANKS]: { data: { results: OrderConfirmation } };
  [ROUTE_NAMES.PAYMENT_POLLING_PAGE]: { orderId: number | string };
  /** `isReadOnly`: the item has its review. */
  [ROUTE_NAMES.WRITE_REVIEW]: { orderData: OrderListItem; isReadOnly?: boolean };
  [ROUTE_NAMES.MY_WISHLIST]: { isFromHome?: boolean } | undefined;
  [ROUTE_NAMES.EMAIL_VERIFICATION_PAGE]: { code?: string };
  [ROUTE_NAMES.ADD_ADDRESS]: AddressFormParams | undefined;
  /** `bottomStory` is the block with which the locator's CMS page ends. */
  [ROUTE_NAMES.STORE_DETAILS]: { item?: StoreDetail; bottomStory?: AemComponent } | undefined;
  /** `item` is what to search for. */
  [ROUTE_NAMES.NEAREST_STORE]: { urlValue?: string; item?: string } | undefined;
  /** `key` is the position of a topic, `paramKey` a question. */
  [ROUTE_NAMES.FAQ_Detail]: { key?: number; paramKey?: string } | undefined;
  /** `type` asks for the brand's membership terms; each flag opens an entry. */
  [ROUTE_NAMES.TERMS_AND_CONDITION]:
    | { type?: string; grievanceVisibility?: boolean; nqTncVisibility?: boolean }
    | undefined;
  [ROUTE_NAMES.PRIVACY_POLICY]: { url?: string } | undefined;
  [ROUTE_NAMES.CAMPAIGN_POLICY]: { url?: string } | undefined;
  [ROUTE_NAMES.COUPON_TERMS_AND_CONDITION]: {
    promoCode: string;
    brand: string;
    shopId?: number;
    setModalVisibility?: (visible: boolean) => void;
  };
}

export type RouteName = StackRouteName | TabRouteName;

export type ParamsOf<Name extends RouteName> = Name extends keyof ScreenParams
  ? ScreenParams[Name]
  : Record<string, unknown> | undefined;

/** The routes that open without parameters. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends ParamsOf<Name> ? Name : never;
}[RouteName];
