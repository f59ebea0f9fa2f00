// The pages of the health news. Who can't open one stays where he is.
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { canOpenUrl, openUrl } from "@/platform/links";
import { quiet } from "@/platform/quiet";
import { getDetailsDeepLink, getListingDeepLink } from "../selectors";
import "../texts";

async function open(template: string | LinkTemplate, language: string, values: Record<string, string>): Promise<void> {
  const link = fillDeepLink(template, language, values);
  if (await canOpenUrl(link)) await openUrl(link);
}

/** An article. */
export function onPressCard(language: string, uid: string, title: string): void {
  quiet(open(getDetailsDeepLink(store.getState()), language, { title, uid }));
}

/** All of them. */
export function onPressSeeMore(language: string): void {
  quiet(open(getListingDeepLink(store.getState()), language, { title: t("UI_JOV_BLOG_TITLE") }));
}
