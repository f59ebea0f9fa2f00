// The features' workflows. A new one starts at once; a key that is taken starts nothing.
import type { Saga } from "../state";
import { NamespacedTable } from "./NamespacedTable";

/** Starts a saga. The name is for the log: builds are minified, functions have none there. */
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

  /** Running sagas go on; one registered again afterwards starts again. */
  clearAll(): void {
    this.table.clearAll();
  }
}
