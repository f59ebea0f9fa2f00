// Loads the customer's features and builds their screens, only while the app is unlocked. Each step checks that,
// because any page can request it, and a fetch from before the lock may end after it. `vimo-login/sagas/loginFlows.ts`
// lists the flows that lead here.
import { call, put, select } from "typed-redux-saga";
import { PASSCODE_PASSED, SHOW_BOTTOM_TABS } from "@/framework/actionTypes";
import { loadModules } from "@/framework/loadModules";
import { resetNavigation } from "@/framework/navigation/resetNavigation";
import { clearAllComponentRegistry, deepLinkActionRegistry } from "@/framework/registries";
import { loadUserConfigFailure } from "@/framework/system/appActions";
import { isLanguage } from "@/framework/system/getLanguage";
import { isFilled } from "@/framework/system/isFilled";
import { startAppFailure } from "@/framework/system/stateActions";
import { clearDestination } from "@/framework/system/systemActions";
import {
  getDestination,
  getIsUnlocked,
  getPostLoginModuleConfig,
  getPreLoginModuleConfig,
} from "@/framework/system/systemSelectors";
import { serializeError } from "@/net/serializeError";
import { openUrl } from "@/platform/links/links";
import { frontScreen } from "@/platform/navigation/navigation";
import type { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { reloadPostLoginConfigStart, reloadPostLoginConfigSuccess } from "@/src/shared/identity/actions/authActions";
import { logFailure } from "../logFailure";
import { setLocale } from "../setLocale";
import { showUnavailable } from "./unavailable";

/**
 * Opens the service that the customer wanted before they had to sign in. `loginFlows.ts` opens all other destinations.
 */
function* goToVimoServiceAndDestination() {
  const { target = "", queue, mode, origin = "outside" } = (yield* select(getDestination)) ?? {};
  if (mode !== "passcode" || queue !== "service") return;
  yield* put(clearDestination());
  if (!deepLinkActionRegistry.isLinkExists(target)) return yield* showUnavailable();
  yield* call(openUrl, target, origin);
}

function* buildUserScreens() {
  const userConfig = yield* select(getPostLoginModuleConfig);
  clearAllComponentRegistry();
  yield* call(loadModules, userConfig);
  // The app may have been locked meanwhile.
  if (!(yield* select(getIsUnlocked))) return;
  // The lock has hidden the tab bar. Show it before the screens: later, it would push up their content.
  yield* put({ type: SHOW_BOTTOM_TABS });
  yield* call(resetNavigation, userConfig);
}

const ENTRANCES = ["vimo-login/passcode", "vimo-login/home"];

/** Builds the customer's screens after the PIN, or again when their configuration has changed. */
export function* loadUserConfig() {
  if (!(yield* select(getIsUnlocked))) return;
  yield* put(reloadPostLoginConfigStart());
  try {
    yield* buildUserScreens();
  } catch (error) {
    const failure = serializeError(error);
    logFailure("The customer's screens couldn't be built", error);
    yield* put(reloadPostLoginConfigSuccess());
    yield* put(loadUserConfigFailure(failure));
    // An open home screen stays as it is. The PIN screen would wait forever, so the start-failure screen replaces it.
    const isAtEntrance = ENTRANCES.includes(frontScreen()?.name ?? "");
    if (isAtEntrance) yield* put(startAppFailure({ error: failure }));
    return;
  }
  yield* put(reloadPostLoginConfigSuccess());
  // If the app is locked by now, the destination waits for the next PIN.
  if (yield* select(getIsUnlocked)) yield* goToVimoServiceAndDestination();
}

/**
 * Changes the language of all texts. While the app is unlocked, also builds the screens again. The profile feature
 * stores the language.
 */
export function* changeLocaleSaga({ payload }: ReturnType<typeof changeLocale>) {
  // Web pages send this action, too, so the payload can be anything.
  const language: unknown = typeof payload === "string" ? payload : payload?.lang;
  if (isLanguage(language)) yield* call(setLocale, language);
  if (typeof payload === "object" && payload?.isPrelogin) return;
  try {
    if ((yield* select(getIsUnlocked)) && isFilled(yield* select(getPostLoginModuleConfig))) {
      // The PIN may have been only for the page that sends this action. From now on it counts for the whole app.
      yield* put({ type: PASSCODE_PASSED });
      yield* buildUserScreens();
    } else {
      clearAllComponentRegistry();
      yield* call(loadModules, yield* select(getPreLoginModuleConfig));
    }
  } catch (error) {
    yield* put(loadUserConfigFailure(serializeError(error)));
  }
}
