/*
 * Shows the product page for a monogram the shopper has just designed. Preview stores the product
 * it was given, makes one design object from the params and shares it through DesignContext with
 * the picture, while the add action gets it directly. ProductDetailScreen then works from ids
 * alone, so the product has to be stored before it first renders.
 */
import { useEffect, useState } from "react";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch } from "../../store/accessors";
import { toId } from "../../utils/ids";
import { loadBag } from "../bag/state/cartThunks";
import { PDPColorSelector } from "../productPage/colours/PDPColorSelector";
import { PDPViews } from "../productPage/colours/PDPViews";
import { PDPCoupons } from "../productPage/coupons/PDPCoupons";
import { PDPDescription } from "../productPage/description/PDPDescription";
import { PDPInformation } from "../productPage/info/PDPInformation";
import { ProductDetailScreen } from "../productPage/ProductDetailScreen";
import type { PageKind } from "../productPage/sections";
import { PDPSizeSelector } from "../productPage/sizes/PDPSizeSelector";
import { keepForPage } from "../productPage/state/preview";
import { sizeNamed } from "../productPage/state/sizeRules";
import { IntroOfferView } from "./pdp/IntroOfferView";
import { MonogramPDPDeliveryPincode } from "./pdp/MonogramPDPDeliveryPincode";
import { MONOGRAM_OPTIONS } from "./pdp/options";
import { _onAdd, DesignContext, designOf, useDesign } from "./preview/design";
import type { PreviewParams } from "./preview/fields";
import { PreviewImage } from "./preview/PreviewImage";
import { PreviewImageStickyFooter } from "./preview/PreviewImageStickyFooter";
import { PreviewScreenButtonView } from "./preview/PreviewScreenButtonView";

/**
 * The page's sections aren't given the preview params, so this wrapper fetches them through
 * useDesign. It therefore has to be rendered inside DesignContext.
 */
const DesignImage = () => <PreviewImage {...useDesign().params} />;

const MonogramPreviewProvider = {
  DesignImage,
  PDPInformation,
  PreviewScreenButtonView,
  PDPSizeSelector,
  PDPColorSelector,
  IntroOfferView,
  PDPViews,
  PDPCoupons,
  MonogramPDPDeliveryPincode,
  PDPDescription,
};

/**
 * The spread is shallow: chart and reports stand here as whole values, and nothing is merged in
 * from the same keys of MONOGRAM_OPTIONS.
 */
const PREVIEW_PAGE: PageKind = {
  options: {
    ...MONOGRAM_OPTIONS,
    chart: { choosesAtOnce: true, isQuiet: true, addsAgain: true },
    reports: { load: "never", isFull: false },
  },
  Footer: PreviewImageStickyFooter,
  sections: MonogramPreviewProvider,
};

function Preview({ params }: { params: PreviewParams }) {
  const dispatch = useAppDispatch();
  const { pdpData, shopId, selectedCartSize: size } = params;
  // The initialiser runs before any child renders, which an effect would not. It also keeps one
  // design for the whole life of the component. A product without Sizes counts as having none, and
  // a size that isn't found is stored as an empty record.
  const [design] = useState(() => {
    const { Sizes = [] } = pdpData;
    // The shopper can go on even when the product can't be loaded again.
    keepForPage(pdpData, { productSize: Sizes, selectedUserSize: sizeNamed(Sizes, size) ?? {} });
    return designOf(params);
  });
  // The design never changes after mount, so this doesn't run again on later renders.
  useEffect(() => {
    design.forWishlist.start();
    design.forBag.start();
    // What the footer offers depends on the rows.
    dispatch(loadBag(false));
  }, [design, dispatch]);
  // The product's own shop stands in only when shopId is null or undefined. Without a chosen size,
  // urlParams is left out altogether.
  const product = {
    productId: pdpData.ProductID ?? "",
    brandShopId: toId(shopId ?? pdpData.ShopID),
    urlParams: size ? { size } : undefined,
  };
  // The add action is joined to the page kind here because it needs this design, while
  // PREVIEW_PAGE is shared by all previews.
  return (
    <DesignContext value={design}>
      <ProductDetailScreen
        route={{ params: product }}
        kind={{ ...PREVIEW_PAGE, add: (purchase) => _onAdd(design, purchase) }}
      />
    </DesignContext>
  );
}

/** The product with the shopper's monogram, from where it is wished or bought. Another design starts anew. */
export const PreviewScreenUI = ({
  route: { params },
}: ScreenProps<typeof ROUTE_NAMES.PREVIEW_SCREEN_UI>) => (
  <Preview key={params.previewImageOutputData} params={params} />
);
