// The page on which the customer joins the step bonus. They accept the terms of each policy and, only once, those of
// the tracker.
import { useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import type { CustomerPolicy } from "@/framework/system/types";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import { TermRow } from "@/src/components/TermRow";
import { getModalTemplate } from "@/src/modules/vimo-modal/selectors";
import { showModal } from "@/src/shared/messages/modals/showModal";
import { getIsStoringConsent, getMultiPolicyTnc } from "@/src/shared/stepBonus/selectors";
import { getAktivoAgreedAktivoTnc } from "@/src/shared/tracker/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { deepLinkToUpdateDisclaimerAPI } from "../actions/deepLinkActions";
import { TermsPage } from "../components/TermsPage";
import { definition } from "../definition";
import { canAgree, getPoliciesToAccept, getPolicyTermsLink } from "../multiPolicyTerms";
import { getPolicyNames } from "../policyNames";
import { reportMembership } from "../reports";
import { type TermsPageProps, useTermsPage } from "../useTermsPage";
import "../texts";

const listOf = (policies: readonly CustomerPolicy[], field: "policyNumber" | "entityCode") =>
  policies.map((policy) => policy[field] ?? "").join(",");

/**
 * Keeps the list as it was when the page opened. Otherwise policies would disappear as soon as their consent is stored.
 */
function usePolicies() {
  const [policies] = useState(() => getPoliciesToAccept(store.getState()));
  const [unticked, setUnticked] = useState<readonly CustomerPolicy[]>([]);
  const tick = (policy: CustomerPolicy, isOn: boolean) =>
    setUnticked((others) => (isOn ? others.filter((other) => other !== policy) : [...others, policy]));
  return { policies, ticked: policies.filter((policy) => !unticked.includes(policy)), tick };
}

/** Asks the customer to confirm that they leave out a policy. */
function confirm(language: string, onConfirmed: () => void): void {
  const template = getModalTemplate(store.getState(), "jovGoalIntroAlertPopup");
  const { query } = deepLinkParse(deepLinkFormat(template, language));
  if (!showModal(query, { origin: "app", whiteButtonClicked: onConfirmed })) onConfirmed();
}

export function MultiPolicyTncModal(props: TermsPageProps) {
  const { componentId } = props;
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const config = useSelector(getMultiPolicyTnc);
  const names = useSelector(getPolicyNames);
  const isStoringConsent = useSelector(getIsStoringConsent);
  const hasAcceptedTracker = useSelector(getAktivoAgreedAktivoTnc);
  const { policies, ticked, tick } = usePolicies();
  const [isTrackerTicked, setTrackerTicked] = useState(true);
  const [isSubmitting, setSubmitting] = useState(false);
  const close = useTermsPage(props, () => homePagePopUpRegistry.setJourneyEnded(definition.moduleName));

  const open = (link: Parameters<typeof deepLinkFormat>[0]) => {
    const url = deepLinkFormat(link, language);
    if (url) openUrl(url, "app");
  };
  const submit = () => {
    reportMembership();
    setSubmitting(true);
    const values = { policyNumbers: listOf(ticked, "policyNumber"), entityCodes: listOf(ticked, "entityCode") };
    const url = deepLinkFormat(config.submitButton?.deepLink, language, values);
    dispatch(deepLinkToUpdateDisclaimerAPI(componentId, url, "app"));
  };
  const agree = () => (ticked.length === policies.length ? submit() : confirm(language, submit));

  const isComplete = canAgree({
    listed: policies.length,
    ticked: ticked.length,
    isTrackerAccepted: hasAcceptedTracker || isTrackerTicked,
  });
  // The heading above the checkboxes. Customers who have accepted everything have no checkboxes.
  const subtitle = (policies.length > 0 || !hasAcceptedTracker) && config.subtitle?.[language];
  return (
    <TermsPage
      title={config.title}
      label={config.label}
      message={policies.length > 0 ? config.message : config.nonJovGoalMessage}
      onClose={close}
      buttons={[
        {
          label: t("UI_I_AGREE"),
          onPress: agree,
          isBusy: isSubmitting,
          isDisabled: !isSubmitting && (isStoringConsent || !isComplete),
        },
      ]}
    >
      {subtitle ? (
        <JovText role="heading" style={styles.subtitle}>
          {subtitle}
        </JovText>
      ) : null}
      {policies.map((policy) => (
        <TermRow
          key={policy.policyNumber}
          title={names.get(policy.policyNumber) ?? ""}
          note={`PN: ${policy.policyNumber}`}
          linkText={t("UI_TNC")}
          isOn={ticked.includes(policy)}
          onChange={(isOn) => tick(policy, isOn)}
          onOpen={() => open(getPolicyTermsLink(config, policy))}
        />
      ))}
      {!hasAcceptedTracker && (
        <TermRow
          title={config.aktivoTnc?.title?.[language] ?? ""}
          linkText={t("UI_TNC")}
          isOn={isTrackerTicked}
          onChange={setTrackerTicked}
          onOpen={() => open(config.aktivoTnc?.deepLinks?.[language])}
        />
      )}
    </TermsPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
});
