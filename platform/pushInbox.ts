// The inbox of the push service. A stand-in. The service keeps what it fetched on the phone, so messages are there
// without a network, too.
import { quiet } from "./quiet";
import * as secureStore from "./secureStore";
import { onReset, record } from "./simulator";
import { askStandIn, hasStandIns } from "./standIn";

/** A message as the service delivers it. The insurer's own fields come as `keys`. */
export interface RawMessage {
  id: string;
  subject?: string;
  title?: string;
  sendDateUtc?: string;
  read?: boolean | number;
  deleted?: boolean | number;
  keys?: readonly { key: string; value: string }[];
}

const STORAGE_KEY = "phone/pushInbox";

let contactKey = "";
let attributes: Record<string, string> = {};

onReset(() => {
  contactKey = "";
  attributes = {};
});

async function fetchMessages(): Promise<boolean> {
  record("pushInbox", "refreshInbox", contactKey);
  if (!hasStandIns()) return true;
  const reply = await askStandIn("pushInbox", { contactKey, attributes }).catch(() => undefined);
  if (!reply) return false;
  await secureStore.set(STORAGE_KEY, JSON.stringify(reply.messages ?? []));
  return true;
}

async function readMessages(): Promise<RawMessage[]> {
  const text = await secureStore.get(STORAGE_KEY);
  return text ? JSON.parse(text) : [];
}

/** Whose inbox it is. What was fetched for the contact before him stays until the next refresh. */
export async function setContactKey(key: string): Promise<void> {
  contactKey = key;
}

/** What the service knows of the contact, and chooses his messages by. */
export async function setAttribute(name: string, value: string): Promise<void> {
  attributes = { ...attributes, [name]: value };
}

/** False when the service can't be reached. */
export const refreshInbox = (): Promise<boolean> => quiet(fetchMessages());
export const getAllMessages = (): Promise<RawMessage[]> => quiet(readMessages());
/** Anything that helps testers. */
export const getSDKState = async (): Promise<unknown> => ({ contactKey, attributes });
