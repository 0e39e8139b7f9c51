import { useEffect, useEffectEvent, useRef } from "react";
import {
  addToCartAnalytics,
  clickAnalytics,
  viewItemAnalytics,
} from "../../analytics/appAnalytics";
import { CTProductViewed } from "../../analytics/crm/products";
import { buttonClick } from "../../analytics/pages/clicks";
import { adobeLoadPdp } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { PERFORM_PAGE_NAME, startTrace, stopTrace } from "../../analytics/performance";
import { viewer } from "../../analytics/shopper";
import { analyticPressHorizontal } from "../../components/product/productPress";
import type { UrlParams } from "../../navigation/params";
import { previousRouteName } from "../../navigation/service";
import { usePDPState } from "../../store/accessors";
import { getState } from "../../store/holder";
import { deliveryModeOf, type ProductRecord } from "../../utils/catalogue/product";
import { type PageOptions, usePage } from "./page";

const ofCategory = ({ ParentCategoryName }: ProductRecord) => ({
  plp_product_category: ParentCategoryName,
});

/** The screen from which the shopper came. */
const previousPage = () => previousRouteName() ?? "plp";

const commonAnalytics = (product: ProductRecord, clickName: string, page = "PDP") =>
  clickAnalytics({ ...analyticPressHorizontal(product, page, clickName), ...ofCategory(product) });

/** Reports a press on a part of the page by the name that app analytics know, if they are told of this page. */
export const useCommonAnalytics = () =>
  usePage().options.reports.isFull ? commonAnalytics : () => {};

export const addToCartAnalytic = (product: ProductRecord) =>
  addToCartAnalytics({
    ...analyticPressHorizontal(product, "home_page", "products_click"),
    ...ofCategory(product),
    previous_page_name: previousPage(),
  });

/** The same press for page analytics. */
export const pageClick = (linkName: string) =>
  buttonClick(linkName, ADOBE_PAGE_NAME.PDP, ADOBE_PAGE_CHANNEL.PRODUCT);

/** Who looks, as app analytics are told with each view. */
export function shopperFields() {
  const ownAddress = getState().AddressReducer.addressList.find(
    ({ default_address }) => Number(default_address) === 1,
  );
  return { ...viewer(), pincode: ownAddress?.postcode, previous_page_name: previousPage() };
}

type Opened = PageOptions["reports"] & { urlParams?: UrlParams; isQrProduct: boolean };

/** Reports the product once it is there, and how long that took. */
export function useProductReports({ urlParams, isQrProduct, load, isFull }: Opened) {
  const { pdpData, productSize, isLoading, selectedPdpApp } = usePDPState();
  const trace = useRef<ReturnType<typeof startTrace>>(undefined);
  useEffect(() => {
    trace.current = startTrace(PERFORM_PAGE_NAME.PDP);
  }, []);

  const viewed = useEffectEvent(() => {
    trace.current?.then(stopTrace);
    trace.current = undefined;
    if (isFull)
      viewItemAnalytics({
        ...shopperFields(),
        ...ofCategory(pdpData),
        page_type: "PDP",
        items: analyticPressHorizontal(pdpData, "", "").items,
      });
    if (!isQrProduct) CTProductViewed(pdpData, selectedPdpApp);
    if (load === "each") adobeLoadPdp(pdpData, urlParams ?? "");
  });
  const id = isLoading ? undefined : pdpData.ProductID;
  useEffect(() => {
    if (id) viewed();
  }, [id]);

  // With `load` "once", the report waits for the sizes, which tell the delivery. A scanned product loads none.
  const isReported = useRef(false);
  const report = useEffectEvent(() => {
    isReported.current = true;
    const { selectedUserSize } = getState().PDPReducers;
    const deliveryMode = deliveryModeOf(productSize, selectedUserSize);
    adobeLoadPdp({ ...pdpData, deliveryMode }, urlParams ?? "", isQrProduct);
  });
  const isComplete =
    load === "once" &&
    (isQrProduct || productSize.length > 0) &&
    pdpData.DefaultCategoryName !== undefined;
  useEffect(() => {
    if (isComplete && !isReported.current) report();
  }, [isComplete]);
}
