// Tells the customer over the home screen what became of something that he has sent.
import { takeLeading } from "typed-redux-saga";
import { NEWS_FOR_HOME, tellNews } from "@/src/shared/messages/tellAtHome";
import { whileUnlocked } from "@/src/utils/guarded";
import { HOME_OCCASIONS } from "@/src/utils/homeInView";

export function* newsSaga() {
  yield* takeLeading([...HOME_OCCASIONS, NEWS_FOR_HOME], whileUnlocked(tellNews));
}
