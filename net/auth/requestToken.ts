// Exchanges the codes of a sign-in for tokens. The token of the main scope completes the sign-in, those of the
// additional scopes follow later.
import { store } from "@/framework/store/storeIndex";
import { markHandled } from "@/platform/markHandled";
import { isSecureAddress } from "../isTrustedAddress";
import { getRetryCount } from "../requestSettings";
import { requireSecureAddress } from "../requireSecureAddress";
import { serializeError } from "../serializeError";
import { MAX_WAIT_MS, withRetries } from "../withRetries";
import { getAdditionalAccessTokens, getTokens } from "./authSelectors";
import * as config from "./loginConfigSelectors";
import { fetchAccessTokenFailure, fetchAccessTokenSuccess, fetchAdditionalAccessTokenSuccess } from "./tokenActions";
import { tokenRequestInFlight, trackTokenRequest } from "./tokenRequestInFlight";
import { fetchToken, readToken } from "./tokenService";

type Codes = Readonly<Record<string, string>>;

interface SignIn {
  code: string;
  /** The codes of the additional scopes, by scope. */
  additionalCodes: Codes;
  /** Returns false once the customer has left the sign-in. Its tokens and its failure are ignored then. */
  isOpen(): boolean;
}

/**
 * Requests and stores the token of an additional scope, unless the customer has signed out meanwhile. `signIn` is the
 * first access token of their sign-in.
 */
async function exchangeAdditionalCode(scope: string, url: string, code: string, signIn: string): Promise<void> {
  const isOver = () => !getTokens(store.getState()).includes(signIn);
  await withRetries(getRetryCount(store.getState()), async () => {
    if (isOver()) return;
    const reply = await fetchToken(url, code);
    // With a status above 500, the service hasn't processed the code, so a retry can succeed.
    if (reply.status > 500) throw reply;
    if (reply.status !== 200) return;
    const { refreshTokenExpiresIn: _, ...token } = await readToken(reply);
    if (isOver()) return;
    const others = getAdditionalAccessTokens(store.getState()).filter((other) => other.scope !== scope);
    store.dispatch(fetchAdditionalAccessTokenSuccess([...others, { scope, ...token }]));
  });
}

/** Skips scopes whose address isn't secure. */
function exchangeAdditionalCodes(codes: Codes, signIn: string): void {
  const scopes = config.getAdditionalAccessTokens(store.getState());
  for (const [scope, code] of Object.entries(codes)) {
    const url = scopes.find((entry) => entry.scope === scope)?.requestAccessTokenApiUrl ?? "";
    if (isSecureAddress(url)) markHandled(exchangeAdditionalCode(scope, url, code, signIn));
  }
}

async function exchange(url: string, { code, additionalCodes, isOpen }: SignIn): Promise<void> {
  const reply = await fetchToken(url, code);
  if (!isOpen()) return;
  if (reply.status === 200) {
    const record = await readToken(reply);
    store.dispatch(fetchAccessTokenSuccess(record));
    exchangeAdditionalCodes(additionalCodes, record.token);
    return;
  }
  // With status 500, the service has processed the code and failed, so a retry would fail, too.
  if (reply.status !== 500) throw reply;
  setTimeout(() => store.dispatch(fetchAccessTokenFailure(serializeError(reply))), 500);
}

/** Exchanges the code after any running renewal has ended, so that the sign-in's newer tokens are stored last. */
async function exchangeAfterRenewal(url: string, signIn: SignIn): Promise<void> {
  for (let other = tokenRequestInFlight(); other?.kind === "renewal"; other = tokenRequestInFlight()) await other.end;
  await trackTokenRequest("exchange", () => exchange(url, signIn));
}

/** Dispatches the tokens, or the failure, as actions. Waits only for the main scope's token. */
export async function requestToken(code: string, additionalCodes: Codes = {}, isOpen = () => true): Promise<void> {
  try {
    const url = requireSecureAddress(config.getRequestAccessTokenApiUrl(store.getState()));
    const attempt = () => exchangeAfterRenewal(url, { code, additionalCodes, isOpen });
    await withRetries(getRetryCount(store.getState()), attempt, () => !isOpen(), MAX_WAIT_MS);
  } catch (failure) {
    if (isOpen()) store.dispatch(fetchAccessTokenFailure(serializeError(failure)));
    throw failure;
  }
}
