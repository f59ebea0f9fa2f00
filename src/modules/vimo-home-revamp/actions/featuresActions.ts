import { createAction } from "@reduxjs/toolkit";
import type { ReadStateEntry } from "@/src/utils/redDots";

/** Stores the complete new list. Without one nothing happens. */
export const UPDATE_READ_STATE_REQUEST = "app/vimo-home-revamp/actions/featuresActions/UPDATE_READ_STATE_REQUEST";
export const updateReadState = createAction(
  UPDATE_READ_STATE_REQUEST,
  (newReadStateFeatures: readonly ReadStateEntry[] | undefined) => ({ payload: { newReadStateFeatures } }),
);
