// Opens links at a page's request. Links from untrusted pages are cleaned first, so that they can't run scripts in our
// own pages.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { cleanLink } from "@/net/linkOrigins";
import { type Link, openUrl } from "@/platform/links/links";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { isRecord, type PageActions, type PageRequest, text, withPayload } from "./pageRequest";
import type { HostProps } from "./types";

const linkOf = (url: string, isTrusted: boolean): Link => cleanLink({ url, origin: isTrusted ? "page" : "foreign" });

/** Adds the app's own scheme to a link without one. */
const withScheme = (link: string): string =>
  /^[a-z][a-z0-9+.-]*:/i.test(link) ? link : `${globalAppConfigs().urlScheme}://${link}`;

export function followLink(host: HostProps, asked: string, isTrusted: boolean): void {
  if (!asked) return;
  const link = linkOf(withScheme(asked), isTrusted);
  const { url, isSensitive } = deepLinkParse(link.url).query;
  const [address = ""] = [url].flat();
  const target = address.startsWith("tel:") ? address : link.url;
  if (isSensitive === "true") host.onOpenSensitiveDeeplink(host.componentId, target, link.origin);
  else openIfPossible(target, link.origin);
}

/** Returns a link that asks for the PIN before it opens the target. */
const behindPasscode = (target: string, language?: string): string =>
  deepLinkFormat({ host: "system/deeplink", query: { mode: "passcode", queue: "campaign", target } }, language);

/** Removes keys like `<key>:<operation>`, whose values are computed. Only trusted pages may use them. */
function withoutOperations({ query, ...link }: LinkTemplate): LinkTemplate {
  const plain = Object.entries(query ?? {}).filter(([key]) => !key.includes(":"));
  return { ...link, query: Object.fromEntries(plain) };
}

function format(deeplink: unknown, { host, isTrusted }: PageRequest): string {
  if (!isRecord(deeplink)) return text(deeplink);
  return deepLinkFormat(isTrusted ? deeplink : withoutOperations(deeplink), host.language);
}

function open(url: string, isTrusted: boolean): void {
  if (!url) return;
  const link = linkOf(url, isTrusted);
  openUrl(link.url, link.origin);
}

export const linkActions: PageActions = {
  "@VIMO_JS/GO_TO": withPayload(({ payload, host, isTrusted }) => followLink(host, text(payload.url), isTrusted)),
  "@VIMO_JS/LOGIN_AND_GOTO": withPayload(({ payload, host, isTrusted }) => {
    const target = text(payload.deeplink);
    if (target) open(behindPasscode(target, host.language), isTrusted);
  }),
  "@VIMO_JS/OPEN_EXTERNAL_BROWSER": withPayload(({ payload, isTrusted }) => {
    const { url, origin } = linkOf(text(payload.url), isTrusted);
    openIfPossible(url, origin);
  }),
  "@CUST/DEEPLINK": (request) => open(format(request.message.deeplink, request), request.isTrusted),
};
