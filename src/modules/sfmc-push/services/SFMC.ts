// The functions of the push service that this feature uses.
import { setBadge } from "@/platform/device/notifications";
import * as pushInbox from "@/platform/vendors/pushInbox";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { readMessages } from "../inboxMessage";

export const SFMC = {
  initializePush: pushInbox.initializePush,
  getDeviceID: pushInbox.getDeviceID,
  setContactKey: pushInbox.setContactKey,
  setAttribute: pushInbox.setAttribute,
  setPush: pushInbox.setPush,
  disablePush: pushInbox.disablePush,
  refreshInbox: pushInbox.refreshInbox,
  /** Resolves with the messages on the phone, in the service's order. Leaves out invalid ones. */
  getAllMessages: async (): Promise<InboxMessage[]> => readMessages(await pushInbox.getAllMessages()),
  getSdkState: pushInbox.getSDKState,
  markMessageWithIdRead: pushInbox.markMessageWithIdRead,
  markMessageWithIdDeleted: pushInbox.markMessageWithIdDeleted,
  setApplicationIconBadgeNumber: setBadge,
};
