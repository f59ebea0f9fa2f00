// The app's Expo configuration. Write plain JavaScript here, although the file ends in .ts: Expo can't remove types
// from it.
const { buildSettings } = require("./scripts/buildSettings");

const settings = buildSettings();
const environment = settings.APP_VERSION_ENV;
// The stores accept each build number only once.
const buildNumber = process.env.BUILD_NUMBER ?? "1";
const suffix = environment === "PROD" ? "" : environment === "LOCAL" ? "sit" : environment.toLowerCase();
const bundleId = `hk.jov.vimo${suffix && `.${suffix}`}`;

const sourceSans = "./node_modules/@expo-google-fonts/source-sans-pro/SourceSansPro_";
const regular = { path: `${sourceSans}400Regular.ttf`, weight: 400 };
const semibold = { path: `${sourceSans}600SemiBold.ttf`, weight: 600 };
const bold = { path: `${sourceSans}700Bold.ttf`, weight: 700 };
// iOS reads the names from the font files. Android gets the same names from here.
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

// Drawn by `scripts/artwork.ts`. Android: the system may colour the mark itself, and crops the icon to its own shape.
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
      // Meditations keep playing while the app is in the background.
      UIBackgroundModes: ["audio"],
    },
  },
  android: {
    package: bundleId,
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON,
    adaptiveIcon: { foregroundImage: appMark, monochromeImage: appMark, backgroundColor: navy },
    // A backup would give another phone this phone's identity, but not the keys that decrypt its data. Some phones copy
    // data to a new phone even without backups: `nativeProject` prevents that.
    allowBackup: false,
    // Packages add these permissions for functions that the app doesn't use. The store would ask for a reason for each.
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
    // Without a default channel, messages that arrive while the app is closed would show no banner.
    ["expo-notifications", { icon: appMark, color: navy, defaultChannel: "jov-hk-vimo-channel" }],
  ],
  extra: settings,
};
