// Screens whose code is evaluated when they first open, so that the app starts with its first one alone.
import type { ComponentType } from "react";
import { type BottomTabTextOptions, bindScreenInfo, type ScreenTitle } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const late = (
  screenName: string,
  title: ScreenTitle,
  load: () => ComponentType<object>,
  tabOptions?: BottomTabTextOptions,
) => bindScreenInfo(definition.moduleName, screenName, undefined, tabOptions)(lateComponent(load), title);

const withoutTabs = { hideBottomTabs: true };

export const supportScreen = late(
  "supportScreen",
  "UI_CONTACT_US_TITLE",
  () => require("./SupportScreen").SupportScreen,
  withoutTabs,
);

export const RequestNotiPermissionScreen = late(
  "requestNotiPermissionScreen",
  null,
  () => require("./RequestNotiPermissionScreen").RequestNotiPermissionScreen,
  withoutTabs,
);
export const RequestBioAuthPermissionScreen = late(
  "requestBioAuthPermissionScreen",
  null,
  () => require("./RequestBioAuthPermissionScreen").RequestBioAuthPermissionScreen,
  withoutTabs,
);

/** Shows a campaign's page before the web pages' own feature is loaded. */
export const campaignWebview = late("campaignWebview", null, () => require("./CampaignWebview").CampaignWebview);

export const screenNotFound = late("screenNotFound", null, () => require("./ScreenNotFound").ScreenNotFound);
