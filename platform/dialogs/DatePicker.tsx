// Opens the system's date picker: Android's dialog, or the iOS wheels in a panel.
import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect, useEffectEvent } from "react";
import { os } from "../device/os";
import { showDatePanel } from "../host/DatePanel";

export interface DatePickerProps {
  visible: boolean;
  /** The name of the date. */
  label: string;
  value: Date;
  /** The first and the last date that can be chosen. */
  min?: Date;
  max?: Date;
  /** The labels of the buttons. */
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

/** Renders nothing itself. The picker closes when `visible` becomes false, or when this component unmounts. */
export function DatePicker(props: DatePickerProps) {
  const open = useEffectEvent(() => (os() === "android" ? showDialog : showDatePanel)(props));
  useEffect(() => (props.visible ? open() : undefined), [props.visible]);
  return null;
}
