// Runs the features' sagas. `END` closes a channel for good, but a saga that is busy at that moment continues. Each
// start of the app therefore creates a new channel, so that old sagas receive no more actions.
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

/** Returns undefined for "*" and for functions, which need the whole action. */
function typeOf(pattern: Pattern): string | undefined {
  if (typeof pattern !== "string") return pattern.type;
  return pattern === "*" ? undefined : pattern;
}

/**
 * Replaces action creators in `take` effects with their types. About 500 sagas compare every action with their
 * patterns, and each comparison with a creator would build its type again.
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
