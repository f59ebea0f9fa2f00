import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "../actionTypes";
import { reducerRegistry } from "../registries";
import type { AnyReducer, PersistedState } from "../state";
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

// biome-ignore lint/suspicious/noExplicitAny: each reducer knows the actions that it takes
type SliceReducer<Key extends keyof PersistedState> = (state: PersistedState[Key], action: any) => PersistedState[Key];

/** A part of the state that the phone keeps when the app ends. It's emptied when the customer leaves. */
export function saveSlice<Key extends keyof PersistedState>(
  key: Key,
  reducer: SliceReducer<Key>,
  { outlivesCustomer = false }: Options = {},
): void {
  reducerRegistry.register(persistedReducerName, key, outlivesCustomer ? reducer : emptiedAtDepartures(reducer));
}
