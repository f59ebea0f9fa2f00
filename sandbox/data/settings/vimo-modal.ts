/*
 * Builds the pop-ups that the app can show, each as a link whose query holds its texts, pictures
 * and buttons. There are two sets: those for the home screen carry a `journeyName` and a
 * `journeyOrder`, while those on request have neither. The customer decides whether the first set
 * is included at all. Buttons and the grey area around a pop-up have separate flags for closing it
 * and for ending its journey, so a pop-up can close now and still come back later.
 */
import type { Customer } from "../customers";
import { type ServiceId, serviceLabel } from "../services";
import { pageLinkTexts } from "./pageLink";
import { profileModals } from "./profileModals";

/**
 * Fills in `origin` and the service's id at once, but leaves `${jovId}` as a placeholder because
 * its dollar sign is escaped. For "healthcheck" the path becomes
 * "services/healthcheck?customer=${jovId}". The title comes from `serviceLabel`, so the page is
 * named like the service's icon.
 */
const servicePage = (origin: string, id: ServiceId) =>
  pageLinkTexts(origin, `services/${id}?customer=\${jovId}`, serviceLabel(id));

/**
 * Wraps a pop-up's content in the link that shows it. The caller's `query` is spread last, so it
 * can replace the defaults, for example with `gaEnabled: false`, but a key called `screenName` in
 * it would also replace the screen chosen by the first argument. The terms of the health services
 * don't use this helper, since they open a screen of "vimo-common".
 */
const overlay = (screenName: string, query: object) => ({
  host: "vimo-modal",
  pathname: "/showModal",
  query: { moduleName: "vimo-modal", screenName, gaEnabled: true, ...query },
});

/** Pop-ups that come after the home screen's own ones, in the order of `journeyOrder`. */
const onHomeScreen = (origin: string) => ({
  freeHealthCheck: overlay("vimo-modal-action-modal", {
    journeyName: "vimo-modal-health-check",
    journeyOrder: 300,
    localImagePath: "/assets/images/standardcheckup.png",
    imageWidth: 96,
    imageHeight: 96,
    titleBoldText: { en: "Your free health check", zh: "您的免費身體檢查" },
    titleAlignment: "center",
    titleMarginTop: 0,
    subtitle: {
      en: "Your plan covers one check-up a year, and this year's is still waiting for you.",
      zh: "您的計劃每年包括一次身體檢查，今年的名額尚未使用。",
    },
    subtitleAlignment: "center",
    subtitleMarginTop: 8,
    numberOfBullets: 3,
    bullet1: { en: "1. Choose one of four centres in Hong Kong and Macau.", zh: "1. 從港澳四間中心選擇一間。" },
    bullet2: { en: "2. Eat nothing for eight hours before.", zh: "2. 檢查前八小時請勿進食。" },
    bullet3: { en: "3. Find your report in the app a week later.", zh: "3. 一星期後於應用程式查閱報告。" },
    blueButtonText: { en: "See what is covered", zh: "查看檢查項目" },
    blueButtonDeeplink: servicePage(origin, "healthcheck"),
    blueButtonIsCallJourneyEnd: true,
    // This button only closes the pop-up, which appears again next time. A press outside the pop-up ends it for good.
    whiteButtonText: { en: "Remind me next time", zh: "下次提醒我" },
    isGrayAreaClose: true,
    isGrayAreaCallJourneyEnd: true,
  }),
  healthServicesTerms: {
    host: "vimo-common",
    pathname: "/tnc",
    query: { disclaimer: "healthServicesTerms", journeyName: "vimo-common-tncModal", journeyOrder: 310 },
  },
  newHealthCard: overlay("vimo-modal-fullscreen-modal", {
    journeyName: "vimo-modal-health-card",
    journeyOrder: 320,
    localImagePath: "images/e-health-card.png",
    titleBoldText: { en: "Leave your card at home", zh: "醫療卡，不用帶" },
    titleAlignment: "center",
    titleMarginTop: 16,
    subtitle: {
      en: "Doctors and hospitals of our network now take the card in your phone. Open it on the home screen before you go in.",
      zh: "網絡醫生及醫院現接受手機內的電子醫療卡。就診前，於主頁開啟即可。",
    },
    subtitleAlignment: "center",
    blueButtonText: { en: "Show me", zh: "了解更多" },
    blueButtonDeeplink: servicePage(origin, "mycards"),
    blueButtonIsCallJourneyEnd: true,
    topRightButtonText: { en: "Skip", zh: "跳過" },
    topRightButtonIsCallJourneyEnd: true,
  }),
  trackerSetup: overlay("vimo-modal-tracker-setup-modal", {
    journeyName: "vimo-modal-tracker-setup",
    journeyOrder: 330,
    isGrayAreaClose: true,
    isGrayAreaCallJourneyEnd: true,
    "config:json": {
      titleImage: "/assets/images/jov_goal_device_connect.png",
      title: { en: "Let your steps count", zh: "開始記錄步數" },
      subtitle: { en: "Three things to do for your bonus.", zh: "三個步驟，賺取步數獎賞。" },
      items: [
        {
          id: "wear",
          image: "images/steps-icon.png",
          desc: { en: "Wear your watch, or carry your phone.", zh: "佩戴手錶或攜帶手機。" },
        },
        {
          id: "connect",
          image: "images/refresh-empty.png",
          desc: { en: "Connect it with the app.", zh: "將裝置連接應用程式。" },
        },
        {
          id: "walk",
          image: "images/icon_heart.png",
          desc: { en: "Walk 9,000 steps on 200 days.", zh: "有200日行足9,000步。" },
        },
      ],
      buttons: [
        {
          id: "more",
          style: "blueButton",
          text: { en: "How the bonus works", zh: "了解步數獎賞" },
          deepLink: "vimo-vhis/rules",
          closeModal: true,
        },
        { id: "later", text: { en: "Later", zh: "稍後" }, closeModal: true },
      ],
    },
  }),
});

/** Pop-ups that open through a link, or when a feature requests them. */
const onRequest = {
  /** Shown before a watch maker's sign-in page opens. `aktivo-onboarding` adds the blue button's link. */
  thirdPartyConfirmation: overlay("vimo-modal-action-modal", {
    titleBoldText: { en: "You're leaving Vimo", zh: "您即將離開 Vimo" },
    subtitle: {
      en: "You sign in on your watch's own site, and what it does with your data is up to its terms. We get your steps from there.",
      zh: "您將於手錶品牌的網站登入，其資料使用以該品牌的條款為準。我們會從該處取得您的步數。",
    },
    blueButtonText: { en: "Go on", zh: "繼續" },
    whiteButtonText: { en: "Cancel", zh: "取消" },
    isGrayAreaClose: true,
  }),
  /** Unlike in the other pop-ups, the white button continues, and the blue one goes back. */
  jovGoalIntroAlertPopup: overlay("vimo-modal-action-modal", {
    titleBoldText: { en: "Leave out a policy?", zh: "部分保單不參加？" },
    subtitle: {
      en: "A policy that hasn't joined earns no bonus for your steps. You can join with it later.",
      zh: "未參加的保單不會因您的步數獲得獎賞。您可稍後再以該保單參加。",
    },
    blueButtonText: { en: "Change my choice", zh: "更改選擇" },
    whiteButtonText: { en: "Go on without it", zh: "繼續" },
  }),
  welcomeBack: overlay("vimo-modal-action-modal", {
    titleBoldText: { en: "Good to see you, ${name}", zh: "${name}，歡迎回來" },
    subtitle: {
      en: "If your address or phone number has changed, call 2519 0000 and we change it at once.",
      zh: "如您的地址或電話號碼有變，請致電2519 0000，我們會即時更新。",
    },
    blueButtonText: { en: "OK", zh: "好" },
    isGrayAreaClose: true,
  }),
};

/**
 * Without `hasAllPopUps` the condition is falsy and its spread adds nothing, which leaves just the
 * pop-ups on request. They stay for every customer because features and links refer to them by
 * name. If a name occurs twice, the later spread wins: `profileModals` over the home screen's set,
 * and `onRequest` over both. A new pop-up therefore needs a name of its own. Its `journeyOrder`
 * places it among the others: 315, for example, would put it between the terms of the health
 * services at 310 and the new health card at 320.
 */
export const modalSettings = (origin: string, customer: Customer) => ({
  modals: { ...(customer.hasAllPopUps && { ...onHomeScreen(origin), ...profileModals }), ...onRequest },
});
