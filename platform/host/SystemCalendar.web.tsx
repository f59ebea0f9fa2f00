import type { CSSProperties } from "react";
import type { SystemCalendarProps } from "./SystemCalendar";

const field: CSSProperties = {
  padding: "10px 16px",
  border: "1px solid #cccccc",
  borderRadius: 8,
  fontSize: 20,
  fontFamily: "SourceSansPro-Regular",
};

/** As the browser's field wants it, in the time zone of the phone. */
const dayOf = (date: Date | undefined): string | undefined => date?.toLocaleDateString("en-CA");

export function SystemCalendar({ value, min, max, onChange }: SystemCalendarProps) {
  const change = (day: string) => {
    // While he types, there's no day yet, or one that can't be chosen.
    if (day && day >= (dayOf(min) ?? "") && day <= (dayOf(max) ?? "9999")) onChange(new Date(`${day}T00:00`));
  };
  return (
    <input
      type="date"
      aria-label="Date"
      defaultValue={dayOf(value)}
      min={dayOf(min)}
      max={dayOf(max)}
      onChange={({ target }) => change(target.value)}
      style={field}
    />
  );
}
