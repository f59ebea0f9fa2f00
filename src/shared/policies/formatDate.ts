import dayjs from "dayjs";

/** "" for what is no date. */
export function formatDate(value: string | undefined): string {
  const date = dayjs(value || null);
  return date.isValid() ? date.format("DD/MM/YYYY") : "";
}
