// What features publish for each other by name: selectors, creators, services, wrappers. A name that no
// loaded feature registered gives nothing, and callers must cope.
import type { NamedOperations } from "../state";
import { NamespacedTable } from "./NamespacedTable";

type Name = keyof NamedOperations;

export class ActionRegistry {
  private table = new NamespacedTable<unknown>();

  register<K extends Name>(moduleName: null | undefined | "", name: K, operation: NamedOperations[K]): void;
  register(moduleName: string, name: string, operation: unknown): void;
  register(moduleName: string | null | undefined, name: string, operation: unknown): void {
    this.table.set(moduleName, name, operation);
  }

  /** Publishes a feature's operations for everybody. */
  registerAll(operations: Partial<NamedOperations>): void {
    for (const [name, operation] of Object.entries(operations)) this.table.set(null, name, operation);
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
