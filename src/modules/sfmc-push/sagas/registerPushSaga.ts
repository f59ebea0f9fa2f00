// Registers the phone at the push service, and refreshes the inbox.
import { all, call, put, select } from "typed-redux-saga";
import {
  APP_START_COMPLETED,
  APP_STATE_FOREGROUND,
  HOME_PAGE_LOADED,
  REGISTER_NOTIFICATION_SUCCESS,
  USER_CHANGE_LOCALE,
} from "@/framework/actionTypes";
import { getLogger } from "@/framework/log/getLogger";
import { getTabIndexByModule } from "@/framework/system/navigationSelectors";
import { bottomTabSelected } from "@/framework/system/stateActions";
import { getGuid } from "@/net/auth/tokenClaims";
import { getCustomerInfo } from "@/src/shared/customer/selectors";
import * as actions from "@/src/shared/notifications/actions/sfmcActions";
import { latest } from "@/src/utils/guarded";
import { definition } from "../definition";
import { getSfmc, getSfmcIsFetching, getSfmcLanguage } from "../selectors";
import { SFMC } from "../services/SFMC";
import { refreshInbox } from "./inboxRefresh";
import * as settings from "./notificationSettings";
import { registerCustomer } from "./registerCustomer";

const logger = getLogger(definition.moduleName);

function* removeExpiredMessages() {
  const messages = yield* call(SFMC.getAllMessages);
  yield* put(actions.removeExpiredMessages());
  const expired = messages.filter(({ isExpired }) => isExpired);
  yield* all(expired.map(({ id }) => call(SFMC.markMessageWithIdDeleted, id)));
}

function* registerPush() {
  const config = yield* select(getSfmc);
  if (!config) return;
  yield* call(SFMC.initializePush, config);
  const deviceId = yield* call(SFMC.getDeviceID);
  yield* put({ type: REGISTER_NOTIFICATION_SUCCESS, payload: deviceId });
  if (!deviceId) logger.warn("The push service has no id for this phone. The customer isn't registered");
  if (!deviceId || !(yield* select(getGuid))) return;

  yield* registerCustomer();
  yield* settings.applyPermissionChange();
  yield* refreshInbox();
  yield* removeExpiredMessages();
}

function* handleLocaleChange() {
  if ((yield* select(getCustomerInfo)).mdmId) SFMC.setAttribute("Language", yield* select(getSfmcLanguage));
}

function* handleBottomTabSelected({ payload }: ReturnType<typeof bottomTabSelected>) {
  const { selectedTabIndex, unselectedTabIndex } = payload;
  const inboxTab = yield* select(getTabIndexByModule, definition.moduleName);
  if (selectedTabIndex === unselectedTabIndex || selectedTabIndex !== inboxTab) return;
  if (!(yield* select(getSfmcIsFetching))) yield* refreshInbox();
}

export function* registerPushSaga() {
  yield* latest([APP_START_COMPLETED, APP_STATE_FOREGROUND], settings.startNotifications);
  yield* latest(actions.REQUEST_NOTIFICATION_PERMISSION, settings.requestNotifications);
  yield* latest(APP_STATE_FOREGROUND, settings.applyPermissionChange);
  yield* latest(USER_CHANGE_LOCALE, handleLocaleChange);
  yield* latest(bottomTabSelected, handleBottomTabSelected);
  yield* latest(HOME_PAGE_LOADED, registerPush);
  yield* latest(actions.fetchAllInboxMessages, refreshInbox);
  yield* latest(actions.FETCH_NOTIFICATION_PERMISSIONS, settings.fetchNotificationPermissions);
  yield* latest(HOME_PAGE_LOADED, settings.trackPermission);
  yield* latest(APP_STATE_FOREGROUND, settings.trackPermission);
}
