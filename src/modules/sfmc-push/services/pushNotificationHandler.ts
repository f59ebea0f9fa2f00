// Handles notifications that arrive or are tapped.
import { store } from "@/framework/store/storeIndex";
import { setIsRequestedOSNotification } from "@/framework/system/appActions";
import { recordActivity } from "@/framework/system/idleTime";
import { createChannel, type NotificationEvent, onNotification } from "@/platform/device/notifications";
import { type PermissionStatus, readNotificationPermission, requestPermission } from "@/platform/device/permissions";
import { displayTarget } from "@/platform/vendors/surveys";
import { fetchAllInboxMessages } from "@/src/shared/notifications/actions/sfmcActions";
import { deepLinkToNotificationListSaga } from "../actions/deepLinkActions";

const CHANNEL = {
  id: "jov-hk-vimo-channel",
  name: "JOV HK VIMO Channel",
  description: "JOV HK VIMO Channel",
};

class PushNotificationHandler {
  /** Starts to handle notifications. Returns a function that stops this. Later taps wait for the next call. */
  initPushNotification = (): (() => void) => {
    createChannel(CHANNEL);
    return onNotification(this.handlePushNotification);
  };

  /** A tap opens the survey that the notification names, or else the inbox. */
  handlePushNotification = ({ userInteraction, data }: NotificationEvent): void => {
    // A tap on a notification isn't a touch in the app, so it has to be recorded here.
    if (userInteraction) recordActivity();
    if (userInteraction && data.target) {
      displayTarget(data.target);
      return;
    }
    if (userInteraction) store.dispatch(deepLinkToNotificationListSaga());
    store.dispatch(fetchAllInboxMessages());
  };

  checkPermissions = readNotificationPermission;

  /** Shows the system's question, if it may still be asked. Resolves with undefined if that fails. */
  requestPermissions = async (): Promise<PermissionStatus | undefined> => {
    const status = await requestPermission("notifications").catch(() => undefined);
    if (status) store.dispatch(setIsRequestedOSNotification(true));
    return status;
  };
}

export const pushNotificationHandler = new PushNotificationHandler();
