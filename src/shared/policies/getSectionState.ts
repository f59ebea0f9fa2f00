import { isInsuredPolicy, isOwnerPolicy } from "./policyRoles";
import type { Policy } from "./policyTypes";
import type { SectionOptions } from "./sectionOptions";

/** The information that a list gets from each of its sections. */
export interface PolicySectionRef {
  hasPolicy(): boolean;
  hasInsuredPolicy(): boolean;
  /**
   * Returns true if the section has loaded its policies, and none is for the customer. Disabled sections count as
   * having none.
   */
  isNoPolicyFound(): boolean;
  hasFetchPolicyError(): boolean;
  /** For the log. */
  getLogSummary(): string;
}

/** `policies` are undefined while they load. */
export function getSectionState(
  { countedAs, isDisabled }: SectionOptions,
  policies: readonly Policy[] | undefined,
  hasFailed: boolean,
) {
  const hasInsuredPolicy = policies?.some(isInsuredPolicy) ?? false;
  const hasPolicy = !isDisabled && (hasInsuredPolicy || (policies?.some(isOwnerPolicy) ?? false));
  return {
    hasPolicy,
    hasInsuredPolicy,
    isNoPolicyFound: policies !== undefined && !hasPolicy,
    hasFetchPolicyError: hasFailed,
    logSummary: countedAs ? `${countedAs} Policy Count: ${policies?.length ?? 0}` : "",
  };
}
