// Stores the cards and detail views of the partner services. The first registration of a module stays until the process
// ends.
import type { ComponentType, ReactElement } from "react";
import { LOWEST_PRIORITY } from "./ComponentRegistry";
import type { MyPrivilegesCardViewRegistry } from "./MyPrivilegesCardViewRegistry";

// biome-ignore lint/suspicious/noExplicitAny: views take properties of every kind
type View = ComponentType<any>;

interface EhubCardViewEntry {
  priority: number;
  cardViewContainer: View;
  detailsViewComponent?: View | null;
  moduleName: string;
}

export interface ModuleToRender {
  modulesName: string;
  isLocked?: boolean;
}

export class EhubCardViewRegistry {
  private cardViewRegistries = new Map<string, EhubCardViewEntry[]>();

  constructor(private readonly privileges: MyPrivilegesCardViewRegistry) {}

  register(
    moduleName: string,
    cardViewContainer: View,
    detailsViewComponent?: View | null,
    priority = LOWEST_PRIORITY,
  ): void {
    if (this.cardViewRegistries.has(moduleName)) return;
    this.cardViewRegistries.set(moduleName, [{ priority, cardViewContainer, detailsViewComponent, moduleName }]);
  }

  get(): ReadonlyMap<string, EhubCardViewEntry[]> {
    return this.cardViewRegistries;
  }

  /**
   * Returns the cards in the order of `modulesToRender`, not of their priorities. If a module is listed twice, its last
   * entry counts.
   */
  renderCardView(ehubId: string, modulesToRender: readonly ModuleToRender[]): ReactElement[] | null {
    const lastOfEach = modulesToRender.filter(
      ({ modulesName }, at) => !modulesToRender.slice(at + 1).some((later) => later.modulesName === modulesName),
    );
    const cards = lastOfEach.flatMap(({ modulesName, isLocked }) =>
      (this.cardViewRegistries.get(modulesName) ?? []).map(({ cardViewContainer: Card }) => (
        <Card key={modulesName} ehubId={ehubId} ehubDetailsId={modulesName} isLocked={isLocked} />
      )),
    );
    return cards.length > 0 ? cards : null;
  }

  /** Partner services that are also privileges use the privilege's details. */
  renderDetailsView(ehubDetailsId: string, authTokenPayload?: unknown, authTokenParamName?: string) {
    const privilege = this.privileges.renderDetailsView(ehubDetailsId);
    if (privilege) return privilege;
    const Details = this.cardViewRegistries.get(ehubDetailsId)?.[0]?.detailsViewComponent;
    if (!Details) return null;
    return (
      <Details
        ehubDetailsId={ehubDetailsId}
        authTokenPayload={authTokenPayload}
        authTokenParamName={authTokenParamName}
      />
    );
  }

  /** For tests. */
  clearAll(): void {
    this.cardViewRegistries.clear();
  }
}
