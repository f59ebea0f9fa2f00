// The keys of the PIN pad. Each press reports the whole entry.
import { useRef, useState } from "react";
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
  /** Ignores presses, and looks disabled. */
  disabled?: boolean;
  /** Ignores presses, but doesn't look disabled, since this only lasts a moment. */
  paused?: boolean;
  onPasscodeChange(passcode: string): void;
}

export function NumPad({ passcode, disabled = false, paused = false, onPasscodeChange }: NumPadProps) {
  // Customers who type quickly press the next key before the last digit is rendered.
  const latest = useRef({ passcode, paused, onPasscodeChange });
  latest.current = { passcode, paused, onPasscodeChange };
  /** These functions never change, so a press doesn't render the keys again. */
  const [keys] = useState(() => {
    const change = (next: (passcode: string) => string) => {
      const { current } = latest;
      if (current.paused) return;
      current.passcode = next(current.passcode);
      current.onPasscodeChange(current.passcode);
    };
    return {
      addDigit: (digit: string) => change((entered) => (entered + digit).slice(0, PASSCODE_LENGTH)),
      removeDigit: () => change((entered) => entered.slice(0, -1)),
    };
  });
  const digit = (text: string) => (
    <NumButton
      key={text}
      text={text}
      text2={letters.get(text)}
      accessibilityLabel={text}
      disabled={disabled}
      onPress={keys.addDigit}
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
          disabled={disabled}
          onPress={keys.removeDigit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Shrinks on small screens.
  pad: { flexBasis: 334, flexShrink: 1, minHeight: 200, width: "100%", maxWidth: 320, gap: 8 },
  disabled: { opacity: 0.4 },
  row: { flex: 1, flexDirection: "row" },
  empty: { flex: 1 },
});
