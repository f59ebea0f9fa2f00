// Receives push messages, which the system shows over any app.
import * as Notifications from "expo-notifications";
import { markHandled } from "../markHandled";
import { hasScreens } from "../navigation/navigation";
import { onceInFront } from "./onceInFront";
import { os } from "./os";

export interface Channel {
  id: string;
  name: string;
  description: string;
}

export interface NotificationEvent {
  /** True if the customer has tapped the message. False if it arrived while the app is open. */
  userInteraction: boolean;
  data: { target?: string };
}

export type NotificationHandler = (event: NotificationEvent) => void;

async function create({ id, name, description }: Channel): Promise<void> {
  if (os() !== "android") return;
  const importance = Notifications.AndroidImportance.HIGH;
  await Notifications.setNotificationChannelAsync(id, { name, description, importance, enableVibrate: true });
}

/** Tells the system how to show messages that arrive while the app is open. By default, the system hides them. */
const shown = {
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
};

/** Returns the message's `target`. iOS has the push service's fields in the trigger. */
function readTarget({ request: { content, trigger } }: Notifications.Notification): { target?: string } {
  const payload = trigger && "payload" in trigger ? trigger.payload : undefined;
  const target: unknown = content.data?.target ?? payload?.target;
  return typeof target === "string" ? { target } : {};
}

let end = () => {};

/**
 * Replaces the previous handler. A tap that finds no handler, such as the one that launches the app, waits for the next
 * handler. Only the last tap waits. Returns a function that removes the handler.
 */
export function onNotification(handler: NotificationHandler): () => void {
  end();
  Notifications.setNotificationHandler({ handleNotification: async () => shown });
  // Registers the phone again, because a sign-out has removed it.
  markHandled(Notifications.getDevicePushTokenAsync());

  const notify = (notification: Notifications.Notification, userInteraction: boolean) =>
    handler({ userInteraction, data: readTarget(notification) });
  let endWait = () => {};
  // Phones report a tap before the app is in the foreground. So this handler receives the tap a little later. If the
  // handler is removed before that, the next one receives the tap.
  const notifyTap = ({ notification }: Notifications.NotificationResponse) => {
    endWait();
    endWait = onceInFront(() => {
      if (!hasScreens()) return;
      Notifications.clearLastNotificationResponse();
      notify(notification, true);
    });
  };
  const subscriptions = [
    Notifications.addNotificationReceivedListener((notification) => notify(notification, false)),
    Notifications.addNotificationResponseReceivedListener(notifyTap),
  ];
  const waiting = setTimeout(() => {
    const tap = Notifications.getLastNotificationResponse();
    if (tap) notifyTap(tap);
  });
  const stop = () => {
    clearTimeout(waiting);
    endWait();
    for (const subscription of subscriptions) subscription.remove();
  };
  end = stop;
  return stop;
}

async function unregister(): Promise<void> {
  // The waiting tap belongs to the previous customer.
  Notifications.clearLastNotificationResponse();
  await Promise.all([
    Notifications.dismissAllNotificationsAsync(),
    // Without a network, this takes long. So it runs at the same time as the removal of the messages.
    Notifications.unregisterForNotificationsAsync(),
  ]);
}

/** Numbers below 1 remove the badge. iOS refuses negative ones. */
const showBadge = async (count: number): Promise<boolean> =>
  os() === "ios" ? Notifications.setBadgeCountAsync(Math.max(count, 0)) : true;

/** Android: creates a group of messages that the customer can switch off in the system's settings. */
export const createChannel = (channel: Channel): Promise<void> => markHandled(create(channel));
/** Removes the messages that the phone shows, and stops new ones until a handler is registered again. */
export const removeNotifications = (): Promise<void> => markHandled(unregister());
/** iOS: sets the number on the app's icon. */
export const setBadge = (count: number): Promise<boolean> => markHandled(showBadge(count));
