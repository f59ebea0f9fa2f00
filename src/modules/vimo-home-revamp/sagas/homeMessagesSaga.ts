// Shows the messages of `showOnHome`: they report what has become of something that the customer has sent.
import { takeLeading } from "typed-redux-saga";
import { HOME_MESSAGE_ADDED, showHomeMessages } from "@/src/shared/messages/showOnHome";
import { whileUnlocked } from "@/src/utils/guarded";
import { HOME_VIEW_ACTIONS } from "@/src/utils/homeInView";

export function* homeMessagesSaga() {
  yield* takeLeading([...HOME_VIEW_ACTIONS, HOME_MESSAGE_ADDED], whileUnlocked(showHomeMessages));
}
