// The policies that the insurer has issued. Customers' records are taken from here, and so is all that other services
// say of a policy.
import type { Texts, YesNo } from "./configuration";

export interface Policy {
  policyNumber: string;
  /** The membership in a group or health policy. */
  certificateNumber?: string;
  dependentNumber?: string;
  /** Who issued it: group benefits, life in Hong Kong and in Macau, general insurance, individual health. */
  entityCode: "DOD" | "LHK" | "LMA" | "GHK" | "G4HK";
  /** "5" stands for Macau. */
  companyCode?: string;
  policyName: Texts;
  policyCategory: string;
  /** What the customer is to it: its owner, insured by it, or both. */
  partyRoleCd: readonly ("OWN" | "INS")[];
  trusteeFlag: YesNo;
  insuredAccessFlag: YesNo;
  isLapsedPolicy: YesNo;
  /** It belongs to the step-bonus programme. */
  jovGoalPolicy: YesNo;
  /** Everybody whom a group policy insures, the employee first. */
  insured?: readonly Insured[];
}

interface Insured {
  dependentNumber: string;
  englishName: string;
}

type Product = Pick<Policy, "entityCode" | "policyName" | "policyCategory"> & Partial<Policy>;

const groupMedical = {
  entityCode: "DOD",
  policyName: { en: "Group Medical Plan", zh: "團體醫療計劃" },
  policyCategory: "Group Medical Plan",
  companyCode: "1",
  dependentNumber: "00",
  partyRoleCd: ["INS"],
} as const satisfies Product;

const health = {
  entityCode: "G4HK",
  policyName: { en: "Care Plus Medical Plan", zh: "關懷加醫療計劃" },
  policyCategory: "HEALTH_PRODUCT",
  certificateNumber: "00001",
  dependentNumber: "01",
} as const satisfies Product;

const criticalIllness = {
  entityCode: "LHK",
  policyName: { en: "Step Ahead Critical Illness Plan", zh: "步步安康危疾保障" },
  policyCategory: "PROTECTION_PRODUCT",
} as const satisfies Product;

const savings = {
  entityCode: "LHK",
  policyName: { en: "Evergreen Savings Plan", zh: "長青儲蓄計劃" },
  policyCategory: "SAVINGS_PRODUCT",
} as const satisfies Product;

const investment = {
  entityCode: "LHK",
  policyName: { en: "Horizon Investment Plan", zh: "遠景投資計劃" },
  policyCategory: "UNIT_LINK_PRODUCT",
} as const satisfies Product;

const home = {
  entityCode: "GHK",
  policyName: { en: "Home Contents Insurance", zh: "家居財物保險" },
  policyCategory: "HOME_PRODUCT",
} as const satisfies Product;

const car = {
  entityCode: "GHK",
  policyName: { en: "Private Car Insurance", zh: "私家車保險" },
  policyCategory: "MOTOR_PRODUCT",
} as const satisfies Product;

/** In force, and the customer's own in every way, as far as neither the product nor `details` say otherwise. */
const policy = (policyNumber: string, product: Product, details: Partial<Policy> = {}): Policy => ({
  policyNumber,
  partyRoleCd: ["OWN", "INS"],
  trusteeFlag: "N",
  insuredAccessFlag: "N",
  isLapsedPolicy: "N",
  jovGoalPolicy: "N",
  ...product,
  ...details,
});

const lapsed = { isLapsedPolicy: "Y" } as const;

export const policiesOfChanTaiMan: readonly Policy[] = [
  policy("EB012345", groupMedical, {
    certificateNumber: "0001",
    insured: [{ dependentNumber: "00", englishName: "Chan Tai Man" }],
  }),
  policy("20241180HC", home),
  policy("G7654321", health),
  policy("501-2345678", criticalIllness, { jovGoalPolicy: "Y" }),
  policy("501-0456789", savings, lapsed),
  // His wife's.
  policy("501-3456780", investment, { partyRoleCd: ["INS"], insuredAccessFlag: "Y" }),
];

export const policiesOfLamChiWai: readonly Policy[] = [
  policy("502-1122334", savings, lapsed),
  policy("502-1122335", criticalIllness, lapsed),
  policy("20190042CR", car, lapsed),
];

export const policiesOfHoSukYi: readonly Policy[] = [
  policy("EB067890", groupMedical, {
    companyCode: "5",
    certificateNumber: "0042",
    insured: [
      { dependentNumber: "00", englishName: "Ho Suk Yi" },
      { dependentNumber: "01", englishName: "Lei Chi Kin" },
      { dependentNumber: "02", englishName: "Lei Hoi Ching" },
      { dependentNumber: "03", englishName: "Lei Hoi Lam" },
    ],
  }),
];

const many = (count: number, products: readonly Product[], numberOf: (index: number) => string): Policy[] =>
  Array.from({ length: count }, (_, index) => policy(numberOf(index), products[index % products.length] as Product));

const inMacau = (product: Product): Product => ({ ...product, entityCode: "LMA" });
const life = [savings, criticalIllness, investment];

export const policiesOfNgWaiKeung: readonly Policy[] = [
  ...many(300, life, (index) => `503-${1_000_000 + index}`),
  ...many(100, life.map(inMacau), (index) => `603-${1_000_000 + index}`),
  ...many(100, [home, car], (index) => `${20_250_000 + index}NG`),
];
