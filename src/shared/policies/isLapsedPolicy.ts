import type { PolicyFields } from "./policyLists";

/** Returns true if the policy has ended. Lists show these below the others. */
export const isLapsedPolicy = (policy: Pick<PolicyFields, "isLapsedPolicy">): boolean => policy.isLapsedPolicy === "Y";
