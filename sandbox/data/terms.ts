// The terms that customers have to accept before they can use the app.
export const TERMS_CHANNEL = "vimo";
export const TERMS_KEY = "VimoTnc2026";

/** The stored value of a customer who has accepted the terms. */
export const acceptedTerms = encodeURI(JSON.stringify({ terms: "Y", news: "N", PIPL: "N" }));

export const termsSettings = (origin: string) => ({
  getCustomerStateUrl: `${origin}/api/customer-state`,
  setCustomerStateUrl: `${origin}/api/customer-state`,
  channel: TERMS_CHANNEL,
  custKey: TERMS_KEY,
  title: { en: "Terms and conditions", zh: "條款及細則" },
  buttonLabel: { en: "Accept", zh: "接受" },
  terms: [
    {
      id: "terms",
      defaultValue: "N",
      labels: [
        { label: { en: "I have read and accept the ", zh: "本人已閱讀並接受" } },
        {
          label: { en: "terms of use and the privacy policy", zh: "使用條款及私隱政策" },
          deepLink: {
            host: "vimo-webview",
            query: {
              url: `${origin}/web/\${language}/terms`,
              label: { en: "Terms of use", zh: "使用條款" },
              isModal: true,
              isHideTopbarBackButton: true,
            },
          },
        },
        { label: { en: ".", zh: "。" } },
      ],
    },
    {
      id: "news",
      optional: true,
      defaultValue: "N",
      labels: [
        {
          label: {
            en: "I would like to hear about offers and health tips. I can change this at any time.",
            zh: "本人希望收到優惠及健康資訊，並可隨時更改此選擇。",
          },
        },
      ],
    },
  ],
});
