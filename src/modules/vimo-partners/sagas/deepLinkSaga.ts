import { call, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin } from "@/net/linkOrigins";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { linkHandler } from "@/src/utils/createLinkActions";
import { latest } from "@/src/utils/guarded";
import { serviceLink } from "../actions/deepLinkActions";
import { getFeatures } from "../selectors";

/**
 * Opens the service that the link stands for. Does nothing if there is no such service, or if the phone can't open it.
 */
function* openService({ url, origin }: FollowedLink) {
  const { host } = deepLinkParse(url);
  const feature = (yield* select(getFeatures)).find(({ alias }) => alias === host);
  const link = fillDeepLink(feature?.deepLink, yield* select(getLanguage), {});
  if (link && (yield* call(canOpenUrl, link))) yield* call(openUrl, link, configuredOrigin(url, origin));
}

export function* deepLinkSaga() {
  yield* latest(serviceLink.request, linkHandler(serviceLink, openService));
}
