import type { ComponentType } from "react";
import { Boundary } from "../../components/loading/lazyWidget";
import { PromotionHeadline } from "../home/promoStrip/PromotionHeadline";
import { HyperlocalStore } from "../location/storeMode/HyperlocalStore";
import { APlusContent } from "./brandContent/APlusContent";
import { BrandPages } from "./brandContent/BrandPages";
import { type FooterProps, StickyFooter } from "./buy/StickyFooter";
import type { addToBag } from "./buy/useAddToBag";
import { PDPColorSelector } from "./colours/PDPColorSelector";
import { PDPViews } from "./colours/PDPViews";
import { PDPCoupons } from "./coupons/PDPCoupons";
import { PDPDeliveryPincode } from "./delivery/PDPDeliveryPincode";
import { PDPDescription } from "./description/PDPDescription";
import { PDPInformation } from "./info/PDPInformation";
import { PDPMedia } from "./media/PDPMedia";
import { ORDINARY, type PageOptions } from "./page";
import { Recommendations } from "./recommendations/Recommendations";
import { PDPRatingsReviews } from "./reviews/PDPRatingsReviews";
import { PDPSizeSelector } from "./sizes/PDPSizeSelector";
import { Welcome } from "./Welcome";

/** What a product page is made of. */
export type PageKind = {
  options: PageOptions;
  /** From top to bottom. Every section finds out by itself whether it has something to show. */
  sections: Record<string, ComponentType>;
  Footer?: ComponentType<FooterProps>;
  /** Stays above all that scrolls. */
  Headline?: ComponentType;
  /** Stands above the sections, also while the product is on its way. */
  Lead?: ComponentType<{ shopId: number }>;
  /** Whether the brand's sound may play. */
  hasSound?: boolean;
  /** Its own way into the bag, for buy now too. */
  add?: typeof addToBag;
};

const ORDINARY_PAGE: PageKind = {
  options: ORDINARY,
  Headline: PromotionHeadline,
  Lead: HyperlocalStore,
  Footer: StickyFooter,
  hasSound: true,
  sections: {
    PDPMedia,
    PDPInformation,
    PDPSizeSelector,
    PDPColorSelector,
    PDPViews,
    PDPCoupons,
    PDPDeliveryPincode,
    PDPDescription,
    PDPRatingsReviews,
    Recommendations,
    APlusContent,
  },
};

/** Opened by a scan in a store. */
const SCANNED_PAGE: PageKind = {
  options: ORDINARY,
  Headline: PromotionHeadline,
  sections: { PDPMedia, PDPInformation, PDPDescription, BrandPages, APlusContent },
};

/** The scanned code led to no product. */
const UNKNOWN_PAGE: PageKind = { ...SCANNED_PAGE, sections: { Welcome, BrandPages } };

export const usualKind = (isScanned: boolean, isUnknown: boolean) =>
  isUnknown ? UNKNOWN_PAGE : isScanned ? SCANNED_PAGE : ORDINARY_PAGE;

export const PDPProvider = ({ sections }: Pick<PageKind, "sections">) =>
  Object.entries(sections).map(([name, Section]) => (
    <Boundary key={name} name={name}>
      <Section />
    </Boundary>
  ));
