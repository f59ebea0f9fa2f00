import { linePages } from "./linePages";

export const giSettings = (origin: string) => ({
  filterPolicyListByRegex: { entityCode: "^GHK" },
  policyCategory: [
    { category: "MOTOR_PRODUCT", order: 2, label: { en: "Car", zh: "汽車" }, icon: "images/car.png" },
    { category: "HOME_PRODUCT", order: 1, label: { en: "Home", zh: "家居" }, icon: "images/home-insurance.png" },
  ],
  pncUploadDocUrl: `${origin}/api/claims/pnc/documents`,
  ...linePages(origin, "vimo-gi", ["mypolicy", "mypolicyjovgoal", "claimsubmit", "policyrenewal"]),
});
