// The policies that the insurer has issued. Customers' records are taken from here, and so is all that other services
// say of a policy.
import type { Texts, YesNo } from "./configuration";
import type { PolicyServiceId } from "./policyServices";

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
  /** Some old policies have none. */
  policyCategory?: string;
  /** What the customer is to it: its owner, insured by it, or both. */
  partyRoleCd: readonly ("OWN" | "INS")[];
  trusteeFlag: YesNo;
  insuredAccessFlag: YesNo;
  isLapsedPolicy: YesNo;
  /** It belongs to the step-bonus programme. */
  jovGoalPolicy: YesNo;
  /** Of the programme's two plans, the larger one. */
  corvelPolicyFlag?: YesNo;
  /** It brings the wellness programme. */
  zestraFlag?: YesNo;
  /** "N": what is covered depends on a rider. */
  isBasePlanCheckCoverageFlag?: YesNo;
  planCode?: string;
  riders?: readonly Rider[];
  /** The customer has renewed it, and the payment is under way. */
  hasSubmittedRenewalRequest?: YesNo;
  /** Everybody whom a group or health policy insures, the customer first. */
  insured?: readonly Insured[];
  health?: HealthTerms;
  /** What a group policy pays for: stays in hospital, and visits to the doctor. */
  isEbInPatientEligible?: YesNo;
  isEbOutPatientEligible?: YesNo;
  /** The ids of a group policy's services. */
  features?: readonly string[];
  /** What partners do for its members. */
  partnerServices?: readonly string[];
}

/** What the health company knows of its policies. */
interface HealthTerms {
  startDate: string;
  paymentMode: Texts;
  /** What the customer can do with it. */
  services: readonly PolicyServiceId[];
}

interface Rider {
  planCode: string;
  planName: Texts;
  isRiderPlanCheckCoverageFlag: YesNo;
}

interface Insured {
  dependentNumber: string;
  englishName: string;
  /** Days from today. Without them, all year. */
  from?: number;
  to?: number;
}

type Product = Pick<Policy, "entityCode" | "policyName"> & Partial<Policy>;

/** Customers don't see this one: it only says who pays. */
export const HIDDEN_RIDER = "WOP1";

const hospitalCash: Rider = {
  planCode: "HCB2",
  planName: { en: "Hospital Cash Benefit", zh: "住院現金保障" },
  isRiderPlanCheckCoverageFlag: "Y",
};
const accident: Rider = {
  planCode: "ADB1",
  planName: { en: "Accidental Death Benefit", zh: "意外身故保障" },
  isRiderPlanCheckCoverageFlag: "N",
};
const waiver: Rider = {
  planCode: HIDDEN_RIDER,
  planName: { en: "Waiver of Premium", zh: "豁免保費" },
  isRiderPlanCheckCoverageFlag: "N",
};

const groupMedical = {
  entityCode: "DOD",
  policyName: { en: "Group Medical Plan", zh: "團體醫療計劃" },
  policyCategory: "Group Medical Plan",
  companyCode: "1",
  dependentNumber: "00",
  partyRoleCd: ["INS"],
  isEbInPatientEligible: "N",
  isEbOutPatientEligible: "Y",
  features: ["claimsubmit", "checkcoverage", "claimhistory", "healthcard", "documents"],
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
  planCode: "SACI",
} as const satisfies Product;

const termLife = {
  entityCode: "LHK",
  policyName: { en: "Anchor Term Life Plan", zh: "安心定期人壽計劃" },
  policyCategory: "PROTECTION_PRODUCT",
  planCode: "ATLP",
} as const satisfies Product;

/** Issued by the life company, and listed with the other health policies. */
const groupHealth = {
  entityCode: "LHK",
  policyName: { en: "Family Hospital Plan", zh: "家庭住院計劃" },
  policyCategory: "GROUP_HEALTH_PRODUCT",
  planCode: "FHP1",
} as const satisfies Product;

const savings = {
  entityCode: "LHK",
  policyName: { en: "Evergreen Savings Plan", zh: "長青儲蓄計劃" },
  policyCategory: "SAVINGS_PRODUCT",
  planCode: "EGSP",
} as const satisfies Product;

const macauSavings = {
  entityCode: "LMA",
  policyName: { en: "Lotus Income Plan", zh: "蓮花入息計劃" },
  policyCategory: "SAVINGS_PRODUCT",
  planCode: "LTIP",
} as const satisfies Product;

const investment = {
  entityCode: "LHK",
  policyName: { en: "Horizon Investment Plan", zh: "遠景投資計劃" },
  policyCategory: "UNIT_LINK_PRODUCT",
  planCode: "HINV",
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
/** Somebody else's policy that covers the customer. */
const insuredOnly = { partyRoleCd: ["INS"], insuredAccessFlag: "Y" } as const;

export const policiesOfChanTaiMan: readonly Policy[] = [
  policy("EB012345", groupMedical, {
    certificateNumber: "0001",
    isEbInPatientEligible: "Y",
    insured: [{ dependentNumber: "00", englishName: "Chan Tai Man" }],
    features: [...groupMedical.features, "searchdoctor", "webinar", "exploremore", "changecontact"],
    partnerServices: ["theratalk"],
  }),
  policy("20241180HC", home, { hasSubmittedRenewalRequest: "Y" }),
  policy("G7654321", health, {
    insured: [
      { dependentNumber: "01", englishName: "Chan Tai Man" },
      { dependentNumber: "02", englishName: "Lee Mei Ling" },
      { dependentNumber: "03", englishName: "Chan Hiu Ching" },
    ],
    health: {
      startDate: "2021-03-01",
      paymentMode: { en: "Monthly", zh: "每月" },
      services: [
        "documents",
        "claimhistory",
        "claimsubmit",
        "checkcoverage",
        "searchdoctor",
        "healthcard",
        "changecontact",
      ],
    },
  }),
  policy("501-2345678", criticalIllness, {
    jovGoalPolicy: "Y",
    corvelPolicyFlag: "Y",
    zestraFlag: "Y",
    isBasePlanCheckCoverageFlag: "N",
    riders: [waiver, hospitalCash, accident],
  }),
  policy("501-0456789", savings, lapsed),
  policy("601-4567891", macauSavings),
  // His wife's.
  policy("501-3456780", termLife, insuredOnly),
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
      { dependentNumber: "02", englishName: "Lei Hoi Ching", from: -30 },
      { dependentNumber: "03", englishName: "Lei Hoi Lam", to: -10 },
    ],
  }),
  // Her second job is in Hong Kong.
  policy("EB078901", groupMedical, {
    certificateNumber: "0118",
    insured: [{ dependentNumber: "00", englishName: "Ho Suk Yi" }],
  }),
];

type Details = (index: number) => Partial<Policy>;

const many = (
  count: number,
  products: readonly Product[],
  numberOf: (index: number) => string,
  details: Details = () => ({}),
): Policy[] =>
  Array.from({ length: count }, (_, index) =>
    policy(numberOf(index), products[index % products.length] as Product, details(index)),
  );

const inMacau = (product: Product): Product => ({ ...product, entityCode: "LMA" });
const life = [savings, criticalIllness, investment, termLife];

/** Owner of most, insured by some, without access to a few. Every twentieth has lapsed. */
function mixed(index: number): Partial<Policy> {
  if (index % 20 === 7) return lapsed;
  if (index % 10 === 3) return insuredOnly;
  if (index % 50 === 9) return { partyRoleCd: ["INS"] };
  if (index % 25 === 1) return { policyCategory: undefined };
  return index % 5 === 0 ? { riders: [accident, hospitalCash] } : {};
}

export const policiesOfNgWaiKeung: readonly Policy[] = [
  ...many(280, life, (index) => `503-${1_000_000 + index}`, mixed),
  ...many(
    20,
    [groupHealth],
    (index) => `504-${1_000_000 + index}`,
    (index) => (index % 5 === 4 ? lapsed : {}),
  ),
  ...many(
    100,
    life.map(inMacau),
    (index) => `603-${1_000_000 + index}`,
    // Four of the step bonus, the first of them of its larger plan.
    (index) =>
      index < 80 && index % 20 === 1 ? { jovGoalPolicy: "Y", corvelPolicyFlag: index === 1 ? "Y" : "N" } : {},
  ),
  ...many(
    100,
    [home, car],
    (index) => `${20_250_000 + index}NG`,
    (index) => (index < 4 ? { hasSubmittedRenewalRequest: index === 0 ? "Y" : "N" } : {}),
  ),
];

/** In nobody's app yet. Whoever has one at home can add it by its number. */
export const policiesToFind: readonly Policy[] = [
  policy("505-7654321", criticalIllness),
  policy("20260815HC", home),
  // One pays for stays in hospital alone, the other for visits to a doctor.
  policy("EB023456", groupMedical, {
    certificateNumber: "0007",
    isEbInPatientEligible: "Y",
    isEbOutPatientEligible: "N",
    insured: [{ dependentNumber: "00", englishName: "Wong Ka Yan" }],
  }),
  policy("EB034567", groupMedical, {
    certificateNumber: "0310",
    insured: [{ dependentNumber: "00", englishName: "Wong Ka Yan" }],
  }),
];
