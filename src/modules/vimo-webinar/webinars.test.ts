// Tests webinars from the customer's record to the red dot, with the sandbox's list.
import { waitFor } from "@testing-library/react";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { get } from "@/platform/storage/plainStore";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { moduleList } from "@/src/modules/moduleList";
import { fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import { fetchMuleRedDotStateSuccess } from "@/src/shared/customer/actions/muleCustStateActions";
import { getWebinarList, getWebinarRedDotFlag } from "@/src/shared/services/webinarSelectors";
import { appendServerConfig, init } from "./index";
import { deleteStoredList } from "./storedList";

const route = "/api/webinars";
const hasDot = () => getWebinarRedDotFlag(store.getState());
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

const arrive = (policies: readonly object[] = [{ policyNumber: "501-2345678" }]) =>
  store.dispatch(fetchCustomerSuccess({ policies } as never));
const see = (...ids: string[]) =>
  store.dispatch(
    fetchMuleRedDotStateSuccess({ features: ids.map((id) => ({ featureId: `webinar:${id}`, clickCount: 1 })) }),
  );

async function requestCount(): Promise<number> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return requests.filter(({ path }) => path === route).length;
}

beforeEach(async () => {
  await signIn();
  await deleteStoredList();
  moduleList.get("vimo-home-revamp")?.load().init?.({});
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ webinarListApi: `http://localhost${route}`, webinarListCacheTime: 600 }));
});
afterEach(() => jest.restoreAllMocks());

test("the red dot is shown until all open webinars were seen, and the list is requested once", async () => {
  see("4120");
  arrive();
  await waitFor(() => expect(hasDot()).toBe(true));
  see("4120", "412");
  await waitFor(() => expect(hasDot()).toBe(false));
  arrive();
  await waitFor(() => expect(getWebinarList(store.getState())).toHaveLength(4));
  expect(await requestCount()).toBe(1);
});

test.each([
  [599, 1],
  [601, 2],
])("after %i seconds, the number of requests for the list is %i", async (seconds, times) => {
  arrive();
  await waitFor(async () => expect(await get("webinarList")).toContain('"412"'));
  const now = Date.now() + seconds * 1000;
  jest.spyOn(Date, "now").mockImplementation(() => now);
  arrive();
  await settled();
  await waitFor(async () => expect(await requestCount()).toBe(times));
});

test("the next customer gets their own list", async () => {
  arrive();
  await waitFor(async () => expect(await get("webinarList")).toContain('"412"'));
  await moduleList.get("vimo-webinar")?.onSignOut?.();
  arrive();
  await waitFor(async () => expect(await requestCount()).toBe(2));
});

test("an invalid event doesn't hide the others", async () => {
  const webinars = {
    systemTime: "2026-03-05 12:00:00",
    enrolmentStartDate: "2026-03-02",
    enrolmentEndDate: "2026-03-09",
  };
  await simulateFault({ route, body: { retrieveWebinarResponse: [null, "soon", { ...webinars, campaignId: "7" }] } });
  see();
  arrive();
  await waitFor(() => expect(hasDot()).toBe(true));
});

test("a list that arrives during the sign-out isn't stored for the next customer", async () => {
  let answer: ((reply: Response) => void) | undefined;
  const waiting = new Promise<Response>((resolve) => {
    answer = resolve;
  });
  const fetch = jest.fn(() => waiting);
  simulate({ http: { fetch } });
  arrive();
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  store.dispatch({ type: SIGN_OUT_START });
  answer?.(new Response('{ "retrieveWebinarResponse": [] }'));
  await settled();
  expect(await get("webinarList")).toBeNull();
});

test("the list isn't requested for a customer without a policy", async () => {
  arrive([]);
  await settled();
  expect(await requestCount()).toBe(0);
});

test.each([
  ["an error", { status: 500 }],
  ["no content", { status: 204 }],
  ["a web page", { body: "<h1>Sorry</h1>" }],
])("after %s there is no red dot, and the next request can show it", async (_what, fault) => {
  see();
  await simulateFault({ route, ...fault });
  arrive();
  await waitFor(() => expect(store.getState()["vimo-webinar"]?.webinar?.error).toBeDefined());
  expect(hasDot()).toBe(false);
  await simulateFault({ route });
  arrive();
  await waitFor(() => expect(hasDot()).toBe(true));
});
