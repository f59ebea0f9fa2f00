import { call, select, takeLatest } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { configuredOrigin } from "@/net/linkOrigins";
import { openUrl } from "@/platform/links/links";
import { getWebinarDeeplink } from "@/src/shared/services/webinarSelectors";
import { guarded } from "@/src/utils/guarded";
import { deeplinkToWebinar, deeplinkToWebinarWithoutQueue, type WebinarLink } from "../actions/deepLinkActions";

/** Returns a link that opens the waiting room, asks for the PIN, and then opens the target. */
const throughQueue = (target: string): string =>
  `${deepLinkFormat({ host: "system/deeplink" })}?mode=passcode&queue=service&target=${encodeURIComponent(target)}`;

const open = (toLink: (target: string) => string) =>
  function* ({ payload: { url, origin } }: WebinarLink) {
    if (!(yield* select(getIsLogin))) return;
    const target = deepLinkFormat(yield* select(getWebinarDeeplink), yield* select(getLanguage));
    const link = toLink(target);
    if (link) yield* call(openUrl, link, configuredOrigin(url, origin));
  };

/**
 * Doesn't use `whileUnlocked`: for a campaign, the page may open while the app is locked, as long as a customer is
 * signed in.
 */
export function* deepLinkSaga() {
  yield* takeLatest(deeplinkToWebinar, guarded(open(throughQueue)));
  yield* takeLatest(deeplinkToWebinarWithoutQueue, guarded(open((target) => target)));
}
