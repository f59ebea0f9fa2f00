// Screens whose code is evaluated when they first open, so that the app starts with its first one alone.
import type { ComponentType } from "react";
import { type BottomTabTextOptions, bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const late = (screenName: string, load: () => ComponentType<object>, tabOptions?: BottomTabTextOptions) =>
  bindScreenInfo(definition.moduleName, screenName, undefined, tabOptions)(lateComponent(load));

const withoutTabs = { hideBottomTabs: true };

export const supportScreen = late("supportScreen", () => require("./SupportScreen").SupportScreen, withoutTabs);

export const RequestNotiPermissionScreen = late(
  "requestNotiPermissionScreen",
  () => require("./RequestNotiPermissionScreen").RequestNotiPermissionScreen,
  withoutTabs,
);
export const RequestBioAuthPermissionScreen = late(
  "requestBioAuthPermissionScreen",
  () => require("./RequestBioAuthPermissionScreen").RequestBioAuthPermissionScreen,
  withoutTabs,
);

/** Shows a campaign's page before the web pages' own feature is loaded. */
export const campaignWebview = late("campaignWebview", () => require("./CampaignWebview").CampaignWebview);

export const screenNotFound = late("screenNotFound", () => require("./ScreenNotFound").ScreenNotFound);
