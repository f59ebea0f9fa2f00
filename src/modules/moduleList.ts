// Every feature of the app, in load order. A feature's code is evaluated when a configuration first names it, so
// nothing here may import an index: only `require` inside `load`, and the leaf files that start-up needs. Their names
// are given: above each stands what customers know it as, in the words of the sandbox, and which files hold its rules.
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { clearCache } from "@/platform/storage/files";
import { clearCachedImages } from "@/vimo-mobile-stylesheet/clearCachedImages";
import { registerPersistedReducer as registerTracker } from "./aktivo-onboarding/persistedReducer";
import { cleanUpTracker, restoreTracker } from "./aktivo-onboarding/session";
import { registerPersistedReducer as registerSystem } from "./main/persistedReducer";
import { nameCustomer } from "./main-log/nameCustomer";
import { registerPersistedReducer as registerLog } from "./main-log/persistedReducer";
import { registerPersistedReducer as registerTelemetryLog } from "./main-logger-appinsight/persistedReducer";
import { startAppInsight } from "./main-logger-appinsight/startAppInsight";
import { cleanUpPush, resumePushCleanUp } from "./sfmc-push/onSignOut";
import { cleanUpClaims, getUnsentClaimsWarning, showLastOutcome } from "./vimo-eb/onSignOut";
import { registerPersistedReducer as registerClaims } from "./vimo-eb/persistedReducer";
import { registerPersistedReducer as registerHome } from "./vimo-home-revamp/persistedReducer";
import { cleanUpLogin } from "./vimo-login/onSignOut";
import { registerPersistedReducer as registerLogin } from "./vimo-login/persistedReducer";
import { getUnheardLeadsWarning, showLostLeads } from "./vimo-my-privileges/leads/unheardLeads";
import { registerPersistedReducer as registerPrivileges } from "./vimo-my-privileges/persistedReducer";
import { registerPersistedReducer as registerProfile } from "./vimo-profile/persistedReducer";
import { stopSounds } from "./vimo-ps-meditation/onSignOut";
import { registerPersistedReducer as registerTerms } from "./vimo-tnc/persistedReducer";
import { cleanUpWebViews } from "./vimo-webview/onSignOut";

const features: [name: string, entry: FeatureEntry][] = [
  // In `main/`: the screen with LOGIN, "Contact Us", the tab bar with the chat's button, the lock (`idleLock.ts`),
  // links, which of them wait (`mustLinkWait.ts`) and what those open that ask for the PIN (`deepLinkWhiteList.ts`),
  // new versions of the app (`isShowUpgrade.ts`), maintenance, the waiting room, the way out, and what every start goes
  // through.
  [
    "system",
    {
      load: () => require("./main"),
      registerPersistedReducer: registerSystem,
      onSignOut: () => Promise.all([clearCachedImages(), clearCache()]),
    },
  ],
  // "Terms and conditions", which who is new accepts after his first PIN (`termsRules.ts`).
  ["vimo-tnc", { load: () => require("./vimo-tnc"), registerPersistedReducer: registerTerms }],
  // "Sorry! There was a network issue.", in place of the first screen.
  ["app-start-failure", { load: () => require("./app-start-failure") }],
  // The web pages behind most services.
  ["vimo-webview", { load: () => require("./vimo-webview"), onSignOut: () => cleanUpWebViews() }],
  // The sign-in, and the page that asks for the PIN. What counts as right lies in `src/shared/identity/`.
  [
    "vimo-login",
    { load: () => require("./vimo-login"), registerPersistedReducer: registerLogin, onSignOut: () => cleanUpLogin() },
  ],
  // The tab "Home", and what comes up over it: the tutorial, or whether the app may send notifications
  // (`useRequestPermissions.ts`).
  ["vimo-home-revamp", { load: () => require("./vimo-home-revamp"), registerPersistedReducer: registerHome }],
  // "All Hotlines" (`TelListModal.tsx`), "Invite Friends", where a pressed banner leads (`bannerRoute.ts`), and what a
  // service asks him to accept before it opens (`consent.ts`).
  ["vimo-common", { load: () => require("./vimo-common") }],
  // The tab "My Privileges": events, partners' pages such as "Fertility Solution", offers and who can take part
  // (`offerButton.ts`), and the forms by which an adviser calls back (`leadValues.ts`; what the phone cuts short:
  // `unheardLeads.ts`).
  [
    "vimo-my-privileges",
    {
      load: () => require("./vimo-my-privileges"),
      registerPersistedReducer: registerPrivileges,
      launched: () => showLostLeads(),
      signOutWarning: () => getUnheardLeadsWarning(),
    },
  ],
  // "Mind Health": the partners' cards, which of them he has (`modulesToRender.ts`), and a page for each.
  ["vimo-e-hub", { load: () => require("./vimo-e-hub") }],
  // "Clear View" there.
  ["vimo-ps-oxford-vr", { load: () => require("./vimo-ps-oxford-vr") }],
  // "Stress Care" there.
  ["vimo-ps-stress-care", { load: () => require("./vimo-ps-stress-care") }],
  // "Mind Course" there.
  ["vimo-ps-mental-health-guru", { load: () => require("./vimo-ps-mental-health-guru") }],
  // "Five Quiet Minutes" there.
  ["vimo-ps-smiling-mind", { load: () => require("./vimo-ps-smiling-mind") }],
  // "Mood Workout" there.
  ["vimo-ps-moodgym", { load: () => require("./vimo-ps-moodgym") }],
  // "Evening Calm" there: meditations, which `src/shared/partners/audio/` plays.
  ["vimo-ps-meditation", { load: () => require("./vimo-ps-meditation"), onSignOut: () => stopSounds() }],
  // "Bedtime Stories" there.
  ["vimo-ps-storytaler", { load: () => require("./vimo-ps-storytaler") }],
  // "TheraTalk" there: a counsellor.
  ["vimo-ps-theratalk", { load: () => require("./vimo-ps-theratalk") }],
  // "Harbour Health Plan" there.
  ["vimo-ps-cdp", { load: () => require("./vimo-ps-cdp") }],
  // "Video Visit", and "See a Doctor" of a group policy. What the doctors' site learns is in `entryForm.ts`.
  ["vimo-ps-teleconsultation", { load: () => require("./vimo-ps-teleconsultation") }],
  // "Lucky Draw".
  ["vimo-ps-luckydraw", { load: () => require("./vimo-ps-luckydraw") }],
  // "Wellness Card".
  ["vimo-ps-zestra-card", { load: () => require("./vimo-ps-zestra-card") }],
  // "Lumora for Women".
  ["vimo-ps-women-product", { load: () => require("./vimo-ps-women-product") }],
  // Unseen: names the partners that have a page among the privileges.
  ["vimo-ps-generic", { load: () => require("./vimo-ps-generic") }],
  // "My Services" behind "See All" (`serviceGroups.ts`), and the lists of policies, such as "My Policy" and "View
  // Leaflet".
  ["vimo-insurance", { load: () => require("./vimo-insurance") }],
  // Those of "My Services" that need no policy, such as "Nurse Hotline".
  ["vimo-partners", { load: () => require("./vimo-partners") }],
  // "Life & Protection" and "Savings": what tells these sections from others on the lists of policies.
  ["vimo-life", { load: () => require("./vimo-life") }],
  // The page of a policy of "Individual Health & Protection" (`policyDetails.ts`).
  ["vimo-tenholt", { load: () => require("./vimo-tenholt") }],
  // "Home" and "Car" on the lists of policies, and "Renew Policy" (`vimo-gi/cards.tsx`).
  ["vimo-gi", { load: () => require("./vimo-gi") }],
  // The page of a group policy ("Employee Benefits"), and "Make a Claim": what it takes is in `claimRules.ts`,
  // the days of a visit in `consultationDays.ts`, what becomes of it in `claimUploads.ts`.
  [
    "vimo-eb",
    {
      load: () => require("./vimo-eb"),
      registerPersistedReducer: registerClaims,
      launched() {
        require("./vimo-eb/claim/pendingPhoto").addPendingPhoto();
        require("./vimo-eb/claim/deleteOldClaims").deleteOldClaims();
        void showLastOutcome();
      },
      onSignOut: () => cleanUpClaims(),
      signOutWarning: () => getUnsentClaimsWarning(),
    },
  ],
  // "Employee Benefits" on the lists of policies, and the "Documents" of a group policy (`documentGroups.ts`).
  ["vimo-eb-revamp", { load: () => require("./vimo-eb-revamp") }],
  // "Settings", and the chosen language (`languageReducer.ts`).
  ["vimo-profile", { load: () => require("./vimo-profile"), registerPersistedReducer: registerProfile }],
  // The tab "My Profile", the reminder to keep contact details up to date (`vimo-customer-profile/sagas/modalSaga.ts`),
  // and the sign-out after a change of password (`forceLogout.ts`).
  ["vimo-customer-profile", { load: () => require("./vimo-customer-profile") }],
  // The step bonus: the page that invites to it (`jovGoalSaga.ts`), joining it (`multiPolicyTerms.ts`), its terms, and
  // the policies that take part.
  ["vimo-vhis", { load: () => require("./vimo-vhis") }],
  // "My Wellness", "Challenges" and "Step Bonus", which the tracker's partner draws, and "Tracking Device" in the
  // settings: what can be connected (`deviceRules.ts`), and how (`connectSaga.ts`).
  [
    "aktivo-onboarding",
    {
      load: () => require("./aktivo-onboarding"),
      registerPersistedReducer: registerTracker,
      start: () => void restoreTracker(),
      onSignOut: () => cleanUpTracker(),
    },
  ],
  // "Add a Policy".
  ["find-my-policy", { load: () => require("./find-my-policy") }],
  // The tab "Notifications": its messages, how long they stay (`inboxMessage.ts`), under which tab they stand
  // (`inboxTabs.ts`), those that the phone shows, and their row in the settings.
  [
    "sfmc-push",
    { load: () => require("./sfmc-push"), launched: () => void resumePushCleanUp(), onSignOut: () => cleanUpPush() },
  ],
  // The cards that welcome who is new ("From now on all your cover is in one place").
  ["vimo-intro", { load: () => require("./vimo-intro") }],
  // "JOV News and Promotions", a section that the home screen doesn't show today.
  ["vimo-jov-promotional-offer", { load: () => require("./vimo-jov-promotional-offer") }],
  // Unseen: fetches the articles that the home screen draws.
  ["vimo-jov-blog", { load: () => require("./vimo-jov-blog") }],
  // The pages of articles and events, and what these learn of him (`contentAddress.ts`).
  ["vimo-cms", { load: () => require("./vimo-cms") }],
  // "Webinars": the way there, and the red dot for a new one (`redDotRules.ts`).
  [
    "vimo-webinar",
    { load: () => require("./vimo-webinar"), onSignOut: () => require("./vimo-webinar/storedList").forgetList() },
  ],
  // "Historical rates" in the settings, for policies in Macau.
  ["vimo-amcm-historical-rates", { load: () => require("./vimo-amcm-historical-rates") }],
  // "Show API Mock Config" in the settings of testers.
  ["vimo-mock-date", { load: () => require("./vimo-mock-date") }],
  // Pop-ups that are written in the configuration, such as "Your free health check" over the home screen
  // (`homeJourneys.ts`).
  ["vimo-modal", { load: () => require("./vimo-modal") }],
  // Unseen: short links, as in messages and on paper, and where they lead.
  ["vimo-deeplink-mapping", { load: () => require("./vimo-deeplink-mapping") }],
  // Nobody sees the app's content in the list of open apps, and on Android nobody takes a picture of it.
  ["privacy-snapshot", { load: () => require("./privacy-snapshot") }],
  // "Contact us", where the chat leads who wants to talk to people.
  ["contact-center", { load: () => require("./contact-center") }],
  // "Ask Vimo": the chat, and where its links lead (`ChatLinks.ts`). It also holds the state of the tab bar, which
  // `main/components/` draws with the chat's button.
  ["live-chat-button", { load: () => require("./live-chat-button") }],
  // Unseen: sends what `src/shared/analytics/` lets pass of screens and presses.
  [
    "google-analytics",
    {
      load: () => require("./google-analytics"),
      onSignOut: () => require("@/platform/vendors/analytics").setUserId(""),
    },
  ],
  // Unseen: the groups of customers for which something is tried.
  ["firebase-ab-test", { load: () => require("./firebase-ab-test") }],
  // Unseen: the log, and below it the two places that it goes to.
  [
    "main-log",
    { load: () => require("./main-log"), registerPersistedReducer: registerLog, onSignOut: () => nameCustomer("") },
  ],
  // The console.
  ["main-logger-console", { load: () => require("./main-logger-console") }],
  // The insurer's telemetry.
  [
    "main-logger-appinsight",
    {
      load: () => require("./main-logger-appinsight"),
      registerPersistedReducer: registerTelemetryLog,
      start: () => void startAppInsight(),
    },
  ],
  // Surveys.
  ["qualtrics-analytics", { load: () => require("./qualtrics-analytics") }],
];

export const moduleList: ModuleList = new Map(features);
