// Settings for analytics, logs, surveys and A/B tests. They must be complete, since a sign-out deletes the app's
// built-in ones.

const screen = (screenPathRegex: string, name: string) => ({
  screenPathRegex,
  screenName: `\${language}/\${device}/${name}`,
});

/** Each language has its own survey. */
const survey = (id: string) => ({ en: `SI_${id}En`, zh: `SI_${id}Zh` });

export const reportingSettings: Record<string, Record<string, unknown>> = {
  "google-analytics": {
    appId: "sandbox",
    screenNameMapping: {
      "Before login (system)": [
        screen("/beforeLogin$", "PreLogin"),
        screen("/supportScreen$", "PreLogin/Enquire"),
        screen("/loading$", "Loading"),
        screen("/requestNotiPermissionScreen$", "RequestNotificationPermission"),
        screen("/requestBioAuthPermissionScreen$", "RequestBioAuthPermission"),
      ],
      "Sign-in (vimo-login)": [screen("/passcode$", "Passcode")],
      "Home (vimo-home-revamp)": [screen("/home$", "Home")],
    },
    excludedScreenView: ["vimo-webview/vimoWebView$", ".*/webView"],
    maskPnPattern: String.raw`(\d{3}-\d{7})|(\d{8}[A-Z]{2})|([A-Z]{2}\d{6,8})|([A-Z\d]\d{7})`,
  },
  "firebase-ab-test": {},
  "main-log": { logLevel: "info" },
  "main-logger-console": {},
  "main-logger-appinsight": { isLogEnabled: true },
  "qualtrics-analytics": {
    interceptIdMapping: {
      "poc-notification": survey("notification0"),
      "poc-help-us-to-improve": survey("helpToImprove"),
      "poc-five-stars-feedback": survey("fiveStars0000"),
      "profile-feedback": survey("profile000000"),
      "home-five-stars": survey("homeStars0000"),
    },
    // These screens show a survey by themselves, since the customer has just sent a form.
    autoInterceptScreenMapping: {
      "vimo-my-privileges/vimo-my-privileges-lead-generation-success-container": ["poc-help-us-to-improve"],
      "vimo-my-privileges/vimo-my-privileges-meet-our-consultant-success-container": ["poc-help-us-to-improve"],
    },
  },
};
