/*
 * Settings for policies whose entity code starts with "LHK" or "LMA".
 */
import { HIDDEN_RIDER } from "../products";
import { linePages } from "./linePages";

/**
 * The order of these keys becomes the order of `policyCategory`.
 */
const categories = {
  PROTECTION_PRODUCT: { label: { en: "Life & Protection", zh: "人壽及保障" }, icon: "images/health.png" },
  SAVINGS_PRODUCT: { label: { en: "Savings", zh: "儲蓄" }, icon: "images/saving.png" },
  UNIT_LINK_PRODUCT: { label: { en: "Investment", zh: "投資" }, icon: "images/investment.png" },
};

/**
 * The brackets in the pattern matter: without them, "LMA" would match anywhere in the code.
 */
export const lifeSettings = (origin: string) => ({
  filterPolicyListByRegex: { entityCode: "^(LHK|LMA)" },
  policyCategory: Object.entries(categories).map(([category, looks]) => ({ category, ...looks })),
  rider: { label: { en: "Riders", zh: "附加契約" }, icon: "images/icon_shield_2.png" },
  hiddenRiders: [HIDDEN_RIDER],
  ...linePages(origin, "vimo-life", ["mypolicy", "mypolicyjovgoal", "claimsubmit"]),
});
