// Tells the customer over the home screen what became of something that he has sent.
import { takeLeading } from "typed-redux-saga";
import { HOME_MESSAGE_ADDED, showHomeMessages } from "@/src/shared/messages/showOnHome";
import { whileUnlocked } from "@/src/utils/guarded";
import { HOME_OCCASIONS } from "@/src/utils/homeInView";

export function* homeMessagesSaga() {
  yield* takeLeading([...HOME_OCCASIONS, HOME_MESSAGE_ADDED], whileUnlocked(showHomeMessages));
}
