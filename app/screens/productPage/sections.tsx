import { Boundary } from "../../components/lazyWidget";
import { APlusContent } from "./brandContent/APlusContent";
import { BrandPages } from "./brandContent/BrandPages";
import { PDPColorSelector } from "./colours/PDPColorSelector";
import { PDPViews } from "./colours/PDPViews";
import { PDPCoupons } from "./coupons/PDPCoupons";
import { PDPDeliveryPincode } from "./delivery/PDPDeliveryPincode";
import { PDPDescription } from "./description/PDPDescription";
import { PDPInformation } from "./info/PDPInformation";
import { PDPMedia } from "./media/PDPMedia";
import { Recommendations } from "./Recommendations";
import { PDPRatingsReviews } from "./reviews/PDPRatingsReviews";
import { PDPSizeSelector } from "./sizes/PDPSizeSelector";
import { Welcome } from "./Welcome";

/** Every section finds out by itself whether it has something to show. */
const SECTIONS = {
  welcome: Welcome,
  media: PDPMedia,
  information: PDPInformation,
  sizes: PDPSizeSelector,
  colours: PDPColorSelector,
  views: PDPViews,
  coupons: PDPCoupons,
  delivery: PDPDeliveryPincode,
  description: PDPDescription,
  reviews: PDPRatingsReviews,
  recommendations: Recommendations,
  brandPages: BrandPages,
  richContent: APlusContent,
};
type SectionName = keyof typeof SECTIONS;

/** "scanned": opened by a scan in a store; "unknown": the scanned code led to no product. */
export type PageVariant = "ordinary" | "scanned" | "unknown";

const ORDER: Record<PageVariant, readonly SectionName[]> = {
  ordinary: [
    "media",
    "information",
    "sizes",
    "colours",
    "views",
    "coupons",
    "delivery",
    "description",
    "reviews",
    "recommendations",
    "richContent",
  ],
  scanned: ["media", "information", "description", "brandPages", "richContent"],
  unknown: ["welcome", "brandPages"],
};

/** The sections of a page, in the order of its variant. */
export const PDPProvider = ({ variant }: { variant: PageVariant }) =>
  ORDER[variant].map((name) => {
    const Section = SECTIONS[name];
    return (
      <Boundary key={name} name={name}>
        <Section />
      </Boundary>
    );
  });
