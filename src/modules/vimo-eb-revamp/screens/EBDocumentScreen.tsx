import { useEffect, useState } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { t } from "@/framework/texts";
import { IconsSelector } from "@/src/components/IconsSelector";
import { LoadingView } from "@/src/components/LoadingView";
import { UnavailablePage } from "@/src/components/Unavailable";
import { fetchPolicyRequest } from "@/src/shared/policies/actions/policyActions";
import { NoDocuments } from "@/src/shared/policies/group/documentParts";
import { getFetchPolicyErrorMap, getPolicyListMap } from "@/src/shared/policies/groupCards/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PolicyDocuments } from "../components/PolicyDocuments";
import "../texts";

interface Props {
  componentId: string;
  /** The feature whose list contains the policy. */
  featureId?: string;
  /** The policy's id in that list. */
  policyNumber?: string;
}

const GAP = "\u00a0".repeat(4);

const formatPolicy = ({ policyNumber, certificateNumber }: Policy): string =>
  `PN. ${policyNumber}${certificateNumber ? `${GAP}CN. ${certificateNumber}` : ""}`;

/**
 * Returns the policy with this id, or the first one if the list doesn't contain it. The policy stays the same if the
 * list changes later.
 */
function useChosenPolicy(featureId: string, id?: string) {
  const dispatch = useDispatch();
  const [policy, setPolicy] = useState<Policy>();
  const policies = useSelector((state: RootState) => findList(getPolicyListMap(state), featureId));
  const hasFailed = useSelector((state: RootState) => Object.hasOwn(getFetchPolicyErrorMap(state), featureId));
  if (!policy && policies?.[0]) setPolicy(policies.find((candidate) => candidate.id === id) ?? policies[0]);

  const fetchPolicies = () => {
    dispatch(fetchPolicyRequest(featureId));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen keeps its feature
  useEffect(fetchPolicies, []);
  return { policy, hasNone: policies?.length === 0, hasFailed, fetchPolicies };
}

/** The documents of a group policy, by category. */
export function EBDocumentScreen({ componentId, featureId = "mypolicy", policyNumber }: Props) {
  const { policy, hasNone, hasFailed, fetchPolicies } = useChosenPolicy(featureId, policyNumber);
  if (!policy && hasFailed) return <UnavailablePage onReload={fetchPolicies} />;
  return (
    <View style={styles.screen}>
      <JovText style={styles.caption}>{t("UI_DOWNLOAD_DOCUMENT_POLICY_LABEL")}</JovText>
      <View style={styles.field}>
        <JovText style={styles.policy}>{policy && formatPolicy(policy)}</JovText>
        <IconsSelector set="FontAwesome" name="caret-down" style={styles.caret} />
      </View>
      <View style={styles.documents}>
        {policy && <PolicyDocuments componentId={componentId} policy={policy} />}
        {!policy && (hasNone ? <NoDocuments /> : <LoadingView />)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 24, paddingHorizontal: 16, backgroundColor: "$white" },
  caption: { marginBottom: 8, color: "$textColor", fontSize: 16, fontWeight: "600" },
  field: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "#ccc",
    borderRadius: 8,
    backgroundColor: "#fafafa",
  },
  policy: { flex: 1, color: "#666", fontSize: 16 },
  caret: { marginLeft: 8, color: "#999", fontSize: 16 },
  documents: { flex: 1, marginTop: 32 },
});
