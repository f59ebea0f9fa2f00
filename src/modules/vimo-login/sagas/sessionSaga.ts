// What has to change with the signed-in customer outside the state: the request header with his id, the sign-in name
// that the sign-in page fills in for him, and the content that was chosen for him.
import { select, takeEvery } from "typed-redux-saga";
import { getJovId } from "@/net/auth/authSelectors";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { decodeToken } from "@/net/auth/tokenClaims";
import { setVimoHeaders } from "@/net/requestHeaders";
import { clearCache } from "@/platform/content";
import * as plainStore from "@/platform/plainStore";
import { quiet } from "@/platform/quiet";
import { isAuthReset } from "../reducers/authReducer";

/** The sign-in page stores the customer's wish, and reads the name. */
async function rememberLoginId(loginId: string): Promise<void> {
  const isWanted = (await plainStore.get("REMEMBER_ME_IS_CHECKED")) === "y";
  if (isWanted) await plainStore.set("REMEMBER_ME_PERSIST_LOGIN_ID", loginId);
  else await plainStore.remove("REMEMBER_ME_PERSIST_LOGIN_ID");
}

function signedIn({ payload }: ReturnType<typeof fetchAccessTokenSuccess>): void {
  const claims = decodeToken(payload?.token ?? "");
  if (!claims) return;
  setVimoHeaders({ jovId: claims.sub ?? "" });
  quiet(rememberLoginId(claims.loginId ?? ""));
}

function signedOut(): void {
  setVimoHeaders({ jovId: "" });
  clearCache();
}

export function* sessionSaga() {
  // After a launch the customer may still be signed in.
  setVimoHeaders({ jovId: yield* select(getJovId) });
  yield* takeEvery(fetchAccessTokenSuccess, signedIn);
  yield* takeEvery(isAuthReset, signedOut);
}
