import type { Reply } from "@/platform/http/http";
import { duVirFetchWithToken } from "./duVirFetchWithToken";

/** Reads an entry of the customer-state store. */
export async function getCustState(url: string, channel: string, custKey: string): Promise<Reply> {
  const query = `channel=${encodeURIComponent(channel)}&custKey=${encodeURIComponent(custKey)}`;
  return duVirFetchWithToken(`${url}?${query}`, { method: "GET" });
}
