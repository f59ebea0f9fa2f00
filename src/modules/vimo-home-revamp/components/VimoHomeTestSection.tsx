import { useState } from "react";
import { TextInput, View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getDebugInSetting } from "@/src/shared/customer/selectors";
import { getAktivoUserId } from "@/src/shared/tracker/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type TestTool, testTools } from "../testTools";
import { runTrackerTool, trackerTools } from "../trackerTools";

const Button = ({ label, onPress }: { label: string; onPress(): void }) => (
  <JovTouchableOpacity onPress={onPress} style={styles.button}>
    <JovText style={styles.label}>{label}</JovText>
  </JovTouchableOpacity>
);

const Field = ({ hint, value, onChange }: { hint: string; value: string; onChange(text: string): void }) => (
  <TextInput
    accessibilityLabel={hint}
    placeholder={hint}
    autoCapitalize="none"
    autoCorrect={false}
    value={value}
    onChangeText={onChange}
    style={styles.input}
  />
);

function Tool({ label, placeholder, isShown, press }: TestTool) {
  const [typed, setTyped] = useState("");
  if (!useSelector((state: RootState) => isShown?.(state) ?? true)) return null;
  const button = <Button label={label} onPress={() => press(typed)} />;
  if (!placeholder) return button;
  return (
    <View style={styles.row}>
      <Field hint={placeholder} value={typed} onChange={setTyped} />
      {button}
    </View>
  );
}

/**
 * Buttons for the tracker's operations, and fields for the credentials to use. Never shows the tokens that the app has
 * stored.
 */
function TrackerTools() {
  const stored = useSelector(getAktivoUserId);
  const [userId, setUserId] = useState<string>();
  const [accessToken, setAccessToken] = useState("");
  const [refreshToken, setRefreshToken] = useState("");
  const typed = { userId: userId ?? stored, accessToken, refreshToken };
  return (
    <View style={styles.fields}>
      <Field hint="Aktivo User Id" value={typed.userId} onChange={setUserId} />
      <Field hint="Aktivo Access Token" value={accessToken} onChange={setAccessToken} />
      <Field hint="Aktivo Refresh Token" value={refreshToken} onChange={setRefreshToken} />
      {trackerTools().map((tool) => (
        <Button key={tool.name} label={`Request ${tool.name}`} onPress={() => runTrackerTool(tool, typed)} />
      ))}
    </View>
  );
}

/** The tools for testers on the settings page. */
export function VimoHomeTestSection() {
  if (!useSelector(getDebugInSetting)) return null;
  return (
    <View style={styles.section}>
      {testTools.map((tool) => (
        <Tool key={tool.label} {...tool} />
      ))}
      <TrackerTools />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16, paddingHorizontal: 16 },
  button: { justifyContent: "center", minHeight: 40, paddingVertical: 8 },
  label: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 20 },
  // The button moves below the field if it doesn't fit beside it.
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 16, marginTop: 8 },
  fields: { gap: 8, marginTop: 8 },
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
