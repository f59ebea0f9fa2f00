// Expo's configuration of the app. Plain JavaScript inside: Expo can't strip types from this file here.
const { buildSettings } = require("./scripts/buildSettings");

const settings = buildSettings();
const environment = settings.APP_VERSION_ENV;
// The stores take each number only once.
const buildNumber = process.env.BUILD_NUMBER ?? "1";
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

// Drawn by `scripts/artwork.ts`. Android colours the mark itself, and cuts the icon to a shape of its own.
const appIcon = "./src/utils/assets/images/app-icon.png";
const appMark = "./src/utils/assets/images/app-mark.png";
const navy = "#00008f";

module.exports = {
  name: "Vimo by JOV",
  slug: "vimo",
  version: "1.0.0",
  icon: appIcon,
  scheme: `vivuzizer${suffix}`,
  orientation: "default",
  userInterfaceStyle: "light",
  platforms: ["android", "ios", "web"],
  ios: {
    bundleIdentifier: bundleId,
    buildNumber,
    supportsTablet: false,
    infoPlist: {
      LSApplicationQueriesSchemes: ["vava", "tel", "mailto", "whatsapp"],
      // Meditations play on when the app leaves the screen.
      UIBackgroundModes: ["audio"],
    },
  },
  android: {
    package: bundleId,
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON,
    adaptiveIcon: { foregroundImage: appMark, monochromeImage: appMark, backgroundColor: navy },
    // Another phone would take this one's identity for its own, and lack all that lies encrypted. What phones copy from
    // one to the other all the same, `nativeProject` leaves out.
    allowBackup: false,
    // Packages ask for these on behalf of what the app doesn't use. The store wants a reason for each.
    blockedPermissions: [
      "android.permission.READ_MEDIA_IMAGES",
      "android.permission.RECORD_AUDIO",
      "android.permission.SYSTEM_ALERT_WINDOW",
    ],
  },
  web: { bundler: "metro", output: "single", favicon: undefined },
  plugins: [
    "./platform/nativeProject.js",
    ["expo-secure-store", { configureAndroidBackup: false }],
    "expo-localization",
    ["expo-font", fonts],
    ["expo-splash-screen", { image: appMark, imageWidth: 200, backgroundColor: navy }],
    // Messages that come while the app is closed would otherwise land in a channel without a banner.
    ["expo-notifications", { icon: appMark, color: navy, defaultChannel: "jov-hk-vimo-channel" }],
  ],
  extra: settings,
};
