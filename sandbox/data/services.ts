// The services behind the icons of the home screen. Each has a page that describes the service and opens it.
import type { Texts } from "./configuration";
import { phones } from "./phones";
import type { PageButton, SitePage } from "./sitePage";

interface Service extends Omit<SitePage, "title"> {
  label: Texts;
}

/** Returns a button that opens the list of policies for this service. */
const choosePolicy = (id: string, en: string, zh: string): PageButton => ({
  label: { en, zh },
  to: `vimo-home/mypolicy?id=${id}`,
});

const call = ({ link, number }: { link: string; number: string }): PageButton => ({
  label: { en: `Call ${number}`, zh: `致電${number}` },
  to: link,
});

const services = {
  mypolicy: {
    illustration: "policies",
    label: { en: "My Policy", zh: "我的保單" },
    text: { en: "All your policies and what they cover, in one place.", zh: "集中查閱您的所有保單及保障範圍。" },
    buttons: [choosePolicy("mypolicy", "Show my policies", "查看我的保單")],
  },
  claimsubmit: {
    illustration: "claim",
    label: { en: "Make a Claim", zh: "申請索償" },
    text: {
      en: "Keep the receipt and the doctor's letter at hand. Claims reach us within 90 days of the treatment, and most are paid within five working days.",
      zh: "請準備收據及醫生證明，並於診治後90日內提交索償。大部分索償會於五個工作天內獲賠付。",
    },
    buttons: [choosePolicy("claimsubmit", "Make a claim", "申請索償")],
  },
  mycards: {
    illustration: "healthCard",
    label: { en: "E-Health Card", zh: "電子醫療卡" },
    text: {
      en: "Show your card at any doctor or hospital of our network, and you pay nothing at the counter.",
      zh: "向網絡醫生或醫院出示醫療卡，即可享免找數服務。",
    },
    buttons: [
      choosePolicy("mycards", "Show my card", "出示醫療卡"),
      { label: { en: "Find a clinic", zh: "尋找診所" }, to: "/clinics" },
    ],
  },
  viewleaflet: {
    illustration: "leaflet",
    label: { en: "View Leaflet", zh: "查閱宣傳單張" },
    text: {
      en: "What your plan covers and how the step bonus works, on two pages.",
      zh: "兩頁概覽您的計劃保障及步數獎賞詳情。",
    },
    buttons: [{ label: { en: "Choose a leaflet", zh: "選擇單張" }, to: "vimo-home/viewleaflet" }],
  },
  policyrenewal: {
    illustration: "renewal",
    label: { en: "Renew Policy", zh: "保單續保" },
    text: {
      en: "We write to you 45 days before a policy ends. Renew it before that day, and your cover goes on without a gap.",
      zh: "我們會於保單期滿前45日通知您。於到期日前續保，保障即可無縫延續。",
    },
    buttons: [choosePolicy("policyrenewal", "Renew a policy", "立即續保")],
  },
  myagents: {
    illustration: "consultant",
    label: { en: "My Consultant", zh: "我的理財顧問" },
    text: {
      en: "Fanny Leung has looked after our customers since 2016, and knows your policies.",
      zh: "梁詠芬自2016年起服務客戶，熟悉您的每份保單。",
    },
    form: "call",
    buttons: [call({ link: "tel:+85261230016", number: "6123 0016" })],
  },
  webinar: {
    illustration: "webinar",
    label: { en: "Webinars", zh: "網上講座" },
    text: {
      en: "Doctors, dietitians and trainers speak live on Thursdays at 7 p.m., and answer your questions.",
      zh: "醫生、營養師及教練逢星期四晚上七時直播主講，並即場解答您的問題。",
    },
    buttons: [{ label: { en: "See the dates", zh: "查看日期" }, to: "vimo-webinar/landing" }],
  },
  seeadoctor: {
    illustration: "doctorOnline",
    label: { en: "Online Doctor", zh: "視像診症" },
    text: {
      en: "Talk with a doctor by video from 9 a.m. to 9 p.m. The medicine is delivered to your door within four hours.",
      zh: "每日上午九時至晚上九時提供視像診症，藥物於四小時內送抵府上。",
    },
    buttons: [
      {
        label: { en: "See a doctor", zh: "立即診症" },
        to: "vimo-common?disclaimer=teleconsultationRedirect&redirectTarget=doctors",
      },
    ],
  },
  secondopinion: {
    illustration: "secondOpinion",
    label: { en: "Second Opinion", zh: "第二醫療意見" },
    text: {
      en: "Specialists abroad look at your diagnosis and your treatment plan, and write to you within ten days.",
      zh: "海外專科醫生會審閱您的診斷及治療方案，並於十日內以書面回覆。",
    },
    form: "second-opinion",
  },
  mindhealth: {
    illustration: "mindHealth",
    label: { en: "Mind Health", zh: "心理健康" },
    text: {
      en: "Your employer chooses which of these services come with your plan. Ask your HR department, or us.",
      zh: "您的計劃包括哪些服務，由僱主決定。歡迎向公司人事部或我們查詢。",
    },
    buttons: [call(phones.groupMedical)],
  },
  healthcheck: {
    illustration: "checkUp",
    label: { en: "Health Check", zh: "身體檢查" },
    text: {
      en: "Your yearly check-up is free if your medical plan covers it. Members save up to 40% on all others, at four centres in Hong Kong and Macau.",
      zh: "如您的醫療計劃包括年度身體檢查，費用全免。會員於港澳四間中心接受其他體檢，可享低至六折優惠。",
    },
    points: [
      { en: "Blood, heart, liver and kidneys", zh: "血液、心臟、肝臟及腎臟檢查" },
      { en: "Eyes and ears", zh: "視力及聽力檢查" },
      { en: "A talk with the doctor about the results", zh: "醫生講解報告" },
    ],
    buttons: [{ label: { en: "Book a check-up", zh: "預約體檢" }, to: "/partners/check-up" }],
  },
  nursehotline: {
    illustration: "nurse",
    label: { en: "Nurse Hotline", zh: "護士熱線" },
    text: {
      en: "Registered nurses answer your questions day and night, in Cantonese, English and Mandarin.",
      zh: "註冊護士日夜為您解答健康疑問，提供廣東話、英語及普通話服務。",
    },
    buttons: [call(phones.nurses)],
  },
  /** This service's icon opens the partner's page in the app, not the page described here. */
  maternitycare: {
    illustration: "maternity",
    label: { en: "Fertility Solution", zh: "生育方案" },
    text: {
      en: "A nurse is by your side from the first check-up to the birth of your child.",
      zh: "由首次檢查至寶寶出生，護士一直陪伴在側。",
    },
    buttons: [{ label: { en: "Book a visit", zh: "預約就診" }, to: "/partners/fertility" }],
  },
} satisfies Record<string, Service>;

export type ServiceId = keyof typeof services;

export const serviceLabel = (id: ServiceId): Texts => services[id].label;

export const findService = (id: string): Service | undefined =>
  Object.hasOwn(services, id) ? services[id as ServiceId] : undefined;
