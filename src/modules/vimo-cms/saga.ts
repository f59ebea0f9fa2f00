import { call, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { screenRegistry } from "@/framework/registries";
import type { FollowedLink } from "@/framework/withLink";
import { waitBriefly } from "@/net/auth/refreshToken";
import { renewTokenForPage } from "@/net/auth/renewTokenForPage";
import { isRecord } from "@/src/shared/webPages/bridge/pageRequest";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { whileOnPage } from "@/src/utils/guarded";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import { pageLink } from "./actions";

const LINK_PARAMETERS = ["webViewUrl", "label", "isHideBottomTabs", "isHideChatbotIcon", "skipToken", "info"] as const;

/** Reads the options that the page's forms send with their requests. */
function readFormOptions(url: string): { leadFormOptionsMap: readonly object[] } {
  const { leadFormOptionsMap } = readLinkTexts(url, ["leadFormOptionsMap"]);
  const options: unknown = leadFormOptionsMap ? JSON.parse(leadFormOptionsMap) : [];
  return { leadFormOptionsMap: Array.isArray(options) ? options.filter(isRecord) : [] };
}

/** Works before the sign-in, too. The screen decides which customer data the page gets. */
function* openPage({ componentId, url, origin }: FollowedLink) {
  const screen = screenRegistry.getCMSWebViewScreen()?.component;
  const props = { ...webViewProps(deepLinkParse(url).query, LINK_PARAMETERS), ...readFormOptions(url) };
  // The page is public: don't wait long for a new token, and open the page even without one.
  yield* call(waitBriefly, renewTokenForPage());
  yield* call(showWebView, componentId, screen, props, origin);
}

export function* deepLinkSaga() {
  yield* takeLatest(pageLink.request, whileOnPage(linkHandler(pageLink, openPage)));
}
