// Settings of the activity tracker: its services, links and texts.
import type { Texts } from "../configuration";
import { introductions, joinLink, rulesLink, tutorials } from "../trackerTexts";
import { pageLink } from "./pageLink";

/**
 * The order is English first, then Chinese. Both are plain strings, so the compiler accepts a
 * swapped pair.
 */
const button = (en: string, zh: string): Texts => ({ en, zh });

/** Returns an alert's texts by language. `buttons` has the text of each button, by its key. */
const alertTexts = (title: Texts, content: Texts, buttons: Record<string, Texts>) => {
  // Picks one language out of every text and lays the button texts next to title and content in
  // one flat record. With yesNo and "en" the result has title, content, yes: "Disconnect" and no:
  // "Keep it". The buttons are spread last, so a button with the key title or content would
  // replace that text.
  const inLanguage = (language: keyof Texts) => ({
    title: title[language],
    content: content[language],
    ...Object.fromEntries(Object.entries(buttons).map(([name, text]) => [name, text[language]])),
  });
  // Alerts are keyed by language first and by text second, as in errorAlert.en.title. The texts in
  // trackingSettings are the other way round, as in header.en.
  return { en: inLanguage("en"), zh: inLanguage("zh") };
};

/**
 * Both disconnect alerts share these two buttons, so new wording here reaches both. yes is the
 * answer that disconnects.
 */
const yesNo = { yes: button("Disconnect", "中斷連接"), no: button("Keep it", "保留") };
const toSettings = { ok: button("Open settings", "開啟設定"), close: button("Not now", "稍後") };

/**
 * trackerSettings spreads these into the top level of its result, so their keys must differ from
 * the others there.
 */
const alerts = {
  errorAlert: alertTexts(
    { en: "That didn't work", zh: "未能完成" },
    { en: "Please try again later.", zh: "請稍後再試。" },
    { error: button("OK", "確定") },
  ),
  trackerChangeAlert: alertTexts(
    { en: "Disconnect the watch that is connected now?", zh: "中斷連接目前的手錶？" },
    {
      en: "You can use one watch at a time. The steps that it has counted so far stay yours.",
      zh: "每次只可連接一隻手錶。已記錄的步數會予以保留。",
    },
    yesNo,
  ),
  trackerGoogleFitDisconnectAlert: alertTexts(
    { en: "Disconnect Google Fit?", zh: "中斷連接 Google Fit？" },
    { en: "From now on your phone's steps don't count towards your goals.", zh: "您手機的步數將不再計入目標。" },
    yesNo,
  ),
  redirectSettingAlert: alertTexts(
    { en: "Access to your steps", zh: "讀取您的步數" },
    {
      en: "In Settings, choose Health, then Data Access & Devices, then Vimo. Your steps count while everything is on.",
      zh: "請前往「設定」，選擇「健康」、「資料取用與裝置」，再選擇 Vimo。所有項目均開啟時，您的步數才會計算。",
    },
    toSettings,
  ),
  redirectSettingAlertAndroid: alertTexts(
    { en: "Allow access to your steps", zh: "允許讀取您的步數" },
    {
      en: "Open the app's settings, choose Permissions, and allow Physical activity.",
      zh: "請開啟應用程式設定，選擇「權限」，並允許「體能活動」。",
    },
    toSettings,
  ),
};

/**
 * Holds the part that needs no origin; trackerSettings adds the policy's address in both
 * languages. Prefix, link text and postfix make one sentence, so the English prefix ends with a
 * space before the link, while the Chinese one needs none.
 */
const trackingSettings = {
  headerImage: "/assets/images/jov_goal_device_connect.png",
  header: { en: "Where should your steps come from?", zh: "您想從哪裏記錄步數？" },
  subHeader: { en: "Connect your phone first, then your watch.", zh: "請先連接手機，再連接手錶。" },
  listHeaders: [{ en: "Your watch", zh: "您的手錶" }],
  googleFitRemarkPrefix: {
    en: "Vimo's use of your Google Fit data follows the ",
    zh: "Vimo 使用您的 Google Fit 資料時，會遵守",
  },
  googleAPIUserDataPolicyLinkText: { en: "Google API user data policy", zh: "Google API 用戶資料政策" },
  googleFitRemarkPostfix: { en: ".", zh: "。" },
  buttonText: { en: "Continue", zh: "繼續" },
};

/**
 * Fills in origin at once, but leaves the customer's values as placeholders in the strings.
 * isForTesters only decides aktivoDebugInSetting, which is false unless the caller says otherwise.
 */
export function trackerSettings(origin: string, isForTesters = false) {
  // The backslash keeps ${language} as literal text instead of a value read here, so page("app")
  // ends in /web/${language}/wellness/app. googleAPIUserDataPolicyUrl has an entry per language,
  // so there the placeholder is replaced by en and zh straight away.
  const page = (name: string) => `${origin}/web/\${language}/wellness/${name}`;
  // webApp("home") adds ?page=home&token=${endUserJwt} to the app page, with the token still a
  // placeholder. The target isn't encoded, so it must be a plain word such as create-team.
  const webApp = (target: string) => `${page("app")}?page=${target}&token=\${endUserJwt}`;
  // Only the screen differs between these links. trackerConnectSuccessDeeplink and
  // myWellnessDeeplink both name myWellness, so they lead to the same screen.
  const open = (screenName: string) => ({
    host: "aktivo-onboarding",
    query: { moduleName: "aktivo-onboarding", screenName },
  });
  return {
    getAktivoTokenPath: `${origin}/api/tracker/credentials`,
    aktivoUpdateProfilePath: `${origin}/api/tracker/profile`,
    muleHKLoginPath: `${origin}/api/tracker/wellness/login`,
    muleHKRegistrationPath: `${origin}/api/tracker/wellness/registration`,
    aktivoRevampLink: {
      host: "vimo-webview",
      query: { url: webApp("home"), label: { en: "My Wellness", zh: "我的健康" }, isHideBottomTabs: "true" },
    },
    confidentialityLink: page("confidentiality"),
    challengeNewLink: webApp("challenges"),
    challengeNewCreateTeamLink: webApp("create-team"),
    challengeNewJoinTeamLink: webApp("join-team"),
    challengeNewJoinChallengeLink: webApp("join-challenge"),
    challengeNewViewRankingLink: webApp("ranking"),
    challengeNewTeamChallengeTrackerDialogLink: webApp("team-trackers"),
    aktivoDeepLink: "vivuzizersit://aktivo-onboarding",
    deeplinks: {
      aktivoTncDeeplink: joinLink,
      myWellnessRuleDeeplink: pageLink(origin, "wellness/rules", { en: "How It Works", zh: "運作方式" }),
      jovGoalRuleDeeplink: rulesLink,
      agreeTncDeeplink: pageLink(origin, "wellness/terms?policies=${policyNumbers}&entities=${entityCodes}", {
        en: "Tracker Terms",
        zh: "追蹤服務條款",
      }),
      trackerConnectSuccessDeeplink: open("myWellness"),
      myWellnessDeeplink: open("myWellness"),
      jovGoalDeeplink: { host: "vimo-vhis", pathname: "/trigger-vhis" },
      activitySummaryDeeplink: open("activitySummary"),
      myChallengeDeeplink: open("challengeNew"),
    },
    ...alerts,
    tracker: {
      apple: { title: { en: "Apple Health", zh: "Apple 健康" } },
      google: { title: { en: "Google Fit", zh: "Google Fit" } },
      fitbit: { title: { en: "Fitbit", zh: "Fitbit" } },
      garmin: { title: { en: "Garmin", zh: "Garmin" } },
    },
    trackingSettings: {
      ...trackingSettings,
      googleAPIUserDataPolicyUrl: {
        en: page("google-data").replace("${language}", "en"),
        zh: page("google-data").replace("${language}", "zh"),
      },
    },
    trackerTutorials: tutorials,
    trackerTutorialConfig: {
      skipLabel: { en: "Done this before?", zh: "已經完成設定？" },
      skipBtn: { en: "Skip", zh: "跳過" },
      setupBtn: { en: "Connect now", zh: "立即連接" },
    },
    introModal: introductions,
    googleFitCloudSyncEnabled: true,
    aktivoDebugInSetting: isForTesters,
    // Opens in the phone's browser: this partner doesn't allow a sign-in on pages inside an app.
    trackerRedirectInNewTabRegex: ["/partners/trackers/garmin"],
  };
}
