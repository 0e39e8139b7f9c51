/*
 * Makes the two requests of an email verification: one has the link sent, the other redeems its
 * code. Both run through `runRequest` and store nothing themselves; the outcome reaches the caller
 * only as the value of the promise.
 */
import { API_CONSTANTS } from "../../../api/constants";
import { postDataApi } from "../../../api/requests";
import { runRequest } from "../../../store/requests/request";
import type { AppThunk } from "../../../store/store";
import { parseErrfromList } from "../../../utils/text/messages";

type Outcome = { isSent: boolean; message: string };

/** Has a link sent to the shopper's address that verifies it. */
export const sendEmailVerificationLink = (): AppThunk<Promise<Outcome>> => async (dispatch) => {
  const answer = await dispatch(
    runRequest({
      slice: "EmailVerifySlice",
      thunk: "sendEmailVerificationLink",
      call: () => postDataApi(API_CONSTANTS.EMAIL_VERIFICATION, { mode: "emailVerify" }),
    }),
  );
  // No answer, or a `success` other than true, counts as not sent. The message is worked out in
  // either case, so a refusal can be explained to the shopper.
  return { isSent: answer?.success === true, message: parseErrfromList(answer?.msg) };
};

/** Redeems the code of such a link. */
export const verifyEmail =
  (authenticationCode: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      runRequest({
        slice: "EmailVerifySlice",
        thunk: "verifyEmail",
        call: () => postDataApi(API_CONSTANTS.IS_EMAIL_VERIFIED, { authenticationCode }),
      }),
    );
    return answer?.success === true;
  };
