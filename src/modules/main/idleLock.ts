// The idle lock: a single clock for the whole app. If the customer hasn't used the app for too long, it locks.
import { CLEAN_POST_LOGIN_CONFIG_FROM_STATE, HIDE_BOTTOM_TABS, SCREEN_IS_LOCKED } from "@/framework/actionTypes";
import { dismissAllModals, dismissAllOverlays, popToRoot } from "@/framework/navigation/navigationService";
import { actionRegistry } from "@/framework/registries";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { recordActivity } from "@/framework/system/idleTime";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { signOut } from "@/net/auth/tokenActions";
import { onAppState } from "@/platform/device/appState";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { closeDocuments, isDocumentOpen } from "@/platform/media/documentViewer";
import { canGoBack, findOpenScreenId } from "@/platform/navigation/navigation";
import { getIsPasscodeMissing } from "@/src/shared/identity/selectors";
import { closeSystemMessageOverlay } from "@/src/shared/messages/systemMessage";
import { isIdleTimeOver, postponeLock } from "@/src/utils/postponeLock";

const CHECK_MS = 1000;

function lock(): void {
  const showPasscode = actionRegistry.getActionByName("showPasscode");
  if (!showPasscode) return;
  dismissAllOverlays();
  dismissAllModals();
  dismissQuestions();
  closeDocuments();
  // An open message is about a page that closes now. It would be misleading over the first screen.
  closeSystemMessageOverlay();
  showPasscode();
  store.dispatch({ type: CLEAN_POST_LOGIN_CONFIG_FROM_STATE });
  store.dispatch(setBottomsheetExpanded({ bottomSheetExpanded: false }));
  store.dispatch({ type: SCREEN_IS_LOCKED });
  store.dispatch({ type: HIDE_BOTTOM_TABS });
}

/**
 * Returns true if the app is unlocked, or a page is open over the locked app. Such a page may show the customer's data.
 */
const isOpen = (state: RootState): boolean => getIsLogin(state) && (getIsUnlocked(state) || canGoBack());

/** Finds the open sign-in page. A name and a password may be typed there, and anybody could press the button. */
const findSignIn = () => findOpenScreenId("vimo-login/login");

function check(): void {
  const state = store.getState();
  if (!isIdleTimeOver(state)) return;
  // Restarts the idle time. A sign-out may still be running at the next check, which must not start another one.
  recordActivity();
  // Signs out a customer who hasn't created a PIN yet: anybody who holds the phone could create one.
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
  // Idle time doesn't count while there is nothing to lock and no sign-in page to close.
  if (!getIsPasscodeMissing(state) && !isOpen(state) && !findSignIn()) recordActivity();
  check();
}

let clock: ReturnType<typeof setInterval> | undefined;

export function startIdleClock(): void {
  clearInterval(clock);
  clock = setInterval(tick, CHECK_MS);
  // The clock stops in the background. When the customer comes back, the app locks if the time is over. Otherwise
  // the time starts again.
  onAppState((state) => {
    check();
    if (state === "active") recordActivity();
  });
}
