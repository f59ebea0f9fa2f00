// Pages that customers read, and often accept, before a service opens. Links name them by these keys.
import type { Customer } from "./customers";
import { healthTerms } from "./healthTerms";
import { phones } from "./phones";
import { pageLink } from "./settings/pageLink";

const terms = (name: string) => ({ host: "vimo-common", pathname: "/tnc", query: { disclaimer: name } });

const accept = (deepLink: object) => ({
  label: { en: "Accept", zh: "接受" },
  saveTncDisclaimerState: true,
  deepLink,
});

export const disclaimers = (origin: string, { jovId }: Customer) => ({
  teleconsultationRedirect: {
    title: { en: "Before you see the doctor", zh: "視像診症須知" },
    message: {
      en: `<p>The consultation is given by our partner, not by JOV. The doctor sees your name, your date of birth and your plan.</p>
<p>In an emergency call <a href="tel:999">999</a>, and don't wait for a video call. What the plan pays is in the <a href="${origin}/api/public/documents/en/video-consultation.pdf">guide</a>.</p>`,
      zh: `<p>診症服務由合作夥伴提供，並非由 JOV 提供。醫生將會查閱您的姓名、出生日期及醫療計劃。</p>
<p>如遇緊急情況，請立即致電<a href="tel:999">999</a>，切勿等候視像診症。賠償範圍請參閱<a href="${origin}/api/public/documents/zh/video-consultation.pdf">服務指南</a>。</p>`,
    },
    tncToggles: [
      {
        tncId: "sharing",
        label: { en: "My data may be shared as set out in the", zh: "本人同意按以下文件所述分享個人資料：" },
        title: { en: "Terms of health services", zh: "健康服務條款" },
        deepLink: terms("healthServicesTerms"),
      },
      {
        tncId: "privacy",
        label: { en: "I have read the", zh: "本人已閱讀" },
        title: { en: "Privacy policy", zh: "私隱政策" },
        deepLink: pageLink(origin, "privacy", { en: "Privacy policy", zh: "私隱政策" }),
      },
    ],
    buttons: [
      accept({
        host: "vimo-ps-teleconsultation",
        pathname: "/heals",
        query: {
          screenName: "healsWebView",
          httpMethod: "POST",
          label: { en: "Video consultation", zh: "視像診症" },
          isHideBottomTabs: true,
          // A path on the partner's site.
          url: "/start",
          redirectUrlList: {
            vava: "/visit?doctor=${doctorId}&clinic=${clinicId}",
            doctors: "/doctors",
          },
        },
      }),
    ],
  },
  vhis: {
    title: { en: "Step bonus", zh: "步數獎賞" },
    header: { en: "Your steps pay off", zh: "步步有賞" },
    description: {
      en: "Walk 9,000 steps on 200 days of a policy year, and get a bonus of 10% or 15% of that year's premium, as your policy says. We count your steps with your phone or your watch.",
      zh: "於保單年度內有200日達到9,000步，即可獲得該年度保費10%或15%的獎賞，以保單為準。步數以手機或手錶記錄。",
    },
    tncCheckboxes: [
      {
        tncId: "bonus",
        label: { en: "I accept how the bonus is worked out", zh: "本人接受獎賞的計算方法" },
        title: { en: "Terms of the step bonus", zh: "步數獎賞條款" },
        deepLink: pageLink(origin, "wellness/bonus-terms", { en: "Terms of the step bonus", zh: "步數獎賞條款" }),
      },
    ],
    buttons: [
      accept(pageLink(origin, "partners/steps", { en: "Step Bonus", zh: "步數獎賞" })),
      {
        label: { en: "Read the leaflet", zh: "閱讀單張" },
        actionType: "pdf",
        deepLink: {
          host: "vimo-common",
          pathname: "/open-pdf",
          query: {
            pdfUrl: `${origin}/api/public/documents/\${language}/step-bonus.pdf`,
            pdfTitle: { en: "Step bonus", zh: "步數獎賞" },
          },
        },
      },
    ],
  },
  /** Terms that customers accept when they open the wellness pages for the first time. */
  tivaraTnc: {
    title: { en: "Terms of the wellness pages", zh: "健康頁面條款" },
    message: {
      en: "<p>The pages are run by our partner, who learns your customer number and your steps.</p><p>Your team sees your steps and your first name. You can leave a team at any time, and your steps leave with you.</p>",
      zh: "<p>健康頁面由合作夥伴營運，對方會獲悉您的客戶編號及步數。</p><p>隊友可看到您的步數及名字。您可隨時退出團隊，步數亦會一併移除。</p>",
    },
    closeButton: { label: { en: "I have read this", zh: "已閱讀" } },
  },
  sleepCoach: {
    title: { en: "Your sleep coach", zh: "睡眠教練" },
    message: {
      en: "<p>The coach is a service of our partner. It gives advice, and doesn't replace a doctor.</p>",
      zh: "<p>睡眠教練由合作夥伴提供，僅供參考，不能取代醫生的專業意見。</p>",
    },
    showOnce: true,
    buttons: [accept(pageLink(origin, "partners/sleep", { en: "Sleep Coach", zh: "睡眠教練" }))],
  },
  healthProgramme: {
    title: { en: "You're leaving JOV", zh: "您即將離開 JOV" },
    message: {
      en: "<p>The programme is run by our partner. So that you needn't log in, we pass on your customer number and your language, and nothing about your health.</p>",
      zh: "<p>計劃由合作夥伴營運。為免您再次登入，我們會提供您的客戶編號及語言，但不會透露任何健康資料。</p>",
    },
    buttons: [
      {
        label: { en: "Go on", zh: "繼續" },
        deepLink: {
          host: "vimo-ps-cdp",
          pathname: "/cdp",
          query: {
            refreshTokenUrl: `${origin}/api/partner-services/exchange/{serviceProvider}`,
            cdpEnv: "sit",
            label: { en: "Health programme", zh: "健康計劃" },
            redirectUrlList: {
              vava: `${origin}/web/\${language}/partners/vava`,
              "mixcare/enrol": `${origin}/api/partner-services/entries/mixcare`,
            },
          },
        },
      },
    ],
  },
  luckyDraw: {
    title: { en: "Lucky draw", zh: "幸運大抽獎" },
    message: {
      en: "<p>Every customer has one chance, until the end of the month. The prizes: three weekends in Coloane and 200 boxes of egg rolls.</p><p>The draw is held by our partner, who learns your customer number only.</p>",
      zh: "<p>每位客戶可參加一次，截止日期為本月底。獎品包括路環週末住宿三份及蛋卷禮盒200份。</p><p>抽獎由合作夥伴舉辦，我們只會提供您的客戶編號。</p>",
    },
    buttons: [
      {
        label: { en: "Take part", zh: "立即參加" },
        deepLink: { host: "vimo-ps-luckydraw", pathname: "/redirect" },
      },
      { label: { en: "Not now", zh: "暫時不要" }, actionType: "closePage" },
    ],
  },
  healthServicesTerms: {
    title: { en: "Terms of health services", zh: "健康服務條款" },
    message: healthTerms,
    closeButton: { label: { en: "I have read this", zh: "已閱讀" } },
  },
  hotlines: {
    title: { en: "We're there for you", zh: "聯絡我們" },
    subTitle: { en: "Press a number to call it.", zh: "按下號碼即可致電。" },
    okButton: { label: { en: "Done", zh: "完成" } },
    bookOnlineButton: { label: { en: "Book online", zh: "網上預約" } },
    bodyContent: [
      {
        label: { en: "Customer service", zh: "客戶服務" },
        value: phones.service.withCode,
        notes: { en: "Every day from 8 a.m. to 10 p.m.", zh: "每日上午8時至晚上10時" },
      },
      {
        label: { en: "Nurses, day and night", zh: "24小時護士熱線" },
        value: phones.nurses.withCode,
        notes: { en: "In Cantonese, English and Mandarin", zh: "提供廣東話、英語及普通話服務" },
      },
      {
        label: { en: "Health checks", zh: "身體檢查" },
        value: phones.checkUps.withCode,
        // Contains the customer's id itself: the app fills in no placeholders in links for the phone's browser.
        link: {
          en: `${origin}/web/en/partners/check-up?customer=${jovId}`,
          zh: `${origin}/web/zh/partners/check-up?customer=${jovId}`,
        },
      },
      {
        label: { en: "Macau", zh: "澳門" },
        value: phones.macau.withCode,
        notes: { en: "Monday to Friday from 9 a.m. to 6 p.m.", zh: "星期一至五上午9時至下午6時" },
      },
      {
        label: { en: "Emergencies abroad", zh: "海外緊急支援" },
        // With "+", the app also shows the country code, which customers need for calls from abroad.
        value: "+852 2861 9200",
        notes: {
          en: "Around the clock. Have your policy number at hand.",
          zh: "全日24小時服務，請準備保單號碼。",
        },
      },
    ],
  },
});
