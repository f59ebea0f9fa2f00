import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { Policy } from "@/src/shared/policies/policyLists";

/** The link behind the tile of a service. The configuration says where it leads. */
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
