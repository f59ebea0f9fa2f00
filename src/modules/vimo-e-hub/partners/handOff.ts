import { put } from "typed-redux-saga";
import { PAGE_LOADED, PAGE_LOADING } from "@/framework/actionTypes";
import { type Handler, whilePresent } from "@/src/utils/guarded";

/** Leads the customer to a partner. The page that he came from is covered meanwhile, however it ends. */
export const handOff = (handler: Handler): Handler =>
  whilePresent(function* (action: unknown) {
    yield* put({ type: PAGE_LOADING });
    try {
      yield* handler(action);
    } finally {
      yield* put({ type: PAGE_LOADED });
    }
  });
