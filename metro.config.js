const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Built modules hold the settings that they read, so other settings need other modules.
config.cacheVersion += JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_")),
);

module.exports = config;
