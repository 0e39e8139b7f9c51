import { toUrl } from "../../../utils/text/links";

const SIZE = /^[\w ./()-]{1,20}$/;
const PRODUCT_ID = /^\d{1,12}$/;

type SizeAdviceMessage = { data?: unknown; url?: string; canGoBack?: boolean };

/**
 * What the size service's page has to say: a size, or another product, as "M," or ",1010010". Nothing when the message
 * is another page's, or came while the shopper was still answering.
 */
export function readSizeMessage({ data, url, canGoBack }: SizeAdviceMessage, service = "") {
  const sender = toUrl(url)?.origin;
  if (canGoBack || !sender || sender !== toUrl(service)?.origin) return undefined;
  const [size = "", productId = ""] = String(data ?? "")
    .split(",")
    .map((part) => part.trim());
  if (PRODUCT_ID.test(productId)) return { productId };
  return SIZE.test(size) && size.toLowerCase() !== "none" ? { size } : {};
}
