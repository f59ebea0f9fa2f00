// Partners know the customer by a token that the insurer gives for his own.
import { store } from "@/framework/store/storeIndex";
import { getRefreshToken } from "@/net/auth/authSelectors";
import { getApiKey } from "@/net/auth/loginConfigSelectors";
import { tokenRequestInFlight } from "@/net/auth/tokenRequestInFlight";
import { fetchWithTimeout } from "@/net/fetchWithTimeout";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { uuid } from "@/platform/crypto/uuid";

/** Links name these addresses. One that the configuration doesn't know gets nothing. */
export function checkDestinations(addresses: readonly string[], trustedHosts: readonly string[]): void {
  if (!addresses.every((address) => isTrustedAddress(address, trustedHosts, { exact: true }))) {
    throw new Error("The customer's token isn't for this address");
  }
}

/** Rejects with a reply that isn't the service's. A renewal that is being answered ends the refresh token. */
export async function exchangeRefreshToken(url: string, keys?: Record<string, string>): Promise<unknown> {
  await tokenRequestInFlight()?.end;
  const state = store.getState();
  const headers = {
    ...(keys ?? { apikey: getApiKey(state) ?? "" }),
    "x-jovhk-code": getRefreshToken(state),
    "x-jovhk-msgid": uuid(),
  };
  const reply = await fetchWithTimeout(url, { method: "GET", headers });
  if (reply.status !== 200) throw reply;
  return reply.json();
}

export async function fetchAccessToken(url: string): Promise<string> {
  const { access_token: token } = Object(await exchangeRefreshToken(url)) as { access_token?: string };
  if (!token) throw new Error("The service gave no token");
  return token;
}
