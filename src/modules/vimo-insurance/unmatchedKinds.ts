import type { RootState } from "@/framework/state";
import { filterByRegex } from "@/src/shared/policies/filterByRegex";
import { flatten } from "@/src/shared/policies/filterPolicies";
import type { Policy, PolicyRecord } from "@/src/shared/policies/policyTypes";

const LINES = ["vimo-life", "vimo-gi", "vimo-tenholt", "vimo-eb-revamp"] as const;

/**
 * Returns the kinds (`entityCode`) of policies that match no line's pattern. Lines may still leave out some policies
 * that match.
 */
export function findUnmatchedKinds(records: readonly PolicyRecord[], state: RootState): string[] {
  const policies = records.map(flatten({})).filter(({ policyNumber }) => policyNumber);
  const taken = new Set<Policy>();
  for (const line of LINES) {
    if (!state[line]) continue;
    try {
      for (const policy of filterByRegex(policies, state[line].config?.filterPolicyListByRegex)) taken.add(policy);
    } catch {
      // The pattern is invalid. The line's own saga logs this.
      return [];
    }
  }
  const others = policies.filter((policy) => !taken.has(policy));
  return [...new Set(others.map(({ entityCode }) => entityCode ?? "none"))];
}
