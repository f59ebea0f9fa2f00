import * as navigation from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { prepare } from "@/src/modules/main/testPhone";
import { fetchCustomerFailure, fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import { deepLinkToEHubPageAction } from "./actions/deepLinkActions";
import * as hub from "./index";

const navigate = jest.spyOn(navigation, "navigate").mockResolvedValue(undefined);

beforeEach(() => {
  jest.useFakeTimers();
  prepare();
  hub.init();
  reducerRegistry.replaceReducers();
  navigate.mockClear();
});
afterEach(() => jest.useRealTimers());
afterAll(() => jest.restoreAllMocks());

test.each<[what: string, come: () => unknown, pages: number, alerts: number]>([
  ["opens when it has loaded", () => store.dispatch(fetchCustomerSuccess({})), 1, 0],
  ["shows an error if it can't be loaded", () => store.dispatch(fetchCustomerFailure({})), 0, 1],
  ["shows an error if it takes too long", () => jest.advanceTimersByTimeAsync(21_000), 0, 1],
])("the hub waits for the customer's record, and %s", async (_what, come, pages, alerts) => {
  store.dispatch(deepLinkToEHubPageAction("home", "vivuzizersit://vimo-e-hub/list"));
  await jest.advanceTimersByTimeAsync(1000);
  expect([navigate.mock.calls.length, calls("dialogs").length]).toEqual([0, 0]);
  await come();
  // The link has been handled by now, so a later record mustn't open another page.
  store.dispatch(fetchCustomerSuccess({}));
  await jest.advanceTimersByTimeAsync(0);
  expect([navigate.mock.calls.length, calls("dialogs").length]).toEqual([pages, alerts]);
});
