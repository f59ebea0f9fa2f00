import { useEffect, useEffectEvent } from "react";
import type { DatePickerProps } from "./DatePicker";
import { showDatePanel } from "./host/DatePanel";

export function DatePicker(props: DatePickerProps) {
  const open = useEffectEvent(() => showDatePanel(props));
  useEffect(() => (props.visible ? open() : undefined), [props.visible]);
  return null;
}
