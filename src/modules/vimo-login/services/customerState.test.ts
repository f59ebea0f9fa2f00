import { SIGN_OUT } from "@/framework/actionTypes";
import type { Action } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { simulateFault } from "@/scripts/connectSandbox";
import { applySettings, signIn } from "@/scripts/requestHelpers";
import { onGetCustomerStateRequest, onSetCustomerStateRequest } from "./termsOperations";

const actions: Action[] = [];
const dispatch = (action: Action) => actions.push(action);

beforeEach(async () => {
  actions.length = 0;
  await signIn();
  const url = "http://localhost/api/customer-state";
  applySettings({ "vimo-login": { termsConditions: { getCustomerStateUrl: url, setCustomerStateUrl: url } } });
});

const outcome = async () => {
  await new Promise((resolve) => setTimeout(resolve, 50));
  return actions.splice(0).map(({ type, payload }) => [type.split("/").at(-1), payload]);
};

test("an entry is written as the JSON text of the encoded value, and read as it is stored", async () => {
  onSetCustomerStateRequest(dispatch, "vimo", "k", "好 1");
  expect((await outcome()).map(([type]) => type)).toEqual(["SET_CUSTOMER_STATE_STARTED", "SET_CUSTOMER_STATE_SUCCESS"]);
  onGetCustomerStateRequest(dispatch, "vimo", "k");
  expect(await outcome()).toEqual([
    ["GET_CUSTOMER_STATE_STARTED", undefined],
    ["GET_CUSTOMER_STATE_SUCCESS", [expect.objectContaining({ custKey: "k", custValue: '"%E5%A5%BD%201"' })]],
  ]);
});

test.each<[string, () => unknown, string]>([
  ["an HTML response", () => simulateFault({ route: "GET /api/customer-state", body: "<html>" }), "Unexpected token"],
  ["no signed-in customer", () => store.dispatch({ type: SIGN_OUT }), "user has logged out"],
])("reading an entry fails with %s", async (_trouble, play, message) => {
  await play();
  onGetCustomerStateRequest(dispatch, "vimo", "k");
  const failure = { message: expect.stringContaining(message) };
  expect((await outcome()).at(-1)).toEqual(["GET_CUSTOMER_STATE_FAILED", expect.objectContaining(failure)]);
});
