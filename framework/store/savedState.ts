// Defines which branch of the state is saved, and reads it for `BeforeLoginSkeleton`, which renders before the store
// exists.
import getStoredState from "redux-persist/lib/getStoredState";
import type { RootState } from "../state";
import { secureStorage } from "./secureStorage";

/** The name of the saved branch. Reducers become part of it if they're registered with this module name. */
export const persistedReducerName = "persistedReducer";

export const savedBranchConfig = { key: "hk.jov.vimo/", storage: secureStorage, whitelist: [persistedReducerName] };

/** Resolves with an empty state if nothing is saved or readable. */
export const readSavedState = (): Promise<RootState> =>
  getStoredState(savedBranchConfig).then(
    (saved) => (saved ?? {}) as RootState,
    () => ({}),
  );
