import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { Policy } from "@/src/shared/policies/policyTypes";

/** Returns the link behind a service's tile. The configuration decides what the link opens. */
export function serviceLink(host: string, featureId: string, policy: Partial<Policy> = {}): string {
  const { policyNumber = "", certificateNumber = "", dependentNumber = "", entityCode = "" } = policy;
  const query = {
    policy_number: `${policyNumber}-${certificateNumber}`,
    dependentNo: dependentNumber,
    entity_code: entityCode,
    certificate_number: certificateNumber,
    onlyPolicyNumber: policyNumber,
  };
  return deepLinkFormat({ host, pathname: featureId.toLowerCase(), query });
}
