// The customer joins with his policies: he accepts the terms of each, and once those of the tracker.
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import type { CustomerPolicy } from "@/framework/system/types";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links";
import { AvatarHeader } from "@/src/components/AvatarHeader";
import { ButtonBand } from "@/src/components/ButtonBand";
import { TermRow } from "@/src/components/TermRow";
import { getAktivoAgreedAktivoTnc } from "@/src/modules/aktivo-onboarding/selectors";
import { getModalTemplate } from "@/src/modules/vimo-modal/selectors";
import { showModal } from "@/src/modules/vimo-modal/showModal";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { deepLinkToUpdateDisclaimerAPI } from "../actions/deepLinkActions";
import { definition } from "../definition";
import { canAgree, getPoliciesToAccept, getPolicyTermsLink } from "../multiPolicyTerms";
import { getPolicyNames } from "../policyNames";
import { reportMembership } from "../reports";
import { getIsConsentOnItsWay, getMultiPolicyTnc } from "../selectors";
import { type TermsPageProps, useTermsPage } from "../useTermsPage";
import "../texts";

const listOf = (policies: readonly CustomerPolicy[], field: "policyNumber" | "entityCode") =>
  policies.map((policy) => policy[field] ?? "").join(",");

/** What is listed stays while the page is open: a consent that is stored meanwhile would take it away. */
function usePolicies() {
  const [policies] = useState(() => getPoliciesToAccept(store.getState()));
  const [unticked, setUnticked] = useState<readonly CustomerPolicy[]>([]);
  const tick = (policy: CustomerPolicy, isOn: boolean) =>
    setUnticked((others) => (isOn ? others.filter((other) => other !== policy) : [...others, policy]));
  return { policies, ticked: policies.filter((policy) => !unticked.includes(policy)), tick };
}

/** Who leaves out a policy is asked first. */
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
  const isOnItsWay = useSelector(getIsConsentOnItsWay);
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
  const label = config.label?.[language];
  const message = (policies.length > 0 ? config.message : config.nonJovGoalMessage)?.[language];
  // It stands above the ticks. Who has accepted everything has none.
  const subtitle = (policies.length > 0 || !hasAcceptedTracker) && config.subtitle?.[language];
  return (
    <View style={styles.page}>
      <AvatarHeader title={config.title?.[language] ?? ""} height={180} closeLabel={t("UI_CLOSE")} onClose={close} />
      <ScrollView bounces={false} overScrollMode="never" style={styles.page} contentContainerStyle={styles.content}>
        {label ? (
          <JovText role="heading" style={styles.label}>
            {label}
          </JovText>
        ) : null}
        {message ? <JovText style={styles.message}>{message}</JovText> : null}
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
      </ScrollView>
      <ButtonBand
        buttons={[
          {
            label: t("UI_I_AGREE"),
            onPress: agree,
            isBusy: isSubmitting,
            isDisabled: !isSubmitting && (isOnItsWay || !isComplete),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 20 },
  label: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 27, textAlign: "center" },
  message: { color: "$textColor", lineHeight: 23 },
  subtitle: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
});
