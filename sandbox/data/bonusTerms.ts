// The terms for joining the step bonus, and the alert that customers see if joining fails.
import { pageLink } from "./settings/pageLink";

const termsPageLink = (origin: string, name: string) =>
  pageLink(origin, `wellness/${name}`, { en: "Terms and Conditions", zh: "條款及細則" });

const errorAlert = {
  en: {
    title: "You haven't joined yet",
    content: "Please try again later, or call 2519 0000 and tell us this code.",
    error: "OK",
  },
  zh: {
    title: "您尚未參加",
    content: "請稍後再試，或致電2519 0000並提供以下代碼。",
    error: "確定",
  },
};

export function bonusTerms(origin: string) {
  const plans = { TRELLAN: "trellan-terms", CORVEL: "corvel-terms" };
  const policyTerms = ["LHK", "LMA"].flatMap((entityCode) =>
    Object.entries(plans).map(([plan, page]) => [`${entityCode}_${plan}`, { deepLink: termsPageLink(origin, page) }]),
  );
  const trackerTerms = termsPageLink(origin, "terms");
  return {
    bonusErrorAlert: errorAlert,
    multiPolicyTnc: {
      title: { en: "Step bonus", zh: "步數獎賞" },
      label: { en: "Make your steps count", zh: "開始記錄步數" },
      message: {
        en: "Each policy earns a bonus of its own. Leave out those that you don't want to join with.",
        zh: "每份保單可各自賺取獎賞。如不欲以某份保單參加，請取消剔選。",
      },
      nonJovGoalMessage: {
        en: "You have no policy to join with at the moment. You can follow your steps in Vimo all the same.",
        zh: "您目前沒有可參加計劃的保單，但仍可於 Vimo 查看步數。",
      },
      subtitle: { en: "I have read and accept", zh: "本人已閱讀並接受" },
      jovGoalTnc: Object.fromEntries(policyTerms),
      aktivoTnc: {
        title: { en: "Step tracking", zh: "步數追蹤服務" },
        deepLinks: { en: trackerTerms, zh: trackerTerms },
      },
      submitButton: {
        deepLink: {
          host: "vimo-vhis",
          pathname: "/disclaimer/put",
          query: { policyNumbers: "${policyNumbers}", entityCodes: "${entityCodes}" },
        },
      },
    },
  };
}
