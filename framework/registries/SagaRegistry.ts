// Stores the features' sagas. A new one starts at once. Registering a key again does nothing.
import type { Saga } from "../state";
import { NamespacedTable } from "./NamespacedTable";

/** Starts a saga. The name is for the log, because functions have no readable names in release builds. */
type SagaListener = (saga: Saga, name: string) => void;

export class SagaRegistry {
  private table = new NamespacedTable<Saga>();
  private emitChange?: SagaListener;

  register(moduleName: string | null | undefined, name: string, saga: Saga): void {
    if (!this.table.get(moduleName, name)) this.emitChange?.(saga, moduleName ? `${moduleName}/${name}` : name);
    this.table.set(moduleName, name, saga);
  }

  setChangeListener(listener: SagaListener): void {
    this.emitChange = listener;
  }

  /** Forgets all sagas, so that registering one again starts it again. Doesn't end running sagas. */
  clearAll(): void {
    this.table.clearAll();
  }
}
