// Keeps track of the system's open questions. The lock dismisses them, because somebody else may be holding the phone
// then.
import { type ReactNode, useSyncExternalStore } from "react";
import { showPanel } from "../host/panels";
import { blockTaps } from "../input/TapBlocker";
import { Listeners } from "../listeners";
import { onReset } from "../simulator";

type Answer<T> = (value: T | null) => void;

/** Functions that dismiss the open questions. */
const open = new Set<() => void>();
const changes = new Listeners<void>();

/** Returns true while a question is open. */
export const isQuestionOpen = (): boolean => open.size > 0;
export const useIsQuestionOpen = (): boolean =>
  useSyncExternalStore((listener) => changes.add(listener), isQuestionOpen);

/**
 * Resolves when no question is open. Use it for alerts that can wait: on Android, a new alert replaces the one that the
 * customer is reading.
 */
export const whenNoQuestionIsOpen = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isQuestionOpen()) return resolve();
    const end = changes.add(() => {
      if (isQuestionOpen()) return;
      end();
      resolve();
    });
  });

onReset(() => open.clear());

/**
 * Resolves with the first answer, or with null if the question is dismissed. `show` opens the question and returns a
 * function that closes it, if possible. `act` runs before the caller gets the answer, but not after a dismissal.
 */
export function askQuestion<T>(show: (answer: Answer<T>) => (() => void) | undefined, act?: (value: T) => void) {
  return new Promise<T | null>((resolve) => {
    const answer: Answer<T> = (value) => {
      // The app can't close the system's alerts. A press on the alert of a dismissed question doesn't count.
      if (!open.delete(dismiss)) return;
      changes.call();
      // The customer may tap again, and hit what was behind the question.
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

/** Asks in a panel that the app renders itself. */
export const askInPanel = <T>(draw: (answer: Answer<T>) => ReactNode, act?: (value: T) => void) =>
  askQuestion<T>((answer) => {
    const close = showPanel(
      draw((value) => {
        close();
        answer(value);
      }),
    );
    return close;
  }, act);

/** Dismisses all open questions. Their callers get null. */
export function dismissQuestions(): void {
  for (const dismiss of [...open]) dismiss();
}
