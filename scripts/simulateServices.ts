// For tests of requests with the customer's token, if the sandbox has no such responses. Signs a customer in, and lets
// the test itself respond:
//
//   beforeEach(() => simulateServices((url, { method }) => Response.json({ url, method })));
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { simulate } from "@/platform/simulator";
import { registerPersistedReducer } from "@/src/modules/vimo-login/persistedReducer";

interface ServiceRequest {
  method: string;
  headers: Record<string, string>;
  /** "" if there's none. */
  body: string;
}
export type Service = (url: string, request: ServiceRequest) => Response | Promise<Response>;

/** Signs a customer in with a made-up token. */
export function signInWithFakeToken(jovId = "A12345678"): void {
  registerPersistedReducer();
  reducerRegistry.replaceReducers();
  const token = `.${btoa(JSON.stringify({ sub: jovId }))}.`;
  const lifetime = { expiresIn: 900, refreshTokenExpiresIn: 900, fetchTime: new Date().toISOString() };
  store.dispatch(fetchAccessTokenSuccess({ token, refreshToken: "refresh", ...lifetime }));
}

/**
 * Signs a customer in, and lets `answer` respond to all requests. Call it before you start sagas that react to a
 * sign-in. The app repeats failed requests once, without a pause.
 */
export function simulateServices(answer: Service): void {
  reducerRegistry.register("system", "config", () => ({ fetchRetryCount: 1, fetchRetryDelay: [0] }));
  signInWithFakeToken();
  const fetch = async (url: unknown, { method = "GET", headers, body }: RequestInit = {}) =>
    answer(String(url), { method, headers: headers as Record<string, string>, body: String(body ?? "") });
  simulate({ http: { fetch } });
}

/** Gives the app enough turns for its next steps, even if they take long on a busy machine. */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 30; turn += 1) await new Promise((resolve) => setTimeout(resolve));
}
