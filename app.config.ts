import "tsx/cjs";
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
} from "expo/config-plugins";
import type { BrandName } from "./app/config/brandKeys";

const { BrandTable } = require("./app/config/brands") as typeof import("./app/config/brands");
const { SETTINGS } = require("./app/config/settings") as typeof import("./app/config/settings");
const { ICON_COLORS } = require("./assets/iconColors") as typeof import("./assets/iconColors");

// EXPO_PUBLIC_BUILD_BRAND picks a brand's own app; without it the app holds all brands.
const brand = BrandTable[SETTINGS.buildBrand.toUpperCase() as BrandName];
const name = brand?.brandTitle ?? "Qelmallora";
const identifier = brand?.bundleId ?? "com.mallora.qelmallora";
// A phone with two brands' apps would ask which of them is to open a link of a shared scheme.
const scheme = brand ? `qelmallora-${brand.brandKey}` : "qelmallora";

const picture = brand?.brandKey ?? "all";
const icon = `./assets/icons/${picture}.png`;
const mark = `./assets/marks/${picture}.png`;
const [ground] = ICON_COLORS[picture];

/** Stores refuse a number that they have had. */
const buildNumber = process.env.BUILD_NUMBER || "1";

// Each plugin that knows the microphone has to name it: one `false` takes it from voice search too.
const microphonePermission = "Search by voice.";

/**
 * Before Android 12 a single host that doesn't vouch for the app spoils the links of all, so a release leaves out those
 * for tests, which the public can't reach.
 */
const unreachable = SETTINGS.buildMode === "PROD" ? /-(test|uat)\.|localhost$/ : /localhost$/;
const innerwear = brand === BrandTable.GR ? [BrandTable.GRIW] : [];
/** Links to these open the app, once each host vouches for it in its `.well-known` files. */
const linkHosts = [
  ...new Set(
    (brand ? [brand, ...innerwear] : Object.values(BrandTable)).flatMap((record) =>
      "brand_host" in record ? record.brand_host : [],
    ),
  ),
].filter((host) => !unreachable.test(host));

/** The phone says whether it can open these only to apps that name them. */
const OPENED_SCHEMES = ["tel", "mailto", "whatsapp"];
const withSchemeQueries: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    manifest.queries = [
      ...(manifest.queries ?? []),
      {
        intent: OPENED_SCHEMES.map((scheme) => ({
          action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
          data: [{ $: { "android:scheme": scheme } }],
        })),
      },
    ];
    return android;
  });

/** The app is in English. Set to Urdu or Arabic, Android would mirror it by halves. */
const withOneDirection: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application.$["android:supportsRtl"] = "false";
    // The build would fail where a library's manifest says "true".
    application.$["tools:replace"] = "android:supportsRtl";
    return android;
  });

/** The app is light. Under a dark theme, a page without a background of its own couldn't be read. */
const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (android) => {
    for (const style of android.modResults.resources.style ?? [])
      if (style.$.name === "AppTheme") style.$.parent = "Theme.AppCompat.Light.NoActionBar";
    return android;
  });

// Google's sign-in returns to an iPhone's app by the client id turned round.
const iosUrlScheme = SETTINGS.googleIosClientId.split(".").reverse().join(".");
const googleSignIn: [string, object][] = iosUrlScheme
  ? [["@react-native-google-signin/google-signin", { iosUrlScheme }]]
  : [];

const config: ExpoConfig = {
  name,
  slug: "qelmallora",
  scheme,
  version: "1.0.0",
  orientation: "portrait",
  icon,
  web: { bundler: "metro", output: "single" },
  android: {
    package: identifier,
    versionCode: Number(buildNumber),
    adaptiveIcon: { foregroundImage: mark, monochromeImage: mark, backgroundColor: ground },
    intentFilters: linkHosts.map((host) => ({
      action: "VIEW",
      autoVerify: true,
      category: ["BROWSABLE", "DEFAULT"],
      data: [{ scheme: "https", host }],
    })),
    permissions: ["android.permission.POST_NOTIFICATIONS"],
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW"],
  },
  ios: {
    bundleIdentifier: identifier,
    buildNumber,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    usesAppleSignIn: true,
    infoPlist: { LSApplicationQueriesSchemes: OPENED_SCHEMES },
  },
  plugins: [
    "expo-apple-authentication",
    ...googleSignIn,
    ["expo-secure-store", { faceIDPermission: false }],
    ["expo-splash-screen", { backgroundColor: ground, image: mark, imageWidth: 288 }],
    [
      "expo-image-picker",
      {
        photosPermission: "Choose photos for your profile and reviews.",
        cameraPermission: "Take photos for your profile and reviews.",
        microphonePermission,
      },
    ],
    [
      "expo-location",
      {
        locationWhenInUsePermission: "Find stores and deliveries near you.",
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    [
      "react-native-maps",
      {
        androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_ANDROID_MAP_KEY,
        iosGoogleMapsApiKey: SETTINGS.iosMapKey,
      },
    ],
    [
      "expo-speech-recognition",
      {
        microphonePermission,
        speechRecognitionPermission: "Search by voice.",
        androidSpeechServicePackages: ["com.google.android.googlequicksearchbox"],
      },
    ],
    ["expo-video", { supportsBackgroundPlayback: false, supportsPictureInPicture: false }],
    ["expo-audio", { microphonePermission, enableBackgroundPlayback: false }],
    [
      "expo-tracking-transparency",
      { userTrackingPermission: "Lets us show you offers that fit what you looked at." },
    ],
    "@react-native-community/datetimepicker",
    "expo-web-browser",
  ],
  experiments: { reactCompiler: true },
};

export default withLightTheme(withOneDirection(withSchemeQueries(config)));
