/*
 * Settings for policies whose entity code starts with "GHK", with the link pages added by
 * `linePages`.
 */
import { linePages } from "./linePages";

/**
 * The `order` values, not the array, put Home before Car. Keys from `linePages` replace equal ones
 * above.
 */
export const giSettings = (origin: string) => ({
  filterPolicyListByRegex: { entityCode: "^GHK" },
  policyCategory: [
    { category: "MOTOR_PRODUCT", order: 2, label: { en: "Car", zh: "汽車" }, icon: "images/car.png" },
    { category: "HOME_PRODUCT", order: 1, label: { en: "Home", zh: "家居" }, icon: "images/home-insurance.png" },
    { category: "TRAVEL_PRODUCT", order: 3, label: { en: "Travel", zh: "旅遊" }, icon: "images/luggage.png" },
  ],
  pncUploadDocUrl: `${origin}/api/claims/pnc/documents`,
  ...linePages(origin, "vimo-gi", ["mypolicy", "mypolicyjovgoal", "claimsubmit", "policyrenewal"]),
});
