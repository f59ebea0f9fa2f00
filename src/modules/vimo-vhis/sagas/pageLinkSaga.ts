// Opens the links to the step bonus's pages.
import { call, put, select } from "typed-redux-saga";
import { type DeepLinkParts, deepLinkParse } from "@/framework/deepLinkParse";
import { navigate, pop, showModal } from "@/framework/navigation/navigationService";
import { actionRegistry, screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { openUnavailableOverlay } from "@/framework/system/requests";
import type { FollowedLink } from "@/framework/withLink";
import { renewTokenForPage } from "@/net/auth/renewTokenForPage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { configuredOrigin, isUntrusted } from "@/net/linkOrigins";
import { CancelledError } from "@/net/stillUnlocked";
import { canOpenUrl, type Origin, openUrl } from "@/platform/links/links";
import { getDisclaimers } from "@/src/modules/vimo-common/selectors";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { getIsGetJovGoalPoliciesSuccess, getMultiPolicyTncDeepLink } from "@/src/shared/stepBonus/selectors";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { latest } from "@/src/utils/guarded";
import * as links from "../actions/pageLinkActions";
import * as pages from "../pageLinks";
import { campaignIntroScreen, multiplePoliciesScreen, multiTncScreen } from "../screens";

type Query = DeepLinkParts["query"];
type Link = links.PageLinkAction;
type MakeLink = (state: RootState) => string;

/** Returns the first value that the query has for one of these keys, or "". */
const first = (query: Query, ...keys: string[]): string =>
  keys.map((key) => [query[key]].flat()[0]).find(Boolean) ?? "";

// ---- web pages ----

const namedPageOptions = commonOptions.filter((option) => option !== "policyNumber");

const screenOf = (query: Query) =>
  screenRegistry.getCustomWebViewScreen(first(query, "moduleName"), first(query, "screenName"))?.component;

/** Opens the web page that the link itself names. */
function* openNamedPage({ componentId, url, origin }: FollowedLink) {
  const { query } = deepLinkParse(url);
  const props = webViewProps(query, namedPageOptions);
  if (!props.webViewUrl) throw new Error("The link names no page");
  // Untrusted links only get the general screen. Some screens do more than show a page: the sign-in's screen accepts
  // the customer that the page names.
  const screen = isUntrusted(origin) ? screenRegistry.getVimoWebViewScreen()?.component : screenOf(query);
  yield* call(showWebView, componentId, screen, props, origin);
}

/** Opens a page that the configuration names. The link only chooses the policy. */
function* openConfiguredPage(makeLink: MakeLink, componentId: string, origin: Origin) {
  yield* call(renewTokenForPage);
  const { query } = deepLinkParse(yield* select(makeLink));
  const props = webViewProps(query, commonOptions);
  const webViewUrl = fillPageAddress(props.webViewUrl, yield* select((state: RootState) => state));
  if (!webViewUrl) throw new Error("The configuration names no such page");
  yield* call(showWebView, componentId, screenOf(query), { ...props, webViewUrl }, origin);
}

function* openMembership({ componentId, url, origin }: FollowedLink) {
  const { query } = deepLinkParse(url);
  const policyNumber = first(query, "policyNumber", "policyNo");
  const makeLink: MakeLink = (state) => pages.getMembershipDeeplink(state, policyNumber, first(query, "entityCode"));
  yield* openConfiguredPage(makeLink, componentId, configuredOrigin(url, origin));
}

function* openRules({ componentId, url, origin }: FollowedLink) {
  yield* openConfiguredPage(pages.getRulesDeepLinkUrl, componentId, configuredOrigin(url, origin));
}

// ---- a policy's summaries ----

function* openPolicyPage(makeLink: MakeLink) {
  if (!(yield* call(openTokenLink, makeLink))) throw new Error("The configuration names no such page");
}

function* openSummary({ payload: { url, type = "TRELLAN" } }: Link) {
  const { query } = deepLinkParse(url);
  const policy = [first(query, "policyNumber"), first(query, "entityCode")] as const;
  yield* openPolicyPage((state) => pages.getSummaryDeeplink(state, ...policy, type));
}

function* openPreviousYrSummary({ payload: { url } }: Link) {
  const { query } = deepLinkParse(url);
  const policy = [first(query, "policyNumber"), first(query, "entityCode")] as const;
  const year = first(query, "membershipYear");
  yield* openPolicyPage((state) => pages.getSummaryPreviousYrDeeplink(state, ...policy, year));
}

// ---- screens ----

function* openIntro() {
  yield* call(showModal, campaignIntroScreen);
}

function* openMultiplePolicies({ payload: { componentId } }: Link) {
  yield* call(navigate, componentId, multiplePoliciesScreen);
}

/**
 * Opens the page with the terms that the link names. Leaves out terms that the configuration doesn't have, and those of
 * the wellness web app if the customer has an account there.
 */
function* openTerms({ url }: FollowedLink) {
  const { query } = deepLinkParse(url);
  const state = yield* select((root: RootState) => root);
  const hasAccount = actionRegistry.getActionByName("getIsTivaraAccount")?.(state) ?? false;
  const ids = [first(query, "jovGoalTncId"), hasAccount ? "" : first(query, "tivaraTncId")];
  const known = getDisclaimers(state);
  const disclaimers = Object.fromEntries(
    ids.flatMap((id) => (id && Object.hasOwn(known, id) ? [[id, known[id]] as const] : [])),
  );
  const id = first(query, "disclaimer");
  yield* call(showModal, multiTncScreen, {
    id,
    gaFeatureId: id,
    disclaimers,
    policyNumber: first(query, "policyNumber"),
    entityCode: first(query, "entityCode"),
    isRedirectedFromTrackerList: first(query, "isRedirectedFromTrackerList"),
  });
}

/** Opens the terms from the page with the rules. */
function* startFromRules({ payload: { componentId } }: ReturnType<typeof links.deeplinkClickRulesGetStarted>) {
  if (componentId) yield* call(pop, componentId);
  if (!(yield* select(getIsGetJovGoalPoliciesSuccess))) return;
  const link = yield* select(getMultiPolicyTncDeepLink);
  const { host, query } = typeof link === "string" ? deepLinkParse(link) : link;
  if (host) yield* call(openUrl, deepLinkFormat({ host, query }, yield* select(getLanguage)));
}

function* openSupport() {
  const link = yield* select(pages.getVhisSupportDeeplink);
  if (!(yield* call(canOpenUrl, link))) throw new Error(`Support button Can't handle url: ${link}`);
  yield* call(openUrl, link);
}

// ---- handlers ----

/** Shows an error, because the customer has pressed the link and is waiting. */
function* showError(error: unknown) {
  if (!(error instanceof CancelledError)) yield* put(openUnavailableOverlay());
}

const pageOpeners = [
  [links.vhisWebView, openNamedPage],
  [links.membershipWebView, openMembership],
  [links.rulesWebView, openRules],
  [links.multiTncModal, openTerms],
] as const;

export function* pageLinkSaga() {
  for (const [link, open] of pageOpeners) {
    yield* latest(link.request, linkHandler(link, open, showError));
  }
  yield* latest(links.deepLinkToCampaignIntro, openIntro);
  yield* latest(links.deepLinkToSummary, openSummary);
  yield* latest(links.deepLinkToPreviousYrSummary, openPreviousYrSummary);
  yield* latest(links.deepLinkToMultiplePoliciesScreen, openMultiplePolicies);
  yield* latest(links.deeplinkClickRulesGetStarted, startFromRules);
  yield* latest(links.deepLinkToVhisSupport, openSupport);
}
