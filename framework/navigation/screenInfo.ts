// Turns a component into a screen: adds its feature, name, title and tab options.
import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";
import { getComponentName } from "../componentNames";
import type { RootState } from "../state";
import type { TextKey } from "../texts";
import { createNamedComponent } from "./createNamedComponent";

export interface BottomTabTextOptions {
  /** The text key of the tab's label. */
  key?: TextKey;
  /** Hides the chat tab while this screen is open. */
  hideChatbotIcon?: boolean;
  /** Hides the tab bar while this screen is open. */
  hideBottomTabs?: boolean;
  /** A press on the tab opens this link instead of selecting the tab. */
  deepLinkUrl?: string;
}

/** One tab of the app's tab bar. */
export interface BottomTabItem {
  screenName: string;
  moduleName: string;
  bottomTabTextOptions?: BottomTabTextOptions;
  enableRedDot: boolean;
  enableNotiDot: boolean;
  bottomTabIcon?: ImageSourcePropType;
}

/**
 * The screen's title in the top bar, if the caller doesn't set one: a text key, or a text from the settings. Null if
 * the screen has no bar, shows the title on the page, or shows a web page, whose link contains the title.
 */
export type ScreenTitle = TextKey | ((state: RootState) => string) | null;

export interface ScreenInfo extends BottomTabItem {
  /** The id with which the screen is registered: `<module>/<screen>`. */
  screenId: string;
  title?: ScreenTitle;
  /**
   * True if the screen is mounted even without network, below the error page. Other screens are only mounted when there
   * is a network.
   */
  beginsWithoutNetwork?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
export type ScreenComponent = ComponentType<any> & ScreenInfo;

/** Creates a new screen from a component. One component can become several screens. */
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
    return Object.assign(createNamedComponent(component, `${screenId}/Connect(${getComponentName(component)})`), info);
  };
}
