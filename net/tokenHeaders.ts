import { store } from "@/framework/store/storeIndex";
import { uuidV1 } from "@/platform/crypto/uuid";
import { getToken } from "./auth/authSelectors";
import { renewIfDue } from "./auth/refreshToken";

/**
 * For what `duVirFetchWithToken` can't send, such as files. The customer may have read or written for longer than the
 * token holds, so it's renewed first. Nothing when there is none.
 */
export async function tokenHeaders(): Promise<Record<string, string> | undefined> {
  await renewIfDue().catch(() => undefined);
  const token = getToken(store.getState());
  return token ? { Authorization: `Bearer ${token}`, "x-jovhk-msgid": uuidV1() } : undefined;
}
