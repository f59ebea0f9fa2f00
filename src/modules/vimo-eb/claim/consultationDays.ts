import dayjs from "dayjs";
import type { EBClaimForm, EBClaimInitForm } from "@/src/shared/policies/group/claimTypes";

/** Claims must reach the insurer within this many days after the consultation. */
export const DAYS_TO_CLAIM = 90;

/**
 * Returns the days on which the patient can have seen the doctor: the last `DAYS_TO_CLAIM` days, as far as they were
 * insured.
 */
export function consultationDays(initForm: EBClaimInitForm, patientId: EBClaimForm["patientId"]) {
  const today = dayjs(initForm.systemDate);
  const patient = initForm.policies?.[0]?.insureds.find(({ id }) => id === patientId);
  const end = dayjs(patient?.endDate ?? today);
  const last = end.isBefore(today) ? end : today;
  const start = dayjs(patient?.startDate ?? 0);
  const earliest = today.subtract(DAYS_TO_CLAIM, "day");
  const first = start.isAfter(earliest) ? start : earliest;
  return {
    min: (first.isAfter(last) ? last : first).startOf("day").toDate(),
    max: last.endOf("day").toDate(),
  };
}
