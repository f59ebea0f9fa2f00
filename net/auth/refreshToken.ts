// Renews the customer's token.
import { delay } from "es-toolkit/promise/delay";
import { persistor, store } from "@/framework/store/storeIndex";
import { markHandled } from "@/platform/markHandled";
import { getRetryCount } from "../requestSettings";
import { requireSecureAddress } from "../requireSecureAddress";
import { withRetries } from "../withRetries";
import { getRefreshToken, getToken } from "./authSelectors";
import { getRefreshAccessTokenApiUrl } from "./loginConfigSelectors";
import { logger, REFRESH_TOKEN, statusOf, withProcessLog } from "./loginLog";
import { refreshTokenFailure } from "./refreshTokenFailure";
import { refreshTokenSuccess, removeExpiredToken } from "./tokenActions";
import { isTokenValid, tokenExpired, tokenRefreshRequired } from "./tokenAge";
import { tokenRequestInFlight, trackTokenRequest } from "./tokenRequestInFlight";
import { fetchToken, isForceLogoutRequired, readToken } from "./tokenService";

/** The running renewal, with its retries. */
let renewal: Promise<void> | undefined;

/**
 * The refresh token whose last renewal failed without a refusal, for example after a timeout. It works only once, and
 * the service may have used it up. So if the service refuses it later, the customer stays signed in while the access
 * token still works.
 */
let possiblyUsed = "";

/** The access token that a service has rejected as expired, even if it's valid by the phone's clock. */
let rejected = "";

/** Returns true if the current token still works, so that the customer can finish what they are doing. */
const isUsable = () => isTokenValid() && getToken(store.getState()) !== rejected;

/**
 * Returns false if the customer has signed out since the renewal began. The renewal's result must then be ignored,
 * because another customer may have signed in.
 */
const isCurrent = (refreshToken: string) => getRefreshToken(store.getState()) === refreshToken;

async function request(url: string, refreshToken: string, processName: string): Promise<void> {
  if (tokenExpired()) store.dispatch(removeExpiredToken());
  logger.info(`Fetch refresh token - Vimo app start, url: ${url}`, processName);
  const reply = await fetchToken(url, refreshToken);
  const { status } = reply;
  const duration = logger.measure(processName);
  logger.info(`Fetch refresh token - Vimo app finish, statusCode: ${status}, duration: ${duration}ms`, processName);

  const record = status === 200 ? await readToken(reply, refreshToken) : undefined;
  // Other errors may be temporary.
  const endsSession = !record && (await isForceLogoutRequired(reply));
  if (!isCurrent(refreshToken)) return;
  if (record) {
    store.dispatch(refreshTokenSuccess(record));
    // The old refresh token no longer works. If the system killed the app before the new one is saved, the customer
    // would be signed out.
    await persistor()?.flush();
    return;
  }
  if (endsSession && !(refreshToken === possiblyUsed && isUsable())) markHandled(refreshTokenFailure());
  throw reply;
}

async function renew(retries: number): Promise<void> {
  const url = requireSecureAddress(getRefreshAccessTokenApiUrl(store.getState()));
  const refreshToken = getRefreshToken(store.getState());
  if (!refreshToken) throw new Error("Nobody is signed in");

  const attempt = (left: number) =>
    withProcessLog(REFRESH_TOKEN, async (processName) => {
      if (tokenRequestInFlight() || !isCurrent(refreshToken)) return;
      try {
        await trackTokenRequest("renewal", () => request(url, refreshToken, processName));
      } catch (failure) {
        if (!(await isForceLogoutRequired(failure))) possiblyUsed = refreshToken;
        const duration = logger.measure(processName);
        const message = `Fetch refresh token - Vimo app error, chance: ${left}, e: ${statusOf(failure)}, duration: ${duration}ms`;
        logger.error(message, processName);
        throw failure;
      }
    });
  await withRetries(retries, attempt, isForceLogoutRequired);
}

/** Renews the customer's token, even if it isn't due. Resolves at once if another renewal or a sign-in is running. */
export function refreshToken(retries = getRetryCount(store.getState())): Promise<void> {
  if (renewal || tokenRequestInFlight()) return Promise.resolve();
  renewal = markHandled(
    renew(retries).finally(() => {
      renewal = undefined;
    }),
  );
  return renewal;
}

const SHORT_WAIT_MS = 3000;

/** Waits for a renewal, but not for long, and ignores its failure. Use it while the old token is still valid. */
export async function waitBriefly(attempt: Promise<unknown>): Promise<void> {
  await Promise.race([attempt.catch(() => undefined), delay(SHORT_WAIT_MS)]);
}

/** Resolves when the running renewal ends. Rejects if it fails. */
export async function whenRenewalEnds(): Promise<void> {
  await renewal;
}

/**
 * Renews the customer's token if it's due. Call this before each request with the token. Rejects if there's no valid
 * token and the renewal fails. `isRefused` means that a service has rejected the stored token as expired.
 */
export async function renewTokenIfDue(isRefused = false): Promise<void> {
  if (isRefused) rejected = getToken(store.getState());
  if (isRefused || !isTokenValid()) {
    await refreshToken();
    await whenRenewalEnds();
  } else if (tokenRefreshRequired()) {
    await waitBriefly(refreshToken(0));
  }
}
