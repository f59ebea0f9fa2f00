import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { renewTokenForPage } from "@/net/auth/renewTokenForPage";
import { CancelledError } from "@/net/stillUnlocked";
import { isOwnLink } from "@/platform/links/linkRules";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { frontScreenId } from "@/platform/navigation/navigation";
import { openSensitiveDeeplink } from "./actions/deepLinkActions";

/**
 * Opens a link of our making that holds a secret, such as a partner's ticket. One of the app's own goes straight to its
 * handler: links that wait for a screen stand in the state.
 */
export async function openSecretLink(url: string): Promise<void> {
  const { host, pathname } = deepLinkParse(url);
  if (isOwnLink(url) && deepLinkActionRegistry.getActionByLink(host + pathname)) {
    store.dispatch(openSensitiveDeeplink(frontScreenId(), url));
  } else await openUrl(url, "app");
}

/**
 * The same for links with the customer's token. They are made once it has been renewed, and who can't get one is told.
 * False when there's no link that the phone can open.
 */
export async function openTokenLink(
  makeLink: (state: RootState) => string,
  open: (url: string) => unknown = openSecretLink,
): Promise<boolean> {
  try {
    await renewTokenForPage();
  } catch (error) {
    if (!(error instanceof CancelledError)) store.dispatch(openUnavailableOverlay());
    throw error;
  }
  const link = makeLink(store.getState());
  if (!link || !(await canOpenUrl(link))) return false;
  await open(link);
  return true;
}
