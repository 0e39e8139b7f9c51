process.loadEnvFile(`${__dirname}/.env`);

// A project in "projects" may not have watch plugins.
const { watchPlugins: _, ...preset } = require("jest-expo/android/jest-preset");

// React Native's "react-native" export condition picks many ES module builds, so everything is transformed.
const transform = {
  ...preset.transform,
  "\\.[cm]?[jt]sx?$": ["<rootDir>/test/transform.js", preset.transform["\\.[jt]sx?$"][1]],
};
delete transform["\\.[jt]sx?$"];

/** @type {import("jest").Config} */
module.exports = {
  testTimeout: 20_000, // some play whole journeys against the back end, beside all other checks
  projects: [
    {
      displayName: "logic",
      id: "logic", // names the transform cache, which is otherwise one per folder
      testEnvironment: "node",
      testMatch: ["<rootDir>/{app,backend}/**/*.test.ts"],
      setupFiles: ["<rootDir>/test/setup.js"],
      transform,
      transformIgnorePatterns: [],
    },
    {
      ...preset,
      displayName: "screens",
      id: "screens",
      testMatch: ["<rootDir>/app/**/*.test.tsx"],
      setupFiles: [...preset.setupFiles, "<rootDir>/test/setup.js"],
      resolver: "<rootDir>/test/resolver.js",
      transform,
      transformIgnorePatterns: [],
    },
  ],
};
