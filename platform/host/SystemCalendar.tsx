import DateTimePicker from "@react-native-community/datetimepicker";

export interface SystemCalendarProps {
  value: Date;
  min?: Date;
  max?: Date;
  onChange(date: Date): void;
}

/** The wheels of iOS. */
export function SystemCalendar({ value, min, max, onChange }: SystemCalendarProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      themeVariant="light"
      value={value}
      minimumDate={min}
      maximumDate={max}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}
