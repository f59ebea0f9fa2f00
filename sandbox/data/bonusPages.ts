// Settings of the step bonus: its introduction, the links to its pages, and the terms of the wellness pages.
import type { Texts } from "./configuration";

const introduction = {
  campaignIntro: {
    offerTitle: { en: "Your steps pay off", zh: "步步有賞" },
    trellanProName: { en: "For Step Ahead plans", zh: "適用於「步步安康」計劃" },
    messageLight: {
      en: "Walk {step} steps a day. Your phone or your watch counts them.",
      zh: "每日步行{step}步，由手機或手錶為您記錄。",
    },
    messageBold: {
      en: "{bonus} such days in a policy year earn you a bonus.",
      zh: "保單年度內累積{bonus}日，即可獲得獎賞。",
    },
    buttonGetStart: { en: "Get started", zh: "立即開始" },
    buttonRNR: { en: "How the bonus works", zh: "了解步數獎賞" },
    questionButton: { title: { en: "What is a policy year?", zh: "甚麼是保單年度？" } },
  },
  // `bonusDay` is a number, as in the campaign system's responses.
  campaignIntroData: { step: "9,000", bonusDay: 200 },
  multiplePolicies: {
    welcomeToJovGoal: { en: "Welcome to the step bonus", zh: "歡迎參加步數獎賞" },
    selectPolicy: { en: "Choose a policy", zh: "選擇保單" },
    note: {
      en: "Each policy has a bonus of its own. Tap one to see its days, or to join.",
      zh: "每份保單可各自賺取獎賞。按下保單以查看達標日數或參加計劃。",
    },
  },
};

const wellnessTerms = {
  multiTnc: {
    title: { en: "My wellness", zh: "我的健康" },
    label: { en: "Before your first visit", zh: "首次使用前" },
    message: {
      en: "The wellness pages show your steps and your team's challenges. They have terms of their own.",
      zh: "健康頁面會顯示您的步數及團隊挑戰，並設有獨立條款。",
    },
    checkboxes: [
      {
        tncId: "tivaraTnc",
        label: { en: "I have read and accept the", zh: "本人已閱讀並接受" },
        title: { en: "Terms of the wellness pages", zh: "健康頁面條款" },
        deepLink: { host: "vimo-common", pathname: "/tnc", query: { disclaimer: "tivaraTnc" } },
      },
    ],
    buttons: [
      {
        label: { en: "I agree", zh: "我同意" },
        deepLink: {
          host: "vimo-vhis",
          pathname: "/disclaimer/put",
          query: { isWellness: "true", isRedirectedFromTrackerList: "${isRedirectedFromTrackerList}" },
        },
      },
    ],
  },
};

/**
 * Returns the links to the step bonus's screens and web pages. The web pages open on the programme's own web screen,
 * which also shows documents.
 */
export function bonusLinks(origin: string) {
  const page = (
    name: string,
    label: Texts,
    address: Pick<URL, "host" | "pathname"> = { host: "vhis-webview", pathname: "" },
  ) => ({
    ...address,
    query: {
      url: `${origin}/web/\${language}/step-bonus/${name}`,
      label,
      moduleName: "vimo-vhis",
      screenName: "rulesWebView",
      isHideBottomTabs: "true",
    },
  });
  const policy = "policy={policyNo}&entity={entityCode}";
  const rules = { en: "Step Bonus Rules", zh: "步數獎賞規則" };
  const summary = { en: "My Summary", zh: "我的總結" };
  return {
    "intro-deeplink": { host: "vimo-vhis", pathname: "/intro" },
    // The path is part of `host`, since the rules' button opens this link without `pathname`.
    "multi-policy-tnc-deeplink": { host: "vimo-vhis/multi-policy-tnc", query: { disclaimer: "step-bonus" } },
    "rules-deeplink": page("rules?plans=${ruleType}", rules, { host: "vimo-vhis", pathname: "/rules" }),
    "rules-membership-deeplink": page("policy-year?token=${token}", { en: "Policy Year", zh: "保單年度" }),
    "dashboard-deeplink": page("dashboard?token=${token}", { en: "Step Bonus", zh: "步數獎賞" }),
    "summary-deeplink": page(`summary?${policy}&plan={ruleType}&token=\${token}`, summary),
    "previous-yr-summary-deeplink": page(`summary?${policy}&year={membershipYear}&token=\${token}`, summary),
    "membership-deeplink": page(`membership?${policy}&token=\${token}`, { en: "My Membership", zh: "我的會籍" }),
    "vhis-supprt-deepLink": {
      host: "vimo-common",
      pathname: "/telList",
      query: { disclaimer: "hotlines", moduleTitle: "Step Bonus", moduleName: "vimo-vhis" },
    },
  };
}

export const bonusPages = (origin: string) => ({
  ...introduction,
  ...wellnessTerms,
  trustedHosts: [new URL(origin).hostname],
});
