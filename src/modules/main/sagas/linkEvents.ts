// Hears the links that the phone delivers. What others made may open screens and run nothing, so it's cleaned here,
// before anything else sees it.
import { call, take } from "typed-redux-saga";
import type { Action } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { navComponentDidAppear } from "@/framework/system/systemActions";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { cleanOutsideLink } from "@/net/cleanOutsideLink";
import { onDynamicLink } from "@/platform/dynamicLinks";
import { type Link, onLink } from "@/platform/links";
import { deeplinkReceived } from "./deepLinks";
import { followDynamicLink, takeOpeningDynamicLink } from "./dynamicLinks";

const isPastSplash = (action: Action) =>
  navComponentDidAppear.match(action) && action.payload.screenId !== DEFAULT_SCREEN_NAME;

function receive({ url, origin }: Link): void {
  store.dispatch(deeplinkReceived({ url: origin === "outside" ? cleanOutsideLink(url) : url }));
}

/** The link that launched the app waits until there is a screen to open it on. Others that come earlier are lost. */
export function* watchDeepLinkEventSaga() {
  yield* take(isPastSplash);
  const subscriptions = [onLink(receive), onDynamicLink(followDynamicLink)];
  try {
    yield* call(takeOpeningDynamicLink);
    // Waits for the end signal of the next start.
    yield* take(() => false);
  } finally {
    for (const end of subscriptions) end();
  }
}
