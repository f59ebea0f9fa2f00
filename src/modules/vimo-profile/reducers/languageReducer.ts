// Stores the app's language and the push id of this installation. Only the language is kept after a sign-out.
import { createReducer, type UnknownAction } from "@reduxjs/toolkit";
import {
  CLEAR_PERSISTED_DATA,
  CLEAR_PERSISTED_DATA_FOR_REINSTALL,
  REGISTER_NOTIFICATION_SUCCESS,
  SIGN_OUT,
} from "@/framework/actionTypes";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { isLanguage } from "@/framework/system/getLanguage";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import type { UserState } from "../types";

const UserInitialState = (): UserState => ({
  error: {},
  customer: {},
  mdmIds: [],
  deviceId: "",
  language: globalAppConfigs().deviceLanguage,
});

const RESETS: readonly string[] = [SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];
const isReset = (action: UnknownAction) => RESETS.includes(action.type);

export const languageReducer = createReducer(UserInitialState, (builder) => {
  builder
    .addCase(changeLocale, (state, { payload }) => {
      // Web pages can send this action, too, with any payload.
      const language: unknown = typeof payload === "string" ? payload : payload?.lang;
      if (isLanguage(language)) state.language = language;
    })
    .addCase(REGISTER_NOTIFICATION_SUCCESS, (state, { payload }: UnknownAction) => {
      if (typeof payload === "string" && payload) state.deviceId = payload;
    })
    .addMatcher(isReset, (state) => ({ ...UserInitialState(), language: state.language }));
});
