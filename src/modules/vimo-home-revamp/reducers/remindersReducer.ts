// The customer's to-do list, from the last response of the inbox, or null until it's known. It's saved, so that the
// next home screen shows it at once. Each sign-in clears it, because another customer may sign in without a sign-out in
// between. A change of the language clears it, too, because the inbox sends the texts in one language.
import { createReducer } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { APP_INIT } from "@/framework/actionTypes";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { isReminder, type Reminder, toReminders } from "@/src/shared/customer/reminders";
import { fetchAllInboxMessagesSuccess } from "@/src/shared/notifications/actions/sfmcActions";

export const remindersReducer = createReducer<readonly Reminder[] | null>(null, (builder) => {
  builder
    // An earlier release may have saved something else.
    .addCase(APP_INIT, (state) => (Array.isArray(state) ? state.filter(isReminder) : null))
    .addCase(fetchAllInboxMessagesSuccess, (state, { payload }) => {
      const latest = toReminders(payload.messages);
      return isEqual(latest, state) ? state : latest;
    })
    .addCase(changeLocale, (state, { payload }) => (payload ? null : state))
    .addCase(FETCH_ACCESS_TOKEN_SUCCESS, () => null);
});
