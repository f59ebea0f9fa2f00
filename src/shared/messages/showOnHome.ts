// Shows the result of something that the customer has sent, if they have left the page or locked the app meanwhile. The
// message waits for the home screen, since it would disturb them elsewhere.
import { call, type SagaGenerator, select } from "typed-redux-saga";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { getJovId } from "@/net/auth/authSelectors";
import { alert } from "@/platform/dialogs/dialogs";
import { whenNoQuestionIsOpen } from "@/platform/dialogs/questions";
import { isHomeInView } from "@/src/utils/homeInView";
import "@/framework/buttonTexts";

export interface HomeMessage {
  title: string;
  message: string;
}

interface WaitingMessage {
  /** The id of the customer who gets the message. */
  customer: string;
  /** Called when the message is shown, since the language may have changed by then. */
  getMessage(): HomeMessage;
  onRead?(): void;
}

let waiting: readonly WaitingMessage[] = [];

/** Dispatched when a message was added. */
export const HOME_MESSAGE_ADDED = "HOME_MESSAGE_ADDED";

export function showOnHome(getMessage: () => HomeMessage, onRead?: () => void): void {
  waiting = [...waiting, { customer: getJovId(store.getState()), getMessage, onRead }];
  store.dispatch({ type: HOME_MESSAGE_ADDED });
}

/** Shows the waiting messages one after the other. If the lock closes one, it's shown again later. */
export function* showHomeMessages(): SagaGenerator<void> {
  const customer = yield* select(getJovId);
  waiting = waiting.filter((message) => message.customer === customer);
  // Another message may be added while the customer reads this one.
  for (let [next] = waiting; next; [next] = waiting) {
    yield* call(whenNoQuestionIsOpen);
    if (!(yield* isHomeInView())) return;
    const answer = yield* call(alert, { ...next.getMessage(), buttons: [{ text: t("UI_OK") }] });
    if (answer === null) return;
    waiting = waiting.filter((other) => other !== next);
    next.onRead?.();
  }
}
