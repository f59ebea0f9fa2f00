// Exchanges the codes of a sign-in for tokens: one for the main scope, one for each further scope.
import { store } from "@/framework/store/storeIndex";
import type { Reply } from "@/platform/http";
import { isSecureAddress } from "../isTrustedAddress";
import { plainFailure } from "../plainFailure";
import { getRetryCount } from "../requestSettings";
import { secureAddress } from "../secureAddress";
import { withRetries } from "../withRetries";
import * as config from "./loginConfigSelectors";
import { fetchAccessTokenFailure, fetchAccessTokenSuccess, fetchAdditionalAccessTokenSuccess } from "./tokenActions";
import { asTokenRequest, tokenRequestInFlight } from "./tokenRequestInFlight";
import { askForToken, readToken } from "./tokenService";
import type { AdditionalAccessToken } from "./types";

interface Exchange {
  url: string;
  code: string;
  /** Once it's a token, it's kept over the retries: a code works once. */
  reply?: Reply;
}

interface ScopeExchange extends Exchange {
  scope: string;
}

/** A scope that can't be asked for safely gets no token. The sign-in goes on without it. */
function scopeExchanges(codes: Readonly<Record<string, string>>): ScopeExchange[] {
  const scopes = config.getAdditionalAccessTokens(store.getState());
  return Object.entries(codes).flatMap(([scope, code]) => {
    const url = scopes.find((entry) => entry.scope === scope)?.requestAccessTokenApiUrl ?? "";
    return isSecureAddress(url) ? [{ scope, url, code }] : [];
  });
}

/** A scope whose service can't be reached holds the sign-in up for the retries, but doesn't prevent it. */
async function sendAll(main: Exchange, scopes: readonly ScopeExchange[], chances: number): Promise<void> {
  const send = async (exchange: Exchange) => {
    if (exchange.reply?.status === 200) return;
    exchange.reply = await askForToken(exchange.url, exchange.code);
  };
  const [result, ...others] = await Promise.allSettled([main, ...scopes].map(send));
  const needed = chances > 0 ? [result, ...others] : [result];
  for (const one of needed) if (one?.status === "rejected") throw one.reason;
}

async function readScope({ scope, reply }: ScopeExchange): Promise<AdditionalAccessToken[]> {
  if (reply?.status !== 200) return [];
  try {
    const { refreshTokenExpiresIn: _, ...token } = await readToken(reply);
    return [{ scope, ...token }];
  } catch {
    // The same as a scope that was refused.
    return [];
  }
}

async function exchange(main: Exchange, scopes: readonly ScopeExchange[], chances: number): Promise<void> {
  await sendAll(main, scopes, chances);
  const tokens = await Promise.all(scopes.map(readScope));
  store.dispatch(fetchAdditionalAccessTokenSuccess(tokens.flat()));

  const { reply } = main;
  main.reply = undefined;
  if (reply?.status === 200) {
    store.dispatch(fetchAccessTokenSuccess(await readToken(reply)));
    return;
  }
  // The service has looked at the code and failed: asking again doesn't help.
  if (reply?.status !== 500) throw reply;
  setTimeout(() => store.dispatch(fetchAccessTokenFailure(plainFailure(reply))), 500);
}

/** A sign-in waits for a renewal to end, since its tokens are newer. */
async function exchangeInTurn(main: Exchange, scopes: readonly ScopeExchange[], chances: number): Promise<void> {
  for (let other = tokenRequestInFlight(); other; other = tokenRequestInFlight()) {
    if (other.kind === "exchange") return;
    await other.end;
  }
  await asTokenRequest("exchange", () => exchange(main, scopes, chances));
}

/** `additionalAuthCodes` go by scope. The tokens arrive as actions. */
export async function requestToken(
  code: string,
  additionalAuthCodes: Readonly<Record<string, string>> = {},
  chances = getRetryCount(store.getState()),
): Promise<void> {
  try {
    const url = secureAddress(config.getRequestAccessTokenApiUrl(store.getState()));
    const main = { url, code };
    const scopes = scopeExchanges(additionalAuthCodes);
    await withRetries(chances, (left) => exchangeInTurn(main, scopes, left));
  } catch (failure) {
    store.dispatch(fetchAccessTokenFailure(plainFailure(failure)));
    throw failure;
  }
}
