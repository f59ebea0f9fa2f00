// Handles the system's links for campaigns and banners. `deeplinkEntry.ts` handles the guarded ones.
import { put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import {
  DEEPLINK_LINK,
  deepLinkToDeepLink,
  type deepLinkToPreloginBanner,
  type deepLinkToQueueIt,
} from "@/framework/system/deepLinkActions";
import { getLanguage } from "@/framework/system/getLanguage";
import { setInitialPreloginBannerUid } from "@/framework/system/systemActions";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { frontScreen } from "@/platform/navigation/navigation";
import { linkQuery } from "@/src/utils/linkQuery";
import { BEFORE_LOGIN_SCREEN_NAME } from "../definition";

/**
 * Turns a campaign's link into a guarded link with the campaign queue. Values in the link's own query take precedence.
 */
export function* fallbackToSystemDeelink({ payload }: ReturnType<typeof deepLinkToQueueIt>) {
  const { componentId, url, origin } = payload;
  const { query } = deepLinkParse(url);
  const guarded = { target: query.campaignUrl, queue: "campaign", mode: "passcode", ...query };
  const link = deepLinkFormat({ host: DEEPLINK_LINK, query: guarded }, yield* select(getLanguage));
  yield* put(deepLinkToDeepLink(componentId, link, origin));
}

/** Selects the banner that the before-login screen shows first. Does nothing if another screen is in front. */
export function* deeplinkToPreloginBanner({ payload: { url } }: ReturnType<typeof deepLinkToPreloginBanner>) {
  const uid = linkQuery(url)("uid");
  const isBeforeLogin = [BEFORE_LOGIN_SCREEN_NAME, DEFAULT_SCREEN_NAME].includes(frontScreen()?.name ?? "");
  if (uid && isBeforeLogin) yield* put(setInitialPreloginBannerUid(uid));
}
