// What the system's workflow answers to.
import * as types from "@/framework/actionTypes";
import { appInit } from "./appInit";
import { appStart, appStartFailureSaga } from "./appStart";
import { changeLocaleSaga } from "./changeLocale";
import { watchDeepLinkEventSaga, watchProcessDeepLinkSaga } from "./deepLinks";
import { signOut } from "./signOut";

// biome-ignore lint/suspicious/noExplicitAny: each handler takes the action of its own trigger
export type Handler = (action: any) => Generator<any, void, any>;

/** A new action of the type ends the handler that is still busy with the last one. */
export const latest: readonly [trigger: string | string[], handler: Handler][] = [
  [types.APP_INIT, appInit],
  [types.APP_START, appStart],
  [types.SIGN_OUT_COMPLETED, appStart],
  [types.START_APP_FAILURE, appStartFailureSaga],
  [types.USER_CHANGE_LOCALE, changeLocaleSaga],
];

/** These wait for their actions themselves, and keep going after a failure. */
export const loops = [signOut, watchDeepLinkEventSaga, watchProcessDeepLinkSaga];
