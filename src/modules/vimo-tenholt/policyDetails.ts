// Prepares a policy's details for its page.
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { PolicyService } from "@/src/shared/policies/PolicyDetails";
import type { PolicyEntry, TenholtFeature } from "@/src/shared/policies/tenholt/types";

/** Returns those of the line's services that the policy offers, in the order of the settings. */
export const filterFeatureByAccess = (
  features: readonly TenholtFeature[],
  offered: readonly string[] = [],
  language: string,
): PolicyService[] =>
  features
    .filter(({ id }) => offered.includes(id))
    .map(({ id, label }) => ({ id, label: resolveMultiLangStringByLang(label, language) }));

/** Returns the link that opens a service for a policy. `base` is the link without the service's id. */
export const serviceLink = (base: string, featureId: string, { policyNumber = "" }: PolicyEntry = {}): string =>
  `${base}/${featureId}?policy_number=${encodeURIComponent(policyNumber)}`;
