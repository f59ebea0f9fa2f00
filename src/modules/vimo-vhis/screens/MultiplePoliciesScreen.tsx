// Lists the customer's policies that belong to the step bonus. A press opens the policy's membership page, or the
// introduction.
import { cloneElement, type ReactElement, useCallback } from "react";
import { Image, View } from "react-native";
import { useSelector } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { openUrl } from "@/platform/links/links";
import { Notice, NoticePage } from "@/src/components/Notice";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";
import { getCustomerInsuredJovGoalPolicies } from "@/src/shared/customer/selectors";
import { PolicyList } from "@/src/shared/policies/PolicyList";
import type { SectionProps } from "@/src/shared/policies/PolicyListSection";
import { getJoinedPolicies } from "@/src/shared/stepBonus/consentDocument";
import { getDisclaimerState, getMultiplePolicies } from "@/src/shared/stepBonus/selectors";
import type { MultiplePoliciesTexts } from "@/src/shared/stepBonus/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../texts";

const picture = require("@/src/utils/assets/images/welcome_jov_goal_illustrution.png");

interface MultiplePoliciesProps extends MultiplePoliciesTexts {
  componentId: string;
  /** Defaults to all policies that have joined or could join. */
  myPrivilegesJovGoalPolicies?: readonly Pick<PolicyConsent, "policyNumber">[];
}

/** Opens the membership page if the policy has joined, and the introduction if not. */
function directToIntroOrMember(consents: ConsentDocument, policyNumber: string): void {
  const consent = policyNumber
    ? getJoinedPolicies(consents).find((entry) => entry.policyNumber === policyNumber)
    : undefined;
  const link = consent
    ? { host: "vimo-vhis", pathname: "/membership", query: { policyNumber, entityCode: consent.entityCode } }
    : { host: "vimo-vhis", pathname: "/intro" };
  openUrl(deepLinkFormat(link), "app");
}

const openPolicy = (policyNumber: string) => directToIntroOrMember(getDisclaimerState(store.getState()), policyNumber);

function Header(texts: MultiplePoliciesTexts) {
  const language = useSelector(getLanguage);
  const text = (key: keyof MultiplePoliciesTexts) => texts[key]?.[language] || key;
  useScreenAnnouncement(text("welcomeToJovGoal"));
  return (
    <View style={styles.header}>
      <JovText role="heading" style={styles.title}>
        {text("welcomeToJovGoal")}
      </JovText>
      <View style={styles.frame}>
        <Image source={picture} style={styles.picture} />
      </View>
      <JovText role="heading" style={styles.heading}>
        {text("selectPolicy")}
      </JovText>
      <JovText style={styles.note}>{text("note")}</JovText>
    </View>
  );
}

export function MultiplePoliciesScreen(props: MultiplePoliciesProps) {
  const configured = useSelector(getMultiplePolicies);
  const own = useSelector(getCustomerInsuredJovGoalPolicies);
  const { componentId, myPrivilegesJovGoalPolicies: policies = own } = props;
  const { welcomeToJovGoal, selectPolicy, note } = { ...configured, ...props };

  /** Leaves out the first section, which is the heading of the full list of policies. */
  const renderPolicyCards = useCallback(
    (sections: readonly ReactElement[]) => {
      const includePolicyNumbers = policies.flatMap(({ policyNumber }) => policyNumber ?? []);
      const more: Partial<SectionProps> = { onPressPolicy: openPolicy, includePolicyNumbers, isMyPrivilegeEntry: true };
      return sections.slice(1).map((section) => cloneElement(section, more));
    },
    [policies],
  );

  if (policies.length === 0) {
    return (
      <NoticePage>
        <Notice picture="/assets/images/jovgoal.png" message={t("UI_VHIS_NO_POLICY")} />
      </NoticePage>
    );
  }
  return (
    <PolicyList
      componentId={componentId}
      featureId="mypolicy"
      listHeader={<Header welcomeToJovGoal={welcomeToJovGoal} selectPolicy={selectPolicy} note={note} />}
      renderPolicyCards={renderPolicyCards}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingVertical: 16 },
  title: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "bold", lineHeight: 27, textAlign: "center" },
  frame: { aspectRatio: 1 / 0.648, borderRadius: 12, overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
  heading: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  note: { color: "$textColor", lineHeight: 23 },
});
