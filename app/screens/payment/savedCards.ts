import { API_CONSTANTS } from "../../api/constants";
import { type ApiResponse, apiClient } from "../../api/http";
import { getPaymentHeader, getPaymentParams } from "../../api/standard";
import { GET_APP_CONFIG } from "../../config/environment";

/** The cards that the payments service keeps for the shopper. */
export const getSavedCardsApi = <Results>({ page = API_CONSTANTS.CHECKOUT_PAYMENT } = {}) =>
  apiClient.post<ApiResponse<Results>>(
    GET_APP_CONFIG()?.paymentsApiBaseUrl ?? "",
    `/v1${API_CONSTANTS.GET_SAVED_CARDS}`,
    getPaymentHeader(),
    null,
    { ...getPaymentParams(), page },
  );
