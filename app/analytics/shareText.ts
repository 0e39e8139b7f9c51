import { share } from "../platform/share";
import { getState } from "../store/holder";
import { logError } from "../utils/logging/log";
import { CTProductShared } from "./crm/products";
import type { Item } from "./item";

/** Opens the share sheet, and reports what was shared once the shopper went through with it. */
export async function shareText(
  product: Item,
  message: string,
  url: string,
  title = "",
  sizeName?: string,
) {
  try {
    const isShared = await share({ message: `${message} \n`, url, title });
    if (isShared) CTProductShared(product, getState().BrandReducer.selectedApp, sizeName);
  } catch (error) {
    logError(error, "shareText"); // many systems report a dismissed sheet as a failure
  }
}
