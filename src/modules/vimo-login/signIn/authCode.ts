// Catches the redirect at the end of the sign-in. It carries a code, which the app exchanges for a token.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { LOGIN_PROCESS, logger } from "@/net/auth/loginLog";
import type { ScopeConfig } from "@/net/auth/types";

/** The address to which a scope's code is sent. */
type ExpectedRedirect = Pick<ScopeConfig, "redirectUri" | "scope">;

/** The `state` in the query names the code's scope. */
function getAuthCodeFromRedirectUri(url: string, scope: string): string | undefined {
  const { state, code } = deepLinkParse(url).query;
  const [text = ""] = [state].flat();
  return text.includes(scope) ? [code].flat()[0] || undefined : undefined;
}

/** Returns the code if this address is the expected redirect. The address must not load then. */
export function catchAuthCode(url: string, { redirectUri, scope }: ExpectedRedirect): string | undefined {
  const code = scope && getAuthCodeFromRedirectUri(url, scope);
  if (!code) return undefined;
  const { host } = deepLinkParse(url);
  if (host && host === redirectUri) return code;
  // The customer is stuck on the page that follows the sign-in. The log says why.
  const wanted = `Its redirectUri must be exactly this host, but is ${redirectUri}`;
  logger.warn(`The code for ${scope} arrived at ${host}. ${wanted}`, LOGIN_PROCESS);
  return undefined;
}
