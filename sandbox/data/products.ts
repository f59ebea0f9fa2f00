// The insurer's products. Policies get their fields from them.
import type { Policy, Rider } from "./policy";

/**
 * Only the company and the name are required. `policy()` spreads a product over its defaults and
 * the policy's details over the product, so a field set here beats the default and yields to the
 * details. Even an explicit undefined in the details wins, which is how some policies lose their
 * category.
 */
export type Product = Pick<Policy, "entityCode" | "policyName"> & Partial<Policy>;

/** The premium waiver. Customers don't see it in their list of riders. */
export const HIDDEN_RIDER = "WOP1";

/**
 * The only rider here with the coverage flag "Y". Policy 501-2345678 has "N" for its base plan and
 * carries this rider between two others whose flag is "N".
 */
export const hospitalCash: Rider = {
  planCode: "HCB2",
  planName: { en: "Hospital Cash Benefit", zh: "住院現金保障" },
  isRiderPlanCheckCoverageFlag: "Y",
};
export const accident: Rider = {
  planCode: "ADB1",
  planName: { en: "Accidental Death Benefit", zh: "意外身故保障" },
  isRiderPlanCheckCoverageFlag: "N",
};
/**
 * Takes its code from `HIDDEN_RIDER`, so the rider and the code to hide can't drift apart.
 */
export const waiver: Rider = {
  planCode: HIDDEN_RIDER,
  planName: { en: "Waiver of Premium", zh: "豁免保費" },
  isRiderPlanCheckCoverageFlag: "N",
};

/**
 * Members don't own a group policy, so `partyRoleCd` replaces the default of owner and insured.
 * The dependent number "00" matches the first person in the policies' `insured` lists. Certificate
 * numbers differ by member, so each policy adds its own.
 */
export const groupMedical = {
  entityCode: "DOD",
  policyName: { en: "Hong Kong Group Medical Plan", zh: "香港團體醫療計劃" },
  policyCategory: "Group Medical Plan",
  companyCode: "1",
  dependentNumber: "00",
  partyRoleCd: ["INS"],
  isEbInPatientEligible: "N",
  isEbOutPatientEligible: "Y",
  features: ["claimsubmit", "checkcoverage", "claimhistory", "healthcard", "documents"],
} as const satisfies Product;

/**
 * The overrides must follow the spread to take effect. The entity code stays "DOD", so only the
 * company code "5" marks this plan as Macau's.
 */
export const macauGroupMedical = {
  ...groupMedical,
  policyName: { en: "Macau Group Medical Plan", zh: "澳門團體醫療計劃" },
  companyCode: "5",
} as const satisfies Product;

/**
 * Dependents count from "01" here, not from "00" as in the group plans, and the `insured` lists of
 * these policies start with the same number.
 */
export const health = {
  entityCode: "G4HK",
  policyName: { en: "Care Plus Medical Plan", zh: "關懷加醫療計劃" },
  policyCategory: "HEALTH_PRODUCT",
  certificateNumber: "00001",
  dependentNumber: "01",
} as const satisfies Product;

export const monthly = { en: "Monthly", zh: "每月" };
/**
 * `as const` keeps the ids as literals. As plain strings, they wouldn't fit the `PolicyServiceId`
 * list in a policy's health terms.
 */
export const healthServices = [
  "documents",
  "claimhistory",
  "claimsubmit",
  "checkcoverage",
  "searchdoctor",
  "healthcard",
  "changecontact",
] as const;

/**
 * Membership of the step-bonus programme isn't part of the product. Policies get "N" by default,
 * and those that belong set `jovGoalPolicy` themselves.
 */
export const criticalIllness = {
  entityCode: "LHK",
  policyName: { en: "Step Ahead Critical Illness Plan", zh: "步步安康危疾保障" },
  policyCategory: "PROTECTION_PRODUCT",
  planCode: "SACI",
} as const satisfies Product;

export const termLife = {
  entityCode: "LHK",
  policyName: { en: "Anchor Term Life Plan", zh: "安心定期人壽計劃" },
  policyCategory: "PROTECTION_PRODUCT",
  planCode: "ATLP",
} as const satisfies Product;

/** Issued by the life company, but listed with the health policies. */
export const groupHealth = {
  entityCode: "LHK",
  policyName: { en: "Family Hospital Plan", zh: "家庭住院計劃" },
  policyCategory: "GROUP_HEALTH_PRODUCT",
  planCode: "FHP1",
} as const satisfies Product;

export const savings = {
  entityCode: "LHK",
  policyName: { en: "Evergreen Savings Plan", zh: "長青儲蓄計劃" },
  policyCategory: "SAVINGS_PRODUCT",
  planCode: "EGSP",
} as const satisfies Product;

/**
 * Carries "LMA" itself, while the other Macau life policies are made from Hong Kong products by
 * `inMacau`, which changes the entity code and keeps the name.
 */
export const macauSavings = {
  entityCode: "LMA",
  policyName: { en: "Lotus Income Plan", zh: "蓮花入息計劃" },
  policyCategory: "SAVINGS_PRODUCT",
  planCode: "LTIP",
} as const satisfies Product;

export const investment = {
  entityCode: "LHK",
  policyName: { en: "Horizon Investment Plan", zh: "遠景投資計劃" },
  policyCategory: "UNIT_LINK_PRODUCT",
  planCode: "HINV",
} as const satisfies Product;

/**
 * Shares its category with `homeAndHelper`, so the category alone doesn't tell the two apart.
 */
export const home = {
  entityCode: "GHK",
  policyName: { en: "Home Contents Insurance", zh: "家居財物保險" },
  policyCategory: "HOME_PRODUCT",
} as const satisfies Product;

export const travel = {
  entityCode: "GHK",
  policyName: { en: "Travel Insurance", zh: "旅遊保險" },
  policyCategory: "TRAVEL_PRODUCT",
} as const satisfies Product;

export const homeAndHelper = {
  entityCode: "GHK",
  policyName: { en: "Home & Helper Insurance", zh: "家居及家傭保險" },
  policyCategory: "HOME_PRODUCT",
} as const satisfies Product;

/**
 * Inherits the life company's code and the group health category from `groupHealth`. It needs its
 * own plan code after the spread, or it would keep "FHP1".
 */
export const healthForLife = {
  ...groupHealth,
  policyName: { en: "Health Insurance for Life", zh: "終身醫療保險" },
  planCode: "HIFL",
} as const satisfies Product;

export const car = {
  entityCode: "GHK",
  policyName: { en: "Private Car Insurance", zh: "私家車保險" },
  policyCategory: "MOTOR_PRODUCT",
} as const satisfies Product;
