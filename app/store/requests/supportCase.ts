/*
 * Sends a shopper's questions and complaints to the support service as one multipart form. Both
 * exported functions hand their request to submit, which turns fields and pictures into form parts
 * within a runRequest call and posts them to the same endpoint. They differ in what they add:
 * contactUsSubmitApi overwrites fields beforehand, while reportOrderItem appends parts after
 * everything else through finish.
 */
import { API_CONSTANTS } from "../../api/constants";
import { postFormDataApi } from "../../api/requests";
import { appendFile, type PickedFile } from "../../platform/fileParts";
import { dispatch } from "../holder";
import type { LoaderLook } from "./loaderSlice";
import { runRequest } from "./request";

type Text = string | number | null;

/** What a shopper asks the support team. The names are those of the support service. */
export type SupportCaseRequest = Partial<
  Record<
    | "customerId"
    | "cartId"
    | "name"
    | "mobile"
    | "email"
    | "orderId"
    | "issueDetails"
    | "query"
    | "attachmentLink"
    | "source"
    | "fileData"
    | "botIntent"
    | "storeSAPCode"
    | "storeEmail"
    | "agent"
    | "origin"
    | "caseStatus"
    | "statusReason"
    | "orderStatus"
    | "queryDetails"
    | "productCategory"
    | "productSize"
    | "productPrice"
    | "productId"
    | "productEan"
    | "productSubBrand"
    | "productStyleId"
    | "productFit"
    | "productMaterial"
    | "productPattern"
    | "productCollection"
    | "productMRP"
    | "productSubCategory"
    | "productShipmentId"
    | "prodcutShipmentStatus"
    | "productBrand"
    | "deviceType"
    | "productName"
    | "productColor"
    | "productQuantity"
    | "productStatus",
    Text
  >
> & { productImage?: PickedFile | PickedFile[] };

async function submit(
  thunk: string,
  { productImage, ...fields }: SupportCaseRequest,
  { finish, loader }: { finish?: (form: FormData) => void; loader?: LoaderLook },
) {
  // Gives a list whatever came in: undefined becomes [[]] and flattens to [], one file f becomes
  // [f], and [a, b] stays [a, b].
  const images = [productImage ?? []].flat();
  return dispatch(
    runRequest({
      slice: "supportCase",
      thunk,
      loader,
      call: async () => {
        const form = new FormData();
        // Null and undefined go out as empty text, since String alone would send them as words; 0
        // goes out as "0". A field that the request leaves out gets no part.
        for (const [name, value] of Object.entries(fields)) form.append(name, String(value ?? ""));
        for (const image of images) await appendFile(form, "productImage", image);
        finish?.(form);
        return postFormDataApi(API_CONSTANTS.GET_CONTACTUS, form);
      },
    }),
  );
}

/** A question to the support team, about an order or not. */
export const contactUsSubmitApi = (request: SupportCaseRequest) =>
  submit(
    "contactUsSubmitApi",
    {
      ...request,
      orderId: Number(request.orderId) || 0,
      productSize: String(request.productSize ?? "").trim(),
      deviceType: "app",
    },
    { loader: {} },
  );

/** Something is wrong with an item of an order. */
export const reportOrderItem = (request: SupportCaseRequest) =>
  submit("reportOrderItem", request, {
    finish(form) {
      form.append("source", "app"); // beside the request's own
      // submit adds no part for an undefined picture, so the form gets an empty one here.
      if (!request.productImage) form.append("productImage", "");
    },
  });
