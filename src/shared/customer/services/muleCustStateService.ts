// Reads and writes the customer-state store: a small table of texts on the server, one for each customer.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { parseCustValue } from "@/net/parseCustValue";
import { postCustState } from "@/net/postCustState";
import type { Reply } from "@/platform/http/http";
import { getMuleCustStateChannel, getMuleCustStateGetUrl, getMuleCustStateSetUrl } from "../selectors";

interface Entry {
  custKey?: string;
  custValue?: string;
}

const addressOf = (state: RootState, custKey: string) =>
  getMuleCustStateGetUrl(state)
    .replace("${custKey}", () => custKey)
    .replace("${channel}", () => getMuleCustStateChannel(state));

/**
 * Resolves with the response's first entry. Rejects with the response if its status isn't 200 or it contains no list.
 */
export async function readEntry(custKey: string, headers?: Record<string, string>): Promise<Entry | undefined> {
  const reply = await duVirFetchWithToken(addressOf(store.getState(), custKey), { method: "GET", headers });
  if (reply.status !== 200) throw reply;
  const entries: unknown = await reply.json();
  if (!Array.isArray(entries)) throw reply;
  return entries[0];
}

/** Resolves with the key's value, or with an empty record if nothing is stored. */
export async function getCustomerState(custKey: string): Promise<unknown> {
  const entry = await readEntry(custKey);
  return entry?.custKey === custKey && entry.custValue ? parseCustValue(entry.custValue) : {};
}

export async function writeEntry(custKey: string, custValue: string): Promise<Reply> {
  const state = store.getState();
  const reply = await postCustState(getMuleCustStateSetUrl(state), getMuleCustStateChannel(state), custKey, custValue);
  if (reply.status !== 200) throw reply;
  return reply;
}

/** Rejects if the store refuses the value. */
export const setCustomerState = (custKey: string, value: object): Promise<Reply> =>
  writeEntry(custKey, encodeURI(JSON.stringify(value)));
