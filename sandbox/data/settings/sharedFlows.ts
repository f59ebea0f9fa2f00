// Services that mostly start with a screen of the app instead of a web page, such as a consent, a list of phone numbers
// or a message to share.
import { featureGroups } from "./featureGroups";
import { productLinks } from "./partners/productSites";

const { policies, claims, medical, wellness } = featureGroups;

const flow = (pathname: string, query: object) => ({ host: "vimo-common", pathname, query });

export const sharedFlows = (origin: string) => {
  const products = productLinks(origin);
  return [
    {
      id: "videoconsultation",
      label: { en: "My Doctor", zh: "我的醫生" },
      iconKey: "policyservice/application-status",
      deepLink: flow("", {
        disclaimer: "teleconsultationRedirect",
        redirectTarget: "vava",
        doctorId: "D-207",
        clinicId: "Wan Chai",
      }),
    },
    {
      id: "stepbonus",
      label: { en: "Step Bonus", zh: "步數獎賞" },
      iconKey: "healthservice/critical-illness-prevention-services",
      featureGroup: wellness,
      deepLink: { host: "aktivo-onboarding", pathname: "/jov-goal" },
    },
    {
      id: "sleepcoach",
      label: { en: "Sleep Coach", zh: "睡眠教練" },
      iconKey: "healthservice/value-added-services",
      featureGroup: wellness,
      deepLink: flow("", { disclaimer: "sleepCoach" }),
    },
    {
      id: "healthterms",
      label: { en: "Health Terms", zh: "健康服務條款" },
      iconKey: "policyservice/my-policy",
      deepLink: flow("/tnc", { disclaimer: "healthServicesTerms" }),
    },
    {
      id: "hotlines",
      groupIds: ["root"],
      label: { en: "All Hotlines", zh: "所有熱線" },
      iconKey: "policyservice/change-contact",
      deepLink: flow("/telList", { disclaimer: "hotlines", moduleTitle: "Services", moduleName: "vimo-insurance" }),
    },
    {
      id: "claimguide",
      label: { en: "Claim Guide", zh: "索償指南" },
      iconKey: "policyservice/claim-history",
      featureGroup: claims,
      deepLink: flow("/open-pdf", {
        pdfUrl: `${origin}/api/public/documents/\${language}/claim-guide.pdf`,
        pdfTitle: { en: "Claim Guide", zh: "索償指南" },
      }),
    },
    {
      id: "invitefriends",
      label: { en: "Invite Friends", zh: "邀請朋友" },
      iconKey: "policyservice/e-registration",
      featureGroup: policies,
      deepLink: flow("/shareTemplate", { templateId: "insuredInvitation" }),
    },
    {
      id: "myclinic",
      label: { en: "My Clinic", zh: "我的診所" },
      iconKey: "policyservice/hospital-search",
      deepLink: { host: "my-clinic", pathname: "/visit", query: { id: "Wan Chai" } },
    },
    {
      id: "findclinic",
      label: { en: "Find a Clinic", zh: "尋找診所" },
      iconKey: "policyservice/china-hospital-search",
      deepLink: { host: "cms-webview", query: { url: "/clinics" } },
    },
    {
      id: "luckydraw",
      label: { en: "Lucky Draw", zh: "幸運大抽獎" },
      iconKey: "healthservice/exclusive-offer",
      featureGroup: wellness,
      deepLink: { host: "vimo-ps-luckydraw", pathname: "/disclaimer" },
    },
    {
      id: "wellnesscard",
      label: { en: "Wellness Card", zh: "康體優惠卡" },
      iconKey: "policyservice/pay-premium",
      featureGroup: wellness,
      deepLink: products.zestraCard,
    },
    {
      id: "lumora",
      label: { en: "Lumora for Women", zh: "瑩嵐女性保障" },
      iconKey: "healthservice/lumora-medical",
      featureGroup: wellness,
      deepLink: products.womenProduct,
    },
  ].map((service) => ({ featureGroup: medical, groupIds: [], ...service }));
};
