import type { InferOutput } from "valibot";
import { API_CONSTANTS } from "../../api/constants";
import { listOf, recordOf, text, textOrEmpty } from "../../api/reading";
import { postValidateApi } from "../../api/requests";
import { showToast } from "../../utils/device/toast";
import { runRequest } from "../requests/request";
import type { AppThunk, RootState } from "../store";

const errorReader = recordOf({}, { instancePath: text, message: textOrEmpty });
export type FieldError = InferOutput<typeof errorReader>;

type ProfileFields = {
  mobileNo?: string;
  custId?: number;
  cartId?: number;
  firstname?: string;
  lastname?: string;
  email?: string;
  address1?: string;
  address2?: string;
  postcode?: string;
  mobile?: string;
  city?: string;
  /** Checks an address instead of a person. */
  addressValidation?: boolean;
};

/** The shops of the brands that the shopper has seen; at first only the selected one's. */
export const shopsExplored = ({ CoreReducers, BrandReducer }: RootState) =>
  CoreReducers.brandsExplored.join(",") || String(BrandReducer.selectedBrandConfig.shop_id ?? "");

/** Asks the back end what is wrong with the details. An empty list: nothing; null: it didn't say. */
export const profileValidation =
  (fields: ProfileFields): AppThunk<Promise<FieldError[] | null>> =>
  async (dispatch, getState) => {
    const { firstname = "", lastname = "", email = "", addressValidation } = fields;
    const { address1 = "", address2 = "", postcode = "", mobile = "", city = "" } = fields;
    const body = {
      mobile: fields.mobileNo,
      customerId: fields.custId ?? 0,
      cartId: fields.cartId ?? 0,
      brand: shopsExplored(getState()),
      mode: "multiple",
      firstname,
      lastname,
      ...(addressValidation ? { address1, address2, postcode, mobile, city } : { email }),
    };
    const answer = await dispatch(
      runRequest<FieldError[]>({
        slice: "LoginSlice",
        thunk: "profileValidation",
        reader: listOf(errorReader),
        call: () => postValidateApi(API_CONSTANTS.VALIDATE_POST, body),
      }),
    );
    if (answer?.success) return answer.results ?? [];
    showToast("Profile could not be verified due to Internal server error,", "error");
    return null;
  };

/** Whether the name or the e-mail address is missing or wrong, which only the shopper can tell. */
export const lacksDetails = (errors: FieldError[] | null) =>
  Boolean(
    errors?.some(({ instancePath }) =>
      ["/firstname", "/lastname", "/email"].includes(instancePath),
    ),
  );
