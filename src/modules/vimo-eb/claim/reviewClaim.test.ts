import "@/src/shared/policies/group/texts";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { initialClaimChoices } from "@/src/shared/policies/group/initialClaimChoices";
import { reviewedDocuments, reviewSections } from "./reviewClaim";

const consultationType = [{ id: "H", value: "CHM", desc: { en: "Chinese herbalist", zh: "中醫" } }];
const photo = { uri: "/a.jpg", fileName: "a.jpg" };

/** Rows that only some claims have. */
const none = { "Amount Claimed": undefined };

function rows(form: EBClaimForm, language = "en") {
  const sections = reviewSections({ ...initialClaimChoices, initForm: { consultationType }, form }, language);
  return Object.fromEntries(sections.flatMap((section) => section.rows));
}

test.each<[what: string, form: EBClaimForm, expected: object]>([
  ["an amount in Hong Kong", { receiptAmount: "150.50" }, { Amount: "HKD150.5" }],
  [
    "both amounts in Macau",
    { companyCode: "5", receiptAmount: "100.50", secondClaim: "true", secondClaimAmount: "20.00" },
    { Amount: "MOP100.5", "Further Claim": "Yes", "Amount Claimed": "MOP20" },
  ],
  [
    "no other insurer",
    { secondClaim: "false", secondClaimAmount: "20" },
    { "Further Claim": "No", "Amount Claimed": undefined },
  ],
  ["a diagnosis", { diagnosisCode: "J00", diagnosisName: "Cold", otherDiagnosis: "old" }, { Diagnosis: "Cold" }],
  [
    "the customer's own diagnosis",
    { diagnosisCode: "OTHERS", diagnosisName: "Others", otherDiagnosis: "Hay fever" },
    { Diagnosis: "Others: Hay fever" },
  ],
  [
    "the day in the phone's time zone, not in UTC",
    { consultationDate: new Date(2026, 11, 3).toISOString() },
    { "Consultation Date": "03/12/2026" },
  ],
])("the review shows %s", (_what, form, expected) => {
  expect({ ...none, ...rows(form) }).toMatchObject(expected);
});

test("the consultation type is shown in the current language", () => {
  expect(rows({ consultationType: "H" }, "zh")).toMatchObject({ "Consultation Type": "中醫" });
});

test("categories without documents aren't shown", () => {
  const files = { supplementary: [photo], receipt: [photo], referral: [], settlementAdvice: [photo] };
  expect(reviewedDocuments({ consultationType: "H", files }).map(({ label }) => label)).toEqual([
    "*SETTLEMENT LETTER(S)",
    "*RECEIPT & HERBALIST’S PRESCRIPTION",
    "SUPPLEMENTARY DOCUMENT(S)",
  ]);
});
