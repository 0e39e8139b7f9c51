/*
 * Takes an employee's id, has it checked, asks for the one-time password and then applies the
 * employee offer. EmployeeView keeps the id and the accepted record, and OtpStep is mounted only
 * once there is such a record. From then on the id can't be edited, so id, record and password
 * belong together. An id that recentEmployee still knows skips the password. Both paths end in the
 * same `apply`, which calls onApplied on success and otherwise gives back the reason for the
 * refusal.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { numberPad } from "../../../utils/text/times";
import { useOnce } from "../../../utils/useOnce";
import { type OtpOutcome, useOtp } from "../../login/state/useOtp";
import { Button, Field } from "../../payment/parts";
import type { PricedPurchase } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";
import {
  applyEmployeePromoCall,
  type EmployeeValidationRecord,
  recentEmployee,
  resendEmployeeOtp,
  validateEmployee,
  verifyEmployee,
} from "./employeeOffer";

/**
 * Bounds for the length of an id: below the first it can't be submitted, and what goes beyond the
 * second is cut off while typing.
 */
const SHORTEST = 6;
const LONGEST = 15;

type Accepted = { record: EmployeeValidationRecord; sentAt: number };
/**
 * `apply` resolves to the text of a refusal, or to undefined when the offer was applied.
 */
type StepProps = Accepted & { vantiroId: string; apply: () => Promise<string | undefined> };

function OtpStep({ vantiroId, record, sentAt, apply }: StepProps) {
  const dispatch = useAppDispatch();
  // A password serves once: when only the applying failed, that alone is repeated.
  const [isVerified, setVerified] = useState(false);
  // Undefined means success in both steps, verifying and applying. On a second press after a
  // failed applying, isVerified is true, so verifyEmployee is not called and `wrong` stays
  // undefined.
  const handleSubmitOTP = async (code: string): Promise<OtpOutcome> => {
    const wrong = isVerified
      ? undefined
      : await dispatch(underLoader(() => verifyEmployee(vantiroId, code)));
    // Set before the applying starts, so it stays true if that fails. A wrong password leaves it
    // false, and the next press verifies again.
    setVerified(!wrong);
    // The offer is applied only when `wrong` is undefined; a refused password ends here with its
    // own text.
    const refusal = wrong ?? (await apply());
    return refusal ? { refusal } : "done";
  };
  // A failed resend is told in a toast, and the hook gets "unanswered" rather than a refusal text.
  const handleResendSubmitOTP = async (): Promise<OtpOutcome> => {
    const answer = await resendEmployeeOtp(vantiroId);
    if (answer?.success) return "done";
    showToast(parseErrfromList(answer?.msg), "error");
    return "unanswered";
  };
  const otp = useOtp({
    sentAt,
    incomplete: UIStrings.OTP_ERROR,
    send: handleResendSubmitOTP,
    verify: handleSubmitOTP,
  });
  // As long as seconds remain, the resend button is disabled and the remaining time stands beside
  // it.
  const isCounting = otp.seconds > 0;

  // Shows the last four digits of a ten-digit number, so 0123456789 gives 6789, and nothing when
  // the record has no number.
  return (
    <>
      <Text
        style={look.body}
      >{`${UIStrings.ENTER_OTP_SENT}${record.mobileNo?.slice(6, 10) ?? ""}`}</Text>
      <View style={styles.pair}>
        <Field
          placeholder={UIStrings.OTP_PLACEHOLDER}
          inputMode="numeric"
          autoComplete="one-time-code"
          value={otp.otp}
          onChangeText={otp.type}
          error={otp.error}
          style={look.grow}
        />
        <Button label={UIStrings.VERIFY} onPress={otp.check} />
      </View>
      <View style={look.row}>
        <Touch
          disabled={isCounting}
          hitSlop={12}
          onPress={otp.resend}
          style={isCounting && look.dim}
        >
          <Text style={look.link}>{UIStrings.RESEND.toUpperCase()}</Text>
        </Touch>
        {isCounting && <Text style={look.note}>{`00:${numberPad(otp.seconds)}`}</Text>}
      </View>
    </>
  );
}

/** An employee proves who they are, by their id and a one-time password, and gets their offer. */
export function EmployeeView({
  purchase,
  onApplied,
}: {
  purchase: PricedPurchase;
  onApplied: () => void;
}) {
  const dispatch = useAppDispatch();
  // Holds just letters and digits, as the field strips the rest before the length is cut: "ab-12
  // 34" becomes "ab1234", whose six characters are enough to submit.
  const [vantiroId, setVantiroId] = useState("");
  const [error, setError] = useState<string>();
  // Setting this opens the password step and locks both the id field and its button. Nothing here
  // sets it back, so another id needs a fresh mount.
  const [accepted, setAccepted] = useState<Accepted>();
  const [once] = useOnce();

  // The refusal is returned, not stored, because its two callers use it differently: the quick
  // path puts it under the id field, the other hands it to the password step.
  const apply = async (record: EmployeeValidationRecord) => {
    const refusal = await applyEmployeePromoCall(purchase, vantiroId, record);
    if (!refusal) onApplied();
    return refusal;
  };

  const handleSubmitVantiroId = async () => {
    setError(undefined);
    // A remembered employee goes straight to applying. On success the result is undefined, which
    // leaves the id field without an error.
    const known = recentEmployee(vantiroId);
    if (known) return setError(await apply(known));
    const record = await dispatch(underLoader(() => validateEmployee(vantiroId)));
    // validateEmployee gives either a reason as a string or a record, and the type tells them
    // apart.
    if (typeof record === "string") setError(record);
    else setAccepted({ record, sentAt: Date.now() });
  };

  return (
    <View style={look.block}>
      <Text style={look.heading}>{`${UIStrings.APPLY} ${UIStrings.EMPLOYEE}`}</Text>
      <Text style={look.body}>{UIStrings.ENTER_VANTIRO_TEXT}</Text>
      <View style={styles.pair}>
        <Field
          placeholder={UIStrings.VANTIRO_PLACEHOLDER}
          autoCapitalize="characters"
          editable={!accepted}
          value={vantiroId}
          onChangeText={(text) => setVantiroId(text.replace(/[^a-z\d]/gi, "").slice(0, LONGEST))}
          error={error}
          style={look.grow}
        />
        <Button
          label={UIStrings.SUBMIT_BUTTON}
          disabled={!!accepted || vantiroId.length < SHORTEST}
          onPress={() => once(handleSubmitVantiroId)}
        />
      </View>
      {accepted && (
        <OtpStep {...accepted} vantiroId={vantiroId} apply={() => apply(accepted.record)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
});
