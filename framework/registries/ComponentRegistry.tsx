// Pieces of a screen that several features contribute, such as settings rows and policy sections. The screen that
// owns them draws them in the order of their priority.
import type { ComponentType, ReactElement } from "react";
import { getComponentName } from "../componentNames";
import { warnDevelopers } from "../warnDevelopers";

// biome-ignore lint/suspicious/noExplicitAny: sections take properties of every kind
type Section = ComponentType<any>;

/** Comes last: who doesn't say a priority has none. */
export const LOWEST_PRIORITY = 9999;

interface ComponentEntry {
  /** Lower comes first. */
  priority: number;
  component: Section;
  moduleName: string;
  /** Draws the entry for this feature only. */
  featureId?: string | null;
  /** Tells apart entries that are alike otherwise. */
  uid?: string;
  componentName?: string;
  /** What the entry is known by, also after it moved to another priority. */
  key: string;
}

/** A section hands itself over when it's mounted, and nothing when it goes. */
export type OnRef = (section?: unknown) => void;

export class ComponentRegistry {
  private components = new Map<string, ComponentEntry[]>();
  private refs = new Map<string, unknown>();
  private refMap = new Map<string, OnRef>();

  /** An entry that is there already isn't added again: features register at every load. */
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
    // Builds are minified. There two sections could have one name, and the second wouldn't be added.
    if (!component.displayName) warnDevelopers(`A section of ${moduleName} has no displayName`);

    const componentName = getComponentName(component);
    const key = `${moduleName}-${componentName}-${priority}-${uid}`;
    if (entries.some((entry) => entry.key === key)) return;
    entries.push({ priority, component, moduleName, featureId, uid, componentName, key });
  }

  /** Module → its entries, modules in the order in which they first registered. */
  getComponents(): Map<string, ComponentEntry[]> {
    return new Map(this.components);
  }

  /** The mounted sections. One that went leaves an empty value. */
  getRefs(): Map<string, unknown> {
    return new Map(this.refs);
  }

  clear(): void {
    for (const entries of this.components.values()) entries.length = 0;
    this.refs = new Map();
  }

  /** Null when there is nothing to draw. `props` win over what the registry adds. */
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

  /** Sections call it to move themselves to the priority that the server configured. */
  updateHomeComponent = (target: { moduleName: string } | null | undefined, { priority }: { priority: number }) => {
    if (!target) return;
    for (const entry of this.components.get(target.moduleName) ?? []) entry.priority = priority;
  };

  private entries(): ComponentEntry[] {
    return [...this.components.values()].flat();
  }

  /** The same function each time, so that a section isn't drawn afresh because of it. */
  private refSetter({ moduleName, componentName }: ComponentEntry): OnRef {
    const key = `${moduleName}${componentName}`;
    const setter = this.refMap.get(key) ?? ((section) => this.refs.set(key, section));
    this.refMap.set(key, setter);
    return setter;
  }
}
