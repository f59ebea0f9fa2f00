// Opens guarded links: "system/deeplink?target=…&queue=…&mode=…". Their target opens after the waiting room (`queue`),
// and after the sign-in or the PIN (`mode`).
import { call, delay, put, select, take } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import type { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import {
  navComponentDidAppear,
  setDestination,
  setIsPerformingDeeplinkToDeeplink,
} from "@/framework/system/systemActions";
import {
  getIsUnlocked,
  getPassedPasscode,
  getQueueItCampaignToken,
  getQueueItServiceToken,
} from "@/framework/system/systemSelectors";
import type { Destination } from "@/framework/system/types";
import { getIsLogin } from "@/net/auth/authSelectors";
import { refreshToken, waitBriefly, whenRenewalEnds } from "@/net/auth/refreshToken";
import { isTokenValid } from "@/net/auth/tokenAge";
import { simpleDeeplinkToVimoDeeplink } from "@/net/deepLinkFormat";
import { cleanLink, isFromOutside } from "@/net/linkOrigins";
import { type Origin, openUrl } from "@/platform/links/links";
import { frontScreenId, isScreenOpen } from "@/platform/navigation/navigation";
import { whileOnPage } from "@/src/utils/guarded";
import { linkQuery } from "@/src/utils/linkQuery";
import { deepLinkWhiteListValidate } from "../deepLinkWhiteList";
import { goToLogin, goToPasscode, loadPreLoginModules, PASSCODE_SCREEN } from "./signIn";
import { showUnavailable } from "./unavailable";
import { queueItCampaign, queueItVimoService } from "./waitingRoom";
import { withLoadingOverlay } from "./withLoadingOverlay";

type Request = ReturnType<typeof deepLinkToDeepLink>;

function* passQueue(queue: string) {
  if (queue === "service" && !(yield* select(getQueueItServiceToken))) return (yield* queueItVimoService()).isSuccess;
  if (queue === "campaign" && !(yield* select(getQueueItCampaignToken))) return (yield* queueItCampaign()).isSuccess;
  return true;
}

/**
 * Renews the token. If `isNeeded`, the customer has no valid token, and a failure is thrown. Otherwise the renewal gets
 * a few seconds, and its failure is ignored.
 */
function* renewToken(isNeeded: boolean) {
  if (!isNeeded) return yield* call(waitBriefly, refreshToken(0));
  yield* call(refreshToken);
  yield* call(whenRenewalEnds);
}

/**
 * Opens the target directly. With `openUrl`, a link from outside would have to wait for the PIN while the app is
 * locked.
 */
function* openForGuest(target: string, origin: Origin) {
  const { url } = cleanLink({ url: target, origin });
  const { host, pathname } = deepLinkParse(url);
  const createHandlerAction = deepLinkActionRegistry.getActionByLink(host + pathname);
  if (createHandlerAction) yield* put(createHandlerAction(frontScreenId(), url, origin));
  else yield* showUnavailable();
}

function* openSignedIn(target: string, origin: Origin) {
  yield* renewToken(!isTokenValid());
  if (deepLinkActionRegistry.isLinkExists(target)) yield* call(openUrl, target, origin);
  else yield* showUnavailable();
}

function* openDestination(destination: Required<Destination>, componentId: string) {
  const { target, mode, origin } = destination;
  if (mode === "guest") return yield* openForGuest(target, origin);
  if (mode !== "login" && mode !== "passcode") return;

  if (!(yield* select(getIsLogin))) {
    yield* put(setDestination({ destination }));
    yield* goToLogin(componentId);
  } else if (yield* select(mode === "login" ? getIsUnlocked : getPassedPasscode)) {
    yield* openSignedIn(target, origin);
  } else {
    yield* put(setDestination({ destination }));
    yield* renewToken(false);
    yield* goToPasscode();
  }
}

function* checkAndOpen({ componentId, url, origin }: Request["payload"]) {
  const read = linkQuery(url);
  const [target, queue, mode] = [read("target"), read("queue"), read("mode")];
  if (!deepLinkWhiteListValidate(target, queue, mode)) return yield* showUnavailable();
  // If this fails, the customer already sees the reason.
  if (!(yield* passQueue(queue)) || !(yield* loadPreLoginModules())) return;
  yield* openDestination({ target: simpleDeeplinkToVimoDeeplink(target), queue, mode, origin }, componentId);
}

const follow = ({ payload }: Request) => withLoadingOverlay(setIsPerformingDeeplinkToDeeplink, checkAndOpen(payload));

/**
 * How long a link from outside waits for the app to lock. After a long absence, the app is still unlocked when the
 * customer returns, and locks a moment later.
 */
const LOCK_DELAY_MS = 300;

/** Opens a guarded link. Going to another page cancels it, unless it comes from outside while the app is locked. */
export function* deeplinkEntry(request: Request) {
  if (isFromOutside(request.payload.origin)) {
    yield* delay(LOCK_DELAY_MS);
    // Just after the PIN, the customer's screens are still loading. Wait for them: `whileOnPage` would take them for a
    // sign that the customer has left the page.
    while ((yield* select(getIsUnlocked)) && isScreenOpen(PASSCODE_SCREEN)) yield* take(navComponentDidAppear);
    if (!(yield* select(getIsUnlocked))) return yield* follow(request);
  }
  yield* whileOnPage(follow)(request);
}
