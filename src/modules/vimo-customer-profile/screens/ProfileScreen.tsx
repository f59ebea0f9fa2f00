import { ScrollView, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { addSignOutWarnings } from "@/framework/loadModules";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getPasscodeAuthorizing } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { signOut } from "@/net/auth/tokenActions";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { alert } from "@/platform/dialogs/dialogs";
import { Unavailable } from "@/src/components/Unavailable";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import { fetchPermissions } from "@/src/shared/customer/actions/permissionActions";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { ProfileFeatureSection } from "../components/ProfileFeatureSection";
import { ProfileHeader } from "../components/ProfileHeader";
import { ProfileSettingSection } from "../components/ProfileSettingSection";
import { UserInfoSection } from "../components/UserInfoSection";
import { getPermissionsState, getProfileLabels } from "../selectors";
import { styles } from "../styles";

const getSignOutLabel = (state: RootState) =>
  resolveMultiLangStringByState((root) => getProfileLabels(root).logoutButton, state);

function reportAndSignOut(): void {
  const event = { event: "trackEvent", eventCategory: "settings", eventAction: "sign out", eventLabel: "" };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload: event });
  trackClickCtaButton("OK");
  store.dispatch(signOut());
}

function askToSignOut(): void {
  if (getPasscodeAuthorizing(store.getState())) return;
  const buttons = [{ text: t("UI_OK"), onPress: reportAndSignOut }, { text: t("UI_CANCEL") }];
  alert({ message: addSignOutWarnings(t("UI_USER_PROFILE_SIGN_OUT_ALERT_MESSAGE")), buttons });
}

function Features() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(getPermissionsState) === "failed";
  if (!hasFailed) return <ProfileFeatureSection />;
  return <Unavailable onReload={() => dispatch(fetchPermissions())} isOnColour style={styles.notice} />;
}

function Content() {
  const label = useSelector(getSignOutLabel);
  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={styles.scrollView}
      contentContainerStyle={styles.scrollViewContent}
    >
      <UserInfoSection />
      <Features />
      <ProfileSettingSection />
      <JovTouchableOpacity gaEnabled gaText={label} onPress={askToSignOut} style={styles.logoutBtn}>
        <JovText style={styles.logoutBtnLabel}>{label}</JovText>
      </JovTouchableOpacity>
    </ScrollView>
  );
}

export const ProfileScreen = ({ selectPrevTab }: { selectPrevTab(): void }) => (
  <>
    <ProfileHeader onPressBackBtn={selectPrevTab} />
    <View style={styles.container}>
      <Content />
    </View>
  </>
);
