import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { initialClaimChoices } from "@/src/shared/policies/group/initialClaimChoices";
import { isClaimComplete, isFormComplete } from "./claimRules";

const letter = [{ uri: "/a.jpg", fileName: "a.jpg" }];
const complete: EBClaimForm = {
  policy: "P-1",
  patientId: "1",
  diagnosisCode: "J00",
  consultationDate: "2026-12-01T00:00:00.000Z",
  consultationType: "Doctor",
  secondClaim: "false",
  receiptAmount: "3000",
};
const claimOf = (change: EBClaimForm) => ({
  ...initialClaimChoices,
  initForm: { maxClaimAmount: 3000 },
  form: { ...complete, ...change },
});
const paidBy = (secondClaimAmount: string, files = { settlementAdvice: letter }): EBClaimForm => ({
  secondClaim: "true",
  secondClaimAmount,
  files,
});

test.each<[what: string, change: EBClaimForm, isComplete: boolean]>([
  ["all answers", {}, true],
  ["no patient", { patientId: undefined }, false],
  ["no answer about another insurer", { secondClaim: undefined }, false],
  ["a bill of 0", { receiptAmount: "0.00" }, false],
  ["a bill of 50 cents", { receiptAmount: "0.5" }, true],
  ["no bill", { receiptAmount: "" }, false],
  ["one cent above the limit", { receiptAmount: "3000.01" }, false],
  ["maternity", { maternity: true }, false],
  ["an own diagnosis without a text", { diagnosisCode: "OTHERS" }, false],
  ["an own diagnosis with a text", { diagnosisCode: "OTHERS", otherDiagnosis: "Hay fever" }, true],
  ["a part paid by another insurer", paidBy("2999.99"), true],
  ["the whole bill paid by another insurer", paidBy("3000"), false],
  ["nothing paid by another insurer", paidBy("0"), false],
  ["no letter from the other insurer", paidBy("1", { settlementAdvice: [] }), false],
])("isFormComplete for a form with %s", (_what, change, isComplete) => {
  expect(isFormComplete(claimOf(change))).toBe(isComplete);
});

test("a form is never complete without a limit", () => {
  expect(isFormComplete({ ...claimOf({}), initForm: {} })).toBe(false);
});

test.each<[what: string, change: EBClaimForm, isComplete: boolean]>([
  ["a receipt", { files: { receipt: letter } }, true],
  ["no receipt", { files: { receipt: [], referral: letter } }, false],
  ["medicine without a referral", { consultationType: "Pharmacy", files: { receipt: letter } }, false],
  ["medicine with a referral", { consultationType: "Pharmacy", files: { receipt: letter, referral: letter } }, true],
  ["terms not accepted", { files: { receipt: letter }, agreed: false }, false],
  ["an incomplete form", { files: { receipt: letter }, patientId: undefined }, false],
])("isClaimComplete for a claim with %s", (_what, change, isComplete) => {
  expect(isClaimComplete(claimOf({ agreed: true, ...change }))).toBe(isComplete);
});
