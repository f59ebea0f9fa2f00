import { useCallback, useEffect, useMemo } from "react";
import { shallowEqual, useSelector } from "react-redux";
import type { OnRef } from "@/framework/registries/ComponentRegistry";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { PolicyRequest } from "./actions/policyActions";
import { cardRows } from "./cardRows";
import { logIfNotRequired } from "./listLog";
import { openPolicy } from "./openPolicy";
import { type CardChoice, chooseCards, type PolicyGroup } from "./policyGroups";
import type { Policy } from "./policyTypes";
import { SectionRows } from "./SectionList";
import type { SectionOptions } from "./sectionOptions";
import { useLastNonEmpty } from "./useLastNonEmpty";
import { useSectionRef } from "./useSectionRef";

/**
 * Called instead of opening the card's own link. Only sections that show the step bonus pass a `plan`, and not for
 * lapsed policies.
 */
export type OnPressPolicy = (id: string, entityCode?: string, plan?: "CORVEL" | "TRELLAN") => void;

export interface SectionProps extends PolicyRequest, CardChoice {
  componentId: string;
  label?: string;
  onPressPolicy?: OnPressPolicy;
  onRef?: OnRef;
  didUpdate?(): void;
}

const noGroups: readonly PolicyGroup[] = [];

function useGroups(row: SectionOptions, policies: readonly Policy[] | undefined, props: SectionProps) {
  const { featureId } = props;
  const groups = useSelector((state: RootState) => (policies ? row.getGroups(policies, state) : noGroups));
  const includePolicyNumbers = row.supportedProps?.includes("includePolicyNumbers")
    ? props.includePolicyNumbers
    : undefined;
  const isMyPrivilegeEntry = row.supportedProps?.includes("isMyPrivilegeEntry") ? props.isMyPrivilegeEntry : undefined;
  return useMemo(
    () => chooseCards(groups, row, featureId, { includePolicyNumbers, isMyPrivilegeEntry }),
    [groups, row, featureId, includePolicyNumbers, isMyPrivilegeEntry],
  );
}

function usePress(row: SectionOptions, { featureId, label, componentId, ...props }: SectionProps) {
  const onPressPolicy = row.supportedProps?.includes("onPressPolicy") ? props.onPressPolicy : undefined;
  return useCallback(
    (policy: Policy) => {
      if (!onPressPolicy) return openPolicy(row, policy, { featureId, label, componentId });
      const plan = policy.corvelPolicyFlag === "Y" ? "CORVEL" : "TRELLAN";
      onPressPolicy(policy.id, policy.entityCode, row.showsSteps && !row.isLapsed ? plan : undefined);
    },
    [row, featureId, label, componentId, onPressPolicy],
  );
}

/** Renders one section of the policy lists, as `row` describes it. */
export function PolicyListSection({ row, ...props }: SectionProps & { row: SectionOptions }) {
  const request = { featureId: props.featureId, services: props.services };
  const policies = useSelector((state: RootState) => row.getPolicies(state, request));
  const hasFailed = useSelector((state: RootState) => row.hasFailed?.(state, request) ?? false);
  useSectionRef(row, policies, hasFailed, props);
  useEffect(() => logIfNotRequired(row, props.featureId), [row, props.featureId]);

  const groups = useGroups(row, useLastNonEmpty(policies), props);
  const onPress = usePress(row, props);
  const language = useSelector(getLanguage);
  const captions = useSelector((state: RootState) => row.getCaptions?.(state), shallowEqual);
  const riderDetails = useSelector((state: RootState) => row.getRiderDetails?.(state));
  const rows = useMemo(() => {
    const { Heading } = row;
    const cards = groups.flatMap((group) => cardRows(group, { row, riderDetails, language, onPress }, captions));
    return Heading && cards.length > 0 ? [<Heading key="heading" />, ...cards] : cards;
  }, [groups, row, riderDetails, language, onPress, captions]);
  return <SectionRows rows={rows} />;
}
