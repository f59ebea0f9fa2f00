// For tests of what asks the insurer's services in the customer's name, where the sandbox hasn't the answers: somebody
// has signed in, and the test itself answers.
//
//   beforeEach(() => playServices((url, { method }) => Response.json({ url, method })));
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { simulate } from "@/platform/simulator";
import { registerPersistedReducer } from "@/src/modules/vimo-login/persistedReducer";

interface ServiceRequest {
  method: string;
  headers: Record<string, string>;
  /** "" when there is none. */
  body: string;
}
export type Service = (url: string, request: ServiceRequest) => Response | Promise<Response>;

/** Somebody has signed in, with a token that no service gave. */
export function holdToken(jovId = "A12345678"): void {
  registerPersistedReducer();
  reducerRegistry.replaceReducers();
  const token = `.${btoa(JSON.stringify({ sub: jovId }))}.`;
  const lifetime = { expiresIn: 900, refreshTokenExpiresIn: 900, fetchTime: new Date().toISOString() };
  store.dispatch(fetchAccessTokenSuccess({ token, refreshToken: "refresh", ...lifetime }));
}

/** Comes before the workflows that a sign-in sets off. What fails is tried a second time, at once. */
export function playServices(answer: Service): void {
  reducerRegistry.register("system", "config", () => ({ fetchRetryCount: 1, fetchRetryDelay: [0] }));
  holdToken();
  const fetch = async (url: unknown, { method = "GET", headers, body }: RequestInit = {}) =>
    answer(String(url), { method, headers: headers as Record<string, string>, body: String(body ?? "") });
  simulate({ http: { fetch } });
}

/** The app's steps get their turns, however long they take on a busy machine. */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 30; turn += 1) await new Promise((resolve) => setTimeout(resolve));
}
