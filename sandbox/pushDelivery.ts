// Builds a phone's push inbox, in the format of the push service.
import type { Texts } from "./data/configuration";
import { type MessageTarget, type PushMessage, pushMessages, type ToDo } from "./data/pushMessages";
import { serviceLabel } from "./data/services";
import { DAY_MS, dayFromNow, inDays } from "./days";

/** Data that a phone has registered with the push service. */
export interface Registration {
  contactKey?: string;
  attributes?: { Language?: string };
  isPushOn?: boolean;
}

type Language = keyof Texts;

const SCHEME = "vivuzizersit";

export const getPhoneLanguage = ({ attributes }: Registration): Language =>
  attributes?.Language === "TC" ? "zh" : "en";

const ownLink = (address: string, query: Record<string, string>) =>
  `${SCHEME}://${address}?${new URLSearchParams(query)}`;
/** Returns a link that opens a web page inside the app. */
const ownPage = (url: string, label: string) => ownLink("vimo-webview", { url, label });

function linkOf(opens: MessageTarget, language: Language, origin: string, customer: string): string {
  if ("link" in opens) return `${SCHEME}://${opens.link}`;
  if ("service" in opens) return `${origin}/web/${language}/services/${opens.service}?customer=${customer}`;
  const text = opens.question[language];
  // Encoded here and again in `ownLink`, because the chat decodes the message a second time.
  return ownLink("vimo-chat", { message: encodeURIComponent(JSON.stringify({ text, value: text })) });
}

/**
 * Returns a reminder's link. The home screen, which shows reminders, opens web pages inside the app only through the
 * app's own links.
 */
function reminderLink(opens: MessageTarget | undefined, language: Language, origin: string, customer: string): string {
  if (!opens) return "";
  const link = linkOf(opens, language, origin, customer);
  return "service" in opens ? ownPage(link, serviceLabel(opens.service)[language]) : link;
}

function toInboxMessage(message: PushMessage, language: Language, origin: string, isDone: IsDone) {
  const { opens, reminder } = message;
  const fields = {
    JOVId: message.to,
    Category: message.category ?? "",
    Message: message.text[language],
    PushLink: opens ? linkOf(opens, language, origin, message.to) : "",
    ...(reminder &&
      !(reminder.toDo && isDone(reminder.toDo, message.to)) && {
        messageType: "InboxReminder",
        messageExpDate: dayFromNow(reminder.daysLeft),
        messageShortDes: reminder.text[language],
        reminderLink: reminderLink(opens, language, origin, message.to),
        reminderCategory: reminder.kind,
      }),
  };
  return {
    id: message.id,
    subject: message.subject[language],
    sendDateUtc: inDays(-message.daysAgo).toISOString(),
    read: message.isRead ? 1 : 0,
    deleted: message.isDeleted ? 1 : 0,
    keys: Object.entries(fields).map(([key, value]) => ({ key, value })),
  };
}

/** A message that a tester has sent since the sandbox started. */
export type SentMessage = Omit<PushMessage, "daysAgo"> & { time: number };

const asMessage = ({ time, ...message }: SentMessage): PushMessage => ({
  ...message,
  daysAgo: (Date.now() - time) / DAY_MS,
});

type IsDone = (toDo: ToDo, jovId: string) => boolean;

/** Returns the inbox of the registered contact, in the language that they've chosen. */
export function inboxOf(
  registration: Registration,
  sent: readonly SentMessage[],
  origin: string,
  isDone: IsDone = () => false,
) {
  const { contactKey = "" } = registration;
  return [...sent.map(asMessage), ...pushMessages]
    .filter(({ to, oldPhoneUser }) => [to, oldPhoneUser].includes(contactKey))
    .map((message) => toInboxMessage(message, getPhoneLanguage(registration), origin, isDone));
}
