// Texts of the tracker: its introductions, and the steps to connect each source.
import type { Texts } from "./configuration";

const step = (heading: Texts, content: Texts) => ({ heading, content });

const seeSteps = step(
  { en: "Come back for your steps", zh: "回來查看步數" },
  {
    en: "They are on your wellness page, and new ones follow whenever you open Vimo.",
    zh: "步數會顯示於健康頁面；每次開啟 Vimo，都會更新最新步數。",
  },
);

const watch = (name: string, appName: string) => ({
  header: { en: `Connect ${name}`, zh: `連接 ${name}` },
  readCustStateKey: `tracker-tutorial-${name.toLowerCase()}`,
  steps: [
    step(
      { en: "Wear your watch", zh: "佩戴手錶" },
      {
        en: `Make sure that it has sent its steps to the ${appName} app today.`,
        zh: `請確保手錶今天已將步數同步至 ${appName} 應用程式。`,
      },
    ),
    step(
      { en: `Sign in to ${name}`, zh: `登入 ${name}` },
      {
        en: `On ${name}'s page, allow it to share your steps. Vimo sees nothing else.`,
        zh: `於 ${name} 的頁面允許分享您的步數。Vimo 不會讀取其他資料。`,
      },
    ),
    seeSteps,
  ],
});

export const tutorials = {
  AppleHealth: {
    header: { en: "Connect Apple Health", zh: "連接 Apple 健康" },
    readCustStateKey: "tracker-tutorial-applehealth",
    videoId: { en: "apple-health-en", zh: "apple-health-zh" },
    notes: {
      en: "Your iPhone counts your steps already. It takes a minute to let them count here.",
      zh: "您的 iPhone 已在記錄步數，只需一分鐘即可連接。",
    },
    steps: [
      step(
        { en: "Answer two questions", zh: "回答兩個問題" },
        {
          en: "Your phone asks whether Vimo may read your steps and your fitness activity. Allow both.",
          zh: "手機會詢問是否允許 Vimo 讀取步數及健身活動，請選擇允許。",
        },
      ),
      seeSteps,
    ],
  },
  GoogleFit: {
    header: { en: "Connect Google Fit", zh: "連接 Google Fit" },
    readCustStateKey: "tracker-tutorial-googlefit",
    steps: [
      step(
        { en: "Allow physical activity", zh: "允許體能活動" },
        { en: "Your phone asks for it once.", zh: "手機只會詢問一次。" },
      ),
      step(
        { en: "Choose your Google account", zh: "選擇 Google 賬戶" },
        { en: "Take the one that you use with Google Fit.", zh: "請選擇您用於 Google Fit 的賬戶。" },
      ),
      seeSteps,
    ],
  },
  GoogleFitCloud: {
    trackerSyncPage: {
      image: "images/googleFitSyncTrackSSO.png",
      title: { en: "Link your Google account, too", zh: "同時連結您的 Google 賬戶" },
      content: {
        en: "Then the steps of all your devices count, also when your phone stays at home.",
        zh: "即使沒帶手機，所有裝置的步數亦會計算。",
      },
      ctaButtonTitle: { en: "Link account", zh: "連結賬戶" },
    },
  },
  Fitbit: { ...watch("Fitbit", "Fitbit"), thirdPartyAlertEnabled: true },
  Garmin: watch("Garmin", "Garmin Connect"),
};

const steps = {
  image: "images/trackerIntroSteps.png",
  title: { en: "Every step counts", zh: "每一步都算數" },
  content: {
    en: "Connect your phone or your watch, and see on one page how much you move.",
    zh: "連接手機或手錶，隨時查看您的活動量。",
  },
};
const bonus = {
  image: "images/trackerIntroBonus.png",
  beforeTitle: { en: "For Step Ahead plans", zh: "適用於「步步安康」計劃" },
  title: { en: "Your steps pay off", zh: "步步有賞" },
  subtitle: { en: "9,000 steps a day", zh: "每日9,000步" },
  content: {
    en: "Reach the goal on 200 days of a policy year, and your plan pays you a bonus.",
    zh: "於保單年度內達標200日，即可獲得獎賞。",
  },
};

export const rulesLink = { host: "vimo-vhis", pathname: "/rules" };
/** Opens the terms of the policies and of the tracker. */
export const joinLink = { host: "vimo-vhis", pathname: "/multi-policy-tnc", query: { disclaimer: "step-bonus" } };

const terms = { buttonOneText: { en: "Get started", zh: "立即開始" }, buttonOneDeeplink: joinLink };
const rules = { buttonTwoText: { en: "How the bonus works", zh: "了解步數獎賞" }, buttonTwoDeeplink: rulesLink };

/**
 * Introductions for customers who still have to accept terms. `jovGoalExistsUser` is for those who lack only the
 * tracker's terms, and `wellnessCompanionUser` for those without a policy in the programme.
 */
export const introductions = {
  jovGoalNewUser: { sections: [steps, bonus], ...terms, ...rules },
  jovGoalExistsUser: {
    sections: [{ ...steps, beforeTitle: { en: "You have joined the step bonus", zh: "您已參加步數獎賞" } }],
    ...terms,
  },
  wellnessCompanionUser: { sections: [steps], ...terms },
};
