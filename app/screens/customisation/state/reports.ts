/*
 * Sends the configurators' analytics: views of a step, clicks, adding to the bag and going there.
 * The functions tell the flows apart by comparing with `SHIRT` itself, so a copy of that object
 * would not count as the shirts. `reportAdded` is the one that goes out for the other flow too,
 * under the brand of its shop id instead of the selected storefront.
 */
import { CTAddedCart, CTBagPage } from "../../../analytics/crm/products";
import type { Item } from "../../../analytics/item";
import { buttonClick } from "../../../analytics/pages/clicks";
import { createProductData } from "../../../analytics/pages/core";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { getState } from "../../../store/holder";
import { getBrandKeyById } from "../../../utils/brands";
import { PRODUCT_VIEWED, productContext } from "../../monogram/reports";
import { type Flow, SHIRT } from "./flows";
import type { CustomProduct } from "./readers";

// Only the shirts report their steps.

const { CS_CUSTOMISE } = ADOBE_PAGE_CHANNEL;
/**
 * The index after the last step stands for the preview: the shirts have steps 0 to 3, so 4 finds
 * no step and falls back to `CS_PREVIEW`.
 */
const pageOf = ({ steps }: Flow, step: number) =>
  steps[step]?.pageName ?? ADOBE_PAGE_NAME.CS_PREVIEW;

export function reportStep(flow: Flow, step: number, product?: Item) {
  if (flow !== SHIRT) return;
  const page = pageOf(flow, step);
  // A product counts only at the preview. Before that `shown` is false, and spreading false below
  // adds no fields.
  const shown = step === flow.steps.length && product;
  adobeLoadCommon(page, CS_CUSTOMISE, {
    pageType: `customize-${page.split("page")[0]} `,
    ...(shown && productContext(PRODUCT_VIEWED, createProductData(shown))),
  });
}

export function reportClick(
  flow: Flow,
  step: number,
  name: string,
  context?: Record<string, unknown>,
) {
  if (flow === SHIRT) buttonClick(name, pageOf(flow, step), CS_CUSTOMISE, context);
}

const ADDED = "scAdd,event12,event13,event14,event15,event61,event22=";

export const reportAdd = (flow: Flow, product: CustomProduct) =>
  reportClick(flow, flow.steps.length, "add to bag", {
    addToCart: 1,
    ...productContext(ADDED, createProductData(product)),
    productSellPrice: product.SellingPrice,
  });

export function reportAdded(flow: Flow, product: CustomProduct, size: string, shopId?: number) {
  const storefront = getState().BrandReducer.selectedApp;
  CTAddedCart(product, flow === SHIRT ? storefront : getBrandKeyById(shopId), size);
}

export function reportGoToBag(flow: Flow) {
  const rows = getState().CartReducers.mainCartData[0]?.products;
  if (flow === SHIRT && rows?.length) CTBagPage(rows);
}
