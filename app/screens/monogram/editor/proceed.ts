/*
 * Takes a finished design from the editor to the preview screen. getUpdatedPreviewImage comes
 * first, and the address it resolves to is then given to proceedToPrev, which pushes the screen
 * and reports the step to analytics. proceedToPrev wants a Required design, so validateToProceed
 * has to pass before it. The size and shop from the params win over those of the bag line and the
 * product.
 */
import { buttonClick } from "../../../analytics/pages/clicks";
import { productClickDetail } from "../../../analytics/pages/core";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import {
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  EVENT_NAME,
} from "../../../analytics/pages/vocabulary";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { type Navigation, NavigationService } from "../../../navigation/service";
import { underLoader } from "../../../store/requests/underLoader";
import type { AppThunk } from "../../../store/store";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { logError } from "../../../utils/logging/log";
import { PRODUCT_VIEWED, productContext } from "../reports";
import { fontsOfShop } from "../state/monogramFonts";
import { getTNBProductPreviewImage } from "../state/previewService";
import { type Design, MONOGRAM_STYLE, type MonogramEditorParams, requestOf } from "./design";

/** The picture of the whole garment with the design; nothing, and a message, when there is none. */
export const getUpdatedPreviewImage = (
  params: MonogramEditorParams,
  design: Design,
): AppThunk<Promise<string | undefined>> =>
  underLoader(async () => {
    // A failed request is logged and becomes undefined, so it takes the same path as an answer
    // without a picture and the promise doesn't reject for it.
    const image = await getTNBProductPreviewImage(requestOf(params, design)).catch(
      (error) => void logError(error, "PreviewImageErr"),
    );
    // The shopper is told here, so a caller only has to stop when it gets nothing.
    if (!image) showToast(UIStrings.MSG_SOMETHING_WENT_WRONG, "error");
    return image;
  });

function reportProceed(product: ProductRecord, { initials, pattern, colour, placement }: Design) {
  // The design knows its font by number only. The name is looked up in the list of the product's
  // shop, and stays undefined if the number isn't there.
  const monogramValues = {
    initials,
    fontStyle: fontsOfShop(product.ShopID).find((font) => font.pattern === pattern)?.patternName,
    fontcolor: colour,
    monogramstyle: MONOGRAM_STYLE,
    placement: placement.title,
  };
  // Built once, because the click and the page load below must describe the same product and
  // monogram.
  const entry = productClickDetail({ ...product, monogramValues });
  const { MONOGRAM_SELECTION, PRODUCT } = ADOBE_PAGE_CHANNEL;
  buttonClick("proceed", ADOBE_PAGE_NAME.MONOGRAM_SELECTION_PAGE, MONOGRAM_SELECTION, {
    [EVENT_NAME.PRODUCTS_AMP]: entry,
    pfm: MONOGRAM_SELECTION,
  });
  // This load is reported for the product page, although the click before it belongs to the
  // monogram page.
  adobeLoadCommon(ADOBE_PAGE_NAME.PDP, PRODUCT, productContext(PRODUCT_VIEWED, entry));
}

/** Hands the design to the preview screen. */
export function proceedToPrev(
  navigation: Navigation,
  { pdpData, cartData, selectedPdpSize, shopId }: MonogramEditorParams,
  design: Required<Design>,
  image: string,
) {
  // A preview further down belongs to another editor, to which it leads back.
  NavigationService.push(navigation, ROUTE_NAMES.PREVIEW_SCREEN_UI, {
    pdpData,
    previewImageOutputData: image,
    txtString: design.initials,
    pattern: design.pattern,
    color: design.colour,
    placement: design.placement.code,
    monogramStyle: MONOGRAM_STYLE,
    selectedCartSize: selectedPdpSize || cartData?.size,
    editedRow: cartData?.id_cart_product,
    shopId: shopId || pdpData.ShopID,
    productId: pdpData.ProductID,
  });
  // By now the screen is pushed, so a report that throws can't keep it from opening.
  reportProceed(pdpData, design);
}
