// Where the buttons of the before-login screen lead.
import { put } from "typed-redux-saga";
import { deepLinkToDeepLink } from "@/framework/system/deepLinkActions";
import {
  type beforeLoginRedirect as Redirect,
  TARGET_PASSCODE,
  TARGET_QUICK_LINK_OR_CAMPAIGN,
} from "@/framework/system/requests";
import { clearDestination, setIsPerformingBeforeLoginRedirect } from "@/framework/system/systemActions";
import { whileOnPage } from "@/src/utils/guarded";
import { deeplinkEntry } from "./deeplinkEntry";
import { goToLogin, goToPasscode, loadPreLoginModules } from "./signIn";
import { queueItVimoService } from "./waitingRoom";
import { withLoadingOverlay } from "./withLoadingOverlay";

type Payload = ReturnType<typeof Redirect>["payload"];

function* follow({ target, componentId, deeplink = "" }: Payload) {
  if (target === TARGET_QUICK_LINK_OR_CAMPAIGN) {
    return yield* deeplinkEntry(deepLinkToDeepLink(componentId, deeplink, "app"));
  }
  // A quick link that was given up on the way doesn't decide where this one ends.
  yield* put(clearDestination());
  const { isSuccess } = yield* queueItVimoService();
  if (!isSuccess || !(yield* loadPreLoginModules())) return;
  if (target === TARGET_PASSCODE) yield* goToPasscode();
  else yield* goToLogin(componentId);
}

export const beforeLoginRedirect = whileOnPage(({ payload }: ReturnType<typeof Redirect>) =>
  withLoadingOverlay(setIsPerformingBeforeLoginRedirect, follow(payload)),
);
