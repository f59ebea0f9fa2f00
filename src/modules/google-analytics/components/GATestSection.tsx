// For testers: shows the ids that services have for this customer and this phone. A press copies an id.
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getGuid, getLoginId } from "@/net/auth/tokenClaims";
import { copyText } from "@/platform/device/clipboard";
import { getFirebaseAppId, getFirebaseInstallationToken } from "@/src/shared/analytics/selectors";
import { getDebugInSetting } from "@/src/shared/customer/selectors";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export function GATestSection() {
  const isShown = useSelector(getDebugInSetting);
  const ids = {
    "Login ID": useSelector((state: RootState) => getLoginId(getCustomersState(state))),
    "JOV ID": useSelector((state: RootState) => getGuid(getCustomersState(state))),
    // Always empty: the app no longer uses this version of the service.
    "GA3 Client ID": "",
    "GA4 Client ID": useSelector(getFirebaseAppId),
    "Firebase Installation Token": useSelector(getFirebaseInstallationToken),
  };
  if (!isShown) return null;
  return (
    <View style={styles.section}>
      {Object.entries(ids).map(([label, value]) => (
        <JovText key={label} style={styles.line} onPress={() => copyText(value)}>
          {`${label}: ${value}`}
        </JovText>
      ))}
    </View>
  );
}
GATestSection.displayName = "GATestSection";

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingVertical: 8 },
  line: { paddingVertical: 8 },
});
