/*
 * Loads and deletes the shopper's saved cards, and supplies the host and the POST helper that
 * other calls to the payments service share. `loadSavedCards` goes through a customer request with
 * a reader, while the plain calls return the raw reply and leave a rejection to their caller.
 */
import * as v from "valibot";
import { API_CONSTANTS } from "../../../api/constants";
import { type ApiResponse, apiClient } from "../../../api/http";
import type { Fields } from "../../../api/httpClient";
import { maybe, requiredListOf, text, textOrEmpty } from "../../../api/reading";
import { getPaymentHeader, getPaymentParams } from "../../../api/standard";
import { GET_APP_CONFIG } from "../../../config/environment";
import { dispatch } from "../../../store/holder";
import { customerRequest } from "../../../store/requests/customerRequest";

/**
 * A function, so the configuration is read at each call and not once at import.
 */
export const paymentsHost = () => GET_APP_CONFIG()?.paymentsApiBaseUrl ?? "";

/** A call to the payments service. Null when nothing was sent; a failed call rejects. */
export const postPayments = <Results>(route: string, fields?: Fields) =>
  apiClient.post<ApiResponse<Results>>(paymentsHost(), `/v1${route}`, getPaymentHeader(), null, {
    ...getPaymentParams(),
    ...fields,
  });

/** The cards that the payments service keeps for the shopper. */
export const getSavedCardsApi = <Results>({
  page = API_CONSTANTS.CHECKOUT_PAYMENT as string,
} = {}) => postPayments<Results>(API_CONSTANTS.GET_SAVED_CARDS, { page });

export const deleteSavedCardsApi = async ({ cardToken = "" }) =>
  cardToken ? postPayments(API_CONSTANTS.DELETE_SAVED_CARDS, { cardToken }) : null;

/**
 * Loose, so fields that aren't listed here stay on the card.
 */
const savedCard = v.looseObject({
  card_token: text,
  /** Masked but for its last digits. */
  card_number: textOrEmpty,
  card_brand: textOrEmpty,
  cardScheme: maybe(text),
  card_type: maybe(text),
  card_issuer: maybe(text),
  juspay_bank_code: maybe(text),
  tokenize_support: maybe(v.boolean()),
  token: maybe(v.looseObject({ cvv_less_support: maybe(v.boolean()) })),
});
export type SavedCard = v.InferOutput<typeof savedCard>;

/** Undefined when they couldn't be had. */
export async function loadSavedCards(page?: string) {
  const answer = await dispatch(
    customerRequest<{ cards: SavedCard[] }>({
      slice: "savedCards",
      thunk: "loadSavedCards",
      // An undefined `page` takes the default, the checkout payment page.
      call: () => getSavedCardsApi({ page }),
      reader: v.looseObject({ cards: requiredListOf(savedCard) }),
    }),
  );
  // An empty list means that no cards are saved, undefined that the request failed, so callers
  // must not treat them alike.
  return answer?.success ? answer.results?.cards : undefined;
}
