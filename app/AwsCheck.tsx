/*
 * Renders the app once the store holds a non-empty `AppConfig`, and an error screen with a retry
 * if fetching it failed. A config already in the store wins over a failed fetch, because `isOpen`
 * is tested first.
 */
import { useEffect, useState } from "react";
import { App } from "./App";
import type { LaunchProps } from "./AppRedux";
import { errScreen } from "./components/loading/ErrScreen";
import { PLATFORM } from "./platform/device";
import { hideSplash } from "./platform/splash";
import { initAwsDetails } from "./startup/remoteConfig";
import { useConfigState } from "./store/accessors";

const ANDROID_SPLASH = 3000;

type Props = LaunchProps & {
  /** The first try, which needn't wait for the stored state. */
  configured: Promise<boolean>;
};

/** Holds the app back until it knows its back end. */
export function AwsCheck({ userIdentity, configured }: Props) {
  const { AppConfig } = useConfigState();
  const isOpen = Object.keys(AppConfig ?? {}).length > 0;
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    configured.then((isConfigured) => setFailed(!isConfigured));
  }, [configured]);
  const retry = async () => {
    // Takes the error screen away while the new try runs.
    setFailed(false);
    setFailed(!(await initAwsDetails()));
  };

  useEffect(() => {
    if (!isOpen && !failed) return;
    // A failure hides the splash at once, since the retry would be covered by it. Off iOS, an
    // opened app keeps it for `ANDROID_SPLASH` milliseconds more.
    if (PLATFORM === "ios" || failed) return hideSplash();
    const timer = setTimeout(hideSplash, ANDROID_SPLASH);
    return () => clearTimeout(timer);
  }, [isOpen, failed]);

  if (isOpen) return <App userIdentity={userIdentity} />;
  return failed ? errScreen(retry) : null;
}
