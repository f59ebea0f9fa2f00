import dayjs from "dayjs";

/** Returns "" if the value isn't a date. */
export function formatDate(value: string | undefined): string {
  const date = dayjs(value || null);
  return date.isValid() ? date.format("DD/MM/YYYY") : "";
}
