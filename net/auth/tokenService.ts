// Sends requests to the token service, and reads its responses.
import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import type { Reply } from "@/platform/http/http";
import { fetchWithTimeout } from "../fetchWithTimeout";
import { getApiKey } from "./loginConfigSelectors";
import type { TokenRecord } from "./types";

export const jsonHeaders = {
  Accept: "application/json",
  "Cache-Control": "no-store",
  "Content-Type": "application/json",
};

/**
 * `code` comes from a sign-in, or is a refresh token. Anybody who reads it can sign in, so `url` must be a secure
 * address.
 */
export function fetchToken(url: string, code: string): Promise<Reply> {
  const state = store.getState();
  const headers = {
    ...jsonHeaders,
    apikey: getApiKey(state) ?? "",
    "x-jovhk-msgid": getUUID(state),
    "x-jovhk-code": code,
  };
  return fetchWithTimeout(url, { method: "GET", headers });
}

type Body = Readonly<Record<string, unknown>> | null;

const text = (value: unknown) => (typeof value === "string" ? value : "");

/** Keeps the old refresh token if the response has no new one. Rejects if it has no access token. */
export async function readToken(reply: Reply, oldRefreshToken = ""): Promise<TokenRecord> {
  const body = (await reply.json()) as Body;
  const token = text(body?.access_token);
  if (!token) throw new Error("The token service sent no token");
  return {
    token,
    expiresIn: Number(body?.expires_in) || 0,
    refreshToken: text(body?.refresh_token) || oldRefreshToken,
    refreshTokenExpiresIn: Number(body?.refresh_token_expires_in) || 0,
    fetchTime: dayjs().format(),
  };
}

/** Resolves with true if the failure is a response that ends the customer's session. */
export async function isForceLogoutRequired(failure: unknown): Promise<boolean> {
  try {
    const body = (await (failure as Reply).json()) as Body;
    return body?.code === "ERROR04";
  } catch {
    // Other errors, and responses without a readable body, don't end the session.
    return false;
  }
}
