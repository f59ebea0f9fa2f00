import type { CSSProperties } from "react";
import { os } from "../device/os";
import type { SystemPickerProps } from "./SystemPicker";

const list: CSSProperties = { width: "100%", height: "100%", border: 0, cursor: "pointer", font: "inherit" };
const wheel: CSSProperties = { ...list, overflow: "auto", outline: "none", background: "none" };
const row: CSSProperties = {
  padding: "10px 16px",
  textAlign: "center",
  fontSize: 20,
  fontFamily: "SourceSansPro-Regular",
};

/** Uses the browser's own list. For the wheel of iOS, the list is always open. */
export function SystemPicker({ items, value, disabled, label, style, onChange }: SystemPickerProps) {
  const isWheel = os() === "ios";
  return (
    <select
      value={value}
      disabled={disabled}
      aria-label={label}
      size={isWheel ? 5 : undefined}
      onChange={({ target }) => onChange(target.value)}
      style={{ ...(isWheel ? wheel : list), ...(style as CSSProperties) }}
    >
      {items.map((item) => (
        <option key={item.value} value={item.value} style={isWheel ? row : undefined}>
          {item.label}
        </option>
      ))}
    </select>
  );
}
