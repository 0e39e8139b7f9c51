import { getUniqueId } from "../device";
import type { DeepLinkResult, Sdks } from "./interfaces";
import { testBankSdk } from "./testBank";
import { testChatSdk } from "./testChat";

export type Recorded = { sdk: keyof Sdks; operation: string; values: unknown[] };

/**
 * Every SDK where the vendors' own can't run. With a recorder they pass on what they were given and answer
 * as the real ones would; without one they stay silent.
 */
export function standIns(recorder?: (call: Recorded) => void): Sdks {
  const record = (sdk: keyof Sdks, operation: string, ...values: unknown[]) =>
    recorder?.({ sdk, operation, values });
  /** The operations that give nothing back: they only record what they were given. */
  const takers = <S extends keyof Sdks, O extends keyof Sdks[S] & string>(sdk: S, names: O[]) =>
    Object.fromEntries(
      names.map((name) => [name, async (...values: unknown[]) => record(sdk, name, ...values)]),
    ) as unknown as Pick<Sdks[S], O>;
  const installationId = (answer: (error: unknown, id?: string) => void) => {
    if (recorder) getUniqueId().then((id) => answer(null, id), answer);
  };
  const deepLinks = new Set<(result: DeepLinkResult) => void>();

  return {
    chat: testChatSdk((...call) => record("chat", ...call)),
    identity: { getExperienceCloudId: async () => undefined },
    // A bank that pays for everything must never reach a shopper's phone.
    payment:
      process.env.EXPO_OS === "web" || process.env.NODE_ENV !== "production"
        ? testBankSdk
        : undefined,
    attribution: {
      ...takers("attribution", ["logEvent"]),
      initSdk(options, onSuccess) {
        record("attribution", "initSdk", { ...options, devKey: "******" });
        onSuccess("started");
      },
      getAppsFlyerUID: installationId,
      performOnAppAttribution(link) {
        record("attribution", "performOnAppAttribution", link);
        // The real service knows a short link's destination; here the link has to say it.
        const data = Object.fromEntries(new URLSearchParams(link.split("?")[1]));
        const deepLinkStatus = data.deep_link_value ? "FOUND" : "NOT_FOUND";
        for (const tell of deepLinks) tell({ deepLinkStatus, data: { ...data, link } });
      },
      onDeepLink(listener) {
        deepLinks.add(listener);
        return () => deepLinks.delete(listener);
      },
      setCustomerUserId(id, onSuccess) {
        record("attribution", "setCustomerUserId", id);
        onSuccess("set");
      },
    },
    crm: {
      ...takers("crm", [
        "recordEvent",
        "recordChargedEvent",
        "onUserLogin",
        "profileAddMultiValueForKey",
        "profileRemoveMultiValueForKey",
        "registerForPush",
        "createNotificationChannel",
        "setDebugLevel",
      ]),
      profileGetCleverTapAttributionIdentifier: installationId,
      // No notification ever arrives here.
      addListener: () => () => {},
      getInitialUrl: (answer) => answer(null),
    },
    pages: takers("pages", ["trackState", "trackAction"]),
    appAnalytics: takers("appAnalytics", [
      "logEvent",
      "logScreenView",
      "setUserId",
      "logAddToCart",
    ]),
    crash: takers("crash", ["log", "setUserId", "setAttribute", "setAttributes"]),
    performance: {
      async startTrace(name, attributes, metrics) {
        const started = Date.now();
        return {
          stop: async () =>
            record("performance", "trace", name, attributes, {
              duration: Date.now() - started,
              ...metrics,
            }),
        };
      },
      async startHttpMetric(url, method, attributes) {
        const started = Date.now();
        return {
          stop: async (status) =>
            record("performance", "request", `${method} ${url}`, attributes, {
              status,
              duration: Date.now() - started,
            }),
        };
      },
    },
  };
}
