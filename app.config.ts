// Expo's configuration of the app. Plain JavaScript inside: Expo can't strip types from this file here.
const { buildSettings } = require("./scripts/buildSettings");

const settings = buildSettings();
const environment = settings.APP_VERSION_ENV;
const suffix = environment === "PROD" ? "" : environment === "LOCAL" ? "sit" : environment.toLowerCase();
const bundleId = `hk.jov.vimo${suffix && `.${suffix}`}`;

module.exports = {
  name: "Vimo by JOV",
  slug: "vimo",
  version: "1.0.0",
  scheme: `vivuzizer${suffix}`,
  orientation: "default",
  userInterfaceStyle: "light",
  platforms: ["android", "ios", "web"],
  ios: {
    bundleIdentifier: bundleId,
    buildNumber: "1",
    supportsTablet: false,
    infoPlist: { LSApplicationQueriesSchemes: ["vava", "tel", "mailto"] },
  },
  android: { package: bundleId, versionCode: 1 },
  web: { bundler: "metro", output: "single", favicon: undefined },
  plugins: ["expo-secure-store", "expo-localization", "expo-font"],
  extra: settings,
};
