/*
 * Holds the tiles as plain data and picks the list for a situation. A tile names its action
 * instead of carrying a function; useTileActions looks the action up, so the data needs no access
 * to store or navigation. The order in a list is the order on screen.
 */
import { CdnPaths } from "../../config/cdnPaths";
import { UIStrings } from "../../config/uiStrings";

/**
 * The styles use it too, to keep the notices above the bar.
 */
export const overlayHeight = 230;
/**
 * The list for an unknown product has four tiles, which fit one row at a quarter of the width
 * each; the other lists have eight, in two rows.
 */
export const overlayHeightForErr = 140;
/**
 * Ends in a slash, so a file name can be appended as it is.
 */
export const baseUrl = `${CdnPaths.imageCdn}${CdnPaths.subPath}qrCode/`;

export type Action =
  | "viewPdpDetails"
  | "viewSimilar"
  | "viewloyalty"
  | "modal"
  | "returnExchange"
  | "chatbot"
  | "viewSocialMedia"
  | "feedback";

/** A guest is asked to sign in for these. */
export const FOR_MEMBERS: readonly Action[] = [
  "chatbot",
  "feedback",
  "returnExchange",
  "viewloyalty",
];

/** A service that every store of the brand offers. */
export type StoreService = { title: string; modalImg: string; description: string };

export type Tile = {
  /**
   * Shown as the label and used as the React key in TileBar, so no two tiles of a list may share
   * it.
   */
  name: string;
  action: Action;
  img: string;
  /** It needs no product. */
  showOnError?: boolean;
  /**
   * Tiles with the action modal or returnExchange need it, because their handlers may pass the
   * tile on to be shown as a service.
   */
  service?: StoreService;
};

/**
 * The brand text is a placeholder until ServiceSheet puts the page's brand name there. It replaces
 * the first occurrence only, so a description should use this opening once.
 */
const visitAny = `Visit any ${UIStrings.BRAND_TEXT} store nationwide for`;
const anywhere = "regardless of where you purchased the product.";

/**
 * The base of the two tiles below, which copy its action: all three lead to the same place on the
 * page.
 */
const details: Tile = {
  name: "Product Details & care",
  action: "viewPdpDetails",
  img: "ProductDetailsCare.png",
};
const careInstructions: Tile = { ...details, name: "Care Instructions" };
const productList: Tile = { ...details, name: "Product Details", img: "productdetails.png" };
const similar: Tile = { name: "Similar Items", action: "viewSimilar", img: "similarItems.png" };
const claim: Tile = { name: "Claim Loyalty Points", action: "viewloyalty", img: "loyalty.png" };
/**
 * Differs from claim in the name alone. A press reaches the same handler, which has to tell by the
 * state whether to claim or to show.
 */
const points: Tile = { ...claim, name: "View Loyalty Points" };

/**
 * Part of each list. For an unknown product the feedback tile drops out, as it lacks showOnError.
 */
const SERVICES: Tile[] = [
  {
    name: "Alterations",
    action: "modal",
    img: "alterations.png",
    showOnError: true,
    service: {
      title: "Free Alterations!",
      modalImg: "alterationsPopup.png",
      description: `${visitAny} complimentary alterations, ${anywhere}`,
    },
  },
  {
    name: "Returns & Exchanges",
    action: "returnExchange",
    img: "returnExchanges.png",
    showOnError: true,
    service: {
      title: "Returns & Exchanges",
      modalImg: "returnExchange.png",
      description: `${visitAny} hassle free returns and exchange ${anywhere}`,
    },
  },
  { name: "Reach Out To Us", action: "chatbot", img: "reachtous.png", showOnError: true },
  {
    name: "Follow Us On Social",
    action: "viewSocialMedia",
    img: "followus.png",
    showOnError: true,
  },
  { name: "Share Feedback", action: "feedback", img: "feedback.png" },
];

type Situation = { isUnknown: boolean; isFraud: boolean; isAttempted: boolean };

/** A customer who is suspected of fraud isn't told so: the offer of points just isn't there. */
export function tilesFor({ isUnknown, isFraud, isAttempted }: Situation): Tile[] {
  // Comes first, so an unknown product outweighs both other flags: even after an attempt no points
  // tile is shown.
  if (isUnknown) return SERVICES.filter(({ showOnError }) => showOnError);
  // The details tile is split into two, which fills the gap of the points tile and keeps the count
  // at eight.
  if (isFraud) return [productList, careInstructions, similar, ...SERVICES];
  return [details, similar, isAttempted ? points : claim, ...SERVICES];
}
