// Links to partners' pages. Each opens a screen of its module with the options that it names.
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
  /** Behind the module's name. */
  path: string;
  /** Of its action. */
  name: string;
  screen: ScreenComponent;
}

export function registerPageLink({ moduleName, path, name, screen }: PageLink): void {
  const link = partnerLink(moduleName, name);

  const openPage = linkHandler(link, function* ({ componentId, url, origin }) {
    const props = webViewProps(deepLinkParse(url).query, commonOptions);
    const webViewUrl = fillPageAddress(props.webViewUrl, store.getState());
    if (!webViewUrl) throw new Error("The link names no page");
    yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
  });

  sagaRegistry.register(moduleName, "deeplinkSaga", function* deeplinkSaga() {
    yield* latest(link.request, openPage);
  });
  deepLinkActionRegistry.register(null, `${moduleName}/${path}`, link.request);
}
