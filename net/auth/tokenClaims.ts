// Reads the customer's data from the access token. Doesn't check the signature, since the services do that.
import type { RootState } from "@/framework/state";
import { getToken } from "./authSelectors";

interface TokenClaims {
  sub?: string;
  loginId?: string;
}

/** Returns undefined if the text isn't a token. */
export function decodeToken(token: string): TokenClaims | undefined {
  try {
    const payload = (token.split(".")[1] ?? "").replaceAll("-", "+").replaceAll("_", "/");
    const padded = payload.padEnd(Math.ceil(payload.length / 4) * 4, "=");
    const bytes = Uint8Array.from(atob(padded), (char) => char.charCodeAt(0));
    const claims: unknown = JSON.parse(new TextDecoder().decode(bytes));
    return typeof claims === "object" && claims !== null ? claims : undefined;
  } catch {
    return undefined;
  }
}

/** The customer's id. */
export const getGuid = (state: RootState): string => decodeToken(getToken(state))?.sub ?? "";

/** The name that the customer signs in with. */
export const getLoginId = (state: RootState): string => decodeToken(getToken(state))?.loginId ?? "";
