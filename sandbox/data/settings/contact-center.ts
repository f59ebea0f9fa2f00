export const contactCentreSettings = (origin: string) => ({
  contactCenterDeeplink: {
    host: "vimo-webview",
    query: {
      url: {
        en: `${origin}/web/en/contact?token=\${token}`,
        zh: `${origin}/web/zh/contact?token=\${token}`,
      },
      label: { en: "Contact us", zh: "聯絡我們" },
      "headers.X-Requested-With": "${reqHeaderXRequestedWith}",
    },
  },
  // By this link features and web pages lead there.
  contactCenterDeeplinkAlias: { host: "talk-to-us" },
});
