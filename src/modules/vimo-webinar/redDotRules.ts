// Finds the webinars that the customer can join and hasn't seen yet.
import type { WebinarRedDots } from "@/src/shared/customer/types";
import type { WebinarEvent } from "@/src/shared/services/webinarTypes";

/** Returns a time in ms. A missing `time` counts as midnight. Returns NaN if `date` isn't a date. */
function parseTime(date = "", time = ""): number {
  return /^\d{4}-\d{2}-\d{2}$/.test(date) ? new Date(`${date}T${time || "00:00:00"}`).getTime() : Number.NaN;
}

/** Returns true if customers can enrol now. Uses the service's clock, since the phone's may be wrong. */
function isOpen(event: WebinarEvent): boolean {
  const [day, time] = (event.systemTime ?? "").split(" ");
  const now = parseTime(day, time);
  return (
    now > parseTime(event.enrolmentStartDate, event.enrolmentStartTime) &&
    now < parseTime(event.enrolmentEndDate, event.enrolmentEndTime)
  );
}

/** Returns the id under which the customer's record stores a webinar that they have seen. */
export const seenId = (featureId: string, { campaignId }: WebinarEvent): string => `${featureId}:${campaignId}`;

export function getDisplayRedDotWebinarEvent(
  featureId: string,
  seen: WebinarRedDots | undefined,
  events: readonly WebinarEvent[],
): readonly WebinarEvent[] {
  const ids = new Set(seen?.features?.map((record) => record.featureId));
  return events.filter((event) => isOpen(event) && !ids.has(seenId(featureId, event)));
}

/** Returns false until the app knows what the customer has seen. */
export const checkDisplayWebinarRedDot = (
  featureId: string,
  seen: WebinarRedDots | undefined,
  events: readonly WebinarEvent[],
): boolean => seen !== undefined && getDisplayRedDotWebinarEvent(featureId, seen, events).length > 0;
