/*
 * Turns the answer to a claim into flags for the tiles and a notice to show. The cases are tried
 * in order and the first match wins: points, the maximum reached, fraud, and then whatever else
 * was said. It keeps no state, so the same answer gives the same outcome.
 */
import * as v from "valibot";
import type { ApiResponse } from "../../../api/http";
import { maybe, numeric, recordOf, yesOrNo } from "../../../api/reading";
import { UIStrings } from "../../../config/uiStrings";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";

/**
 * Loose server values become typed ones: the text "50" is read as the number 50, and a 1 as yes.
 */
const pointsReader = maybe(recordOf({ claim_points: numeric, max_claim_points: yesOrNo }));

/**
 * ClaimNotice tells the two apart by the presence of points, so a notice with a message must not
 * have that field.
 */
export type Notice = { points: number } | { message: string; symbol?: string };

export type ClaimOutcome = {
  /** The server has had its say: claiming again would change nothing. */
  isAttempted?: boolean;
  isFraud?: boolean;
  notice?: Notice;
};

/** The results count whether or not the answer calls itself a success. */
export function outcomeOf(answer: ApiResponse | null): ClaimOutcome {
  const { claim_points, max_claim_points } = v.parse(pointsReader, answer?.results) ?? {};
  const message = parseErrfromList(answer?.msg) || UIStrings.SOMETHING_WRONG;
  const code = parseErrorMsg(answer?.msg);
  // Zero points don't count as a credit and fall through to the cases below.
  if (claim_points) return { isAttempted: true, notice: { points: claim_points } };
  if (max_claim_points) return { isAttempted: true, notice: { message, symbol: "!" } };
  // No notice and no attempt: the shopper sees no message, and tilesFor leaves out the points
  // tile.
  if (code === UIStrings.LOYALTY_FRAUD_CUSTOMER) return { isFraud: true };
  // A code means that the server gave a reason, so the claim is settled. A null answer has none:
  // isAttempted is false and the tile still offers the claim.
  return { isAttempted: !!code, notice: { message } };
}
