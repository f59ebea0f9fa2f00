// Hears the links that the phone delivers. They are cleaned here, before anything else sees them.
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
import { isInFront, isOpenScreen, on } from "@/platform/navigation/navigation";
import { GLOBAL_LOADING_OVERLAY_ID } from "../definition";
import { processState } from "../processState";
import { deeplinkReceived } from "./deepLinks";
import { followDynamicLink, takeOpeningDynamicLink } from "./dynamicLinks";

async function receive(link: Link): Promise<void> {
  // On iPhones it lies above all that the link opens. A page that was there for it alone goes with it, and would take
  // along what the link has begun there.
  if (isFromOutside(link.origin)) await closeDocuments();
  store.dispatch(deeplinkReceived(cleanLink(link)));
}

/** Each runs until the end signal of the next start. */
export function* watchDeepLinkEventSaga() {
  // The link that launched the app waits in the state for the first screen. When the saved state is read back, before
  // the first launch, all else in it is lost.
  if (!persistor()) yield* take(APP_INIT);
  const end = onLink(receive);
  try {
    yield* take(() => false);
  } finally {
    end();
  }
}

/** The customer is back where he has followed these, and may do so again at once. */
function forgetTakenLinks(): void {
  const { takenLinks } = processState;
  for (const [url, { componentId }] of takenLinks) {
    if (isInFront(componentId)) takenLinks.delete(url);
  }
}

export function* watchReturnsSaga() {
  const ends = [
    on("componentDidAppear", ({ componentId }) => isInFront(componentId) && forgetTakenLinks()),
    // The screen below an overlay was there all the time.
    on("componentDidDisappear", ({ componentId }) => {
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

/** These act at once, so they need a screen to act on. */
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
