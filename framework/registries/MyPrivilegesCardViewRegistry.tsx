// Stores the cards and detail views of the privileges. The first registration of an id stays until the process ends.
import type { ComponentType, ReactElement } from "react";

// biome-ignore lint/suspicious/noExplicitAny: views take properties of every kind
type View = ComponentType<any>;

interface PrivilegesCardViewEntry {
  featureId: string;
  cardViewContainer: View;
  detailsViewComponent?: View | null;
  moduleName: string;
  screenIds: { homeScreenId: string; detailScreenId: string };
}

/** Endings of feature ids. They mean that a privilege is disabled or locked. */
const SUFFIXES = ["", "disabled", "locked"];

export class MyPrivilegesCardViewRegistry {
  private cardViewRegistries = new Map<string, PrivilegesCardViewEntry>();

  register(
    moduleName: string,
    featureId: string,
    cardViewContainer: View,
    detailsViewComponent: View | null | undefined,
    screenIds: PrivilegesCardViewEntry["screenIds"],
  ): void {
    for (const suffix of SUFFIXES) {
      const id = featureId + suffix;
      if (this.cardViewRegistries.has(id)) continue;
      const entry = { featureId: id, cardViewContainer, detailsViewComponent, moduleName, screenIds };
      this.cardViewRegistries.set(id, entry);
    }
  }

  get(): ReadonlyMap<string, PrivilegesCardViewEntry> {
    return this.cardViewRegistries;
  }

  renderDetailsView(moduleName: string | null | undefined): ReactElement | null {
    if (!moduleName) return null;
    const entry = [...this.cardViewRegistries.values()].find((other) => other.moduleName === moduleName);
    const Details = entry?.detailsViewComponent;
    if (!entry || !Details) return null;
    return <Details key={moduleName} screenId={entry.screenIds.detailScreenId} moduleName={moduleName} />;
  }

  /** For tests. */
  clearAll(): void {
    this.cardViewRegistries.clear();
  }
}
