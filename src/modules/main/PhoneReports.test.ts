/*
 * Drives `PhoneReports` with simulated app states and checks which actions reach the store, and in
 * which order. The setup builds the reporter on the real store, then wraps `dispatch` to note the
 * last part of each action type. `move` clears that list before each state, so a test sees only
 * what the last state caused.
 */
import { APP_INIT_DONE } from "@/framework/actionTypes";
import { actionRegistry, reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { systemReducer } from "@/framework/system/systemReducer";
import type { AppState } from "@/platform/device/appState";
import { emit, simulate } from "@/platform/simulator";
import { PhoneReports } from "./PhoneReports";
import { onUpdateSystemIsConnected } from "./updateIsConnected";

let types: string[];

beforeEach(() => {
  resetForTests();
  // Jest's fake timers also replace `Date`, so the length of an absence is exactly the time that
  // `move` advances.
  jest.useFakeTimers();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.replaceReducers();
  actionRegistry.registerAll({ onUpdateSystemIsConnected });
  new PhoneReports(store);
  types = [];
  // Taken before the spy is installed. The mock would call itself endlessly if it went through
  // `store.dispatch`.
  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    types.push(action.type.split("/").at(-1) ?? "");
    return dispatch(action);
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Puts the app into each state for some seconds. Returns the types of the actions that the last state has caused. */
async function move(...states: [state: AppState, seconds: number][]) {
  for (const [state, seconds] of states) {
    // Without this, the result for ["background", 3], ["active", 0] would also contain
    // APP_STATE_BACKGROUND.
    types = [];
    emit({ type: "appState", state });
    await jest.advanceTimersByTimeAsync(seconds * 1000);
  }
  return types;
}

/**
 * The two actions for the network, in the order in which `handleConnectivityChange` dispatches
 * them.
 */
const connection = ["UPDATE_SYSTEM_IS_CONNECTED", "UPDATE_SYSTEM_CONNECTION_TYPE"];
const back = ["LOAD_DEVICE_INFO", "FETCH_SYSTEM_STATUS_REQUEST", "APP_STATE_FOREGROUND", ...connection];

test("on iOS every return to the app is reported, and launches the app again if its launch hasn't ended", async () => {
  // Lets the first network report arrive. It comes without any change of the app's state.
  await jest.advanceTimersByTimeAsync(0);
  expect(types).toEqual(connection);
  expect(await move(["inactive", 0])).toEqual([]);
  expect(await move(["active", 0])).toEqual(["APP_INIT", ...back]);
  store.dispatch({ type: APP_INIT_DONE });
  expect(await move(["inactive", 0], ["active", 0])).toEqual(back);
  expect(await move(["background", 0])).toEqual(["APP_STATE_BACKGROUND"]);
});

test("on Android a short absence isn't reported", async () => {
  simulate({ device: { os: "android" } });
  expect(await move(["background", 3], ["active", 0])).toEqual(back);
  // One millisecond below the limit of 3000 ms counts as a short absence, while exactly 3 seconds
  // is already reported.
  expect(await move(["background", 2.999], ["active", 0])).toEqual([]);
  expect(await move(["background", 3], ["active", 0])).toEqual(back);
});
