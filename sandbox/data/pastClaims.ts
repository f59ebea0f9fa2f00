import type { Texts } from "./configuration";

interface PastClaim {
  /** Of the visit. */
  daysAgo: number;
  visit: Texts;
  bill: number;
  /** What has become of it. */
  outcome: Texts;
}

/** By policy, the newest first. The inbox tells of them, too. */
export const pastClaims: ReadonlyMap<string, readonly PastClaim[]> = new Map([
  [
    "G7654321",
    [
      {
        daysAgo: 4,
        visit: { en: "Specialist and medicine", zh: "專科醫生及藥物" },
        bill: 1860,
        outcome: { en: "The receipt of the pharmacy is missing.", zh: "尚未收到藥房收據。" },
      },
      {
        daysAgo: 12,
        visit: { en: "Specialist", zh: "專科醫生" },
        bill: 1600,
        outcome: { en: "HK$ 1,280 paid", zh: "已賠付港幣1,280元" },
      },
    ],
  ],
]);
