// Asks the customer for notifications, and follows what he chooses in the phone's settings.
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

/** Messages come while the phone may show them, and never once their customer has signed out. */
export function* followPermission() {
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

/** Nothing when the phone fails to tell. */
async function askPhone(): Promise<boolean | undefined> {
  await pushNotificationHandler.requestPermissions();
  return isGrantedNotificationPermission().catch(() => undefined);
}

/** Hears of notifications as long as the customer is there. Later taps wait for the next start. */
function* listen(ask: Handler, action: Action) {
  const end = pushNotificationHandler.initPushNotification();
  try {
    yield* guarded(ask)(action);
    yield* take(() => false);
  } finally {
    end();
  }
}

/** The page that has asked waits for the answer, whatever becomes of the phone's question. */
function* askCustomer() {
  const isGranted = yield* call(askPhone);
  yield* put(setIsUserRespondedNotiPermission(true));
  if (isGranted === undefined) return;
  withGaClickCtaBtn({ gaText: isGranted ? "Allow" : "Don't Allow" });
  if (isGranted) yield* registerCustomer();
  yield* fetchNotificationPermissions();
}

export function* requestNotifications(action: Action) {
  yield* listen(askCustomer, action);
}

/** Who has allowed notifications isn't asked. Push itself is switched on once the phone is registered as his. */
function* confirmPermission() {
  yield* call(pushNotificationHandler.requestPermissions);
  yield* put(setIsUserRespondedNotiPermission(true));
}

/** Also for who has just allowed them in the phone's settings. A locked app leaves taps waiting. */
export function* startNotifications(action: Action) {
  const isAllowed = (yield* select(getIsUnlocked)) && (yield* call(isGrantedNotificationPermission));
  if (isAllowed) yield* listen(confirmPermission, action);
}
