// The push service. It sends messages to the customer's phone, and lists them in an inbox, too. It calls the customer a
// "contact". A stand-in for the vendor's package. It stores everything on the phone, so it works without a network.
import { installationId } from "../device/installationId";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import * as secureStore from "../storage/secureStore";
import { hasStandIns, requestStandIn } from "./standIn";

/** A message as the service delivers it. `keys` holds the insurer's own fields. */
export interface RawMessage {
  id: string;
  subject?: string;
  title?: string;
  sendDateUtc?: string;
  read?: boolean | number;
  deleted?: boolean | number;
  keys?: readonly { key: string; value: string }[];
}

interface Registration {
  contactKey: string;
  /** Facts about the contact, by which the service chooses their messages. */
  attributes: Record<string, string>;
  isPushOn: boolean;
}

const REGISTRATION = "phone/pushRegistration";
const INBOX = "phone/pushInbox";

let isStarted = false;
let isReportDue = false;
let last: Promise<unknown> = Promise.resolve();

onReset(() => {
  isStarted = false;
  isReportDue = false;
});

/** Runs steps one after the other, so that each of them reads what the last one has stored. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const next = last.then(step, step);
  last = next;
  return markHandled(next);
}

async function readRegistration(): Promise<Registration> {
  const text = await secureStore.get(REGISTRATION);
  return { contactKey: "", attributes: {}, isPushOn: false, ...(text && JSON.parse(text)) };
}

async function readInbox(): Promise<RawMessage[]> {
  const text = await secureStore.get(INBOX);
  return text ? JSON.parse(text) : [];
}

// ---- the phone's registration ----

const deviceId = () => installationId("pushDeviceId");

async function report(): Promise<void> {
  isReportDue = false;
  const registration = await inTurn(readRegistration);
  await requestStandIn("pushInbox/registrations", { deviceId: await deviceId(), ...registration });
}

/** Sends the registration in the background. If that fails, the next change sends it again. */
function reportSoon(): void {
  if (isReportDue || !hasStandIns()) return;
  isReportDue = true;
  setTimeout(() => markHandled(report()));
}

async function change(name: string, makeNext: (now: Registration) => Partial<Registration>): Promise<void> {
  recordCall("pushInbox", name);
  await inTurn(async () => {
    const now = await readRegistration();
    await secureStore.set(REGISTRATION, JSON.stringify({ ...now, ...makeNext(now) }));
  });
  reportSoon();
}

async function start(config: object): Promise<void> {
  recordCall("pushInbox", "initializePush", config);
  isStarted = true;
}

/** Called with each new home screen. `config` holds the vendor's own settings. */
export const initializePush = (config: object): Promise<void> => markHandled(start(config));
/** Stays the same while the app is installed. If it's "", the app doesn't register the customer. */
export const getDeviceID = (): Promise<string> => markHandled(deviceId());
/** Sets the customer who uses this phone. The previous customer's messages stay until the next refresh. */
export const setContactKey = (contactKey: string): Promise<void> =>
  markHandled(change("setContactKey", () => ({ contactKey })));
export const setAttribute = (name: string, value: string): Promise<void> =>
  markHandled(change("setAttribute", ({ attributes }) => ({ attributes: { ...attributes, [name]: value } })));
/** From now on, the contact's messages arrive on this phone. */
export const setPush = (): Promise<void> => markHandled(change("setPush", () => ({ isPushOn: true })));
/**
 * Works before `initializePush`, too: customers can sign out while the app is locked, and the next launch repeats a
 * call that has failed.
 */
export const disablePush = (): Promise<void> => markHandled(change("disablePush", () => ({ isPushOn: false })));

// ---- the inbox ----

/** Messages that were read or deleted on this phone stay so, even if the service doesn't know about it yet. */
function withMarks(fetched: readonly RawMessage[], present: readonly RawMessage[]): RawMessage[] {
  const known = new Map(present.map((message) => [message.id, message]));
  return fetched.map((message) => {
    const { read, deleted } = known.get(message.id) ?? {};
    return { ...message, read: read || message.read, deleted: deleted || message.deleted };
  });
}

async function fetchMessages(): Promise<boolean> {
  recordCall("pushInbox", "refreshInbox");
  if (!isStarted) throw new Error("The push service hasn't started");
  if (!hasStandIns()) return true;
  const reply = await requestStandIn("pushInbox", await inTurn(readRegistration)).catch(() => undefined);
  if (!Array.isArray(reply?.messages)) return false;
  const { messages } = reply;
  await inTurn(async () => secureStore.set(INBOX, JSON.stringify(withMarks(messages, await readInbox()))));
  return true;
}

async function mark(id: string, change: Pick<RawMessage, "read" | "deleted">): Promise<void> {
  recordCall("pushInbox", "mark", id, change);
  await inTurn(async () => {
    const messages = (await readInbox()).map((message) => (message.id === id ? { ...message, ...change } : message));
    await secureStore.set(INBOX, JSON.stringify(messages));
  });
  if (hasStandIns()) markHandled(requestStandIn("pushInbox/marks", { id, ...change }));
}

/**
 * Resolves with false if the service can't be reached. The app then tries again every 30 s. Rejects before
 * `initializePush`.
 */
export const refreshInbox = (): Promise<boolean> => markHandled(fetchMessages());
export const getAllMessages = (): Promise<RawMessage[]> => inTurn(readInbox);
export const markMessageWithIdRead = (id: string): Promise<void> => markHandled(mark(id, { read: 1 }));
export const markMessageWithIdDeleted = (id: string): Promise<void> => markHandled(mark(id, { deleted: 1 }));
/** Resolves with the service's state, for testers. */
export const getSDKState = async (): Promise<unknown> => ({ isStarted, ...(await inTurn(readRegistration)) });
