// Keeps a feature's workflow alive: one that failed starts again from its beginning.
import { call, delay } from "typed-redux-saga";
import type { Saga } from "../state";
import { logger } from "../system/logger";

const FAILURES_IN_A_ROW = 3;
const FIRST_PAUSE = 100;
const MAX_PAUSE_MS = 5000;

function report(name: string, error: unknown) {
  logger.error(`Workflow ${name} failed: ${error instanceof Error ? error.message : String(error)}`);
  // The log has no stack, and who develops needs one.
  if (__DEV__) console.warn(error);
}

/**
 * A workflow that had reached a wait starts again at once, so that it takes the very next action. One that
 * fails again and again before its first wait is given pauses: without them the app would freeze.
 *
 * All end with the session, by the end signal, and a trap keeps a workflow alive with all that it holds: a wait for a
 * channel of one's own doesn't hear the signal, and a \`race\` of several \`take\` swallows it. \`take([a, b])\` does hear it.
 */
export function* recoverableSaga(saga: Saga, name: string, isEnded: () => boolean) {
  let failures = 0;
  let pause = FIRST_PAUSE;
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
      pause = FIRST_PAUSE;
    }
    failures += 1;
    if (failures >= FAILURES_IN_A_ROW) {
      yield* delay(pause);
      pause = Math.min(pause * 2, MAX_PAUSE_MS);
    }
  }
}
