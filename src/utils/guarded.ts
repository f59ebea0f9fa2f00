// What the workflows of features need around their handlers.
import { call, delay, race, type SagaGenerator, take } from "typed-redux-saga";
import { PASSCODE_NOT_PASS, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import type { Action } from "@/framework/state";
import { logger } from "@/framework/system/logger";
import { navComponentDidAppear } from "@/framework/system/systemActions";
import { plainFailure } from "@/net/plainFailure";
import { rememberPlace } from "@/platform/navigation/place";

// biome-ignore lint/suspicious/noExplicitAny: each handler takes the action of its own trigger, and yields any effect
export type Handler = (action: any) => Generator<any, unknown, any>;

/** A handler that fails ends alone: a sign-in or a sign-out may be under way beside it. */
export const guarded = (handler: Handler): Handler =>
  function* (action: Action) {
    try {
      yield* handler(action);
    } catch (error) {
      logger.error(`${action.type} failed: ${JSON.stringify(plainFailure(error))}`);
      if (__DEV__) console.warn(error);
    }
  };

const DEPARTURES = [SIGN_OUT_START, SIGN_OUT, PASSCODE_NOT_PASS];

/** For what a handler brings of the customer. It mustn't arrive when he has signed out or locked the app. */
export const whilePresent = (handler: Handler): Handler =>
  guarded(function* (action: Action) {
    yield* race([handler(action), take(DEPARTURES)]);
  });

function* leavePage(isHere: () => boolean) {
  do yield* take(navComponentDidAppear);
  while (isHere());
  // The handler may have opened that page itself, and has an end of its own.
  yield* delay(0);
}

/**
 * For what opens something at the customer's wish: a page, an overlay, a message. It ends when he goes to another page
 * before. Later it would cover what he is doing by then.
 */
export const whileHere = (handler: Handler): Handler =>
  whilePresent(function* (action: Action) {
    yield* race([handler(action), leavePage(rememberPlace())]);
  });

/** For handlers that add to a stored record: each waits until the one before has ended, and finds what that has stored. */
export function inTurn<Input, Result>(handler: (input: Input) => SagaGenerator<Result>) {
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
