// Opens a page's links to other apps, such as a bank's, a wallet's or a messenger's.
import { t } from "@/framework/texts";
import { decode } from "@/net/webAddress";
import { alert } from "@/platform/dialogs/dialogs";
import { isOwnLink } from "@/platform/links/linkRules";
import { openUrl } from "@/platform/links/links";
import "../texts";

/**
 * Returns the link to the app, and then the fallback page for phones without the app, if there is one. Pages for
 * Android write "wallet://pay?id=1" as
 * "intent://pay?id=1#Intent;scheme=wallet;S.browser_fallback_url=https%3A%2F%2F…;end".
 */
function linksIn(url: string): string[] {
  const [, link, extras] = /^intent:(.*)#Intent;(.*)$/i.exec(url) ?? [];
  if (link === undefined) return [url];
  const extra = new Map(extras?.split(";").map((text) => [text.split("=", 1)[0], text.replace(/^.*?=/, "")]));
  const [scheme, page] = [extra.get("scheme"), extra.get("S.browser_fallback_url")];
  return [...(scheme ? [`${scheme}:${link}`] : []), ...(page ? [decode(page)] : [])];
}

export async function openOtherApp(url: string): Promise<void> {
  // Pages must open links of this app through the bridge.
  for (const link of linksIn(url).filter((each) => !isOwnLink(each))) {
    const isOpen = await openUrl(link, "foreign").then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
  alert({ title: t("UI_APP_MISSING"), buttons: [{ text: t("UI_OK") }] });
}
