// The services for a health policy. The app knows them by these ids.
import type { Texts } from "./configuration";
import { serviceLabel } from "./services";

/**
 * `satisfies` checks that each label has its texts but keeps the exact keys, which a
 * `Record<string, Texts>` annotation would widen to string. The label of "healthcard" comes from
 * the service with the id "mycards".
 */
export const policyServices = {
  claimsubmit: serviceLabel("claimsubmit"),
  claimhistory: { en: "Claim History", zh: "索償紀錄" },
  checkcoverage: { en: "Benefit Coverage", zh: "保障範圍" },
  searchdoctor: { en: "Find a Doctor", zh: "尋找醫生" },
  healthcard: serviceLabel("mycards"),
  documents: { en: "Policy Documents", zh: "保單文件" },
  eprescription: { en: "E-Prescription", zh: "電子處方" },
  changecontact: { en: "Change Contact", zh: "更改資料" },
  webinar: serviceLabel("webinar"),
} satisfies Record<string, Texts>;

/**
 * Derived from the keys above, so a new service extends the type, and removing one makes the
 * compiler reject policies that still list it.
 */
export type PolicyServiceId = keyof typeof policyServices;
