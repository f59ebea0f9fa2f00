// Carries out links of the app's own scheme: a feature's own handler, or else the screen that the link names.
import { createAction } from "@reduxjs/toolkit";
import { call, put, select, take } from "typed-redux-saga";
import { APP_START_COMPLETED, DEEPLINK_RECEIVED } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { logger } from "@/framework/system/logger";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { cleanOutsideLink } from "@/net/cleanOutsideLink";
import { onLink } from "@/platform/links";

export const deeplinkReceived = createAction<{ url: string }>(DEEPLINK_RECEIVED);

/** Links that come before there is a screen to open them on are lost, but for the one that launched the app. */
export function* watchDeepLinkEventSaga() {
  yield* take(APP_START_COMPLETED);
  const stop = onLink(({ url, origin }) => {
    // What other apps, pages and messages send may open screens, and run nothing.
    store.dispatch(deeplinkReceived({ url: origin === "outside" ? cleanOutsideLink(url) : url }));
  });
  try {
    // Waits for the end signal of the next start.
    yield* take(() => false);
  } finally {
    stop();
  }
}

/** The module and screen of a link such as "<scheme>://<module>/<screen>". */
function findScreen(url: string) {
  const [moduleName = "", screenName = ""] = url.replace(/.*?:\/\//g, "").split("/");
  return screenRegistry.getScreenByModuleScreen(moduleName, screenName);
}

export function* processDeepLinkSaga(url: string, componentId: string) {
  const { host, pathname } = deepLinkParse(url);
  const createHandlerAction = deepLinkActionRegistry.getActionByLink(host + pathname);
  if (createHandlerAction) {
    yield* put(createHandlerAction(componentId, url));
    return;
  }
  const screen = findScreen(url);
  if (screen) yield* call(navigate, componentId, screen.component, "", { processedDeepLink: url });
}

/** One at a time. */
export function* watchProcessDeepLinkSaga() {
  for (;;) {
    const { payload } = yield* take(deeplinkReceived);
    try {
      yield* processDeepLinkSaga(payload.url, yield* select(getComponentId));
    } catch (error) {
      logger.error(`A link failed: ${error instanceof Error ? error.message : error}`);
    }
  }
}
