// Stores the screens of all features, and the present tabs.
import type { BottomTabItem, ScreenComponent } from "../navigation/screenInfo";
import { warnDevelopers } from "../warnDevelopers";

interface Options {
  /**
   * True if links from other apps, websites and untrusted pages may open the screen by its name. The screen must work
   * without props, and the customer must be able to leave it.
   */
  isOpenToAll?: boolean;
}

interface ScreenEntry extends Options {
  name: string;
  component: ScreenComponent;
}
export interface FoundScreen extends Options {
  id: string;
  component: ScreenComponent;
}

export class ScreenRegistry {
  private screens = new Map<string, Map<string, ScreenEntry>>();
  private tabScreens: readonly BottomTabItem[] = [];

  register(component: ScreenComponent, options?: Options): void {
    const { moduleName, screenId, screenName } = component;
    const screens = this.screens.get(moduleName) ?? new Map<string, ScreenEntry>();
    this.screens.set(moduleName, screens);
    screens.set(screenId, { name: screenName, component, ...options });
  }

  /** Returns the module's screens by their ids, in the order of registration. */
  getScreensByModule(moduleName: string): Map<string, ScreenEntry> {
    return new Map(this.screens.get(moduleName));
  }

  /** Returns the first screen with this name. Warns developers if there is none. */
  getScreenByModuleScreen(moduleName: string, screenName: string): FoundScreen | null {
    const found = this.findScreen(moduleName, screenName);
    if (!found) warnDevelopers(`No screen is registered as "${moduleName}/${screenName}"`);
    return found;
  }

  /** Like `getScreenByModuleScreen`, without the warning. */
  findScreen(moduleName: string, screenName: string): FoundScreen | null {
    for (const [id, { name, ...entry }] of this.screens.get(moduleName) ?? []) {
      if (name === screenName) return { id, ...entry };
    }
    return null;
  }

  getVimoWebViewScreen(): FoundScreen | null {
    return this.getScreenByModuleScreen("vimo-webview", "vimoWebView");
  }

  getCMSWebViewScreen(): FoundScreen | null {
    return this.getScreenByModuleScreen("vimo-cms", "cmsWebView");
  }

  getCustomWebViewScreen(moduleName?: string, screenName?: string): FoundScreen | null {
    const custom = moduleName && screenName ? this.getScreenByModuleScreen(moduleName, screenName) : null;
    return custom ?? this.getVimoWebViewScreen();
  }

  setBottomTabScreens(screens: readonly BottomTabItem[]): void {
    this.tabScreens = screens;
  }

  getBottomTabScreens(): readonly BottomTabItem[] {
    return this.tabScreens;
  }

  /** Removes the screens of one module. */
  clearModule(moduleName: string): void {
    this.screens.delete(moduleName);
  }

  /** Removes all screens, but keeps the list of tabs. */
  clearAll(): void {
    this.screens.clear();
  }
}
