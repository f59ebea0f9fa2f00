// Where the links of a speech bubble lead: to the open web page, to a page on the web, or to a screen of the app.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { store } from "@/framework/store/storeIndex";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { getDetailWebViewDeepLink } from "@/src/shared/messages/bannerSettings";
import { sendPostMessageToWebView } from "@/src/shared/webPages/actions/navAction";
import { openIfPossible } from "@/src/utils/openIfPossible";

const POST_MESSAGE = "VIMO_WEBVIEW_POST_MSG:";

function webPageLink(url: string, language: string): string {
  const label = String(deepLinkParse(url).query.label ?? "");
  return deepLinkFormat(getDetailWebViewDeepLink(store.getState()), language, { url, label, language });
}

/** Links of the app come without their scheme. The marks around a name in them aren't allowed in addresses. */
const appLink = (link: string): string =>
  `${globalAppConfigs().urlScheme}://${link.replace("[[#", "%5B%5B%23").replace("#]]", "%23%5D%5D")}`;

export function followLink(link: string, language: string): void {
  if (link.startsWith(POST_MESSAGE)) {
    store.dispatch(sendPostMessageToWebView(link.slice(POST_MESSAGE.length)));
    return;
  }
  openIfPossible(link.startsWith("http") ? webPageLink(link, language) : appLink(link));
}
