// Goes from the sign-in to the home screen, with the real store and sagas and the sandbox's services.
import { waitFor } from "@testing-library/react";
import * as types from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { bootstrap, navigate, pop } from "@/framework/navigation/navigationService";
import { actionRegistry, deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { persistor, store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";
import { getCachedPostLogin } from "@/framework/system/configCaches";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import { processDeeplink } from "@/framework/system/requests";
import { setDestination } from "@/framework/system/systemActions";
import { getIsUnlocked, getPassedPasscode, getPostLoginConfig } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { getVimoHeaders } from "@/net/requestHeaders";
import { frontScreen, frontScreenId } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import { connectSandbox, holdResponses, readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { appendServerConfig } from "@/src/modules/main/definition";
import { launch, prepare, sent, tabs, until, untilSent } from "@/src/modules/main/testApp";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";
import { REGISTER_PRIVILEGES_VIEWS } from "@/src/shared/offers/actions/myPrivilegesActions";
import {
  FETCH_POST_LOGIN_CONFIG_ERROR,
  FETCH_USER_CONFIG_FAILURE,
  FETCH_USER_CONFIG_SUCCESS,
} from "./actions/userActions";
import { createPasscode, HOME, lock, signIn, simulateHostedSignIn, soon, unlock } from "./testSession";

type Fault = Omit<Parameters<typeof simulateFault>[0], "route">;
interface Request {
  path: string;
  headers: Record<string, string>;
}

const USER_CONFIG = "/api/user-config";

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
  await launch();
});
afterEach(() => jest.restoreAllMocks());

const homeScreen = () => screenRegistry.getScreenByModuleScreen("vimo-home-revamp", "home");
const requests = async (path = USER_CONFIG) =>
  ((await readSandbox("/sandbox/requests")) as Request[]).filter((request) => request.path === path);

test("a customer signs in and reaches the home screen", async () => {
  await signIn();
  await untilSent(FETCH_USER_CONFIG_SUCCESS);
  const [request] = await requests();
  expect(request?.headers).toMatchObject({
    "x-jov-app-config-version": "0.0.0",
    "x-jov-policy-fetch-time": "0000-01-01T00:00:00Z",
  });
  expect(getVimoHeaders().jovId).toBe("JOV1000001");

  await createPasscode();
  await until(HOME);
  expect(sent(types.START_APP_FAILURE)).toEqual([]);
  // The customer's record must not be in the copy, because anybody who opens the phone can read it.
  const copy = await getCachedPostLogin();
  expect([copy?.isCache, copy?.consumerLogin]).toEqual([true, {}]);
});

test("if the codes can't be exchanged, the customer sees a message and the before-login screen", async () => {
  await simulateFault({ route: "/api/tokens/vimo/exchange", status: 500 });
  simulate({ dialogs: { alert: 0 } });
  await simulateHostedSignIn();
  await until("system/beforeLogin");
  expect(getIsLogin(store.getState())).toBe(false);
  const messages = calls("dialogs").map(({ args: [dialog] }) => (dialog as { message: string }).message);
  expect(messages).toEqual(["We couldn't sign you in. Please try again."]);
});

// ---- responses of the user configuration service ----

async function retryWithoutFault(): Promise<void> {
  await until("app-start-failure/home");
  await simulateFault({ route: USER_CONFIG });
  store.dispatch(appStart());
}

test.each<[reply: string, fault: Fault]>([
  ["status 500", { status: 500 }],
  ["status 502 and HTML", { status: 502, body: "<h1>Bad gateway</h1>" }],
  ["status 403 without a reason", { status: 403, body: { response: {} } }],
  ["HTML", { body: "<h1>Sorry</h1>" }],
  ["an empty object", { body: {} }],
  ["no features", { body: { moduleConfig: { version: "1", modules: {} } } }],
  [
    "only unknown screens",
    { body: { moduleConfig: { version: "1", entryPoint: { module: "gone" }, modules: { gone: {} } } } },
  ],
])("if the configuration request ends with %s, the start-failure screen opens, and Retry works", async (_, fault) => {
  await simulateFault({ route: USER_CONFIG, ...fault });
  await signIn();
  await createPasscode();
  await retryWithoutFault();
  await until("system/beforeLogin");
  await unlock();
  await until(HOME);
});

test("a configuration without a version still works after a lock", async () => {
  const modules = { "vimo-login": {}, "vimo-home-revamp": tabs("home") };
  const entryPoint = { module: "vimo-home-revamp", screen: "home" };
  await simulateFault({ route: USER_CONFIG, body: { moduleConfig: { entryPoint, modules } } });
  await signIn();
  await createPasscode();
  await until(HOME);
  store.dispatch({ type: types.CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
  await lock();
  await unlock();
  await until(HOME);
});

test.each<[what: string, routes: string[]]>([
  ["a late configuration", [USER_CONFIG]],
  ["late terms and a late configuration", ["/api/customer-state", USER_CONFIG]],
])("with %s, the start-failure screen appears before the home screen, and the lock works", async (_what, routes) => {
  const release = routes.map(holdResponses).at(-1);
  await signIn();
  await until("vimo-login/passcode");
  store.dispatch(appendServerConfig({ fetchConnectionTimeout: 30 }));
  jest.useFakeTimers({ advanceTimers: true });
  // A customer who takes their time to create the PIN isn't interrupted.
  await jest.advanceTimersByTimeAsync(40_000);
  await createPasscode();
  await jest.advanceTimersByTimeAsync(14_000);
  expect(frontScreen()?.name).toBe("vimo-login/passcode");
  await jest.advanceTimersByTimeAsync(1500);
  jest.useRealTimers();
  await until("app-start-failure/home");
  release?.();
  await until(HOME);
  await lock();
});

test("if anything throws after the PIN, the start-failure screen replaces the PIN screen", async () => {
  await signIn();
  await until("vimo-login/passcode");
  actionRegistry.registerAll({
    // biome-ignore lint/correctness/useYield: simulates terms that can't be read
    *askForTerms() {
      throw new TypeError("terms.every is not a function");
    },
  });
  await createPasscode();
  await until("app-start-failure/home");
});

test("a refused customer sees the reason at once", async () => {
  await signIn("lee.siuming");
  await soon();
  const [link, ...others] = calls("links").map(({ args }) => String(args[0]));
  expect(deepLinkParse(link)).toMatchObject({
    host: "vimo-login",
    pathname: "/loginFailureWebview",
    query: { url: expect.stringContaining("/en/iam-fe/vimo/login-fail/ACCOUNT_SUSPENDED") },
  });
  expect([others, sent(types.START_APP_FAILURE), sent(FETCH_USER_CONFIG_FAILURE)]).toEqual([[], [], []]);
  expect(await requests()).toHaveLength(1);
  // The PIN screen must be closed: it would ask for the terms next.
  await until("system/beforeLogin");
});

/** Simulates that Android launches the app again in the same process. */
function relaunch(): void {
  simulate({ device: { os: "android" } });
  bootstrap();
}

test.each([
  ["signs out", () => store.dispatch(signOut())],
  ["launches the app again", relaunch],
])("a customer who %s while their configuration loads is signed out, and it isn't stored", async (_way, depart) => {
  await simulateFault({ route: USER_CONFIG, delay: 100 });
  await signIn();
  depart();
  await until("system/beforeLogin");
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(sent(types.START_APP_FAILURE)).toEqual([]);
  expect([getPostLoginConfig(store.getState()), await getCachedPostLogin()]).toEqual([{}, null]);
  // The next person must not be able to complete the interrupted sign-in.
  expect([getVimoHeaders().jovId, getIsLogin(store.getState())]).toEqual(["", false]);
});

// ---- the copy on the device ----

test.each<[reply: string, patch: Fault, roots: number]>([
  ["has a new version", { delay: 100 }, 2],
  ["fails to load", { delay: 100, status: 403 }, 1],
])(
  "an unlocked app starts from the copy on the device, even if the next configuration %s",
  async (_reply, fault, roots) => {
    await signIn();
    await createPasscode();
    await until(HOME);
    const { moduleConfig, consumerLogin } = getPostLoginConfig(store.getState());
    const body = { consumerLogin, moduleConfig: { ...moduleConfig, version: "customer.2" } };
    await lock();
    const before = sent(types.APP_START_COMPLETED).length;

    await simulateFault({ route: USER_CONFIG, body, ...fault });
    await unlock();
    await until(HOME);
    expect(sent(FETCH_POST_LOGIN_CONFIG_ERROR)).toEqual([]);
    const ends = () => sent(types.APP_START_COMPLETED).length - before + sent(FETCH_POST_LOGIN_CONFIG_ERROR).length;
    while (ends() < 2) await new Promise((resolve) => setTimeout(resolve, 5));
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(sent(types.APP_START_COMPLETED)).toHaveLength(before + roots);
    expect(sent(FETCH_POST_LOGIN_CONFIG_ERROR)).toHaveLength(2 - roots);
    expect(sent(types.START_APP_FAILURE)).toEqual([]);
  },
);

test("after a launch, the customer's policies arrive, even if their configuration hasn't changed", async () => {
  await signIn();
  await createPasscode();
  await until(HOME);
  await persistor()?.flush();
  prepare();
  await connectSandbox();
  await launch();
  const release = holdResponses(USER_CONFIG);
  await unlock();
  await until(HOME);
  // The copy on the device has no policies.
  expect(getCustomerPolicies(store.getState())).toEqual([]);
  release();
  await waitFor(() => expect(getCustomerPolicies(store.getState())).not.toEqual([]));
});

// ---- the lock ----

test("a page that has found policies opens nothing while the app is locked", async () => {
  await signIn();
  await createPasscode();
  await until(HOME);
  await lock();
  const before = (await requests()).length;
  store.dispatch({ type: types.POLICY_FOUND });
  await soon();
  expect(await requests()).toHaveLength(before);
  await until("system/beforeLogin");

  await unlock();
  await until(HOME);
  const fetches = sent(types.FETCH_USER_CONFIG_REQUEST).length;
  store.dispatch({ type: types.POLICY_FOUND });
  await untilSent(types.FETCH_USER_CONFIG_REQUEST, fetches + 1);
});

test("if new policies don't load, the customer comes home with a message, and they are fetched again", async () => {
  simulate({ dialogs: { alert: 0 } });
  await signIn();
  await createPasscode();
  await until(HOME);
  await navigate(frontScreenId(), { screenId: "vimo-profile/profile" });
  await simulateFault({ route: USER_CONFIG, status: 403, times: 1 });
  const before = (await requests()).length;
  store.dispatch({ type: types.POLICY_FOUND });
  await until(HOME);
  while (calls("dialogs").length === 0) await soon();
  expect(calls("dialogs")[0]?.args[0]).toMatchObject({ title: "Your policies are still on their way" });
  expect((await requests()).length).toBe(before + 2);
});

test.each([
  ["during the search for a policy", async () => undefined],
  ["after the search for a policy", () => pop(frontScreenId())],
])("after a lock %s, the customer gets in even while the service is down", async (_when, leave) => {
  await signIn();
  await createPasscode();
  await until(HOME);
  const search = deepLinkActionRegistry.getActionByLink("find-my-policy");
  store.dispatch(search?.(frontScreenId(), "vivuzizersit://find-my-policy", "app") ?? { type: "" });
  await until("find-my-policy/webView");
  await simulateFault({ route: USER_CONFIG, status: 503 });
  await leave();
  await lock();
  await unlock();
  await until(HOME);
  expect(sent(types.START_APP_FAILURE)).toEqual([]);
});

test("a configuration that changes later registers its partners, too", async () => {
  await signIn();
  await createPasscode();
  await until(HOME);
  await untilSent(REGISTER_PRIVILEGES_VIEWS);
  const registrations = sent(REGISTER_PRIVILEGES_VIEWS).length;
  store.dispatch({ type: types.LOAD_USER_CONFIG });
  await untilSent(REGISTER_PRIVILEGES_VIEWS, registrations + 1);
});

// ---- a PIN for a single page ----

const PAGE = "vivuzizersit://vimo-webview?url=https%3A%2F%2Fa.b";

/** Signs in for a single page, as after a campaign's link. */
async function visitPage(mode: "login" | "passcode"): Promise<void> {
  await signIn();
  store.dispatch(setDestination({ destination: { target: PAGE, queue: "campaign", mode, origin: "page" } }));
  await createPasscode();
  await until("system/beforeLogin");
  await soon();
  expect(calls("links").at(-1)?.args).toEqual([PAGE, "page"]);
}

const openPage = () => navigate(frontScreenId(), screenRegistry.getVimoWebViewScreen()?.component);

const askAgain = `system/deeplink?${new URLSearchParams({ target: "vimo-webview?url=https://c.d", queue: "campaign", mode: "passcode" })}`;

test.each<[what: string, end: () => unknown, screenId: string]>([
  ["has closed the page", async () => pop(String(await openPage())), "system/beforeLogin"],
  [
    "reads the page in the phone's browser",
    () => emit({ type: "appState", state: "background" }),
    "system/beforeLogin",
  ],
  [
    "is asked for the PIN again",
    () => store.dispatch(deepLinkToDeepLink(frontScreenId(), askAgain, "page")),
    "vimo-login/passcode",
  ],
])("a PIN for a single page opens nothing else once the customer %s", async (_what, end, screenId) => {
  await visitPage("passcode");
  expect(homeScreen()).not.toBeNull();
  const starts = sent(types.APP_START_COMPLETED).length;
  await end();
  await untilSent(types.APP_START_COMPLETED, starts + 1);
  await until(screenId);
  expect([homeScreen(), getIsUnlocked(store.getState())]).toEqual([null, false]);
});

test.each(["login", "passcode"] as const)(
  "with mode %s the page can open partners, the tracker and the tabs",
  async (mode) => {
    await visitPage(mode);
    expect(sent(REGISTER_PRIVILEGES_VIEWS)).toHaveLength(1);
    expect(await requests("/api/customer-state/vimo/jovGoalDisclaimer")).toHaveLength(1);
    const url = "vivuzizersit://vimo-my-privileges";
    store.dispatch(processDeeplink({ componentId: String(await openPage()), url }));
    await until("vimo-my-privileges/home");
  },
);

test("a page that needed the PIN can take the customer home, as after any other PIN", async () => {
  await visitPage("passcode");
  await openPage();
  store.dispatch({ type: types.USER_CHANGE_LOCALE });
  await until(HOME);
  expect(getPassedPasscode(store.getState())).toBe(true);
});

test("a page that only needs a sign-in opens even without the customer's configuration", async () => {
  await simulateFault({ route: USER_CONFIG, status: 500 });
  await visitPage("login");
  expect(sent(types.START_APP_FAILURE)).toEqual([]);
});
