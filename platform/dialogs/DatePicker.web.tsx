import { useEffect, useEffectEvent } from "react";
import { showDatePanel } from "../host/DatePanel";
import type { DatePickerProps } from "./DatePicker";

export function DatePicker(props: DatePickerProps) {
  const open = useEffectEvent(() => showDatePanel(props));
  useEffect(() => (props.visible ? open() : undefined), [props.visible]);
  return null;
}
