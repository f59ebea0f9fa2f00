// Cards of group policies, for the lists of policies.
import { weakMapMemoize } from "@reduxjs/toolkit";
import { useEffect } from "react";
import { useStore } from "react-redux";
import { getLogger } from "@/framework/log/getLogger";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPostLoginFeatureList } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import * as selectors from "@/src/shared/policies/groupCards/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import { LOG_FILTERED_POLICY_LIST } from "@/src/shared/policies/log";
import { PolicyListSection, type SectionProps } from "@/src/shared/policies/PolicyListSection";
import type { PolicyGroup } from "@/src/shared/policies/policyGroups";
import type { Policy } from "@/src/shared/policies/policyTypes";
import type { PolicyLinks, SectionOptions } from "@/src/shared/policies/sectionOptions";
import "./texts";

const ENTITY_CODE = "DOD";
const logger = getLogger("vimo-eb-revamp");

const numbersOf = ({ dependentNumber = "", certificateNumber = "" }: Policy) => ({
  dependentNo: dependentNumber,
  certificateNumber,
  companyCode: "",
});

const links: PolicyLinks = {
  host: "vimo-eb",
  getFeatures: selectors.getFeatures,
  getFeatureDeepLinkBase: selectors.getFeatureDeepLinkBase,
  hasOwnLinksOnly: true,
  entityCode: ENTITY_CODE,
  query: numbersOf,
  values: (policy) => ({ ...numbersOf(policy), onlyPolicyNumber: policy.id.split("-")[0] }),
};

/**
 * Values that replace the policies' own ones. With `jovGoalPolicy: "N"`, customers can't choose a group policy for the
 * step-bonus programme.
 */
const overrides = { icon: "images/people-alt.png", jovGoalPolicy: "N" };

const oneGroup = weakMapMemoize((policies: readonly Policy[], title: string): readonly PolicyGroup[] => [
  { key: "group", title, policies: policies.map((policy) => ({ ...policy, ...overrides })) },
]);

const row: SectionOptions = {
  product: "EB",
  countedAs: "EB",
  getPolicies: (state, { featureId }) => findList(selectors.getPolicyListMap(state), featureId),
  hasFailed: (state, { featureId }) => Object.hasOwn(selectors.getFetchPolicyErrorMap(state), featureId),
  getGroups: (policies, state) => oneGroup(policies, t("UI_EB_REVAMP_TITLE", { locale: getLanguage(state) })),
  showsAllGroups: true,
  supportedProps: ["isMyPrivilegeEntry"],
  getLinks: () => links,
};

/** Logs if the feature's list doesn't include group policies. */
function useLogIfNotRequired(featureId: string): void {
  const store = useStore<RootState>();
  useEffect(() => {
    const features = getPostLoginFeatureList(store.getState());
    const isNeeded = features.some(({ feature, lobs }) => feature === featureId && lobs?.includes(ENTITY_CODE));
    if (!isNeeded) logger.info("Fetch EB Policy is not required", LOG_FILTERED_POLICY_LIST);
  }, [store, featureId]);
}

export function PolicySection(props: SectionProps) {
  useLogIfNotRequired(props.featureId);
  return <PolicyListSection {...props} row={row} />;
}
