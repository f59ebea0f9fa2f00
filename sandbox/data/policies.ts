// The policies that the insurer has issued. Customers' records and all other services use this data.
import type { Policy } from "./policy";
import {
  accident,
  car,
  criticalIllness,
  groupHealth,
  groupMedical,
  health,
  healthServices,
  home,
  hospitalCash,
  investment,
  macauGroupMedical,
  macauSavings,
  monthly,
  type Product,
  savings,
  termLife,
  waiver,
} from "./products";

/**
 * Returns a policy in force that the customer owns and is insured by, unless the product or `details` say otherwise.
 */
export const policy = (policyNumber: string, product: Product, details: Partial<Policy> = {}): Policy => ({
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
/** A policy that somebody else owns, and that covers the customer. */
const insuredOnly = { partyRoleCd: ["INS"], insuredAccessFlag: "Y" } as const;

export const policiesOfChanTaiMan: readonly Policy[] = [
  policy("EB012345", groupMedical, {
    certificateNumber: "0001",
    isEbInPatientEligible: "Y",
    insured: [{ dependentNumber: "00", englishName: "Chan Tai Man" }],
    features: [...groupMedical.features, "searchdoctor", "webinar", "exploremore", "changecontact"],
    partnerServices: ["theratalk"],
  }),
  policy("20241180HC", home, { renewal: { daysLeft: 28, premium: 2480 } }),
  policy("20241507CR", car, { renewal: { daysLeft: 12, premium: 6350 }, hasSubmittedRenewalRequest: "Y" }),
  policy("G7654321", health, {
    insured: [
      { dependentNumber: "01", englishName: "Chan Tai Man" },
      { dependentNumber: "02", englishName: "Lee Mei Ling" },
      { dependentNumber: "03", englishName: "Chan Hiu Ching" },
    ],
    health: { startDate: "2021-03-01", paymentMode: monthly, services: healthServices },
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
  // Owned by his wife.
  policy("501-3456780", termLife, insuredOnly),
];

export const policiesOfLamChiWai: readonly Policy[] = [
  policy("502-1122334", savings, lapsed),
  policy("502-1122335", criticalIllness, lapsed),
];

export const policiesOfHoSukYi: readonly Policy[] = [
  policy("EB067890", macauGroupMedical, {
    certificateNumber: "0042",
    insured: [
      { dependentNumber: "00", englishName: "Ho Suk Yi" },
      { dependentNumber: "01", englishName: "Lei Chi Kin" },
      { dependentNumber: "02", englishName: "Lei Hoi Ching", from: -30 },
      { dependentNumber: "03", englishName: "Lei Hoi Lam", to: -10 },
    ],
  }),
  // From her second job, which is in Hong Kong.
  policy("EB078901", groupMedical, {
    certificateNumber: "0118",
    insured: [{ dependentNumber: "00", englishName: "Ho Suk Yi" }],
  }),
];

export const policiesOfYipPuiShan: readonly Policy[] = [
  policy("G7654388", health, {
    insured: [
      { dependentNumber: "01", englishName: "Yip Pui Shan" },
      { dependentNumber: "02", englishName: "Mok Wing Hei" },
    ],
    health: { startDate: "2023-06-01", paymentMode: monthly, services: healthServices },
  }),
  policy("501-2345699", criticalIllness, { jovGoalPolicy: "Y", corvelPolicyFlag: "Y" }),
];

type Details = (index: number) => Partial<Policy>;

const createPolicies = (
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

/**
 * Returns details that vary with the index: most policies are the customer's own, some only cover them, and every
 * twentieth has lapsed.
 */
function mixed(index: number): Partial<Policy> {
  if (index % 20 === 7) return lapsed;
  if (index % 10 === 3) return insuredOnly;
  if (index % 50 === 9) return { partyRoleCd: ["INS"] };
  if (index % 25 === 1) return { policyCategory: undefined };
  return index % 5 === 0 ? { riders: [accident, hospitalCash] } : {};
}

export const policiesOfNgWaiKeung: readonly Policy[] = [
  ...createPolicies(280, life, (index) => `503-${1_000_000 + index}`, mixed),
  ...createPolicies(
    20,
    [groupHealth],
    (index) => `504-${1_000_000 + index}`,
    (index) => (index % 5 === 4 ? lapsed : {}),
  ),
  ...createPolicies(
    100,
    life.map(inMacau),
    (index) => `603-${1_000_000 + index}`,
    // Four policies belong to the step-bonus programme. The first of them has the larger plan.
    (index) =>
      index < 80 && index % 20 === 1 ? { jovGoalPolicy: "Y", corvelPolicyFlag: index === 1 ? "Y" : "N" } : {},
  ),
  ...createPolicies(
    100,
    [home, car],
    (index) => `${20_250_000 + index}NG`,
    (index) =>
      index < 4
        ? { renewal: { daysLeft: 20 + index, premium: 1960 }, hasSubmittedRenewalRequest: index === 0 ? "Y" : "N" }
        : {},
  ),
];

interface FindablePolicy {
  policy: Policy;
  /** The insured person's date of birth. The search needs it, too, since anybody could guess a policy number. */
  dateOfBirth: string;
}

const ofWongKaYan = (number: string, product: Product, details?: Partial<Policy>): FindablePolicy => ({
  policy: policy(number, product, details),
  dateOfBirth: "1996-01-30",
});
const insured = [{ dependentNumber: "00", englishName: "Wong Ka Yan" }];

/** Policies that no customer's app shows yet. Customers can add them by their number. */
export const policiesToFind: readonly FindablePolicy[] = [
  ofWongKaYan("505-7654321", criticalIllness),
  ofWongKaYan("20260815HC", home),
  // The first one covers only stays in hospital, the second only visits to a doctor.
  ofWongKaYan("EB023456", groupMedical, {
    certificateNumber: "0007",
    isEbInPatientEligible: "Y",
    isEbOutPatientEligible: "N",
    insured,
  }),
  ofWongKaYan("EB034567", groupMedical, { certificateNumber: "0310", insured }),
];
