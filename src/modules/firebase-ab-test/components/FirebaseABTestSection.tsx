// For testers: shows and reloads the parameters of A/B tests, sets the tester's groups, and loads sample offers.
import { useState } from "react";
import { TextInput, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { jovAlert } from "@/src/components/jovAlert";
import { mockPromoRequest } from "@/src/modules/vimo-jov-promotional-offer/actions/PromoActions";
import { getUserGroupIdsStr } from "@/src/shared/analytics/experimentSelectors";
import { getDebugInSetting } from "@/src/shared/customer/selectors";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Textlink } from "@/vimo-mobile-stylesheet/Textlink";
import { fetchRemoteConfigDebugStart, updateGaGroupId } from "../actions/configActions";

const GROUPS_HINT = "Update GA Group ID (group_a,group_b)";

const show = (title: string, message: string) =>
  jovAlert(title, message, [{ text: "Close" }], { cancelable: true }, false);

const confirm = (title: string, message: string, onYes: () => void) =>
  jovAlert(title, message, [{ text: "Yes", onPress: onYes }, { text: "No" }], { cancelable: true }, false);

function Controls() {
  const dispatch = useDispatch();
  const [typed, setTyped] = useState("");
  const remoteConfigs = useSelector((state: RootState) => state["firebase-ab-test"]?.firebaseABTest?.remoteConfigs);
  const groupIds = useSelector(getUserGroupIdsStr);

  const showParameters = () =>
    show("Remote Configs", remoteConfigs ? JSON.stringify(remoteConfigs) : "Please fetch the config first.");
  const showGroups = () =>
    show("User Group Ids", groupIds ? JSON.stringify(groupIds) : "No Group Id. Please update it.");

  function sendGroups() {
    const stored = JSON.stringify(groupIds ?? "");
    const change = typed
      ? `You will update existing group id ${stored} to ${typed} on GA4.`
      : `You will clean existing group id ${stored} to empty string from GA4.`;
    const update = () => dispatch(updateGaGroupId({ groupIdsStr: typed }));
    confirm("Update Group ID", `${change} Please confirm.`, update);
  }

  const mockOffers = () =>
    confirm("News and Promotion", "Do you confirm to mock News and Promotion Banners for A/B Test PoC?", () =>
      dispatch(mockPromoRequest()),
    );

  return (
    <View style={styles.section}>
      <Textlink title="Force Reload Remote Config" onPress={() => dispatch(fetchRemoteConfigDebugStart())} />
      <Textlink title="Show Remote Configs" onPress={showParameters} />
      <View style={styles.row}>
        <TextInput
          accessibilityLabel={GROUPS_HINT}
          placeholder={GROUPS_HINT}
          autoCapitalize="none"
          value={typed}
          onChangeText={setTyped}
          style={styles.input}
        />
        <Textlink title="Send to GA4" onPress={sendGroups} />
      </View>
      <Textlink title="Show User Group Ids" onPress={showGroups} />
      <Textlink title="Mock News and Promotion for Experiment PoC" onPress={mockOffers} />
    </View>
  );
}

export const FirebaseABTestSection = () => (useSelector(getDebugInSetting) ? <Controls /> : null);
FirebaseABTestSection.displayName = "FirebaseABTestSection";

const styles = StyleSheet.create({
  section: { alignItems: "flex-start", gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  input: {
    flex: 1,
    minWidth: 160,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "#999999",
    color: "#333333",
  },
});
