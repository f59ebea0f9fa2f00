import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getCardCategories, getFilterPolicyListByRegex, getPolicyCategory } from "@/src/shared/policies/life/selectors";
import { type PolicyLine, zestraPatterns } from "@/src/shared/policies/policyLine";
import type { Policy, PolicyRider } from "@/src/shared/policies/policyTypes";
import { byTexts } from "@/src/shared/policies/textOrder";

/** Adds the icon of each policy's category, and sorts its riders by name. */
function complete(policies: readonly Policy[], state: RootState): readonly Policy[] {
  const language = getLanguage(state);
  const categories = getCardCategories(state);
  const iconOf = ({ policyCategory }: Policy) =>
    categories.find(({ category }) => category === policyCategory)?.icon ?? categories[0]?.icon;
  const byName = byTexts<PolicyRider>(({ planName }) => resolveMultiLangStringByLang(planName, language));
  return policies.map((policy) => ({
    ...policy,
    icon: iconOf(policy),
    policyRiders: policy.policyRiders && [...policy.policyRiders].sort(byName),
  }));
}

export const lifeLine: PolicyLine = {
  moduleName: "vimo-life",
  name: "LIFE",
  listsByServices: true,
  getPatterns: getFilterPolicyListByRegex,
  getCategories: getPolicyCategory,
  requestedPatterns(request) {
    const patterns = zestraPatterns(request);
    if (patterns.zestraFlag) return patterns;
    return request.featureId.includes("viewleaflet") ? { jovGoalPolicy: "^Y$" } : {};
  },
  refine: complete,
  individualHealth: { type: "LIFE", category: "GROUP_HEALTH_PRODUCT" },
};
