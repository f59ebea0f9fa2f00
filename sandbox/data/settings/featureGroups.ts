// The tabs of the page that lists all services.

export const featureGroups = {
  policies: { id: "policy-management", label: { en: "My Policies", zh: "保單管理" }, order: 1 },
  claims: { id: "claim-and-pay", label: { en: "Claim & Pay", zh: "索償及繳費" }, order: 2 },
  medical: { id: "medical-support", label: { en: "Medical Support", zh: "醫療支援" }, order: 3 },
  wellness: { id: "zestra-wellness-service", label: { en: "Wellness", zh: "身心健康" }, order: 4 },
  /** For services that have a button elsewhere. The page leaves them out. */
  elsewhere: { id: "elsewhere", label: { en: "More", zh: "其他" }, order: 5, isHidden: true },
};
