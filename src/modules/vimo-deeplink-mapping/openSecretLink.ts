import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { isOwnLink } from "@/platform/linkRules";
import { openUrl } from "@/platform/links";
import { openSensitiveDeeplink } from "./actions/deepLinkActions";

/**
 * Opens a link of our making that holds a token. One of the app's own goes straight to its handler: links that wait for
 * a screen stand in the state.
 */
export async function openSecretLink(url: string): Promise<void> {
  const { host, pathname } = deepLinkParse(url);
  if (isOwnLink(url) && deepLinkActionRegistry.getActionByLink(host + pathname)) {
    store.dispatch(openSensitiveDeeplink(getComponentId(store.getState()), url));
  } else await openUrl(url, "app");
}
