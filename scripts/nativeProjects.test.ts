// Checks the Android and iOS projects that `expo prebuild` creates, and what packages expect of them. Nothing is
// compiled here, so this test has to find new packages that wouldn't build.
import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import { buildSettings } from "./buildSettings";
import { root } from "./expo";

const REACT_NATIVE = join(root, "node_modules/react-native");

let folder: string;
const project = (path: string) => readFileSync(join(folder, path), "utf8");

/** Build settings with real addresses, as in a release. */
const settings = Object.fromEntries(
  Object.entries(buildSettings({}))
    .filter(([, value]) => /^\/|localhost|\.example/.test(value))
    .map(([name, value]) => [name, value.startsWith("/") ? `https://api.jov.hk${value}` : "www.jov.hk"]),
);

function prebuild(environment: Record<string, string>): string {
  const expo = join(root, "node_modules/expo/bin/cli");
  const env = { ...process.env, NODE_ENV: "production", SAMPLES: "", CI: "1", EXPO_OFFLINE: "1", ...environment };
  return execFileSync(process.execPath, [expo, "prebuild", "--no-install", "--clean"], {
    cwd: folder,
    env: env as NodeJS.ProcessEnv,
    encoding: "utf8",
    stdio: ["ignore", "pipe", "pipe"],
  });
}

beforeAll(() => {
  mkdirSync(join(root, "dist"), { recursive: true });
  folder = mkdtempSync(join(root, "dist/projects-"));
  const sources = readdirSync(root).filter((name) => !["android", "ios", "dist", ".git", ".expo"].includes(name));
  for (const name of sources) symlinkSync(join(root, name), join(folder, name));
  const hotlines = { GROUP_MEDICAL_HOTLINE: "21234567", PERSONAL_MEDICAL_HOTLINE: "21234568" };
  prebuild({ ...settings, ...hotlines, BUILD_NUMBER: "42" });
}, 120_000);
afterAll(() => rmSync(folder, { recursive: true, force: true }));

test("a release without its addresses isn't built, and the error names the missing ones", () => {
  const { URL_APP_INFO_API, SIGN_IN_DOMAIN, ...others } = settings;
  expect([URL_APP_INFO_API, SIGN_IN_DOMAIN]).not.toContain(undefined);
  const copy = folder;
  folder = mkdtempSync(join(root, "dist/projects-"));
  for (const name of readdirSync(copy).filter((each) => !["android", "ios", ".expo"].includes(each))) {
    symlinkSync(join(root, name), join(folder, name));
  }
  try {
    expect(() => prebuild(others)).toThrow(/URL_APP_INFO_API=.*\n\s*SIGN_IN_DOMAIN=/);
  } finally {
    rmSync(folder, { recursive: true, force: true });
    folder = copy;
  }
});

test("Gradle and Xcode read the settings again, and also name missing and wrong ones", () => {
  const script = join(root, "node_modules/expo-constants/scripts/getAppConfig.js");
  const android = join(folder, "android");
  const read = (env: Record<string, string>) => {
    execFileSync(process.execPath, [script, android, android], { env: env as never, stdio: "pipe" });
    return JSON.parse(project("android/app.config"));
  };
  expect(() => read({})).toThrow(/\n {2}URL_APP_INFO_API=/);
  const wrong = {
    BUILD_NUMBER: "1.2.3",
    APP_VERSION_ENV: "prod",
    URL_APP_INFO_API: "",
    PRISMIC_API_URL: "http://content.jov.hk",
    GROUP_MEDICAL_HOTLINE: "",
    PERSONAL_MEDICAL_HOTLINE: "2519 0077",
    SIGN_IN_DOMAIN: "",
    DYNAMIC_LINK_DOMAIN: "go.jov.hk,www.jov.hk",
    CARD_PAYMENT_DOMAINS: "pay.jov.hk, secure.jov.hk",
    TRUSTED_HOSTS: "https://www.jov.hk",
  };
  const named = Object.entries(wrong).map(([name, value]) => `  ${name}=${value} (`);
  const message = errorOf(() => read({ ...settings, ...wrong }));
  expect(message.match(/^ {2}\w+=.*? \(/gm)).toEqual(named);

  expect(read(settings)).toMatchObject({ extra: settings, ios: { associatedDomains: ["applinks:www.jov.hk"] } });
  const tried = { SANDBOX: "http://localhost:4000" };
  const { extra, ios } = read(tried);
  expect(extra.URL_APP_INFO_API).toBe("http://localhost:4000/api/app-info");
  // With associated domains, simulators would need a signed app.
  expect(ios.associatedDomains).toBeUndefined();
  expect(() => read({ ...tried, APP_VERSION_ENV: "PROD" })).toThrow(/URL_APP_INFO_API=/);
});

/** Returns the step's error, or "" if it succeeds. */
function errorOf(step: () => unknown): string {
  try {
    step();
    return "";
  } catch (error) {
    return String(error);
  }
}

const IOS = "ios/VimobyJOV";
const WEB_VIEW = "node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview";
const ACTIVITY = "android/app/src/main/java/hk/jov/vimo/MainActivity.kt";
const MANIFEST = "android/app/src/main/AndroidManifest.xml";

test.each([
  ["iOS has the build number", `${IOS}/Info.plist`, /<key>CFBundleVersion<\/key>\s*<string>42</],
  ["Android has the build number", "android/app/build.gradle", /versionCode 42\b/],
  ["iOS can save pictures", `${IOS}/Info.plist`, /NSPhotoLibraryAddUsageDescription<\/key>\s*<string>Save/],
  [
    "iOS asks for permissions in English",
    `${IOS}/Supporting/en.lproj/InfoPlist.strings`,
    /NSFaceIDUsageDescription = "Log in/,
  ],
  [
    "iOS asks for permissions in Chinese",
    `${IOS}/Supporting/zh-Hant.lproj/InfoPlist.strings`,
    /NSFaceIDUsageDescription = "以面容/,
  ],
  [
    "the switch in iOS's settings has an English name",
    `${IOS}/Settings.bundle/en.lproj/Root.strings`,
    /= "Reset app data"/,
  ],
  [
    "push messages use the channel with banners",
    MANIFEST,
    /default_notification_channel_id" android:value="jov-hk-vimo/,
  ],
  ["Android makes no backup of the app's data", MANIFEST, /android:allowBackup="false"/],
  ["Android copies no data to the customer's next phone", MANIFEST, /android:dataExtractionRules="@xml\/no_copies"/],
  [
    "Android doesn't copy the record of requested permissions either",
    "android/app/src/main/res/xml/no_copies.xml",
    /<device-transfer>[^/]*"root"[\s\S]*<exclude domain="sharedpref" path="\."\/>/,
  ],
  ["Android: no advertising id for tracking", MANIFEST, /^(?![\s\S]*AD_ID)/],
  ["iOS: no permission for tracking", `${IOS}/Info.plist`, /^(?![\s\S]*NSUserTracking)/],
  ["Android doesn't request the microphone", MANIFEST, /RECORD_AUDIO" tools:node="remove"/],
  [
    "web pages need the app's permission for the camera",
    `${WEB_VIEW}/RNCWebChromeClient.java`,
    /!mWebView\.mayUseDevices\) {\s*request\.deny/,
  ],
  [
    "Android doesn't open an old link again",
    ACTIVITY,
    /Intent\.ACTION_MAIN\)[\s\S]*super\.onCreate[\s\S]*\n {4}setIntent\(intent\)/,
  ],
  [
    "iOS alerts don't rotate",
    `${IOS}/AppDelegate.swift`,
    /== UIWindow\.Level\.alert\.rawValue \+ 1 {[^}]*\.portrait\s*}[\s\S]*\/\/ Linking API/,
  ],
  [
    "React Native shows iOS alerts at the window level that doesn't rotate",
    "node_modules/react-native/React/CoreModules/RCTAlertController.mm",
    /windowLevel = UIWindowLevelAlert \+ 1;/,
  ],
  [
    "Android doesn't restart the screen when a keyboard wakes up",
    MANIFEST,
    /configChanges="[^"]*\|screenSize\|[^"]*\|navigation\|/,
  ],
  [
    "the end of an Android activity is handled at once",
    "node_modules/expo/android/src/main/java/expo/modules/ReactActivityDelegateWrapper.kt",
    /applicationCoroutineScope\.launch\(start = CoroutineStart\.UNDISPATCHED\)/,
  ],
  ["sounds stop when the app is closed", MANIFEST, /AudioControlsService"[^>]*stopWithTask="true"/],
])("%s", (_what, path, text) => {
  expect(project(path)).toMatch(text);
});

test("patched packages are compiled, even if Expo ships them prebuilt", () => {
  const patches = readdirSync(join(root, "patches")).map((name) => readFileSync(join(root, "patches", name), "utf8"));
  const changed = (folder: string) =>
    patches.flatMap((patch) => new RegExp(`^diff --git a/node_modules/(\\S+?)/${folder}/`, "m").exec(patch)?.[1] ?? []);
  expect(changed("ios").filter((name) => existsSync(join(root, "node_modules", name, "prebuilds")))).toEqual([]);

  const bin = join(root, "node_modules/.bin/expo-modules-autolinking");
  const output = execFileSync(bin, ["resolve", "--json", "--platform", "android"], { cwd: root });
  const { configuration, modules } = JSON.parse(String(output));
  const prebuilt = modules
    .filter(({ projects }: { projects: { publication?: object }[] }) => projects.some((each) => each.publication))
    .map(({ packageName }: { packageName: string }) => packageName);
  expect(changed("android").filter((name) => prebuilt.includes(name))).toEqual(configuration?.buildFromSource);
});

test("packages are compiled for iOS if their prebuilt version lacks privacy manifests, which the App Store requires", () => {
  const bin = join(root, "node_modules/.bin/expo-modules-autolinking");
  const output = execFileSync(bin, ["resolve", "--json", "--platform", "apple"], { cwd: root });
  const { configuration, modules } = JSON.parse(String(output));
  // Prebuilt packages contain neither their own privacy manifest nor those of the libraries inside them.
  const lacking = modules
    .map(({ packageName }: { packageName: string }) => packageName)
    .filter((name: string) => {
      const inPackage = (path: string) => existsSync(join(root, "node_modules", name, path));
      return inPackage("prebuilds") && (inPackage("ios/PrivacyInfo.xcprivacy") || inPackage("prebuilds/spm-deps"));
    });
  expect(lacking).toEqual(configuration?.buildFromSource);
});

interface Linked {
  root: string;
  platforms: { ios?: { podspecPath: string } | null };
}

const autolink = (): [name: string, Linked][] => {
  const bin = join(root, "node_modules/.bin/expo-modules-autolinking");
  const output = execFileSync(bin, ["react-native-config", "--json", "--platform", "ios"], { cwd: root });
  return Object.entries(JSON.parse(String(output)).dependencies);
};

function filesIn(path: string, ending: RegExp): string[] {
  return readdirSync(path, { recursive: true, encoding: "utf8" })
    .filter((name) => ending.test(name) && !/(^|\/)(node_modules|example)\//.test(name))
    .map((name) => join(path, name));
}

test("React Native has the pods that packages depend on", () => {
  // Leaves out these libraries: React Native ships them prebuilt, as a single pod with another name.
  const prebuilt = readdirSync(join(REACT_NATIVE, "third-party-podspecs"));
  const pods = new Set(
    filesIn(REACT_NATIVE, /\.podspec$/)
      .map((path) => path.split("/").at(-1) ?? "")
      .filter((name) => !prebuilt.includes(name))
      .map((name) => name.replace(".podspec", "")),
  );
  expect(pods).toContain("React-Core");
  const missing = autolink().flatMap(([name, { platforms }]) => {
    const podspec = platforms.ios ? readFileSync(platforms.ios.podspecPath, "utf8") : "";
    // Packages that call this function get React Native's pods from it. The pods that they name are for old versions.
    if (podspec.includes("install_modules_dependencies")) return [];
    const asked = [...podspec.matchAll(/dependency\s*\(?\s*["'](R(?:eact|CT)[^"'/]*)/g)].map(([, pod = ""]) => pod);
    return asked.filter((pod) => !pods.has(pod)).map((pod) => `${name} wants ${pod}`);
  });
  expect(missing).toEqual([]);
});

test("the code generator writes the headers that packages include", () => {
  const generated = join(folder, "codegen");
  const script = join(REACT_NATIVE, "scripts/generate-codegen-artifacts.js");
  execFileSync(process.execPath, [script, "-p", root, "-t", "ios", "-o", generated], { cwd: root, stdio: "pipe" });
  const folders = join(generated, "build/generated/ios/ReactCodegen");
  // Lists each header with and without its folder, since includes in quotation marks may omit the folder.
  const names = filesIn(folders, /\.h$/).flatMap((path) => [path.slice(folders.length + 1), basename(path)]);
  const headers = new Set(names);
  expect(headers).toContain("RNCWebViewSpec/RNCWebViewSpec.h");

  const missing = autolink().flatMap(([name, linked]) => {
    if (!linked.platforms.ios) return [];
    const sources = filesIn(linked.root, /\.(h|mm?)$/).filter((path) => !path.includes("/android/"));
    return sources.flatMap((path) =>
      [...readFileSync(path, "utf8").matchAll(/#(?:import|include)\s+[<"]([^>"]*Spec\.h)[>"]/g)]
        .map(([, header = ""]) => header)
        .filter((header) => !headers.has(header) && !existsSync(join(dirname(path), header)))
        .map((header) => `${name} wants ${header}`),
    );
  });
  expect(missing).toEqual([]);
});
