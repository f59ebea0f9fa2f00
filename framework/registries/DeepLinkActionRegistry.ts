// Stores the handlers of app links. The key is the link's host and path, such as "vimo-eb/claimsubmit".
import type { Origin } from "@/platform/links/links";
import { deepLinkParse } from "../deepLinkParse";
import type { Action } from "../state";
import { NamespacedTable } from "./NamespacedTable";

/** A link without an origin counts as "outside". */
export type DeepLinkHandler = (componentId: string, url: string, origin?: Origin) => Action;

export class DeepLinkActionRegistry {
  private table = new NamespacedTable<DeepLinkHandler>();

  /** Registers a handler. The module name is always null: a handler under a module's name would never be found. */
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
