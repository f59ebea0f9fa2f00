// Receives links from the phone and from the app itself. Cleans untrusted ones before anything else uses them.
import { call, take } from "typed-redux-saga";
import { APP_INIT } from "@/framework/actionTypes";
import type { Action } from "@/framework/state";
import { persistor, store } from "@/framework/store/storeIndex";
import { navComponentDidAppear } from "@/framework/system/systemActions";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { cleanLink, isFromOutside } from "@/net/linkOrigins";
import { onDynamicLink } from "@/platform/links/dynamicLinks";
import { type Link, onLink } from "@/platform/links/links";
import { closeDocuments } from "@/platform/media/documentViewer";
import { isInFront, isOpenScreen, onNavigationEvent } from "@/platform/navigation/navigation";
import { GLOBAL_LOADING_OVERLAY_ID } from "../definition";
import { processState } from "../processState";
import { deeplinkReceived } from "./deepLinks";
import { followDynamicLink, takeOpeningDynamicLink } from "./dynamicLinks";

async function receive(link: Link): Promise<void> {
  // iOS: an open document covers everything that the link opens. If the page below was only opened for the document, it
  // closes, too. Wait for that, so that the link doesn't open on it.
  if (isFromOutside(link.origin)) await closeDocuments();
  store.dispatch(deeplinkReceived(cleanLink(link)));
}

/** Runs until the next start of the app. */
export function* watchDeepLinkEventSaga() {
  // The link that launched the app waits in the state for the first screen. Restoring the saved state would delete it,
  // so wait until that has happened.
  if (!persistor()) yield* take(APP_INIT);
  const end = onLink(receive);
  try {
    yield* take(() => false);
  } finally {
    end();
  }
}

/** Forgets which links were opened from this screen. The customer is back on it, and may follow them again at once. */
function forgetTakenLinks(): void {
  const { openedLinks } = processState;
  for (const [url, { componentId }] of openedLinks) {
    if (isInFront(componentId)) openedLinks.delete(url);
  }
}

export function* watchReturnsSaga() {
  const ends = [
    onNavigationEvent("componentDidAppear", ({ componentId }) => isInFront(componentId) && forgetTakenLinks()),
    // Closed overlays count, too: the screen below was visible all the time, so it doesn't report that it appears.
    onNavigationEvent("componentDidDisappear", ({ componentId }) => {
      if (componentId !== GLOBAL_LOADING_OVERLAY_ID && !isOpenScreen(componentId)) forgetTakenLinks();
    }),
  ];
  try {
    yield* take(() => false);
  } finally {
    for (const end of ends) end();
  }
}

const isPastSplash = (action: Action) =>
  navComponentDidAppear.match(action) && action.payload.screenId !== DEFAULT_SCREEN_NAME;

/** Dynamic links open immediately. So wait until there is a screen to open them on. */
export function* watchDynamicLinksSaga() {
  yield* take(isPastSplash);
  const end = onDynamicLink(followDynamicLink);
  try {
    yield* call(takeOpeningDynamicLink);
    yield* take(() => false);
  } finally {
    end();
  }
}
