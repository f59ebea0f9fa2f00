// Opens the link of a message.
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { configuredOrigin } from "@/net/linkOrigins";
import { isWebUrl } from "@/net/webAddress";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getWebviewDeepLink } from "./selectors";

/** Opens web pages with the configured link to the app's web page screen, and other links directly. */
export function openMessageLink(link: string): void {
  if (!isWebUrl(link)) {
    openIfPossible(link, "push");
    return;
  }
  const state = store.getState();
  const framed = deepLinkFormat(getWebviewDeepLink(state), getLanguage(state), { url: link }, state);
  openIfPossible(framed, configuredOrigin(link, "push"));
}
