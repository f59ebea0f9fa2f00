import { CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import * as selectors from "@/net/auth/authSelectors";
import * as actions from "@/net/auth/tokenActions";
import { getGuid, getLoginId } from "@/net/auth/tokenClaims";
import type { AuthState } from "../types";
import { AuthInitialState, authReducer } from "./authReducer";

const jwt = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.sig`;
const record = (token: string) => ({
  token,
  refreshToken: `refresh ${token}`,
  expiresIn: 900,
  refreshTokenExpiresIn: 9000,
  fetchTime: "2024-03-05T14:07:09+08:00",
});
const scope = (name: string, token: string) => ({ scope: name, token, expiresIn: 1, refreshToken: "", fetchTime: "" });
const run = (state: AuthState | undefined, ...all: { type: string }[]) => all.reduce(authReducer, state) as AuthState;
const root = (auth?: AuthState) => ({ persistedReducer: { auth } }) as RootState;

const token = jwt({ sub: "顧客 1?>", loginId: "ann" });
const signedIn = run(undefined, actions.fetchAccessTokenSuccess(record(token)));

test("a sign-in keeps the token and the customer's id", () => {
  expect(signedIn).toMatchObject({ ...record(token), tokens: [token], jovId: "顧客 1?>" });
  expect(getGuid(root(signedIn))).toBe("顧客 1?>");
  expect(getLoginId(root(signedIn))).toBe("ann");
  expect(run(signedIn, actions.fetchAccessTokenSuccess(record("no token")))).toMatchObject({
    token: "no token",
    jovId: "",
  });
});

test("renewals keep the customer and the last five tokens", () => {
  const renewed = run(signedIn, ...["1", "2", "3", "4", "5"].map((name) => actions.refreshTokenSuccess(record(name))));
  expect(renewed).toMatchObject({ tokens: ["1", "2", "3", "4", "5"], token: "5", jovId: "顧客 1?>" });
  expect(run(renewed, actions.refreshTokenSuccess(record("")))).toBe(renewed);
  expect(run(renewed, actions.fetchAccessTokenSuccess(record("6"))).tokens).toEqual(["6"]);
});

test("during a renewal of an expired token the customer stays signed in", () => {
  const expired = run(signedIn, actions.removeExpiredToken());
  expect(expired).toMatchObject({ token: "", tokens: [token] });
  expect(selectors.getIsLogin(root(expired))).toBe(true);
});

test("tokens of further scopes", () => {
  const both = run(signedIn, actions.fetchAdditionalAccessTokenSuccess([scope("a", "1"), scope("b", "1")]));
  expect(run(both, actions.fetchAdditionalAccessTokenSuccess([]))).toBe(both);
  const renewed = run(both, actions.refreshAdditionalAccessTokenSuccess(scope("a", "2")));
  expect(renewed.additionalAccessTokens).toEqual([scope("b", "1"), scope("a", "2")]);
});

test.each([
  [SIGN_OUT, true],
  [CLEAR_PERSISTED_DATA_FOR_REINSTALL, false],
])("%s leaves nothing of the customer", (type, isRequestedOSBioAuth) => {
  const before = { ...signedIn, isRequestedOSBioAuth: true, localAuth: { ...signedIn.localAuth, passcodeHash: "x" } };
  const after = run(before, { type });
  expect(after).toEqual({ ...AuthInitialState, isLogout: undefined, isRequestedOSBioAuth });
  expect(selectors.getIsLogin(root(after))).toBe(false);
  // Null and 0 are what the state says, not something missing.
  expect([selectors.getTokenFetchTime(root(after)), selectors.getTokenExpireIn(root(after))]).toEqual([null, 0]);
});

test("selectors without the feature", () => {
  expect([selectors.getTokenFetchTime(root()), selectors.getTokenExpireIn(root()), selectors.getIsLogin({})]).toEqual([
    "2000-01-01T01:01:01Z",
    900,
    false,
  ]);
  expect(selectors.getTokens({})).toBe(selectors.getTokens(root()));
});
