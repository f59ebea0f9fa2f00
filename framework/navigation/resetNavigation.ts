// Builds the root that a configuration describes: the screen that the app enters on, and the features' tabs.
import { screenRegistry } from "../registries";
import type { FoundScreen } from "../registries/ScreenRegistry";
import {
  getEntryPointModule,
  getEntryPointScreen,
  getEntryPoints,
  getModules,
  getModuleUiBottomTabScreens,
} from "../system/moduleConfigSelectors";
import type { ModuleConfig } from "../system/types";
import { setRoot } from "./navigationService";
import type { BottomTabItem } from "./screenInfo";

type Config = ModuleConfig | null | undefined;

function entryScreens(moduleConfig: Config): FoundScreen[] {
  return getEntryPoints(moduleConfig).flatMap((entryPoint) => {
    const screenName = getEntryPointScreen(entryPoint) || "beforeLogin";
    return screenRegistry.getScreenByModuleScreen(getEntryPointModule(entryPoint) ?? "", screenName) ?? [];
  });
}

const tabScreens = (moduleConfig: Config): FoundScreen[] =>
  getModules(moduleConfig).flatMap((name) =>
    getModuleUiBottomTabScreens(name, moduleConfig).flatMap(
      (screenName) => screenRegistry.getScreenByModuleScreen(name, screenName) ?? [],
    ),
  );

function tabItem({ component }: FoundScreen): BottomTabItem {
  const { screenName, moduleName, bottomTabTextOptions, enableRedDot, enableNotiDot, bottomTabIcon } = component;
  return { screenName, moduleName, bottomTabTextOptions, enableRedDot, enableNotiDot, bottomTabIcon };
}

/** Rejects, and leaves the present root as it is, when not one of the configuration's screens exists. */
export async function resetNavigation(moduleConfig: Config, clearBottomTabs = false): Promise<void> {
  const tabs = clearBottomTabs ? [] : tabScreens(moduleConfig);
  const screens = [...entryScreens(moduleConfig), ...tabs];
  if (screens.length === 0) throw new Error("None of the configuration's screens exists");

  // Without features there is nothing to say about tabs.
  if (clearBottomTabs || getModules(moduleConfig).length > 0) screenRegistry.setBottomTabScreens(tabs.map(tabItem));
  // A tab that is the entry screen as well keeps its first place.
  await setRoot(new Map(screens.map(({ id, component }) => [id, component])));
}
