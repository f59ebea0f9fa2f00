// Who answers an app link. The key is the link's host followed by its path: "vimo-eb/claimsubmit".
import type { Origin } from "@/platform/links/links";
import { deepLinkParse } from "../deepLinkParse";
import type { Action } from "../state";
import { NamespacedTable } from "./NamespacedTable";

/** Without an origin, the link counts as one from outside. */
export type DeepLinkHandler = (componentId: string, url: string, origin?: Origin) => Action;

export class DeepLinkActionRegistry {
  private table = new NamespacedTable<DeepLinkHandler>();

  /** A link is answered in the name of all features: a handler of one module alone would never be asked. */
  register(moduleName: null, linkKey: string, handler: DeepLinkHandler): void {
    this.table.set(moduleName, linkKey, handler);
  }

  getActionByLink(linkKey: string): DeepLinkHandler | undefined {
    return this.table.get(null, linkKey);
  }

  isLinkExists(link: string): boolean {
    const { host = "", pathname = "" } = deepLinkParse(link);
    return typeof this.getActionByLink(host + pathname) === "function";
  }

  clearAll(): void {
    this.table.clearAll();
  }
}
