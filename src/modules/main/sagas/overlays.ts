// Shows the loading overlay while the app opens something, and the system's messages.
import { call, select } from "typed-redux-saga";
import { dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getIsTurnOnAppUpdatePage } from "@/framework/system/navigationSelectors";
import type { openSystemMessageOverlay } from "@/framework/system/requests";
import * as system from "@/framework/system/systemSelectors";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { isScreenOpen } from "@/platform/navigation/navigation";
import { closeSystemMessageOverlay, showSystemMessageOverlay } from "@/src/shared/messages/systemMessage";
import { GLOBAL_LOADING_OVERLAY_ID } from "../definition";
import { processState } from "../processState";

/** Returns true during a sign-out, which opens the splash screen again. Returns false during the launch. */
const isSplashOpen = (state: RootState) => system.getAppInitDone(state) && isScreenOpen(DEFAULT_SCREEN_NAME);

const loadingSelectors = [
  isSplashOpen,
  system.getIsPerformingBeforeLoginRedirect,
  system.getIsAutoRedirecting,
  system.getIsPerformingDeeplinkToDeeplink,
];

/**
 * Returns false while the waiting room or the upgrade page is shown: they explain the wait themselves. Returns false if
 * the waiting room doesn't respond, too, because the customer has seen an error then.
 */
const isLoading = (state: RootState): boolean =>
  !system.getIsQueueItWebviewOpened(state) &&
  !system.getIsQueueItSilent(state) &&
  !getIsTurnOnAppUpdatePage(state) &&
  loadingSelectors.some((selector) => selector(state));

export function* showOrHideFullScreenLoadingOverlay() {
  const isWanted = yield* select(isLoading);
  if (isWanted === processState.isLoadingOverlayShown) return;
  processState.isLoadingOverlayShown = isWanted;
  if (isWanted) {
    yield* call(
      showCustomOverlay,
      GLOBAL_LOADING_OVERLAY_ID,
      {},
      { layout: { componentBackgroundColor: "transparent" } },
    );
  } else {
    yield* call(dismissCustomOverlay, GLOBAL_LOADING_OVERLAY_ID);
  }
}

export function* deeplinkToOpenSystemMessageOverlay({ payload }: ReturnType<typeof openSystemMessageOverlay>) {
  const { title, description, iconKey } = payload;
  yield* call(showSystemMessageOverlay, title, description, iconKey);
}

export function* deeplinkToCloseSystemMessageOverlay() {
  yield* call(closeSystemMessageOverlay);
}
