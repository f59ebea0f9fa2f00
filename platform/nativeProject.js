// Changes the native projects where the packages don't do it: the texts of permission dialogs, the schemes that the app
// may query, the handling of links and backups, and the app's page in iOS's settings.
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withPlugins,
  withXcodeProject,
} = require("expo/config-plugins");

const en = {
  NSCameraUsageDescription: "Take pictures of receipts and documents for your claims.",
  NSPhotoLibraryUsageDescription: "Choose pictures of receipts and documents for your claims.",
  // Web pages and open documents offer to save their pictures. Without this text, iOS would kill the app when they do.
  NSPhotoLibraryAddUsageDescription: "Save pictures from web pages and documents to your photos.",
  // Web pages that ask for a file also let the customer record a video. Without this text, iOS would kill the app then.
  NSMicrophoneUsageDescription: "Record the sound of videos that you send to us.",
  NSLocationWhenInUseUsageDescription: "Find doctors and services near you.",
  // Not shown yet. But expo-location contains code that could ask for motion data, so the App Store requires a text.
  NSMotionUsageDescription: "Count your steps towards your activity goals.",
  NSFaceIDUsageDescription: "Log in with your face instead of your PIN.",
};

const zh = {
  NSCameraUsageDescription: "拍攝收據及文件，以便提交索償。",
  NSPhotoLibraryUsageDescription: "選擇收據及文件的相片，以便提交索償。",
  NSPhotoLibraryAddUsageDescription: "將網頁及文件中的圖片儲存至您的相片。",
  NSMicrophoneUsageDescription: "為您傳送給我們的影片錄製聲音。",
  NSLocationWhenInUseUsageDescription: "尋找您附近的醫生及服務。",
  NSMotionUsageDescription: "計算您的步數，以達成您的運動目標。",
  NSFaceIDUsageDescription: "以面容代替編碼登入。",
};

const packages = [
  ["expo-local-authentication", { faceIDPermission: en.NSFaceIDUsageDescription }],
  [
    "expo-image-picker",
    {
      cameraPermission: en.NSCameraUsageDescription,
      photosPermission: en.NSPhotoLibraryUsageDescription,
      microphonePermission: en.NSMicrophoneUsageDescription,
    },
  ],
  [
    "expo-location",
    {
      locationWhenInUsePermission: en.NSLocationWhenInUseUsageDescription,
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      motionUsagePermission: en.NSMotionUsageDescription,
    },
  ],
  ["expo-audio", { microphonePermission: en.NSMicrophoneUsageDescription, recordAudioAndroid: false }],
];

/** The types of documents that the viewer opens in other apps. */
const documentTypes = [
  "application/pdf",
  "application/msword",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  "application/vnd.ms-excel",
  "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
  "image/*",
  "text/calendar",
  "text/csv",
];

const viewIntent = (data) => ({
  action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
  data: [{ $: data }],
});

/**
 * Android hides other apps unless their schemes and document types are declared. The schemes are the same as for iOS.
 */
function withQueries(config) {
  return withAndroidManifest(config, (result) => {
    const schemes = config.ios?.infoPlist?.LSApplicationQueriesSchemes ?? [];
    const intents = [
      ...schemes.map((scheme) => viewIntent({ "android:scheme": scheme })),
      ...documentTypes.map((type) => viewIntent({ "android:mimeType": type })),
    ];
    const [queries] = result.modResults.manifest.queries;
    queries.intent = [...(queries.intent ?? []), ...intents];
    return result;
  });
}

/** Kotlin code for the beginning of `onCreate`. */
const freshIntent = `    // When Android restarts a killed app, or opens one from the app switcher, it repeats the link or the message that
    // opened the app the first time. So this removes it.
    if (savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = Intent(Intent.ACTION_MAIN)
    }
`;

/** Kotlin code that follows `onCreate`. */
const newIntent = `

  /** Receives the link that was really pressed, before the app reads it. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

function withFreshLinks(config) {
  return withMainActivity(config, (result) => {
    result.modResults.contents = result.modResults.contents
      .replace("import android.os.Build\n", "import android.content.Intent\nimport android.os.Build\n")
      .replace(/(onCreate\(savedInstanceState: Bundle\?\) \{\n)([\s\S]*?\n {2}\})\n/, `$1${freshIntent}$2${newIntent}`);
    return result;
  });
}

/**
 * Changes that don't restart the activity. Otherwise Android would close all screens, for example when a Bluetooth
 * keyboard or a switch device wakes up, or the text gets larger.
 */
const handledChanges = ["navigation", "touchscreen", "fontScale", "fontWeightAdjustment"];

function withKeptScreens(config) {
  return withAndroidManifest(config, (result) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(result.modResults);
    activity.$["android:configChanges"] = [activity.$["android:configChanges"], ...handledChanges].join("|");
    return result;
  });
}

/**
 * The kinds of app data that Android must not copy. Android has more, but the app stores nothing there, and Gradle's
 * check of resources could reject them and fail the build.
 */
const domains = ["root", "file", "database", "sharedpref", "external"];
const excludeAll = domains.map((domain) => `    <exclude domain="${domain}" path="."/>\n`).join("");
const noCopies = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${excludeAll}  </cloud-backup>
  <device-transfer>
${excludeAll}  </device-transfer>
</data-extraction-rules>
`;

/**
 * Android: keeps the app's data from being copied to the customer's next phone. From Android 12 on, some makers do this
 * even if the app forbids backups. There, the packages would believe that permissions were already requested, so the
 * app wouldn't ask for them, and the customer would never get a push message.
 */
function withoutCopies(config) {
  const withRules = withDangerousMod(config, [
    "android",
    (result) => {
      const folder = join(result.modRequest.platformProjectRoot, "app/src/main/res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, "no_copies.xml"), noCopies);
      return result;
    },
  ]);
  return withAndroidManifest(withRules, (result) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults).$["android:dataExtractionRules"] =
      "@xml/no_copies";
    return result;
  });
}

const uprightAlerts = `  // Keeps alerts upright, like the app. They have their own window, which would rotate with the phone otherwise. Other
  // windows must rotate: those of videos, and the keyboard's over an open document.
  public override func application(
    _ application: UIApplication,
    supportedInterfaceOrientationsFor window: UIWindow?
  ) -> UIInterfaceOrientationMask {
    if window?.windowLevel.rawValue == UIWindow.Level.alert.rawValue + 1 {
      return .portrait
    }
    return super.application(application, supportedInterfaceOrientationsFor: window)
  }

`;

/** iOS: keeps alerts upright, like the app. */
function withUprightAlerts(config) {
  return withAppDelegate(config, (result) => {
    result.modResults.contents = result.modResults.contents.replace("  // Linking API\n", `${uprightAlerts}$&`);
    return result;
  });
}

/** Android: sounds play on in the background. This stops them when the customer closes the app. */
function withSoundEnd(config) {
  return withAndroidManifest(config, (result) => {
    const { service = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    const player = service.find(({ $ }) => $["android:name"].endsWith(".AudioControlsService"));
    player.$["android:stopWithTask"] = "true";
    return result;
  });
}

/**
 * Lets web addresses on the domain of the dynamic links open the app. Ignores sample domains, because iOS apps with a
 * domain must be signed, even for simulators.
 */
function withDynamicLinks(config) {
  const host = config.extra?.DYNAMIC_LINK_DOMAIN;
  if (!host || host.endsWith(".example")) return config;
  const filter = {
    action: "VIEW",
    autoVerify: true,
    data: [{ scheme: "https", host }],
    category: ["BROWSABLE", "DEFAULT"],
  };
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [...(config.ios?.associatedDomains ?? []), `applinks:${host}`] },
    android: { ...config.android, intentFilters: [...(config.android?.intentFilters ?? []), filter] },
  };
}

// The switch stores the texts "1" and "0", which the app reads.
const settingsPage = `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
  <key>StringsTable</key><string>Root</string>
  <key>PreferenceSpecifiers</key>
  <array>
    <dict>
      <key>Type</key><string>PSToggleSwitchSpecifier</string>
      <key>Title</key><string>Reset app data</string>
      <key>Key</key><string>ResetData</string>
      <key>DefaultValue</key><string>0</string>
      <key>TrueValue</key><string>1</string>
      <key>FalseValue</key><string>0</string>
    </dict>
  </array>
</dict>
</plist>
`;

function withSettingsPage(config) {
  return withXcodeProject(config, (result) => {
    const { platformProjectRoot, projectName } = result.modRequest;
    const bundle = join(platformProjectRoot, projectName, "Settings.bundle");
    // English needs a folder, too. If there were only one language, the page would always use that one.
    for (const [language, title] of Object.entries({ en: "Reset app data", "zh-Hant": "重設應用程式資料" })) {
      mkdirSync(join(bundle, `${language}.lproj`), { recursive: true });
      writeFileSync(join(bundle, `${language}.lproj/Root.strings`), `"Reset app data" = "${title}";\n`);
    }
    writeFileSync(join(bundle, "Root.plist"), settingsPage);
    const filepath = `${projectName}/Settings.bundle`;
    if (result.modResults.hasFile(filepath)) return result;
    result.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath,
      groupName: projectName,
      project: result.modResults,
      isBuildFile: true,
    });
    return result;
  });
}

/** Adds the text for saving pictures. No package does that. */
function withSavedPictures(config) {
  const { NSPhotoLibraryAddUsageDescription } = en;
  const infoPlist = { ...config.ios?.infoPlist, NSPhotoLibraryAddUsageDescription };
  return { ...config, ios: { ...config.ios, infoPlist } };
}

/** English needs its own texts, too. If a phone finds only one language, it uses that one for the app. */
const withLanguages = (config) => ({
  ...config,
  locales: { ...config.locales, en: { ios: en }, "zh-Hant": { ios: zh } },
});

const host = "[a-z0-9-]+(\\.[a-z0-9-]+)+";

/** The formats of build settings. The first one whose `names` match applies. Other settings may have any value. */
const kinds = [
  { names: /^APP_VERSION_ENV$/, pattern: /^[A-Z]+\d*$/, words: "capital letters, and PROD for the app stores" },
  { names: /^BUILD_NUMBER$/, pattern: /^[1-9]\d*$/, words: "a whole number, higher than the last one" },
  { names: /_HOTLINE$/, pattern: /^\d{8}$/, words: "a phone number with eight digits" },
  { names: /^URL_APP_INFO_API$/, pattern: /^https:\/\/./, words: 'an address that begins with "https://"' },
  { names: /URL/, pattern: /^$|^(https|vava):\/\/./, words: 'an address that begins with "https://"' },
  { names: /^SIGN_IN_DOMAIN$/, pattern: new RegExp(`^${host}$`, "i"), words: "a host name" },
  { names: /DOMAIN$/, pattern: new RegExp(`^(${host})?$`, "i"), words: "a host name" },
  {
    names: /DOMAINS|HOSTS/,
    pattern: new RegExp(`^(${host}(,${host})*)?$`, "i"),
    words: 'host names, separated by ","',
  },
];

/** Returns true for sample addresses, which are for tests. Customers' phones can't reach them. */
const isSample = (value) => /^\/|\blocalhost\b|\.example\b/.test(value);

function checkSettings({ extra = {}, ios }) {
  // Builds that use the sandbox as their back end keep the default settings, which are samples.
  if (process.env.SANDBOX && extra.APP_VERSION_ENV === "LOCAL") return;
  // Only builds with a number reach customers. In other builds, the hotlines may be empty.
  const isNumbered = Boolean(process.env.BUILD_NUMBER);
  const wrong = Object.entries({ BUILD_NUMBER: ios?.buildNumber, ...extra }).flatMap(([name, value]) => {
    if (value === "" && !isNumbered && name.endsWith("_HOTLINE")) return [];
    const kind = kinds.find(({ names }) => names.test(name));
    if (!kind || (!isSample(value) && kind.pattern.test(value))) return [];
    return `  ${name}=${value} (${kind.words}${isSample(value) ? ", and not a sample value" : ""})`;
  });
  if (wrong.length === 0) return;
  const advice = "These build settings are wrong. Set them as environment variables (see scripts/buildSettings.js):";
  throw new Error([advice, ...wrong].join("\n"));
}

/** Fails if a native project would get wrong settings. Other bundles, such as the browser's, aren't checked. */
function withCheckedSettings(config) {
  // Gradle and Xcode run expo-constants, which reads the settings again from their own environment variables. So the
  // settings are checked there, too.
  if (process.argv[1]?.includes("expo-constants")) checkSettings(config);
  return ["ios", "android"].reduce(
    (checked, platform) =>
      withDangerousMod(checked, [
        platform,
        (result) => {
          checkSettings(result);
          return result;
        },
      ]),
    config,
  );
}

module.exports = (config) =>
  withPlugins(config, [
    withLanguages,
    withSavedPictures,
    withCheckedSettings,
    // Plugins change the manifest in reverse order, so this one runs after the packages.
    withSoundEnd,
    ...packages,
    withQueries,
    withFreshLinks,
    withKeptScreens,
    withoutCopies,
    withUprightAlerts,
    withDynamicLinks,
    withSettingsPage,
  ]);
