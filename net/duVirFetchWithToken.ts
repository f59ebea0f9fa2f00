// Sends requests with the customer's token to the insurer's services.
import { delay } from "es-toolkit/promise/delay";
import { store } from "@/framework/store/storeIndex";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import { isFilled } from "@/framework/system/isFilled";
import { uuid } from "@/platform/crypto/uuid";
import type { Reply } from "@/platform/http/http";
import { getJovId, getToken, getTokens } from "./auth/authSelectors";
import { FETCH_WITH_TOKEN, logger, statusOf, withProcessLog } from "./auth/loginLog";
import { renewTokenIfDue } from "./auth/refreshToken";
import { fetchWithTimeout, isTimeout, type TimedOptions } from "./fetchWithTimeout";
import { mergeHeaders } from "./headers";
import { getRetryCount } from "./requestSettings";
import { requireSecureAddress } from "./requireSecureAddress";
import { withRetries } from "./withRetries";

export interface FetchOptions extends Omit<TimedOptions, "body"> {
  /** An object is sent as JSON. */
  body?: string | object;
  /** In ms. No further attempt begins after this time. */
  within?: number;
}

export type BeforeFetch = (options: TimedOptions & { headers: Record<string, string> }) => unknown;
/**
 * Called when a request fails, with the response if there's one, otherwise with the error. If it returns true, there's
 * no retry, and the call resolves with that response or error.
 */
export type AcceptFailure = (error: unknown, reply?: Reply) => boolean | Promise<boolean>;

interface Call {
  url: string;
  options: FetchOptions;
  onBeforeFetch: BeforeFetch;
  onError: AcceptFailure;
  /** The id of the customer whose data the call sends. */
  customer: string;
  /** The token that the service has rejected as expired. The call is repeated with a new one. */
  rejectedToken?: string;
}

type Outcome = { response: Reply } | { rejectedToken: string };

/** The error of requests while nobody is signed in. */
export const LOGGED_OUT = { code: 100, message: "user has logged out..." } as const;
const MAX_WAIT_SECONDS = 30;

/** Throws if the customer has signed out. A call must not continue in the name of the next customer. */
function checkCustomer({ customer }: Call): void {
  const state = store.getState();
  if (getTokens(state).length === 0 || getJovId(state) !== customer) throw LOGGED_OUT;
}

/**
 * Resolves with the customer's token. Rejects if there's no valid one and the renewal fails, if the customer has signed
 * out, or if no token arrives in time.
 */
async function waitForToken(call: Call): Promise<string> {
  const findToken = () => {
    const token = getToken(store.getState());
    return token === call.rejectedToken ? "" : token;
  };
  await renewTokenIfDue(!findToken());
  // A running sign-in may still bring a token.
  for (let seconds = 0; seconds <= MAX_WAIT_SECONDS; seconds += 1) {
    checkCustomer(call);
    const token = findToken();
    if (token) return token;
    await delay(1000);
  }
  throw `unable to refresh token for ${MAX_WAIT_SECONDS} seconds`;
}

function withToken({ body, within: _, ...options }: FetchOptions, token: string) {
  const headers = {
    Authorization: `Bearer ${token}`,
    "Cache-Control": "no-store",
    "Content-Type": "application/json",
    "X-Session-Id": getUUID(store.getState()),
    "x-jovhk-msgid": uuid(),
  };
  const content = typeof body === "string" ? body : JSON.stringify(body);
  return {
    ...options,
    method: options.method ?? "POST",
    headers: { ...mergeHeaders(headers, options.headers ?? {}) },
    ...(isFilled(body) && { body: content }),
  };
}

async function send(call: Call, token: string, processName: string): Promise<{ reply?: Reply; error?: unknown }> {
  try {
    const options = withToken(call.options, token);
    await call.onBeforeFetch(options);
    const reply = await fetchWithTimeout(call.url, options);
    const duration = logger.measure(processName);
    logger.debug(`fetch with token finish, statusCode: ${reply.status}, duration: ${duration}ms`, processName);
    return { reply };
  } catch (error) {
    return { error };
  }
}

async function isTokenExpired(reply: Reply): Promise<boolean> {
  if (reply.status !== 401) return false;
  const body = await reply.json().catch(() => undefined);
  return /token expired/i.test(String((body as { exp?: unknown } | null | undefined)?.exp));
}

async function attempt(call: Call, token: string, processName: string): Promise<Outcome> {
  const { reply, error } = await send(call, token, processName);
  checkCustomer(call);
  if (reply) {
    const isCurrent = getTokens(store.getState()).includes(token);
    if (isCurrent && reply.status >= 200 && reply.status < 400) return { response: reply };
    if (!call.rejectedToken && (await isTokenExpired(reply))) return { rejectedToken: token };
  }
  const failure = reply ?? error;
  if (await call.onError(error, reply)) return { response: failure as Reply };
  throw failure;
}

function callWithRetries(call: Call, retries: number): Promise<Outcome> {
  let token = "";
  const loggedAttempt = (left: number) =>
    withProcessLog(FETCH_WITH_TOKEN, async (processName) => {
      logger.debug(`fetch with token start. url: ${JSON.stringify(call.url)}`, processName);
      try {
        checkCustomer(call);
        token = "";
        token = await waitForToken(call);
        return await attempt(call, token, processName);
      } catch (failure) {
        const duration = logger.measure(processName);
        const result = `chance: ${left}, e: ${statusOf(failure)}, duration: ${duration}ms`;
        if (failure === LOGGED_OUT) logger.info("user has logged out", processName);
        else logger.debug(`fetch with token error, ${result}`, processName);
        throw failure;
      }
    });
  // Without a token, nothing was sent, and the token's renewal has had its own retries.
  const isFinal = (failure: unknown) => !token || failure === LOGGED_OUT || isTimeout(failure);
  return withRetries(retries, loggedAttempt, isFinal, call.options.within);
}

/**
 * Resolves with a response of status 200 to 399, or with a failure that `onError` has accepted. Rejects with the last
 * response or error, with a string after a timeout, with the error of the token's renewal, or with `{code: 100}` if the
 * customer has signed out.
 */
export async function duVirFetchWithToken(
  url: string,
  options: FetchOptions = {},
  onBeforeFetch: BeforeFetch = () => undefined,
  onError: AcceptFailure = () => false,
  retries = getRetryCount(store.getState()),
): Promise<Reply> {
  const customer = getJovId(store.getState());
  const call = { url: requireSecureAddress(url), options, onBeforeFetch, onError, customer };
  const first = await callWithRetries(call, retries);
  if ("response" in first) return first.response;
  const second = await callWithRetries({ ...call, ...first }, retries);
  return (second as { response: Reply }).response;
}
