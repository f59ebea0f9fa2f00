import type { PayloadActionCreator } from "@reduxjs/toolkit";
import { put } from "typed-redux-saga";
import { store } from "@/framework/store/storeIndex";
import { logFailure } from "../logFailure";
import { showUnavailable } from "./unavailable";

/** Leads the customer somewhere. Meanwhile `flag` keeps the loading overlay up. */
export function* withLoadingOverlay(flag: PayloadActionCreator<boolean>, road: Generator) {
  yield* put(flag(true));
  try {
    yield* road;
  } catch (error) {
    logFailure("A road has failed", error);
    // Otherwise the button looks dead.
    yield* showUnavailable();
  } finally {
    // At once: the next road may be the reason why this one ends, and has a sign of its own to put up.
    store.dispatch(flag(false));
  }
}
