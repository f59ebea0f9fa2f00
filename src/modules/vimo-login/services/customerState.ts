// Reads and writes the customer's entries of the customer-state store.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getCustState } from "@/net/getCustState";
import { postCustState } from "@/net/postCustState";
import type { Reply } from "@/platform/http";
import type { CustomerStateEntry } from "@/src/shared/identity/types";

const addresses = (state: RootState) => state["vimo-login"]?.config?.termsConditions;

async function body(reply: Reply | undefined): Promise<unknown> {
  if (!reply) throw new Error("No feature can make the request");
  return reply.json();
}

/** Without a `url` it asks the store of the terms. */
export async function getCustomerState(
  channel: string,
  custKey: string,
  url?: string,
): Promise<readonly CustomerStateEntry[]> {
  const address = url || addresses(store.getState())?.getCustomerStateUrl || "";
  const entries = await body(await getCustState(address, channel, custKey));
  return Array.isArray(entries) ? entries : [];
}

export async function setCustomerState(channel: string, custKey: string, value: string): Promise<unknown> {
  const url = addresses(store.getState())?.setCustomerStateUrl ?? "";
  return body(await postCustState(url, channel, custKey, JSON.stringify(encodeURI(value))));
}
