// Screens whose code is evaluated when they first open, so that the app starts with its first one alone.
import type { ComponentType } from "react";
import { bindScreenInfo, type ScreenComponent } from "@/framework/navigation/screenInfo";
import { loadLate } from "@/platform/lateModule";
import { definition } from "../definition";

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
type Screen = ComponentType<any>;

function late(screenName: string, load: () => Screen): ScreenComponent {
  let Loaded: Screen | undefined;
  return bindScreenInfo(
    definition.moduleName,
    screenName,
  )((props: object) => {
    Loaded ??= loadLate(load);
    return <Loaded {...props} />;
  });
}

export const supportScreen = late("supportScreen", () => require("./SupportScreen").SupportScreen);

export const RequestNotiPermissionScreen = late(
  "requestNotiPermissionScreen",
  () => require("./RequestNotiPermissionScreen").RequestNotiPermissionScreen,
);
export const RequestBioAuthPermissionScreen = late(
  "requestBioAuthPermissionScreen",
  () => require("./RequestBioAuthPermissionScreen").RequestBioAuthPermissionScreen,
);

/** Shows a campaign's page before the web pages' own feature is loaded. */
export const campaignWebview = late("campaignWebview", () => require("./CampaignWebview").CampaignWebview);
