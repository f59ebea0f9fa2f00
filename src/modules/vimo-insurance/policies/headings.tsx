// Headings between the sections of a list.
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { t } from "@/framework/texts";
import { getPolicyListMapKey } from "@/net/policyKeys";
import { isLapsedPolicy } from "@/net/policyRoles";
import { getPolicyListMap } from "@/src/modules/vimo-life/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { PolicyRequest } from "../actions/policyActions";
import { findList } from "./lineSelectors";
import { useLastFilled } from "./useLastFilled";

function Heading({ textKey }: { textKey: string }) {
  return (
    <JovText role="heading" style={styles.heading}>
      {t(textKey)}
    </JovText>
  );
}

export const PolicyHeader = () => <Heading textKey="UI_INSURANCE_POLICY_HEADER" />;

/** Only the life line tells lapsed policies apart. */
export function LapsedPolicyHeader({ featureId, services }: PolicyRequest) {
  const policies = useSelector((state: RootState) =>
    findList(getPolicyListMap(state), getPolicyListMapKey(featureId, services)),
  );
  return useLastFilled(policies)?.some(isLapsedPolicy) ? <Heading textKey="UI_LAPSED_POLICY_HEADER" /> : null;
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, color: "#333", fontWeight: "600" },
});
