import { t } from "@/framework/texts";
import { disclaimerPieces } from "./disclaimer";
import "./texts";

const read = (companyCode: string, isEbInPatientEligible: string) =>
  disclaimerPieces({ policy: { id: "P-1", companyCode, isEbInPatientEligible }, initForm: { maxClaimAmount: 12345.5 } })
    .map(({ key, amount = "" }) => t(`UI_EB_MAKE_CLAIM_EXPANSION_DISCLAIMER_${key}`) + amount)
    .join("");

test.each([
  ["Hong Kong", "1", "N", /^All outpatient claims incurred in Hong Kong .* in hardcopy\. /s],
  [
    "Hong Kong, with stays in hospital",
    "1",
    "Y",
    /^All outpatient claims incurred in Hong Kong .* feature\. Thank you!$/s,
  ],
  [
    "Macau",
    "5",
    "N",
    /^Claim submission up to MOP12,345\.5 is only .*For claims beyond MOP12,345\.5, related to .*!$/s,
  ],
  ["Macau, with stays in hospital", "5", "Y", /^Claim submission up to MOP12,345\.5 is only .* feature\. Thank you!$/s],
])("the disclaimer for customers in %s", (_place, companyCode, hasInpatient, expected) => {
  expect(read(companyCode, hasInpatient)).toMatch(expected);
});
