import type { RootState } from "@/framework/state";
import type { PolicyRequest } from "./actions/policyActions";
import { filterByRegex } from "./filterByRegex";
import type { PolicyLine } from "./policyLine";
import type { Policy, PolicyRecord } from "./policyTypes";

/** Puts all fields of a record side by side. Those in `policy` win over the others. */
export const flatten =
  ({ idWithCertificate }: Pick<PolicyLine, "idWithCertificate">) =>
  ({ policy, ...others }: PolicyRecord): Policy => {
    const flat = { ...others, ...policy };
    const number = String(flat.policyNumber);
    return { ...flat, id: idWithCertificate ? `${number}-${flat.certificateNumber ?? ""}` : number };
  };

/** Returns the line's policies from a response. Throws if a configured pattern is invalid. */
export function filterPolicies(
  line: PolicyLine,
  list: readonly PolicyRecord[],
  request: PolicyRequest,
  state: RootState,
): readonly Policy[] {
  const patterns = { ...line.getPatterns(state), ...line.requestedPatterns?.(request) };
  const matching = filterByRegex(list.map(flatten(line)), patterns);
  return line.refine?.(matching, state) ?? matching;
}
