import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { openUrl } from "@/platform/links/links";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { reportProfilePress } from "@/src/shared/analytics/reportProfilePress";
import { getGreetingMessage, useGreetingUpdates } from "@/src/shared/customer/greeting";
import { getCustomerFeatures, getCustomerIconGender, getCustomerName } from "@/src/shared/customer/selectors";
import { policyListLink } from "@/src/shared/policies/policyListLink";
import { getDeepLinkAddressByFeatureId, getFeatures } from "@/src/shared/policies/selectors";
import { Avatar } from "@/vimo-mobile-stylesheet/Avatar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { RoundIconButton } from "@/vimo-mobile-stylesheet/RoundIconButton";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { getGreetingDeepLink } from "../selectors";

function openProfile(pressed: "avatar" | "name"): void {
  reportProfilePress(pressed);
  const state = store.getState();
  const link = deepLinkFormat(getGreetingDeepLink(state), getLanguage(state));
  if (link) openUrl(link);
}

const HEALTH_CARD = "mycards";

const getHealthCard = (state: RootState) => getFeatures(state).find(({ id }) => id === HEALTH_CARD);
const getHealthCardLabel = (state: RootState) =>
  resolveMultiLangStringByState((root) => getHealthCard(root)?.label, state);

function openHealthCard(): void {
  const state = store.getState();
  if (!getHealthCard(state)) return;
  const label = getHealthCardLabel(state);
  const link = policyListLink(getDeepLinkAddressByFeatureId(state, "policyList"), HEALTH_CARD, label);
  withGaClickCtaBtn({ gaText: label, onPress: () => openUrl(link) });
}

function HealthCardButton() {
  const label = useSelector(getHealthCardLabel);
  return (
    <RoundIconButton
      iconKey="policyservice/ehealth-card"
      badgeTitle={label}
      badgeBackgroundColor={VimoTheme.primary}
      badgePosition="right"
      onPress={openHealthCard}
    />
  );
}

const hasHealthCard = (state: RootState) => getCustomerFeatures(state).includes(HEALTH_CARD);

export function Greeting() {
  const name = useSelector(getCustomerName);
  const gender = useSelector(getCustomerIconGender);
  const hasCard = useSelector(hasHealthCard);
  useGreetingUpdates();
  return (
    <View style={styles.row}>
      <Avatar
        message={getGreetingMessage()}
        username={name || t("UI_HEADER_GREETING_CWP")}
        userGender={gender}
        iconOnPress={() => openProfile("avatar")}
        nameOnPress={() => openProfile("name")}
        style={styles.avatar}
      />
      {hasCard && <HealthCardButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The gap leaves room for the health card's label, which is wider than its button.
  row: { flexDirection: "row", gap: 40 },
  avatar: { flex: 1 },
});
