import { type ComponentType, createContext, type RefObject, useContext } from "react";
import type { View } from "react-native";
import { ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import type { Navigation } from "../../navigation/service";
import { getSfoProductImage } from "../../utils/catalogue/images";
import type { ProductRecord, ProductSize } from "../../utils/catalogue/product";

type Id = number | string;

/** The places on the page to which its other parts can scroll. */
export type Position =
  "viewSimilarPosition" | "ratingPosition" | "pdpDetailsPosition" | "viewSocialMediaPosition";

/** In what product pages differ. */
export type PageOptions = {
  /** Offers a size that the size service advises. */
  hasSizeAdvice: boolean;
  /** The unit beside the chosen size. */
  sizeUnit: "inches" | "centimeter";
  /** What the shopper must leave to be told of a size: one contact is enough, or both are asked. */
  contacts: "either" | "both";
  /** Other products are proposed in place of a sold-out size. */
  proposesInstead: boolean;
  /** The picture by which a colour is known. */
  swatchOf: (product: ProductRecord, brandKey?: string) => string | undefined;
  coupons: {
    /** What a coupon is called. */
    title: "offer_name" | "coupon_code";
    /** By which of its names the request knows the brand. */
    brand: "brandKey" | "brandName";
    /** Asked for only when the shopper begins to scroll. */
    isLate: boolean;
    /** To what the press on a coupon's products belongs in reports. */
    productsPage: string;
    /** Whether a press on a coupon's terms belongs to the coupons' pop-up in reports, or to the page. */
    areTermsInPopUp: boolean;
  };
  /** The delivery service's estimate for such products; the usual ones when left out. */
  timeline?: "monogramTimeline";
  /** Attributes that the details leave out. */
  hiddenDetails: readonly string[];
  areDetailsOpen: boolean;
  /** A few telling details first and the others on demand, or all as the record has them. */
  details: "few" | "all";
  /** The heart, the unit price and the sold-out line beside the price. */
  hasPriceNotes: boolean;
  /** Stands beside a price without a discount. */
  PriceTag?: ComponentType;
  /** The bottom text and the express badge below the sizes. */
  hasSizeNotes: boolean;
  /** How the size guide takes a size. */
  chart?: {
    choosesAtOnce?: boolean;
    isAddToBagBtnNotRequired?: boolean;
    addsAgain?: boolean;
    isQuiet?: boolean;
  };
  /** Opens the page of another colour; the ordinary one when left out. */
  openColour?: (navigation: Navigation, productId: Id, shopId: number) => void;
  hasCare: boolean;
  /** Stands in place of the texts on returns. */
  ReturnNotice?: ComponentType;
  reports: {
    /** Whether the page's load is reported once, each time that the product is loaded, or by the screen before. */
    load: "once" | "each" | "never";
    /** Also reports to app analytics, and when a shopper looks at coupons or the size guide. */
    isFull: boolean;
  };
};

export const ORDINARY: PageOptions = {
  hasSizeAdvice: true,
  sizeUnit: "inches",
  contacts: "either",
  proposesInstead: true,
  swatchOf: getSfoProductImage,
  coupons: {
    title: "offer_name",
    brand: "brandKey",
    isLate: true,
    productsPage: ADOBE_PAGE_NAME.COUPONS_PROMOTION,
    areTermsInPopUp: true,
  },
  hiddenDetails: ["ColorHex", "AplusContentMobileImages"],
  areDetailsOpen: true,
  details: "few",
  hasPriceNotes: true,
  hasSizeNotes: true,
  hasCare: true,
  reports: { load: "once", isFull: true },
};

/** The page as its sections see it. What was loaded for the product lies in `PDPReducers`. */
export type ProductPage = {
  pdpData: ProductRecord;
  /** Of the product's brand, whatever is selected. */
  brandShopId: number;
  /** The store that delivers, in store mode. */
  storeId: Id | undefined;
  /** Opened by a scan in a store. */
  isQrProduct: boolean;
  options: PageOptions;
  /** Counts how often the page came into view with a product to load. */
  visit: number;
  _onAddtoBag: (size: ProductSize) => void;
  /** Takes the pincode for which the shopper saw a delivery date, and whether express delivery reaches it. */
  _onChangePostCode: (postcode: Id | undefined, isExpressReached: boolean) => void;
  /** As long as nobody knows better, express delivery goes everywhere. */
  isExpressReached: boolean;
  /** Plays the brand's sound, if it has one just now. */
  setplayBackgroundAudio: () => void;
  /** The positions at which there is something. */
  positions: Partial<Record<Position, boolean>>;
  locate: (position: Position, part: RefObject<View | null>, isThere: boolean) => void;
  scrollTo: (position: Position) => void;
};

export const PageContext = createContext<ProductPage | undefined>(undefined);

export function usePage() {
  const page = useContext(PageContext);
  if (!page) throw new Error("Only sections of a product page know it");
  return page;
}
