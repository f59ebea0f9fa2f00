// The push service. The app uses it through a stand-in for the push package. Testers and tests can make it send
// messages:
//
//   GET  /sandbox/push             returns the messages' names
//   POST /sandbox/push {message}   adds it to the inbox. Returns the notification, or null if this phone gets none
import type { Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { hasReceivedDocument } from "../claimDocuments";
import { chanTaiMan, hoSukYi } from "../data/customers";
import type { Reminder, ToDo } from "../data/pushMessages";
import { samplePushMessages } from "../data/samplePushMessages";
import { origin } from "../origin";
import { getPhoneLanguage, inboxOf, type Registration, type SentMessage } from "../pushDelivery";
import { haveSeenCards } from "../seenCards";
import { answeredAt } from "../sentForms";
import { addReport } from "./standIns";

/** Each browser counts as one phone. */
const phones = perBrowser(() => ({
  registration: {} as Registration,
  sent: [] as SentMessage[],
  marks: new Map<string, object>(),
}));

/**
 * The result always differs from the key passed in: hoSukYi's key gives chanTaiMan's, and every
 * other key gives hoSukYi's.
 */
const anotherCustomerThan = (contactKey: string) => (contactKey === hoSukYi.jovId ? chanTaiMan : hoSukYi).jovId;

/** Returns the reminder with a start time: only a form that the customer sends after `since` completes it. */
const remindAt = (since: number, { toDo, ...reminder }: Reminder): Reminder => ({
  ...reminder,
  toDo: toDo && "form" in toDo ? { ...toDo, since } : toDo,
});

/**
 * There are two kinds of "no" here. An unknown name gives undefined, which the route turns into a
 * 404. A message that was stored but doesn't reach this phone gives an object whose notification
 * is null, which is truthy and so is sent as a normal reply.
 */
function send(browser: Browser, name: string) {
  // The own-property check keeps inherited names such as "toString" from passing as messages.
  const occasion = Object.hasOwn(samplePushMessages, name) && samplePushMessages[name];
  if (!occasion) return undefined;
  const { isForAnother, target, reminder, ...message } = occasion;
  const { registration, sent } = phones(browser);
  const time = Date.now();
  // With no contact key, or an empty one, the message is addressed to chanTaiMan. It then can't
  // match the registration below, so it is stored without a notification.
  const owner = registration.contactKey || chanTaiMan.jovId;
  const to = isForAnother ? anotherCustomerThan(owner) : owner;
  // Storing comes before the check for a notification, so the message is kept even when push is
  // off or it is for another customer. The message and its reminder share one `time`.
  sent.push({ ...message, reminder: reminder && remindAt(time, reminder), id: crypto.randomUUID(), to, time });
  if (to !== registration.contactKey || !registration.isPushOn) return { notification: null };
  const language = getPhoneLanguage(registration);
  const data = target ? { target } : {};
  return { notification: { title: message.subject[language], text: message.text[language], data } };
}

function isDone(browser: Browser, toDo: ToDo, jovId: string): boolean {
  if ("claim" in toDo) return hasReceivedDocument(browser, toDo.claim);
  if ("healthCards" in toDo) return haveSeenCards(browser, toDo.healthCards);
  // The comparison is strict: with `since` 1000, an answer at 1000 leaves the task open and one at
  // 1001 completes it. A form never answered counts as 0, so it is not done. Without `since`, any
  // earlier answer is enough.
  return (answeredAt(browser, jovId, toDo.form, toDo.subject) ?? 0) > (toDo.since ?? 0);
}

export function pushControlRoutes(app: Hono<Env>): void {
  app.get("/sandbox/push", (c) => c.json(Object.keys(samplePushMessages)));
  app.post("/sandbox/push", async (c) => {
    const result = send(c.var.browser, String((await c.req.json()).message));
    return result ? c.json(result) : c.json({ error: "There is no such message." }, 404);
  });
}

export function pushInboxRoutes(app: Hono<Env>): void {
  app.post("/phone/pushInbox", async (c) => {
    const { sent, marks } = phones(c.var.browser);
    const isDoneHere = (toDo: ToDo, jovId: string) => isDone(c.var.browser, toDo, jovId);
    const messages = inboxOf(await c.req.json(), sent, origin(c), isDoneHere);
    // Marks are laid over the messages only in the reply. The entries in `sent` stay as they were,
    // and a message without marks passes through unchanged.
    return c.json({ messages: messages.map((message) => ({ ...message, ...marks.get(message.id) })) });
  });

  app.post("/phone/pushInbox/registrations", async (c) => {
    const registration = await c.req.json();
    // The new registration replaces the old one whole, so fields it omits are gone. Sent messages
    // and marks remain.
    phones(c.var.browser).registration = registration;
    addReport(c.var.browser, "push", "registration", registration);
    return c.body(null, 204);
  });

  app.post("/phone/pushInbox/marks", async (c) => {
    const { id, ...mark } = await c.req.json();
    const { marks } = phones(c.var.browser);
    // Marks for one message accumulate: {a: 1} followed by {b: 2} gives both, while a repeated
    // property takes the newer value.
    marks.set(id, { ...marks.get(id), ...mark });
    addReport(c.var.browser, "push", "mark", { id, ...mark });
    return c.body(null, 204);
  });
}
