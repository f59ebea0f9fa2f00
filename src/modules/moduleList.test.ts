import type { FeatureIndex } from "@/framework/featureIndex";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { simulate } from "@/platform/simulator";
import { moduleList } from "./moduleList";

// Registers nothing, but turns on the protection against screenshots.
const withoutRegistrations = "privacy-snapshot";

test.each([...moduleList])("%s loads and registers under its own name", (name, entry) => {
  simulate({ buildSettings: { IS_ENABLE_AB_TEST: "true" } });
  const { init, appendServerConfig }: FeatureIndex = entry.load();
  init?.({});
  const slices = reducerRegistry.getReducers().modules.get(name);
  const isKnown = slices !== undefined || screenRegistry.getScreensByModule(name).size > 0;
  expect(isKnown).toBe(name !== withoutRegistrations);
  // Settings need both an action that sets them and a reducer that stores them.
  expect(slices?.has("config") ?? false).toBe(appendServerConfig !== undefined);
  if (appendServerConfig) expect(appendServerConfig({}).type).toContain(`app/${name}/`);
});
