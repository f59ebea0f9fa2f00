// Renews the tokens of additional scopes. Other features can call this through `actionRegistry` before they use such a
// token.
import { store } from "@/framework/store/storeIndex";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import type { Reply } from "@/platform/http/http";
import { fetchWithTimeout } from "../fetchWithTimeout";
import { getRetryCount } from "../requestSettings";
import { requireSecureAddress } from "../requireSecureAddress";
import { withRetries } from "../withRetries";
import { getAdditionalAccessTokens } from "./authSelectors";
import * as config from "./loginConfigSelectors";
import { logger, REFRESH_TOKEN_TIVARA, statusOf, withProcessLog } from "./loginLog";
import { refreshAdditionalAccessTokenSuccess } from "./tokenActions";
import { ageInSeconds } from "./tokenAge";
import { jsonHeaders, readToken } from "./tokenService";
import type { AdditionalAccessToken } from "./types";

const NOT_AVAILABLE = "additionalAccessTokens or additionalAccessTokensConfig not available";
const FAILED = "refreshAdditionalToken failure...";

type ScopeToken = Omit<AdditionalAccessToken, "scope">;

async function request(url: string, refreshToken: string, processName: string): Promise<Reply> {
  logger.info(`Fetch refresh token - Tivara app start, url: ${url}`, processName);
  const headers = { ...jsonHeaders, "X-Session-Id": getUUID(store.getState()) };
  const reply = await fetchWithTimeout(url, { method: "POST", headers, body: JSON.stringify({ refreshToken }) });
  const duration = logger.measure(processName);
  const result = `statusCode: ${reply.status}, duration: ${duration}ms`;
  logger.info(`Fetch refresh token - Tivara app finish, ${result}`, processName);
  return reply;
}

async function attempt(url: string, refreshToken: string, processName: string): Promise<ScopeToken> {
  try {
    const reply = await request(url, refreshToken, processName);
    if (reply.status !== 200) throw reply;
    const { refreshTokenExpiresIn: _, ...token } = await readToken(reply, refreshToken);
    return token;
  } catch (failure) {
    const status = statusOf(failure);
    const duration = logger.measure(processName);
    logger.error(`Fetch refresh token - Tivara app error, e: ${status}, duration: ${duration}ms`, processName);
    // With status 500, the service has processed the token and failed. Only other failures are worth a retry.
    throw status === 500 ? failure : FAILED;
  }
}

/** Rejects with the response if its status is 500, without a retry. Rejects with a string if the last retry fails. */
async function refreshAdditionalToken(
  url: string | undefined,
  refreshToken: string,
  retries = getRetryCount(store.getState()),
): Promise<ScopeToken> {
  const address = requireSecureAddress(url);
  return withRetries(
    retries,
    () => withProcessLog(REFRESH_TOKEN_TIVARA, (processName) => attempt(address, refreshToken, processName)),
    (failure) => failure !== FAILED,
  );
}

const findToken = (scope: string) => getAdditionalAccessTokens(store.getState()).find((token) => token.scope === scope);

async function renew(scope: string, url: string | undefined, refreshToken: string): Promise<void> {
  const token = await refreshAdditionalToken(url, refreshToken);
  // Drops the new token if the customer has signed out meanwhile: another one may have signed in.
  if (findToken(scope)?.refreshToken !== refreshToken) throw NOT_AVAILABLE;
  store.dispatch(refreshAdditionalAccessTokenSuccess({ scope, ...token }));
}

/**
 * The running renewals, by refresh token. A refresh token works only once, so all callers wait for the same renewal.
 */
const renewals = new Map<string, Promise<void>>();

/** Renews the scope's token if it's due. Rejects if there's no token to renew, or the renewal fails. */
export async function validateAdditionalAccessToken(scope: string): Promise<void> {
  const token = findToken(scope);
  const settings = config.getAdditionalAccessTokens(store.getState()).find((entry) => entry.scope === scope);
  if (!token || !settings) throw NOT_AVAILABLE;
  if (ageInSeconds(token.fetchTime) < (settings.refreshTokenAfter ?? 0)) return;

  const { refreshToken } = token;
  const renewal =
    renewals.get(refreshToken) ??
    renew(scope, settings.refreshAccessTokenApiUrl, refreshToken).finally(() => renewals.delete(refreshToken));
  renewals.set(refreshToken, renewal);
  await renewal;
}
