import { actionRegistry } from "@/framework/registries";
import type { Reply } from "@/platform/http";

/** Reads an entry of the customer-state store. Nothing without the login feature. */
export async function getCustState(url: string, channel: string, custKey: string): Promise<Reply | undefined> {
  const query = `channel=${encodeURIComponent(channel)}&custKey=${encodeURIComponent(custKey)}`;
  return actionRegistry.getActionByName("duVirFetchWithToken")?.(`${url}?${query}`, { method: "GET" });
}
