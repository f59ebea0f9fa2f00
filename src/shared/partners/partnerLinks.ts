// Links to partners' web pages. Each opens a screen of the partner's feature, with the options in the link's query.
import { call } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { deepLinkActionRegistry, sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { createLinkActions, linkHandler } from "@/src/utils/createLinkActions";
import { latest } from "@/src/utils/guarded";

export const partnerLink = (moduleName: string, name: string) => createLinkActions(moduleName, name, { request: "" });

interface PageLink {
  moduleName: string;
  /** The link's path after the module name. */
  path: string;
  /** The name in the link's action type. */
  name: string;
  screen: ScreenComponent;
}

export function registerPageLink({ moduleName, path, name, screen }: PageLink): void {
  const link = partnerLink(moduleName, name);

  const openPage = linkHandler(link, function* ({ componentId, url, origin }) {
    const props = webViewProps(deepLinkParse(url).query, commonOptions);
    const webViewUrl = fillPageAddress(props.webViewUrl, store.getState());
    if (!webViewUrl) throw new Error("The link has no page address");
    yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
  });

  sagaRegistry.register(moduleName, "deeplinkSaga", function* deeplinkSaga() {
    yield* latest(link.request, openPage);
  });
  deepLinkActionRegistry.register(null, `${moduleName}/${path}`, link.request);
}
