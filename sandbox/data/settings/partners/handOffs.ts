// Partners to which the app itself sends the customer's identity, so that they needn't sign in there.
import type { Texts } from "../../configuration";
import { VIDEO_CLINIC_KEY } from "../../serviceSettings";
import { counselling } from "./counselling";
import { healthPlan } from "./healthPlan";
import { picturesOf } from "./hubPartners";

const SERVICES = "/api/partner-services";

/** The only hosts that partners' tokens may come from and be sent to. */
const trustedHosts = (origin: string) => [new URL(origin).hostname];

const counsellor = { en: "Your counsellor", zh: "您的輔導員" };

const theraTalkLink = (origin: string) => ({
  host: "vimo-ps-theratalk",
  pathname: "/thera-talk",
  query: {
    refreshTokenUrl: `${origin}${SERVICES}/exchange/theratalk`,
    url: `${origin}${SERVICES}/entries/theratalk`,
    theraTalkEnv: "sit",
    label: counsellor,
  },
});

const programme = (redirectTarget: string) => ({
  host: "vimo-common",
  pathname: "",
  query: { disclaimer: "healthProgramme", redirectTarget },
});

const healthProgrammeLinks = (origin: string) => ({
  /** `site` and `enrolment` first ask the customer whether they want to leave the app. */
  site: programme("vava"),
  enrolment: programme("mixcare/enrol"),
  app: {
    host: "vimo-ps-cdp",
    pathname: "/cdp",
    query: {
      redirectTarget: "vava",
      refreshTokenUrl: `${origin}${SERVICES}/exchange/{serviceProvider}`,
      url: "vava://appointments",
      downloadUrl: `${origin}/web/en/partners/app-store`,
    },
  },
});

const okLabel: Texts = { en: "OK", zh: "確定" };

export function handOffPartners(origin: string) {
  const plan = healthPlan(origin);
  const links = healthProgrammeLinks(origin);
  return {
    "vimo-ps-theratalk": {
      title: { en: "TheraTalk", zh: "TheraTalk 心理輔導" },
      subtitle: { en: "Talk with a counsellor", zh: "與輔導員傾談" },
      shortDesc: { en: "Three talks a year are free.", zh: "每年三次免費輔導。" },
      ...picturesOf("theratalk"),
      privileges: {
        ...counselling(origin),
        ctaBtnText: { en: "Find a counsellor", zh: "選擇輔導員" },
        ctaBtnOnPressSectionAnchor: undefined,
        deepLink: theraTalkLink(origin),
      },
      trustedHosts: trustedHosts(origin),
    },
    "vimo-ps-cdp": {
      title: { en: "Harbour Health Plan", zh: "海港健康計劃" },
      subtitle: { en: "Check-ups and care", zh: "檢查及護理" },
      shortDesc: { en: "A doctor and a dietitian look after you for a year.", zh: "醫生及營養師全年為您跟進。" },
      ...picturesOf("cdp"),
      ...plan,
      privileges: {
        ...plan.privileges,
        serviceTitle: { en: "Look around first", zh: "先了解服務" },
        serviceCards: [
          {
            iconKey: "policyservice/find-a-doctor",
            title: { en: "The video clinic", zh: "視像診所" },
            desc: { en: "Meet the doctors and dietitians.", zh: "認識醫生及營養師。" },
            buttonText: { en: "Open the site", zh: "開啟網站" },
            deepLink: links.site,
          },
          {
            iconKey: "policyservice/e-registration",
            title: { en: "A free first talk", zh: "免費初步諮詢" },
            desc: { en: "Twenty minutes by phone.", zh: "二十分鐘電話諮詢。" },
            buttonText: { en: "Enrol now", zh: "立即登記" },
            deepLink: links.enrolment,
          },
          {
            iconKey: "policyservice/enrol-event",
            title: { en: "Appointments", zh: "預約" },
            desc: { en: "In the programme's own app.", zh: "於計劃的專屬應用程式辦理。" },
            buttonText: { en: "Open the app", zh: "開啟應用程式" },
            deepLink: links.app,
          },
        ],
      },
      privilegesSpecialStage: {
        ...plan.privilegesSpecialStage,
        C: { ...plan.privilegesSpecialStage.C, deepLink: links.site },
      },
      trustedHosts: trustedHosts(origin),
      errorMessage: {
        tokenFailure: {
          title: { en: "The programme can't be reached", zh: "未能連接健康計劃" },
          content: {
            en: "Please try again in a few minutes. If it happens again, call 2519 0000 and give us the code.",
            zh: "請於數分鐘後再試。如問題持續，請致電2519 0000並提供以下代碼。",
          },
          button: okLabel,
        },
      },
    },
    "vimo-ps-teleconsultation": {
      healsEntry: {
        tokenApiUrl: `${origin}${SERVICES}/video-clinic`,
        homeUrl: `${origin}/web/en/partners/vava`,
        entryApiKey: VIDEO_CLINIC_KEY,
      },
    },
    "vimo-ps-luckydraw": {
      luckydrawTokenEndpoint: { url: `${origin}${SERVICES}/tickets/draw?lang=\${language}` },
      luckydrawLandingEndpoint: {
        deepLink: {
          host: "vimo-webview",
          query: {
            url: `${origin}/web/\${language}/partners/draw`,
            label: { en: "Lucky draw", zh: "幸運大抽獎" },
            method: "POST",
            requestBody: "ticket=${luckydrawToken}",
          },
        },
      },
      luckydrawDisclaimerDeeplink: {
        deepLink: { host: "vimo-common", pathname: "", query: { disclaimer: "luckyDraw" } },
      },
      errorMessage: {
        title: { en: "The draw can't be reached", zh: "未能連接抽獎網站" },
        content: { en: "Your chance isn't lost. Please try again later.", zh: "您的抽獎機會仍然有效，請稍後再試。" },
        button: okLabel,
      },
    },
  };
}
