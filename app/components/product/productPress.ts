import { singleItem } from "../../analytics/item";
import { adobeClickProduct } from "../../analytics/pages/clicks";
import { shopper } from "../../analytics/shopper";
import { openPDPScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { keepForPage } from "../../screens/productPage/state/preview";
import { getState } from "../../store/holder";
import type { ProductRecord } from "../../utils/catalogue/product";
import { toId } from "../../utils/ids";
import { decodeSafely } from "../../utils/text/texts";

/** Opens a product's page, which begins with what the list knows of it. */
export function openProduct(product: ProductRecord) {
  keepForPage(product);
  openPDPScreen(navigationRef, product.ProductID ?? 0, toId(product.ShopID));
}

export const reportProductClick = (product: ProductRecord, section: string, index: number) =>
  adobeClickProduct(product, getState().CoreReducers.currentRouteName, section, index);

/** A press on a product or on its heart, as app analytics want it told. */
export function analyticPressHorizontal(
  product: ProductRecord,
  link_page_name: string,
  click_name: string,
) {
  return {
    link_page_name,
    click_name,
    ...shopper(),
    items: [singleItem(product)],
  };
}

type Place = { index: number; searchData: readonly unknown[]; keyword: string };

/** The same in a list: with the card's place, and with the search that found it. */
export function analyticPress(
  product: ProductRecord,
  page: string,
  click: string,
  { index, searchData, keyword }: Place,
) {
  const record = analyticPressHorizontal(product, page, click);
  const search = searchData.length > 0 && {
    search_keyword: decodeSafely(keyword),
    search_type: "plp search",
    search_result: searchData.length,
  };
  return { ...record, items: record.items.map((item) => ({ ...item, index })), ...search };
}
