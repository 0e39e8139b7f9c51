/*
 * Hands the app its configuration through one POST route. The request's origin and media origin go
 * into `settings`, which builds the whole record around them; the record is then serialised,
 * encrypted and wrapped in the reply. Nothing is kept between requests, so the addresses are
 * worked out anew for each caller.
 */
import { Hono } from "hono";
import type { RemoteConfig } from "../../app/config/appConfig";
import { BRANDS } from "../../app/config/brandKeys";
import { SETTINGS } from "../../app/config/settings";
import { encryptText } from "../../app/utils/storage/crypto";
import { mediaOrigin, origin } from "../http/origin";

/**
 * The maps by brand are keyed in upper case: "bn" becomes "BN".
 */
const names = BRANDS.map((key) => key.toUpperCase());
const perBrand = <T>(value: (name: string) => T) =>
  Object.fromEntries(names.map((name) => [name, value(name)]));

/** The app knows a brand by this host, whichever one the caller came through. */
const webShop = (name: string, server: string) =>
  new URL(`http://${name}.localhost:${new URL(server).port}`).origin;

/**
 * `webShop` takes only the port from `server`: with port 4000, "BN" gives the host
 * bn.localhost:4000, as `URL` lower-cases host names. `ULMORA` comes after the spread in
 * `ImageBaseUrl`, so it would win over a brand of that name.
 */
const settings = (server: string, media: string): RemoteConfig => ({
  AppConfig: {
    APIBaseUrl: `${server}/api`,
    AEMApiBaseUrl: `${server}/cms`,
    PLPEngineBaseUrl: `${server}/engine`,
    PLPEngineSecureKey: "0123456789abcdef0123456789abcdef",
    paymentsApiBaseUrl: `${server}/payments`,
    juspayAPIBaseUrl: `${server}/payments/sdk`,
    Juspay: { Service: "local.pay", MID: "qelmallora", CID: "qelmallora", ENV: "sandbox" },
    WebUrl: perBrand((name) => webShop(name, server)),
    ImageBaseUrl: { ...perBrand(() => `${media}/images`), ULMORA: `${media}/images` },
    SizeChartUrl: `${server}/cdn/size-charts`,
    profilePicURL: `${server}/images/profile/`,
    reviewImagePath: `${server}/images/review/`,
    PrimeAiUrl: `${server}/sizes/`,
    PrimeAiRetailerid: "qelmallora",
    ClickPost: perBrand(() => ({ Domain: "local", UserName: "local", APIKey: "local" })),
    ClickPostAPIurl: `${server}/courier/returns/`,
    ClickPostAPIurl2: `${server}/courier/serviceability/`,
    ReturnInfo: {
      a_warehouseid: "W001",
      a_brandid: "1",
      a_shipnode: "BLR1",
      a_warehouseplantcode: "1001",
      a_name: "Returns Centre",
      a_address: "18 Hosur Road, Bengaluru",
      a_pincode: "560068",
      a_contactperson: "Returns Desk",
      a_phoneno: "8045670000",
      a_warehouseemailid: "returns@mallora.example",
    },
  },
  BrandConfig: {},
  Clevertap: {},
});

/** The settings of this back end, encrypted as the app expects them. */
export const remoteConfig = new Hono().post("/user/awsSecretDetails", (c) => {
  // The inner call makes JSON text and the outer one quotes it, so the decrypted text has to be
  // parsed twice: first to a string, then to the record.
  const record = JSON.stringify(JSON.stringify(settings(origin(c), mediaOrigin(c))));
  const cipherText = encryptText(record, SETTINGS.configPassphrase);
  return c.json({ success: true, msg: [], results: { results: [cipherText] } });
});
