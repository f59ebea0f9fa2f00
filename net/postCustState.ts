import type { Reply } from "@/platform/http";
import { duVirFetchWithToken } from "./duVirFetchWithToken";

/** Writes an entry of the customer-state store, with the value as it is. */
export async function postCustState(
  url: string,
  channelCode: string,
  custKey: string,
  custValue: string,
): Promise<Reply> {
  const body = JSON.stringify({ insertCustomerStateRequest: { channelCode, custKey, custValue } });
  return duVirFetchWithToken(url, { method: "POST", body });
}
