// The idle lock: one clock for the whole app. When the customer has left it alone for too long, whoever holds the
// phone has to show again who he is.
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, HIDE_BOTTOM_TABS, SCREEN_IS_LOCKED } from "@/framework/actionTypes";
import { dismissAllModals, dismissAllOverlays, popToRoot } from "@/framework/navigation/navigationService";
import { actionRegistry } from "@/framework/registries";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { renewLastAccess } from "@/framework/system/idleTime";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { onAppState } from "@/platform/device/appState";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { closeDocuments, isDocumentOpen } from "@/platform/media/documentViewer";
import { canGoBack, findOpen } from "@/platform/navigation/navigation";
import { getIsPasscodeMissing } from "@/src/shared/identity/selectors";
import { closeSystemMessageOverlay } from "@/src/shared/messages/systemMessage";
import { isTimeOver, postponeLock } from "@/src/utils/postponeLock";

const CHECK_MS = 1000;

function lock(): void {
  const showPasscode = actionRegistry.getActionByName("showPasscode");
  if (!showPasscode) return;
  dismissAllOverlays();
  dismissAllModals();
  dismissQuestions();
  closeDocuments();
  // It was about the page that goes. Over the first screen it would seem to be about that one.
  closeSystemMessageOverlay();
  showPasscode();
  store.dispatch({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
  store.dispatch(setBottomsheetExpanded({ bottomSheetExpanded: false }));
  store.dispatch({ type: SCREEN_IS_LOCKED });
  store.dispatch({ type: HIDE_BOTTOM_TABS });
}

/** Some pages open above a locked app, and may show things of the customer's. */
const isOpen = (state: RootState): boolean => getIsLogin(state) && (getIsUnlocked(state) || canGoBack());

/** Somebody's name and password may stand there, and whoever presses the button is in. */
const findSignIn = () => findOpen("vimo-login/login");

function check(): void {
  const state = store.getState();
  if (!isTimeOver(state)) return;
  // The way out can take longer than until the next check.
  renewLastAccess();
  // Anybody could create the passcode that is still missing.
  if (getIsPasscodeMissing(state)) store.dispatch(signOut(true));
  else if (isOpen(state)) lock();
  else {
    const signIn = findSignIn();
    if (signIn) popToRoot(signIn);
  }
}

function tick(): void {
  const state = store.getState();
  if (isDocumentOpen()) postponeLock("reading");
  // Behind the lock no time runs.
  if (!getIsPasscodeMissing(state) && !isOpen(state) && !findSignIn()) renewLastAccess();
  check();
}

let clock: ReturnType<typeof setInterval> | undefined;

export function startIdleClock(): void {
  clearInterval(clock);
  clock = setInterval(tick, CHECK_MS);
  // In the background the clock stands still. Who comes back may find the time over, and otherwise has all of it.
  onAppState((state) => {
    check();
    if (state === "active") renewLastAccess();
  });
}
