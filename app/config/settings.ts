const text = (value: string | undefined, other = "") => value || other;

const ENVIRONMENT = {
  ENV_DEV: "DEV",
  ENV_SIT: "SIT",
  ENV_PREPROD: "PREPROD",
  ENV_PROD: "PROD",
} as const;
export type BuildMode = (typeof ENVIRONMENT)[keyof typeof ENVIRONMENT];
const named = process.env.EXPO_PUBLIC_BUILD_MODE;

// What a build is given from outside. The names must stand here in full: the bundler replaces them by their values.
export const SETTINGS = {
  /** What the build was made for. Without a known name it is a release. */
  buildMode: Object.values(ENVIRONMENT).find((mode) => mode === named) ?? ENVIRONMENT.ENV_PROD,
  buildBrand: text(process.env.EXPO_PUBLIC_BUILD_BRAND),
  endPoint: text(process.env.EXPO_PUBLIC_END_POINT),
  validationUrl: text(process.env.EXPO_PUBLIC_VALIDATION_URL),
  configPassphrase: text(process.env.EXPO_PUBLIC_CONFIG_PASSPHRASE),
  attributionKey: text(process.env.EXPO_PUBLIC_ATTRIBUTION_KEY),
  /** Where events go that no SDK sends. */
  attributionUrl: text(process.env.EXPO_PUBLIC_ATTRIBUTION_URL),
  /** The brands' apps in the App Store, as "bn=1234567890&tlm=…". */
  appStoreIds: text(process.env.EXPO_PUBLIC_APP_STORE_IDS),
  googleClientId: text(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID),
  /** On iOS, Google's sign-in needs a client id of its own beside the other. */
  googleIosClientId: text(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID),
  mapsKey: text(process.env.EXPO_PUBLIC_MAPS_KEY),
  mapsUrl: text(process.env.EXPO_PUBLIC_MAPS_URL),
  /** Of the browser's map, with {z}, {x} and {y} in it. */
  mapTilesUrl: text(process.env.EXPO_PUBLIC_MAP_TILES_URL),
  iosMapKey: text(process.env.EXPO_PUBLIC_IOS_MAP_KEY),
  cdnUrl: text(process.env.EXPO_PUBLIC_CDN_URL),
  imageCdnUrl: text(process.env.EXPO_PUBLIC_IMAGE_CDN_URL),
  /** The service that draws monograms on garments. */
  tnbApiBaseUrl: text(process.env.EXPO_PUBLIC_TNB_API_BASE_URL),
  // The virtual try-on's service, its fixed pictures, and what it lets the app in with.
  tryOnUrl: text(process.env.EXPO_PUBLIC_TRY_ON_URL),
  tryOnPluginUrl: text(process.env.EXPO_PUBLIC_TRY_ON_PLUGIN_URL),
  tryOnAuthId: text(process.env.EXPO_PUBLIC_TRY_ON_AUTH_ID),
  tryOnLogUser: text(process.env.EXPO_PUBLIC_TRY_ON_LOG_USER),
  chatBotId: text(process.env.EXPO_PUBLIC_CHAT_BOT_ID),
  // Customer care. The chat's number has the country's code, the phone's hasn't.
  supportChatUrl: text(process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL),
  supportChatNumber: text(process.env.EXPO_PUBLIC_SUPPORT_CHAT_NUMBER),
  supportPhone: text(process.env.EXPO_PUBLIC_SUPPORT_PHONE),
  supportEmail: text(process.env.EXPO_PUBLIC_SUPPORT_EMAIL),
  supportSurveyUrl: text(process.env.EXPO_PUBLIC_SUPPORT_SURVEY_URL),
  contactUrl: text(process.env.EXPO_PUBLIC_CONTACT_URL),
  crmRelayUrl: text(process.env.EXPO_PUBLIC_CRM_RELAY_URL),
} as const;
