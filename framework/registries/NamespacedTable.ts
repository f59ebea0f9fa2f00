// A table with two separate namespaces: names shared by all features, and names within one feature.

export class NamespacedTable<T> {
  private shared = new Map<string, T>();
  private modules = new Map<string, Map<string, T>>();

  set(moduleName: string | null | undefined, name: string, value: T): void {
    this.tableFor(moduleName).set(name, value);
  }

  get(moduleName: string | null | undefined, name: string): T | undefined {
    return moduleName ? this.modules.get(moduleName)?.get(name) : this.shared.get(name);
  }

  /** Returns copies of both tables. */
  copy() {
    return { shared: new Map(this.shared), modules: new Map(this.modules) };
  }

  clearAll(): void {
    this.shared.clear();
    this.modules.clear();
  }

  private tableFor(moduleName: string | null | undefined): Map<string, T> {
    if (!moduleName) return this.shared;
    const table = this.modules.get(moduleName) ?? new Map<string, T>();
    this.modules.set(moduleName, table);
    return table;
  }
}
