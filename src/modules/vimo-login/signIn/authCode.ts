// The sign-in ends with a redirect that carries a code, which the app exchanges for a token.
import { deepLinkParse } from "@/framework/deepLinkParse";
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
  if (!redirectUri || !scope || deepLinkParse(url).host !== redirectUri) return undefined;
  return getAuthCodeFromRedirectUri(url, scope);
}
