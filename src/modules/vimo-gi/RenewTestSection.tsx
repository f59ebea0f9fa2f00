// For testers: shows the stored general-insurance policies and errors. No screen in this repository renders it.
import { View } from "react-native";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { copyText } from "@/platform/device/clipboard";
import { alert } from "@/platform/dialogs/dialogs";
import { getFetchPolicyErrorMap, getPolicyListMap } from "@/src/shared/policies/gi/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/**
 * Each entry becomes a button: the key is its label, and the selector gives what it shows. To add
 * a button, add an entry.
 */
const maps = {
  "Get GI Policy List Map": getPolicyListMap,
  "Get GI Policy List Error Map": getFetchPolicyErrorMap,
};

/**
 * Reads the store when the button is pressed, so the dialog shows the state of that moment and
 * doesn't follow later changes.
 */
function show(getMap: (state: RootState) => unknown): void {
  // The same string is displayed and copied, so the clipboard gets the complete JSON.
  const message = JSON.stringify(getMap(store.getState()));
  alert({ message, buttons: [{ text: "Copy To Clipboard", onPress: () => copyText(message) }], cancelable: true });
}

/**
 * The labels also serve as React keys, which works because the keys of an object are unique.
 */
export const RenewTestSection = () => (
  <View style={styles.section}>
    {Object.entries(maps).map(([label, getMap]) => (
      <JovTouchableOpacity key={label} onPress={() => show(getMap)}>
        <JovText style={styles.button}>{label}</JovText>
      </JovTouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: 30 },
  button: { color: "#494DF4", fontSize: 14, fontWeight: "600" },
});
