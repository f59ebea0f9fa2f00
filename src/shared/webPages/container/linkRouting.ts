// Decides where a link opens: in the page, on another screen, in another app, or nowhere.
import { type DeepLinkParts, deepLinkParse } from "@/framework/deepLinkParse";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { isOpenable, isWebViewAddress } from "@/platform/links/linkRules";
import type { NavigationType } from "@/platform/webView/WebView";

export type Route =
  | { to: "page" | "nowhere" | "documentViewer" | "otherApp" }
  /** The operating system opens it in another app or the browser. */
  | { to: "system" }
  /** A new web page screen opens it. */
  | { to: "webView"; link: string };

interface LinkRules {
  externalLinks?: readonly string[];
  blockLinks?: readonly string[];
  label?: string;
  isHideBottomTabs?: boolean;
  isHideChatbotIcon?: boolean;
}

/**
 * Like `toHttps`, but also for the beginning of an address, such as "http://shop". Keeps "http://" alone, because
 * "https://" would match nearly all pages.
 */
const withHttps = (address: string): string => address.replace(/^http:(?=\/\/.)/i, "https:");

/**
 * Returns true if the address starts with a configured one. "http:" counts as "https:", from where phones load the
 * page.
 */
const startsWithAny = (url: string, beginnings: readonly string[] = []) =>
  beginnings.some((beginning) => beginning !== "" && withHttps(url).startsWith(withHttps(beginning)));

const webViewLink = (
  url: string,
  { label, isHideBottomTabs = false, isHideChatbotIcon = false }: LinkRules,
): Route => ({
  to: "webView",
  link: deepLinkFormat({ host: "vimo-webview", query: { url, label, isHideBottomTabs, isHideChatbotIcon } }),
});

export const isPDF = ({ pathname, query }: DeepLinkParts): boolean =>
  pathname.endsWith(".pdf") || query.docType === "pdf";

interface Tap {
  url: string;
  navigationType?: NavigationType;
}

/** `isDocument` is the screen's `isPDF`, which derived screens may override. */
export function routeLink(
  { url, navigationType }: Tap,
  rules: LinkRules,
  isDocument: (address: DeepLinkParts) => boolean,
): Route {
  const scheme = url.slice(0, url.indexOf(":")).toLowerCase();
  if (scheme.startsWith(globalAppConfigs().urlScheme)) return { to: "nowhere" };
  if (scheme.startsWith("mailto") || scheme.startsWith("tel")) return { to: "system" };

  const address = deepLinkParse(url);
  if (isDocument(address)) return { to: "documentViewer" };
  if (navigationType === "other" && url.endsWith("/legal") && !url.includes(".pdf")) {
    return webViewLink(url, { label: "" });
  }
  if (startsWithAny(url, rules.externalLinks)) return webViewLink(url, rules);
  if (startsWithAny(url, rules.blockLinks)) return { to: "nowhere" };
  if (address.query.target === "blank") return { to: "system" };
  if (isWebViewAddress(url)) return { to: "page" };
  return { to: isOpenable(url) ? "otherApp" : "nowhere" };
}
