import { store } from "@/framework/store/storeIndex";
import { uuidV1 } from "@/platform/crypto/uuid";
import { getToken } from "./auth/authSelectors";
import { renewTokenIfDue } from "./auth/refreshToken";

/**
 * Resolves with headers that contain the customer's token, for requests that `duVirFetchWithToken` can't send, such as
 * downloads. Renews the token first if it's due, since it may have expired while the customer was reading or writing.
 * Resolves with undefined if there's none.
 */
export async function tokenHeaders(): Promise<Record<string, string> | undefined> {
  await renewTokenIfDue().catch(() => undefined);
  const token = getToken(store.getState());
  return token ? { Authorization: `Bearer ${token}`, "x-jovhk-msgid": uuidV1() } : undefined;
}
