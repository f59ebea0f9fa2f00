// What every screen component carries: which feature it belongs to, its name there and its looks as a tab.
import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";
import { getComponentName } from "../componentNames";
import type { RootState } from "../state";
import type { TextKey } from "../texts";
import { createScreen } from "./createScreen";

export interface BottomTabTextOptions {
  /** The text key of the tab's label. */
  key?: TextKey;
  /** No chat tab in the bar while this screen shows. */
  hideChatbotIcon?: boolean;
  /** No tab bar over this screen. */
  hideBottomTabs?: boolean;
  /** A press on the tab opens this link and selects nothing. */
  deepLinkUrl?: string;
}

/** One tab of the app's own tab bar. */
export interface BottomTabItem {
  screenName: string;
  moduleName: string;
  bottomTabTextOptions?: BottomTabTextOptions;
  enableRedDot: boolean;
  enableNotiDot: boolean;
  bottomTabIcon?: ImageSourcePropType;
}

/**
 * How the top bar calls the screen, unless whoever opens it has another title: a text's key, or a text out of the
 * settings. `null`: the screen hides its bar, has its title on the page, or shows a web page, which its link names.
 */
export type ScreenTitle = TextKey | ((state: RootState) => string) | null;

export interface ScreenInfo extends BottomTabItem {
  /** `<module>/<screen>`: the name under which the screen is registered. */
  screenId: string;
  title?: ScreenTitle;
  /** Other screens that open without network begin once there is one. */
  beginsWithoutNetwork?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
export type ScreenComponent = ComponentType<any> & ScreenInfo;

/** Makes a new screen out of a component each time, so one component can serve under two names. */
export function bindScreenInfo(
  moduleName: string,
  screenName: string,
  bottomTabIcon?: ImageSourcePropType,
  bottomTabTextOptions?: BottomTabTextOptions,
  enableRedDot = false,
  enableNotiDot = false,
) {
  // biome-ignore lint/suspicious/noExplicitAny: see ScreenComponent
  return (component: ComponentType<any>, title?: ScreenTitle): ScreenComponent => {
    const screenId = `${moduleName}/${screenName}`;
    const info: ScreenInfo = {
      moduleName,
      screenName,
      screenId,
      title,
      bottomTabIcon,
      bottomTabTextOptions,
      enableRedDot,
      enableNotiDot,
    };
    return Object.assign(createScreen(component, `${screenId}/Connect(${getComponentName(component)})`), info);
  };
}
