// Actions for the content of the speech bubbles, and for the bubbles that the customer has closed.
import { createAction } from "@reduxjs/toolkit";
import type { ClosedSpeechBubbleEntry, ClosedSpeechBubbleState, SpeechBubbleItem } from "./types";

export const fetchSpeechBubbleSuccess = createAction<SpeechBubbleItem[]>(
  "app/system/actions/systeActions/FETCH_SPEECH_BUBBLE_SUCCESS",
);

export const fetchSpeechBubbleFailure = createAction("app/system/actions/systeActions/FETCH_SPEECH_BUBBLE_FAILURE");

export const recordCloseSpeechBubble = createAction(
  "app/system/actions/systeActions/RECORD_CLOSED_SPEECH_BUBBLE",
  (sbId: string, closeMode: string | number, sbDetails: SpeechBubbleItem) => ({
    payload: { sbId, closeMode, sbDetails },
  }),
);

const UPDATE_CLOSED_SPEECH_BUBBLE = "UPDATE_CLOSED_SPEECH_BUBBLE";
export const updateClosedSpeechBubble = createAction<{ sbObj: ClosedSpeechBubbleEntry }>(UPDATE_CLOSED_SPEECH_BUBBLE);

export const FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_SUCCESS = "FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_SUCCESS";
export const fetchClosedSpeechBubbleCustStateSuccess = createAction<ClosedSpeechBubbleState | null | undefined>(
  FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_SUCCESS,
);

export const FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_FAILURE = "FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_FAILURE";
export const fetchClosedSpeechBubbleCustStateFailure = createAction<unknown>(
  FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_FAILURE,
);

const SET_CLOSED_SPEECH_BUBBLE_CUST_STATE = "SET_CLOSED_SPEECH_BUBBLE_CUST_STATE";
export const setClosedSpeechBubbleCustState = createAction<ClosedSpeechBubbleState | undefined>(
  SET_CLOSED_SPEECH_BUBBLE_CUST_STATE,
);
