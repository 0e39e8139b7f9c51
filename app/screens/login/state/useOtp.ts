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
  /** Why not even a first code was sent. */
  exhausted?: string;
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
 * Once another one is refused, none can be checked any more.
 */
export function useOtp(options: Options) {
  const { sentAt, exhausted, isSms = true, incomplete, send, verify } = options;
  const [otp, setOtp] = useState("");
  const [error, setError] = useState(exhausted ?? "");
  const [isRefused, setRefused] = useState(false);
  const [lastSent, setLastSent] = useState(sentAt);
  const [once, isBusy] = useOnce();
  const checked = useRef("");
  const seconds = useSecondsUntil(lastSent + PAUSE * 1000);
  const isLocked = isRefused || Boolean(exhausted);

  const type = (text: string) => {
    setOtp(onlyDigits(text).slice(0, LENGTH));
    if (!isLocked) setError("");
  };

  const check = () =>
    once(async () => {
      if (isLocked) return;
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

  const open = seconds > 0 ? "counting" : "open";
  const state = exhausted ? "exhausted" : isRefused ? "refused" : open;
  return { otp, type, error, state, seconds, isLocked, isBusy, check, resend } as const;
}
