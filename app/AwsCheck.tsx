import { useEffect, useState } from "react";
import { App } from "./App";
import type { LaunchProps } from "./AppRedux";
import { errScreen } from "./components/ErrScreen";
import { initAwsDetails } from "./config/remoteConfig";
import { PLATFORM } from "./platform/device";
import { hideSplash } from "./platform/splash";
import { useConfigState } from "./store/accessors";

const ANDROID_SPLASH = 3000;

/** Holds the app back until it knows its back end. */
export function AwsCheck({ userIdentity }: LaunchProps) {
  const { AppConfig } = useConfigState();
  const isOpen = Object.keys(AppConfig ?? {}).length > 0;
  const [failed, setFailed] = useState(false);

  const load = async () => {
    setFailed(false);
    setFailed(!(await initAwsDetails()));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a run; a retry is the shopper's
  useEffect(() => {
    load();
  }, []);

  useEffect(() => {
    if (!isOpen && !failed) return;
    if (PLATFORM === "ios" || failed) return hideSplash();
    const timer = setTimeout(hideSplash, ANDROID_SPLASH);
    return () => clearTimeout(timer);
  }, [isOpen, failed]);

  if (isOpen) return <App userIdentity={userIdentity} />;
  return failed ? errScreen(load) : null;
}
