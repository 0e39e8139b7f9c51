/*
 * Sets up the shared product page for products that take a monogram. It holds no logic of its own:
 * the sections are gathered in one object, joined with options and a footer into a page kind, and
 * handed to ProductDetailScreen along with the route.
 */
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { PDPColorSelector } from "../productPage/colours/PDPColorSelector";
import { PDPViews } from "../productPage/colours/PDPViews";
import { PDPCoupons } from "../productPage/coupons/PDPCoupons";
import { PDPDescription } from "../productPage/description/PDPDescription";
import { PDPInformation } from "../productPage/info/PDPInformation";
import { ProductDetailScreen } from "../productPage/ProductDetailScreen";
import { Recommendations } from "../productPage/recommendations/Recommendations";
import { PDPRatingsReviews } from "../productPage/reviews/PDPRatingsReviews";
import type { PageKind } from "../productPage/sections";
import { PDPSizeSelector } from "../productPage/sizes/PDPSizeSelector";
import { EditBtnMonogram, MonogramStickyFooter } from "./pdp/entries";
import { IntroOfferView } from "./pdp/IntroOfferView";
import { MonogramPDPDeliveryPincode } from "./pdp/MonogramPDPDeliveryPincode";
import { MonogramPDPMedia } from "./pdp/MonogramPDPMedia";
import { MONOGRAM_OPTIONS } from "./pdp/options";

/**
 * The shorthand makes each component's imported name its key, so renaming an import also changes
 * the key that the product page receives.
 */
const MonogramPDPProvider = {
  MonogramPDPMedia,
  PDPInformation,
  PDPSizeSelector,
  PDPColorSelector,
  IntroOfferView,
  EditBtnMonogram,
  PDPViews,
  PDPCoupons,
  MonogramPDPDeliveryPincode,
  PDPDescription,
  PDPRatingsReviews,
  Recommendations,
};

/**
 * Built once, outside the component, so each render passes the same object and the section
 * components keep their identity. React would remount them if they were made anew.
 */
const MONOGRAM_PAGE: PageKind = {
  options: MONOGRAM_OPTIONS,
  Footer: MonogramStickyFooter,
  sections: MonogramPDPProvider,
};

/** The page of a product that takes a monogram. It sells nothing: all its ways lead to the editor. */
export const MonogramProductDetailScreen = ({
  route,
}: ScreenProps<typeof ROUTE_NAMES.MONOGRAM_PDP>) => (
  <ProductDetailScreen route={route} kind={MONOGRAM_PAGE} />
);
