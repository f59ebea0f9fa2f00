// The reminders that the customer has closed, on this phone.
import * as plainStore from "@/platform/plainStore";

const KEY = "dismissed-reminder-message-list";

export async function getReadReminderMsgIdList(): Promise<string[]> {
  try {
    const list: unknown = JSON.parse((await plainStore.get(KEY)) ?? "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

export const updateReadReminderMsgIdList = (list: readonly string[]): Promise<void> =>
  plainStore.set(KEY, JSON.stringify(list));
