// The mind-health page, which lists the partners' cards.

/** The partner for each service in the customer's record. */
const featuresMapping = {
  moodgym: "vimo-ps-moodgym",
  oxfordvr: "vimo-ps-oxford-vr",
  stresscare: "vimo-ps-stress-care",
  mindcourse: "vimo-ps-mental-health-guru",
  quietminutes: "vimo-ps-smiling-mind",
  theratalk: "vimo-ps-theratalk",
  healthprogramme: "vimo-ps-cdp",
  meditation: "vimo-ps-meditation",
  stories: "vimo-ps-storytaler",
};

export type HubFeature = keyof typeof featuresMapping;

/** Some customers see these partners, but can't use them. */
const locked = ["moodgymDISABLED", "mindcourseDISABLED", "stresscareDISABLED"];

export const hubFeatures = [...Object.keys(featuresMapping), ...locked].map((id) => ({ id, visible: true }));

export const eHubSettings = {
  mindhealth: {
    title: { en: "Mind Health", zh: "心理健康" },
    arrow: { text: { en: "Choose what does you good", zh: "選擇適合您的服務" }, image: "images/ehub-arrow.png" },
    banner: {
      title: { en: "For your body and your mind", zh: "關顧身心健康" },
      desc: {
        en: "Our partners know you already: you need no further account, and as a customer you pay nothing or less.",
        zh: "您無須另開賬戶，並可免費或以優惠價享用合作夥伴的服務。",
      },
      smallViewPointImage: "images/ehub-banner.png",
    },
    featuresMapping,
  },
};
