import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { postFormDataApi } from "../../../api/requests";
import { BrandConstants } from "../../../config/brandConstants";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { logError } from "../../../utils/logging/log";

const storedReader = v.looseObject({ success: v.literal(true), image: v.string() });

/** Has the back end keep a preview. Gives the address under which it does, or nothing. */
const upload =
  (type: "W" | "C", operation: string) => async (product: ProductRecord, preview: string) => {
    const form = new FormData();
    const fields = {
      customerId: "0",
      cartId: "0",
      productId: String(product.ProductID),
      productAttributeId: "0",
      type,
      brand: BrandConstants.BRAND_KEY_ULMORA,
      deviceType: "app",
      [API_CONSTANTS.MONOGRAM_IMAGE]: preview,
    };
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    try {
      const answer = await postFormDataApi(API_CONSTANTS.MONOGRAM_PROD_IMAGE_UPLOAD, form);
      return v.parse(storedReader, answer?.data).image;
    } catch (error) {
      logError(error, operation);
    }
  };

/** The copy for a wishlist entry. */
export const getMonogramProdImageUpload = upload("W", "getMonogramProdImageUpload");
/** The copy for a row of the bag. */
export const getMonogramCartImageUpload = upload("C", "getMonogramCartImageUpload");
