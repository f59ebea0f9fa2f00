import { createAction } from "@reduxjs/toolkit";

/** Reports that a speech bubble was shown or pressed. */
export const trackSpeechBubbleFirebase = createAction(
  "app/live-chat-button/actions/configActions/TRACK_SPEECH_BUBBLE_FIREBASE",
  (banner_title: string, banner_action: string, displayed_button_text?: string, screen_path?: string) => ({
    payload: { banner_title, banner_action, displayed_button_text, screen_path },
  }),
);
