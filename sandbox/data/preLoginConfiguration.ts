// The public configuration, which the app loads before the sign-in.
import type { AppInfo, ModuleConfig } from "./configuration";
import { reportingSettings } from "./reportingSettings";
import { serviceSettings } from "./serviceSettings";
import { contentSettings } from "./settings/vimo-cms";
import { publicAliases } from "./settings/vimo-deeplink-mapping";
import { settingsScreenSettings } from "./settings/vimo-profile";
import { publicWebinarSettings } from "./settings/vimo-webinar";
import { termsSettings } from "./terms";

const swiper = [
  {
    image: "images/insurance-services.png",
    text: { en: "All your cover in one place", zh: "所有保障，一目了然" },
    subText: { en: "See your policies, benefits and documents.", zh: "隨時查閱保單、保障及文件。" },
  },
  {
    image: "images/health-medical.png",
    text: { en: "Claim within minutes", zh: "數分鐘完成索償" },
    subText: { en: "Take a photo of the receipt and send it.", zh: "拍下收據，即可提交。" },
  },
  {
    image: "images/chat-services.png",
    text: { en: "Help around the clock", zh: "全天候支援" },
    subText: { en: "Ask Vimo, or talk with one of our people.", zh: "向 Vimo 查詢，或與客戶服務主任對話。" },
  },
];

/**
 * The backslash in `\${language}` keeps the placeholder as literal text in the address, whereas
 * `${origin}` is filled in here. The address of the sign-in button contains "/sign-in?", the value
 * of `gaConfigClient`. That of the registration button has "/sign-in/registration?" and so doesn't
 * match.
 */
const loginSettings = (origin: string) => ({
  userConfigApiUrl: `${origin}/api/user-config`,
  // If a page's address contains this, the back button closes the sign-in.
  gaConfigClient: "/sign-in?",
  localAuth: {
    timeout: 300,
    passcode: { maxRetry: 5 },
    loginLogApiUrl: `${origin}/api/login-log`,
    loginLogApiKey: "sandbox-key",
  },
  ui: {
    mainScreen: {
      signInButton: { url: `${origin}/sign-in?lang=\${language}` },
      signUpButton: { url: `${origin}/sign-in/registration?lang=\${language}` },
      swiper,
    },
  },
});

/**
 * Combines the settings of the separate modules into one answer, with every address built on
 * `origin`. That must be an absolute URL, since `new URL` throws otherwise. The entry point also
 * goes into the version: the default gives "sandbox.system.4", and another module gives another
 * version.
 */
export function preLoginConfiguration(
  origin: string,
  entryPoint: ModuleConfig["entryPoint"] = { module: "system" },
): AppInfo {
  // Takes just these three modules from the service settings, so whatever else that function
  // returns stays out of the public configuration.
  const { system, "vimo-webview": webView, "vimo-login": tokens } = serviceSettings(origin);
  // In each spread, later properties win: `loginSettings` replaces fields of the same name in
  // `tokens`, and the modules named after `reportingSettings` replace any it brings along.
  // `hostname` leaves out the port, so an origin on localhost with port 3000 yields "localhost".
  return {
    appVersion: {},
    systemStatus: {},
    moduleConfig: {
      version: `sandbox.${entryPoint.module}.4`,
      status: "VALID",
      entryPoint,
      modules: {
        system: { ...system, reqHeaderXRequestedWith: "hk.jov.vimo" },
        ...reportingSettings,
        "vimo-webview": { ...webView, trustedHosts: [new URL(origin).hostname] },
        "vimo-login": { ...tokens, ...loginSettings(origin) },
        "vimo-tnc": termsSettings(origin),
        "vimo-profile": settingsScreenSettings(origin),
        "vimo-deeplink-mapping": publicAliases(origin),
        "vimo-cms": contentSettings(origin),
        "vimo-webinar": publicWebinarSettings(origin),
      },
    },
  };
}
