import { SIGN_OUT } from "@/framework/actionTypes";
import { actionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import type { Reply } from "@/platform/http";
import * as actions from "../actions/featuresActions";
import { appendServerConfig, configReducer } from "../definition";
import { registerPersistedReducer } from "../persistedReducer";
import { tncInitState } from "../reducers/featuresReducer";
import { getTncKey, getTncState } from "../selectors";
import { tncSaga } from "./tncSaga";

const fetch = jest.fn<Promise<Reply>, [url: string, options: { method: string; body?: string }]>();
const saved = () => store.getState().persistedReducer?.["vimo-tnc"];
const soon = () => new Promise((resolve) => setTimeout(resolve, 0));
const reply = (body: unknown, status = 200) => ({ status, json: async () => body }) as Reply;

beforeEach(() => {
  resetForTests();
  fetch.mockReset();
  registerPersistedReducer();
  reducerRegistry.register("vimo-tnc", "config", configReducer);
  reducerRegistry.replaceReducers();
  actionRegistry.register(null, "duVirFetchWithToken", fetch as never);
  sagaRegistry.register("vimo-tnc", "tnc", tncSaga);
  const urls = { getCustomerStateUrl: "https://a.hk/get", setCustomerStateUrl: "https://a.hk/set" };
  store.dispatch(appendServerConfig({ ...urls, channel: "vimo", custKey: "v2" }));
});

const encoded = "%7B%22terms%22:%22Y%22%7D";
const entry = (custValue: unknown) => [{ custKey: "another", custValue }];

test.each([
  ["encoded", entry(encoded), { terms: "Y" }],
  ["plain", entry('{"terms":"Y"}'), { terms: "Y" }],
  ["never written", [], {}],
  ["emptied", entry(""), {}],
  ["no record", entry("1"), {}],
])("a record that is %s is read", async (_kind, body, record) => {
  fetch.mockResolvedValue(reply(body));
  store.dispatch(actions.fetchTncStateRequest());
  await soon();
  expect(fetch.mock.lastCall?.[0]).toBe("https://a.hk/get?channel=vimo&custKey=v2");
  expect([getTncKey(store.getState()), getTncState(store.getState())]).toEqual(["v2", record]);
});

test.each([
  ["can't be read", reply(entry("{"))],
  ["can't be had", reply({}, 500)],
])("a record that %s leaves the last one", async (_trouble, bad) => {
  store.dispatch(actions.fetchTncStateSuccess({ custKey: "v1", custValue: { terms: "Y" } }));
  fetch.mockResolvedValue(bad);
  store.dispatch(actions.fetchTncStateRequest());
  await soon();
  expect(saved()).toMatchObject({ tncKey: "v1", tncState: { terms: "Y" }, error: expect.any(Object) });
  expect(saved()?.error).not.toBeNull();
});

const written = () =>
  fetch.mock.calls.map(([, { body = "" }]) => {
    const { custKey, custValue } = JSON.parse(body).insertCustomerStateRequest;
    return [custKey, decodeURI(custValue)];
  });

test.each([
  [200, { terms: "Y" }, '{"DM":"N"}', "v2"],
  [200, { terms: "Y", DM: "Y" }, '{"DM":"Y"}', "v2"],
  [201, { terms: "Y" }, '{"DM":"N"}', ""],
] as const)("a write that is answered with %i, of %j", async (status, record, directMarketing, key) => {
  fetch.mockResolvedValue(reply({}, status));
  store.dispatch(actions.putTncStateRequest(record));
  await soon();
  expect(written()).toEqual([
    ["v2", JSON.stringify(record)],
    ["VimoDM", directMarketing],
  ]);
  expect(getTncKey(store.getState())).toBe(key);
});

test("what arrives after the sign-out isn't the next customer's", async () => {
  let answer: (value: Reply) => void = () => undefined;
  fetch.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  store.dispatch(actions.fetchTncStateRequest());
  store.dispatch({ type: SIGN_OUT });
  answer(reply(entry(encoded)));
  await soon();
  expect(saved()).toEqual(tncInitState);
});

test("who signs in after a sign-in that was broken off hasn't accepted anything", () => {
  store.dispatch(actions.fetchTncStateSuccess({ custKey: "v2", custValue: { terms: "Y" } }));
  store.dispatch({ type: FETCH_ACCESS_TOKEN_SUCCESS });
  expect(saved()).toEqual(tncInitState);
});

test("a single key is emptied only when it's named in full", async () => {
  fetch.mockResolvedValue(reply([]));
  store.dispatch(actions.resetCustomerStateRequest({ custKey: "SubmittedForm" }));
  expect(fetch).not.toHaveBeenCalled();
  store.dispatch(actions.resetCustomerStateRequest({ channel: "vimo", custKey: "SubmittedForm" }));
  await soon();
  expect(fetch.mock.calls.map(([url]) => url.split("?")[0])).toEqual(["https://a.hk/set", "https://a.hk/get"]);
});
