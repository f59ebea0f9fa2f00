import { simulate } from "@/platform/simulator";
import { resetForTests } from "../resetForTests";
import type { RootState } from "../state";
import * as device from "./deviceInfoSelectors";
import { getLanguage } from "./getLanguage";
import { SystemInitialState } from "./initialStates";
import { getModuleConfig, getModules } from "./moduleConfigSelectors";
import * as navigation from "./navigationSelectors";
import * as config from "./systemConfigSelectors";
import * as system from "./systemSelectors";

beforeEach(resetForTests);

// Most of the state is missing after the saved branch was restored, until the features have loaded.
test.each<RootState>([{}, { system: {}, persistedReducer: {} }, { system: { system: SystemInitialState } }])(
  "every selector answers on %j, with the same object each time",
  (state) => {
    for (const [name, select] of Object.entries({ ...device, ...navigation, ...config, ...system })) {
      const read = select as (state: RootState) => unknown;
      expect([name, read(state)]).toEqual([name, read(state)]);
      expect(read(state)).toBe(read(state));
    }
  },
);

test("a selector returns null for a null field, and the default for a missing one", () => {
  expect(system.getAvators({ system: { system: SystemInitialState } })).toBeNull();
  expect(system.getAvators({})).toEqual({});
  expect(config.getRequestBiometricPermissionSnoozeeTime({ system: { config: {} } })).toBe(2_592_000);
});

test("the language is the device's until the customer chose one", () => {
  simulate({ device: { locale: "zh-Hant-HK" } });
  expect(getLanguage({})).toBe("zh");
  const user = { error: {}, customer: {}, mdmIds: [], deviceId: "", language: "en" };
  expect(getLanguage({ persistedReducer: { "vimo-profile": user } })).toBe("en");
});

test("features keep the configuration's order, and only its own names count", () => {
  const modules = { "vimo-login": { a: 1 }, system: null };
  expect(getModules({ modules })).toEqual(["vimo-login", "system"]);
  expect(getModules(null)).toEqual([]);
  expect(getModuleConfig("toString", { modules })).toBeUndefined();
});
