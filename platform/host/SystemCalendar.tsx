import DateTimePicker from "@react-native-community/datetimepicker";
import { pageLanguage } from "../device/fonts";

export interface SystemCalendarProps {
  value: Date;
  min?: Date;
  max?: Date;
  onChange(date: Date): void;
}

/** The wheels of iOS for choosing a date, in the app's language. */
export function SystemCalendar({ value, min, max, onChange }: SystemCalendarProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      themeVariant="light"
      locale={pageLanguage() === "zh" ? "zh-Hant-HK" : "en-GB"}
      value={value}
      minimumDate={min}
      maximumDate={max}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}
