/**
 * Describes the link to the contact page, with one address per language, while the token and the
 * header's value stay in it as placeholders.
 */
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
  // Features and web pages use this short link.
  contactCenterDeeplinkAlias: { host: "talk-to-us" },
});
