import type { InferOutput } from "valibot";
import { numeric, recordOf } from "../../api/reading";

/** How often a one-time password may be sent, and was. */
export const otpAllowanceReader = recordOf({
  MaxOtpAllowed: numeric,
  completedOTPAttempts: numeric,
});
export type OtpAllowance = InferOutput<typeof otpAllowanceReader>;

/** Undefined when the back end doesn't tell: then it alone knows when to refuse. */
export const sendsLeft = ({ MaxOtpAllowed, completedOTPAttempts = 0 }: OtpAllowance) =>
  MaxOtpAllowed && MaxOtpAllowed - completedOTPAttempts;
