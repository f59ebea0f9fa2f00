// Restarts a feature's saga after an exception.
import { call, delay } from "typed-redux-saga";
import type { Saga } from "../state";
import { logger } from "../system/logger";

const FAILURES_IN_A_ROW = 3;
const FIRST_PAUSE_MS = 100;
const MAX_PAUSE_MS = 5000;

function report(name: string, error: unknown) {
  logger.error(`The saga ${name} failed: ${error instanceof Error ? error.message : String(error)}`);
  // The log has no stack trace, which developers need.
  if (__DEV__) console.warn(error);
}

/**
 * Restarts a saga that has thrown. If it had reached a `take` or another wait, it restarts at once, so that it doesn't
 * miss the next action. If it keeps failing before that, there are pauses, because the app would freeze otherwise.
 *
 * When the app starts again, redux-saga's `END` ends all sagas. It doesn't reach a saga that waits with a `take` from a
 * channel of its own, or with a `race` of several `take`: use `take([a, b])` instead of such a race.
 */
export function* recoverableSaga(saga: Saga, name: string, isEnded: () => boolean) {
  let failures = 0;
  let pause = FIRST_PAUSE_MS;
  while (!isEnded()) {
    let reachedWait = false;
    const nextTurn = setTimeout(() => {
      reachedWait = true;
    }, 0);
    try {
      yield* call(saga);
      return;
    } catch (error) {
      report(name, error);
    } finally {
      clearTimeout(nextTurn);
    }
    if (reachedWait) {
      failures = 0;
      pause = FIRST_PAUSE_MS;
    }
    failures += 1;
    if (failures >= FAILURES_IN_A_ROW) {
      yield* delay(pause);
      pause = Math.min(pause * 2, MAX_PAUSE_MS);
    }
  }
}
