process.loadEnvFile(`${__dirname}/.env`);

/** React Native as it is on one kind of phone. */
function phone(platform) {
  // A project in "projects" may not have watch plugins.
  const { watchPlugins: _, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const { "\\.[jt]sx?$": babel, ...assets } = preset.transform;
  return {
    ...preset,
    globals: { PHONE: platform },
    setupFiles: [...preset.setupFiles, "<rootDir>/test/setup.js"],
    resolver: "<rootDir>/test/resolver.js",
    // React Native's "react-native" export condition picks many ES module builds, so everything is transformed.
    transform: { ...assets, "\\.[cm]?[jt]sx?$": ["<rootDir>/test/transform.js", babel[1]] },
    transformIgnorePatterns: [],
  };
}

const android = phone("android");
const WHOLE_APP = "<rootDir>/test/wholeApp/*.test.tsx";

/** @type {import("jest").Config} */
module.exports = {
  testTimeout: 20_000, // some play whole journeys against the back end, beside all other checks
  projects: [
    {
      displayName: "logic",
      testEnvironment: "node",
      testMatch: ["<rootDir>/{app,backend}/**/*.test.ts"],
      setupFiles: ["<rootDir>/test/setup.js"],
      transform: android.transform,
      transformIgnorePatterns: [],
    },
    {
      ...android,
      displayName: "android",
      testMatch: ["<rootDir>/app/**/*.test.tsx", "<rootDir>/test/*.test.tsx", WHOLE_APP],
    },
    { ...phone("ios"), displayName: "ios", testMatch: ["<rootDir>/test/wholeApp/**/*.test.tsx"] },
  ],
};
