// What the phone's notifications mean to the app.
import { store } from "@/framework/store/storeIndex";
import { setIsRequestedOSNotification } from "@/framework/system/appActions";
import { renewLastAccess } from "@/framework/system/idleTime";
import { createChannel, type NotificationEvent, onNotification } from "@/platform/device/notifications";
import { ask, notificationRecord, type Status } from "@/platform/device/permissions";
import { displayTarget } from "@/platform/vendors/surveys";
import { fetchAllInboxMessages } from "@/src/shared/notifications/actions/sfmcActions";
import { deepLinkToNotificationListSaga } from "../actions/deepLinkActions";

const CHANNEL = {
  id: "jov-hk-vimo-channel",
  name: "JOV HK VIMO Channel",
  description: "JOV HK VIMO Channel",
};

class PushNotificationHandler {
  /** Gives the function that ends it: later taps wait for the next start. */
  initPushNotification = (): (() => void) => {
    createChannel(CHANNEL);
    return onNotification(this.handlePushNotification);
  };

  /** A tap leads to the survey that the message names, or else to the inbox. */
  handlePushNotification = ({ userInteraction, data }: NotificationEvent): void => {
    // The phone's banner lies outside the app, which hears nothing of the touch.
    if (userInteraction) renewLastAccess();
    if (userInteraction && data.target) {
      displayTarget(data.target);
      return;
    }
    if (userInteraction) store.dispatch(deepLinkToNotificationListSaga());
    store.dispatch(fetchAllInboxMessages());
  };

  checkPermissions = notificationRecord;

  /** Shows the system's question, where it's still open. Nothing when the phone fails to ask. */
  requestPermissions = async (): Promise<Status | undefined> => {
    const status = await ask("notifications").catch(() => undefined);
    if (status) store.dispatch(setIsRequestedOSNotification(true));
    return status;
  };
}

export const pushNotificationHandler = new PushNotificationHandler();
