// The sign-in ends with a redirect that carries a code, which the app exchanges for a token.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { LOGIN_PROCESS, logger } from "@/net/auth/loginLog";
import type { ScopeConfig } from "@/net/auth/types";

/** Where the code of a scope arrives. */
type ExpectedRedirect = Pick<ScopeConfig, "redirectUri" | "scope">;

/** The state says which scope the code is for. */
function getAuthCodeFromRedirectUri(url: string, scope: string): string | undefined {
  const { state, code } = deepLinkParse(url).query;
  const [text = ""] = [state].flat();
  return text.includes(scope) ? [code].flat()[0] || undefined : undefined;
}

/** The code, if this address is the expected one. It must not load then. */
export function catchAuthCode(url: string, { redirectUri, scope }: ExpectedRedirect): string | undefined {
  const code = scope && getAuthCodeFromRedirectUri(url, scope);
  if (!code) return undefined;
  const { host } = deepLinkParse(url);
  if (host && host === redirectUri) return code;
  // The customer stays on the page that follows his sign-in.
  const wanted = `Its redirectUri has to be this host alone, and is ${redirectUri}`;
  logger.warn(`The code for ${scope} came to ${host}. ${wanted}`, LOGIN_PROCESS);
  return undefined;
}
