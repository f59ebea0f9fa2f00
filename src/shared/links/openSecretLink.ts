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
 * Opens a link that the app has built and that contains a secret, such as a partner's token. An app link goes directly
 * to its handler, if it has one. `openUrl` would keep it in the state until a screen takes it.
 */
export async function openSecretLink(url: string): Promise<void> {
  const { host, pathname } = deepLinkParse(url);
  if (isOwnLink(url) && deepLinkActionRegistry.getActionByLink(host + pathname)) {
    store.dispatch(openSensitiveDeeplink(frontScreenId(), url));
  } else await openUrl(url, "app");
}

/**
 * Renews the customer's token if necessary, and then opens the link that `makeLink` builds with it. If the renewal
 * fails, shows a message and rejects. If it was cancelled, only rejects. Resolves with false if there is no link, or if
 * the phone can't open it.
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
