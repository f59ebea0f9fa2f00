// Opens the links below "aktivo-onboarding".
import { call, delay, put, race, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin, isUntrusted } from "@/net/linkOrigins";
import type { Variables } from "@/net/stringFormatter";
import { os } from "@/platform/device/os";
import { openUrl } from "@/platform/links/links";
import { getJoinedPolicies } from "@/src/shared/stepBonus/consentDocument";
import * as config from "@/src/shared/tracker/configSelectors";
import { isTrackerDevice } from "@/src/shared/tracker/devices";
import { getDeviceConfig, getDisclaimerCustomerState } from "@/src/shared/tracker/selectors";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { latest, whileOnPage } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { connectDevice, disconnectTracker, syncAktivoRequest } from "../actions/aktivoActions";
import * as links from "../actions/deepLinkActions";
import { switchHealthDevice } from "../actions/tivaraAction";
import * as screens from "../screens";
import { MAX_WAIT_MS } from "../withTrackerTimeout";
import { deeplinkToShowErrorAlert, ensureTermsAccepted, isCheckedTnc, showIntroduction } from "./termsSaga";
import { getAktivoToken } from "./webAppSaga";

type Request = links.TrackerLinkAction;
type FindLink = (state: RootState) => LinkTemplate;

// ---- the wellness web app ----

const challengeViews = new Map([
  ["createTeamModal", config.getChallengeNewCreateTeamLink],
  ["joinTeamModal", config.getChallengeNewJoinTeamLink],
  ["joinChallengeModal", config.getChallengeNewJoinChallengeLink],
  ["viewRankingModal", config.getChallengeNewViewRankingLink],
  ["teamChallengeTrackerDialog", config.getChallengeNewTeamChallengeTrackerDialogLink],
]);

/**
 * Returns the address of the page that the link names, or "" for the start page. Links can't contain an address: they
 * only choose one from the configuration.
 */
function findPage(state: RootState, { url = "", ...named }: links.TrackerLink): string {
  const query = readLinkTexts(url, ["moduleName", "screenName", "showView"]);
  const target = [query, named].find(({ moduleName, screenName }) => moduleName && screenName);
  if (target?.screenName === "confidentiality") return config.getConfidentialityLink(state);
  if (target?.screenName !== "challengeNew") return "";
  const view = named.showView ?? query.showView ?? "";
  return (challengeViews.get(view) ?? config.getChallengeNewLink)(state);
}

/** Returns undefined if the service doesn't respond in time. */
function* signInOnWebApp() {
  // iOS: the screen that opened the link may still be closing.
  if (os() === "ios") yield* delay(1000);
  return (yield* race({ account: getAktivoToken(), isLate: delay(MAX_WAIT_MS) })).account;
}

function* deepLinkToAktivoSaga({ payload }: Request) {
  const origin = configuredOrigin(payload.url ?? "", payload.origin);
  const account = yield* signInOnWebApp();
  if (account?.type === "AUTHENTICATION_USER_EXIST") {
    const page = yield* select(findPage, payload);
    const { query, ...webApp } = yield* select(config.getAktivoRevampLink);
    const template = { ...webApp, query: { ...query, ...(page && { url: page }) } };
    const link = fillDeepLink(template, yield* select(getLanguage), { endUserJwt: account.token });
    yield* call(openUrl, link, origin);
    yield* put(links.deepLinkToAktivoSuccess());
  } else if (account?.type === "AUTHENTICATION_USER_NOT_EXIST") {
    const terms = { host: "vimo-vhis", pathname: "/multi-tnc", query: { tivaraTncId: "tivaraTnc" } };
    yield* call(openUrl, deepLinkFormat(terms), origin);
  } else {
    const failure = { name: "System Error", level: "Fetch Tivara Token Fail", message: "Error detected. ." };
    yield* put(links.deepLinkToAktivoFailure(failure));
    yield* put(openUnavailableOverlay());
  }
}

// ---- sources ----

/** Pushes the screen onto the stack of the screen that the link came from. */
function push({ componentId = "" }: links.TrackerLink, screen: ScreenComponent, props: object): void {
  navigate(componentId, screen, "", props);
}

const settingOptions = ["policyNumber", "entityCode", "isRedirectedFromTeamChallenge", "showContinue"] as const;

function* deepLinkToTrackerSetting({ payload }: Request) {
  yield* call(push, payload, screens.trackerSettingsScreen, readLinkTexts(payload.url ?? "", settingOptions));
}

/** Disconnects watches whose partner has ended the connection, so that the customer can connect them again. */
function* deepLinkToRevokeTrackerSetting(request: Request) {
  for (const device of ["Fitbit", "Garmin"] as const) {
    if ((yield* select(getDeviceConfig, device)).revoked) yield* put(disconnectTracker({ device }));
  }
  yield* deepLinkToTrackerSetting(request);
}

const openPartnerPage = linkHandler(links.partnerPageLink, function* ({ componentId, url, origin }) {
  const props = {
    ...webViewProps(deepLinkParse(url).query, commonOptions),
    ...readLinkTexts(url, ["device", "redirectURLSuccess", "redirectURLError"]),
  };
  yield* call(showWebView, componentId, screens.aktivoWebView, props, origin);
});

function* deeplinkToToggleTracker({ payload }: Request) {
  yield* put(switchHealthDevice(deepLinkParse(payload.url).query));
}

/**
 * Connects the source that the link names. Untrusted links only open the settings screen, where the customer can
 * connect it themselves.
 */
function* trackerConnect(request: Request) {
  const { device } = readLinkTexts(request.payload.url ?? "", ["device"]);
  if (!isTrackerDevice(device)) return;
  if (isUntrusted(request.payload.origin)) yield* deepLinkToTrackerSetting(request);
  else yield* put(connectDevice(device));
}

function* deeplinkToTrackerSync({ payload }: Request) {
  yield* call(push, payload, screens.trackerGoogleFitSyncScreen, readLinkTexts(payload.url ?? "", ["deviceType"]));
}

// ---- configured pages ----

function* open(findLink: FindLink, { url = "", origin }: links.TrackerLink, language: string, values: Variables = {}) {
  const link = fillDeepLink(yield* select(findLink), language, values);
  openIfPossible(link, configuredOrigin(url, origin));
}

function* trackerConnectSuccess({ payload }: Request) {
  yield* put(syncAktivoRequest());
  yield* open(config.getTrackerConnectSuccessDeeplink, payload, yield* select(getLanguage));
}

function* deeplinkToMyWellnessRulesSaga({ payload }: Request) {
  yield* open(config.getMyWellnessRuleDeeplink, payload, yield* select(getLanguage));
}

function* deeplinkToJovGoalRulesSaga({ payload }: Request) {
  yield* open(config.getJovGoalRuleDeeplink, payload, "en");
}

function* deeplinkToShowTnc({ payload }: Request) {
  yield* open(config.getAktivoTncDeeplink, payload, "en");
}

// ---- pages that need the customer's consent ----

function* deeplinkShowIntroModal(request: Request, isOtherPolicy?: boolean) {
  if (yield* showIntroduction(isOtherPolicy)) yield* deeplinkToShowTnc(request);
}

function* openOrIntroduce(findLink: FindLink, request: Request, areTermsKnown?: boolean) {
  if (!(yield* ensureTermsAccepted(areTermsKnown))) return;
  yield* open(findLink, request.payload, yield* select(getLanguage));
}

function* deeplinkToMyWellnessSaga(request: Request) {
  yield* openOrIntroduce(config.getMyWellnessDeeplink, request);
}

const hasJoined = (state: RootState, number: string): boolean =>
  getJoinedPolicies(getDisclaimerCustomerState(state)).some(({ policyNumber }) => policyNumber === number);

function* deeplinkToJovGoalSaga(request: Request) {
  const { policyNumber } = readLinkTexts(request.payload.url ?? "", ["policyNumber"]);
  const areTermsKnown = yield* isCheckedTnc();
  const isOtherPolicy = areTermsKnown && policyNumber && !(yield* select(hasJoined, policyNumber));
  if (isOtherPolicy) yield* deeplinkShowIntroModal(request, true);
  else yield* openOrIntroduce(config.getJovGoalDeeplink, request, areTermsKnown);
}

function* deeplinkToMyChallengeSaga(request: Request) {
  yield* openOrIntroduce(config.getMyChallengeDeeplink, request);
}

function* deeplinkToActivitySummarySaga(request: Request) {
  yield* openOrIntroduce(config.getActivitySummaryDeeplink, request);
}

// ---- not dispatched yet ----

function* deeplinkToCreateProfile({ payload }: Request) {
  const { policyNumbers = "", entityCodes = "" } = payload as Record<string, string | undefined>;
  yield* open(config.getAgreeTncDeeplink, payload, yield* select(getLanguage), { policyNumbers, entityCodes });
}

export function* deepLinkSaga() {
  yield* takeLatest(links.deepLinkToAktivo, whileOnPage(deepLinkToAktivoSaga));
  yield* latest(links.deepLinkToAktivoTracker, deepLinkToTrackerSetting);
  yield* latest(links.deepLinkToAktivoRevokeTracker, deepLinkToRevokeTrackerSetting);
  yield* latest(links.deepLinkToAktivoWebView, openPartnerPage);
  yield* latest(links.deeplinkToToggleTracker, deeplinkToToggleTracker);
  yield* takeLatest(links.deeplinkToShowIntroModal, whileOnPage(deeplinkShowIntroModal));
  yield* latest(links.deeplinkToJovGoalRules, deeplinkToJovGoalRulesSaga);
  yield* latest(links.deeplinkToMyWellnessRules, deeplinkToMyWellnessRulesSaga);
  yield* latest(links.deeplinkToShowTnc, deeplinkToShowTnc);
  yield* latest(links.deeplinkToCreateProfile, deeplinkToCreateProfile);
  yield* latest(links.deeplinkToTrackerConnect, trackerConnect);
  yield* latest(links.deeplinkToTrackerConnectSuccess, trackerConnectSuccess);
  yield* takeLatest(links.deeplinkToMyWellness, whileOnPage(deeplinkToMyWellnessSaga));
  yield* takeLatest(links.deeplinkToJovGoal, whileOnPage(deeplinkToJovGoalSaga));
  yield* takeLatest(links.deeplinkToMyChallenge, whileOnPage(deeplinkToMyChallengeSaga));
  yield* takeLatest(links.deeplinkToActivitySummary, whileOnPage(deeplinkToActivitySummarySaga));
  yield* latest(links.deeplinkToAktivoErrorAlert, deeplinkToShowErrorAlert);
  yield* latest(links.deeplinkToTrackerSync, deeplinkToTrackerSync);
}
