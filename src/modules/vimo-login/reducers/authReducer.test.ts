import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "@/framework/actionTypes";
import type { Action, RootState } from "@/framework/state";
import * as selectors from "@/net/auth/authSelectors";
import * as actions from "@/net/auth/tokenActions";
import { getGuid, getLoginId } from "@/net/auth/tokenClaims";
import * as auth from "@/src/shared/identity/actions/authActions";
import type { AuthState } from "@/src/shared/identity/types";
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

test("a sign-in stores the token and the customer's id", () => {
  expect(signedIn).toMatchObject({ ...record(token), tokens: [token], jovId: "顧客 1?>" });
  expect(getGuid(root(signedIn))).toBe("顧客 1?>");
  expect(getLoginId(root(signedIn))).toBe("ann");
  expect(run(signedIn, actions.fetchAccessTokenSuccess(record("no token")))).toMatchObject({
    token: "no token",
    jovId: "",
  });
});

test("token renewals keep the customer and the last five tokens", () => {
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

test("tokens of further scopes are stored, and replaced one by one", () => {
  const both = run(signedIn, actions.fetchAdditionalAccessTokenSuccess([scope("a", "1"), scope("b", "1")]));
  expect(run(both, actions.fetchAdditionalAccessTokenSuccess([]))).toBe(both);
  const renewed = run(both, actions.refreshAdditionalAccessTokenSuccess(scope("a", "2")));
  expect(renewed.additionalAccessTokens).toEqual([scope("b", "1"), scope("a", "2")]);
});

// ---- PIN, flags and data for the next start ----

const passcode = { passcodeHash: "h", passcodeSalt: "s" };
const none = { passcodeHash: "", passcodeSalt: "" };
const wrong = auth.localAuthPasscodeFailure();

test.each<[actions: Action[], localAuth: object]>([
  [[wrong, wrong], { ...none, failedCount: 2 }],
  [[auth.localAuthPasscodeSuccess(passcode), wrong], { ...passcode, failedCount: 1 }],
  [[auth.localAuthPasscodeSuccess(passcode), wrong, auth.localAuthPasscodeSuccess()], { ...passcode, failedCount: 0 }],
  [[auth.localAuthPasscodeSuccess(passcode), auth.updateAuthPasscode("")], { ...none, failedCount: 0 }],
])("the PIN's record is right after %j", (all, localAuth) => {
  expect(run(signedIn, ...all).localAuth).toEqual({ ...AuthInitialState.localAuth, ...localAuth });
});

test.each<[actions: Action[], patch: Partial<AuthState>]>([
  [[auth.cacheCmsProfile(["a"]), auth.cacheCmsProfile([])], { cmsProfile: ["a"] }],
  [[auth.cacheCmsProfile([{}] as never)], {}],
  [[auth.cacheServicingProfile(["a"]), auth.clearCacheServicingProfile()], { servicingProfile: null }],
  [[auth.cachePoliciesHash("1"), auth.cachePoliciesHash("")], { policiesHash: "1" }],
  [[auth.reloadPostLoginConfigRequest()], { reloadConfigState: 1 }],
  [[auth.reloadPostLoginConfigStart()], { reloadConfigState: 2 }],
  [[auth.reloadPostLoginConfigStart(), auth.reloadPostLoginConfigSuccess()], {}],
  [[auth.updateForceLogoutFlag(true), auth.updateIsNoAlertFlag(true)], { isForceLogout: true, isNoAlert: true }],
  [[actions.fetchAccessTokenFailure({ status: 500 }), auth.refreshTokenFailed(undefined)], { error: { status: 500 } }],
])("the state is right after %j", (all, patch) => {
  expect(run(signedIn, ...all)).toEqual({ ...signedIn, ...patch });
});

test("the same tags again don't change the state", () => {
  const tagged = run(signedIn, auth.cacheCmsProfile(["a", "b"]));
  expect(run(tagged, auth.cacheCmsProfile(["a", "b"]))).toBe(tagged);
});

test("the saved record has the customer's name, but no contact details or policies", () => {
  const profile = { englishName: "Ann", gender: "F", email: ["a@b.hk"], mobileNo: ["51234567"], mdmId: "1" };
  const consumerLogin = { profile: [profile, profile], policies: [{ policyNumber: "1" }], loginId: "ann", lobs: ["X"] };
  const kept = run(signedIn, auth.cacheConsumerLogin({ consumerLogin, deviceVersion: "5.2" })).consumerLogin;
  expect(kept).toMatchObject({ lobs: ["X"], policies: [], deviceVersion: "5.2", profile: [{ englishName: "Ann" }] });
  expect(JSON.stringify(kept)).not.toMatch(/a@b.hk|51234567|"1"|ann"/);
  expect(run(signedIn, auth.cacheConsumerLogin({}))).toBe(signedIn);
});

test("if another customer signs in, nothing is left of the last one", () => {
  const tokens = [scope("a", "1")];
  const known = run(
    signedIn,
    auth.cacheConsumerLogin({ deviceVersion: "5.2" }),
    auth.cacheCmsProfile(["a"]),
    actions.fetchAdditionalAccessTokenSuccess(tokens),
  );
  const again = run(known, actions.fetchAccessTokenSuccess(record(token)));
  expect([again.consumerLogin, again.cmsProfile, again.additionalAccessTokens]).toEqual([
    known.consumerLogin,
    ["a"],
    tokens,
  ]);
  const other = run(known, actions.fetchAccessTokenSuccess(record(jwt({ sub: "2" }))));
  expect([other.consumerLogin, other.cmsProfile, other.additionalAccessTokens]).toEqual([null, null, []]);
});

const choices = [auth.setLocalAuthMode("FACE_ID"), auth.setRequestBiometricPermissionTimestamp("2026-03-02T10:00:00Z")];

test("each sign-in resets the choice to log in by face", () => {
  const chosen = run(signedIn, auth.localAuthPasscodeSuccess(passcode), ...choices);
  expect(run(chosen, actions.refreshTokenSuccess(record("1"))).localAuth).toBe(chosen.localAuth);
  const again = run(chosen, actions.fetchAccessTokenSuccess(record(token)));
  expect(again.localAuth).toEqual({ ...AuthInitialState.localAuth, ...passcode });
});

test.each([auth.AUTH_SIGN_OUT, SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL])(
  "%s deletes everything of the customer's",
  (type) => {
    const after = run(signedIn, auth.localAuthPasscodeSuccess(passcode), ...choices, { type });
    expect(after).toEqual({ ...AuthInitialState, isLogout: undefined });
    expect(selectors.getIsLogin(root(after))).toBe(false);
    // These values come from the state. They aren't the selectors' defaults.
    expect([selectors.getTokenFetchTime(root(after)), selectors.getTokenExpireIn(root(after))]).toEqual([null, 0]);
  },
);

test("selectors return defaults if the feature isn't loaded", () => {
  expect([selectors.getTokenFetchTime(root()), selectors.getTokenExpireIn(root()), selectors.getIsLogin({})]).toEqual([
    "2000-01-01T01:01:01Z",
    900,
    false,
  ]);
  expect(selectors.getTokens({})).toBe(selectors.getTokens(root()));
});
