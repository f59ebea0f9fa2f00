// What the phone asks the customer, until he answers or the app locks: whoever holds the phone then mustn't answer.
import { type ReactNode, useSyncExternalStore } from "react";
import { showPanel } from "../host/panels";
import { blockTaps } from "../input/TapBlocker";
import { Listeners } from "../listeners";
import { onReset } from "../simulator";

type Answer<T> = (value: T | null) => void;

/** What ends each open question without an answer. */
const open = new Set<() => void>();
const changes = new Listeners<void>();

/** Whether one is open. */
export const isAsking = (): boolean => open.size > 0;
export const useIsAsking = (): boolean => useSyncExternalStore((listener) => changes.add(listener), isAsking);

/** For what can wait: on Android a new alert takes the place of the one that the customer is reading. */
export const whenAnswered = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isAsking()) return resolve();
    const end = changes.add(() => {
      if (isAsking()) return;
      end();
      resolve();
    });
  });

onReset(() => open.clear());

/**
 * Gives the first answer, null for a dismissal. `show` asks, and returns what closes the question, where something can.
 * `act` is what an answer does before the caller hears of it.
 */
export function ask<T>(show: (answer: Answer<T>) => (() => void) | undefined, act?: (value: T) => void) {
  return new Promise<T | null>((resolve) => {
    const answer: Answer<T> = (value) => {
      // The system's alerts can't be closed, and can still be pressed when their question has ended.
      if (!open.delete(dismiss)) return;
      changes.call();
      // What lay below the question is there again.
      blockTaps();
      if (value !== null) act?.(value);
      resolve(value);
    };
    const dismiss = () => {
      close?.();
      answer(null);
    };
    open.add(dismiss);
    changes.call();
    const close = show(answer);
  });
}

/** For questions that the app draws itself. */
export const askInPanel = <T>(draw: (answer: Answer<T>) => ReactNode, act?: (value: T) => void) =>
  ask<T>((answer) => {
    const close = showPanel(
      draw((value) => {
        close();
        answer(value);
      }),
    );
    return close;
  }, act);

/** For the lock. Their callers get what they get when the customer dismisses them. */
export function dismissQuestions(): void {
  for (const dismiss of [...open]) dismiss();
}
