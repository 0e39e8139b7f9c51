import { UIStrings } from "../../../config/uiStrings";
import { getSmsHash } from "../../../platform/smsCodes";
import { underLoader } from "../../../store/requests/underLoader";
import { UNREGISTERED } from "../../../store/session/coreSlice";
import { ensureRegistered } from "../../../store/session/device";
import {
  checkUserExist,
  getLoginOTP,
  type UserExistRecord,
} from "../../../store/signIn/signInRequests";
import type { AppThunk } from "../../../store/store";
import { toId } from "../../../utils/ids";
import { logError } from "../../../utils/logging/log";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";

const { MOBILE_ALREADY_REGISTERED, MOBILE_NUMBER_INACTIVE, OTP_EXCEED } = UIStrings;

/** Android hands the app only a message that contains this hash. */
export const smsHash = () =>
  getSmsHash().catch((error) => {
    logError(error, "smsHash");
    return undefined;
  });

/** Nobody has the number or address yet. */
export const isNew = (record?: UserExistRecord) => !toId(record?.customer_id);

type Request = {
  mobileNo: string;
  captchaText: string;
  requestId: string;
  showsCaptcha: boolean;
  /** The shopper came with an account at another service, which is to be joined with the number. */
  joinsAccount: boolean;
};

export type OtpAnswer =
  | { kind: "sent" | "exceeded"; userInfo?: UserExistRecord }
  | { kind: "taken" | "unanswered" }
  | { kind: "inactive" | "refused"; message: string }
  /** The store holds what is wrong with it. */
  | { kind: "wrongCaptcha" };

/** Finds out whose number it is, and has a one-time password sent to it. */
export const askForOtp =
  (request: Request): AppThunk<Promise<OtpAnswer>> =>
  (dispatch, getState) =>
    dispatch(
      underLoader(async () => {
        const { mobileNo, captchaText, requestId, showsCaptcha, joinsAccount } = request;
        await dispatch(ensureRegistered());
        const { deviceToken } = getState().CoreReducers.deviceData;
        if (deviceToken === UNREGISTERED.deviceToken) return { kind: "unanswered" };
        const found = await dispatch(checkUserExist({ mobileNo, socialLogin: joinsAccount }));
        if (!found) return { kind: "unanswered" };
        const reason = parseErrorMsg(found.msg);
        if (joinsAccount && reason === MOBILE_ALREADY_REGISTERED) return { kind: "taken" };
        if (reason === MOBILE_NUMBER_INACTIVE) {
          return { kind: "inactive", message: parseErrfromList(found.msg) };
        }
        const userInfo = found.results?.[0];
        const answer = await dispatch(
          getLoginOTP({
            mobileNo,
            hashCode: await smsHash(),
            captchaText,
            requestId,
            // Needs no captcha: an account at another service has already shown that no machine is asking.
            resendOtp: joinsAccount,
            captchaValidation: showsCaptcha,
            isRegister: isNew(userInfo),
          }),
        );
        if (!answer) return { kind: "unanswered" };
        if (answer.success) return { kind: "sent", userInfo };
        const refusal = parseErrorMsg(answer.msg);
        if (refusal === OTP_EXCEED) return { kind: "exceeded", userInfo };
        if (refusal === "INVALID_CAPTCHA") return { kind: "wrongCaptcha" };
        return { kind: "refused", message: parseErrfromList(answer.msg) };
      }),
    );
