// Stores the operations that features provide by name: selectors, action creators, services and wrappers.
// `getActionByName` returns undefined if the feature isn't loaded, so callers must handle that.
import type { NamedOperations } from "../state";
import { NamespacedTable } from "./NamespacedTable";

type Name = keyof NamedOperations;

export class ActionRegistry {
  private table = new NamespacedTable<unknown>();

  register<K extends Name>(moduleName: null | undefined | "", name: K, operation: NamedOperations[K]): void;
  /**
   * Registers an operation under a module's name. Only for external features: no feature in this repository looks such
   * names up.
   */
  register(moduleName: string, name: string, operation: unknown): void;
  register(moduleName: string | null | undefined, name: string, operation: unknown): void {
    this.table.set(moduleName, name, operation);
  }

  /** Publishes operations for other features. */
  registerAll(operations: Partial<NamedOperations>): void {
    for (const [name, operation] of Object.entries(operations)) this.table.set(null, name, operation);
  }

  /** Publishes operations for external features. Features in this repository import them instead. */
  registerForOthers(operations: Partial<NamedOperations>): void {
    this.registerAll(operations);
  }

  getActionByName<K extends Name>(name: K): NamedOperations[K] | undefined {
    return this.table.get(null, name) as NamedOperations[K] | undefined;
  }

  getActionByModuleAction(moduleName: string, name: string): unknown {
    return moduleName ? this.table.get(moduleName, name) : undefined;
  }

  clearAll(): void {
    this.table.clearAll();
  }
}
