// What the page of a policy makes of its details.
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { PolicyService } from "@/src/shared/policies/PolicyDetails";
import type { PolicyEntry, TenholtFeature } from "@/src/shared/policies/tenholt/types";

/** The line's services that come with the policy, in the order of the settings. */
export const filterFeatureByAccess = (
  features: readonly TenholtFeature[],
  offered: readonly string[] = [],
  language: string,
): PolicyService[] =>
  features
    .filter(({ id }) => offered.includes(id))
    .map(({ id, label }) => ({ id, label: resolveMultiLangStringByLang(label, language) }));

/** `base` is what stands before the service's id. */
export const serviceLink = (base: string, featureId: string, { policyNumber = "" }: PolicyEntry = {}): string =>
  `${base}/${featureId}?policy_number=${encodeURIComponent(policyNumber)}`;
