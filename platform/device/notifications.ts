// Messages that the system shows over whatever is on the phone.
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
  /** The customer has tapped it. Otherwise it has just arrived, while the app is open. */
  userInteraction: boolean;
  data: { target?: string };
}

export type NotificationHandler = (event: NotificationEvent) => void;

async function create({ id, name, description }: Channel): Promise<void> {
  if (os() !== "android") return;
  const importance = Notifications.AndroidImportance.HIGH;
  await Notifications.setNotificationChannelAsync(id, { name, description, importance, enableVibrate: true });
}

/** Without this answer the system shows nothing while the app is open. */
const shown = {
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
};

/** The service's own fields. iOS gives those of a message from outside with its trigger. */
function readTarget({ request: { content, trigger } }: Notifications.Notification): { target?: string } {
  const payload = trigger && "payload" in trigger ? trigger.payload : undefined;
  const target: unknown = content.data?.target ?? payload?.target;
  return typeof target === "string" ? { target } : {};
}

let end = () => {};

/**
 * Takes the place of the last handler. A tap that finds none, such as the one that launches the app, waits for the
 * next. Gives the function that takes the handler away.
 */
export function onNotification(handler: NotificationHandler): () => void {
  end();
  Notifications.setNotificationHandler({ handleNotification: async () => shown });
  // Who has signed out has given up the phone's registration.
  markHandled(Notifications.getDevicePushTokenAsync());

  const tell = (notification: Notifications.Notification, userInteraction: boolean) =>
    handler({ userInteraction, data: readTarget(notification) });
  let endWait = () => {};
  // Phones tell of the tap before the app is in front. Until somebody has heard of it, it's there for the next handler.
  const tellTap = ({ notification }: Notifications.NotificationResponse) => {
    endWait();
    endWait = onceInFront(() => {
      if (!hasScreens()) return;
      Notifications.clearLastNotificationResponse();
      tell(notification, true);
    });
  };
  const subscriptions = [
    Notifications.addNotificationReceivedListener((notification) => tell(notification, false)),
    Notifications.addNotificationResponseReceivedListener(tellTap),
  ];
  const waiting = setTimeout(() => {
    const tap = Notifications.getLastNotificationResponse();
    if (tap) tellTap(tap);
  });
  const stop = () => {
    clearTimeout(waiting);
    endWait();
    for (const subscription of subscriptions) subscription.remove();
  };
  end = stop;
  return stop;
}

async function abandon(): Promise<void> {
  // A tap that still waits was the last customer's.
  Notifications.clearLastNotificationResponse();
  await Promise.all([
    Notifications.dismissAllNotificationsAsync(),
    // Without a network it takes its time.
    Notifications.unregisterForNotificationsAsync(),
  ]);
}

/** Below 1 there is none. iOS refuses negative numbers. */
const showBadge = async (count: number): Promise<boolean> =>
  os() === "ios" ? Notifications.setBadgeCountAsync(Math.max(count, 0)) : true;

/** Android only: what the customer finds in the system's settings. */
export const createChannel = (channel: Channel): Promise<void> => markHandled(create(channel));
/** Messages that lie on the phone go, and no other one reaches it until somebody listens again. */
export const abandonNotifications = (): Promise<void> => markHandled(abandon());
/** The number at the app's icon, on iOS. */
export const setBadge = (count: number): Promise<boolean> => markHandled(showBadge(count));
