// Every feature of the app, in load order. A feature's code is evaluated when a configuration first names it, so
// nothing here may import an index: only `require` inside `load`, and the leaf files that start-up needs.
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { clearCache } from "@/platform/files";
import { clearCachedImages } from "@/vimo-mobile-stylesheet/clearCachedImages";
import { registerPersistedReducer as registerTracker } from "./aktivo-onboarding/persistedReducer";
import { leaveTracker, restoreTracker } from "./aktivo-onboarding/session";
import { registerPersistedReducer as registerSystem } from "./main/persistedReducer";
import { nameCustomer } from "./main-log/nameCustomer";
import { registerPersistedReducer as registerLog } from "./main-log/persistedReducer";
import { registerPersistedReducer as registerTelemetryLog } from "./main-logger-appinsight/persistedReducer";
import { startAppInsight } from "./main-logger-appinsight/startAppInsight";
import { finishLeaving, leavePush } from "./sfmc-push/farewell";
import { registerPersistedReducer as registerClaims } from "./vimo-eb/persistedReducer";
import { removeAllPhotos } from "./vimo-eb/photoFiles";
import { registerPersistedReducer as registerHome } from "./vimo-home-revamp/persistedReducer";
import { leaveLogin } from "./vimo-login/farewell";
import { registerPersistedReducer as registerLogin } from "./vimo-login/persistedReducer";
import { registerPersistedReducer as registerProfile } from "./vimo-profile/persistedReducer";
import { endSounds } from "./vimo-ps-meditation/farewell";
import { registerPersistedReducer as registerTerms } from "./vimo-tnc/persistedReducer";
import { leaveWebViews } from "./vimo-webview/farewell";

const features: [name: string, entry: FeatureEntry][] = [
  [
    "system",
    {
      load: () => require("./main"),
      registerPersistedReducer: registerSystem,
      farewell: () => Promise.all([clearCachedImages(), clearCache()]),
    },
  ],
  ["vimo-tnc", { load: () => require("./vimo-tnc"), registerPersistedReducer: registerTerms }],
  ["app-start-failure", { load: () => require("./app-start-failure") }],
  ["vimo-webview", { load: () => require("./vimo-webview"), farewell: () => leaveWebViews() }],
  [
    "vimo-login",
    { load: () => require("./vimo-login"), registerPersistedReducer: registerLogin, farewell: () => leaveLogin() },
  ],
  ["vimo-home-revamp", { load: () => require("./vimo-home-revamp"), registerPersistedReducer: registerHome }],
  ["vimo-common", { load: () => require("./vimo-common") }],
  ["vimo-my-privileges", { load: () => require("./vimo-my-privileges") }],
  ["vimo-e-hub", { load: () => require("./vimo-e-hub") }],
  ["vimo-ps-oxford-vr", { load: () => require("./vimo-ps-oxford-vr") }],
  ["vimo-ps-stress-care", { load: () => require("./vimo-ps-stress-care") }],
  ["vimo-ps-mental-health-guru", { load: () => require("./vimo-ps-mental-health-guru") }],
  ["vimo-ps-smiling-mind", { load: () => require("./vimo-ps-smiling-mind") }],
  ["vimo-ps-moodgym", { load: () => require("./vimo-ps-moodgym") }],
  ["vimo-ps-meditation", { load: () => require("./vimo-ps-meditation"), farewell: () => endSounds() }],
  ["vimo-ps-storytaler", { load: () => require("./vimo-ps-storytaler") }],
  ["vimo-ps-theratalk", { load: () => require("./vimo-ps-theratalk") }],
  ["vimo-ps-cdp", { load: () => require("./vimo-ps-cdp") }],
  ["vimo-ps-teleconsultation", { load: () => require("./vimo-ps-teleconsultation") }],
  ["vimo-ps-luckydraw", { load: () => require("./vimo-ps-luckydraw") }],
  ["vimo-ps-zestra-card", { load: () => require("./vimo-ps-zestra-card") }],
  ["vimo-ps-women-product", { load: () => require("./vimo-ps-women-product") }],
  ["vimo-ps-generic", { load: () => require("./vimo-ps-generic") }],
  ["vimo-insurance", { load: () => require("./vimo-insurance") }],
  ["vimo-partners", { load: () => require("./vimo-partners") }],
  ["vimo-life", { load: () => require("./vimo-life") }],
  ["vimo-tenholt", { load: () => require("./vimo-tenholt") }],
  ["vimo-gi", { load: () => require("./vimo-gi") }],
  [
    "vimo-eb",
    {
      load: () => require("./vimo-eb"),
      registerPersistedReducer: registerClaims,
      launched() {
        require("./vimo-eb/pendingPhoto").addPendingPhoto();
        require("./vimo-eb/claim/dropOldClaims").dropOldClaims();
      },
      farewell: () => removeAllPhotos(),
    },
  ],
  ["vimo-eb-revamp", { load: () => require("./vimo-eb-revamp") }],
  ["vimo-profile", { load: () => require("./vimo-profile"), registerPersistedReducer: registerProfile }],
  ["vimo-customer-profile", { load: () => require("./vimo-customer-profile") }],
  ["vimo-vhis", { load: () => require("./vimo-vhis") }],
  [
    "aktivo-onboarding",
    {
      load: () => require("./aktivo-onboarding"),
      registerPersistedReducer: registerTracker,
      start: () => void restoreTracker(),
      farewell: () => leaveTracker(),
    },
  ],
  ["find-my-policy", { load: () => require("./find-my-policy") }],
  [
    "sfmc-push",
    { load: () => require("./sfmc-push"), launched: () => void finishLeaving(), farewell: () => leavePush() },
  ],
  ["vimo-intro", { load: () => require("./vimo-intro") }],
  ["vimo-jov-promotional-offer", { load: () => require("./vimo-jov-promotional-offer") }],
  ["vimo-jov-blog", { load: () => require("./vimo-jov-blog") }],
  ["vimo-cms", { load: () => require("./vimo-cms") }],
  [
    "vimo-webinar",
    { load: () => require("./vimo-webinar"), farewell: () => require("./vimo-webinar/storedList").forgetList() },
  ],
  ["vimo-amcm-historical-rates", { load: () => require("./vimo-amcm-historical-rates") }],
  ["vimo-mock-date", { load: () => require("./vimo-mock-date") }],
  ["vimo-modal", { load: () => require("./vimo-modal") }],
  ["vimo-deeplink-mapping", { load: () => require("./vimo-deeplink-mapping") }],
  ["privacy-snapshot", { load: () => require("./privacy-snapshot") }],
  ["contact-center", { load: () => require("./contact-center") }],
  ["live-chat-button", { load: () => require("./live-chat-button") }],
  [
    "google-analytics",
    { load: () => require("./google-analytics"), farewell: () => require("@/platform/analytics").setUserId("") },
  ],
  ["firebase-ab-test", { load: () => require("./firebase-ab-test") }],
  [
    "main-log",
    { load: () => require("./main-log"), registerPersistedReducer: registerLog, farewell: () => nameCustomer("") },
  ],
  ["main-logger-console", { load: () => require("./main-logger-console") }],
  [
    "main-logger-appinsight",
    {
      load: () => require("./main-logger-appinsight"),
      registerPersistedReducer: registerTelemetryLog,
      start: () => void startAppInsight(),
    },
  ],
  ["qualtrics-analytics", { load: () => require("./qualtrics-analytics") }],
];

export const moduleList: ModuleList = new Map(features);
