import { call, put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { getLanguage } from "@/framework/system/getLanguage";
import { fillDeepLink } from "@/net/fillDeepLink";
import { configuredOrigin } from "@/net/linkOrigins";
import { plainFailure } from "@/net/plainFailure";
import { canOpenUrl, openUrl } from "@/platform/links";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/deepLinkActions";
import { getFeatures } from "../selectors";

/** Opens the service for which the link stands. The phone may have no app for it: then nothing happens. */
function* openService({ payload }: ReturnType<typeof actions.deepLinkToParnterServices>) {
  const { url, origin } = payload;
  try {
    const { host } = deepLinkParse(url);
    const feature = (yield* select(getFeatures)).find(({ alias }) => alias === host);
    const link = fillDeepLink(feature?.deepLink, yield* select(getLanguage), {});
    if (link && (yield* call(canOpenUrl, link))) yield* call(openUrl, link, configuredOrigin(url, origin));
    yield* put(actions.deepLinkToParnterServicesSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToParnterServicesFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(actions.deepLinkToParnterServices, whilePresent(openService));
}
