// Renews the customer's token.
import { delay } from "es-toolkit/promise/delay";
import { persistor, store } from "@/framework/store/storeIndex";
import { markHandled } from "@/platform/markHandled";
import { getRetryCount } from "../requestSettings";
import { secureAddress } from "../secureAddress";
import { withRetries } from "../withRetries";
import { getRefreshToken, getToken } from "./authSelectors";
import { getRefreshAccessTokenApiUrl } from "./loginConfigSelectors";
import { logged, logger, REFRESH_TOKEN, statusOf } from "./loginLog";
import { refreshTokenFailure } from "./refreshTokenFailure";
import { refreshTokenSuccess, removeExpiredToken } from "./tokenActions";
import { isTokenValid, tokenExpired, tokenRefreshRequired } from "./tokenAge";
import { asTokenRequest, tokenRequestInFlight } from "./tokenRequestInFlight";
import { askForToken, isForceLogoutRequired, readToken } from "./tokenService";

/** The renewal under way, with its retries. */
let renewal: Promise<void> | undefined;

/** The refresh token whose last use got no answer. The service may have used it up, and refuses it from then on. */
let doubtful = "";

/** The token that a service took for expired, whatever the clock says. */
let refused = "";

/** With such a token the customer can still finish what he is doing. */
const isUsable = () => isTokenValid() && getToken(store.getState()) !== refused;

/** Somebody may have signed out, or in again, since the renewal began. What it brings is nobody's then. */
const isHeld = (refreshToken: string) => getRefreshToken(store.getState()) === refreshToken;

async function request(url: string, refreshToken: string, processName: string): Promise<void> {
  if (tokenExpired()) store.dispatch(removeExpiredToken());
  logger.info(`Fetch refresh token - Vimo app start, url: ${url}`, processName);
  const reply = await askForToken(url, refreshToken);
  const { status } = reply;
  const duration = logger.measure(processName);
  logger.info(`Fetch refresh token - Vimo app finish, statusCode: ${status}, duration: ${duration}ms`, processName);

  const record = status === 200 ? await readToken(reply, refreshToken) : undefined;
  // Whatever else the service answers may be a minute's trouble.
  const endsSession = !record && (await isForceLogoutRequired(reply));
  if (!isHeld(refreshToken)) return;
  if (record) {
    store.dispatch(refreshTokenSuccess(record));
    // The old refresh token is worthless now: a killed app must find the new one.
    await persistor()?.flush();
    return;
  }
  if (endsSession && !(refreshToken === doubtful && isUsable())) markHandled(refreshTokenFailure());
  throw reply;
}

async function renew(chances: number): Promise<void> {
  const url = secureAddress(getRefreshAccessTokenApiUrl(store.getState()));
  const refreshToken = getRefreshToken(store.getState());
  if (!refreshToken) throw new Error("Nobody is signed in");

  const attempt = (left: number) =>
    logged(REFRESH_TOKEN, async (processName) => {
      if (tokenRequestInFlight() || !isHeld(refreshToken)) return;
      try {
        await asTokenRequest("renewal", () => request(url, refreshToken, processName));
      } catch (failure) {
        if (!(await isForceLogoutRequired(failure))) doubtful = refreshToken;
        const duration = logger.measure(processName);
        const message = `Fetch refresh token - Vimo app error, chance: ${left}, e: ${statusOf(failure)}, duration: ${duration}ms`;
        logger.error(message, processName);
        throw failure;
      }
    });
  await withRetries(chances, attempt, isForceLogoutRequired);
}

/** Completes at once while another renewal or a sign-in is under way. */
export function refreshToken(chances = getRetryCount(store.getState())): Promise<void> {
  if (renewal || tokenRequestInFlight()) return Promise.resolve();
  renewal = markHandled(
    renew(chances).finally(() => {
      renewal = undefined;
    }),
  );
  return renewal;
}

/** In ms. */
const SHORT_WAIT = 3000;

/** For those who have a token that still holds: they don't wait long for its successor, and do without one. */
export async function briefly(attempt: Promise<unknown>): Promise<void> {
  await Promise.race([attempt.catch(() => undefined), delay(SHORT_WAIT)]);
}

/** The end of the renewal under way. Rejects when that fails. */
export async function renewalEnd(): Promise<void> {
  await renewal;
}

/**
 * Before a token is sent. Rejects when there's none that holds, and none can be had. `isRefused`: a service takes the
 * stored one for expired.
 */
export async function renewIfDue(isRefused = false): Promise<void> {
  if (isRefused) refused = getToken(store.getState());
  if (isRefused || !isTokenValid()) {
    await refreshToken();
    await renewalEnd();
  } else if (tokenRefreshRequired()) {
    await briefly(refreshToken(0));
  }
}
