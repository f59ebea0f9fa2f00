// Requests in the customer's name, to the insurer's services.
import { delay } from "es-toolkit/promise/delay";
import { store } from "@/framework/store/storeIndex";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import { isFilled } from "@/framework/system/isFilled";
import { uuid } from "@/platform/crypto/uuid";
import type { Reply } from "@/platform/http/http";
import { getJovId, getToken, getTokens } from "./auth/authSelectors";
import { FETCH_WITH_TOKEN, logged, logger, statusOf } from "./auth/loginLog";
import { renewIfDue } from "./auth/refreshToken";
import { fetchWithTimeout, isTimeout, type TimedOptions } from "./fetchWithTimeout";
import { mergeHeaders } from "./headers";
import { getRetryCount } from "./requestSettings";
import { secureAddress } from "./secureAddress";
import { withRetries } from "./withRetries";

export interface FetchOptions extends Omit<TimedOptions, "body"> {
  /** A record is sent as JSON. */
  body?: string | object;
  /** In ms. After this time no further attempt begins. */
  within?: number;
}

export type BeforeFetch = (options: TimedOptions & { headers: Record<string, string> }) => unknown;
/** Gets the reply of a refused request, otherwise the error. True makes it the call's answer. */
export type JudgeFailure = (error: unknown, reply?: Reply) => boolean | Promise<boolean>;

interface Call {
  url: string;
  options: FetchOptions;
  onBeforeFetch: BeforeFetch;
  onError: JudgeFailure;
  /** Whose data the call carries. */
  customer: string;
  /** The token that the service took for an expired one. The call goes out again with another. */
  refused?: string;
}

type Outcome = { answer: Reply } | { refused: string };

/** How requests fail that nobody is signed in for. */
export const LOGGED_OUT = { code: 100, message: "user has logged out..." } as const;
const MAX_WAIT_SECONDS = 30;

/** A call must not go on in the name of the next customer. */
function checkCustomer({ customer }: Call): void {
  const state = store.getState();
  if (getTokens(state).length === 0 || getJovId(state) !== customer) throw LOGGED_OUT;
}

/** Fails with the renewal when there is no token that the call could be sent with. */
async function waitForToken(call: Call): Promise<string> {
  const findToken = () => {
    const token = getToken(store.getState());
    return token === call.refused ? "" : token;
  };
  await renewIfDue(!findToken());
  // A sign-in may be under way.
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

async function saysExpired(reply: Reply): Promise<boolean> {
  if (reply.status !== 401) return false;
  const body = await reply.json().catch(() => undefined);
  return /token expired/i.test(String((body as { exp?: unknown } | null | undefined)?.exp));
}

async function attempt(call: Call, token: string, processName: string): Promise<Outcome> {
  const { reply, error } = await send(call, token, processName);
  checkCustomer(call);
  if (reply) {
    const isCurrent = getTokens(store.getState()).includes(token);
    if (isCurrent && reply.status >= 200 && reply.status < 400) return { answer: reply };
    if (!call.refused && (await saysExpired(reply))) return { refused: token };
  }
  const failure = reply ?? error;
  if (await call.onError(error, reply)) return { answer: failure as Reply };
  throw failure;
}

function tryToAnswer(call: Call, chances: number): Promise<Outcome> {
  let token = "";
  const numbered = (left: number) =>
    logged(FETCH_WITH_TOKEN, async (processName) => {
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
  // Without a token nothing was sent, and its renewal has had retries of its own.
  const isFinal = (failure: unknown) => !token || failure === LOGGED_OUT || isTimeout(failure);
  return withRetries(chances, numbered, isFinal, call.options.within);
}

/**
 * Resolves with a reply of status 200 to 399, or with the failure that `onError` took for an answer. Rejects with
 * the last reply or error, with a text after a time-out, with the failure of the token's renewal, and with
 * `{code: 100}` when the customer has signed out.
 */
export async function duVirFetchWithToken(
  url: string,
  options: FetchOptions = {},
  onBeforeFetch: BeforeFetch = () => undefined,
  onError: JudgeFailure = () => false,
  chances = getRetryCount(store.getState()),
): Promise<Reply> {
  const customer = getJovId(store.getState());
  const call = { url: secureAddress(url), options, onBeforeFetch, onError, customer };
  const first = await tryToAnswer(call, chances);
  if ("answer" in first) return first.answer;
  const second = await tryToAnswer({ ...call, ...first }, chances);
  return (second as { answer: Reply }).answer;
}
