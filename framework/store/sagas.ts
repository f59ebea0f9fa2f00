// Runs the features' workflows. The end signal closes a channel for good, and a workflow that is busy at that
// moment lives on. So each start of the app has a channel of its own, which old workflows can't hear.
import type { Middleware } from "@reduxjs/toolkit";
import { END, runSaga, stdChannel } from "redux-saga";
import type { Action, Dispatch, RootState, Saga } from "../state";
import { recoverableSaga } from "./recoverableSaga";

interface StoreAccess {
  dispatch: Dispatch;
  getState(): RootState;
}

export function createSagaRunner() {
  let channel = stdChannel();

  const middleware: Middleware = () => (next) => (action) => {
    const result = next(action);
    const current = channel;
    if ((action as Action).type === END.type) channel = stdChannel();
    current.put(action as Action);
    return result;
  };

  function run({ dispatch, getState }: StoreAccess, saga: Saga, name: string): void {
    const own = channel;
    runSaga({ channel: own, dispatch, getState }, recoverableSaga, saga, name, () => own !== channel);
  }

  return { middleware, run };
}
