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
import type { BottomTabItem, ScreenComponent } from "./screenInfo";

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

function tabItem(screen: ScreenComponent): BottomTabItem {
  const { screenName, moduleName, bottomTabTextOptions, enableRedDot, enableNotiDot, bottomTabIcon } = screen;
  return { screenName, moduleName, bottomTabTextOptions, enableRedDot, enableNotiDot, bottomTabIcon };
}

/** Rejects, and leaves the present root as it is, when not one of the configuration's screens exists. */
export async function resetNavigation(moduleConfig: Config, clearBottomTabs = false): Promise<void> {
  const tabs = clearBottomTabs ? [] : tabScreens(moduleConfig);
  // A tab that is the entry screen as well keeps its first place.
  const screens = new Map([...entryScreens(moduleConfig), ...tabs].map(({ id, component }) => [id, component]));
  if (screens.size === 0) throw new Error("None of the configuration's screens exists");

  // Without features there is nothing to say about tabs.
  if (clearBottomTabs || getModules(moduleConfig).length > 0) {
    // In the root's order: the bar opens screens by their places there.
    const tabIds = new Set(tabs.map(({ id }) => id));
    const inOrder = [...screens].filter(([id]) => tabIds.has(id));
    screenRegistry.setBottomTabScreens(inOrder.map(([, screen]) => tabItem(screen)));
  }
  await setRoot(screens);
}
