import { actionRegistry } from "@/framework/registries";
import type { Reply } from "@/platform/http";

/** Writes an entry of the customer-state store, with the value as it is. Nothing without the login feature. */
export async function postCustState(
  url: string,
  channelCode: string,
  custKey: string,
  custValue: string,
): Promise<Reply | undefined> {
  const body = JSON.stringify({ insertCustomerStateRequest: { channelCode, custKey, custValue } });
  return actionRegistry.getActionByName("duVirFetchWithToken")?.(url, { method: "POST", body });
}
