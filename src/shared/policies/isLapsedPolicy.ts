import type { PolicyFields } from "./policyTypes";

/** Returns true if the policy has ended. Lists show ended life and health policies below the others. */
export const isLapsedPolicy = (policy: Pick<PolicyFields, "isLapsedPolicy">): boolean => policy.isLapsedPolicy === "Y";
