// The guarded entry, "system/deeplink?target=…&queue=…&mode=…": it leads to its target once the customer has passed
// the waiting room and shown who he is, as far as the link asks for it.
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
import { briefly, refreshToken, renewalEnd } from "@/net/auth/refreshToken";
import { isTokenValid } from "@/net/auth/tokenAge";
import { simpleDeeplinkToVimoDeeplink } from "@/net/deepLinkFormat";
import { cleanLink, isFromOutside } from "@/net/linkOrigins";
import { type Origin, openUrl } from "@/platform/links/links";
import { frontScreenId, isOpen } from "@/platform/navigation/navigation";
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

/** Who needs it, because there is none that holds, fails with it. */
function* renewToken(isNeeded: boolean) {
  if (!isNeeded) return yield* call(briefly, refreshToken(0));
  yield* call(refreshToken);
  yield* call(renewalEnd);
}

/** At once. In the links' workflow it would wait while the customer signs in, as links from outside do. */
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

function* lead(destination: Required<Destination>, componentId: string) {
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

function* enter({ componentId, url, origin }: Request["payload"]) {
  const read = linkQuery(url);
  const [target, queue, mode] = [read("target"), read("queue"), read("mode")];
  if (!deepLinkWhiteListValidate(target, queue, mode)) return yield* showUnavailable();
  // The queue, and the gate around the screen, have said all there is to say.
  if (!(yield* passQueue(queue)) || !(yield* loadPreLoginModules())) return;
  yield* lead({ target: simpleDeeplinkToVimoDeeplink(target), queue, mode, origin }, componentId);
}

const follow = ({ payload }: Request) => withLoadingOverlay(setIsPerformingDeeplinkToDeeplink, enter(payload));

/** In ms. Who comes back after a while finds the app unlocked, and then it locks itself. */
const UNTIL_LOCK = 300;

/** What comes from outside leads on after the PIN, too. */
export function* deeplinkEntry(request: Request) {
  if (isFromOutside(request.payload.origin)) {
    yield* delay(UNTIL_LOCK);
    // Just after his PIN his screens are on their way. They'd look as if he had gone on.
    while ((yield* select(getIsUnlocked)) && isOpen(PASSCODE_SCREEN)) yield* take(navComponentDidAppear);
    if (!(yield* select(getIsUnlocked))) return yield* follow(request);
  }
  yield* whileOnPage(follow)(request);
}
