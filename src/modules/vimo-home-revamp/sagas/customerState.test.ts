// The customer's data on the server. The tests run with a small store that can fail.
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { type Service, settle, simulateServices } from "@/scripts/simulateServices";
import { fetchCustomerRequest, fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import * as mule from "@/src/shared/customer/actions/muleCustStateActions";
import * as features from "@/src/shared/customer/actions/readStateActions";
import * as disclaimers from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import * as selectors from "@/src/shared/customer/selectors";
import { UserSession } from "@/src/shared/customer/UserSession";
import { appendServerConfig, init } from "../index";

const entries = new Map<string, string>();
/** Responses that replace the store's next ones, by method. The app repeats a failed request once. */
let failures: { method: string; reply?: () => Response }[] = [];
const written: string[] = [];
const messageIds: (string | undefined)[] = [];

const reply =
  (body: unknown, status = 200) =>
  () =>
    Response.json(body, { status });

const respond: Service = (url, { method, headers, body }) => {
  messageIds.push(headers["x-jovhk-msgid"]);
  const next = failures.findIndex((one) => one.method === method);
  if (next >= 0) {
    const [failure] = failures.splice(next, 1);
    if (!failure?.reply) throw new Error("no network");
    return failure.reply();
  }
  if (method === "GET") {
    const custKey = new URL(url).searchParams.get("custKey") ?? url.split("/").at(-1) ?? "";
    return Response.json(entries.has(custKey) ? [{ custKey, custValue: entries.get(custKey) }] : []);
  }
  const { custKey, custValue } = JSON.parse(body).insertCustomerStateRequest;
  entries.set(custKey, custValue);
  written.push(decodeURI(custValue));
  return Response.json({});
};

const state = () => store.getState();
async function send(...actions: { type: string }[]) {
  for (const action of actions) store.dispatch(action);
  await settle();
}

beforeEach(() => {
  resetForTests();
  // Some tests simulate failures, and the app logs them.
  jest.spyOn(console, "warn").mockImplementation();
  entries.clear();
  written.length = 0;
  messageIds.length = 0;
  failures = [];
  simulateServices(respond);
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(
    appendServerConfig({
      getCustomerStateUrl: "https://a.hk/get",
      setCustomerStateUrl: "https://a.hk/set",
      custKey: "readState",
      customerApiUrl: "https://a.hk/customer",
      muleCustState: {
        channel: "vimo",
        redDotCustKey: "dots",
        getApi: "https://a.hk/${channel}/${custKey}",
        setApi: "https://a.hk/set",
      },
    }),
  );
});

const list = (...ids: string[]) => ids.map((id) => ({ id, clickCount: 1 }));

test.each<[string, (() => Response) | undefined]>([
  ["that the server refuses", reply({}, 500)],
  ["without a network", undefined],
  ["that returns an object instead of a list", reply({ custKey: "readState" })],
  ["that returns invalid JSON", reply([{ custKey: "readState", custValue: "%7B" }])],
])("after a read %s, taps don't overwrite the stored list", async (_kind, failure) => {
  entries.set("readState", encodeURI(JSON.stringify({ features: list("old") })));
  failures = Array(2).fill({ method: "GET", reply: failure });
  await send(features.fetchReadStateRequest());
  expect(selectors.getReadStateIsLoaded(state())).toBe(true);

  await send(features.updateReadState(list("new")));
  expect(written).toEqual([]);

  failures = [];
  await send(features.fetchReadStateRequest());
  await send(features.updateReadState(list("old", "new")));
  expect(written).toEqual([JSON.stringify({ features: list("old", "new") })]);
  expect(selectors.getReadState(state())).toEqual(list("old", "new"));
});

test("taps during a read, and taps that change nothing, aren't saved", async () => {
  entries.set("readState", JSON.stringify({ features: list("old") }));
  await send(features.fetchReadStateRequest(), features.updateReadState(list("new")));
  await send(features.updateReadState(list("old")));
  expect(written).toEqual([]);
});

test("two services that are opened at once both count as opened", async () => {
  entries.set("readState", JSON.stringify({ features: list("old") }));
  await send(features.fetchReadStateRequest());
  await send(features.updateReadState(list("old", "first")), features.updateReadState(list("old", "second")));
  expect(selectors.getReadState(state())).toEqual(list("old", "second", "first"));
  expect(written.at(-1)).toBe(JSON.stringify({ features: list("old", "second", "first") }));
});

test.each<[string, string | undefined, typeof failures, string[]]>([
  [
    "both are saved if nothing was stored",
    undefined,
    [],
    ['{"disclaimerIds":["vhis"]}', '{"disclaimerIds":["vhis","pdf"]}'],
  ],
  [
    "both are added to the stored one",
    '{"disclaimerIds":["old"]}',
    [],
    ['{"disclaimerIds":["old","vhis"]}', '{"disclaimerIds":["old","vhis","pdf"]}'],
  ],
  [
    "the second is saved if the first read fails",
    '{"disclaimerIds":["old"]}',
    [{ method: "GET" }, { method: "GET" }],
    ['{"disclaimerIds":["old","pdf"]}'],
  ],
  [
    "the second is saved if the first read returns an object instead of a list",
    '{"disclaimerIds":["old"]}',
    [{ method: "GET", reply: reply({ code: "BUSY" }) }],
    ['{"disclaimerIds":["old","pdf"]}'],
  ],
])("two disclaimers are accepted at once: %s", async (_kind, stored, initialFailures, expected) => {
  if (stored) entries.set("tncDisclaimerState", stored);
  failures = [...initialFailures];
  await send(disclaimers.putTncDisclaimerState({ tncId: "vhis" }), disclaimers.putTncDisclaimerState({ tncId: "pdf" }));
  expect(written).toEqual(expected);
  expect(selectors.getReadTncDisclaimerIds(state())).toEqual(JSON.parse(expected.at(-1) ?? "").disclaimerIds);
});

test("a sign-out cancels disclaimers that wait to be saved", async () => {
  const first = disclaimers.putTncDisclaimerState({ tncId: "vhis" });
  await send(first, disclaimers.putTncDisclaimerState({ tncId: "pdf" }), { type: SIGN_OUT_START });
  expect(written).toEqual([]);
});

test.each([
  ["for the opened webinars keeps the request's id", mule.fetchMuleRedDotStateRequest, 1],
  ["for the read state has a new id", features.fetchReadStateRequest, 2],
])("a second attempt %s", async (_what, request, ids) => {
  failures = [{ method: "GET" }];
  await send(request());
  expect([messageIds.length, new Set(messageIds).size]).toEqual([2, ids]);
});

test("opened webinars are counted, but a list that wasn't read is never overwritten", async () => {
  entries.set("dots", encodeURI(JSON.stringify({ features: [{ featureId: "webinar:1", clickCount: 2 }] })));
  failures = Array(2).fill({ method: "GET" });
  await send(mule.fetchMuleRedDotStateRequest());
  await send(mule.updateMuleRedDotState(["webinar:1"]));
  expect(written).toEqual([]);

  await send(mule.fetchMuleRedDotStateRequest());
  await send(mule.updateMuleRedDotState(["webinar:1", "webinar:2"]));
  const counted = {
    features: [
      { featureId: "webinar:1", clickCount: 3 },
      { featureId: "webinar:2", clickCount: 1 },
    ],
  };
  expect(written).toEqual([JSON.stringify(counted)]);
  expect(selectors.getMuleRedDotState(state())).toEqual(counted);
});

test("the customer's record from the sign-in is available as soon as the feature has loaded", () => {
  resetForTests();
  UserSession.setUserSession({ consumerLogin: { lobs: ["DOD"] } });
  init();
  reducerRegistry.replaceReducers();
  expect(selectors.getCustomerLobs(state())).toEqual(["DOD"]);
  UserSession.initUserSession();
});

test("a failed request for the customer's record stores its error, and the next one clears it", async () => {
  store.dispatch(fetchCustomerSuccess({ lobs: ["DOD"] }));
  failures = [{ method: "GET", reply: () => new Response(null, { status: 204 }) }];
  await send(fetchCustomerRequest());
  expect(selectors.getConsumerLoginApiError(state())).toMatchObject({ error: { status: 204 } });
  expect(selectors.getIsCustomerStateReady(state())).toBe(false);

  failures = [{ method: "GET", reply: reply({ retrieveLoginInformation: { lobs: ["CWP"] } }) }];
  await send(fetchCustomerRequest());
  expect(selectors.getConsumerLoginApiError(state())).toEqual({});
  expect(selectors.getCustomerIconGender(state())).toBe("UNKNOWN");
});
