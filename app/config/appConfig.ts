import type { AnyBrandName, BrandName } from "./brandKeys";

type PerBrand<T> = Partial<Record<AnyBrandName, T>>;

/** The settings of a back-end environment. All arrive with the remote configuration; none is built in. */
export type AppConfig = {
  APIBaseUrl: string;
  AEMApiBaseUrl: string;
  PLPEngineBaseUrl: string;
  PLPEngineSecureKey: string;
  paymentsApiBaseUrl: string;
  juspayAPIBaseUrl: string;
  Juspay: { Service: string; MID: string; CID: string; ENV: "sandbox" | "prod" };
  WebUrl: PerBrand<string>;
  ImageBaseUrl: PerBrand<string>;
  SizeChartUrl: string;
  profilePicURL: string;
  reviewImagePath: string;
  PrimeAiUrl: string;
  PrimeAiRetailerid: string;
  ClickPost: Partial<Record<BrandName, { Domain: string; UserName: string; APIKey: string }>>;
  ClickPostAPIurl: string;
  ClickPostAPIurl2: string;
  ReturnInfo: Record<
    | "a_warehouseid"
    | "a_brandid"
    | "a_shipnode"
    | "a_warehouseplantcode"
    | "a_name"
    | "a_address"
    | "a_pincode"
    | "a_contactperson"
    | "a_phoneno"
    | "a_warehouseemailid",
    string
  >;
};

/** The whole record that the back end sends, encrypted. Other keys travel with it. */
export type RemoteConfig = {
  AppConfig?: AppConfig;
  BrandConfig?: Record<string, unknown>;
  Clevertap?: Record<string, unknown>;
  lastFetchedTimestamp?: number;
  awsEnv?: string;
};
