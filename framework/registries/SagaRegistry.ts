// The features' workflows. A new one starts at once; a key that is taken starts nothing.
import type { Saga } from "../state";
import { NamespacedTable } from "./NamespacedTable";

export class SagaRegistry {
  private table = new NamespacedTable<Saga>();
  private emitChange?: (saga: Saga) => void;

  register(moduleName: string | null | undefined, name: string, saga: Saga): void {
    if (!this.table.get(moduleName, name)) this.emitChange?.(saga);
    this.table.set(moduleName, name, saga);
  }

  setChangeListener(listener: (saga: Saga) => void): void {
    this.emitChange = listener;
  }

  /** Running sagas go on; one registered again afterwards starts again. */
  clearAll(): void {
    this.table.clearAll();
  }
}
