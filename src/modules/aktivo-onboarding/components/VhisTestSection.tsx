import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import { resetMuleCustState } from "@/src/shared/customer/actions/muleCustStateActions";
import { showTesterAlert, toSafeJson } from "@/src/shared/messages/showTesterAlert";
import { resetVhisDisclaimStateRequest } from "@/src/shared/stepBonus/actions/consentActions";
import { getDisclaimerState } from "@/src/shared/stepBonus/selectors";
import { getAktivoDebugInSetting } from "@/src/shared/tracker/configSelectors";
import { getPersistAktivoUserId } from "@/src/shared/tracker/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** Under these keys the server stores which alerts of the wellness page the customer has seen. */
const ALERT_KEYS = ["jovGoalAlertKey", "nonJovGoalAlertKey", "externalRedirectAlertKey"];

const tools: readonly [label: string, press: (state: RootState) => unknown][] = [
  ["Trigger Aktivo", () => openUrl(deepLinkFormat({ host: "aktivo-onboarding/intro" }), "app")],
  ["Get Current VHIS Customer State", (state) => showTesterAlert(toSafeJson(getDisclaimerState(state)))],
  [
    "Clear jovGoalDisclaimer Customer State + first jov goal alert",
    () => store.dispatch(resetVhisDisclaimStateRequest(undefined)),
  ],
  [
    "Clear Tracker Page all alert popup state (first jov goal, non jov goal, external redirect)",
    () => {
      for (const custKey of ALERT_KEYS) store.dispatch(resetMuleCustState("", custKey));
    },
  ],
  [
    "Get Current Persist Aktivo User Id",
    (state) => showTesterAlert(`persistAktivoUserId: ${getPersistAktivoUserId(state)}`),
  ],
];

/** For testers: buttons in the settings. */
export function VhisTestSection() {
  if (!useSelector(getAktivoDebugInSetting)) return null;
  return (
    <View style={styles.section}>
      {tools.map(([label, press]) => (
        <JovTouchableOpacity key={label} onPress={() => press(store.getState())} style={styles.button}>
          <JovText style={styles.label}>{label}</JovText>
        </JovTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 30 },
  button: { justifyContent: "center", minHeight: 40, paddingVertical: 8 },
  label: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 20 },
});
