// A line (of business) is a kind of insurance: life, health, group, general. Each line is a feature, and stores its
// policies from every response. All lines share the code for this. `PolicyLine` describes how they differ, and each
// line's folder has its description in `policyLine.ts`.
import type { RootState } from "@/framework/state";
import type { IhType, PolicyRequest } from "./actions/policyActions";
import type { PolicyCategory } from "./lineSelectors";
import { getPolicyListMapKey } from "./policyKeys";
import type { Policy } from "./policyTypes";

/** By field: a regular expression for strings, and the exact value for all others. */
export type Patterns = Readonly<Record<string, unknown>>;

export interface PolicyLine {
  moduleName: string;
  /** The name in the log. */
  name: string;
  /** If true, a feature has a separate list for each choice of services. */
  listsByServices?: boolean;
  /** If true, a policy's id includes the certificate number. Members of a group policy share the policy number. */
  idWithCertificate?: boolean;
  getPatterns(state: RootState): Patterns;
  /** The groups of its cards. A policy of another category has no card. */
  getCategories?(state: RootState): readonly PolicyCategory[];
  /** Patterns that depend on the request. They replace the configured ones for the same fields. */
  requestedPatterns?(request: PolicyRequest): Patterns;
  /** Adds data to the matching policies, or leaves some out. */
  refine?(policies: readonly Policy[], state: RootState): readonly Policy[];
  /** The policies that the insurance feature shows in a section of their own: all, or only those of `category`. */
  individualHealth?: { type: IhType; category?: string };
  /**
   * If true, the state has only the last error of `filterPoliciesFailure`, with its request. Other lines keep an error
   * for each list.
   */
  keepsLastFailureOnly?: boolean;
  /** If true, `filterPoliciesSuccess` is dispatched after each response. */
  announcesSuccess?: boolean;
  /** If true, `data.isNoPolicyFound` is used in place of `noPolicyFound`. */
  noneFoundInData?: boolean;
  /** The type of the action that clears all lists, in place of the line's own `INIT_POLICY_STATE`. */
  resetBy?: string;
}

/** Returns the key of a list in the line's state. */
export const listKey = ({ listsByServices }: PolicyLine, { featureId, services }: PolicyRequest): string =>
  listsByServices ? getPolicyListMapKey(featureId, services) : featureId;

/** With the service "zestra", only policies of the wellness programme match. */
export const zestraPatterns = ({ services = [] }: PolicyRequest): Patterns =>
  [services].flat().includes("zestra") ? { zestraFlag: "^Y$" } : {};
