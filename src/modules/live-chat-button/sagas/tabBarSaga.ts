// Shows and hides the tab bar and its chat button at the app's request, if there is a chat tab. Reports events of
// speech bubbles to analytics.
import type { Action } from "@reduxjs/toolkit";
import { delay, put, select, takeLatest } from "typed-redux-saga";
import * as app from "@/framework/actionTypes";
import { trackSpeechBubble } from "@/src/shared/analytics/actions/analyticsEvents";
import { trackSpeechBubbleFirebase } from "@/src/shared/speechBubble/trackSpeechBubbleFirebase";
import * as own from "../actions/tabBarActions";
import { getChatbotBottomTab } from "../selectors";

const ownActions: Record<string, () => Action> = {
  [app.SHOW_BOTTOM_TABS]: own.showBottomTabs,
  [app.HIDE_BOTTOM_TABS]: own.hideBottomTabs,
  [app.SHOW_CHATBOT_ICON]: own.showChatbotIcon,
  [app.HIDE_CHATBOT_ICON]: own.hideChatbotIcon,
};

/** If events follow each other within 500 ms, only the last one is reported. */
function* trackSpeechBubbleSaga({ payload }: ReturnType<typeof trackSpeechBubbleFirebase>) {
  yield* delay(500);
  const { banner_title, banner_action, displayed_button_text, screen_path } = payload;
  trackSpeechBubble(banner_title, banner_action, displayed_button_text, screen_path);
}

export function* tabBarSaga() {
  for (const [type, createAction] of Object.entries(ownActions)) {
    yield* takeLatest(type, function* () {
      if (yield* select(getChatbotBottomTab)) yield* put(createAction());
    });
  }
  yield* takeLatest(trackSpeechBubbleFirebase, trackSpeechBubbleSaga);
}
