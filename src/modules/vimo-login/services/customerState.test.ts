import { actionRegistry } from "@/framework/registries";
import type { Action } from "@/framework/state";
import type { Reply } from "@/platform/http";
import { onGetCustomerStateRequest, onSetCustomerStateRequest } from "./termsOperations";

const fetch = jest.fn<Promise<Reply>, [url: string, options: { body?: string }]>();
const actions: Action[] = [];
const dispatch = (action: Action) => actions.push(action);

beforeEach(() => {
  actions.length = 0;
  actionRegistry.register(null, "duVirFetchWithToken", fetch as never);
});
afterEach(() => actionRegistry.clearAll());

const answer = (json: () => Promise<unknown>) => fetch.mockResolvedValueOnce({ json } as Reply);
const outcome = async () => {
  await new Promise((resolve) => setTimeout(resolve, 0));
  return actions.map(({ type, payload }) => [type.split("/").at(-1), payload]);
};

test("an entry is read", async () => {
  answer(async () => [{ custKey: "k", custValue: "{}" }]);
  onGetCustomerStateRequest(dispatch, "vimo", "k");
  expect(await outcome()).toEqual([
    ["GET_CUSTOMER_STATE_STARTED", undefined],
    ["GET_CUSTOMER_STATE_SUCCESS", [{ custKey: "k", custValue: "{}" }]],
  ]);
  expect(fetch.mock.lastCall?.[0]).toBe("?channel=vimo&custKey=k");
});

test("an entry is written as the JSON text of the encoded value", async () => {
  answer(async () => ({ status: "saved" }));
  onSetCustomerStateRequest(dispatch, "vimo", "k", "好 1");
  expect((await outcome()).at(-1)).toEqual(["SET_CUSTOMER_STATE_SUCCESS", { status: "saved" }]);
  expect(JSON.parse(fetch.mock.lastCall?.[1].body ?? "")).toEqual({
    insertCustomerStateRequest: { channelCode: "vimo", custKey: "k", custValue: '"%E5%A5%BD%201"' },
  });
});

test.each([
  ["a page", () => answer(() => Promise.reject(new SyntaxError("Unexpected token"))), "Unexpected token"],
  ["no feature that can ask", () => actionRegistry.clearAll(), "No feature can make the request"],
])("%s is a failure", async (_trouble, play, message) => {
  play();
  onGetCustomerStateRequest(dispatch, "vimo", "k");
  expect((await outcome()).at(-1)).toEqual(["GET_CUSTOMER_STATE_FAILED", { message }]);
});
