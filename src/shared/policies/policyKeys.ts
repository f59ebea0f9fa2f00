// Keys for lists of policies, and the policy numbers in links.
import { deepLinkParse } from "@/framework/deepLinkParse";

type Names = string | readonly string[];

/**
 * Returns the key under which a list of policies is stored, such as "mypolicy,DOD,LHK": the feature's id, and the
 * services to which the list is limited, in any order.
 */
export const getPolicyListMapKey = (featureId: Names, services: Names = []): string =>
  [featureId, [services].flat().sort()].flat(2).filter(Boolean).join(",");

/**
 * Reads "…?policy=<policy>-<certificate>&dependent=<number>". The two keys can have any name: only their order matters.
 */
export function getPolicyDataFromUrlQuery(url: string) {
  const [policy = "", dependentNumber = ""] = Object.values(deepLinkParse(url).query).flat();
  const [policyNumber = "", certificateNumber = ""] = policy.split("-");
  return { policyNumber, certificateNumber, dependentNumber };
}
