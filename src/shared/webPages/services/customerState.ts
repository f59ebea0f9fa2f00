// Values that web pages store on the insurer's servers, so that the customer has them on every device.
import { store } from "@/framework/store/storeIndex";
import { getCustState as requestEntries } from "@/net/getCustState";
import { postCustState } from "@/net/postCustState";
import type { Reply } from "@/platform/http/http";
import { getCustStateApiUrl } from "../selectors";

/** The part of the server's store that pages may use. */
const CHANNEL = "vimo";

/** The result of a request that returned no value. */
interface Unanswered {
  status: number;
}

const serviceUrl = () => getCustStateApiUrl(store.getState()) ?? "";

async function readValue(reply: Reply): Promise<string> {
  const entries = (await reply.json()) as { custValue?: string }[] | null;
  return entries?.[0]?.custValue || "{}";
}

/**
 * Resolves with the stored text, or with "{}" if there is none yet. If the status isn't 200, resolves with the status.
 */
async function fetchCustState(custKey: string, channel: string): Promise<string | Unanswered> {
  const reply = await requestEntries(serviceUrl(), channel, custKey);
  return reply.status === 200 ? readValue(reply) : { status: reply.status };
}

/** Writes strings as they are, and all other values as JSON. Both are URL-encoded. */
async function saveCustState(custKey: string, value: unknown, channel: string): Promise<unknown> {
  const text = typeof value === "string" ? value : JSON.stringify(value ?? null);
  const reply = await postCustState(serviceUrl(), channel, custKey, encodeURI(text));
  return reply.status === 200 ? reply.json() : { status: reply.status };
}

export const setCustState = ({ key, value }: { key: string; value: unknown }): Promise<unknown> =>
  saveCustState(key, value, CHANNEL);

export async function getCustState({ key }: { key: string }): Promise<string | Unanswered> {
  if (!key) throw new Error("state key cannot be empty");
  return fetchCustState(key, CHANNEL);
}
