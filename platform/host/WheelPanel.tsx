import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { initialInsets } from "../device/os";
import type { SelectItem } from "../dialogs/Select";
import { DialogButton } from "./DialogButton";
import { colours } from "./dialogStyles";
import { Overlay } from "./Overlay";
import { SystemPicker } from "./SystemPicker";
import { useWheelConfirm } from "./useWheelConfirm";

interface WheelPanelProps {
  items: readonly SelectItem[];
  value?: string;
  /** The wheel's name. */
  label?: string;
  doneText: string;
  onChange(value: string): void;
  onDone(): void;
}

/**
 * The wheel of iOS. The customer can't cancel, only close it with its button. So `onChange` is called for each item at
 * which the wheel stops.
 */
export function WheelPanel(props: WheelPanelProps) {
  const { items, value, label = items.map((item) => item.label).join(", "), doneText, onChange, onDone } = props;
  const [chosen, setChosen] = useState(value);
  const { touches, confirm } = useWheelConfirm(chosen, onDone);
  const turn = (next: string) => {
    setChosen(next);
    onChange(next);
  };
  return (
    <Overlay label={label} position="bottom">
      <View style={[styles.panel, { paddingBottom: initialInsets().bottom }]}>
        <View style={styles.bar}>
          <DialogButton isStrong text={doneText} onPress={confirm} style={styles.done} />
        </View>
        <View {...touches} style={styles.wheel}>
          <SystemPicker items={items} value={chosen} label={label} onChange={turn} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: { width: "100%", backgroundColor: "#ffffff" },
  bar: { alignItems: "flex-end", borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colours.line },
  done: { paddingHorizontal: 16 },
  wheel: { height: 216, justifyContent: "center" },
});
