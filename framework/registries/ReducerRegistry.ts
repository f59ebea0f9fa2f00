// The reducers of every feature. The store builds its root reducer from them when it's told to.
import type { AnyReducer } from "../state";
import { NamespacedTable } from "./NamespacedTable";

export interface RegisteredReducers {
  modules: Map<string, Map<string, AnyReducer>>;
  reducers: Map<string, AnyReducer>;
}

export class ReducerRegistry {
  private table = new NamespacedTable<AnyReducer>();
  private emitChange?: (reducers: RegisteredReducers) => void;

  /** The store sees a new reducer at the next `replaceReducers`. */
  register(moduleName: string | null | undefined, key: string, reducer: AnyReducer): void {
    this.table.set(moduleName, key, reducer);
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
