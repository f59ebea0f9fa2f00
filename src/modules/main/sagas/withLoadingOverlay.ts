import type { PayloadActionCreator } from "@reduxjs/toolkit";
import { put } from "typed-redux-saga";
import { store } from "@/framework/store/storeIndex";
import { logFailure } from "../logFailure";
import { showUnavailable } from "./unavailable";

/** Runs a saga that opens something. `flag` shows the loading overlay until it ends. */
export function* withLoadingOverlay(flag: PayloadActionCreator<boolean>, flow: Generator) {
  yield* put(flag(true));
  try {
    yield* flow;
  } catch (error) {
    logFailure("A navigation flow failed", error);
    // Without a message, the button would seem to do nothing.
    yield* showUnavailable();
  } finally {
    // Don't use `put`, which may run later. If a new flow has cancelled this one, it would hide the new flow's overlay.
    store.dispatch(flag(false));
  }
}
