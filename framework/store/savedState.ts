// Defines what is saved of the state. `BeforeLoginSkeleton` reads it before the store exists.
import getStoredState from "redux-persist/lib/getStoredState";
import type { RootState } from "../state";
import { secureStorage } from "./secureStorage";

/** The saved branch, and the module name for registering its reducers. */
export const persistedReducerName = "persistedReducer";

export const savedBranch = { key: "hk.jov.vimo/", storage: secureStorage, whitelist: [persistedReducerName] };

/** Resolves with an empty state if nothing is saved or readable. */
export const readSavedState = (): Promise<RootState> =>
  getStoredState(savedBranch).then(
    (saved) => (saved ?? {}) as RootState,
    () => ({}),
  );
