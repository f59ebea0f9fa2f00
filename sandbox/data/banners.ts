// Banners for the insurer's own services, on the pages of a group policy.
import { dayFromNow } from "../days";
import type { Texts } from "./configuration";
import { picture } from "./content/document";
import type { Policy } from "./policy";
import { type ServiceId, serviceLabel } from "./services";

type Language = "en" | "zh";

interface Banner {
  /** The banner's place on the page. */
  featureId: string;
  text?: Texts;
  title?: Texts;
  description?: Texts;
  ctaButtonText?: Texts;
  closeText?: Texts;
  backgroundColor?: string;
  hasPicture?: boolean;
  /** The service whose page the banner opens, on the insurer's site. */
  service: ServiceId;
}

const more = { en: "Read more", zh: "了解更多" };
const close = { en: "Not now", zh: "稍後再說" };

/** By page. The service sends all banners of a page, even those that only web pages show. */
const banners: Record<string, readonly Banner[]> = {
  policyDetails: [
    { featureId: "policyDetails-static", text: { en: "For web pages", zh: "供網頁使用" }, service: "seeadoctor" },
    {
      featureId: "policyDetails-floating",
      text: { en: "See a doctor online, from 9 a.m. to 9 p.m.", zh: "視像診症，早九晚九隨時預約" },
      backgroundColor: "#00808a",
      service: "seeadoctor",
    },
  ],
  checkCoverage: [
    {
      featureId: "checkCoverage-floating",
      text: { en: "A second opinion from abroad is free", zh: "免費獲取海外第二醫療意見" },
      backgroundColor: "#00808a",
      service: "secondopinion",
    },
  ],
  claimHistory: [
    {
      featureId: "claimHistory-overlay",
      title: { en: "Skip the claim", zh: "免卻索償手續" },
      description: {
        en: "With your E-Health Card you pay nothing at our network doctors.",
        zh: "向網絡醫生出示電子醫療卡，即可享免找數服務。",
      },
      ctaButtonText: more,
      hasPicture: true,
      service: "mycards",
    },
    {
      featureId: "claimHistory-speech",
      description: { en: "Do you have questions about your treatment?", zh: "對治療有疑問？" },
      ctaButtonText: { en: "Call a nurse", zh: "致電護士" },
      closeText: close,
      service: "nursehotline",
    },
  ],
  claimSubmission: [
    {
      featureId: "claimSubmission-static",
      text: { en: "Get well soon, and ask a dietitian live online", zh: "早日康復！營養師網上直播，為您解答疑問" },
      ctaButtonText: more,
      hasPicture: true,
      service: "webinar",
    },
  ],
  webinar: [
    {
      featureId: "webinar",
      description: {
        en: "See you on Thursday! A health check goes well with it.",
        zh: "星期四見！不妨同時預約身體檢查。",
      },
      ctaButtonText: more,
      closeText: close,
      service: "healthcheck",
    },
  ],
};

/** Returns a date such as "20270131". */
const day = (daysFromNow: number) => dayFromNow(daysFromNow).replaceAll("-", "");

const POLICY_WITHOUT_BANNERS = "EB067890";

/** Returns the service's response. The app can ignore its dates: the service sends only current banners. */
export function bannersFor(page: string, policy: Policy | undefined, language: Language, origin: string): object {
  const found = Object.hasOwn(banners, page) ? banners[page] : undefined;
  if (!found || !policy || policy.policyNumber === POLICY_WITHOUT_BANNERS) return [];
  const items = found.map(({ featureId, backgroundColor, hasPicture, service, ...texts }) => ({
    startDate: day(-30),
    endDate: day(30),
    content: {
      featureId,
      backgroundColor,
      ...Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[language]])),
      ...(hasPicture && { uploadIcon: { desktop: { src: picture("checkUp", "wide", origin).src } } }),
      headerTitle: serviceLabel(service)[language],
      landingUrl: `${origin}/web/${language}/services/${service}?customer=\${jovId}`,
    },
  }));
  const { policyNumber, certificateNumber, dependentNumber, entityCode } = policy;
  const entries = [{ profile: "EB-Whitelist" }, { items }];
  const own = { featureName: page, banners: entries };
  return {
    retrieveBannerResponse: {
      policies: [{ policyNumber, certificateNumber, dependentNumber, entityCode, banners: own }],
    },
  };
}
