export type Fields = Record<string, unknown>;
type Answer<T> = (error: unknown, value?: T) => void;

export type AttributionOptions = {
  devKey: string;
  isDebug: boolean;
  /** Missing in the app with all brands. */
  appId?: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
};

/** What became of a short link; `data` describes its destination. */
export type DeepLinkResult = { deepLinkStatus: string; data: Record<string, string> };

type AttributionSdk = {
  initSdk(
    options: AttributionOptions,
    onSuccess: (result: unknown) => void,
    onError: (error: unknown) => void,
  ): void;
  getAppsFlyerUID(answer: Answer<string>): void;
  /** Has a short link resolved; the result comes through `onDeepLink`. */
  performOnAppAttribution(link: string): void;
  /** Gives the function that ends it. */
  onDeepLink(listener: (result: DeepLinkResult) => void): () => void;
  setCustomerUserId(id: string, onSuccess: (result: unknown) => void): void;
  logEvent(name: string, values: Fields): void;
};

type PushPayload = { customExtras?: { wzrk_dl?: string } } & Fields;

type CrmSdk = {
  recordEvent(name: string, data: Fields): void;
  recordChargedEvent(details: Fields, items: Fields[]): void;
  onUserLogin(profile: Fields): void;
  profileAddMultiValueForKey(value: string, key: string): void;
  profileRemoveMultiValueForKey(value: string, key: string): void;
  registerForPush(): void;
  createNotificationChannel(
    id: string,
    name: string,
    description: string,
    importance: number,
    showBadge: boolean,
  ): void;
  setDebugLevel(level: number): void;
  profileGetCleverTapAttributionIdentifier(answer: Answer<string>): void;
  /** Gives the function that ends it. */
  addListener(
    event: "CleverTapPushNotificationClicked",
    listener: (payload: PushPayload) => void,
  ): () => void;
  /** The link of the notification that opened the app. */
  getInitialUrl(answer: Answer<string>): void;
};

type PageAnalyticsSdk = {
  trackState(name: string, context: Fields): void;
  trackAction(name: string, context: Fields): void;
};

type AppAnalyticsSdk = {
  logEvent(name: string, params: Fields): void;
  logScreenView(params: Fields): void;
  setUserId(id: string): void;
  logAddToCart(params: Fields): void;
};

type CrashSdk = {
  log(line: string): void;
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
};

export type Trace = { stop(): Promise<void> };
export type HttpMetric = { stop(status: number): Promise<void> };

type PerformanceSdk = {
  startTrace(
    name: string,
    attributes: Record<string, string>,
    metrics?: Record<string, number>,
  ): Promise<Trace>;
  startHttpMetric(
    url: string,
    method: string,
    attributes: Record<string, string>,
  ): Promise<HttpMetric>;
};

type IdentitySdk = {
  /** The visitor as the page reports know them. */
  getExperienceCloudId(): Promise<string | undefined>;
};

/** Requests and events are JSON texts. */
export type PaymentSdk = {
  /** Gives the function that ends it. */
  addListener(name: "HyperEvent", listener: (event: string) => void): () => void;
  initiate(payload: string): void;
  isInitialised(): Promise<boolean>;
  process(payload: string): void;
};

/** It keeps one set of values for the whole app, until it is told others. */
export type ChatSdk = {
  setBotId(id: string): void;
  setPayload(payload: Fields): void;
  setVersion(version: number): void;
  setStatusBarColor(color: string): void;
  setCloseButtonColor(color: string): void;
  setAuthenticationToken(token: string): void;
  startChatbot(): Promise<void>;
};

export type Sdks = {
  chat: ChatSdk;
  identity: IdentitySdk;
  /** A build without one takes no payments. */
  payment?: PaymentSdk;
  attribution: AttributionSdk;
  crm: CrmSdk;
  pages: PageAnalyticsSdk;
  appAnalytics: AppAnalyticsSdk;
  crash: CrashSdk;
  performance: PerformanceSdk;
};
