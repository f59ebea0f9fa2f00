import { useState } from "react";
import { TextInput, View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Textlink } from "@/vimo-mobile-stylesheet/Textlink";
import { getDebugInSetting } from "../selectors";
import { type TestTool, testTools } from "../testTools";

function Tool({ label, placeholder, isShown, press }: TestTool) {
  const [typed, setTyped] = useState("");
  if (!useSelector((state: RootState) => isShown?.(state) ?? true)) return null;
  const button = <Textlink title={label} onPress={() => press(typed)} />;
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
  section: { alignItems: "flex-start", gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  input: { flex: 1, padding: 8, borderWidth: 1, borderRadius: 6, borderColor: "#999999", color: "#333333" },
});
