// Expo's configuration of the app. Plain JavaScript inside: Expo can't strip types from this file here.
const { buildSettings } = require("./scripts/buildSettings");

const settings = buildSettings();
const environment = settings.APP_VERSION_ENV;
const suffix = environment === "PROD" ? "" : environment === "LOCAL" ? "sit" : environment.toLowerCase();
const bundleId = `hk.jov.vimo${suffix && `.${suffix}`}`;

const sourceSans = "./node_modules/@expo-google-fonts/source-sans-pro/SourceSansPro_";
const regular = { path: `${sourceSans}400Regular.ttf`, weight: 400 };
const semibold = { path: `${sourceSans}600SemiBold.ttf`, weight: 600 };
const bold = { path: `${sourceSans}700Bold.ttf`, weight: 700 };
// iOS reads the names inside the files; Android is told the same ones.
const fonts = {
  ios: { fonts: [regular.path, semibold.path, bold.path] },
  android: {
    fonts: [
      { fontFamily: "SourceSansPro-Regular", fontDefinitions: [regular, bold] },
      { fontFamily: "SourceSansPro-SemiBold", fontDefinitions: [semibold] },
      { fontFamily: "SourceSansPro-Bold", fontDefinitions: [bold] },
    ],
  },
};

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
    infoPlist: {
      LSApplicationQueriesSchemes: ["vava", "tel", "mailto", "whatsapp"],
      // Meditations play on when the app leaves the screen.
      UIBackgroundModes: ["audio"],
    },
  },
  android: { package: bundleId, versionCode: 1 },
  web: { bundler: "metro", output: "single", favicon: undefined },
  plugins: ["./platform/nativeProject.js", "expo-secure-store", "expo-localization", ["expo-font", fonts]],
  extra: settings,
};
