import { useEffect, useEffectEvent, useRef, useState } from "react";
import { onSms } from "../../../platform/smsCodes";
import { onlyDigits } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";

const LENGTH = 6;
/** Seconds until another code may be asked for. */
const PAUSE = 60;
/** Whoever stops typing has typed all. */
const SETTLE = 300;

/** "unanswered" leaves everything as it is, to be tried again. */
export type OtpOutcome = "done" | "unanswered" | { refusal: string };

type Options = {
  /** When the first code was sent. */
  sentAt: number;
  /** Why no code was sent this time. */
  refusal?: string;
  /** How many more codes may be sent, where the back end tells. */
  sendsLeft?: number;
  isSms?: boolean;
  /** Said of a code that lacks digits. */
  incomplete: string;
  send: () => Promise<OtpOutcome>;
  verify: (otp: string) => Promise<OtpOutcome>;
};

/** Whole seconds until a time, however slowly the timers of a hidden app run. */
export function useSecondsUntil(time: number, most = PAUSE) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = () => {
      setNow(Date.now());
      if (Date.now() >= time) clearInterval(timer);
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [time]);
  return Math.min(Math.max(Math.ceil((time - now) / 1000), 0), most);
}

/**
 * A one-time password: typed or read from the message, checked once it is complete, and sent anew after a pause.
 * When no other one is sent, the last may still serve: only the back end judges codes.
 */
export function useOtp(options: Options) {
  const { sentAt, refusal, sendsLeft, isSms = true, incomplete, send, verify } = options;
  const [otp, setOtp] = useState("");
  const [error, setError] = useState(refusal ?? "");
  const [isRefused, setRefused] = useState(Boolean(refusal));
  const [lastSent, setLastSent] = useState(sentAt);
  const [once, isBusy] = useOnce();
  const checked = useRef("");
  const seconds = useSecondsUntil(lastSent + PAUSE * 1000);

  const type = (text: string) => {
    setOtp(onlyDigits(text).slice(0, LENGTH));
    setError("");
  };

  const check = () =>
    once(async () => {
      checked.current = otp;
      if (otp.length !== LENGTH) return setError(incomplete);
      const outcome = await verify(otp);
      if (typeof outcome === "object") setError(outcome.refusal);
    });

  const resend = () =>
    once(async () => {
      const outcome = await send();
      if (outcome === "done") {
        setLastSent(Date.now());
        checked.current = "";
        setOtp("");
        setError("");
      } else if (typeof outcome === "object") {
        setRefused(true);
        setError(outcome.refusal);
      }
    });

  const checkTyped = useEffectEvent(() => {
    if (otp !== checked.current) check();
  });
  useEffect(() => {
    if (otp.length < LENGTH) return;
    const timer = setTimeout(checkTyped, SETTLE);
    return () => clearTimeout(timer);
  }, [otp]);

  const read = useEffectEvent((message: string) => {
    const code = /\d{6}/.exec(message)?.[0];
    if (code) type(code);
  });
  // Each code is waited for anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time only triggers
  useEffect(() => (isSms ? onSms(read) : undefined), [isSms, lastSent]);

  const hasMore = !isRefused && sendsLeft !== 0;
  return { otp, type, error, hasMore, seconds, isBusy, check, resend };
}
