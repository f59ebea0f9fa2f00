// The settings until the server has sent some.
import { buildSetting } from "@/platform/device/buildSettings";
import { POLICY_NUMBER_PATTERN } from "@/src/shared/analytics/maskPN";

const screen = (screenPathRegex: string, name: string) => ({
  screenPathRegex,
  screenName: `\${language}/\${device}/${name}`,
});

export const initialConfig = {
  appId: buildSetting("GA_APP_ID"),
  // Web pages report their own views.
  excludedScreenView: ["vimo-webview/vimoWebView$", ".*/webView"],
  maskPnPattern: POLICY_NUMBER_PATTERN,
  screenNameMapping: {
    "(system)": [
      screen("/beforeLogin$", "PreLogin"),
      screen("/supportScreen$", "PreLogin/Enquire"),
      screen("/loading$", "Loading"),
      screen("/requestNotiPermissionScreen$", "RequestNotificationPermission"),
      screen("/requestBioAuthPermissionScreen$", "RequestBioAuthPermission"),
    ],
    "(vimo-login)": [screen("/passcode$", "Passcode")],
  },
};
