// Stores the reducers of all features. The store combines them when `replaceReducers` is called.
import { SIGN_OUT } from "../actionTypes";
import type { AnyReducer } from "../state";
import { NamespacedTable } from "./NamespacedTable";

export interface RegisteredReducers {
  modules: Map<string, Map<string, AnyReducer>>;
  reducers: Map<string, AnyReducer>;
}

export interface ReducerOptions {
  /**
   * True if the state must survive a sign-out, at least in part. The reducer must then delete the customer's data
   * itself.
   */
  outlivesCustomer?: boolean;
}

/** Resets the reducer's state at these actions. */
export const resetOn =
  (types: readonly string[], reducer: AnyReducer): AnyReducer =>
  (state, action) =>
    reducer(types.includes(action.type) ? undefined : state, action);

export class ReducerRegistry {
  private table = new NamespacedTable<AnyReducer>();
  private emitChange?: (reducers: RegisteredReducers) => void;

  /**
   * Adds a reducer, which the store uses from the next `replaceReducers` on. A sign-out resets its state, unless
   * `outlivesCustomer` is true. For settings (the key "config"), that's the default: `defineFeature` decides which of
   * them to keep.
   */
  register(
    moduleName: string | null | undefined,
    key: string,
    reducer: AnyReducer,
    { outlivesCustomer = key === "config" }: ReducerOptions = {},
  ): void {
    this.table.set(moduleName, key, outlivesCustomer ? reducer : resetOn([SIGN_OUT], reducer));
  }

  getReducers(): RegisteredReducers {
    const { shared, modules } = this.table.copy();
    return { modules, reducers: shared };
  }

  replaceReducers(): void {
    this.emitChange?.(this.getReducers());
  }

  setChangeListener(listener: (reducers: RegisteredReducers) => void): void {
    this.emitChange = listener;
  }

  /** For tests: the app itself never removes reducers. */
  clearAll(): void {
    this.table.clearAll();
  }
}
