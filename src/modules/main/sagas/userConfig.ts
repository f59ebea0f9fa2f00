// The customer's own features and screens. They are built only while the app is unlocked, whoever asks for it: any
// page can, and a fetch that began before the lock may end after it. `vimo-login/sagas/loginFlows.ts` names the roads.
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

/** Where the customer wanted to go before he had to sign in. The sign-in itself takes the other destinations. */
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
  // Meanwhile the app may have been locked.
  if (!(yield* select(getIsUnlocked))) return;
  // The lock has hidden the bar. Coming later than its screens, it would push up what lies on them.
  yield* put({ type: SHOW_BOTTOM_TABS });
  yield* call(resetNavigation, userConfig);
}

const ENTRANCES = ["vimo-login/passcode", "vimo-login/home"];

/** Reloads what the customer sees, or leads him in after the passcode. */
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
    // A home screen stays as it is. A passcode screen would wait for ever.
    const isAtEntrance = ENTRANCES.includes(frontScreen()?.name ?? "");
    if (isAtEntrance) yield* put(startAppFailure({ error: failure }));
    return;
  }
  yield* put(reloadPostLoginConfigSuccess());
  // Behind the lock the destination waits for the next passcode.
  if (yield* select(getIsUnlocked)) yield* goToVimoServiceAndDestination();
}

/** The texts follow the customer's choice, and the screens are built anew. The profile keeps the language. */
export function* changeLocaleSaga({ payload }: ReturnType<typeof changeLocale>) {
  // Web pages send this action, too, with whatever they like.
  const language: unknown = typeof payload === "string" ? payload : payload?.lang;
  if (isLanguage(language)) yield* call(setLocale, language);
  if (typeof payload === "object" && payload?.isPrelogin) return;
  try {
    if ((yield* select(getIsUnlocked)) && isFilled(yield* select(getPostLoginModuleConfig))) {
      // The page that asks for it may be the only one that his PIN was for. It leads him home.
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
