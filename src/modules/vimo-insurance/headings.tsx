// Headings between the sections of the policy lists.
import { useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { type TextKey, t } from "@/framework/texts";
import type { PolicyRequest } from "@/src/shared/policies/actions/policyActions";
import { isLapsedPolicy } from "@/src/shared/policies/isLapsedPolicy";
import { getPolicyListMap } from "@/src/shared/policies/life/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import type { CardChoice } from "@/src/shared/policies/policyGroups";
import { getPolicyListMapKey } from "@/src/shared/policies/policyKeys";
import { SectionRows } from "@/src/shared/policies/SectionList";
import { useLastNonEmpty } from "@/src/shared/policies/useLastNonEmpty";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/**
 * Looks up the text while rendering, so the elements below can be created before any texts are
 * needed.
 */
const Heading = ({ textKey }: { textKey: TextKey }) => (
  <JovText role="heading" style={styles.heading}>
    {t(textKey)}
  </JovText>
);

/**
 * Created once, so that `SectionRows` gets the same array in each render.
 */
const policies = [<Heading key="policies" textKey="UI_INSURANCE_POLICY_HEADER" />];
const lapsedPolicies = [<Heading key="lapsed" textKey="UI_LAPSED_POLICY_HEADER" />];

export const PolicyHeader = () => <SectionRows rows={policies} />;

/**
 * `featureId` and `services` choose the list, and `includePolicyNumbers` narrows it down.
 */
type HeaderProps = PolicyRequest & Pick<CardChoice, "includePolicyNumbers">;

/** Shown if the list has lapsed life policies. */
export function LapsedPolicyHeader({ featureId, services, includePolicyNumbers: numbers }: HeaderProps) {
  // The key is made of both the feature and the services, so lists of one feature with different
  // services stay apart.
  const lifePolicies = useSelector((state: RootState) =>
    findList(getPolicyListMap(state), getPolicyListMapKey(featureId, services)),
  );
  // Without `includePolicyNumbers`, any lapsed policy counts. With ["1"], a list whose only lapsed
  // policy is "2" gives false and no heading, and an empty array never gives one. While there is
  // no list, the result is undefined, which also hides the heading.
  const hasLapsed = useLastNonEmpty(lifePolicies)?.some(
    (policy) => isLapsedPolicy(policy) && (!numbers || numbers.includes(policy.policyNumber ?? "")),
  );
  return <SectionRows rows={hasLapsed ? lapsedPolicies : emptyList} />;
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, color: "#333", fontWeight: "600" },
});
