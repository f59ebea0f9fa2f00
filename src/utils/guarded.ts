// What the workflows of features need around their handlers.
import type { ActionPattern } from "@redux-saga/types";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { call, race, type SagaGenerator, take, takeLatest } from "typed-redux-saga";
import { PASSCODE_NOT_PASS, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { startWait } from "@/framework/navigation/waits";
import type { Action } from "@/framework/state";
import { logger } from "@/framework/system/logger";
import { serializeError } from "@/net/serializeError";

// biome-ignore lint/suspicious/noExplicitAny: each handler takes the action of its own trigger, and yields any effect
export type Handler = (action: any) => Generator<any, unknown, any>;

/** A handler that fails ends alone: a sign-in or a sign-out may be under way beside it. */
export function guarded<H extends Handler>(handler: H): H {
  function* run(action: Action) {
    try {
      yield* handler(action);
    } catch (error) {
      logger.error(`${action.type} failed: ${JSON.stringify(serializeError(error))}`);
      if (__DEV__) console.warn(error);
    }
  }
  // It takes what the handler takes. Nobody asks for what a handler gives.
  return run as Handler as H;
}

const DEPARTURES = [SIGN_OUT_START, SIGN_OUT, PASSCODE_NOT_PASS];

/** For what a handler brings of the customer. It mustn't arrive when he has signed out or locked the app. */
export const whileUnlocked = <H extends Handler>(handler: H): H =>
  guarded(function* (action: Action) {
    yield* race([handler(action), take(DEPARTURES)]);
  } as Handler as H);

/** What features do at an action. The last one counts, and it ends when the customer signs out or locks the app. */
export const latest = <A extends Action>(
  trigger: ActionPattern<A>,
  // biome-ignore lint/suspicious/noExplicitAny: handlers yield any effect
  handler: (action: A) => Generator<any, unknown, any>,
) => takeLatest(trigger, whileUnlocked(handler));

/**
 * For what the customer begins, takes a while and then opens something: a page, an overlay, a message. He sees that it's
 * under way, and can give it up. It ends when he goes to another page before: later it would cover what he is doing by
 * then. What has to go on without him asks `rememberPage` before it opens anything.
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

/** For pages that ask anew at each visit: the last visit to the same one counts, and no other's ends it. */
export const untilAskedAgain = <H extends Handler>(handler: H): H =>
  function* (action: Action) {
    yield* race([handler(action), take((next: Action) => isEqual(next, action))]);
  } as Handler as H;

/** For handlers that add to a stored record: each waits until the one before has ended, and finds what that has stored. */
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
