// The claims on the customers' policies that were made before a browser opens the app for the first time.
import type { Texts } from "./configuration";
import type { Policy } from "./policy";

export interface PastClaim {
  id: string;
  /** The number of days since the visit. */
  daysAgo: number;
  visit: Texts;
  bill: number;
  paid: number;
  /** Tells the customer which document is missing. The claim is paid once they have sent it. */
  missing?: Texts;
}

/** The claim that lacks a pharmacy receipt. A push message asks the customer for it. */
export const PHARMACY_CLAIM = "R-2026-4471";

/** By policy number, the newest first. Messages in the push inbox mention some of these claims. */
export const pastClaims: ReadonlyMap<string, readonly PastClaim[]> = new Map([
  [
    "EB012345",
    [
      {
        id: PHARMACY_CLAIM,
        daysAgo: 4,
        visit: { en: "Doctor and medicine", zh: "診症及藥物" },
        bill: 1860,
        paid: 1480,
        missing: { en: "The pharmacy receipt is missing.", zh: "尚未收到藥房收據。" },
      },
      {
        id: "R-2026-4398",
        daysAgo: 12,
        visit: { en: "Specialist", zh: "專科醫生" },
        bill: 1600,
        paid: 1280,
      },
    ],
  ],
  [
    "G7654321",
    [{ id: "H-2026-0917", daysAgo: 40, visit: { en: "Physiotherapy", zh: "物理治療" }, bill: 900, paid: 720 }],
  ],
]);

export const isDocumentMissing = ({ policyNumber }: Policy, isComplete: (claimId: string) => boolean): boolean =>
  pastClaims.get(policyNumber)?.some(({ id, missing }) => missing && !isComplete(id)) ?? false;
