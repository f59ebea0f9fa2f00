// Operations with which other features read and write the customer's terms. The result arrives as an action.
import type { Action, Dispatch } from "@/framework/state";
import { serializeError } from "@/net/serializeError";
import * as terms from "../actions/termsActions";
import { getCustomerState, setCustomerState } from "./customerState";

async function run<T>(
  dispatch: Dispatch,
  work: () => Promise<T>,
  success: (result: T) => Action,
  failure: (error: object) => Action,
): Promise<void> {
  const outcome = await work().then(success, (error: unknown) => failure(serializeError(error)));
  dispatch(outcome);
}

export function onGetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string): void {
  dispatch(terms.getCustomerStateStarted());
  const read = () => getCustomerState(channel, custKey);
  run(dispatch, read, terms.getCustomerStateSuccess, terms.getCustomerStateFailed);
}

export function onSetCustomerStateRequest(dispatch: Dispatch, channel: string, custKey: string, value: string): void {
  dispatch(terms.setCustomerStateStarted());
  const write = () => setCustomerState(channel, custKey, value);
  run(dispatch, write, terms.setCustomerStateSuccess, terms.setCustomerStateFailed);
}
