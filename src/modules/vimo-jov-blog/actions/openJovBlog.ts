// The pages of the health news.
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { fillDeepLink } from "@/net/fillDeepLink";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getDetailsDeepLink, getListingDeepLink } from "../selectors";
import "../texts";

/** An article. */
export function onPressCard(language: string, uid: string, title: string): void {
  openIfPossible(fillDeepLink(getDetailsDeepLink(store.getState()), language, { title, uid }));
}

/** All of them. */
export function onPressSeeMore(language: string): void {
  openIfPossible(fillDeepLink(getListingDeepLink(store.getState()), language, { title: t("UI_JOV_BLOG_TITLE") }));
}
