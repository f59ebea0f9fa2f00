/*
 * Renders the claims of one policy twice, with and without the missing document, and reads the
 * order of the visits back from the HTML. Two sent claims are mixed with the policy's past ones,
 * and only the state of PHARMACY_CLAIM changes between the runs. Both runs also check a date and
 * an amount.
 */
import { PHARMACY_CLAIM } from "../data/pastClaims";
import { policiesOfChanTaiMan } from "../data/policies";
import type { Policy } from "../data/policy";
import type { Claim } from "../routes/claims";
import { claimHistory } from "./claimHistory";

const policy = policiesOfChanTaiMan[0] as Policy;
const claimed = (consultationType: string): Claim => ({
  customer: "",
  time: 0,
  metadata: { consultationType: [consultationType], consultationDate: "20261224", receiptAmount: 350.5 },
  images: [],
});

test.each([
  [
    "a claim that lacks a document comes first",
    false,
    ["Doctor and medicine", "Chinese herbalist", "General practitioner", "Specialist"],
  ],
  [
    "a claim is back in its usual place once the missing document has arrived",
    true,
    ["Chinese herbalist", "General practitioner", "Doctor and medicine", "Specialist"],
  ],
])("%s", async (_rule, isComplete, order) => {
  // The herbalist's claim was sent last, so it stands above the general practitioner's.
  const page = await claimHistory("en", policy, {
    sent: [claimed("GP"), claimed("CHM")],
    isComplete: (id) => isComplete && id === PHARMACY_CLAIM,
  });
  expect([...String(page).matchAll(/<b>(.*?)<\/b>/g)].map(([, visit]) => visit)).toEqual(order);
  expect(String(page)).toContain("24/12/2026<br>Bill: HK$350.50");
});
