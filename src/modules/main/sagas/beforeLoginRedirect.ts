// Handles the presses on the before-login screen: LOGIN, quick links and campaigns.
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
  // Forgets the target of a quick link that the customer has given up. Otherwise LOGIN would open it.
  yield* put(clearDestination());
  const { isSuccess } = yield* queueItVimoService();
  if (!isSuccess || !(yield* loadPreLoginModules())) return;
  if (target === TARGET_PASSCODE) yield* goToPasscode();
  else yield* goToLogin(componentId);
}

export const beforeLoginRedirect = whileOnPage(({ payload }: ReturnType<typeof Redirect>) =>
  withLoadingOverlay(setIsPerformingBeforeLoginRedirect, follow(payload)),
);
