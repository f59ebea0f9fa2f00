/*
 * Shows a calendar in a panel at the bottom of the screen and reports the date that the user
 * confirms. Touching the calendar changes a draft inside the panel, and the caller hears of it
 * when the user confirms. Cancelling, going back or touching outside calls `onCancel` without the
 * draft. The panel doesn't close itself: the caller does that with the function it got when
 * opening it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { initialInsets } from "../device/os";
import type { DatePickerProps } from "../dialogs/DatePicker";
import { DialogButton } from "./DialogButton";
import { colours } from "./dialogStyles";
import { Overlay } from "./Overlay";
import { showPanel } from "./panels";
import { SystemCalendar } from "./SystemCalendar";
import { useWheelConfirm } from "./useWheelConfirm";

function DatePanel({ label, value, min, max, confirm, cancel, onConfirm, onCancel }: DatePickerProps) {
  // `value` is just the starting point. If the prop changes while the panel is open, the draft
  // stays as it is.
  const [chosen, setChosen] = useState(value);
  // The hook needs both ends: `answer.confirm` goes to the button, and `answer.touches` to the
  // view around the calendar. Without the touches, it couldn't know about them when the user
  // confirms.
  const answer = useWheelConfirm(chosen, () => onConfirm(chosen));
  return (
    <Overlay label={label} position="bottom" onDismiss={onCancel}>
      <View style={[styles.panel, { paddingBottom: initialInsets().bottom }]}>
        <View style={styles.bar}>
          <DialogButton text={cancel} onPress={onCancel} style={styles.button} />
          <DialogButton isStrong text={confirm} onPress={answer.confirm} style={styles.button} />
        </View>
        <View {...answer.touches} style={styles.calendar}>
          <SystemCalendar value={chosen} min={min} max={max} onChange={setChosen} />
        </View>
      </View>
    </Overlay>
  );
}

/** Opens the panel over the whole app. Returns a function that closes it. */
export const showDatePanel = (props: DatePickerProps): (() => void) => showPanel(<DatePanel {...props} />);

const styles = StyleSheet.create({
  panel: { width: "100%", backgroundColor: "#ffffff" },
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
  },
  button: { paddingHorizontal: 16 },
  calendar: { minHeight: 216, paddingHorizontal: 16, alignItems: "center", justifyContent: "center" },
});
