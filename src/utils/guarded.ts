// Wrappers for saga handlers. They catch errors, and cancel handlers whose result isn't needed any more.
import type { ActionPattern } from "@redux-saga/types";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { call, race, type SagaGenerator, take, takeLatest } from "typed-redux-saga";
import { PASSCODE_NOT_PASS, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { startWait } from "@/framework/navigation/waits";
import type { Action } from "@/framework/state";
import { logger } from "@/framework/system/logger";
import { serializeError } from "@/net/serializeError";

// biome-ignore lint/suspicious/noExplicitAny: each handler takes its own type of action, and yields any effect
export type Handler = (action: any) => Generator<any, unknown, any>;

/**
 * Returns a handler that logs its errors. An error then ends only this handler. Others, such as a sign-in or a
 * sign-out, continue.
 */
export function guarded<H extends Handler>(handler: H): H {
  function* run(action: Action) {
    try {
      yield* handler(action);
    } catch (error) {
      logger.error(`${action.type} failed: ${JSON.stringify(serializeError(error))}`);
      if (__DEV__) console.warn(error);
    }
  }
  // The parameters stay the same, and no caller needs the result.
  return run as Handler as H;
}

const SIGN_OUT_OR_LOCK = [SIGN_OUT_START, SIGN_OUT, PASSCODE_NOT_PASS];

/** For handlers that load the customer's data. A sign-out or the lock cancels them, so that nothing arrives later. */
export const whileUnlocked = <H extends Handler>(handler: H): H =>
  guarded(function* (action: Action) {
    yield* race([handler(action), take(SIGN_OUT_OR_LOCK)]);
  } as Handler as H);

/** Runs the handler at each `trigger`. The next trigger, a sign-out or the lock cancels it. */
export const latest = <A extends Action>(
  trigger: ActionPattern<A>,
  // biome-ignore lint/suspicious/noExplicitAny: handlers yield any effect
  handler: (action: A) => Generator<any, unknown, any>,
) => takeLatest(trigger, whileUnlocked(handler));

/**
 * For handlers that take a while and then open something: a page, an overlay, a message. The customer sees a spinner
 * and can cancel. Going to another page cancels the handler, too, since its result would cover that page. If the work
 * has to continue, call `rememberPage` instead, and open nothing after the customer has left the page.
 */
export const whileOnPage = <H extends Handler>(handler: H): H =>
  whileUnlocked(function* (action: Action) {
    const wait = startWait();
    try {
      yield* race([handler(action), call(() => wait.left)]);
    } finally {
      wait.end();
    }
  } as Handler as H);

/**
 * For pages that load their data at each visit. A new action with the same payload cancels the previous handler. Other
 * payloads don't.
 */
export const latestPerPayload = <H extends Handler>(handler: H): H =>
  function* (action: Action) {
    yield* race([handler(action), take((next: Action) => isEqual(next, action))]);
  } as Handler as H;

/** Runs a handler's calls one after the other. If two changed a stored record at once, one change would be lost. */
export function queued<Input, Result>(handler: (input: Input) => SagaGenerator<Result>) {
  let last: Promise<unknown> = Promise.resolve();
  return function* (input: Input) {
    const previous = last;
    let end = () => undefined as unknown;
    last = Promise.all([previous, new Promise((resolve) => (end = () => resolve(undefined)))]);
    try {
      yield* call(() => previous);
      return yield* handler(input);
    } finally {
      end();
    }
  };
}
