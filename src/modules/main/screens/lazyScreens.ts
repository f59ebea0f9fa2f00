// Screens whose code loads when they first open, so that the app starts faster.
import type { ComponentType } from "react";
import { type BottomTabTextOptions, bindScreenInfo, type ScreenTitle } from "@/framework/navigation/screenInfo";
import { WebPage } from "@/src/shared/webPages/WebPage";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { RequestBioAuthPermissionScreen } from "./RequestBioAuthPermissionScreen";
import { RequestNotiPermissionScreen } from "./RequestNotiPermissionScreen";
import { ScreenNotFound } from "./ScreenNotFound";
import { SupportScreen } from "./SupportScreen";

const lazyScreen = <Props extends object>(
  screenName: string,
  title: ScreenTitle,
  load: () => ComponentType<Props>,
  tabOptions?: BottomTabTextOptions,
) => bindScreenInfo(definition.moduleName, screenName, undefined, tabOptions)(lazyComponent(load), title);

const withoutTabs = { hideBottomTabs: true };

export const supportScreen = lazyScreen("supportScreen", "UI_CONTACT_US_TITLE", () => SupportScreen, withoutTabs);

export const requestNotiPermissionScreen = lazyScreen(
  "requestNotiPermissionScreen",
  null,
  () => RequestNotiPermissionScreen,
  withoutTabs,
);
export const requestBioAuthPermissionScreen = lazyScreen(
  "requestBioAuthPermissionScreen",
  null,
  () => RequestBioAuthPermissionScreen,
  withoutTabs,
);

/** Shows a campaign's page before the feature for web pages is loaded. */
export const campaignWebview = bindScreenInfo(definition.moduleName, "campaignWebview")(WebPage, null);

export const screenNotFound = lazyScreen("screenNotFound", null, () => ScreenNotFound);
