// The push service: it sends messages to its contacts' phones, and keeps those of this phone's contact in an inbox. A
// stand-in. All that it knows lies on the phone, so the messages are there without a network, too.
import { installationId } from "../device/installationId";
import { markHandled } from "../markHandled";
import { onReset, record } from "../simulator";
import * as secureStore from "../storage/secureStore";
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

interface Registration {
  contactKey: string;
  /** What the service knows of the contact, and chooses his messages by. */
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

/** Each step finds what the one before has written. */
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
  await askStandIn("pushInbox/registrations", { deviceId: await deviceId(), ...registration });
}

/** Nobody waits for the service: what it doesn't hear now, it hears with the next change. */
function reportSoon(): void {
  if (isReportDue || !hasStandIns()) return;
  isReportDue = true;
  setTimeout(() => markHandled(report()));
}

async function change(name: string, makeNext: (now: Registration) => Partial<Registration>): Promise<void> {
  record("pushInbox", name);
  await inTurn(async () => {
    const now = await readRegistration();
    await secureStore.set(REGISTRATION, JSON.stringify({ ...now, ...makeNext(now) }));
  });
  reportSoon();
}

async function start(config: object): Promise<void> {
  record("pushInbox", "initializePush", config);
  isStarted = true;
}

/** Called with each new home screen. `config` holds the vendor's own settings. */
export const initializePush = (config: object): Promise<void> => markHandled(start(config));
/** The same as long as the app is installed. While it's empty, no customer is registered. */
export const getDeviceID = (): Promise<string> => markHandled(deviceId());
/** Whose phone it is. The messages of whoever had it before stay until the next refresh. */
export const setContactKey = (contactKey: string): Promise<void> =>
  markHandled(change("setContactKey", () => ({ contactKey })));
export const setAttribute = (name: string, value: string): Promise<void> =>
  markHandled(change("setAttribute", ({ attributes }) => ({ attributes: { ...attributes, [name]: value } })));
/** From now on the contact's messages reach this phone. */
export const setPush = (): Promise<void> => markHandled(change("setPush", () => ({ isPushOn: true })));
/** At a sign-out it has 2 s, and another chance at the next launch. Both may come before `initializePush`. */
export const disablePush = (): Promise<void> => markHandled(change("disablePush", () => ({ isPushOn: false })));

// ---- the inbox ----

/** What was read or deleted here stays so, whether the service has heard of it or not. */
function withMarks(fetched: readonly RawMessage[], present: readonly RawMessage[]): RawMessage[] {
  const known = new Map(present.map((message) => [message.id, message]));
  return fetched.map((message) => {
    const { read, deleted } = known.get(message.id) ?? {};
    return { ...message, read: read || message.read, deleted: deleted || message.deleted };
  });
}

async function fetchMessages(): Promise<boolean> {
  record("pushInbox", "refreshInbox");
  if (!isStarted) throw new Error("The push service hasn't started");
  if (!hasStandIns()) return true;
  const reply = await askStandIn("pushInbox", await inTurn(readRegistration)).catch(() => undefined);
  if (!Array.isArray(reply?.messages)) return false;
  const { messages } = reply;
  await inTurn(async () => secureStore.set(INBOX, JSON.stringify(withMarks(messages, await readInbox()))));
  return true;
}

async function mark(id: string, change: Pick<RawMessage, "read" | "deleted">): Promise<void> {
  record("pushInbox", "mark", id, change);
  await inTurn(async () => {
    const messages = (await readInbox()).map((message) => (message.id === id ? { ...message, ...change } : message));
    await secureStore.set(INBOX, JSON.stringify(messages));
  });
  if (hasStandIns()) markHandled(askStandIn("pushInbox/marks", { id, ...change }));
}

/** False when the service can't be reached: the app asks again every 30 s until it can. Rejects before the start. */
export const refreshInbox = (): Promise<boolean> => markHandled(fetchMessages());
export const getAllMessages = (): Promise<RawMessage[]> => inTurn(readInbox);
export const markMessageWithIdRead = (id: string): Promise<void> => markHandled(mark(id, { read: 1 }));
export const markMessageWithIdDeleted = (id: string): Promise<void> => markHandled(mark(id, { deleted: 1 }));
/** Anything that helps testers. */
export const getSDKState = async (): Promise<unknown> => ({ isStarted, ...(await inTurn(readRegistration)) });
