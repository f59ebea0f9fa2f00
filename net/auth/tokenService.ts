// How the token service is asked, and what it answers.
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

/** The code is a sign-in's or a refresh token. Whoever reads it can sign in, so the address must be a safe one. */
export function askForToken(url: string, code: string): Promise<Reply> {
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

/** A renewal that brings no new refresh token leaves the old one in force. */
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

/** Whether the failure is a reply that ends the customer's session. */
export async function isForceLogoutRequired(failure: unknown): Promise<boolean> {
  try {
    const body = (await (failure as Reply).json()) as Body;
    return body?.code === "ERROR04";
  } catch {
    // Other failures, and replies without a readable body, end nothing.
    return false;
  }
}
