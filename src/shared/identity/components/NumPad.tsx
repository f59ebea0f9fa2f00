// The keys for a passcode. Every press reports the whole entry.
import { useRef } from "react";
import { View } from "react-native";
import { t } from "@/framework/texts";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PASSCODE_LENGTH } from "../passcode/passcodeRules";
import "../passcode/spokenTexts";
import { NumButton } from "./NumButton";

const ROWS = [
  ["1", "2", "3"],
  ["4", "5", "6"],
  ["7", "8", "9"],
];
const letters = new Map(
  Object.entries({ 2: "ABC", 3: "DEF", 4: "GHI", 5: "JKL", 6: "MNO", 7: "PQRS", 8: "TUV", 9: "WXYZ" }),
);

interface NumPadProps {
  passcode: string;
  /** Takes no presses, and shows it. */
  disabled?: boolean;
  /** Takes no presses for a moment, too short to show it. */
  paused?: boolean;
  onPasscodeChange(passcode: string): void;
}

export function NumPad({ passcode, disabled = false, paused = false, onPasscodeChange }: NumPadProps) {
  // Fast fingers are ahead of the next drawing.
  const latest = useRef(passcode);
  latest.current = passcode;
  const change = (next: string) => {
    latest.current = next;
    onPasscodeChange(next);
  };
  const addDigit = (digit: string) => change((latest.current + digit).slice(0, PASSCODE_LENGTH));
  const removeDigit = () => change(latest.current.slice(0, -1));
  const isDead = disabled || paused;
  const digit = (text: string) => (
    <NumButton
      key={text}
      text={text}
      text2={letters.get(text)}
      accessibilityLabel={text}
      disabled={isDead}
      onPress={addDigit}
    />
  );
  return (
    <View style={[styles.pad, disabled && styles.disabled]}>
      {ROWS.map((digits) => (
        <View key={digits[0]} style={styles.row}>
          {digits.map(digit)}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.empty} />
        {digit("0")}
        <NumButton
          iconName="backspace"
          accessibilityLabel={t("UI_SPOKEN_PASSCODE_BACKSPACE")}
          disabled={isDead}
          onPress={removeDigit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As large as the screen allows.
  pad: { flexBasis: 334, flexShrink: 1, minHeight: 200, width: "100%", maxWidth: 320, gap: 8 },
  disabled: { opacity: 0.4 },
  row: { flex: 1, flexDirection: "row" },
  empty: { flex: 1 },
});
