// The customer's to-do list as the inbox last had it. It's saved, so that the next home screen has it at once. Null
// until it's known. Whoever signs in next starts without it, also when nobody has signed out in between, and so does who
// has chosen another language: the inbox has it in that one.
import { createReducer } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { APP_INIT } from "@/framework/actionTypes";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { isReminder, type Reminder, remindersIn } from "@/src/shared/customer/reminders";
import { fetchAllInboxMessagesSuccess } from "@/src/shared/notifications/actions/sfmcActions";

export const remindersReducer = createReducer<readonly Reminder[] | null>(null, (builder) => {
  builder
    // An earlier release may have saved something else.
    .addCase(APP_INIT, (state) => (Array.isArray(state) ? state.filter(isReminder) : null))
    .addCase(fetchAllInboxMessagesSuccess, (state, { payload }) => {
      const latest = remindersIn(payload.messages);
      return isEqual(latest, state) ? state : latest;
    })
    .addCase(changeLocale, (state, { payload }) => (payload ? null : state))
    .addCase(FETCH_ACCESS_TOKEN_SUCCESS, () => null);
});
