// Opens the entry screen and the tabs of a configuration.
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

/**
 * Opens the configuration's entry screen, and its tabs unless `clearBottomTabs` is true. If none of these screens
 * exists, rejects and keeps the present ones.
 */
export async function resetNavigation(moduleConfig: Config, clearBottomTabs = false): Promise<void> {
  const tabs = clearBottomTabs ? [] : tabScreens(moduleConfig);
  // An entry screen that is also a tab keeps its place before the other tabs.
  const screens = new Map([...entryScreens(moduleConfig), ...tabs].map(({ id, component }) => [id, component]));
  if (screens.size === 0) throw new Error("None of the configuration's screens exists");

  // A configuration without features doesn't change the tabs, unless `clearBottomTabs` is true.
  if (clearBottomTabs || getModules(moduleConfig).length > 0) {
    // In the order in which `setRoot` opens them, because the tab bar selects screens by index.
    const tabIds = new Set(tabs.map(({ id }) => id));
    const inOrder = [...screens].filter(([id]) => tabIds.has(id));
    screenRegistry.setBottomTabScreens(inOrder.map(([, screen]) => tabItem(screen)));
  }
  await setRoot(screens);
}
