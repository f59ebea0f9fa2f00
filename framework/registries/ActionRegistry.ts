// What features publish for each other by name: selectors, creators, services, wrappers. A name that no
// loaded feature registered gives nothing, and callers must cope.
import type { NamedOperations } from "../state";
import { NamespacedTable } from "./NamespacedTable";

type Name = keyof NamedOperations;

export class ActionRegistry {
  private table = new NamespacedTable<unknown>();

  register<K extends Name>(moduleName: null | undefined | "", name: K, operation: NamedOperations[K]): void;
  /** For others, too: nobody here looks anything up under a feature's name. */
  register(moduleName: string, name: string, operation: unknown): void;
  register(moduleName: string | null | undefined, name: string, operation: unknown): void {
    this.table.set(moduleName, name, operation);
  }

  /** Publishes what other features ask for. */
  registerAll(operations: Partial<NamedOperations>): void {
    for (const [name, operation] of Object.entries(operations)) this.table.set(null, name, operation);
  }

  /** Publishes what the features here import. One that comes from elsewhere can only look it up. */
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
