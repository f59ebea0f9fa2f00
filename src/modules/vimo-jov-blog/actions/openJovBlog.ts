// Opens the pages of the health news.
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { fillDeepLink } from "@/net/fillDeepLink";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getDetailsDeepLink, getListingDeepLink } from "../selectors";
import "../texts";

/** Opens an article. */
export function onPressCard(language: string, uid: string, title: string): void {
  openIfPossible(fillDeepLink(getDetailsDeepLink(store.getState()), language, { title, uid }));
}

/** Opens the list of all articles. */
export function onPressSeeMore(language: string): void {
  openIfPossible(fillDeepLink(getListingDeepLink(store.getState()), language, { title: t("UI_JOV_BLOG_TITLE") }));
}
