import { call, select, takeLatest } from "typed-redux-saga";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { configuredOrigin } from "@/net/linkOrigins";
import { openUrl } from "@/platform/links/links";
import { getWebinarDeeplink } from "@/src/shared/services/webinarSelectors";
import { guarded } from "@/src/utils/guarded";
import { deeplinkToWebinar, deeplinkToWebinarWithoutQueue, type WebinarLink } from "../actions/deepLinkActions";

/** The guarded entry has its own way with links: the waiting room first, then the PIN. */
const throughQueue = (target: string): string =>
  `${deepLinkFormat({ host: "system/deeplink" })}?mode=passcode&queue=service&target=${encodeURIComponent(target)}`;

const open = (toLink: (target: string) => string) =>
  function* ({ payload: { url, origin } }: WebinarLink) {
    if (!(yield* select(getIsLogin))) return;
    const target = deepLinkFormat(yield* select(getWebinarDeeplink), yield* select(getLanguage));
    const link = toLink(target);
    if (link) yield* call(openUrl, link, configuredOrigin(url, origin));
  };

/** Not only while the app is unlocked: a campaign may show its page to whoever has signed in. */
export function* deepLinkSaga() {
  yield* takeLatest(deeplinkToWebinar, guarded(open(throughQueue)));
  yield* takeLatest(deeplinkToWebinarWithoutQueue, guarded(open((target) => target)));
}
