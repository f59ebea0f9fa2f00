import { APP_INIT } from "@/framework/actionTypes";
import type { Reminder } from "@/src/shared/customer/reminders";
import { remindersReducer } from "./remindersReducer";

const renew = { id: "1", message: "Renew your home insurance", type: "gi", link: "a://renewal", lastDay: "2026-12-31" };

test.each<[saved: unknown, known: object[] | null]>([
  [[renew], [renew]],
  [[null, renew, { ...renew, message: { en: "Renew" } }], [renew]],
  [{ 1: renew }, null],
  [null, null],
])("from the saved to-do list %j, the launch keeps only valid reminders", (saved, known) => {
  expect(remindersReducer(saved as Reminder[], { type: APP_INIT })).toEqual(known);
});
