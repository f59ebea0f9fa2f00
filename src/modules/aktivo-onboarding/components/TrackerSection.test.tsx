import { cleanup, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { prepare } from "@/src/modules/main/testPhone";
import { DeviceStatusInitialState } from "@/src/shared/tracker/selectors";
import { TrackerSection } from "./TrackerSection";

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

interface Case {
  isLapsed?: boolean;
  isConnected?: boolean;
  disableTrackerList?: boolean;
  STAND_IN_URL?: string;
}

test.each<[string, Case, isShown: boolean]>([
  ["a policy in force", { isLapsed: false }, true],
  ["no policy in force", { isLapsed: true }, false],
  ["no policy in force, but a connected source", { isLapsed: true, isConnected: true }, true],
  ["a server that offers no trackers", { disableTrackerList: true }, false],
  ["a server that offers no trackers, but a connected source", { disableTrackerList: true, isConnected: true }, true],
  ["a build without a tracker", { STAND_IN_URL: "", isConnected: true }, false],
])("row visibility: %s", (_what, { isLapsed, isConnected = false, disableTrackerList, STAND_IN_URL }, isShown) => {
  prepare();
  if (STAND_IN_URL !== undefined) simulate({ buildSettings: { STAND_IN_URL } });
  const policies = [{ isLapsedPolicy: isLapsed ? "Y" : "N" }];
  reducerRegistry.register("vimo-insurance", "policy", () => ({ policyMapping: { mypolicy: { policies } } }));
  reducerRegistry.register("aktivo-onboarding", "config", () => ({ disableTrackerList }));
  const Garmin = { ...DeviceStatusInitialState, connected: isConnected };
  reducerRegistry.register("aktivo-onboarding", "aktivo", () => ({ Garmin }));
  reducerRegistry.replaceReducers();
  render(<TrackerSection componentId="" />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(screen.queryAllByRole("button")).toHaveLength(isShown ? 1 : 0);
});
