import { useState } from "react";
import { TextInput, View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getDebugInSetting } from "../selectors";
import { type TestTool, testTools } from "../testTools";

function Tool({ label, placeholder, isShown, press }: TestTool) {
  const [typed, setTyped] = useState("");
  if (!useSelector((state: RootState) => isShown?.(state) ?? true)) return null;
  const button = (
    <JovTouchableOpacity onPress={() => press(typed)} style={styles.button}>
      <JovText style={styles.label}>{label}</JovText>
    </JovTouchableOpacity>
  );
  if (!placeholder) return button;
  return (
    <View style={styles.row}>
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        value={typed}
        onChangeText={setTyped}
        style={styles.input}
      />
      {button}
    </View>
  );
}

/** For testers, among the settings. */
export function VimoHomeTestSection() {
  if (!useSelector(getDebugInSetting)) return null;
  return (
    <View style={styles.section}>
      {testTools.map((tool) => (
        <Tool key={tool.label} {...tool} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16, paddingHorizontal: 16 },
  button: { justifyContent: "center", minHeight: 40, paddingVertical: 8 },
  label: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 20 },
  // The button moves below the field where it doesn't fit beside it.
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 16, marginTop: 8 },
  input: {
    flexGrow: 1,
    flexBasis: 180,
    minWidth: 0,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "#999999",
    color: "#333333",
  },
});
