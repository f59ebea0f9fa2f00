// Reads and writes the customer's entries in the customer-state store.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getCustState } from "@/net/getCustState";
import { postCustState } from "@/net/postCustState";
import type { CustomerStateEntry } from "@/src/shared/identity/types";

const addresses = (state: RootState) => state["vimo-login"]?.config?.termsConditions;

/** `url` is the store's address, by default that of the terms. */
export async function getCustomerState(
  channel: string,
  custKey: string,
  url?: string,
): Promise<readonly CustomerStateEntry[]> {
  const address = url || addresses(store.getState())?.getCustomerStateUrl || "";
  const reply = await getCustState(address, channel, custKey);
  const entries = await reply.json();
  return Array.isArray(entries) ? entries : [];
}

export async function setCustomerState(channel: string, custKey: string, value: string): Promise<unknown> {
  const url = addresses(store.getState())?.setCustomerStateUrl ?? "";
  const reply = await postCustState(url, channel, custKey, JSON.stringify(encodeURI(value)));
  return reply.json();
}
