// Creates the app's store. Its reducers and sagas come from the registries, and one branch is saved on the device.
import { configureStore } from "@reduxjs/toolkit";
import { setAutoFreeze } from "immer";
import {
  persistStore as createPersistor,
  FLUSH,
  PAUSE,
  PERSIST,
  type Persistor,
  PURGE,
  persistReducer,
  REGISTER,
  REHYDRATE,
} from "redux-persist";
import { onAppState } from "@/platform/device/appState";
import { logQueue } from "../log/LogQueue";
import { homePagePopUpRegistry, reducerRegistry, sagaRegistry } from "../registries";
import type { AnyReducer, RootState } from "../state";
import { logger } from "../system/logger";
import { combine } from "./combine";
import { migrateSavedState } from "./migrateSavedState";
import { createSagaRunner } from "./sagas";
import { savedBranchConfig } from "./savedState";

// In development, code that mutates the state throws. Release builds skip this check to save time.
setAutoFreeze(__DEV__);

const persistConfig = {
  ...savedBranchConfig,
  // The saved state replaces the whole state. All other branches get their initial values with the next action.
  stateReconciler: (saved: RootState, _before: RootState, { persistedReducer }: RootState): RootState => ({
    persistedReducer: migrateSavedState(saved.persistedReducer, persistedReducer),
  }),
  // No timeout: the app must not start without the customer's data.
  timeout: 0,
  // In ms. Changes come in bursts, and each save encrypts the whole branch. Call `flush` if a change can't wait.
  throttle: 500,
  // Callers don't learn that a save has failed, so log it.
  writeFailHandler: ({ message }: Error) => logger.error(`The state couldn't be saved: ${message}`),
};

// There is only one persisting reducer, because a new one doesn't save until it's initialised. When features register
// reducers, only `combined` changes.
let combined = combine(reducerRegistry.getReducers());
const rootReducer: AnyReducer = persistReducer(persistConfig, (state, action) => combined(state, action));

const sagas = createSagaRunner();

export const store = configureStore({
  reducer: rootReducer as (state: RootState | undefined, action: { type: string }) => RootState,
  devTools: __DEV__,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      serializableCheck: { ignoredActions: [FLUSH, PAUSE, PERSIST, PURGE, REGISTER, REHYDRATE] },
    }).concat(sagas.middleware),
});

reducerRegistry.setChangeListener((reducers) => {
  combined = combine(reducers);
  store.replaceReducer(rootReducer);
});
sagaRegistry.setChangeListener((saga, name) => sagas.run(store, saga, name));
homePagePopUpRegistry.setDispatch(store.dispatch);
logQueue.setStateReader(store.getState);

let currentPersistor: Persistor | undefined;
let restored: Promise<void> | undefined;

/** Reads the saved branch once per process. Later launches get the same promise. */
export function persistStore(): Promise<void> {
  restored ??= new Promise((resolve) => {
    currentPersistor = createPersistor(store, null, resolve);
    // The system may kill an app in the background without notice.
    onAppState((state) => state !== "active" && currentPersistor?.flush());
  });
  return restored;
}

/** Returns undefined before `persistStore` was called. */
export const persistor = (): Persistor | undefined => currentPersistor;

/** For tests: the next `persistStore` reads the saved branch again. */
export function forgetPersistor(): void {
  currentPersistor = undefined;
  restored = undefined;
}
