import { APP_START } from "@/framework/actionTypes";
import type { UserFetchState } from "@/src/shared/identity/types";
import * as actions from "../actions/userActions";
import { UserInitialState, userReducer } from "./userReducer";

test("a new start of the app keeps the outcome of the last fetch", () => {
  const all = [
    actions.updateUserConfigReceived({ featureList: [] }),
    actions.fetchPostLoginConfigError(),
    { type: APP_START },
  ];
  const state = all.reduce<UserFetchState>(userReducer, UserInitialState);
  expect(state).toEqual({ postLoginError: true });
  expect(userReducer(state, actions.fetchUserConfigStarted())).toEqual({ postLoginError: false });
});
