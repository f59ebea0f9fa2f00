// Builds the disclaimer above the claim form from pieces, each with its own style.
import type { KeyAfter } from "@/framework/texts";
import type { ClaimState } from "@/src/shared/policies/group/claimTypes";
import { formatAmount } from "./amounts";
import { isMacau } from "./currency";

interface Piece {
  /** The end of the text's key. */
  key: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_DISCLAIMER_">;
  look?: "bold" | "highlight";
  /** Shown after the text. */
  amount?: string;
}

export function disclaimerPieces({ policy, initForm }: Pick<ClaimState, "policy" | "initForm">): readonly Piece[] {
  const hasInpatient = policy.isEbInPatientEligible === "Y";
  if (!isMacau(policy.companyCode)) {
    return [{ key: "PART1" }, { key: "PART1_BOLD", look: "bold" }, { key: hasInpatient ? "PART2_INP" : "PART2" }];
  }
  const limit: Piece = { key: "MACAU_PART2", look: "highlight", amount: formatAmount(initForm.maxClaimAmount ?? 0) };
  const ending: Piece[] = hasInpatient
    ? [{ key: "MACAU_PART6_INP" }]
    : [{ key: "MACAU_PART6" }, limit, { key: "MACAU_PART7" }];
  return [
    { key: "MACAU_PART1" },
    limit,
    { key: "MACAU_PART3" },
    { key: "MACAU_PART4", look: "highlight" },
    { key: "MACAU_PART5" },
    { key: "MACAU_PART5_BOLD", look: "bold" },
    ...ending,
  ];
}
