import type { PolicyFields } from "./policyLists";

/** It has ended, and shows below the others. */
export const isLapsedPolicy = (policy: Pick<PolicyFields, "isLapsedPolicy">): boolean => policy.isLapsedPolicy === "Y";
