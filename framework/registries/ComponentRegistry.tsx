// Stores the sections that several features add to one screen, such as rows of the settings. The screen renders them in
// the order of their priority.
import type { ComponentType, ReactElement } from "react";
import { getComponentName } from "../componentNames";
import { warnDevelopers } from "../warnDevelopers";

// biome-ignore lint/suspicious/noExplicitAny: sections take properties of every kind
type Section = ComponentType<any>;

/** The default priority. Such sections come last. */
export const LOWEST_PRIORITY = 9999;

interface ComponentEntry {
  /** Lower numbers come first. */
  priority: number;
  component: Section;
  moduleName: string;
  /** If set, `render` leaves the section out when it's called with another feature's id. */
  featureId?: string | null;
  /** Distinguishes sections that are otherwise equal. */
  uid?: string;
  componentName?: string;
  /** Identifies the section, even if its priority changes. */
  key: string;
}

/** Each section calls this with itself when it mounts, and without an argument when it unmounts. */
export type OnRef = (section?: unknown) => void;

export class ComponentRegistry {
  private components = new Map<string, ComponentEntry[]>();
  private refs = new Map<string, unknown>();
  private refMap = new Map<string, OnRef>();

  /** Ignores sections that are already registered, because features register them at every load. */
  register(
    moduleName: string,
    component: Section | null | undefined,
    priority = LOWEST_PRIORITY,
    featureId: string | null = null,
    uid?: string,
  ): void {
    const entries = this.components.get(moduleName) ?? [];
    this.components.set(moduleName, entries);
    if (!component) return;
    // In minified builds, two sections could have the same name, and the second one would be missing.
    if (!component.displayName) warnDevelopers(`A section of ${moduleName} has no displayName`);

    const componentName = getComponentName(component);
    const key = `${moduleName}-${componentName}-${priority}-${uid}`;
    if (entries.some((entry) => entry.key === key)) return;
    entries.push({ priority, component, moduleName, featureId, uid, componentName, key });
  }

  /** Returns the sections of each module, in the order of registration. */
  getComponents(): Map<string, ComponentEntry[]> {
    return new Map(this.components);
  }

  /** Returns the mounted sections. An unmounted one leaves an undefined value. */
  getRefs(): Map<string, unknown> {
    return new Map(this.refs);
  }

  clear(): void {
    for (const entries of this.components.values()) entries.length = 0;
    this.refs = new Map();
  }

  /** Returns null if there is nothing to render. `props` override the registry's own props. */
  render(props: object, didUpdate: () => void = () => {}, featureId?: string | null): ReactElement[] | null {
    const entries = this.entries()
      .filter((entry) => !featureId || !entry.featureId || entry.featureId === featureId)
      .sort((a, b) => a.priority - b.priority);
    if (entries.length === 0) return null;
    return entries.map((entry) => (
      <entry.component
        key={entry.key}
        didUpdate={didUpdate}
        updateHomeComponent={this.updateHomeComponent}
        onRef={this.refSetter(entry)}
        {...props}
      />
    ));
  }

  /** Changes the priority of a module's sections. Called by sections that get their priority from the server. */
  updateHomeComponent = (target: { moduleName: string } | null | undefined, { priority }: { priority: number }) => {
    if (!target) return;
    for (const entry of this.components.get(target.moduleName) ?? []) entry.priority = priority;
  };

  private entries(): ComponentEntry[] {
    return [...this.components.values()].flat();
  }

  /**
   * Returns the `onRef` of a section. It's the same function each time, since a new one would render the section again.
   */
  private refSetter({ moduleName, componentName }: ComponentEntry): OnRef {
    const key = `${moduleName}${componentName}`;
    const setter = this.refMap.get(key) ?? ((section) => this.refs.set(key, section));
    this.refMap.set(key, setter);
    return setter;
  }
}
