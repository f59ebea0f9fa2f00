// Stores on this phone which reminders the customer has closed.
import * as plainStore from "@/platform/storage/plainStore";

const KEY = "dismissed-reminder-message-list";

let known: readonly string[] | undefined;

export async function getReadReminderMsgIdList(): Promise<string[]> {
  try {
    const list: unknown = JSON.parse((await plainStore.get(KEY)) ?? "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

export async function updateReadReminderMsgIdList(list: readonly string[]): Promise<void> {
  known = list;
  await plainStore.set(KEY, JSON.stringify(list));
}

/** Reads the list while the features load, so that the home screen's first render has its to-do list. */
export async function preloadDismissedReminders(): Promise<void> {
  known = undefined;
  known = await getReadReminderMsgIdList();
}

/** Returns undefined until the phone has read the list. */
export const getLoadedDismissedReminders = (): readonly string[] | undefined => known;
