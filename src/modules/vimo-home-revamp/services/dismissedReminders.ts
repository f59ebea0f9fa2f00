// The reminders that the customer has closed, on this phone.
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

/** Asks the phone while the features load, so that the home screen has its to-do list when it's first drawn. */
export async function prepareDismissed(): Promise<void> {
  known = undefined;
  known = await getReadReminderMsgIdList();
}

/** Nothing until the phone has told. */
export const getKnownDismissed = (): readonly string[] | undefined => known;
