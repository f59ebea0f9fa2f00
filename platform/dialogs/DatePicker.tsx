// The system's way to choose a day: Android's own dialog, or the calendar of iOS on a panel.
import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect, useEffectEvent } from "react";
import { os } from "../device/os";
import { showDatePanel } from "../host/DatePanel";

export interface DatePickerProps {
  visible: boolean;
  /** What is asked for. */
  label: string;
  value: Date;
  /** The first and the last day that can be chosen. */
  min?: Date;
  max?: Date;
  /** The captions of the buttons. */
  confirm: string;
  cancel: string;
  onConfirm(date: Date): void;
  onCancel(): void;
}

function showDialog({ value, min, max, confirm, cancel, onConfirm, onCancel }: DatePickerProps): () => void {
  DateTimePickerAndroid.open({
    mode: "date",
    value,
    minimumDate: min,
    maximumDate: max,
    positiveButton: { label: confirm },
    negativeButton: { label: cancel },
    onValueChange: (_event, date) => onConfirm(date),
    onDismiss: onCancel,
  });
  return () => DateTimePickerAndroid.dismiss("date");
}

/** Draws nothing where it stands. It closes when its caller goes. */
export function DatePicker(props: DatePickerProps) {
  const open = useEffectEvent(() => (os() === "android" ? showDialog : showDatePanel)(props));
  useEffect(() => (props.visible ? open() : undefined), [props.visible]);
  return null;
}
