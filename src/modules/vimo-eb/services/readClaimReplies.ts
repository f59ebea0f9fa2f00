// Converts replies of the claim service into typed records. Missing fields become empty or undefined, but a missing
// `systemDate` becomes the phone's time.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { MultiLanguageText } from "@/net/multiLanguage";
import { replyPart } from "@/net/readFields";
import type {
  ConsultationType,
  Diagnosis,
  EBClaimInitForm,
  Insured,
  PolicyMembers,
} from "@/src/shared/policies/group/claimTypes";

/**
 * A record whose values are unchecked; each must pass through one of the converters below.
 */
type Fields = Readonly<Record<PropertyKey, unknown>>;

/**
 * Gives an empty record for null, arrays and other values, so fields can be destructured without a
 * check.
 */
const fields = (value: unknown): Fields => (isPlainObject(value) ? value : {});
/**
 * Drops entries that aren't plain objects, so the result may be shorter than the list in the
 * reply.
 */
const records = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isPlainObject) : []);
/**
 * Numbers are accepted too, so an id of 7 becomes "7". Booleans, objects and null become an empty
 * string.
 */
const text = (value: unknown): string => (typeof value === "string" || typeof value === "number" ? String(value) : "");
/**
 * Returns the text as the service sent it, not a normalised date. An empty or unreadable one gives
 * undefined.
 */
const date = (value: unknown): string | undefined => (Number.isNaN(Date.parse(text(value))) ? undefined : text(value));

function inBothLanguages(value: unknown): MultiLanguageText {
  const { en, zh } = fields(value);
  return { en: text(en), zh: text(zh) };
}

const insured = (person: Fields): Insured => ({
  id: text(person.id),
  englishName: text(person.englishName),
  number: text(person.number),
  startDate: date(person.memberStartDate),
  endDate: date(person.memberEndDate),
});

/**
 * Policy "100" with certificate "7" gets the id "100-7". If both are missing, the id is "-".
 */
function members({ policyNumber, certificateNumber, dependent }: Fields): PolicyMembers {
  const [policyNo, certificateNo] = [text(policyNumber), text(certificateNumber)];
  return { id: `${policyNo}-${certificateNo}`, policyNo, certificateNo, insureds: records(dependent).map(insured) };
}

export function readDependents(body: unknown): Pick<EBClaimInitForm, "systemDate" | "policies"> {
  const policies = records(fields(replyPart(body, "retrieveDependentList")).policy);
  // The date is taken from the first policy only. With no policies, or an unreadable date there,
  // the phone's time is used.
  return { systemDate: date(policies[0]?.systemDate) ?? new Date().toISOString(), policies: policies.map(members) };
}

const consultationType = ({ id, value, desc }: Fields): ConsultationType => ({
  id: text(id),
  value: text(value),
  desc: inBothLanguages(desc),
});

/**
 * For the limit, "3,000.50" loses its comma and becomes 3000.5. "HKD 3000" gives NaN and a missing
 * limit gives 0, and `||` turns both into undefined.
 */
export function readConsultationTypes(body: unknown): Pick<EBClaimInitForm, "maxClaimAmount" | "consultationType"> {
  const reply = fields(body);
  return {
    maxClaimAmount: Number(text(reply.maxClaimAmount).replaceAll(",", "")) || undefined,
    consultationType: records(reply.consultationType).map(consultationType),
  };
}

export const readDiagnoses = (body: unknown): Diagnosis[] =>
  records(body).map(({ code, desc }) => ({ code: text(code), desc: inBothLanguages(desc) }));
