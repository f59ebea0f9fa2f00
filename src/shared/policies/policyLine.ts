// Each line of policies is a feature of its own and keeps its share of every reply. They all do it here, and this is
// what tells one from another. A line's row stands in its folder, in `policyLine.ts`.
import type { RootState } from "@/framework/state";
import type { IhType, PolicyRequest } from "./actions/policyActions";
import type { PolicyCategory } from "./lineSelectors";
import { getPolicyListMapKey } from "./policyKeys";
import type { Policy } from "./policyLists";

/** By field: a regular expression for texts, anything else by value. */
export type Patterns = Readonly<Record<string, unknown>>;

export interface PolicyLine {
  /** The feature. */
  moduleName: string;
  /** In the log. */
  name: string;
  /** Lists of one feature with different services are kept apart. */
  listsByServices?: boolean;
  /** Members of a group policy have a certificate each, and only both numbers name one. */
  idWithCertificate?: boolean;
  getPatterns(state: RootState): Patterns;
  /** The groups of its cards. A policy of another category has no card. */
  getCategories?(state: RootState): readonly PolicyCategory[];
  /** What the request itself asks for. It goes before the configured pattern of the same field. */
  requestedPatterns?(request: PolicyRequest): Patterns;
  /** Completes the policies that match, or leaves some out. */
  refine?(policies: readonly Policy[], state: RootState): readonly Policy[];
  /** The insurance feature shows these under a heading of its own: all, or those of a category. */
  individualHealth?: { type: IhType; category?: string };
  /** Only the last failure of the filter is kept, as it came, and no failure by list. */
  keepsLastFailureOnly?: boolean;
  /** Somebody waits for the end of the filter. */
  announcesSuccess?: boolean;
  /** "No policy found" lies in `data`. */
  noneFoundInData?: boolean;
  /** The action that forgets all lists, in place of the line's own `INIT_POLICY_STATE`. */
  resetBy?: string;
}

/** The key of a list within the line. */
export const listKey = ({ listsByServices }: PolicyLine, { featureId, services }: PolicyRequest): string =>
  listsByServices ? getPolicyListMapKey(featureId, services) : featureId;

/** The customers of the wellness programme ask for its policies alone. */
export const zestraPatterns = ({ services = [] }: PolicyRequest): Patterns =>
  [services].flat().includes("zestra") ? { zestraFlag: "^Y$" } : {};
