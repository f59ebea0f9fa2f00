import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL } from "../actionTypes";
import { reducerRegistry } from "../registries";
import { type ReducerOptions, resetOn } from "../registries/ReducerRegistry";
import type { PersistedState } from "../state";
import { persistedReducerName } from "./savedState";

/** After these actions, somebody else may use the phone, as after a sign-out. */
const RESETS = [CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];

// biome-ignore lint/suspicious/noExplicitAny: each reducer knows the actions that it takes
type SliceReducer<Key extends keyof PersistedState> = (state: PersistedState[Key], action: any) => PersistedState[Key];

/** Saves a part of the state on the device. A sign-out resets it, unless `outlivesCustomer` is true. */
export function saveSlice<Key extends keyof PersistedState>(
  key: Key,
  reducer: SliceReducer<Key>,
  { outlivesCustomer = false }: ReducerOptions = {},
): void {
  const emptied = outlivesCustomer ? reducer : resetOn(RESETS, reducer);
  reducerRegistry.register(persistedReducerName, key, emptied, { outlivesCustomer });
}
