// Exchanges the customer's refresh token for a token that identifies them to a partner.
import { store } from "@/framework/store/storeIndex";
import { getRefreshToken } from "@/net/auth/authSelectors";
import { getApiKey } from "@/net/auth/loginConfigSelectors";
import { tokenRequestInFlight } from "@/net/auth/tokenRequestInFlight";
import { fetchWithTimeout } from "@/net/fetchWithTimeout";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { uuid } from "@/platform/crypto/uuid";

/** Throws unless all addresses are on trusted hosts. They come from links, which could send the token anywhere. */
export function checkDestinations(addresses: readonly string[], trustedHosts: readonly string[]): void {
  if (!addresses.every((address) => isTrustedAddress(address, trustedHosts, { exact: true }))) {
    throw new Error("The customer's token mustn't be sent to an untrusted address");
  }
}

/**
 * Rejects with the response if its status isn't 200. Waits for a running token request first, since a renewal makes the
 * old refresh token invalid.
 */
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
  if (!token) throw new Error("The service returned no token");
  return token;
}
