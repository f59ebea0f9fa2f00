// Runs the features' workflows. The end signal closes a channel for good, and a workflow that is busy at that
// moment lives on. So each start of the app has a channel of its own, which old workflows can't hear.
import type { Middleware } from "@reduxjs/toolkit";
import { type EffectMiddleware, END, runSaga, stdChannel } from "redux-saga";
import { effectTypes } from "redux-saga/effects";
import type { Action, Dispatch, RootState, Saga } from "../state";
import { recoverableSaga } from "./recoverableSaga";

interface StoreAccess {
  dispatch: Dispatch;
  getState(): RootState;
}

type Pattern = { type?: string } | string;

/** Nothing for "*" and for functions, which look for themselves. */
function typeOf(pattern: Pattern): string | undefined {
  if (typeof pattern !== "string") return pattern.type;
  return pattern === "*" ? undefined : pattern;
}

/**
 * Some 500 workflows compare every action with what they wait for, and each action creator would make the text of its
 * type anew for that. So they get the type.
 */
const takeByType: EffectMiddleware = (run) => (effect) => {
  const { pattern } = (effect?.type === effectTypes.TAKE && effect.payload) || {};
  if (pattern?.type) return run({ ...effect, payload: { ...effect.payload, pattern: pattern.type } });
  if (!Array.isArray(pattern) || !pattern.every(typeOf)) return run(effect);
  const types = pattern.map(typeOf);
  return run({ ...effect, payload: { ...effect.payload, pattern: ({ type }: Action) => types.includes(type) } });
};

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
    runSaga(
      { channel: own, dispatch, getState, effectMiddlewares: [takeByType] },
      recoverableSaga,
      saga,
      name,
      () => own !== channel,
    );
  }

  return { middleware, run };
}
