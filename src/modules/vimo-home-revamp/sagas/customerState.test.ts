// The customer's data on the server. The tests run with a small store that can fail.
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { playServices, type Service, settle } from "@/scripts/playServices";
import { fetchCustomerRequest, fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import * as mule from "@/src/shared/customer/actions/muleCustStateActions";
import * as features from "@/src/shared/customer/actions/readStateActions";
import * as disclaimers from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import * as selectors from "@/src/shared/customer/selectors";
import { UserSession } from "@/src/shared/customer/UserSession";
import { appendServerConfig, init } from "../index";

const entries = new Map<string, string>();
/** Responses that replace the store's next ones, by method. The app repeats a failed request once. */
let troubles: { method: string; reply?: () => Response }[] = [];
const written: string[] = [];
const messageIds: (string | undefined)[] = [];

const reply =
  (body: unknown, status = 200) =>
  () =>
    Response.json(body, { status });

const answer: Service = (url, { method, headers, body }) => {
  messageIds.push(headers["x-jovhk-msgid"]);
  const next = troubles.findIndex((one) => one.method === method);
  if (next >= 0) {
    const [trouble] = troubles.splice(next, 1);
    if (!trouble?.reply) throw new Error("no network");
    return trouble.reply();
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
  troubles = [];
  playServices(answer);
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
  ["that the store refuses", reply({}, 500)],
  ["without a network", undefined],
  ["that gets a record in place of the list", reply({ custKey: "readState" })],
  ["that gets a value that is no JSON", reply([{ custKey: "readState", custValue: "%7B" }])],
])("after a read %s, no tap overwrites what is stored", async (_kind, trouble) => {
  entries.set("readState", encodeURI(JSON.stringify({ features: list("old") })));
  troubles = Array(2).fill({ method: "GET", reply: trouble });
  await send(features.fetchReadStateRequest());
  expect(selectors.getReadStateIsLoaded(state())).toBe(true);

  await send(features.updateReadState(list("new")));
  expect(written).toEqual([]);

  troubles = [];
  await send(features.fetchReadStateRequest());
  await send(features.updateReadState(list("old", "new")));
  expect(written).toEqual([JSON.stringify({ features: list("old", "new") })]);
  expect(selectors.getReadState(state())).toEqual(list("old", "new"));
});

test("a tap during a read and one that changes nothing write nothing", async () => {
  entries.set("readState", JSON.stringify({ features: list("old") }));
  await send(features.fetchReadStateRequest(), features.updateReadState(list("new")));
  await send(features.updateReadState(list("old")));
  expect(written).toEqual([]);
});

test("of two services opened at once, both stay opened", async () => {
  entries.set("readState", JSON.stringify({ features: list("old") }));
  await send(features.fetchReadStateRequest());
  await send(features.updateReadState(list("old", "first")), features.updateReadState(list("old", "second")));
  expect(selectors.getReadState(state())).toEqual(list("old", "second", "first"));
  expect(written.at(-1)).toBe(JSON.stringify({ features: list("old", "second", "first") }));
});

test.each<[string, string | undefined, typeof troubles, string[]]>([
  ["nothing was stored", undefined, [], ['{"disclaimerIds":["vhis"]}', '{"disclaimerIds":["vhis","pdf"]}']],
  [
    "another was",
    '{"disclaimerIds":["old"]}',
    [],
    ['{"disclaimerIds":["old","vhis"]}', '{"disclaimerIds":["old","vhis","pdf"]}'],
  ],
  [
    "the first can't be read",
    '{"disclaimerIds":["old"]}',
    [{ method: "GET" }, { method: "GET" }],
    ['{"disclaimerIds":["old","pdf"]}'],
  ],
  [
    "a record comes in place of the list",
    '{"disclaimerIds":["old"]}',
    [{ method: "GET", reply: reply({ code: "BUSY" }) }],
    ['{"disclaimerIds":["old","pdf"]}'],
  ],
])("two disclaimers accepted at once are both kept when %s", async (_kind, stored, faults, expected) => {
  if (stored) entries.set("tncDisclaimerState", stored);
  troubles = [...faults];
  await send(disclaimers.putTncDisclaimerState({ tncId: "vhis" }), disclaimers.putTncDisclaimerState({ tncId: "pdf" }));
  expect(written).toEqual(expected);
  expect(selectors.getReadTncDisclaimerIds(state())).toEqual(JSON.parse(expected.at(-1) ?? "").disclaimerIds);
});

test("a disclaimer that waits for the one before isn't accepted for the next customer", async () => {
  const first = disclaimers.putTncDisclaimerState({ tncId: "vhis" });
  await send(first, disclaimers.putTncDisclaimerState({ tncId: "pdf" }), { type: SIGN_OUT_START });
  expect(written).toEqual([]);
});

test.each([
  ["for the opened webinars keeps the request's id", mule.fetchMuleRedDotStateRequest, 1],
  ["for the read state has an id of its own", features.fetchReadStateRequest, 2],
])("a second try %s", async (_what, request, ids) => {
  troubles = [{ method: "GET" }];
  await send(request());
  expect([messageIds.length, new Set(messageIds).size]).toEqual([2, ids]);
});

test("opened webinars are counted, but never over a list that couldn't be read", async () => {
  entries.set("dots", encodeURI(JSON.stringify({ features: [{ featureId: "webinar:1", clickCount: 2 }] })));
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

test("the record that the sign-in has found is there as soon as the feature has loaded", () => {
  resetForTests();
  UserSession.setUserSession({ consumerLogin: { lobs: ["DOD"] } });
  init();
  reducerRegistry.replaceReducers();
  expect(selectors.getCustomerLobs(state())).toEqual(["DOD"]);
  UserSession.initUserSession();
});

test("a customer request that fails leaves its error, and the next one clears it", async () => {
  store.dispatch(fetchCustomerSuccess({ lobs: ["DOD"] }));
  troubles = [{ method: "GET", reply: () => new Response(null, { status: 204 }) }];
  await send(fetchCustomerRequest());
  expect(selectors.getConsumerLoginApiError(state())).toMatchObject({ error: { status: 204 } });
  expect(selectors.getIsCustomerStateReady(state())).toBe(false);

  troubles = [{ method: "GET", reply: reply({ retrieveLoginInformation: { lobs: ["CWP"] } }) }];
  await send(fetchCustomerRequest());
  expect(selectors.getConsumerLoginApiError(state())).toEqual({});
  expect(selectors.getCustomerIconGender(state())).toBe("UNKNOWN");
});
