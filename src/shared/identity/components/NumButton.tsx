import { memo } from "react";
import { Pressable, View } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isTallScreen } from "./isTallScreen";
import { PasscodeIcon, type PasscodeIconName } from "./PasscodeIcon";

interface NumButtonProps {
  /** The label. `onPress` receives it, too. */
  text?: string;
  /** The small letters below the label. */
  text2?: string;
  /** Shown instead of the texts, without a ring. */
  iconName?: PasscodeIconName;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress?(text: string): void;
}

/**
 * One key of the PIN pad. The whole cell is pressable. Never report its presses to analytics: they would reveal the
 * PIN.
 */
export const NumButton = memo(function NumButton(props: NumButtonProps) {
  const { text = "", text2, iconName, accessibilityLabel, disabled, onPress } = props;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      style={styles.cell}
      onPress={() => onPress?.(text)}
    >
      {({ pressed }) => (
        <View style={[styles.key, !iconName && styles.ring, pressed && styles.pressed]}>
          {iconName ? (
            <PasscodeIcon name={iconName} size={28} />
          ) : (
            <>
              <JovText style={styles.text}>{text}</JovText>
              {text2 ? (
                <JovText maxFontSizeMultiplier={1} style={styles.text2}>
                  {text2}
                </JovText>
              ) : null}
            </>
          )}
        </View>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: "center" },
  // Round, and flatter on small screens.
  key: { width: 76, height: "100%", alignItems: "center", justifyContent: "center", borderRadius: 38 },
  ring: { borderWidth: 1, borderColor: "rgba(255, 255, 255, 0.6)" },
  pressed: { backgroundColor: "rgba(255, 255, 255, 0.3)" },
  text: { color: "$white", fontSize: isTallScreen ? 30 : 24, lineHeight: isTallScreen ? 32 : 26 },
  text2: { color: "$white", fontSize: 10, fontWeight: "600", lineHeight: 11, letterSpacing: 1.5 },
});
