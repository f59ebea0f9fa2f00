/*
 * Connects the feature to the app. `init` enters its reducer, link handlers, sagas, screens and
 * overlays in the app's registries, which is how the rest of the app reaches them. A handler is
 * found by the host and path of a link, and turns that link into an action. The overlays are
 * registered under the ids that their cards later use to dismiss themselves.
 */
import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { deeplinkToBannerRouting } from "./actions/bannerRoutingActions";
import * as link from "./actions/deepLinkActions";
import { configReducer, definition, TEL_LIST_MODAL_ID, TNC_MODAL_ID } from "./definition";
import { telListModal, tncModal } from "./lazyViews";
import { bannerRoutingSaga } from "./sagas/bannerRoutingSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { transitionModalScreen } from "./screens/transitionModalScreen";
import { urlChangeWebView } from "./screens/urlChangeWebView";
import { getDisclaimers } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/**
 * Each key is what follows the module's name in a link: "/make-call" answers
 * "vimo-common/make-call", and the empty key answers the bare "vimo-common", which names a
 * disclaimer. The hotlines open "/make-call" themselves, so that path must match the one in
 * `TelListModal`.
 */
const handlers = {
  "": link.deepLinkToVimoCommon,
  "/tnc": link.deepLinkToTncModal,
  "/telList": link.deepLinkToTelListModal,
  "/share": link.deepLinkToShare,
  "/shareSingle": link.deepLinkToShareSingle,
  "/shareTemplate": link.deepLinkToShareTemplate,
  "/make-call": link.deepLinkToMakeTelListCall,
  "/open-pdf": link.deepLinkToOpenPdf,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  for (const [path, handler] of Object.entries(handlers)) {
    deepLinkActionRegistry.register(null, moduleName + path, handler);
  }
  // This link and the next don't start with the module's name, so they can't be in the table
  // above.
  deepLinkActionRegistry.register(null, "vimo-banner-routing", deeplinkToBannerRouting);
  deepLinkActionRegistry.register(null, "vimo-webview/urlChange", link.deepLinkToUrlChangeWebView);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "bannerRouting", bannerRoutingSaga);
  screenRegistry.register(transitionModalScreen);
  screenRegistry.register(urlChangeWebView);
  registerCustomOverlayWithRedux(TNC_MODAL_ID, tncModal);
  registerCustomOverlayWithRedux(TEL_LIST_MODAL_ID, telListModal);
  actionRegistry.registerForOthers({ getDisclaimers });
}
