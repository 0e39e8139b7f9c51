import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { maybe, numeric, requiredListOf, text } from "../../../api/reading";
import { getDataApi } from "../../../api/requests";
import { UIStrings } from "../../../config/uiStrings";
import { runRequest } from "../../../store/request";
import type { AppThunk } from "../../../store/store";
import { ContactUsSlice } from "./contactUsSlice";

const reasonReader = v.looseObject({
  name: text,
  /** The form that follows: 0 none, 1 the general one, else the one about an order. */
  display_sequence: maybe(numeric),
  /** 0 when it is about no order. */
  show_products: maybe(numeric),
});
export type ContactReason = v.InferOutput<typeof reasonReader>;

/** What shoppers write to customer care about. Tells whether the answer came. */
export const fetchReasons =
  (orderReport: boolean, customProduct = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const personalization = customProduct ? UIStrings.CUSTOM_SELECTION : undefined;
    const answer = await dispatch(
      runRequest<ContactReason[]>({
        slice: "ContactUsSlice",
        thunk: "fetchReasons",
        call: () => getDataApi(API_CONSTANTS.CONTACTS_REASONS, { orderReport, personalization }),
        reader: requiredListOf(reasonReader),
        onSuccess: (reasons) => dispatch(ContactUsSlice.actions.reasons(reasons)),
      }),
    );
    return !!answer?.success;
  };
