import type { Reply } from "@/platform/http/http";
import { duVirFetchWithToken } from "./duVirFetchWithToken";
import { isWebPage } from "./isWebPage";

/**
 * Writes an entry of the customer-state store, without encoding the value. Rejects if a web page comes back instead of
 * a response.
 */
export async function postCustState(
  url: string,
  channelCode: string,
  custKey: string,
  custValue: string,
): Promise<Reply> {
  const body = JSON.stringify({ insertCustomerStateRequest: { channelCode, custKey, custValue } });
  const reply = await duVirFetchWithToken(url, { method: "POST", body });
  if (await isWebPage(reply)) throw reply;
  return reply;
}
