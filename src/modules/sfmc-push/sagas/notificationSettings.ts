// Asks for permission to send notifications, and follows changes in the phone's settings.
import { call, put, select, take } from "typed-redux-saga";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import type { Action } from "@/framework/state";
import { setIsUserRespondedNotiPermission } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { trackModifyPushNotificationSetting } from "@/src/shared/analytics/actions/analyticsEvents";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { fetchNotificationPermissionsSuccess } from "@/src/shared/notifications/actions/sfmcActions";
import { isGrantedNotificationPermission } from "@/src/shared/notifications/notificationPermission";
import { guarded, type Handler } from "@/src/utils/guarded";
import { getPermissionAllowNotification } from "../selectors";
import { pushNotificationHandler } from "../services/pushNotificationHandler";
import { SFMC } from "../services/SFMC";
import { registerCustomer } from "./registerCustomer";

const OVERLAY_NAME = "pushNotificationPermissionScreen";

export function* fetchNotificationPermissions() {
  const permissions = yield* call(pushNotificationHandler.checkPermissions);
  yield* put(fetchNotificationPermissionsSuccess({ permissions }));
}

/**
 * Switches push on or off when the permission has changed. Always run it in `latest`, which ends it at a sign-out: push
 * must stay off then.
 */
export function* applyPermissionChange() {
  const before = yield* select(getPermissionAllowNotification);
  yield* fetchNotificationPermissions();
  const now = yield* select(getPermissionAllowNotification);
  if (now === before) return;
  if (!now) yield* call(SFMC.disablePush);
  else yield* registerCustomer();
}

export function* trackPermission() {
  yield* fetchNotificationPermissions();
  const status = (yield* select(getPermissionAllowNotification)) ? "accept" : "decline";
  yield* put({
    type: GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "notification setting",
      eventAction: status,
      eventLabel: OVERLAY_NAME,
    },
  });
  trackModifyPushNotificationSetting(status, OVERLAY_NAME);
}

/** Resolves with undefined if the permission can't be read. */
async function askPhone(): Promise<boolean | undefined> {
  await pushNotificationHandler.requestPermissions();
  return isGrantedNotificationPermission().catch(() => undefined);
}

/** Handles notifications until the customer signs out or the app locks. Later taps wait until it runs again. */
function* handleNotifications(ask: Handler, action: Action) {
  const end = pushNotificationHandler.initPushNotification();
  try {
    yield* guarded(ask)(action);
    yield* take(() => false);
  } finally {
    end();
  }
}

/** Always dispatches `setIsUserRespondedNotiPermission`, since the page that asked for the permission waits for it. */
function* askCustomer() {
  const isGranted = yield* call(askPhone);
  yield* put(setIsUserRespondedNotiPermission(true));
  if (isGranted === undefined) return;
  withGaClickCtaBtn({ gaText: isGranted ? "Allow" : "Don't Allow" });
  if (isGranted) yield* registerCustomer();
  yield* fetchNotificationPermissions();
}

export function* requestNotifications(action: Action) {
  yield* handleNotifications(askCustomer, action);
}

/**
 * Handles the case that notifications are already allowed, so the system shows no question. Doesn't switch push on,
 * since `registerCustomer` does that.
 */
function* confirmPermission() {
  yield* call(pushNotificationHandler.requestPermissions);
  yield* put(setIsUserRespondedNotiPermission(true));
}

/**
 * Handles notifications if they are allowed. Runs at each start, and whenever the customer comes back to the app. While
 * the app is locked, taps on notifications must wait.
 */
export function* startNotifications(action: Action) {
  const isAllowed = (yield* select(getIsUnlocked)) && (yield* call(isGrantedNotificationPermission));
  if (isAllowed) yield* handleNotifications(confirmPermission, action);
}
