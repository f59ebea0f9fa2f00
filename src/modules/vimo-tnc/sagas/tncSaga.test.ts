import { SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import { type Service, settle, simulateServices } from "@/scripts/simulateServices";
import * as actions from "../actions/tncActions";
import { appendServerConfig, configReducer } from "../definition";
import { registerPersistedReducer } from "../persistedReducer";
import { tncInitState } from "../reducers/tncReducer";
import { getTncKey, getTncState } from "../selectors";
import { tncSaga } from "./tncSaga";

const service = jest.fn<ReturnType<Service>, Parameters<Service>>();
const saved = () => store.getState().persistedReducer?.["vimo-tnc"];
const reply =
  (body: unknown, status = 200) =>
  () =>
    Response.json(body, { status });

beforeEach(() => {
  resetForTests();
  service.mockReset();
  registerPersistedReducer();
  reducerRegistry.register("vimo-tnc", "config", configReducer);
  reducerRegistry.replaceReducers();
  simulateServices(service);
  sagaRegistry.register("vimo-tnc", "tnc", tncSaga);
  const urls = { getCustomerStateUrl: "https://a.hk/get", setCustomerStateUrl: "https://a.hk/set" };
  store.dispatch(appendServerConfig({ ...urls, channel: "vimo", custKey: "v2" }));
});
// Requests that are still running would end in the next test.
afterEach(settle);

const encoded = "%7B%22terms%22:%22Y%22%7D";
const entry = (custValue: unknown) => [{ custKey: "another", custValue }];

test.each([
  ["encoded", entry(encoded), { terms: "Y" }],
  ["plain", entry('{"terms":"Y"}'), { terms: "Y" }],
  ["never written", [], {}],
  ["reset", entry(""), {}],
  ["not an object", entry("1"), {}],
])("a record that is %s is read", async (_kind, body, record) => {
  service.mockImplementation(reply(body));
  store.dispatch(actions.fetchTncStateRequest());
  await settle();
  expect(service.mock.lastCall?.[0]).toBe("https://a.hk/get?channel=vimo&custKey=v2");
  expect([getTncKey(store.getState()), getTncState(store.getState())]).toEqual(["v2", record]);
});

test.each([
  ["is invalid", reply(entry("{"))],
  ["fails to load", reply({}, 500)],
])("a record that %s doesn't replace the last one", async (_trouble, bad) => {
  store.dispatch(actions.fetchTncStateSuccess({ custKey: "v1", custValue: { terms: "Y" } }));
  service.mockImplementation(bad);
  store.dispatch(actions.fetchTncStateRequest());
  await settle();
  expect(saved()).toMatchObject({ tncKey: "v1", tncState: { terms: "Y" }, error: expect.any(Object) });
  expect(saved()?.error).not.toBeNull();
});

const written = () =>
  service.mock.calls.map(([, { body }]) => {
    const { custKey, custValue } = JSON.parse(body).insertCustomerStateRequest;
    return [custKey, decodeURI(custValue)];
  });

test.each([
  [200, { terms: "Y" }, '{"DM":"N"}', "v2"],
  [200, { terms: "Y", DM: "Y" }, '{"DM":"Y"}', "v2"],
  [201, { terms: "Y" }, '{"DM":"N"}', ""],
] as const)("a write with the response status %i, of %j", async (status, record, directMarketing, key) => {
  service.mockImplementation(reply({}, status));
  store.dispatch(actions.putTncStateRequest(record));
  await settle();
  expect(written()).toEqual([
    ["v2", JSON.stringify(record)],
    ["VimoDM", directMarketing],
  ]);
  expect(getTncKey(store.getState())).toBe(key);
});

test.each([
  ["<html>", ""],
  ["OK", "stored"],
])("a response with the content type of a page is only a failure if it is one: %s", async (body, outcome) => {
  service.mockImplementation(() => new Response(body, { headers: { "Content-Type": "text/html; charset=utf-8" } }));
  store.dispatch(actions.putTncStateRequest({ terms: "Y" }));
  await settle();
  expect(saved()?.error ? "" : "stored").toBe(outcome);
});

test("a record that arrives after the sign-out is ignored", async () => {
  let answer: (value: Response) => void = () => undefined;
  service.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  store.dispatch(actions.fetchTncStateRequest());
  store.dispatch({ type: SIGN_OUT });
  answer(Response.json(entry(encoded)));
  await settle();
  expect(saved()).toEqual(tncInitState);
});

test("a sign-in resets the record, even if there was no sign-out before", () => {
  store.dispatch(actions.fetchTncStateSuccess({ custKey: "v2", custValue: { terms: "Y" } }));
  store.dispatch({ type: FETCH_ACCESS_TOKEN_SUCCESS });
  expect(saved()).toEqual(tncInitState);
});

test("a single key is only reset if its channel is named, too", async () => {
  service.mockImplementation(reply([]));
  store.dispatch(actions.resetCustomerStateRequest({ custKey: "SubmittedForm" }));
  expect(service).not.toHaveBeenCalled();
  store.dispatch(actions.resetCustomerStateRequest({ channel: "vimo", custKey: "SubmittedForm" }));
  await settle();
  expect(service.mock.calls.map(([url]) => url.split("?")[0])).toEqual(["https://a.hk/set", "https://a.hk/get"]);
});
