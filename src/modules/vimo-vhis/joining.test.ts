// Tests what happens to the customer's consent: which requests are sent, what is stored, and which errors the customer
// sees.
import { cleanup, waitFor } from "@testing-library/react";
import { END } from "redux-saga";
import { HOME_PAGE_LOADED, PASSCODE_NOT_PASS, SIGN_OUT, VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import {
  dismiss,
  navigate,
  registerComponentsWithRedux,
  setSimpleRoot,
} from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { actionRegistry, deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { systemReducer } from "@/framework/system/systemReducer";
import { getIsAutoRedirecting } from "@/framework/system/systemSelectors";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { calls as phoneCalls, simulate } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { applySettings } from "@/scripts/requestHelpers";
import { alerts, begin, sent, signInAs, visitHome, whenIdle } from "@/src/modules/aktivo-onboarding/testTracker";
import { show } from "@/src/modules/main/testPhone";
import { fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import { fetchPoliciesFailure } from "@/src/shared/policies/actions/policyActions";
import { fetchJovGoalPoliciesFailure } from "@/src/shared/stepBonus/actions/consentActions";
import { getDisclaimerState } from "@/src/shared/stepBonus/selectors";
import { moduleList } from "../moduleList";
import { deepLinkToUpdateDisclaimerAPI } from "./actions/deepLinkActions";
import { multiPolicyTncScreen } from "./screens";

const TAI_MAN = "taiman.chan@example.com";
const POLICY = "501-2345678";
const CONSENTS = "/api/customer-state/vimo/jovGoalDisclaimer";
const PROFILE = "/api/tracker/profile";
const ENROLMENT = "/api/step-bonus/*";
const STORE = "/api/customer-state";

interface Call {
  method: string;
  path: string;
  body: string;
  status: number;
}

/** Resolves with the paths of the requests that accept terms, in their order. */
async function calls(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as Call[];
  return requests
    .filter(({ method, path }) => method === "POST" && /profile$|step-bonus|customer-state$/.test(path))
    .map(({ path }) => path.split("/").slice(2).join("/"));
}

/** Resolves with the policies that have joined, as the server has stored them. */
async function joined(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as Call[];
  const writes = requests.filter(({ method, path, status }) => method === "POST" && path === STORE && status === 200);
  const { insertCustomerStateRequest: entry } = JSON.parse(writes.at(-1)?.body ?? '{"insertCustomerStateRequest":{}}');
  const { policies = [] } = JSON.parse(decodeURI(entry.custValue ?? "{}"));
  const isJoined = (consent: Record<string, unknown>) => consent.isAcceptedCorvelTnc || consent.isAcceptedJovGoalTnc;
  return policies.filter(isJoined).map((consent: { policyNumber: string }) => consent.policyNumber);
}

function follow(link: string, origin?: "app" | "outside" | "foreign"): void {
  const handler = deepLinkActionRegistry.getActionByLink(link.split("?")[0] ?? "");
  if (!handler) throw new Error(`There is no handler for ${link}`);
  store.dispatch(handler("", `vivuzizersit://${link}`, origin));
}
const accept = (policyNumbers: string, origin: "app" | "outside" | "foreign" = "app") =>
  follow(`vimo-vhis/disclaimer/put?policyNumbers=${encodeURIComponent(policyNumbers)}`, origin);
const isDone = () =>
  waitFor(() => expect(store.getState()["vimo-vhis"]?.vhisDisclaimer?.isStoringConsent).toBe(false), {
    timeout: 4000,
  });

/** Lets the request for the policies' names fail. The terms wait for it, but open without the names, too. */
async function refusePolicies(): Promise<void> {
  await waitFor(() => expect(sent).toContain("FETCH_POLICY_REQUEST"));
  store.dispatch(fetchPoliciesFailure({ featureId: "mypolicy", error: {} }));
}
const screens = () =>
  currentTree()
    .modals.flat()
    .map(({ name }) => name);

let unlocked: boolean;

async function arrive(loginId = TAI_MAN): Promise<void> {
  unlocked = true;
  await begin(loginId);
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.replaceReducers();
  applySettings({ system: { fetchRetryCount: 1, fetchRetryDelay: [0.01] } });
  simulate({ dialogs: { alert: 0 } });
  registerComponentsWithRedux(new Map([[multiPolicyTncScreen.screenId, { component: multiPolicyTncScreen }]]));
}

/** Locks the app. It starts again, with only the feature that the sign-in needs. */
function lock(): void {
  unlocked = false;
  store.dispatch({ type: PASSCODE_NOT_PASS });
  actionRegistry.clearAll();
  sagaRegistry.clearAll();
  store.dispatch(END);
  moduleList.get("vimo-login")?.load().init?.({});
}

beforeEach(() => arrive());
afterEach(() => jest.restoreAllMocks());

const ENROLLED = `step-bonus/LHK/${POLICY}`;

test.each<[string, () => unknown, calls: string[], joined: string[], errors: string[]]>([
  ["none", () => undefined, ["tracker/profile", ENROLLED, "customer-state"], [POLICY], []],
  ["the request for the consents", () => simulateFault({ route: CONSENTS, status: 500 }), [], [], ["(B0-E1)"]],
  [
    "the tracker's profile",
    () => simulateFault({ route: PROFILE, status: 403 }),
    ["tracker/profile"],
    [],
    ["(B1-E0-403)"],
  ],
  [
    "the enrolment",
    () => simulateFault({ route: ENROLMENT, status: 500 }),
    ["tracker/profile", ENROLLED, ENROLLED],
    [],
    ["(B2-E0-500)"],
  ],
  [
    "an enrolment that records nothing",
    () => simulateFault({ route: ENROLMENT, status: 204 }),
    ["tracker/profile", ENROLLED],
    [],
    ["(B2-E0-204)"],
  ],
  [
    "an enrolment whose response is a maintenance page",
    () => simulateFault({ route: ENROLMENT, body: "<html>" }),
    ["tracker/profile", ENROLLED],
    [],
    ["(B2-E0-200)"],
  ],
  [
    "the store",
    () => simulateFault({ route: `POST ${STORE}`, status: 500 }),
    ["tracker/profile", ENROLLED, "customer-state", "customer-state"],
    [],
    ["(B3-E1-500)"],
  ],
])(
  "the requests and the error code of a consent with this failure: %s",
  async (what, fail, expectedCalls, expectedJoined, errors) => {
    await fail();
    accept(` ${POLICY} ,503-1`);
    await isDone();
    await whenIdle();
    expect([await calls(), await joined(), alerts()]).toEqual([expectedCalls, expectedJoined, errors]);
    expect(getDisclaimerState(store.getState()).policies?.length ?? 0).toBe(expectedJoined.length);
    // The web page behind the terms gets a message only if the consent was stored.
    expect(sent.includes("SEND_POST_MESSAGE")).toBe(expectedJoined.length > 0);
    // Only an enrolment that records nothing, and a failure of the store, are logged.
    expect(sent.includes("AKTIVO_LOG")).toBe(what.includes("records nothing") || what === "the store");
  },
);

test("without the customer's record, nothing is stored: the consents for other policies would be lost", async () => {
  store.dispatch(fetchCustomerSuccess({ isCache: true }));
  accept(POLICY);
  await isDone();
  expect([await calls(), alerts()]).toEqual([[], ["(B0-E0)"]]);
});

test("a consent is stored even if the app is locked meanwhile", async () => {
  await simulateFault({ route: PROFILE, delay: 200 });
  await visitHome();
  accept(POLICY);
  await whenIdle(50);
  lock();
  await whenIdle(400);
  expect([await joined(), alerts(), screens()]).toEqual([[POLICY], [], []]);
});

const home = () => currentTree().tabs[0]?.[0]?.id ?? "";
const leave = () => dismiss(currentTree().modals[0]?.[0]?.id ?? "");

test.each<[string, open: () => unknown, meanwhile: () => unknown, opened: string[]]>([
  [
    "waits for the response",
    () => follow("vimo-vhis/multi-policy-tnc", "app"),
    () => undefined,
    ["aktivo-onboarding/tracker"],
  ],
  [
    "has opened the terms by their screen's name",
    () => navigate(home(), multiPolicyTncScreen),
    () => undefined,
    ["aktivo-onboarding/tracker"],
  ],
  ["has closed the terms", () => follow("vimo-vhis/multi-policy-tnc", "app"), leave, []],
  // The lock builds all screens again.
  [
    "had to unlock the app meanwhile",
    () => follow("vimo-vhis/multi-policy-tnc", "app"),
    () => setSimpleRoot("home"),
    [],
  ],
])("the right page is open after the consent of a customer who %s", async (_who, open, meanwhile, opened) => {
  registerScreen("home", () => () => null);
  await setSimpleRoot("home");
  await visitHome();
  open();
  const terms = () => [...currentTree().tabs, ...currentTree().modals].flat().find(({ name }) => name !== "home");
  if (!terms()) await refusePolicies();
  await waitFor(() => expect(terms()).toBeDefined());

  await simulateFault({ route: ENROLMENT, delay: 200 });
  const link = `vivuzizersit://vimo-vhis/disclaimer/put?policyNumbers=${POLICY}`;
  store.dispatch(deepLinkToUpdateDisclaimerAPI(terms()?.id ?? "", link, "app"));
  await whenIdle(50);
  await meanwhile();
  await isDone();
  await whenIdle(100);
  const links = phoneCalls("links").filter(({ name }) => name === "openUrl");
  expect([await joined(), terms(), links.map(({ args }) => String(args[0]).split("://")[1])]).toEqual([
    [POLICY],
    undefined,
    opened,
  ]);
});

test("a failure while the app is locked is shown on the home screen after the PIN", async () => {
  await simulateFault({ route: PROFILE, delay: 200, status: 403 });
  accept(POLICY);
  await whenIdle(50);
  lock();
  await isDone();
  expect([alerts(), screens()]).toEqual([[], []]);

  unlocked = true;
  await signInAs(TAI_MAN);
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
  await show(bindScreenInfo("vimo-home-revamp", "home")(() => null));
  store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED });
  await waitFor(() => expect(alerts()).toEqual(["(B1-E0-403)"]));
  cleanup();
});

test("a second consent waits for the first, and keeps its policies", async () => {
  await arrive("waikeung.ng@example.com");
  await simulateFault({ route: ENROLMENT, delay: 150 });
  accept("603-1000041");
  accept("603-1000061");
  await whenIdle(600);
  await isDone();
  const numbers = [1, 21, 41, 61].map((index) => `603-${1_000_000 + index}`);
  expect([await joined(), (await calls()).map((path) => path.split("/")[0])]).toEqual([
    numbers,
    ["step-bonus", "customer-state", "step-bonus", "customer-state"],
  ]);
});

test("a waiting consent isn't stored for the next customer", async () => {
  await simulateFault({ route: PROFILE, delay: 500 });
  accept(POLICY);
  accept("");
  await whenIdle(50);
  store.dispatch({ type: SIGN_OUT });
  await signInAs("wong.kayan");
  await whenIdle(700);
  expect([await calls(), getDisclaimerState(store.getState())]).toEqual([["tracker/profile"], {}]);
});

test("a slow read doesn't overwrite a newer consent", async () => {
  await visitHome();
  await simulateFault({ route: CONSENTS, delay: 300, status: 200, body: "[]" });
  store.dispatch({ type: HOME_PAGE_LOADED });
  accept(POLICY);
  await isDone();
  await whenIdle(500);
  expect(getDisclaimerState(store.getState()).policies).toMatchObject([{ isAcceptedCorvelTnc: true }]);
});

test.each(["outside", "foreign"] as const)(
  "a link with the origin %s accepts nothing, and only shows the terms",
  async (origin) => {
    accept(POLICY, origin);
    await refusePolicies();
    await waitFor(() => expect(screens()).toEqual(["vimo-vhis/multiPolicyTncModal"]), { timeout: 4000 });
    expect(await calls()).toEqual([]);
  },
);

test("the terms wait for the customer's record, which has the policies to list", async () => {
  const record = store.getState()["vimo-home-revamp"]?.customer?.customer;
  store.dispatch(fetchCustomerSuccess({ isCache: true }));
  follow("vimo-vhis/multi-policy-tnc", "app");
  await whenIdle(100);
  expect([screens(), sent.includes("FETCH_POLICY_REQUEST")]).toEqual([[], false]);
  store.dispatch(fetchCustomerSuccess(record));
  await refusePolicies();
  await waitFor(() => expect(screens()).toHaveLength(1));
});

test.each<[string, times: number, screens: string[], errors: string[]]>([
  ["open", 2, ["vimo-vhis/multiPolicyTncModal"], []],
  ["show an error if that fails, too", 4, [], ["(B0-E1)"]],
])(
  "after a failed read on the home screen, the terms read the consents again, and %s",
  async (_how, times, shown, errors) => {
    await simulateFault({ route: CONSENTS, status: 500, times });
    await visitHome();
    follow("vimo-vhis/multi-policy-tnc", "app");
    if (shown.length > 0) await refusePolicies();
    await waitFor(() => expect([screens(), alerts()]).toEqual([shown, errors]), { timeout: 4000 });
    expect(getIsAutoRedirecting(store.getState())).toBe(false);
  },
);

test("the terms request the customer's record again if it's missing, and open when it arrives", async () => {
  const record = store.getState()["vimo-home-revamp"]?.customer?.customer;
  reducerRegistry.register("vimo-login", "user", () => ({ postLoginError: true }));
  reducerRegistry.replaceReducers();
  store.dispatch(fetchCustomerSuccess({ isCache: true }));
  store.dispatch(fetchJovGoalPoliciesFailure({}));
  follow("vimo-vhis/multi-policy-tnc", "app");
  // Nothing else would request the record again.
  await waitFor(() => expect(sent).toContain("FETCH_USER_CONFIG_FROM_SERVER_REQUEST"));
  store.dispatch(fetchCustomerSuccess(record));
  await refusePolicies();
  await waitFor(() => expect([screens(), alerts()]).toEqual([["vimo-vhis/multiPolicyTncModal"], []]));
});

test("invalid entries among the stored consents don't prevent joining", async () => {
  const stored = { error: "none", policies: [null, "501", { policyNumber: POLICY }] };
  const entry = { custKey: "jovGoalDisclaimer", custValue: encodeURI(JSON.stringify(stored)) };
  await simulateFault({ route: CONSENTS, status: 200, body: [entry] });
  await visitHome();
  accept(POLICY);
  await isDone();
  expect([await joined(), alerts()]).toEqual([[POLICY], []]);
});
