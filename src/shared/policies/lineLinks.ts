// Links to a line's services: `<the line's host>/<service>?policy_number=…`.
import { toMerged } from "es-toolkit/object/toMerged";
import { call, put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse, type QueryValue } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import type { FollowedLink } from "@/framework/withLink";
import { getPageToken, renewTokenForPage } from "@/net/auth/renewTokenForPage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { Variables } from "@/net/stringFormatter";
import { type LinkActions, linkHandler } from "@/src/utils/createLinkActions";
import { type Handler, whileOnPage } from "@/src/utils/guarded";
import { openConfiguredLink } from "@/src/utils/openConfiguredLink";
import { removeLineBreaks } from "./removeLineBreaks";
import type { PolicyLinks } from "./sectionOptions";

/** Returns the first value if a link has several for the same key, or "" if it has none. */
export const firstOf = (value: QueryValue | undefined): string => [value].flat()[0] ?? "";

/**
 * Opens the link that is configured for the service in `link`. `more` has values for further placeholders, beside those
 * that all lines use. Throws if there is no such service.
 */
export function* openLineFeature(
  line: Pick<PolicyLinks, "getFeatures" | "getFeatureDeepLinkBase">,
  link: FollowedLink,
  more: Variables = {},
) {
  const { pathname, query } = deepLinkParse(link.url);
  const featureId = pathname.slice(1);
  yield* call(renewTokenForPage);
  const state: RootState = yield* select();
  const feature = line.getFeatures(state).find(({ id }) => String(id) === featureId);
  if (!feature) throw new Error(`The service "${featureId}" isn't configured`);
  const language = getLanguage(state);
  yield* openConfiguredLink(toMerged(line.getFeatureDeepLinkBase(state), feature.deepLink ?? {}), link, {
    label: removeLineBreaks(resolveMultiLangStringByLang(feature.label, language), language),
    featureId,
    policyNumber: firstOf(query.policy_number),
    reqHeaderXRequestedWith: getReqHeaderXRequestedWith(state),
    token: getPageToken(state),
    ...more,
  });
}

/**
 * Returns a saga that follows one kind of a line's links. A new link cancels the one before. If a link fails, the
 * customer sees a message. The default `guard` shows a loading view until the link opens.
 */
export function createLinkSaga(
  link: LinkActions,
  follow: (link: FollowedLink) => ReturnType<Handler>,
  guard: <H extends Handler>(handler: H) => H = whileOnPage,
) {
  function* showFailure() {
    yield* put(openUnavailableOverlay());
  }
  return function* deepLinkSaga() {
    yield* takeLatest(link.request, guard(linkHandler(link, follow, showFailure)));
  };
}
