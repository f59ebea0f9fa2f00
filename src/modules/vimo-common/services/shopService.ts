// Requests to the insurer's shop. It has its own token, and returns the address of the sales page for this customer.
import { store } from "@/framework/store/storeIndex";
import { getBuildNumber, getVersion } from "@/framework/system/deviceInfoSelectors";
import { getLanguage } from "@/framework/system/getLanguage";
import { getRefreshToken } from "@/net/auth/authSelectors";
import { duVirFetchWithToken, type FetchOptions } from "@/net/duVirFetchWithToken";
import { objectToParams } from "@/net/formUrlEncoded";
import { isRefusal } from "@/net/isRefusal";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { parseWebAddress } from "@/net/webAddress";
import {
  getAioDomain,
  getECommerceTokenApiKey,
  getECommerceTokenApiLink,
  getVhisApiLink,
} from "@/src/shared/messages/bannerSettings";
import type { BannerRoutingLink } from "../chooseBannerRoute";

async function fetchFromShop(url: string, options: FetchOptions) {
  const reply = await duVirFetchWithToken(url, options, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  return reply;
}

export async function fetchECommToken(): Promise<string> {
  const state = store.getState();
  const headers = { apikey: getECommerceTokenApiKey(state), "x-jovhk-code": getRefreshToken(state) };
  const reply = await fetchFromShop(getECommerceTokenApiLink(state), { method: "GET", headers });
  const { access_token: token } = (await reply.json()) as { access_token?: string };
  if (!token) throw new Error("The shop returned no token");
  return token;
}

/** The banner's link contains a part of the address. So check it: the token must only go to the shop. */
export function isShopAddress(address: string): boolean {
  const state = store.getState();
  const shops = [getVhisApiLink(state), getAioDomain(state)].flatMap((shop) => parseWebAddress(shop)?.hostname ?? []);
  return isTrustedAddress(address, shops, { exact: true });
}

/** Resolves with the address of the sales page. */
export async function fetchFunnelLink(shop: string, token: string, banner: BannerRoutingLink): Promise<string> {
  const state = store.getState();
  const { origin, pathname } = new URL(shop);
  const { promoCode = "", hide = "1", dob = "", gender, habbit = "" } = banner;
  const answers = gender ? { dob, gender, habit: habbit } : {};
  const query = objectToParams({ promote: promoCode, channel: "eb", hide, ...answers });
  const reply = await fetchFromShop(`${origin}${pathname}?${query}`, {
    method: "POST",
    headers: {
      Authorization: token,
      "User-Agent": `VIMO/${getVersion(state)}.${getBuildNumber(state)}`,
      "x-ui-lang": getLanguage(state),
      "x-jov-all-in-one-partner": "vimo",
    },
    body: "{}",
  });
  const address = (await reply.text()).trim();
  if (!parseWebAddress(address)) throw new Error("The shop returned no address");
  return address;
}
