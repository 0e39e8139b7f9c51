import "tsx/cjs";
import type { ExpoConfig } from "expo/config";
import type { BrandName } from "./app/config/brandKeys";

const { BrandTable } = require("./app/config/brands") as typeof import("./app/config/brands");

// EXPO_PUBLIC_BUILD_BRAND picks a brand's own app; without it the app holds all brands.
const brand = BrandTable[(process.env.EXPO_PUBLIC_BUILD_BRAND ?? "").toUpperCase() as BrandName];
const name = brand?.brandTitle ?? "Qelmallora";
const identifier = brand?.bundleId ?? "com.mallora.qelmallora";

const config: ExpoConfig = {
  name,
  slug: "qelmallora",
  scheme: "qelmallora",
  version: "1.0.0",
  orientation: "portrait",
  web: { bundler: "metro", output: "single" },
  android: {
    package: identifier,
    blockedPermissions: [
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.WRITE_EXTERNAL_STORAGE",
    ],
  },
  ios: { bundleIdentifier: identifier },
  plugins: [
    ["expo-secure-store", { faceIDPermission: false }],
    ["expo-splash-screen", { backgroundColor: "#ffffff", image: "./assets/splash.png" }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
