// Requests for the customer's policies, and the ways in which they can fail.
import { HOME_PAGE_LOADED, SIGN_OUT_START } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { logQueue } from "@/framework/log/LogQueue";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { passTime, requestTimes, signIn, startClock } from "@/scripts/requestHelpers";
import { moduleList } from "@/src/modules/moduleList";
import { fetchPolicyRequest } from "@/src/shared/policies/actions/policyActions";
import { getFetchPolicyErrorMap, getPolicyListMap } from "@/src/shared/policies/life/selectors";
import { getFeaturePolicies, getPolicyMapping } from "@/src/shared/policies/selectors";

const SERVICE = "/api/policies";

beforeEach(async () => {
  await signIn();
  setModuleList(moduleList);
  await loadModules({
    modules: {
      "vimo-insurance": { apiUrl: `https://www.jov.example${SERVICE}` },
      "vimo-life": { filterPolicyListByRegex: { entityCode: "^(LHK|LMA)" }, hiddenRiders: ["WOP1"] },
    },
  });
  startClock();
});
afterEach(() => jest.useRealTimers());

const state = () => store.getState() as RootState;
const received = (featureId: string) => getFeaturePolicies(getPolicyMapping(state()), featureId);

type Fault = Omit<Parameters<typeof simulateFault>[0], "route">;

test.each<[string, Fault, { requests: number; count: number; isError: boolean }]>([
  ["policies are stored if the service responds", {}, { requests: 1, count: 8, isError: false }],
  [
    "policies are stored after a retry if the service fails once",
    { status: 500, times: 1 },
    { requests: 2, count: 8, isError: false },
  ],
  [
    "an error is stored if the service refuses",
    { status: 403, body: { code: "E1" } },
    { requests: 1, count: 0, isError: true },
  ],
  ["an error is stored if the service sends an object", { body: {} }, { requests: 1, count: 0, isError: true }],
  [
    "an error is stored if the service sends a web page",
    { body: "<h1>Sorry</h1>" },
    { requests: 1, count: 0, isError: true },
  ],
])("%s", async (_what, fault, { requests, count, isError }) => {
  await simulateFault({ route: SERVICE, ...fault });
  store.dispatch({ type: HOME_PAGE_LOADED });
  await passTime(20);
  expect(await requestTimes(/policies/)).toHaveLength(requests);
  expect([received("mypolicy").policies.length, received("mypolicy").isError]).toEqual([count, isError]);
  expect(Object.hasOwn(getFetchPolicyErrorMap(state()), "mypolicy")).toBe(isError);
  expect(getPolicyListMap(state()).mypolicy?.length).toBe(isError ? undefined : 4);
});

test("the log names the kinds of policies that belong to no line", async () => {
  const ofKind = (entityCode: string) => ({ policy: { entityCode, policyNumber: "1" } });
  await simulateFault({ route: SERVICE, body: ["LHK", "PETS", "PETS"].map(ofKind) });
  store.dispatch(fetchPolicyRequest("mypolicy"));
  await passTime(1);
  expect(logQueue.getLogs().map(({ message }) => message)).toContainEqual(expect.stringMatching(/entityCode PETS$/));
});

test("the list of leaflets only has step-bonus policies, without their hidden riders", async () => {
  store.dispatch(fetchPolicyRequest("viewleaflet"));
  await passTime(1);
  const [only, ...others] = received("viewleaflet").policies;
  expect(others).toEqual([]);
  expect(only?.policyRiders?.map(({ planCode }) => planCode)).toEqual(["HCB2", "ADB1"]);
});

test("a feature id from a link can't add parameters to the request", async () => {
  store.dispatch(fetchPolicyRequest("a&b=1#"));
  await passTime(1);
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; query: object }[];
  expect(requests.find(({ path }) => path === SERVICE)?.query).toEqual({ featureName: "a&b=1#" });
});

test("policies that arrive after the sign-out aren't stored", async () => {
  await simulateFault({ route: SERVICE, delay: 500 });
  store.dispatch(fetchPolicyRequest("mypolicy"));
  store.dispatch({ type: SIGN_OUT_START });
  await passTime(2);
  expect(received("mypolicy").policies).toEqual([]);
});
