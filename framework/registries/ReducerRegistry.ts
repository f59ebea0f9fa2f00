// The reducers of every feature. The store builds its root reducer from them when it's told to.
import { SIGN_OUT } from "../actionTypes";
import type { AnyReducer } from "../state";
import { NamespacedTable } from "./NamespacedTable";

export interface RegisteredReducers {
  modules: Map<string, Map<string, AnyReducer>>;
  reducers: Map<string, AnyReducer>;
}

export interface ReducerOptions {
  /** Some of it isn't the customer's. Then its reducer itself drops what is. */
  outlivesCustomer?: boolean;
}

/** The reducer meets these actions with no state, so that it begins anew. */
export const resetOn =
  (types: readonly string[], reducer: AnyReducer): AnyReducer =>
  (state, action) =>
    reducer(types.includes(action.type) ? undefined : state, action);

export class ReducerRegistry {
  private table = new NamespacedTable<AnyReducer>();
  private emitChange?: (reducers: RegisteredReducers) => void;

  /**
   * The store sees a new reducer at the next `replaceReducers`. A sign-out empties its state, but for a feature's
   * settings: `defineFeature` knows which of them are the customer's.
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

  /** For tests: the app itself never forgets a reducer. */
  clearAll(): void {
    this.table.clearAll();
  }
}
