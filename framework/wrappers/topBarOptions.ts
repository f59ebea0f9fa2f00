// The options with which a screen changes its top bar.
import type { ReactNode } from "react";
import { mergeRecords } from "@/platform/navigation/options";
import { type BarIcon, getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export interface TopBarButton {
  /** "backBtn", "closeBtn", "rightBtn" or "skipBtn". */
  id: string;
  icon?: BarIcon;
  /** The label of a button without an icon, and the button's name in analytics. */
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
  /** Only the first button of each list is shown. */
  leftButtons: readonly TopBarButton[];
  rightButtons: readonly TopBarButton[];
  background: {
    /** Rendered behind the bar's content. The default is the app's gradient. */
    component?: ReactNode;
    visible: boolean;
    /** The colour of a layer that covers the whole bar, including its title and buttons. */
    color?: string;
  };
  /** True if the screen's content begins behind the bar instead of below it. */
  drawBehind: boolean;
  visible: boolean;
  /** True if the bar is only as high as the status bar. */
  safeAreaOnly: boolean;
  showOverlay: boolean;
  /** Replaces the default action of the buttons. */
  onPress?(event: { buttonId: string }): void;
}

type Part<Record> = { [Key in keyof Record]?: Record[Key] };
export type TopBarOptions = {
  [Key in keyof TopBarState]?: Key extends "title" | "background" ? Part<TopBarState[Key]> : TopBarState[Key];
};

/** The props that a screen gets for its top bar. */
export interface TopBarProps {
  mergeTopNavBarOptions(componentId: string, options: { topBar?: TopBarOptions }): void;
  topNavBarState: TopBarState;
}

/** Returns the bar's height, including the status bar. */
export const topBarHeight = ({ safeAreaOnly }: Pick<TopBarState, "safeAreaOnly">): number =>
  getStatusBarHeight() + (safeAreaOnly ? 0 : 44);

/** Merges options. A new list replaces the old one, so an empty list removes the buttons. */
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
