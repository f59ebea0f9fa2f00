/**
 * Lists one web page as a feature, with language and customer id left as placeholders.
 */
export const findMyPolicySettings = (origin: string) => ({
  findMyPolicyDeepLink: "find-my-policy",
  ui: {
    featureList: [
      {
        id: "findmypolicy",
        url: `${origin}/web/\${language}/find-my-policy?customer=\${jovId}`,
        label: { en: "Find My Policy", zh: "尋找我的保單" },
      },
    ],
  },
});
