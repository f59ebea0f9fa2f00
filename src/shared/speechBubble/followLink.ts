// Follows the link of a speech bubble: sends a message to the open web page, or opens a web address or a screen.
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

/**
 * Adds the app's scheme, which these links lack. Escapes the marks around a placeholder, since addresses can't contain
 * them.
 */
const appLink = (link: string): string =>
  `${globalAppConfigs().urlScheme}://${link.replace("[[#", "%5B%5B%23").replace("#]]", "%23%5D%5D")}`;

export function followLink(link: string, language: string): void {
  if (link.startsWith(POST_MESSAGE)) {
    store.dispatch(sendPostMessageToWebView(link.slice(POST_MESSAGE.length)));
    return;
  }
  openIfPossible(link.startsWith("http") ? webPageLink(link, language) : appLink(link));
}
