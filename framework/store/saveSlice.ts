import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "../actionTypes";
import { reducerRegistry } from "../registries";
import type { AnyReducer } from "../state";
import { persistedReducerName } from "./savedState";

/** After these somebody else may hold the phone. */
const DEPARTURES: readonly string[] = [SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];

const emptiedAtDepartures =
  (reducer: AnyReducer): AnyReducer =>
  (state, action) =>
    reducer(DEPARTURES.includes(action.type) ? undefined : state, action);

interface Options {
  /** Some of it isn't the customer's. Then its reducer itself drops what is. */
  outlivesCustomer?: boolean;
}

/** A part of the state that the phone keeps when the app ends. It's emptied when the customer leaves. */
export function saveSlice(key: string, reducer: AnyReducer, { outlivesCustomer = false }: Options = {}): void {
  reducerRegistry.register(persistedReducerName, key, outlivesCustomer ? reducer : emptiedAtDepartures(reducer));
}
