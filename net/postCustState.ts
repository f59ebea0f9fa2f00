import type { Reply } from "@/platform/http/http";
import { duVirFetchWithToken } from "./duVirFetchWithToken";
import { isPage } from "./isPage";

/** Writes an entry of the customer-state store, with the value as it is. Rejects with a page that comes instead. */
export async function postCustState(
  url: string,
  channelCode: string,
  custKey: string,
  custValue: string,
): Promise<Reply> {
  const body = JSON.stringify({ insertCustomerStateRequest: { channelCode, custKey, custValue } });
  const reply = await duVirFetchWithToken(url, { method: "POST", body });
  if (await isPage(reply)) throw reply;
  return reply;
}
