/*
 * Builds the support case that is posted and turns the answer into a text for the shopper. caseOf
 * joins the user details in the store with an order line, if there is one. useQuery passes the
 * answer to refusalOf: any text it returns is shown and stops the thanks, while an empty string
 * lets them follow.
 */
import type { ApiResponse } from "../../../api/http";
import { UIStrings } from "../../../config/uiStrings";
import { getState } from "../../../store/holder";
import type { SupportCaseRequest } from "../../../store/requests/supportCase";
import { getMessage, parseErrorMsg } from "../../../utils/text/messages";
import type { OrderListItem } from "../../orders/state/orderLine";

/**
 * One value fills seven fields of the case, from botIntent to statusReason, so a change here
 * reaches them all.
 */
const MAKER = "Mallora";

/** Who writes, and about what: customer care gets the case with all its facts. Those it lacks are sent empty. */
export function caseOf(
  query: string,
  details: string,
  line: Partial<OrderListItem> = {},
): SupportCaseRequest {
  // Read at the moment of the call, so a sign-in while the form is open counts. Without a customer
  // or cart the ids go out as 0.
  const { customerId, cartId, firstName, mobileNo, email } = getState().CoreUserReducer.userDetail;
  return {
    customerId: customerId || 0,
    cartId: cartId || 0,
    name: firstName,
    mobile: mobileNo,
    email,
    orderId: line.OrderId,
    issueDetails: details,
    query,
    attachmentLink: "",
    source: "app",
    botIntent: MAKER,
    storeSAPCode: MAKER,
    storeEmail: MAKER,
    agent: MAKER,
    origin: MAKER,
    caseStatus: MAKER,
    statusReason: MAKER,
    orderStatus: line.orderStatus,
    queryDetails: details,
    productCategory: line.productCategory,
    productSize: line.size,
    productPrice: line.totalPrice,
    productId: line.productId,
    productEan: line.productEAN,
    productSubBrand: line.brandname,
    productStyleId: line.productStyleId ?? line.stylecode,
    productFit: line.productFit,
    productMaterial: line.productMaterial,
    productPattern: line.productPattern,
    productCollection: line.productCollection,
    productMRP: line.sellingprice ?? line.unitPrice,
    productSubCategory: line.brandname,
    productBrand: line.brandname,
    productShipmentId: line.shipmentData?.shipmentId,
    prodcutShipmentStatus: line.shipmentData?.statusName ?? line.shipmentData?.status,
    productName: line.ProductName,
    productColor: line.ColorName,
    productQuantity: line.productQuantity,
    productStatus: line.orderStatus,
  };
}

/** What to tell of a case that wasn't posted; nothing when it was. */
export function refusalOf(answer: ApiResponse | null) {
  const code = parseErrorMsg(answer?.msg);
  const isPosted = code === UIStrings.QUERY_POSTED_SUCCESSFULLY;
  if (answer?.success && isPosted) return "";
  // A "posted" code without success skips getMessage, or the shopper would read a success text as
  // the error. That case, and a code without a message, end in the general text.
  return (!isPosted && getMessage(code)) || UIStrings.SOMETHIN_WENT_GRONG;
}
