/*
 * Turns the kind of check that the phone supports into a labelled button with a matching icon. The
 * mode picks an entry from a small table, and the texts and icon follow from it. It keeps no state
 * and starts no check itself: a press goes straight to the caller's function.
 */
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { SupportMode } from "../LocalAuthenticationUtil";
import { PasscodeIcon } from "./PasscodeIcon";

interface BiometricAuthProps {
  mode: SupportMode | "";
  onPressBiometricButton(): void;
}

/**
 * `as const` keeps the icon names as literal types, so that `PasscodeIcon` accepts them.
 */
const looks = {
  FACE_ID: { icon: "face", text: "UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN" },
  TOUCH_ID: { icon: "finger", text: "UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_HELP" },
} as const;

/** The button that opens the phone's face or fingerprint prompt. Renders nothing if the phone has neither. */
export function BiometricAuth({ mode, onPressBiometricButton }: BiometricAuthProps) {
  // This also narrows the type, so the lookup below can't miss. An empty mode and "PASSCODE" both
  // end here.
  if (mode !== "FACE_ID" && mode !== "TOUCH_ID") return null;
  const { icon, text } = looks[mode];
  return (
    <JovTouchableOpacity gaEnabled gaText={t(text)} style={styles.button} onPress={onPressBiometricButton}>
      <PasscodeIcon name={icon} size={24} />
      <JovText style={styles.text}>{t(text)}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 36, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16 },
  text: { color: "$white", fontSize: 16, fontWeight: "600", lineHeight: 20 },
});
