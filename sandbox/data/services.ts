// The services behind the icons of the home screen. Each has a page that tells about it.
import type { Texts } from "./configuration";
import type { StoryName } from "./stories";

export interface Service {
  /** The picture of its page. */
  story: StoryName;
  label: Texts;
  text: Texts;
}

const services = {
  mypolicy: {
    story: "policies",
    label: { en: "My Policy", zh: "我的保單" },
    text: { en: "All your policies and what they cover, in one place.", zh: "集中查閱您的所有保單及保障範圍。" },
  },
  claimsubmit: {
    story: "claim",
    label: { en: "Make a Claim", zh: "申請索償" },
    text: {
      en: "Keep the receipt and the doctor's letter at hand. Claims reach us within 90 days of the treatment, and most are paid within five working days.",
      zh: "請準備收據及醫生證明，並於診治後90日內提交索償。大部分索償會於五個工作天內獲賠付。",
    },
  },
  mycards: {
    story: "healthCard",
    label: { en: "E-Health Card", zh: "電子醫療卡" },
    text: {
      en: "Show your card at any doctor or hospital of our network, and you pay nothing at the counter.",
      zh: "向網絡醫生或醫院出示醫療卡，即可享免找數服務。",
    },
  },
  viewleaflet: {
    story: "leaflet",
    label: { en: "View Leaflet", zh: "查閱宣傳單張" },
    text: {
      en: "What your plan covers and how the step bonus works, on two pages.",
      zh: "兩頁概覽您的計劃保障及步數獎賞詳情。",
    },
  },
  policyrenewal: {
    story: "renewal",
    label: { en: "Renew Policy", zh: "保單續保" },
    text: {
      en: "We write to you 45 days before a policy ends. Pay the premium before that day and your cover goes on without a gap.",
      zh: "我們會於保單期滿前45日通知您。於到期日前繳付保費，保障即可無縫延續。",
    },
  },
  myagents: {
    story: "consultant",
    label: { en: "My Consultant", zh: "我的理財顧問" },
    text: {
      en: "Your consultant knows your policies and calls you back within one working day.",
      zh: "您的理財顧問熟悉您的保單，並會於一個工作天內回覆。",
    },
  },
  webinar: {
    story: "webinar",
    label: { en: "Webinars", zh: "網上講座" },
    text: {
      en: "Doctors, dietitians and trainers speak live on Thursdays at 7 p.m., and answer your questions.",
      zh: "醫生、營養師及教練逢星期四晚上七時直播主講，並即場解答您的問題。",
    },
  },
  seeadoctor: {
    story: "doctorOnline",
    label: { en: "Online Doctor", zh: "視像診症" },
    text: {
      en: "Talk with a doctor by video from 9 a.m. to 9 p.m. The medicine is delivered to your door within four hours.",
      zh: "每日上午九時至晚上九時提供視像診症，藥物於四小時內送抵府上。",
    },
  },
  secondopinion: {
    story: "secondOpinion",
    label: { en: "Second Opinion", zh: "第二醫療意見" },
    text: {
      en: "Specialists abroad look at your diagnosis and your treatment plan, and write to you within ten days.",
      zh: "海外專科醫生會審閱您的診斷及治療方案，並於十日內以書面回覆。",
    },
  },
  mindhealth: {
    story: "mindHealth",
    label: { en: "Mind Health", zh: "心理健康" },
    text: {
      en: "Three talks with a counsellor are free each year. Nobody at your company learns of them.",
      zh: "每年三次免費心理輔導，內容絕對保密，僱主不會知悉。",
    },
  },
  healthcheck: {
    story: "checkUp",
    label: { en: "Health Check", zh: "身體檢查" },
    text: {
      en: "Members save up to 40% on check-ups at twelve centres in Hong Kong and Macau.",
      zh: "會員於港澳十二間體檢中心可享低至六折優惠。",
    },
  },
  nursehotline: {
    story: "nurse",
    label: { en: "Nurse Hotline", zh: "護士熱線" },
    text: {
      en: "Registered nurses answer your questions day and night, in Cantonese, English and Mandarin. Call 2802 0000.",
      zh: "註冊護士日夜為您解答健康疑問，提供廣東話、英語及普通話服務。請致電 2802 0000。",
    },
  },
  maternitycare: {
    story: "maternity",
    label: { en: "Maternity Care", zh: "孕產護理" },
    text: {
      en: "A midwife is by your side from the first scan to the first months with your child.",
      zh: "由首次產檢至寶寶出生後數月，助產士一直陪伴在側。",
    },
  },
} satisfies Record<string, Service>;

export type ServiceId = keyof typeof services;

export const serviceLabel = (id: ServiceId): Texts => services[id].label;

export const findService = (id: string): Service | undefined =>
  Object.hasOwn(services, id) ? services[id as ServiceId] : undefined;
