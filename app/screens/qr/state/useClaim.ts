import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import type { ApiResponse } from "../../../api/http";
import { useCoreUserState } from "../../../store/accessors";
import { useOnce } from "../../../utils/useOnce";
import type { Tile } from "../tiles";
import { type ClaimOutcome, outcomeOf } from "./claimOutcome";

const NOTICE_SHOWS = 3000;
/** The notice has gone by then. */
const PENDING_AFTER = 3500;

type Scan = {
  /** The intro is over, and the product's answer is in, good or bad. */
  isReady: boolean;
  isUnknown: boolean;
  claim: () => Promise<ApiResponse | null>;
  run: (tile: Tile) => void;
};

/**
 * The points for a scan, and the tile that a guest pressed before signing in. A claim is due from the start and goes
 * out as soon as it can, so the order of intro, product, sign-in and presses doesn't matter.
 */
export function useClaim({ isReady, isUnknown, claim, run }: Scan) {
  const { isLoggedIn } = useCoreUserState();
  const isFocused = useIsFocused();
  const [isDue, setDue] = useState(true);
  const [{ isAttempted = false, isFraud = false, notice }, setOutcome] = useState<ClaimOutcome>({});
  const [pending, setPending] = useState<Tile>();
  const [once] = useOnce();

  const send = useEffectEvent(() =>
    once(async () => {
      setOutcome(outcomeOf(await claim()));
      setDue(false);
    }),
  );
  const maySend = isDue && isReady && isLoggedIn && isFocused;
  useEffect(() => {
    if (maySend) send();
  }, [maySend]);

  // Whoever signs in next has a claim of their own.
  useEffect(() => {
    if (isLoggedIn || isDue) return;
    setDue(true);
    setOutcome({});
  }, [isLoggedIn, isDue]);

  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setOutcome(({ notice, ...rest }) => rest), NOTICE_SHOWS);
    return () => clearTimeout(timer);
  }, [notice]);

  const runPending = useEffectEvent(() => {
    setPending(undefined);
    // The points' own tile would repeat a claim that failed.
    if (pending && (pending.action !== "viewloyalty" || isAttempted)) run(pending);
  });
  const mayRun = !!pending && !isDue && !isUnknown;
  useEffect(() => {
    if (!isFocused) return setPending(undefined);
    if (!mayRun) return;
    const timer = setTimeout(() => runPending(), PENDING_AFTER);
    return () => clearTimeout(timer);
  }, [isFocused, mayRun]);

  return {
    isAttempted,
    isFraud,
    notice,
    /** No other tile may come between a claim's notice and the pending one. */
    isHeld: !!pending && !!notice,
    setPending,
    /** Does nothing while a claim is due or on its way. */
    claimAgain: () => setDue(true),
  };
}
