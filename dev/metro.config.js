const { getDefaultConfig } = require("expo/metro-config");

// The components read the app's settings.
process.loadEnvFile(`${__dirname}/../.env`);

// The try-on has no sample answers: it asks the local back end.
process.env.EXPO_PUBLIC_TRY_ON_URL ||= "http://localhost:3000/try-on";
process.env.EXPO_PUBLIC_TRY_ON_PLUGIN_URL ||= "http://localhost:3000/try-on/plugin";

// The development server looks for chunks in this folder only.
process.env.EXPO_NO_METRO_LAZY = "1";

const config = getDefaultConfig(__dirname);
config.watchFolders = [`${__dirname}/..`];
module.exports = config;
