// The policies that the insurer has issued. Customers' records are taken from here, and so is all that other services
// say of a policy.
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

/** In force, and the customer's own in every way, as far as neither the product nor `details` say otherwise. */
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
  // His wife's.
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
  // Her second job is in Hong Kong.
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
    (index) =>
      index < 4
        ? { renewal: { daysLeft: 20 + index, premium: 1960 }, hasSubmittedRenewalRequest: index === 0 ? "Y" : "N" }
        : {},
  ),
];

interface FindablePolicy {
  policy: Policy;
  /** Of the person whom it insures. Nobody else's is found by its number alone. */
  dateOfBirth: string;
}

const ofWongKaYan = (number: string, product: Product, details?: Partial<Policy>): FindablePolicy => ({
  policy: policy(number, product, details),
  dateOfBirth: "1996-01-30",
});
const insured = [{ dependentNumber: "00", englishName: "Wong Ka Yan" }];

/** In nobody's app yet. Whoever has one at home can add it. */
export const policiesToFind: readonly FindablePolicy[] = [
  ofWongKaYan("505-7654321", criticalIllness),
  ofWongKaYan("20260815HC", home),
  // One pays for stays in hospital alone, the other for visits to a doctor.
  ofWongKaYan("EB023456", groupMedical, {
    certificateNumber: "0007",
    isEbInPatientEligible: "Y",
    isEbOutPatientEligible: "N",
    insured,
  }),
  ofWongKaYan("EB034567", groupMedical, { certificateNumber: "0310", insured }),
];
