// The app's one store. Its reducers and workflows come from the registries, and one branch is saved on the device.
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
import { savedBranch } from "./savedState";

// Who changes state by mistake is told so in development. Customers needn't wait for it.
setAutoFreeze(__DEV__);

const persistConfig = {
  ...savedBranch,
  // What was saved replaces everything. All other branches start afresh with the next action.
  stateReconciler: (saved: RootState, _before: RootState, { persistedReducer }: RootState): RootState => ({
    persistedReducer: migrateSavedState(saved.persistedReducer, persistedReducer),
  }),
  // The customer's data are worth the wait.
  timeout: 0,
  // Changes come in bursts, and each save encrypts everything. Whoever needs it sooner calls `flush`.
  throttle: 500,
  // Whoever waits for a save goes on without it, so nobody else would tell.
  writeFailHandler: ({ message }: Error) => logger.error(`The state couldn't be saved: ${message}`),
};

// A new persisting reducer saves nothing until it's told to. So there is one for good, and it calls the newest
// combination of the features' reducers.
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

/** Reads the saved branch back, once per process. A later launch gets the same promise. */
export function persistStore(): Promise<void> {
  restored ??= new Promise((resolve) => {
    currentPersistor = createPersistor(store, null, resolve);
    // The system may end the app there without a word.
    onAppState((state) => state !== "active" && currentPersistor?.flush());
  });
  return restored;
}

/** Nothing before `persistStore` has run. */
export const persistor = (): Persistor | undefined => currentPersistor;

/** For tests: the next `persistStore` reads the saved branch again. */
export function forgetPersistor(): void {
  currentPersistor = undefined;
  restored = undefined;
}
