// What is saved of the state, and where. The opening reads it back before there is a store.
import getStoredState from "redux-persist/lib/getStoredState";
import type { RootState } from "../state";
import { secureStorage } from "./secureStorage";

/** The branch that is saved, and the module name under which features register reducers in it. */
export const persistedReducerName = "persistedReducer";

export const savedBranch = { key: "hk.jov.vimo/", storage: secureStorage, whitelist: [persistedReducerName] };

/** An empty state when nothing is saved, or nothing that can be read. */
export const readSavedState = (): Promise<RootState> =>
  getStoredState(savedBranch).then(
    (saved) => (saved ?? {}) as RootState,
    () => ({}),
  );
