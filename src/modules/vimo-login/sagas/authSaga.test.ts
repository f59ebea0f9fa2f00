import { APP_START_COMPLETED, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { getVimoHeaders } from "@/net/requestHeaders";
import { calls } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import { checkForceLogout } from "@/src/shared/customer/actions/permissionActions";
import { updateForceLogoutFlag, updateIsNoAlertFlag } from "@/src/shared/identity/actions/authActions";
import { registerPersistedReducer } from "../persistedReducer";
import { authSaga } from "./authSaga";

const soon = () => new Promise((resolve) => setTimeout(resolve, 0));
const sent: unknown[][] = [];

beforeEach(() => {
  resetForTests();
  sent.length = 0;
  registerPersistedReducer();
  const settings = {
    reloginDialogDeepLink: "vimo-customer-profile/relogin-dialog",
    profileModal: { logoutPopupTitle: "Log in again", logoutPopupText: "Your password has changed." },
  };
  reducerRegistry.register("vimo-customer-profile", "config", () => settings);
  reducerRegistry.replaceReducers();
  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push([action.type, (action as { payload?: unknown }).payload]);
    return dispatch(action);
  });
  sagaRegistry.register("vimo-login", "auth", authSaga);
});
afterEach(() => jest.restoreAllMocks());

test("a required sign-out happens once, at the next start, and an alert shows the reason", () => {
  store.dispatch({ type: APP_START_COMPLETED });
  store.dispatch(updateForceLogoutFlag(true));
  store.dispatch({ type: APP_START_COMPLETED });
  store.dispatch({ type: APP_START_COMPLETED });
  expect(sent.filter(([type]) => type === SIGN_OUT_START)).toEqual([[SIGN_OUT_START, true]]);
  expect(calls("dialogs").map(({ args }) => args[0])).toMatchObject([
    { title: "Log in again", message: "Your password has changed." },
  ]);
});

test("only customers who have to sign in again are asked to", () => {
  store.dispatch(checkForceLogout());
  expect(calls("links")).toEqual([]);
  store.dispatch(updateForceLogoutFlag(true));
  store.dispatch(updateIsNoAlertFlag(true));
  store.dispatch(checkForceLogout());
  const [link] = calls("links");
  expect(link?.args[0]).toBe("vivuzizersit://vimo-customer-profile/relogin-dialog?isNoAlert=true");
});

const token = `e30.${Buffer.from(JSON.stringify({ sub: "JOV1", loginId: "ann" })).toString("base64url")}.x`;

test.each([
  ["y", "ann"],
  ["n", null],
])("with the sign-in page's choice %j to remember the name, the stored name is %j", async (wish, name) => {
  await plainStore.set("REMEMBER_ME_IS_CHECKED", wish);
  await plainStore.set("REMEMBER_ME_PERSIST_LOGIN_ID", "somebody before");
  const lifetimes = { expiresIn: 900, refreshTokenExpiresIn: 900 };
  store.dispatch(fetchAccessTokenSuccess({ token, refreshToken: "r", fetchTime: "", ...lifetimes }));
  await soon();
  expect(await plainStore.get("REMEMBER_ME_PERSIST_LOGIN_ID")).toBe(name);
  expect(getVimoHeaders().jovId).toBe("JOV1");
  store.dispatch({ type: SIGN_OUT });
  expect(getVimoHeaders().jovId).toBe("");
});
