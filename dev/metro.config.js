const { getDefaultConfig } = require("expo/metro-config");

// The components read the app's settings.
process.loadEnvFile(`${__dirname}/../.env`);

// The development server looks for chunks in this folder only.
process.env.EXPO_NO_METRO_LAZY = "1";

const config = getDefaultConfig(__dirname);
config.watchFolders = [`${__dirname}/..`];
module.exports = config;
