// All features, in load order. A feature's code runs when a configuration first names the feature. So never import its
// index here: use `require` inside `load`, and import only the small files that the start needs. The comment above each
// feature has the words that customers see, as in the sandbox, and the files with its main rules.
import type { FeatureEntry, ModuleList } from "@/framework/featureIndex";
import { clearCache } from "@/platform/storage/files";
import { clearCachedImages } from "@/vimo-mobile-stylesheet/clearCachedImages";
import { registerPersistedReducer as registerTracker } from "./aktivo-onboarding/persistedReducer";
import { cleanUpTracker, restoreTracker } from "./aktivo-onboarding/session";
import { registerPersistedReducer as registerSystem } from "./main/persistedReducer";
import { registerPersistedReducer as registerLog } from "./main-log/persistedReducer";
import { setLogCustomer } from "./main-log/setLogCustomer";
import { registerPersistedReducer as registerTelemetryLog } from "./main-logger-appinsight/persistedReducer";
import { startAppInsight } from "./main-logger-appinsight/startAppInsight";
import { cleanUpPush, resumePushCleanUp } from "./sfmc-push/onSignOut";
import { cleanUpClaims, getUnsentClaimsWarning, showLastOutcome } from "./vimo-eb/onSignOut";
import { registerPersistedReducer as registerClaims } from "./vimo-eb/persistedReducer";
import { registerPersistedReducer as registerHome } from "./vimo-home-revamp/persistedReducer";
import { cleanUpLogin } from "./vimo-login/onSignOut";
import { registerPersistedReducer as registerLogin } from "./vimo-login/persistedReducer";
import { getPendingLeadsWarning, showLostLeads } from "./vimo-my-privileges/leads/pendingLeads";
import { registerPersistedReducer as registerPrivileges } from "./vimo-my-privileges/persistedReducer";
import { registerPersistedReducer as registerProfile } from "./vimo-profile/persistedReducer";
import { stopSounds } from "./vimo-ps-meditation/onSignOut";
import { registerPersistedReducer as registerTerms } from "./vimo-tnc/persistedReducer";
import { cleanUpWebViews } from "./vimo-webview/onSignOut";

const features: [name: string, entry: FeatureEntry][] = [
  // In `main/`: the before-login screen with LOGIN, "Contact Us", the tab bar with the chat button, and the idle lock
  // (`idleLock.ts`). Links: how they open, and which of them wait for the PIN (`deepLinks.ts`), and what links that ask
  // for the PIN may open (`deepLinkWhiteList.ts`). The pages for maintenance and new versions of the app
  // (`withAppUpdate.tsx`), the waiting room, the sign-out, and the start of the app.
  [
    "system",
    {
      load: () => require("./main"),
      registerPersistedReducer: registerSystem,
      onSignOut: () => Promise.all([clearCachedImages(), clearCache()]),
    },
  ],
  // "Terms and conditions", which new customers accept after their first PIN (`termsRules.ts`).
  ["vimo-tnc", { load: () => require("./vimo-tnc"), registerPersistedReducer: registerTerms }],
  // "Sorry! There was a network issue.", shown instead of the first screen.
  ["app-start-failure", { load: () => require("./app-start-failure") }],
  // The screen for web pages, which most services use.
  ["vimo-webview", { load: () => require("./vimo-webview"), onSignOut: () => cleanUpWebViews() }],
  // The sign-in, and the page that asks for the PIN. The rules for the PIN are in `src/shared/identity/`.
  [
    "vimo-login",
    { load: () => require("./vimo-login"), registerPersistedReducer: registerLogin, onSignOut: () => cleanUpLogin() },
  ],
  // The tab "Home", the icons of its "My Services" (`serviceIcons.ts`), and its own pop-ups (`homePopUpSaga.ts`):
  // banners, the tutorial, and the questions for permissions (`useRequestPermissions.ts`).
  ["vimo-home-revamp", { load: () => require("./vimo-home-revamp"), registerPersistedReducer: registerHome }],
  // "All Hotlines" (`TelListModal.tsx`), "Invite Friends", the page that a pressed banner opens (`chooseBannerRoute.ts`), and
  // the terms that customers must accept before a service opens (`consent.ts`).
  ["vimo-common", { load: () => require("./vimo-common") }],
  // The tab "My Privileges": events, partners' pages such as "Fertility Solution", offers and who can take part
  // (`offerButton.ts`). The forms that ask an adviser for a call (`leadValues.ts`), and those that were interrupted
  // when the system killed the app (`pendingLeads.ts`).
  [
    "vimo-my-privileges",
    {
      load: () => require("./vimo-my-privileges"),
      registerPersistedReducer: registerPrivileges,
      launched: () => showLostLeads(),
      signOutWarning: () => getPendingLeadsWarning(),
    },
  ],
  // "Mind Health": the partners' cards, which of them the customer gets (`modulesToRender.ts`), and a page for each.
  ["vimo-e-hub", { load: () => require("./vimo-e-hub") }],
  // "Clear View" in "Mind Health".
  ["vimo-ps-oxford-vr", { load: () => require("./vimo-ps-oxford-vr") }],
  // "Stress Care" in "Mind Health".
  ["vimo-ps-stress-care", { load: () => require("./vimo-ps-stress-care") }],
  // "Mind Course" in "Mind Health".
  ["vimo-ps-mental-health-guru", { load: () => require("./vimo-ps-mental-health-guru") }],
  // "Five Quiet Minutes" in "Mind Health".
  ["vimo-ps-smiling-mind", { load: () => require("./vimo-ps-smiling-mind") }],
  // "Mood Workout" in "Mind Health".
  ["vimo-ps-moodgym", { load: () => require("./vimo-ps-moodgym") }],
  // "Evening Calm" in "Mind Health": meditations. `src/shared/partners/audio/` connects their page with the player
  // (`audioPlayer.ts`).
  ["vimo-ps-meditation", { load: () => require("./vimo-ps-meditation"), onSignOut: () => stopSounds() }],
  // "Bedtime Stories" in "Mind Health".
  ["vimo-ps-storytaler", { load: () => require("./vimo-ps-storytaler") }],
  // "TheraTalk" in "Mind Health": talks with a counsellor.
  ["vimo-ps-theratalk", { load: () => require("./vimo-ps-theratalk") }],
  // "Harbour Health Plan" in "Mind Health".
  ["vimo-ps-cdp", { load: () => require("./vimo-ps-cdp") }],
  // "Video Visit", and "See a Doctor" on the page of a group policy. `entryForm.ts` has the data that the doctors' site
  // gets.
  ["vimo-ps-teleconsultation", { load: () => require("./vimo-ps-teleconsultation") }],
  // "Lucky Draw".
  ["vimo-ps-luckydraw", { load: () => require("./vimo-ps-luckydraw") }],
  // "Wellness Card".
  ["vimo-ps-zestra-card", { load: () => require("./vimo-ps-zestra-card") }],
  // "Lumora for Women".
  ["vimo-ps-women-product", { load: () => require("./vimo-ps-women-product") }],
  // Not visible: names the partners that have a page in "My Privileges".
  ["vimo-ps-generic", { load: () => require("./vimo-ps-generic") }],
  // "My Services", which "See All" opens (`serviceGroups.ts`), and the lists of policies, such as "My Policy" and "View
  // Leaflet".
  ["vimo-insurance", { load: () => require("./vimo-insurance") }],
  // The entries of "My Services" that need no policy, such as "Nurse Hotline".
  ["vimo-partners", { load: () => require("./vimo-partners") }],
  // "Life & Protection" and "Savings" on the lists of policies.
  ["vimo-life", { load: () => require("./vimo-life") }],
  // The page of a policy in "Individual Health & Protection" (`policyDetails.ts`).
  ["vimo-tenholt", { load: () => require("./vimo-tenholt") }],
  // "Home" and "Car" on the lists of policies, and "Renew Policy" (`vimo-gi/cards.tsx`).
  ["vimo-gi", { load: () => require("./vimo-gi") }],
  // The page of a group policy ("Employee Benefits"), and "Make a Claim": its fields and what they accept
  // (`vimo-eb/components/`), when a claim is complete (`claimRules.ts`), the days that a visit can have
  // (`consultationDays.ts`), and how claims are sent (`claimUploads.ts`).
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
  // The step bonus: the page that introduces it (`jovGoalSaga.ts`), the page to join it (`multiPolicyTerms.ts`), its
  // terms, and the policies that take part.
  ["vimo-vhis", { load: () => require("./vimo-vhis") }],
  // "My Wellness", "Challenges" and "Step Bonus", which the tracker's partner renders. "Tracking Device" in the
  // settings: which devices can be connected (`deviceRules.ts`), and how (`connectSaga.ts`). The upload of the phone's
  // steps (`statusSaga.ts`).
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
  // The tab "Notifications": its messages and when they expire (`inboxMessage.ts`), the tabs that sort them
  // (`inboxTabs.ts`), push messages, and their row in the settings.
  [
    "sfmc-push",
    { load: () => require("./sfmc-push"), launched: () => void resumePushCleanUp(), onSignOut: () => cleanUpPush() },
  ],
  // The cards that welcome new customers ("From now on all your cover is in one place").
  ["vimo-intro", { load: () => require("./vimo-intro") }],
  // "JOV News and Promotions", a section that the home screen doesn't show today.
  ["vimo-jov-promotional-offer", { load: () => require("./vimo-jov-promotional-offer") }],
  // Not visible: fetches the articles that the home screen shows.
  ["vimo-jov-blog", { load: () => require("./vimo-jov-blog") }],
  // The pages of articles and events, and the customer data that they get (`contentAddress.ts`).
  ["vimo-cms", { load: () => require("./vimo-cms") }],
  // "Webinars": the links that open them, and the red dot for a new one (`redDotRules.ts`).
  [
    "vimo-webinar",
    { load: () => require("./vimo-webinar"), onSignOut: () => require("./vimo-webinar/storedList").deleteStoredList() },
  ],
  // "Historical rates" in the settings, for policies in Macau.
  ["vimo-amcm-historical-rates", { load: () => require("./vimo-amcm-historical-rates") }],
  // "Show API Mock Config" in the settings, for testers.
  ["vimo-mock-date", { load: () => require("./vimo-mock-date") }],
  // Pop-ups from the configuration, such as "Your free health check" on the home screen (`homeJourneys.ts`).
  ["vimo-modal", { load: () => require("./vimo-modal") }],
  // Not visible: short links, as in messages and on paper, and the links that they stand for.
  ["vimo-deeplink-mapping", { load: () => require("./vimo-deeplink-mapping") }],
  // Hides the app's content in the app switcher. Android: prevents screenshots, too.
  ["privacy-snapshot", { load: () => require("./privacy-snapshot") }],
  // "Contact us", which the chat opens for customers who want to talk to a person.
  ["contact-center", { load: () => require("./contact-center") }],
  // "Ask Vimo": the chat, and where its links open (`ChatLinks.ts`). This feature also has the state of the tab bar.
  // `main/components/` draws the bar and its chat button.
  ["live-chat-button", { load: () => require("./live-chat-button") }],
  // Not visible: reports screens and presses to analytics. `src/shared/analytics/` decides what may be reported.
  [
    "google-analytics",
    {
      load: () => require("./google-analytics"),
      onSignOut: () => require("@/platform/vendors/analytics").setUserId(""),
    },
  ],
  // Not visible: fetches the parameters of A/B tests.
  ["firebase-ab-test", { load: () => require("./firebase-ab-test") }],
  // Not visible: the log. The features `main-logger-…` receive its records.
  [
    "main-log",
    { load: () => require("./main-log"), registerPersistedReducer: registerLog, onSignOut: () => setLogCustomer("") },
  ],
  // Not visible: receives the log's records for the console, and writes none of them.
  ["main-logger-console", { load: () => require("./main-logger-console") }],
  // Not visible: sends the log to the insurer's telemetry.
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
