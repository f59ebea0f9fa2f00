// Updates what depends on the signed-in customer outside the state: the request header with their id, and the login
// name that the sign-in page fills in.
import { select, takeEvery } from "typed-redux-saga";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { getJovId } from "@/net/auth/authSelectors";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { decodeToken } from "@/net/auth/tokenClaims";
import { setVimoHeaders } from "@/net/requestHeaders";
import { markHandled } from "@/platform/markHandled";
import { rememberLoginName } from "@/src/shared/identity/loginName";
import { isAuthReset } from "../reducers/authReducer";

function signedIn({ payload }: ReturnType<typeof fetchAccessTokenSuccess>): void {
  const claims = decodeToken(payload?.token ?? "");
  if (!claims?.sub) warnDevelopers("The access token has no customer id. It must be a JWT with the id as sub");
  if (!claims) return;
  setVimoHeaders({ jovId: claims.sub ?? "" });
  markHandled(rememberLoginName(claims.loginId ?? ""));
}

function signedOut(): void {
  setVimoHeaders({ jovId: "" });
}

export function* sessionSaga() {
  // After a launch the customer may still be signed in.
  setVimoHeaders({ jovId: yield* select(getJovId) });
  yield* takeEvery(fetchAccessTokenSuccess, signedIn);
  yield* takeEvery(isAuthReset, signedOut);
}
