// How lists of policies are keyed, and how links name a policy.
import { deepLinkParse } from "@/framework/deepLinkParse";

type Names = string | readonly string[];

/** The key of one feature's list, whatever the order of its services: "mypolicy,DOD,LHK". */
export const getPolicyListMapKey = (featureId: Names, services: Names = []): string =>
  [featureId, [services].flat().sort()].flat(2).filter(Boolean).join(",");

/** Reads "…?policy=<policy>-<certificate>&dependent=<number>". The names of the two keys don't count. */
export function getPolicyDataFromUrlQuery(url: string) {
  const [policy = "", dependentNumber = ""] = Object.values(deepLinkParse(url).query).flat();
  const [policyNumber = "", certificateNumber = ""] = policy.split("-");
  return { policyNumber, certificateNumber, dependentNumber };
}
