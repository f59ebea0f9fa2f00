import { View } from "react-native";
import { useSelector } from "react-redux";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { needsNoPermission } from "../entries";
import { openSetting } from "../openEntry";
import { getPermissionsState, getShownSettingFeatures } from "../selectors";
import { WhiteIconButton } from "./EntryButton";

/** The flat buttons of the tab, two in a row. */
export function ProfileSettingSection() {
  const entries = useSelector(getShownSettingFeatures);
  const isAwaited = useSelector(getPermissionsState) === "awaited";
  return (
    <View style={styles.grid}>
      {entries.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the settings may list an entry twice
        <View key={`${entry.id} ${index}`} style={styles.cell}>
          <WhiteIconButton
            entry={entry}
            isAwaited={isAwaited && !needsNoPermission(entry)}
            onPress={() => openSetting(entry)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 10, marginBottom: 37 },
  cell: { width: "48.8%" },
});
