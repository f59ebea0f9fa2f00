// The configuration for a signed-in customer.
import { createHash } from "node:crypto";
import type { AppInfo, ModuleConfig } from "./configuration";
import { customerRecord } from "./customerRecord";
import type { Customer } from "./customers";
import { featureList } from "./featureLines";
import { trackerSettings } from "./settings/aktivo-onboarding";
import { contactCentreSettings } from "./settings/contact-center";
import { findMyPolicySettings } from "./settings/find-my-policy";
import { chatSettings } from "./settings/live-chat-button";
import { partnerServices } from "./settings/partners/partnerServices";
import { pushSettings } from "./settings/sfmc-push";
import { testersModules } from "./settings/testers";
import { historicalRatesSettings } from "./settings/vimo-amcm-historical-rates";
import { contentSettings } from "./settings/vimo-cms";
import { commonSettings } from "./settings/vimo-common";
import { customerProfileSettings } from "./settings/vimo-customer-profile";
import { aliases } from "./settings/vimo-deeplink-mapping";
import { eHubSettings } from "./settings/vimo-e-hub";
import { ebSettings } from "./settings/vimo-eb";
import { ebRevampSettings } from "./settings/vimo-eb-revamp";
import { giSettings } from "./settings/vimo-gi";
import { homeSettings } from "./settings/vimo-home-revamp";
import { insuranceSettings } from "./settings/vimo-insurance";
import { introSettings } from "./settings/vimo-intro";
import { healthNewsSettings } from "./settings/vimo-jov-blog";
import { lifeSettings } from "./settings/vimo-life";
import { modalSettings } from "./settings/vimo-modal";
import { additionalCards, myPrivilegesSettings } from "./settings/vimo-my-privileges";
import { partnersSettings } from "./settings/vimo-partners";
import { settingsScreenSettings } from "./settings/vimo-profile";
import { tenholtSettings } from "./settings/vimo-tenholt";
import { vhisSettings } from "./settings/vimo-vhis";
import { webinarSettings } from "./settings/vimo-webinar";

/** The features with their settings, in the order of the tabs. The app skips features that it doesn't know. */
const modules = (origin: string, customer: Customer, isForTesters: boolean): ModuleConfig["modules"] => ({
  system: { systemDomain: origin },
  "vimo-home-revamp": homeSettings(origin, isForTesters),
  "vimo-my-privileges": myPrivilegesSettings(origin, customer, isForTesters),
  ...additionalCards,
  "sfmc-push": pushSettings(),
  "vimo-customer-profile": customerProfileSettings(origin),
  "vimo-profile": settingsScreenSettings(origin),
  "vimo-common": commonSettings(origin, customer),
  "vimo-insurance": insuranceSettings(origin),
  "vimo-life": lifeSettings(origin),
  "vimo-tenholt": tenholtSettings(origin),
  "vimo-gi": giSettings(origin),
  "vimo-eb": ebSettings(origin),
  "vimo-vhis": vhisSettings(origin),
  "aktivo-onboarding": trackerSettings(origin, isForTesters),
  "find-my-policy": findMyPolicySettings(origin),
  "vimo-eb-revamp": ebRevampSettings(origin),
  "vimo-partners": partnersSettings(origin),
  "vimo-e-hub": eHubSettings,
  ...partnerServices(origin),
  "vimo-intro": introSettings(),
  "vimo-jov-blog": healthNewsSettings(origin),
  "vimo-cms": contentSettings(origin),
  "vimo-webinar": webinarSettings(origin),
  ...historicalRatesSettings(origin, customer),
  "vimo-deeplink-mapping": aliases(origin),
  "vimo-modal": modalSettings(origin, customer),
  "privacy-snapshot": {},
  "contact-center": contactCentreSettings(origin),
  ...(isForTesters && testersModules(origin)),
  "live-chat-button": chatSettings(origin, customer.jovId, isForTesters),
});

/** Returns a new version whenever the content changes. The app uses its saved copy until then. */
const versionOf = (content: object) =>
  `customer.${createHash("sha256").update(JSON.stringify(content)).digest("hex").slice(0, 8)}`;

/** `isForTesters` adds test tools to the settings. */
export function userConfiguration(
  origin: string,
  customer: Customer,
  isForTesters = false,
): AppInfo & Record<string, unknown> {
  const content = modules(origin, customer, isForTesters);
  return {
    appVersion: {},
    systemStatus: {},
    moduleConfig: {
      version: versionOf(content),
      status: "VALID",
      entryPoint: { module: "vimo-home-revamp", screen: "home" },
      modules: content,
    },
    featureList,
    // Web pages use the same short links as the app.
    preloadWebModuleConfig: { modules: { "vimo-deeplink-mapping": aliases(origin) } },
    avators: {
      pagoraUrl: `${origin}/api/chat/pictures`,
      speechBubbleUrl: `${origin}/api/chat/speech-bubbles?channel=vimo`,
    },
    consumerLogin: customerRecord(customer, isForTesters),
  };
}
