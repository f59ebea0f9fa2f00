// Pop-ups about the customer's own details. The app decides when to show them.

const action = (name: string) => `app/vimo-customer-profile/actions/modalAction/${name}`;

const overlay = (query: object) => ({
  host: "vimo-modal",
  pathname: "/showModal",
  query: {
    moduleName: "vimo-modal",
    screenName: "vimo-modal-action-modal",
    gaEnabled: true,
    titleAlignment: "center",
    titleMarginTop: 0,
    subtitleAlignment: "center",
    subtitleMarginTop: 8,
    imageWidth: 96,
    imageHeight: 96,
    blueButtonIsCallJourneyEnd: true,
    whiteButtonIsCallJourneyEnd: true,
    ...query,
  },
});

const ownLink = (path: string) => `vimo-customer-profile/${path}`;

export const profileModals = {
  insuredLoginInvitation: overlay({
    journeyName: "vimo-modal-insured-invitation",
    journeyOrder: 340,
    isFetchDataRequired: true,
    localImagePath: "/assets/images/family-consuelling.png",
    titleBoldText: { en: "Invite the people you insure", zh: "邀請您的受保人" },
    subtitle: {
      en: "They can see their own cover in the app, as soon as you allow it.",
      zh: "經您授權後，他們即可於應用程式查閱自己的保障。",
    },
    blueButtonText: { en: "Give access", zh: "授權查閱" },
    blueButtonDeeplink: ownLink("insured-access"),
    whiteButtonText: { en: "Don't show again", zh: "不再顯示" },
    whiteButtonAction: action("INSURED_MODAL_NOT_SHOW_AGAIN"),
  }),
  eRegistrationHomePopup: overlay({
    journeyName: "vimo-modal-e-registration",
    journeyOrder: 350,
    isFetchDataRequired: true,
    localImagePath: "images/cic_subscribe_latest_news.png",
    titleBoldText: { en: "Get your letters by e-mail", zh: "以電郵收取信件" },
    subtitle: {
      en: "Policy documents reach you at once, and you'll find them all in one place.",
      zh: "即時收取保單文件，並可隨時集中查閱。",
    },
    blueButtonText: { en: "Change contact details", zh: "更改聯絡資料" },
    blueButtonDeeplink: ownLink("change-contact"),
    whiteButtonText: { en: "Not now", zh: "稍後再說" },
  }),
  profileUpdateReminderPopup: overlay({
    journeyName: "profileUpdateReminderPopup",
    localImagePath: "images/cic_changed_contact.png",
    titleBoldText: { en: "Are your details still right?", zh: "您的資料是否仍然正確？" },
    subtitle: {
      en: "We reach you about this policy by e-mail and phone. It takes a minute to check them.",
      zh: "我們會以電郵及電話聯絡您處理此保單。只需一分鐘，即可核對資料。",
    },
    blueButtonText: { en: "Check my details", zh: "核對資料" },
    blueButtonDeeplink: ownLink("change-contact"),
    blueButtonAction: action("POPUP_INCREASE_CLICK_COUNT"),
    whiteButtonText: { en: "Later", zh: "稍後" },
    whiteButtonAction: action("POPUP_INCREASE_CLICK_COUNT"),
  }),
};
