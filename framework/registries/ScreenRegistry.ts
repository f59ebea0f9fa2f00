// Every feature's screens, and the tabs of the current root.
import type { BottomTabItem, ScreenComponent } from "../navigation/screenInfo";
import { warnDevelopers } from "../warnDevelopers";

interface Options {
  /**
   * Anybody's link may open the screen by its name: other apps', web links', foreign pages'. It needs nothing to show,
   * and has a way out.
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

  /** Screen id → screen, in the order of registration. */
  getScreensByModule(moduleName: string): Map<string, ScreenEntry> {
    return new Map(this.screens.get(moduleName));
  }

  /** For whoever wants to open the screen: the first that the module registered under this name. */
  getScreenByModuleScreen(moduleName: string, screenName: string): FoundScreen | null {
    const found = this.findScreen(moduleName, screenName);
    if (!found) warnDevelopers(`No screen is registered as "${moduleName}/${screenName}"`);
    return found;
  }

  /** The same for whoever only asks whether there is one. */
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

  /** Forgets the screens of one module. */
  clearModule(moduleName: string): void {
    this.screens.delete(moduleName);
  }

  /** Forgets all screens. The tab list stays. */
  clearAll(): void {
    this.screens.clear();
  }
}
