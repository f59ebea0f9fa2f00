// What a screen may say about its top bar.
import type { ReactNode } from "react";
import { mergeRecords } from "@/platform/navigation/options";
import { type BarIcon, getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export interface TopBarButton {
  /** "backBtn", "closeBtn", "rightBtn", "skipBtn". */
  id: string;
  icon?: BarIcon;
  /** Labels a button without an icon, and names the button in analytics. */
  text?: string;
  fontSize?: number;
}

export interface TopBarState {
  title: {
    text: string;
    alignment: "left" | "center" | "right";
    fontFamily: string;
    color: string;
    fontSize: number;
    visible: boolean;
  };
  /** Only the first of each list is drawn. */
  leftButtons: readonly TopBarButton[];
  rightButtons: readonly TopBarButton[];
  background: {
    /** Lies behind the bar's content. Without one the bar has the app's colours. */
    component?: ReactNode;
    visible: boolean;
    /** Covers the whole bar. */
    color?: string;
  };
  /** The bar lies over the screen's content instead of above it. */
  drawBehind: boolean;
  visible: boolean;
  /** The bar is only as high as the status bar. */
  safeAreaOnly: boolean;
  showOverlay: boolean;
  /** Takes the presses instead of the bar itself. */
  onPress?(event: { buttonId: string }): void;
}

type Part<Record> = { [Key in keyof Record]?: Record[Key] };
export type TopBarOptions = {
  [Key in keyof TopBarState]?: Key extends "title" | "background" ? Part<TopBarState[Key]> : TopBarState[Key];
};

/** What the screen gets of its bar. */
export interface TopBarProps {
  mergeTopNavBarOptions(componentId: string, options: { topBar?: TopBarOptions }): void;
  topNavBarState: TopBarState;
}

/** From the screen's upper edge. */
export const topBarHeight = ({ safeAreaOnly }: Pick<TopBarState, "safeAreaOnly">): number =>
  getStatusBarHeight() + (safeAreaOnly ? 0 : 44);

/** Lists replace each other as a whole: an empty one takes the button away. */
export const mergeTopBar = (state: TopBarState, options: TopBarOptions = {}): TopBarState =>
  mergeRecords(state, options);

export function initialTopBar(options?: TopBarOptions, isTransparent = false): TopBarState {
  const defaults: TopBarState = {
    title: {
      text: "",
      alignment: "center",
      fontFamily: StyleSheet.value("$fontFamilyBold"),
      color: StyleSheet.value("$white"),
      fontSize: 17,
      visible: true,
    },
    leftButtons: [
      { id: "backBtn", icon: getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } }) },
    ],
    rightButtons: [],
    background: { visible: !isTransparent },
    drawBehind: isTransparent,
    visible: true,
    safeAreaOnly: false,
    showOverlay: false,
  };
  return mergeTopBar(defaults, options);
}
