import type { FeatureIndex } from "@/framework/featureIndex";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { simulate } from "@/platform/simulator";
import { moduleList } from "./moduleList";

// It only switches the phone's own protection on.
const withoutRegistrations = "privacy-snapshot";

test.each([...moduleList])("%s loads and registers under its own name", (name, entry) => {
  simulate({ buildSettings: { IS_ENABLE_AB_TEST: "true" } });
  const { init, appendServerConfig }: FeatureIndex = entry.load();
  init?.({});
  const slices = reducerRegistry.getReducers().modules.get(name);
  const isKnown = slices !== undefined || screenRegistry.getScreensByModule(name).size > 0;
  expect(isKnown).toBe(name !== withoutRegistrations);
  // Its settings need both: who brings them, and who keeps them.
  expect(slices?.has("config") ?? false).toBe(appendServerConfig !== undefined);
  if (appendServerConfig) expect(appendServerConfig({}).type).toContain(`app/${name}/`);
});
