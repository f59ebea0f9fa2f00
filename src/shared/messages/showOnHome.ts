// What has become of something that the customer has sent, for who has gone on meanwhile or comes back through the lock.
// He reads it on the home screen, since anywhere else it would get in his way.
import { call, type SagaGenerator, select } from "typed-redux-saga";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { getJovId } from "@/net/auth/authSelectors";
import { alert } from "@/platform/dialogs/dialogs";
import { whenAnswered } from "@/platform/dialogs/questions";
import { isHomeInView } from "@/src/utils/homeInView";
import "@/framework/buttonTexts";

export interface HomeMessage {
  title: string;
  message: string;
}

interface Waiting {
  /** Whose news they are. */
  customer: string;
  /** In the language that he has by then. */
  say(): HomeMessage;
  onRead?(): void;
}

let waiting: readonly Waiting[] = [];

/** There is something to tell. */
export const HOME_MESSAGE_ADDED = "HOME_MESSAGE_ADDED";

export function showOnHome(say: () => HomeMessage, onRead?: () => void): void {
  waiting = [...waiting, { customer: getJovId(store.getState()), say, onRead }];
  store.dispatch({ type: HOME_MESSAGE_ADDED });
}

/** What a lock has taken from his eyes is told once more. */
export function* showHomeMessages(): SagaGenerator<void> {
  const customer = yield* select(getJovId);
  waiting = waiting.filter((news) => news.customer === customer);
  // There may be more by the time he has read it.
  for (let [news] = waiting; news; [news] = waiting) {
    yield* call(whenAnswered);
    if (!(yield* isHomeInView())) return;
    const answer = yield* call(alert, { ...news.say(), buttons: [{ text: t("UI_OK") }] });
    if (answer === null) return;
    waiting = waiting.filter((other) => other !== news);
    news.onRead?.();
  }
}
